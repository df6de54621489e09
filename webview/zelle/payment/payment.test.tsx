import { beforeEach, describe, expect, test } from 'vitest';
import { useBank } from '../../../sandbox/useBank';
import { getState } from '@/core/global';
import { pressKey } from '../amount/pressKey';
import { cleanZelleToken, getZelleTokenType, isSameToken } from '../model/tokens';
import zelleModule from '../module';
import { loadZelleRecipients } from '../services/recipientServices';
import { paymentsApi } from '../services/zelleApi';
import type { ZelleWorksheet } from '../state/records';
import { getWorksheet } from '../state/zelleSlice';
import { createShares, divideRest, typeShare } from './shares';
import { changeWorksheet, startPayment } from './startPayment';
import { submitPayment } from './submitPayment';
import { validateZelleAmount } from './validateZelleAmount';
import { withAccount, withAmount, withRecipients, withSourceOptions } from './worksheet';

const bank = useBank('customer', { modules: [zelleModule] });

const worksheet = () => getWorksheet(getState())!;
const send = <Answer>(request: (options?: object) => Promise<Answer>) => request();

async function prepare(type: ZelleWorksheet['type'], amount: string, account = 'INTERNAL:1001') {
  const [ann, dan] = await loadZelleRecipients();
  startPayment({ type, recipients: type === 'SPLIT' ? [ann!, dan!] : [ann!] });
  const { data } = await paymentsApi.getSourceOptions('EXTERNAL', '70', { method: 'P2P' });
  changeWorksheet(withSourceOptions('EXTERNAL:70', data));
  changeWorksheet((now) => withAmount(withAccount(now, account), amount));
  const { data: eligibleAccounts } = await paymentsApi.getEligibleAccounts();
  return { ann: ann!, dan: dan!, eligibleAccounts };
}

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

test('one person is recognised however the token is written', () => {
  expect(isSameToken('1 (617) 555-0123', '6175550123')).toBe(true);
  expect(isSameToken('Ann@Example.com ', 'ann@example.com')).toBe(true);
  expect(isSameToken(undefined, undefined)).toBe(false);
  expect(cleanZelleToken(' 617-555-0123 ')).toBe('6175550123');
});

test.each([
  ['0', '5', '5'],
  ['0', '.', '0.'],
  ['12.5', '.', '12.5'],
  ['12.55', '1', '12.55'],
  ['250', '1', '250'],
  ['5', '<', '0'],
])('the keypad makes of %s and %s: %s', (amount, key, expected) => {
  expect(pressKey(amount, key, 2500)).toBe(expected);
});

describe('the amount', () => {
  const option = (id: string, balance: number, limit = 0) => ({
    source: { id, balance },
    providerOptions: [{ id: `${id}-P2P` }],
    allSourceLimits: { P2P: [{ period: 'DAILY', count: 5, amount: 0 }, { period: 'DAILY', count: 0, amount: limit }] },
  });
  const record = (fields: Partial<ZelleWorksheet>) =>
    ({ type: 'SEND', amount: '0', recipients: [{}], limits: { minimum: 5, maximum: 1000 }, selectedAccount: '1', ...fields }) as ZelleWorksheet;

  test.each<[number, Partial<ZelleWorksheet>, boolean]>([
    [300, { sourceOptions: [option('INTERNAL:1', 300, 500)] }, true],
    [300.01, { sourceOptions: [option('INTERNAL:1', 300, 500)] }, false],
    [501, { sourceOptions: [option('INTERNAL:1', 900, 500)] }, false],
    [900, { sourceOptions: [option('INTERNAL:1', 900)] }, true],
    [5, { sourceOptions: [option('INTERNAL:1', 0)] }, false],
    [1000.01, { type: 'REQUEST' }, false],
    [19.99, { type: 'SPLIT', recipients: [{}, {}, {}] as never }, false],
    [20, { type: 'SPLIT', recipients: [{}, {}, {}] as never }, true],
  ])('%d with %o', (amount, fields, isAccepted) => {
    expect(validateZelleAmount(amount, record(fields)) === undefined).toBe(isAccepted);
  });
});

describe('the shares of a split', () => {
  const recipients = [{ id: 'a' }, { id: 'b' }] as ZelleWorksheet['recipients'];
  const amounts = (shares: ReturnType<typeof divideRest>) => shares?.map(({ amount }) => Number(amount.amount));

  test('add up to the total, the odd cents with the customer', () => {
    expect(amounts(createShares({ recipients, amount: '100' }))).toEqual([33.34, 33.33, 33.33]);
  });

  test('a typed share stands, the others share the rest, down to a cent each', () => {
    const adjusted = divideRest(typeShare(createShares({ recipients, amount: '30.' }), 'a', '20'), 30)!;
    expect(amounts(adjusted)).toEqual([5, 20, 5]);
    expect(divideRest(typeShare(adjusted, 'b', '15'), 30)).toBeUndefined();
    expect(divideRest(typeShare(adjusted, 'b', '10'), 30)).toBeUndefined();
    expect(amounts(divideRest(typeShare(adjusted, 'b', '9.99'), 30))).toEqual([0.01, 20, 9.99]);
  });
});

describe('sending', () => {
  beforeEach(() => bank.setClock('2024-03-06T15:00:00-05:00'));

  test('the amount shown goes out from the account shown', async () => {
    const { eligibleAccounts } = await prepare('SEND', '20.');
    const outcome = await submitPayment(worksheet(), { paymentRequestId: null, eligibleAccounts, memo: '' }, send);
    const [sent] = bank.requests('POST /v3/mm/transfers');
    expect(sent!.body).toMatchObject({ amount: 20, source: { id: 'INTERNAL:1001' }, providerOption: { id: '1001-P2P' }, attributes: [] });
    // By the bank's calendar, whatever day it is where the customer is.
    expect(sent!.body).toMatchObject({ scheduledDate: '2024-03-06' });
    expect(sent!.body).not.toHaveProperty('memo');
    expect(outcome).toMatchObject({ kind: 'done', worksheet: { confirmationNumber: expect.stringMatching(/^ZL/) } });
  });

  test.each([
    ['no tracking number', { body: { id: 7 } }, 'done'],
    ['an empty answer', { body: '' }, 'done'],
    ['a failed payment', { body: { id: 7, status: 'FAILED', statusText: 'No funds' } }, 'refused'],
    ['a refusal', { status: 400, body: { message: 'No' } }, 'refused'],
    ['a gateway that gave up', { status: 504 }, 'unanswered'],
  ])('%s', async (_name, answer, kind) => {
    const { eligibleAccounts } = await prepare('SEND', '12');
    bank.answerNext('POST /v3/mm/transfers', answer);
    expect(await submitPayment(worksheet(), { eligibleAccounts }, send)).toMatchObject({ kind });
  });

  test('what is above the limit never goes out, whatever the screens let pass', async () => {
    const { eligibleAccounts } = await prepare('SEND', '1900', 'INTERNAL:1002');
    expect(await submitPayment(worksheet(), { eligibleAccounts }, send)).toMatchObject({ kind: 'refused' });
    expect(bank.requests('POST /v3/mm/transfers')).toEqual([]);
  });

  test('a split that reaches some of its people is done, and names the others', async () => {
    const { eligibleAccounts } = await prepare('SPLIT', '100');
    const shares = divideRest(typeShare(createShares(worksheet()), 'EXTERNAL:72', '66.66'), 100);
    const outcome = await submitPayment(worksheet(), { eligibleAccounts, shares }, send);
    expect(outcome).toMatchObject({ kind: 'done', worksheet: { items: [{ status: 'PENDING' }, { status: 'ERROR' }] } });
  });
});

test('accounts that were asked for another person change nothing', async () => {
  const { dan } = await prepare('SEND', '5');
  changeWorksheet((now) => withRecipients(now, [dan]));
  changeWorksheet(withSourceOptions('EXTERNAL:70', []));
  expect(worksheet()).toMatchObject({ recipients: [{ name: 'Dan Wu' }], amount: '0' });
  expect(worksheet().sourceOptions).toBeUndefined();
});
