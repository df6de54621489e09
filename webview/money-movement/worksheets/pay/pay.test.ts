/*
 * Tests paying a batch from the filled page to its outcome, with the store, the order and
 * payWorksheet running against a sandbox bank. A test opens the page with amounts by payee name,
 * pays through pay, and reads the end with stateOf or the requests with sent. Where payments were
 * refused, repair puts the answered batch back into the store, so that the next pay works on what
 * is left to correct. The tests count requests from zero, so they rely on a bank that starts
 * afresh for each of them.
 */
import { renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useBank } from '../../../../sandbox/useBank';
import { dispatch, getState } from '@/core/global';
import { useOrder, type Outcome, type SendingConditions } from '@/core/orders';
import moneyMovementModule from '../../module';
import { allowSubmit, getCurrentWorksheetWithValidItems } from '../model/worksheetItems';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { payWorksheet, type PayResult, type WorksheetReview } from './payWorksheet';
import { findDuplicates } from './submitWorksheet';

const bank = useBank('customer', { modules: [moneyMovementModule] });

const current = () => WorksheetSelectors.getCurrentWorksheet(getState())!;
/**
 * Looked up anew at each call, so that an action gets the line as it stands now and not a copy
 * from before the last change.
 */
const lineOf = (name: string) => current().items.find(({ destination }) => destination.name === name)!;
const type = (name: string, amount: number) => dispatch(WorksheetActions.updateItemAmount(lineOf(name), amount));

async function openPage(amounts: Record<string, number> = {}) {
  dispatch(WorksheetActions.fetchTemplates());
  // The templates arrive later than the dispatch returns, and until then there may be no current
  // batch. Without this wait lineOf would find no payee to type an amount for.
  await expect.poll(() => current()?.items.length).toBeGreaterThan(3);
  for (const [name, amount] of Object.entries(amounts)) type(name, amount);
}

/** Pays what is on the page; `duplicates` are the payments of which the review has warned. */
const pay = (duplicates?: string[], agree?: SendingConditions['agree'], limit = 10_000) => {
  // Undefined and an empty list of duplicates both leave the override off in payWorksheet; only a
  // list with at least one payee can turn it on.
  const review = { worksheet: getCurrentWorksheetWithValidItems(current()), duplicates };
  const order = renderHook(() => useOrder<WorksheetReview>(review)).result.current;
  // Asks each millisecond instead of each second, so that polling doesn't slow the tests down.
  return payWorksheet(order, { agree, place: 'your payments' }, { interval: 1, limit });
};
/**
 * Joins two levels in one word: "refused", "unknown" and "stopped" are ends of the order itself,
 * while "sent", "linesRefused" and "accepted" are states of a batch that the bank has taken.
 */
const stateOf = (outcome: Outcome<PayResult>) => (outcome.end === 'done' ? outcome.value.state : outcome.end);

/** Puts what the bank has refused back on the page. */
function repair(outcome: Outcome<PayResult>): void {
  // Any other end throws, so a test that counts on a refusal stops here instead of going on with
  // the wrong page.
  if (outcome.end !== 'done' || outcome.value.state !== 'linesRefused') throw new Error('Nothing was refused.');
  dispatch(WorksheetActions.editWorksheetInitiated(outcome.value.worksheet));
}

const sent = () => bank.requests('POST /v3/mm/worksheets');

const POST = 'POST /v3/mm/worksheets';

// Each row names the request to disturb, the bank's answer to it and the expected end. A failing
// POST ends the order as refused, or as unknown with 504, where the batch may have arrived. A
// failing GET comes after the bank has taken the batch, so payWorksheet catches it and reports
// "accepted".
test.each<[string, string | undefined, object, string]>([
  ['all goes well', undefined, {}, 'sent'],
  ['the bank says no', POST, { status: 400, body: { message: 'No' } }, 'refused'],
  ['the bank is out of order', POST, { status: 500 }, 'refused'],
  ['somebody on the way gives up', POST, { status: 504 }, 'unknown'],
  ['asking how far it is fails', 'GET /v3/async/:id', { status: 500 }, 'accepted'],
  ['the bank has no end', 'GET /v3/async/:id', { body: { status: 'PENDING' }, status: 200, times: 1000 }, 'accepted'],
  ['the result can’t be read', 'GET /v3/mm/worksheets/:id', { status: 500 }, 'accepted'],
  ['one of them was refused', 'GET /v3/mm/worksheets/:id', { body: { status: 'COMPLETE', items: [{ status: 'ERROR' }] } }, 'linesRefused'],
])('paying, and %s', async (_, request, answer, end) => {
  await openPage({ 'Northern Grid': 10.1, 'City Library': 0.1 });
  if (request) bank.answerNext(request, answer);
  // Only the row with 1000 pending answers gets the short limit of 50 ms. At a pause of 1 ms
  // between questions the time runs out long before the answers do, and polling gives up.
  expect(stateOf(await pay(undefined, undefined, 'times' in answer ? 50 : undefined))).toBe(end);
  // One request in every row, also where the end is unknown: nothing is sent again by itself, as
  // that could pay twice.
  expect(sent()).toHaveLength(1);
});

test.each([
  ['account', WorksheetActions.updateItemSource],
  ['day', WorksheetActions.updateItemDate],
])('an amount without %s keeps the others back, until it is left out on purpose', async (_, change) => {
  await openPage({ 'Northern Grid': 10, 'City Library': 5 });
  // The line keeps its amount of 5 but loses its account or its day, which makes it incomplete
  // rather than empty.
  dispatch(change(lineOf('City Library'), undefined));
  expect(allowSubmit(current())).toBe(false);
  dispatch(WorksheetActions.excludeItem(lineOf('City Library'), true));
  expect(allowSubmit(current())).toBe(true);
});

test('without accepted terms nothing is sent', async () => {
  await openPage({ 'Northern Grid': 10.1 });
  // Declining the terms stops the order, while a failure in asking for them counts as refused.
  // Neither may reach the bank.
  expect(stateOf(await pay([], async () => false))).toBe('stopped');
  expect(stateOf(await pay([], () => Promise.reject(new Error('No'))))).toBe('refused');
  expect(sent()).toEqual([]);
});

test('of a series with a refused payment that one alone goes out again, once, and only when it has changed', async () => {
  await openPage({ 'Northern Grid': 10, 'City Library': 66.66, 'Juniper Gas': 20 });
  dispatch(WorksheetActions.setCurrentWorksheetRecurring(true));
  dispatch(WorksheetActions.setCurrentWorksheetRecurringModel({ frequency: 'EVERY_MONTH', endOption: 'INDEFINITE' }));
  // The sandbox refuses the payment of 66.66 here; repair would throw if it had taken all three.
  repair(await pay());
  expect(allowSubmit(current())).toBe(false);
  // Changing a payment that went through doesn't help: the refused line still stands at 66.66, and
  // the 99 typed here is in neither request below.
  type('Northern Grid', 99);
  expect(allowSubmit(current())).toBe(false);
  type('City Library', 60);
  expect(allowSubmit(current())).toBe(true);
  expect(stateOf(await pay())).toBe('sent');
  // Sorted, so that the order of the lines in a request doesn't matter.
  const amounts = sent().map(({ body }) => (body as any).items.map((line: { amount: number }) => line.amount).sort());
  expect(amounts).toEqual([[10, 20, 66.66], [60]]);
  // The correction goes out without the recurring flag, as a single batch; otherwise the 60 would
  // start a second series.
  expect(sent().map(({ body }) => (body as any).recurring)).toEqual([true, undefined]);
});

test('the same payment goes out a second time only after a warning, and then as it stands', async () => {
  await openPage({ 'Northern Grid': 10, 'City Library': 5 });
  await pay();
  // Only this amount changes, so the 10 for the other payee is now a repeat of what was just sent,
  // and the 6 is not.
  type('City Library', 6);
  // The bank was not asked, or knew of nothing yet.
  repair(await pay([]));
  // No amount has changed since the refusal. The line may go out all the same because
  // markDuplicates asked the bank after the refusal and marked it as a duplicate.
  expect(allowSubmit(current())).toBe(true);
  const duplicates = await findDuplicates(getCurrentWorksheetWithValidItems(current()));
  expect(duplicates).toEqual(['EXTERNAL:7']);
  // With one payee in the list the request allows duplicates, and the same amounts are now taken.
  expect(stateOf(await pay(duplicates))).toBe('sent');
});

test('one account and one date for all leave what is paid alone, and end a faster payment only with its account', async () => {
  await openPage({ 'Northern Grid': 10 });
  const [first, second, third] = current().items;
  const other = first!.sourceOptions.find(({ id }) => id !== first!.source?.id)!.id;
  // One line of each kind: open, already scheduled, and expedited.
  const items = [first!, { ...second!, status: 'SCHEDULED' }, { ...third!, expedited: true }];
  dispatch(WorksheetActions.fetchTemplateDetailsFulfilled({ ...current(), items }));
  dispatch(WorksheetActions.updateAllItems({ date: '2099-01-05' }));
  // The open line takes the new day, the scheduled one keeps its own, and the expedited one stays
  // on the earliest day of its faster option.
  expect(current().items.map(({ date }) => date)).toEqual(['2099-01-05', second!.date, third!.source!.expeditedOption!.earliestScheduleDate]);
  // A new account ends the faster payment of the third line, which then takes the common day like
  // the first. The scheduled line keeps both its account and its day.
  dispatch(WorksheetActions.updateAllItems({ source: other, date: '2099-01-06' }));
  expect(current().items.map(({ date, source }) => [source?.id, date])).toEqual([
    [other, '2099-01-06'],
    [second!.source?.id, second!.date],
    [other, '2099-01-06'],
  ]);
});
