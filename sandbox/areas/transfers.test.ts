/*
 * Runs a customer's payments against a simulated bank whose clock the tests set themselves, going
 * through the same client services that the web application uses. Most scenarios have one shape:
 * set the clock, send a payment through the helper that picks its source and option, move the
 * clock on, then read back what the bank made of it. The date constant, the default form and the
 * query for pending transfers all hang together on 6 March 2024, so a test that plays earlier has
 * to bring its own dates. Where the client has no service for something, such as fees and stop
 * payments, the routes are called directly.
 */
import { expect, test } from 'vitest';
import { httpClient } from '../../webview/core/rest';
import { createDefaultTransfer, type TransferFormValues } from '../../webview/money-movement/model/transferValues';
import { transferToFormValues } from '../../webview/money-movement/services/transferRequest';
import { saveTransfer, updateTransferByLink, validateTransferValues } from '../../webview/money-movement/services/transferSaves';
import {
  fetchSourceOptionsForDestination,
  fetchTransfer,
  fetchTransfers,
} from '../../webview/money-movement/services/transferServices';
import { useBank } from '../useBank';

const bank = useBank('customer');
const TODAY = '2024-03-06';

/**
 * The given fields come last in the spread, so they win over the defaults. A test names just what
 * matters to it; the rest is 25 from account 1001, dated TODAY.
 */
const form = (fields: Partial<TransferFormValues>) =>
  createDefaultTransfer({ source: 'INTERNAL:1001', scheduleDate: TODAY, amount: 25, ...fields });

/**
 * Nothing is sent until send() is called. Both functions close over the same values and option, so
 * a test can check, send and check again with exactly the same payment.
 */
async function pay(fields: Partial<TransferFormValues>) {
  const values = form(fields);
  const [source] = await fetchSourceOptionsForDestination(values.destination);
  // The first source offered for the destination decides the option. An expedited payment needs
  // the other one, because the fee hangs on the option and not on the form.
  const option = values.expedited ? source?.expeditedOption : source?.providerOption;
  return { check: () => validateTransferValues(values, option), send: () => saveTransfer(values, option) };
}

/**
 * The query is spread last, so a test can replace startDate. Those that play in January or
 * February must do so, or the filter from 6 March on would hide their transfers.
 */
const upcoming = async (query = {}) =>
  (await fetchTransfers({ startDate: TODAY, status: 'PENDING', ...query })).content;

test('each destination is reached on its own way', async () => {
  // Half past nine in the evening at -05:00 is already 02:30 on 7 March in UTC. That TODAY is
  // still expected below shows that the bank counts its days in local time.
  bank.setClock('2024-03-06T21:30:00-05:00');
  const waysTo = async (id: string) =>
    (await fetchSourceOptionsForDestination(id))[0]?.providerOptions.map((one) => `${one.transferMethod} ${one.earliestScheduleDate}`);
  // toEqual compares the order too: the outer list follows the five ids, each inner one the
  // options of the first source.
  expect([await waysTo('INTERNAL:1002'), await waysTo('EXTERNAL:7'), await waysTo('EXTERNAL:8'), await waysTo('EXTERNAL:9'), await waysTo('EXTERNAL:10')]).toEqual([
    [`INTERNAL ${TODAY}`],
    ['BILL_PAY 2024-03-08', `BILL_PAY ${TODAY}`],
    ['ACH 2024-03-07'],
    [`TRANSFER_NOW ${TODAY}`, 'TRANSFER_NOW 2024-03-07', 'TRANSFER_NOW 2024-03-11'],
    [`FEDWIRE ${TODAY}`],
  ]);
});

test('the same payment is noticed the second time, and money that is not there is not sent', async () => {
  bank.setClock('2024-03-06T21:30:00-05:00');
  const first = await pay({ destination: 'INTERNAL:1002' });
  expect(await first.check()).toEqual([]);
  expect(await first.send()).toMatchObject({ status: 'PROCESSED', attributes: [{ name: 'confirmationNumber' }] });
  // The same check that found nothing two lines earlier now meets the payment just sent, with
  // equal values and an equal date.
  expect(await first.check()).toMatchObject([{ type: 'ERROR', rule: 'duplicate.payment' }]);
  await expect((await pay({ destination: 'INTERNAL:1002', amount: '66.66' })).send()).rejects.toThrow(/: There wasn’t enough money in the account/);
  // Five minutes past midnight is enough: the form still carries 6 March, which is now before the
  // bank's day.
  bank.setClock('2024-03-07T00:05:00-05:00');
  await expect((await pay({ destination: 'INTERNAL:1002', amount: 30 })).send()).rejects.toMatchObject({ response: { data: { code: 'date.past' } } });
});

test('a series goes on until it is over, one transfer after the other', async () => {
  bank.setClock('2024-03-06T10:00:00-05:00');
  // Four month ends follow from 6 March: 03-31, 04-30, 05-31 and 06-30. On 1 July all of them have
  // passed, so nothing is pending any more.
  const rhythm = { recurring: true, frequency: 'EVERY_MONTH_ON_LAST_DAY', end: 'OCCURRENCES', numOfOccurrences: 4 };
  await (await pay({ destination: 'INTERNAL:1003', memo: 'Roof', firstAmount: 10, lastAmount: 50, ...rhythm })).send();
  const next = async () => (await upcoming({ keyword: 'Roof' })).map(({ scheduledDate }) => scheduledDate);
  expect(await next()).toEqual(['2024-03-31']);
  bank.setClock('2024-07-01T10:00:00-04:00');
  expect(await next()).toEqual([]);
  // No status and no start date here, since the four are paid by now. The amount of 25 from the
  // form fills the places between the first, 10, and the last, 50.
  expect((await fetchTransfers({ keyword: 'Roof' })).content.map(({ amount }) => amount)).toEqual([10, 25, 25, 50]);
});

test('a monthly series from the 31st meets the 31st again after February, also once it was changed there', async () => {
  bank.setClock('2024-01-31T10:00:00-05:00');
  const series = { scheduleDate: '2024-01-31', recurring: true, frequency: 'EVERY_MONTH', end: 'INDEFINITE' };
  await (await pay({ destination: 'INTERNAL:1003', memo: 'Roof', ...series })).send();
  const next = async () => (await upcoming({ keyword: 'Roof', startDate: '2024-02-01' }))[0]!;
  const inFebruary = await fetchTransfer((await next()).id!);
  // The second argument, true, is what sets this change apart from the one in the next test, which
  // moves a single transfer and leaves it out.
  await saveTransfer(createDefaultTransfer({ ...transferToFormValues(inFebruary, true), amount: 30 }), inFebruary.providerOption);
  bank.setClock('2024-03-01T10:00:00-05:00');
  // The 31st becomes 29 February in the leap year 2024, and has to come back as 31 March. Counting
  // on from the shortened date would give 29 March instead.
  expect([inFebruary.scheduledDate, (await next()).scheduledDate]).toEqual(['2024-02-29', '2024-03-31']);
});

test.each([
  ['EXTERNAL:8', 'EVERY_MONTH', '2024-01-31', '2024-03-01', ['01-31 25', '03-01 30', '03-29 25', '04-30 25']],
  ['EXTERNAL:7', 'EVERY_WEEK', '2024-02-13', '2024-03-01', ['02-13 25', '02-27 25', '03-01 30', '03-05 25']],
  ['INTERNAL:1003', 'TWICE_A_MONTH', '2024-01-31', '2024-02-20', ['01-31 25', '02-20 30', '02-29 25', '03-16 25']],
])('to %s %s from %s on: the second, moved to %s with another amount, leaves the others as they were', async (destination, frequency, scheduleDate, moved, all) => {
  bank.setClock('2024-01-30T10:00:00-05:00');
  await (await pay({ destination, memo: 'Roof', scheduleDate, frequency, recurring: true, end: 'OCCURRENCES', numOfOccurrences: 4 })).send();
  bank.setClock(`${scheduleDate}T12:00:00-05:00`);
  // The clock stands at noon of the first date, so the first transfer is no longer pending and the
  // earliest pending one is the second.
  const [second] = await upcoming({ keyword: 'Roof', startDate: '2024-01-01' });
  const one = await fetchTransfer(second!.id!);
  // Two moves in a row, each starting from a fresh fetch, so that the second builds on the first.
  // In the weekly row the transfer ends on 03-01, and so is listed after 02-27, while the
  // following one keeps its 03-05.
  for (const scheduleDate of ['2024-02-21', moved]) {
    await saveTransfer(createDefaultTransfer({ ...transferToFormValues(await fetchTransfer(one.id!)), scheduleDate, amount: 30 }), one.providerOption);
  }
  bank.setClock('2024-12-31T10:00:00-05:00');
  const paid = await fetchTransfers({ keyword: 'Roof', dateSortOrder: 'asc' });
  expect(paid.content.map((paid) => `${paid.scheduledDate!.slice(5)} ${paid.amount}`)).toEqual(all);
});

test('a bill is paid once, and again after that payment was canceled', async () => {
  bank.setClock('2024-03-06T10:00:00-05:00');
  // The dates differ between the calls, the bill does not. So the refusal comes from the bill
  // being taken, not from a payment repeated on the same day.
  const settle = async (scheduleDate: string) => (await pay({ destination: 'EXTERNAL:12', ebillId: 502, scheduleDate })).send();
  const first = await settle('2024-03-08');
  await expect(settle('2024-03-11')).rejects.toMatchObject({ response: { data: { code: 'ebill.closed' } } });
  await updateTransferByLink({ ...(await fetchTransfer(first.id!)), status: 'CANCELLED' } as never);
  expect(await settle('2024-03-11')).toMatchObject({ status: 'PENDING' });
});

async function feesOf(account: number): Promise<string[]> {
  const { data } = await httpClient.get(`/v4/accounts/${account}/transactions?tranCodes=fee`);
  const fees = data.results.map(({ name, amount }: { name: string; amount: number }) => `${name}: ${amount}`);
  // The account begins with an older one, and its refund.
  return fees.filter((fee: string) => !/service fee/i.test(fee));
}

// Of three faster bills for 8 March, the one over 30 is canceled and the one over 66.66 leaves no
// fee behind. Only the one over 25 is charged, which makes a single fee of 14.95 on 11 March.
test('a faster bill costs its fee on the day on which it is paid, and nothing when it isn’t', async () => {
  bank.setClock('2024-03-06T10:00:00-05:00');
  const bill = async (fields: object) => (await pay({ destination: 'EXTERNAL:7', expedited: true, scheduleDate: '2024-03-08', ...fields })).send();
  const { id } = await bill({ amount: 30 });
  await bill({});
  await bill({ amount: 66.66 });
  const first = await fetchTransfer(id!);
  await updateTransferByLink({ ...first, status: 'CANCELLED' } as never);
  // The first object was fetched before the cancellation and keeps its fee; the fresh fetch has
  // none.
  expect([first.paymentFee, (await fetchTransfer(id!)).paymentFee]).toEqual([14.95, undefined]);
  expect(await feesOf(1001)).toEqual([]);
  bank.setClock('2024-03-11T10:00:00-05:00');
  expect(await feesOf(1001)).toEqual(['Fee for faster payment to Northern Grid: 14.95']);
});

test('a stop payment costs its fee once it takes effect', async () => {
  const stop = (account: number, checkNumber: string) =>
    httpClient.post(`/v4/accounts/${account}/stop-payments/single`, { checkNumber, amount: 5, payee: 'Bayside Lawn Care' });
  await expect(stop(1001, '1042')).rejects.toMatchObject({ response: { status: 409 } });
  await stop(1001, '1050');
  expect(await feesOf(1001)).toEqual(['Stop payment fee, check 1050: 30']);
  bank.signInAs('business', 1);
  const approvals = [];
  // The digits after 'SP-' in the confirmation number serve as the id of the approval, as the two
  // calls below use them. The requests run one after the other, so approvals[0] belongs to check
  // 2210.
  for (const check of ['2210', '2211']) approvals.push(Number((await stop(2001, check)).data.confirmationNumber.slice('SP-'.length)));
  expect(await feesOf(2001)).toEqual([]);
  await httpClient.put(`/v4/approvals/${approvals[0]}/approve`);
  await httpClient.put(`/v4/approvals/${approvals[1]}/reject`, { reason: 'Found' });
  expect(await feesOf(2001)).toEqual(['Stop payment fee, check 2210: 30']);
});

test('what is offered follows the links: a series as a whole, a change, a cancellation, and then nothing', async () => {
  bank.setClock('2024-03-06T10:00:00-05:00');
  // The order of the keys counts in the comparisons, and an answer without links is read as an
  // empty list.
  const linksOf = async (id: number | string) => Object.keys((await fetchTransfer(id)).links ?? {});
  expect(await linksOf(4)).toEqual(['editSeries', 'deleteSeries']);
  const single = await fetchTransfer(1);
  await saveTransfer(createDefaultTransfer({ ...transferToFormValues(single), amount: 90 }), single.providerOption);
  expect((await fetchTransfer(1)).amount).toBe(90);
  await updateTransferByLink({ ...(await fetchTransfer(1)), status: 'CANCELLED' } as never);
  expect([(await fetchTransfer(1)).status, await linksOf(1)]).toEqual(['CANCELLED', []]);
});
