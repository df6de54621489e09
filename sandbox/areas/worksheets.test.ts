/*
 * Sends batches of payments to the sandbox bank through the client and services of the web app,
 * moves the bank's clock, and checks what became of them. The tests build their payments with
 * line, read the account's bookings with booked, and join these to the list of payments with
 * standOf. They lean on data the bank starts with, such as the batches 701 and 702 and the account
 * 2001. Each case needs a bank that starts afresh: both cases of the first test expect 702 to wait
 * for approval.
 */
import { describe, expect, test } from 'vitest';
import { httpClient } from '../../webview/core/rest';
import moneyMovementModule from '../../webview/money-movement/module';
import { fetchTransfers } from '../../webview/money-movement/services/transferServices';
import { cancelWorksheetById, fetchAchWorksheets, fetchWorksheet } from '../../webview/money-movement/services/worksheetServices';
import { toWorksheetQuery } from '../../webview/money-movement/transfers/activity/activitySearch';
import { bankDate } from '../dates';
import { workday } from '../data/transferOptions';
import { useBank } from '../useBank';

const bank = useBank('business', { profile: 1, modules: [moneyMovementModule] });

/**
 * Adds whole days of 24 hours and gives a time in UTC; callers that need a day alone cut off the
 * first ten characters.
 */
const fromToday = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

/**
 * Gives the amounts booked on the account without their sign, one entry for each booking, so the
 * length tells how often something was paid. Nothing but the amount is compared, so a test needs
 * amounts that no other booking has.
 */
async function booked(amounts: number[]) {
  const { data } = await httpClient.get('/v4/accounts/2001/transactions');
  return data.results.map(({ amount }: { amount: number }) => Math.abs(amount)).filter((amount: number) => amounts.includes(amount));
}

// The columns are the name of the case, whether the batch is canceled after its approval, its
// status after nine days, and how many of its two payments are booked by then.
test.each([
  ['approved', false, 'COMPLETE', 2],
  ['approved, then canceled', true, 'CANCELLED', 0],
])('a batch that was %s', async (_, isCanceled, status, payments) => {
  expect(await fetchWorksheet(702)).toMatchObject({ status: 'APPROVAL', links: { approval: {}, cancelWorksheet: {} } });
  await httpClient.put('/v4/approvals/702/approve');
  if (isCanceled) await cancelWorksheetById(702);
  // An approval moves no money yet. The payments are booked only when the clock has passed their
  // day, which leaves time to cancel in the second case.
  expect(await booked([12.35, 8.35])).toEqual([]);
  bank.setClock(fromToday(9));
  expect((await fetchWorksheet(702)).status).toBe(status);
  expect(await booked([12.35, 8.35])).toHaveLength(payments);
});

test('wages that wait for their day alone are paid on it', async () => {
  expect((await fetchWorksheet(701)).status).toBe('PPD_WAITING');
  bank.setClock(fromToday(12));
  // The empty objects match any item, but the length of the list counts, so this also fixes the
  // number of wages at four, as many as are booked below.
  expect(await fetchWorksheet(701)).toMatchObject({ status: 'COMPLETE', items: [{ status: 'COMPLETE' }, {}, {}, {}] });
  expect(await booked([2105])).toHaveLength(4);
});

test('what nobody approves in time is canceled', async () => {
  // Six days go by without a decision. The single transfer 5 has to end in the same way as the
  // batch 702.
  bank.setClock(fromToday(6));
  await httpClient.get('/v4/approvals?status=PENDING');
  expect((await fetchWorksheet(702)).status).toBe('CANCELLED');
  expect((await httpClient.get('/v3/mm/transfers/5')).data.status).toBe('CANCELLED');
});

/**
 * One payment from account 2001, due tomorrow unless the caller overwrites scheduledDate. The
 * payee is given by the bare number, so 31 becomes EXTERNAL:31.
 */
const line = (payee: number, amount: number) => ({
  amount,
  scheduledDate: fromToday(1).slice(0, 10),
  source: { id: 'INTERNAL:2001' },
  destination: { id: `EXTERNAL:${payee}` },
});
const wages = { destinationType: 'PERSON', provider: { transferMethod: 'ACH' } };

test('the same wage twice on one day goes out only below a warning, and a batch that is changed is no copy of itself', async () => {
  const batch = { ...wages, items: [line(34, 700)] };
  const submit = (allowDuplicatePayments: boolean) => httpClient.post('/v3/mm/worksheets?submit=true', { ...batch, allowDuplicatePayments });
  // The validate route answers with the lines that are known already, so one item in the answer
  // means this payment counts as a repetition.
  const isKnown = async (id?: number) =>
    (await httpClient.post('/v4/mm/worksheets/validate', { ...wages, items: [{ ...line(34, 700), id }] })).data.items.length === 1;
  expect(await isKnown()).toBe(false);
  const { data } = await submit(false);
  expect(await isKnown()).toBe(true);
  // The line just submitted has the number 1 in its batch. Sent with that number it is the same
  // line again and not a second payment, which is why the PUT below is accepted without
  // allowDuplicatePayments.
  expect(await isKnown(1)).toBe(false);
  await httpClient.put(`/v3/mm/worksheets/${data.id}?submit=true`, { ...batch, items: [{ ...line(34, 700), id: 1 }] });
  // The changed batch still holds the 700 for payee 34, so a new batch with the same line is
  // refused until the duplicate is allowed expressly.
  await expect(submit(false)).rejects.toMatchObject({ response: { data: { code: 'duplicate.payment' } } });
  await submit(true);
});

test('what is changed while it waits is approved as it stands, and a template changed later waits again', async () => {
  const approval = async (id: number) => (await httpClient.get(`/v4/approvals/${id}`)).data;
  const batch = (await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, items: [line(31, 10)] })).data;
  expect(await approval(batch.id)).toMatchObject({ amount: 10 });
  await httpClient.put(`/v3/mm/worksheets/${batch.id}?submit=true`, { ...wages, items: [line(31, 1000)] });
  // The approval has to follow the batch: whoever approves after the change must see 1000 and not
  // the 10 that was submitted first.
  expect(await approval(batch.id)).toMatchObject({ amount: 1000, status: 'PENDING' });

  const template = { ...wages, name: 'Weekly', items: [line(31, 10)] };
  const { id } = (await httpClient.post('/v3/mm/worksheets', template)).data;
  await httpClient.put(`/v4/approvals/${id}/approve`);
  // An approved template is only saved and pays nothing, so it ends as SAVED where a batch would
  // go on to be paid.
  expect((await fetchWorksheet(id)).status).toBe('SAVED');
  await httpClient.put(`/v3/mm/worksheets/${id}`, { ...template, items: [line(31, 20)] });
  expect(await approval(id)).toMatchObject({ status: 'PENDING' });
  await httpClient.put(`/v4/approvals/${id}/approve`);
  expect((await fetchWorksheet(id)).status).toBe('SAVED');
  // Of the three versions, 10 and 20 were approved and 30 is rejected. The rejection brings back
  // the last approved one, so the amount is 20 and neither 30 nor the first 10.
  await httpClient.put(`/v3/mm/worksheets/${id}`, { ...template, items: [line(31, 30)] });
  await httpClient.put(`/v4/approvals/${id}/reject`, { reason: 'No' });
  expect(await fetchWorksheet(id)).toMatchObject({ status: 'SAVED', items: [{ amount: 20 }] });
});

test('wages that repeat go on by themselves, and what is approved late goes out on that day', async () => {
  const series = { recurring: true, recurringModel: { frequency: 'EVERY_WEEK', endOption: 'OCCURRENCES', maxOccurrences: 3 } };
  const { data } = await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, ...series, items: [line(31, 321.12)] });
  // The first wage was due on day 1, but the approval comes on day 4. It must then carry a day no
  // earlier than the approval; days in this form can be compared as text.
  bank.setClock(fromToday(4));
  await httpClient.put(`/v4/approvals/${data.id}/approve`);
  expect((await fetchWorksheet(data.id)).items[0]!.date! >= bankDate(new Date(fromToday(4)))).toBe(true);
  bank.setClock(fromToday(60));
  expect((await fetchWorksheet(data.id)).status).toBe('COMPLETE');
  // The late start costs no occurrence: all three weekly wages are booked within the sixty days.
  expect(await booked([321.12])).toHaveLength(3);
});

// February 2024 has no 31st, so that wage goes out on the 29th. March 31 is a Sunday and moves
// back to Friday the 29th, yet April is paid on the 30th again, its last day. In the weekly row,
// May 27 is Memorial Day, so the wage goes out on Friday the 24th, and the next ones are back on
// Mondays.
test.each([
  ['2024-01-31', 'EVERY_MONTH', ['2024-01-31', '2024-02-29', '2024-03-29', '2024-04-30']],
  ['2024-05-20', 'EVERY_WEEK', ['2024-05-20', '2024-05-24', '2024-06-03', '2024-06-10']],
])('wages from %s on, %s, go out on business days, and come back to their own day', async (scheduledDate, frequency, days) => {
  // The clock has to stand before the first day of the series, as a batch with a day that is over
  // is refused.
  bank.setClock('2024-01-30T10:00:00-05:00');
  // Without this the batch would wait for an approval that nobody gives here, and none of the four
  // days would be paid.
  await httpClient.post('/v3/approval/authorizations/consumer/config', [{ approvalTypeName: 'ACH', required: false }]);
  const recurringModel = { frequency, endOption: 'OCCURRENCES', maxOccurrences: 4, startDate: scheduledDate };
  const items = [{ ...line(31, 10), scheduledDate }];
  await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, description: 'Hours', recurring: true, recurringModel, items });
  bank.setClock('2024-12-31T10:00:00-05:00');
  const paid = (await fetchAchWorksheets({ keyword: 'Hours' } as never)).content!;
  // Each occurrence is found as a batch of its own that keeps the description. The list comes with
  // the latest day first, so it is turned round to compare.
  expect(paid.map((batch) => batch.scheduledDate).reverse()).toEqual(days);
});

test('wages that nobody has to approve stand in their batch alone until they are paid, and can be called back', async () => {
  await httpClient.post('/v3/approval/authorizations/consumer/config', [{ approvalTypeName: 'ACH', required: false }]);
  const series = { recurring: true, recurringModel: { frequency: 'EVERY_WEEK', endOption: 'OCCURRENCES', maxOccurrences: 2 } };
  const submit = async (amount: number) =>
    Number((await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, ...series, items: [line(31, amount)] })).data.id);
  // The second batch is submitted only after the first has its id. Both fall on the same day, so
  // the list of upcoming batches shows them in this order.
  const [paid, calledBack] = [await submit(321.12), await submit(432.1)];
  const upcoming = (await fetchAchWorksheets(toWorksheetQuery({}, true, 0))).content!;
  expect(upcoming.filter(({ status }) => status === 'SCHEDULED').map(({ id }) => id)).toEqual([paid, calledBack]);
  // The list of payments doesn't know these wages while they wait; only their batch shows them.
  expect(await standOf([321.12, 432.1])).toEqual([]);
  await cancelWorksheetById(calledBack);
  bank.setClock(fromToday(60));
  expect((await fetchWorksheet(paid)).status).toBe('COMPLETE');
  // Two occurrences of the first series are booked. Calling the other one back ends all of it, so
  // 432.10 is not paid in the second week either.
  expect(await booked([321.12, 432.1])).toEqual([321.12, 321.12]);
});

test('wages with a refused line are over at once, and what is paid of them all the same shows among the payments', async () => {
  await httpClient.post('/v3/approval/authorizations/consumer/config', [{ approvalTypeName: 'ACH', required: false }]);
  const items = [line(31, 321.12), line(33, 66.66)].map((one) => ({ ...one, providerOption: { id: 21 } }));
  await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, items });
  // The line to payee 33 is the refused one and doesn't show up at all. The other stands among the
  // payments at once, unlike in the test before, where no line was refused.
  expect(await standOf([321.12, 66.66])).toEqual(['321.12 PENDING 0']);
  bank.setClock(fromToday(9));
  expect(await standOf([321.12, 66.66])).toEqual(['321.12 PROCESSED 1']);
});

test('wages that wait for a second person wait together, and what the account can’t pay fails alone once they are approved', async () => {
  const { data } = await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, items: [line(31, 1234.56), line(33, 66.66)] });
  await httpClient.put(`/v4/approvals/${data.id}/approve`);
  bank.setClock(fromToday(9));
  // One failed line is enough to give the whole batch the status ERROR, although the other line is
  // complete and booked.
  expect(await fetchWorksheet(data.id)).toMatchObject({ status: 'ERROR', items: [{ status: 'COMPLETE' }, { status: 'ERROR' }] });
  expect(await booked([1234.56, 66.66])).toEqual([1234.56]);
});

test('wages of several days stand where the first of them belongs, before they are paid and after', async () => {
  const [first, last] = [20, 30].map((days) => fromToday(days).slice(0, 10));
  // The later day is given first on purpose of the check: the batch has to be sorted by its
  // earliest day, not by its first line.
  const items = [{ ...line(31, 10), scheduledDate: last }, { ...line(33, 20), scheduledDate: first }];
  const { id } = (await httpClient.post('/v3/mm/worksheets?submit=true', { ...wages, items })).data;
  const list = async (future: boolean) =>
    (await fetchAchWorksheets(toWorksheetQuery({ endDate: last }, future, 0))).content!.map((batch) => batch.id);
  // Upcoming batches run from the earliest day to the latest, so the one that starts in twenty
  // days is last. Past ones run the other way, which puts it first below.
  expect(await list(true)).toEqual([702, 701, id]);
  await httpClient.put(`/v4/approvals/${id}/approve`);
  bank.setClock(fromToday(31));
  expect((await list(false))[0]).toBe(id);
});

// The last column is the number of batches found among 701 and 702. The amount is compared with
// the total of a batch: 12.35 and 8.35 make 20.70, which finds 702. A search for “undefined” must
// find nothing, or missing names would have been turned into text.
test.each([
  [{ searchTermType: 'all-fields', searchTerm: 'workshop' }, 2],
  [{ searchTermType: 'all-fields', searchTerm: 'Diallo' }, 2],
  [{ searchTermType: 'source', searchTerm: 'payroll' }, 0],
  [{ searchTermType: 'destination', searchTerm: 'Tanaka' }, 1],
  [{ searchTermType: 'amount', searchTerm: '20.70' }, 1],
  [{ searchTermType: 'all-fields', searchTerm: 'undefined' }, 0],
])('a search for %o among the direct deposits to come finds %d', async (criteria, found) => {
  expect((await fetchAchWorksheets(toWorksheetQuery(criteria, true, 0))).content).toHaveLength(found);
});

test('a deleted template doesn’t come back with what a colleague saves over it', async () => {
  const template = { ...wages, name: 'Weekly', items: [line(31, 10)] };
  const { id } = (await httpClient.post('/v3/mm/worksheets', template)).data;
  await httpClient.put(`/v4/approvals/${id}/approve`);
  await httpClient.delete(`/v3/mm/worksheets/${id}`);
  // Deleting an approved template waits for a decision as well, under the same id. Only after this
  // second approval is the template gone, and saving over it gives a 404.
  await httpClient.put(`/v4/approvals/${id}/approve`);
  await expect(httpClient.put(`/v3/mm/worksheets/${id}`, template)).rejects.toMatchObject({ response: { status: 404 } });
});

const decideOn = (id: number, decision: string) => httpClient.put(`/v4/approvals/${id}/${decision}`, { reason: 'No' });

/**
 * The earliest day comes first; the test of the bills below picks its payments by their place in
 * this order.
 */
const listPayments = async () => (await fetchTransfers({ transferContentType: 'payment', dateSortOrder: 'asc' })).content!;

/** What the lists of payments show of these amounts, and how often the account has paid each. */
async function standOf(amounts: number[]) {
  const ours = (await listPayments()).filter(({ amount }) => amounts.includes(amount!));
  const paid = await booked(amounts);
  // An entry reads as amount, status and number of bookings: “321.12 PROCESSED 1” is a payment
  // that was booked once.
  return ours.map(({ amount, status }) => `${amount} ${status} ${paid.filter((one: number) => one === amount).length}`);
}

test('a series that is canceled before anybody has approved it pays nothing later either', async () => {
  const recurringModel = { frequency: 'EVERY_WEEK', endOption: 'INDEFINITE', amount: 44.4 };
  const payment = { ...line(8, 44.4), providerOption: { id: 21 }, recurring: true, recurringModel };
  const { data } = await httpClient.post('/v3/mm/transfers', payment);
  // The scope names the current payment alone, but the series has no end and must not go on
  // without it. After twenty days there is still one entry, canceled and never booked.
  await httpClient.put(`/v3/mm/transfers/${data.id}?scope=CURRENT`, { status: 'CANCELLED' });
  bank.setClock(fromToday(20));
  expect(await standOf([44.4])).toEqual(['44.4 CANCELLED 0']);
});

test('the details of a batch tell of each bill what its own page tells', async () => {
  await httpClient.post('/v3/approval/authorizations/consumer/config', [{ approvalTypeName: 'BILL_PAY', required: false }]);
  const day = (days: number) => workday(fromToday(days).slice(0, 10), 0);
  const bill = (amount: number, days: number, option = 1) => ({ ...line(7, amount), scheduledDate: day(days), providerOption: { id: option } });
  // The first one goes faster.
  const items = [bill(11.1, 5, 2), bill(22.2, 12), bill(33.3, 12), bill(1_000_000, 12)];
  const { id } = (await httpClient.post('/v3/mm/worksheets?submit=true', { destinationType: 'COMPANY', provider: { transferMethod: 'BILL_PAY' }, items })).data;
  const ofBatch = async () => {
    const { status, items: lines } = await fetchWorksheet(id);
    // Amount, day and confirmation number are joined into one text, so a line of the batch gives
    // true only if a single payment agrees with it in all three.
    const known = (await fetchTransfers({ transferContentType: 'payment' })).content!.map(({ amount, scheduledDate, attributes }) => `${amount} ${scheduledDate} ${attributes![0]!.value}`);
    return [status, ...lines.map((one) => `${one.amount} ${one.status} ${known.includes(`${one.amount} ${one.date} ${one.confirmationNumber}`)}`)];
  };
  expect(await ofBatch()).toEqual(['SCHEDULED', '11.1 SCHEDULED true', '22.2 SCHEDULED true', '33.3 SCHEDULED true', '1000000 SCHEDULED true']);
  // The first bill is due a week before the others, so the second and third entries are the two
  // smaller bills of day 12.
  const [, second, third] = (await listPayments()).filter(({ amount }) => [11.1, 22.2, 33.3].includes(amount!));
  await httpClient.put(`/v3/mm/transfers/${second!.id}?scope=CURRENT`, { status: 'CANCELLED' });
  await httpClient.put(`/v3/mm/transfers/${third!.id}?scope=CURRENT`, bill(44.4, 13));
  bank.setClock(`${day(5)}T17:00:00Z`);
  // The canceled 22.20 has left the batch, and the line of 33.30 shows its new 44.40. The batch
  // stays SCHEDULED as long as lines are waiting, although the faster bill is already complete.
  expect(await ofBatch()).toEqual(['SCHEDULED', '11.1 COMPLETE true', '44.4 SCHEDULED true', '1000000 SCHEDULED true']);
  bank.setClock(fromToday(20));
  expect(await ofBatch()).toEqual(['ERROR', '11.1 COMPLETE true', '44.4 COMPLETE true', '1000000 ERROR true']);
});

// The columns are the name, the transfer method, the payee and the provider option; bills and bank
// transfers must pass the same five cases.
describe.each([
  ['bills', 'BILL_PAY', 7, 1],
  ['bank transfers to suppliers', 'ACH', 8, 21],
])('%s of one batch stand among the payments from the first moment', (_, transferMethod, payee, option) => {
  const bills = { destinationType: 'COMPANY', provider: { transferMethod } };
  const lines = (amounts: number[]) => amounts.map((amount, index) => ({ ...line(payee, amount), id: index + 1, providerOption: { id: option } }));

  // Each case gives its name, what standOf shows nine days later, and the decision, which gets the
  // id of the batch and that of its 11.10 payment.
  test.each<[string, string[], (batch: number, first: number) => Promise<unknown>]>([
    ['approved', ['11.1 PROCESSED 1', '22.2 PROCESSED 1'], (batch) => decideOn(batch, 'approve')],
    ['rejected', ['11.1 CANCELLED 0', '22.2 CANCELLED 0'], (batch) => decideOn(batch, 'reject')],
    ['called back', ['11.1 CANCELLED 0', '22.2 CANCELLED 0'], cancelWorksheetById],
    ['approved, then called back', ['11.1 CANCELLED 0', '22.2 CANCELLED 0'], (batch) => decideOn(batch, 'approve').then(() => cancelWorksheetById(batch))],
    [
      'approved without one that was canceled by itself',
      ['11.1 CANCELLED 0', '22.2 PROCESSED 1'],
      async (batch, first) => {
        await httpClient.put(`/v3/mm/transfers/${first}?scope=CURRENT`, { status: 'CANCELLED' });
        // The batch came to 33.30. Once its 11.10 is canceled alone, the approval must ask for the
        // remaining 22.20 only.
        expect((await httpClient.get(`/v4/approvals/${batch}`)).data.amount).toBe(22.2);
        await decideOn(batch, 'approve');
      },
    ],
  ])('%s', async (_end, ends, decide) => {
    const { id } = (await httpClient.post('/v3/mm/worksheets?submit=true', { ...bills, items: lines([11.1, 33.3]) })).data;
    await httpClient.put(`/v3/mm/worksheets/${id}?submit=true`, { ...bills, items: lines([11.1, 22.2]) });
    // The replaced 33.30 must leave no payment behind, and both lines have to be listed before
    // anybody has decided.
    expect(await standOf([11.1, 22.2, 33.3])).toEqual(['11.1 UNAPPROVED 0', '22.2 UNAPPROVED 0']);
    await decide(id, Number((await listPayments()).find(({ amount }) => amount === 11.1)!.id));
    bank.setClock(fromToday(9));
    expect(await standOf([11.1, 22.2, 33.3])).toEqual(ends);
  });
});
