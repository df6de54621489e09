/*
 * Checks the rules for Zelle payments, from typed text to the request that is posted. The earlier
 * tests call plain functions for tokens, keypad, amounts and shares; the later ones talk to the
 * bank from `useBank`, which can be given its next answer and tells which requests it got.
 * `prepare` builds a worksheet from loaded data, `reviewPayment` makes a payment of it and
 * `submitPayment` sends that. The last test puts a worksheet in the store and changes it through
 * the hook.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test } from 'vitest';
import { useBank } from '../../../sandbox/useBank';
import { dispatch, getState, velto } from '@/core/global';
import { httpClient } from '@/core/rest';
import { sessionBootstrapped } from '@/core/session';
import { pressKey } from '../amount/pressKey';
import { cleanZelleToken, getZelleTokenType, isSameToken } from '../model/tokens';
import zelleModule from '../module';
import { loadZelleRecipients, updateZelleRecipient } from '../services/recipientServices';
import { paymentsApi } from '../services/zelleApi';
import type { ZelleShare, ZelleWorksheet } from '../state/records';
import { createDefaultZelleWorksheet, getWorksheet, ZelleActions } from '../state/zelleSlice';
import { createShares, divideRest, typeShare } from './shares';
import { reviewPayment, submitPayment } from './submitPayment';
import { useWorksheet } from './useWorksheet';
import { validateZelleAmount } from './validateZelleAmount';
import { withAmount, withRecipients } from './worksheet';

/**
 * The module brings the `zelle` reducer, which the worksheet and account actions dispatched below
 * need.
 */
const bank = useBank('customer', { modules: [zelleModule] });

/**
 * Puts the eligible accounts in the store but only returns the worksheet; a test that needs it
 * there has to dispatch it. A split gets the first two recipients, any other type the first.
 */
async function prepare(type: ZelleWorksheet['type'], amount: string, account = 'INTERNAL:1001') {
  const [ann, dan] = await loadZelleRecipients();
  const { data: sourceOptions } = await paymentsApi.getSourceOptions('EXTERNAL', '70', { method: 'P2P' });
  const { data: accounts } = await paymentsApi.getEligibleAccounts();
  dispatch(ZelleActions.setEligibleAccounts(accounts));
  const recipients = type === 'SPLIT' ? [ann!, dan!] : [ann!];
  const limits = { minimum: 1, maximum: 2500 };
  return { ...createDefaultZelleWorksheet({ ...limits, selectedAccount: account }), type, amount, recipients, sourceOptions };
}

// Nine digits are no phone number and, without a letter, no tag either. "short" is one character
// below the tag's minimum of six, and the space rules out "Ann Lee".
test.each([
  ['ann+x@example.com', 'EMAIL'],
  ['(617) 555-0123', 'PHONE'],
  ['+1 617 555 0123', 'PHONE'],
  ['617555012', undefined],
  ['cleo-marsh', 'ZELLETAG'],
  ['short', undefined],
  ['Ann Lee', undefined],
])('%s reaches somebody as %s', (token, type) => {
  expect(getZelleTokenType(token)).toBe(type);
});

// Only the last ten digits of a phone number are compared, which drops the leading 1. Two absent
// tokens are not the same person, although they are equal.
test('one person is recognised however the token is written', () => {
  expect(isSameToken('1 (617) 555-0123', '6175550123')).toBe(true);
  expect(isSameToken('Ann@Example.com ', 'ann@example.com')).toBe(true);
  expect(isSameToken(undefined, undefined)).toBe(false);
  expect(cleanZelleToken(' 617-555-0123 ')).toBe('6175550123');
});

// A second point or a third decimal leaves the amount as it was, and deleting the last digit gives
// "0" instead of an empty text.
test.each([
  ['0', '5', '5'],
  ['0', '.', '0.'],
  ['12.5', '.', '12.5'],
  ['12.55', '1', '12.55'],
  ['421838', '5', '4218385'],
  ['5', '<', '0'],
])('the keypad makes of %s and %s: %s', (amount, key, expected) => {
  expect(pressKey(amount, key)).toBe(expected);
});

describe('the amount', () => {
  // A limit amount of 0 means no limit: with a balance of 900 and both limits at 0, 900 is
  // accepted below. The 500 counts although its `count` is 0.
  const option = (id: string, balance: number, limit = 0) => ({
    source: { id, balance },
    providerOptions: [{ id: `${id}-P2P` }],
    allSourceLimits: { P2P: [{ period: 'DAILY', count: 5, amount: 0 }, { period: 'DAILY', count: 0, amount: limit }] },
  });
  // The account is a bare "1", while the options carry "INTERNAL:1", so the rows also depend on
  // ids matching without their prefix.
  const record = (fields: Partial<ZelleWorksheet>) =>
    ({ type: 'SEND', amount: '0', recipients: [{}], limits: { minimum: 5, maximum: 1000 }, selectedAccount: '1', ...fields }) as ZelleWorksheet;

  // The customer takes part in a split: three recipients make four shares, and with a minimum of 5
  // each that needs 20, so 19.99 fails. A request has no source options here and is held to the
  // maximum of 1000 alone.
  test.each<[number, Partial<ZelleWorksheet>, boolean]>([
    [300, { sourceOptions: [option('INTERNAL:1', 300, 500)] }, true],
    [300.01, { sourceOptions: [option('INTERNAL:1', 300, 500)] }, false],
    [501, { sourceOptions: [option('INTERNAL:1', 900, 500)] }, false],
    [900, { sourceOptions: [option('INTERNAL:1', 900)] }, true],
    [5, { sourceOptions: [option('INTERNAL:1', 0)] }, false],
    [5, { sourceOptions: [option('INTERNAL:2', 900)] }, false],
    [1000.01, { type: 'REQUEST' }, false],
    [19.99, { type: 'SPLIT', recipients: [{}, {}, {}] as never }, false],
    [20, { type: 'SPLIT', recipients: [{}, {}, {}] as never }, true],
  ])('%d with %o', (amount, fields, isAccepted) => {
    // `undefined` is the verdict for an amount that may go out.
    expect(validateZelleAmount(amount, record(fields)) === undefined).toBe(isAccepted);
  });
});

describe('the shares of a split', () => {
  const recipients = [{ id: 'a' }, { id: 'b' }] as ZelleWorksheet['recipients'];
  const amounts = (shares: ZelleShare[] | string) =>
    typeof shares === 'string' ? shares : shares.map(({ amount }) => Number(amount.amount));

  // 10000 cents in three parts make 3333 each with one left over, which goes to the first part,
  // the customer's own.
  test('add up to the total, the odd cents with the customer', () => {
    expect(amounts(createShares({ recipients, amount: '100' }))).toEqual([33.34, 33.33, 33.33]);
  });

  // With 28.50 typed, 1.50 is left for two open shares that are counted at 1.00 each. The missing
  // 0.50 comes off what was typed, hence the maximum of $28.00. With 20 and 15 typed, the total is
  // passed by 5.00 and the customer still needs a cent, so 15.00 less 5.01 gives $9.99.
  test.each<[string, Record<string, string>, number[] | string]>([
    ['a typed one stands, and the others share the rest', { a: '20' }, [5, 20, 5]],
    ['the customer’s own goes down to a cent', { a: '20', b: '9.99' }, [0.01, 20, 9.99]],
    ['nothing is left for the customer', { a: '20', b: '10' }, 'Enter an amount from $1.00 to $9.99.'],
    ['more than the total', { a: '20', b: '15' }, 'Enter an amount from $1.00 to $9.99.'],
    ['too little is left for somebody who is asked', { a: '28.50' }, 'Enter an amount from $1.00 to $28.00.'],
    ['nothing that would fit', { a: '40', b: '5' }, 'This leaves too little for the others.'],
    ['less than the bank lets anybody be asked for', { a: '0.99' }, 'Nobody can be asked for less than $1.00.'],
    ['a part that is nobody’s', { 'a': '8', 'b': '8', 'own-share': '8' }, '$6.00 of the total would be nobody’s.'],
  ])('of $30.00, %s', (_title, typed, expected) => {
    // Typing alone divides nothing: the untyped shares keep their first 10.00 until `divideRest`
    // runs once at the end.
    const shares = Object.entries(typed).reduce(
      (now, [id, amount]) => typeShare(now, id, amount),
      createShares({ recipients, amount: '30.' }),
    );
    // The share typed last is the one whose allowed range the message gives.
    const divided = amounts(divideRest(shares, 30, 1, Object.keys(typed).at(-1)!));
    if (typeof expected === 'string') expect(divided).toContain(expected);
    else expect(divided).toEqual(expected);
  });
});

describe('sending', () => {
  // 22:30 at five hours behind UTC is already 7 March in UTC, so a date taken from UTC would fail
  // the check for 6 March.
  beforeEach(async () => {
    bank.setClock('2024-03-06T22:30:00-05:00');
    dispatch(sessionBootstrapped(await httpClient.get('/v3/auth/session'), {}, false));
  });

  test('the amount shown goes out from the account shown', async () => {
    const sent = await submitPayment(reviewPayment(await prepare('SEND', '20.'), { memo: '' }), {});
    const [request] = bank.requests('POST /v3/mm/transfers');
    expect(request!.body).toMatchObject({ amount: 20, source: { id: 'INTERNAL:1001' }, providerOption: { id: '1001-P2P' }, attributes: [] });
    // By the bank's calendar, whatever day it is where the customer is.
    expect(request!.body).toMatchObject({ scheduledDate: '2024-03-06' });
    // An empty memo is left out of the request, not sent as an empty text.
    expect(request!.body).not.toHaveProperty('memo');
    expect(sent.confirmationNumber).toMatch(/^ZL/);
  });

  // Only the answer with the status FAILED rejects, with the bank's own words. A payment without a
  // tracking number, or with an empty answer, still counts as sent, since the bank took the
  // request.
  test.each([
    ['no tracking number', { body: { id: 7 } }, undefined],
    ['an empty answer', { body: '' }, undefined],
    ['a failed payment', { body: { id: 7, status: 'FAILED', statusText: 'No funds' } }, 'No funds'],
  ])('%s', async (_name, answer, refusal) => {
    const payment = reviewPayment(await prepare('SEND', '12'), { memo: '' });
    bank.answerNext('POST /v3/mm/transfers', answer);
    const sending = submitPayment(payment, {});
    await (refusal ? expect(sending).rejects.toThrow(refusal) : expect(sending).resolves.toMatchObject({ amount: '12' }));
  });

  // 1900 is below the worksheet's maximum of 2500, so that limit alone would let it pass.
  // `reviewPayment` raises no objection; `submitPayment` refuses before anything is posted.
  test('what is above the limit never goes out, whatever the screens let pass', async () => {
    const payment = reviewPayment(await prepare('SEND', '1900', 'INTERNAL:1002'), { memo: '' });
    await expect(submitPayment(payment, {})).rejects.toThrow('Enter an amount from');
    expect(bank.requests('POST /v3/mm/transfers')).toEqual([]);
  });

  test('a split that reaches some of its people is done, and names the others', async () => {
    const worksheet = await prepare('SPLIT', '100');
    // 66.66 typed into one share leaves 33.34, so the other two get 16.67 each. The cast holds
    // because this division fits; otherwise `divideRest` returns a text.
    const shares = divideRest(typeShare(createShares(worksheet), 'EXTERNAL:72', '66.66'), 100, 1, 'EXTERNAL:72') as ZelleShare[];
    const sent = await submitPayment(reviewPayment(worksheet, { memo: '', shares }), {});
    // One ERROR among the items doesn't reject the whole; each item carries its own status.
    expect(sent.items).toMatchObject([{ status: 'PENDING' }, { status: 'ERROR' }]);
  });
});

test('a new name leaves alone how the person is reached by now', async () => {
  const [ann] = await loadZelleRecipients();
  const providers = [{ ...ann!.providers[0]!, email: 'ann@new.example.com' }];
  // Changes the e-mail behind the back of `ann`, which still holds the old one. Renaming from that
  // outdated copy must not write the old address back.
  await httpClient.put(`/v3/mm/endpoints/${ann!.id}`, { ...ann, providers });
  const renamed = await updateZelleRecipient({ ...ann!, nickname: 'Annie' });
  expect(renamed).toMatchObject({ nickname: 'Annie', providers: [{ email: 'ann@new.example.com' }] });
});

test('with another person only what is named stays', async () => {
  const worksheet = await prepare('SEND', '5');
  const { type, limits, selectedAccount } = worksheet;
  const full = { ...worksheet, transfers: [], memo: 'Rent', confirmationNumber: 'ZL1', status: 'SAVED' };
  // The amount returns to "0", and the source options go along with memo, status and confirmation
  // number, as they belonged to the earlier person.
  expect(withRecipients(full, [])).toEqual({ type, limits, selectedAccount, recipients: [], amount: '0' });
});

test('a screen that is gone changes no payment and begins none', async () => {
  const now = await prepare('SEND', '5');
  dispatch(ZelleActions.setWorksheet(now));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={velto.store!}>{children}</Provider>;
  const { result, unmount } = renderHook(useWorksheet, { wrapper });
  act(() => result.current.change((worksheet) => withAmount(worksheet, '6')));
  expect(result.current.worksheet.amount).toBe('6');
  unmount();
  // `result.current` still holds the callbacks of the unmounted hook, as a late answer might.
  // Neither call may reach the store, so type and amount stay at SEND and 6.
  result.current.change((worksheet) => withAmount(worksheet, '7'));
  result.current.start({ type: 'REQUEST' });
  expect(getWorksheet(getState())).toMatchObject({ type: 'SEND', amount: '6' });
});
