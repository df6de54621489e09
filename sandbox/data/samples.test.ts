// @vitest-environment node
import { expect, test } from 'vitest';
import type { RailLimit } from '../../webview/api/user-management';
import { bankDate } from '../dates';
import { currentCompany, selectProfile, signIn } from '../session';
import { BankWorld } from '../world';
import { accountsOf, findAccount } from './accounts';
import { alertsOf, dollars } from './alerts';
import { approvalsOf } from './approvals';
import { ebillsOf } from './ebills';
import { allTransactions, toCents, transactionsOf } from './transactions';
import { transfersOf } from './transfers';
import { usersOf } from './users';
import { worksheetsOf } from './worksheets';
import { networkOf } from './zelle';

/**
 * Moments at which date arithmetic tends to slip: just before a new year, just after midnight,
 * summer time and a leap day. The first is already 04:30 on January 1, 2027 in UTC, so a date
 * taken from UTC instead of the bank's clock would be a day and a year off.
 */
const days = ['2026-12-31T23:30:00-05:00', '2027-01-30T00:30:00-05:00', '2027-07-06T09:00:00-04:00', '2028-02-29T12:00:00-05:00'];
const profiles = [['customer', 0], ['code', 0], ['business', 0], ['business', 1], ['business', 2]] as const;

/**
 * Four moments times five profiles make 20 cases.
 */
const cases = days.flatMap((now) => profiles.map(([customer, profile]) => [now, customer, profile] as const));

/**
 * Each case gets a world of its own, so nothing that one case seeds or changes reaches the next.
 */
function visit(now: string, customer: string, profile: number) {
  const world = new BankWorld('test');
  world.setClock(new Date(now));
  signIn(world, customer);
  selectProfile(world, profile);
  return world;
}

test.each(cases)('on %s, %s, profile %i: what one page tells of money, the accounts tell, too', (...[now, customer, profile]) => {
  const world = visit(now, customer, profile);
  const entries = allTransactions(world);
  // Looks for an entry with the same date and amount, by default among all transactions. Amounts
  // are compared in cents, because sums of fractions may differ in their last digits.
  const has = (date: string | undefined, amount: number, about: string, among = entries) =>
    expect(among.some((one) => one.date === date && toCents(one.amount) === toCents(amount)), `${about}, ${amount} on ${date}`).toBe(true);

  for (const { status, scheduledDate, amount, source, destination } of transfersOf(world)) {
    if (status !== 'PROCESSED') continue;
    // 'INTERNAL:' has nine characters, so 'INTERNAL:1001' leaves the account id '1001'.
    has(scheduledDate, amount, 'payment', transactionsOf(world, source?.id.slice(9)));
    if (destination?.id.startsWith('INTERNAL')) has(scheduledDate, amount, 'transfer', transactionsOf(world, destination.id.slice(9)));
  }
  for (const { status, lastPaymentDate, paidAmount } of ebillsOf(world)) if (status === 'PAID') has(lastPaymentDate, paidAmount!, 'e-bill');
  for (const { status, items } of worksheetsOf(world)) {
    // A finished worksheet is expected as one entry for the sum of its items, on the date of the
    // first.
    if (status === 'COMPLETE') has(items[0]!.scheduledDate, items.reduce((sum, { amount }) => sum + amount, 0), 'wages');
  }
  for (const { type, status, timestamp, amount } of networkOf(world).activity) {
    if (status === 'COMPLETE' && /SENT|RECEIVED/.test(type)) has(bankDate(new Date(timestamp!)), amount, 'payment between people');
  }
  for (const { name, date, amount } of entries) {
    // 'Transfer to ' has twelve characters; what follows is the nickname of the receiving account
    // or, without one, its name. That account must show the same date and amount.
    const other = name.startsWith('Transfer to ') && accountsOf(world).find((one) => (one.nickname || one.name) === name.slice(12));
    if (other) has(date, amount, name, transactionsOf(world, other.id));
  }

  const alerts = alertsOf(world);
  expect(alerts).toHaveLength(25);
  for (const { msgType, sourceTimestamp, body, subject } of alerts) {
    const date = sourceTimestamp!.slice(0, 10);
    expect(new Date(sourceTimestamp!) < world.now(), subject).toBe(true);
    const isOfAccount = ['CHECK_CLEARED', 'ACCOUNT_CREDIT', 'TRANSACTION_AMOUNT', 'PAYMENT_SENT'].includes(msgType!);
    if (isOfAccount) expect(entries.filter((one) => one.date === date).some(({ amount }) => body!.includes(dollars(amount))), `${date}: ${body}`).toBe(true);
    if (msgType === 'BALANCE_THRESHOLD') {
      // Relies on transactions standing newest first: the first is the last one posted up to the
      // day of the alert, and the `find` below gets the last one of an earlier day. Between those
      // two the balance must have fallen through 500.
      const before = transactionsOf(world, 1001)!.filter((one) => one.date <= date && one.status === 'POSTED');
      expect(before[0]!.balance).toBeLessThan(500);
      expect(before.find((one) => one.date < date)!.balance).toBeGreaterThan(500);
    }
  }
});

test.each([1, 2])('company %i: what waits for approval came from somebody with the right to pay it', (profile) => {
  const world = visit(days[0]!, 'business', profile);
  const [clerk] = usersOf(world).users;
  const waiting = transfersOf(world).filter(({ status }) => status === 'UNAPPROVED');
  expect(approvalsOf(world).some(({ submittedBy }) => submittedBy === `${clerk!.firstName} ${clerk!.lastName}`)).toBe(true);
  for (const { source, providerOption, amount } of waiting) {
    const account = findAccount(world, source?.id.slice(9))!;
    const held = clerk!.accountGroups!.flatMap(({ accounts = [] }) => accounts).find(({ id }) => id === account.id)!;
    const method = providerOption!.transferMethod!;
    // A wire is covered by the general right ALL_MM, any other method by a right of its own name.
    expect(held.access, `${currentCompany(world)!.businessName}: ${method}`).toContain(method === 'FEDWIRE' ? 'ALL_MM' : method);
    expect((held as { allMMLimit?: RailLimit }).allMMLimit?.amount).toBeGreaterThanOrEqual(amount);
  }
});
