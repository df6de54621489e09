/*
 * Drives the transfer host from review to outcome against a fake bank, with no screens drawn, and
 * checks which step the customer ends on, what was sent and who was told. Most cases begin with
 * `openReview`, which fills the lists and moves the host to its review. `save` builds on it and
 * holds the bank's answer back until `finish` is called, so a case can act while the request is
 * under way. The clock starts one minute before midnight on the transfer's own day, so moving it
 * two minutes on makes that day a missed one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { renderHook } from '@testing-library/react';
import type { Recipient, SourceOption } from '@/api/money-movement';
import { givenState } from '@/core/givenState.testSupport';
import { countMoneyChanges, useOrder } from '@/core/orders';
import { fakeBank, Refusal } from '@/core/rest/fakeBank.testSupport';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { createDefaultTransfer } from '../../../model/transferValues';
import { reviewTransfer } from '../rules/reviewTransfer';
import { createTransferHost } from './transferHost';

// With `spy` the real notifications still run, and their calls are recorded for counting.
vi.mock('@/ui-kit/notifications', { spy: true });

const SAVE = 'POST /v3/mm/transfers';
const values = { source: 'INTERNAL:1', destination: 'INTERNAL:2', amount: 5, scheduleDate: '2024-03-06' };
const option = { id: 11, transferMethod: 'INTERNAL' };

/**
 * The same way is both the only one on offer and the chosen one, so the id in a sent body tells
 * which lists it came from.
 */
const lists = (way: object) => ({
  sourceAccounts: [{ id: 'INTERNAL:1', providerOptions: [way], providerOption: way } as unknown as SourceOption],
  destinationAccounts: [{ id: 'INTERNAL:2', provider: { transferMethod: 'INTERNAL' } } as Recipient],
});

// The spies outlive a case, so their calls are cleared for `toHaveBeenCalledOnce` to hold. Only
// `Date` is faked: real timers must go on, as `vi.waitFor` polls with them.
beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers({ now: new Date('2024-03-06T23:59:00Z'), toFake: ['Date'] });
  givenState(() => ({ moneyMovement: { props: {} }, systemSettings: {}, session: { profiles: [], timezoneOffset: 0 } }));
});

/** A wizard that has come to its review, and what the customer reads there. */
function openReview(ebillId?: number) {
  // Nobody listens to the published state here; the cases read it through `getState`.
  const host = createTransferHost({ type: 'transfer', defaultValues: { ...values, ebillId } }, () => undefined);
  host.setWizardData(lists(option));
  const { data } = host.getState();
  // The lists must be set first, because `reviewTransfer` finds the way to pay in them and has no
  // result without one.
  const reviewed = reviewTransfer(data.transfer, data)!;
  host.done({ reviewed });
  return { host, order: renderHook(() => useOrder(reviewed)).result.current };
}

/** Its save is answered when the test says so. */
async function save(answer: unknown, token?: string) {
  // Counted before the first attempt, so a code request that wrongly announced a change would show
  // up too.
  const before = countMoneyChanges();
  const { host, order } = openReview();
  // `submitCode` does nothing unless a save was answered with 412 before, so that answer comes
  // first and brings the host to its code step.
  if (token) {
    fakeBank({ [SAVE]: new Refusal(412) });
    await host.submitReview(order, {});
  }
  // Assigned only once the request reaches the fake bank, which is why `finish` waits for it to be
  // listed before calling `arrive`.
  let arrive!: () => void;
  const sent = fakeBank({ [SAVE]: () => new Promise((resolve) => (arrive = () => resolve(answer))) });
  const saving = token ? host.submitCode(token) : host.submitReview(order, { note: 'rent' });
  const finish = async () => {
    await vi.waitFor(() => expect(sent).toHaveLength(1));
    arrive();
    await saving;
  };
  /** How often other pages were told to read again. */
  const countTold = () => countMoneyChanges() - before;
  return { host, order, countTold, sent, finish };
}

/**
 * Each row holds the title, the answer, the code, the step reached and how often other pages were
 * told. A 504 counts as 1, since the bank may have acted; a 400 leaves the customer on the review
 * without a code but leads to the details with one.
 */
const outcomes: [string, unknown, string | undefined, string, number][] = [
  ['taken', { id: 7, status: 'PENDING' }, undefined, 'CONFIRMATION', 1],
  ['a code is wanted', new Refusal(412), undefined, 'OTP', 0],
  ['refused', new Refusal(400), undefined, 'REVIEW', 0],
  ['not carried out', { status: 'FAILED', statusText: 'No funds' }, undefined, 'REVIEW', 0],
  ['no answer in time', new Refusal(504), undefined, 'DETAILS', 1],
  ['refused after the code', new Refusal(400), 'token', 'DETAILS', 0],
];

describe('a save', () => {
  it.each(outcomes)('%s', async (_title, answer, token, step, told) => {
    const { host, order, countTold, sent, finish } = await save(answer, token);
    // Nothing moves the wizard meanwhile, and nothing is sent twice.
    host.back();
    // Each of these calls returns at once while `isBusy` is set, so the step and the single
    // request stay as they were.
    host.cancel();
    host.goToStep('DETAILS');
    void host.submitReview(order, {});
    expect(host.getState()).toMatchObject({ activeStep: token ? 'OTP' : 'REVIEW', isBusy: true });
    await finish();
    expect(sent).toHaveLength(1);
    expect(host.getState()).toMatchObject({ activeStep: step, isBusy: false, data: { transfer: { amount: 5 } } });
    expect(countTold()).toBe(told);
  });

  // With the drawer closed no step can show the outcome, so one notification must. A wanted code
  // comes as an error, as there is no screen to type it on.
  it.each([
    ['taken', { id: 7, status: 'PENDING' }, 1, notifySuccess],
    ['a code is wanted', new Refusal(412), 0, notifyError],
    ['refused', new Refusal(400), 0, notifyError],
    ['no answer in time', new Refusal(504), 1, notifyWarning],
  ] as const)('tells its outcome when the drawer was closed meanwhile: %s', async (_title, answer, told, notify) => {
    const { host, countTold, finish } = await save(answer);
    host.setShown(false);
    await finish();
    expect(countTold()).toBe(told);
    expect(notify).toHaveBeenCalledOnce();
  });
});

it('what changes while an order is on its way, or waits for its code, is not sent', async () => {
  const { host, order } = openReview();
  const bodies: object[] = [];
  const answers = [new Refusal(412), { id: 7, status: 'PENDING' }];
  fakeBank({
    [SAVE](body: object) {
      bodies.push(body);
      // Replaces the lists and the typed amount in mid-request: had the host sent its current
      // data, the second body would carry 500 and way 99 instead of 5 and 11.
      host.setWizardData({ ...lists({ id: 99, transferMethod: 'INTERNAL', feeAmount: 20 }), transfer: { ...order.draft.transfer, amount: 500 } });
      return answers.shift();
    },
  });
  await host.submitReview(order, { memo: 'rent' });
  await host.submitCode('token');
  expect(bodies[0]).toMatchObject({ amount: 5, memo: 'rent', providerOption: { id: 11 } });
  expect(bodies[1]).toEqual(bodies[0]);
  expect(host.getState().data.reviewed).toMatchObject({ providerOption: option, transfer: { amount: 5, memo: 'rent' } });
});

it.each([
  ['accepted', { items: [] }],
  ['refused', new Refusal(400)],
])('what is typed while the bank checks the details stays in the form, and is checked with the next press; the former was %s', async (_title, answer) => {
  const host = createTransferHost({ type: 'transfer' }, () => undefined);
  host.setWizardData(lists(option));
  const typed = createDefaultTransfer(values);
  const corrected = { ...typed, amount: 50 };
  host.keepTyped(() => typed);
  const sent = fakeBank({
    'POST /v4/mm/transfers/validate': () => {
      // The form now reads 50 while 5 is being checked, so the answer no longer counts. Even the
      // refusal is dropped without a notification.
      host.keepTyped(() => corrected);
      return sent.length > 1 ? { items: [] } : answer;
    },
  });
  await host.submitDetails(typed);
  expect([host.getState().activeStep, vi.mocked(notifyError).mock.calls]).toEqual(['DETAILS', []]);
  await host.submitDetails(corrected);
  expect(host.getState()).toMatchObject({ activeStep: 'REVIEW', data: { reviewed: { transfer: { amount: 50 } } } });
});

it('a review that was left open over midnight leads back to the details, where other days are asked for', async () => {
  const { host, finish } = await save(new Refusal(400));
  // A marker: `renewDays` clears it, which shows that the lists will be asked for again. Without
  // the change of day a 400 would stay on the review.
  host.setWizardData({ sourcesFor: 'all' });
  vi.setSystemTime('2024-03-07T00:01:00Z');
  await finish();
  expect(host.getState()).toMatchObject({ activeStep: 'DETAILS', data: { sourcesFor: undefined, transfer: { amount: 5 } } });
});

it('after midnight neither press goes on with the day that is over, and other days are asked for', async () => {
  const sent = fakeBank({});
  const { host, order } = openReview();
  vi.setSystemTime('2024-03-07T00:01:00Z');
  // The first press leads back to the details and the second starts from there; the marker is set
  // anew so that each has to clear it. Two errors and no request are expected in all.
  for (const press of [() => host.submitReview(order, { memo: 'rent' }), () => host.submitDetails(order.draft.transfer)]) {
    host.setWizardData({ sourcesFor: 'all' });
    await press();
    expect(host.getState()).toMatchObject({ activeStep: 'DETAILS', data: { sourcesFor: undefined, wantedDate: '2024-03-06', transfer: { amount: 5 } } });
  }
  expect([sent, vi.mocked(notifyError).mock.calls.length]).toEqual([[], 2]);
});

it('the confirmation names the day to which the bank has moved the transfer', async () => {
  const { host, finish } = await save({ id: 7, status: 'PENDING', scheduledDate: '2024-03-08' });
  await finish();
  expect(host.getState().data.reviewed?.transfer.scheduleDate).toBe('2024-03-08');
});

it('another payment after that of a bill begins empty, and one that was canceled with the bill', async () => {
  fakeBank({ [SAVE]: () => ({ id: 7, status: 'PENDING' }) });
  const { host, order } = openReview(502);
  // Nothing has been sent yet, so this fresh start keeps the bill and the amount. The order still
  // holds its own draft and can be sent afterwards; only then does `cancel` begin empty.
  host.cancel();
  expect(host.getState().data.transfer).toMatchObject({ ebillId: 502, amount: 5 });
  await host.submitReview(order, {});
  host.cancel(true);
  const { transfer, openedForEbill } = host.getState().data;
  expect([transfer.ebillId, transfer.amount, transfer.destination, openedForEbill]).toEqual([undefined, undefined, '', undefined]);
});

// Terms that are declined and terms that fail to be accepted both end before the save, and the
// review stays open.
it.each([
  ['are not accepted', async () => false],
  ['could not be accepted', () => Promise.reject(new Error('offline'))],
])('nothing is sent while the terms %s', async (_title, accept) => {
  const sent = fakeBank({});
  const { host, order } = openReview();
  await host.submitReview(order, {}, accept);
  expect([host.getState().activeStep, sent]).toEqual(['REVIEW', []]);
});
