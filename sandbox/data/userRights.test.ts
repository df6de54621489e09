/*
 * Checks over HTTP what a company's clerk may do with its accounts: pay up to her limits, see an
 * account, stop checks and order them. The clerk is signed in from the start, and some tests
 * switch to the business user to change her rights or to compare. Payments accepted within a test
 * count against its later ones, so the order of the calls is part of what is tested.
 */
import { expect, test } from 'vitest';
import { httpClient } from '../../webview/core/rest';
import { useBank } from '../useBank';

const bank = useBank('code', { profile: 1 });

/**
 * Turns a rejected request into its status, so refusals can be compared like successes. An error
 * without a response still fails the test.
 */
const statusOf = (request: Promise<{ status: number }>) =>
  request.then(({ status }) => status, (error: { response: { status: number } }) => error.response.status);

/**
 * Left out, the day becomes the bank's current one.
 */
const payment = (account: string, amount: number, option: number, payee: number, scheduledDate?: string) =>
  ({ source: { id: `INTERNAL:${account}` }, destination: { id: `EXTERNAL:${payee}` }, providerOption: { id: option }, amount, scheduledDate });

// Each limit is tried exactly and one cent above. From 2003 even 10 dollars get 403, since a
// forbidden way is refused before any amount is looked at. Wires have no limit of their own, so
// 3000 is the total for all ways.
test.each([
  ['a bill', '2002', 1000, 1, 7, 200],
  ['a bill', '2002', 1000.01, 1, 7, 400],
  ['a bill', '2003', 10, 1, 7, 403],
  ['a wire', '2001', 3000, 31, 10, 200],
  ['a wire', '2001', 3000.01, 31, 10, 400],
  ['a wire', '2003', 10, 31, 10, 403],
])('the clerk pays %s from %s: $%d by way %i to payee %i is answered with %d', async (_, account, amount, option, payee, status) => {
  expect(await statusOf(httpClient.post('/v3/mm/transfers', payment(account, amount, option, payee)))).toBe(status);
});

// The regular amount of 10 is harmless by itself, so a refusal can only come from the first or
// last amount.
test('no payment of a series may exceed what the clerk may pay, whatever its first and last ones are', async () => {
  const series = (recurringModel: object) =>
    statusOf(httpClient.post('/v3/mm/transfers', { ...payment('2002', 10, 1, 7), recurring: true, recurringModel: { frequency: 'EVERY_MONTH', amount: 10, ...recurringModel } }));
  expect([await series({ firstAmount: 1000.01 }), await series({ lastAmount: 1000.01 }), await series({ firstAmount: 990 })]).toEqual([400, 400, 200]);
});

test('what the clerk pays at once may not exceed the total limit either', async () => {
  // Five lines make 10,005 and four make 8,004, so it is their sum and no single line that
  // decides.
  const items = [31, 32, 33, 34, 31].map((payee) => ({ amount: 2001, source: { id: 'INTERNAL:2002' }, destination: { id: `EXTERNAL:${payee}` } }));
  const send = (lines: typeof items) => statusOf(httpClient.post('/v3/mm/worksheets?submit=true', { provider: { transferMethod: 'ACH' }, items: lines }));
  expect([await send(items), await send(items.slice(1))]).toEqual([400, 202]);
});

test('what leaves the account on one day counts together, one by one or in a batch, until it is canceled', async () => {
  bank.setClock('2024-03-06T10:00:00-05:00');
  // With the clock on a Wednesday, these are the Friday two workdays later, the earliest for
  // option 1, and the Monday after it.
  const [day, nextDay] = ['2024-03-08', '2024-03-11'];
  const bill = (amount: number, date = day) => payment('2001', amount, 1, 7, date);
  const pay = (what: object) => statusOf(httpClient.post('/v3/mm/transfers', what));
  const { data: first } = await httpClient.post('/v3/mm/transfers', bill(600));
  const batch = { provider: { transferMethod: 'BILL_PAY' }, items: [bill(300)] };
  const { data: second } = await httpClient.post('/v3/mm/worksheets?submit=true', batch);
  const change = (amount: number) => statusOf(httpClient.put(`/v3/mm/worksheets/${second.id}?submit=true`, { ...batch, items: [{ ...bill(amount), id: 1 }] }));
  // 600 and 300 are taken, so 100.01 more exceeds 1000, while 900 fits on the other day. In a
  // change the batch's old 300 no longer counts: 600 and 400.01 are too much, 600 and 400 just
  // fit.
  expect([await pay(bill(100.01)), await pay(bill(900, nextDay)), await change(400.01), await change(400)]).toEqual([400, 200, 400, 202]);
  // All ways together have a limit, too.
  expect([await pay(payment('2001', 2000.01, 31, 10, day)), await pay(payment('2001', 2000, 31, 10, day))]).toEqual([400, 200]);
  // This frees 600 of the bills; 400 in bills and the wire of 2000 remain on that day.
  await httpClient.put(`/v3/mm/transfers/${first.id}?scope=CURRENT`, { status: 'CANCELLED' });
  // 400 and 600.01 exceed the 1000 for bills. 400 and 599 stay below it, and with the wire make
  // 2999 of the total of 3000.
  expect([await pay(bill(600.01)), await pay(bill(599))]).toEqual([400, 200]);
});

test('an account that was taken away from the clerk is gone for her, and still the company’s', async () => {
  bank.signInAs('business', 1);
  await httpClient.post('/v3/approval/authorizations/consumer/config', [{ approvalTypeName: 'USER_MANAGEMENT', required: false }]);
  const { data: clerk } = await httpClient.get('/v4/usermgmt/users/1');
  // An empty list hides the account; a missing one would leave it visible.
  clerk.accountGroups[0].accounts.find(({ id }: { id: number }) => id === 2002).access = [];
  await httpClient.put('/v4/usermgmt/users/1', clerk);
  const seen = async () => [
    (await httpClient.get('/v4/accounts')).data.accounts.length,
    (await httpClient.get('/v4/edocs/preferences')).data[0].accounts.length,
    await statusOf(httpClient.get('/v4/accounts/2002/transactions')),
  ];
  expect(await seen()).toEqual([4, 4, 200]);
  bank.signInAs('code', 1);
  // Transactions answer 404 and not 403, as if the account didn't exist for her.
  expect(await seen()).toEqual([3, 3, 404]);
});

test('the clerk stops no check and orders none where neither was granted', async () => {
  const offered = async () => {
    const { stopPayment, allowCheckOrders, allowTransactions } = (await httpClient.get('/v4/accounts/2001')).data.capabilities;
    return [stopPayment, allowCheckOrders, allowTransactions];
  };
  const stop = () => statusOf(httpClient.post('/v4/accounts/2001/stop-payments/single', { checkNumber: '2210', amount: 5, payee: 'Bayside Lawn Care' }));
  expect([await offered(), await stop()]).toEqual([[false, false, true], 403]);
  bank.signInAs('business', 1);
  // The same request succeeds here, so the 403 came from the clerk's rights and not from the
  // check.
  expect([await offered(), await stop()]).toEqual([[true, true, true], 200]);
});
