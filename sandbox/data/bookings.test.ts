// @vitest-environment node
import { expect, test } from 'vitest';
import { currentCustomer, selectProfile, signIn } from '../session';
import { BankWorld } from '../world';
import { findAccount } from './accounts';
import { bookDuePayments, bookPayment, NO_FUNDS, transactionsOf } from './transactions';

/**
 * Each test gets a world of its own with a fixed clock, so bookings from one test can't change the
 * balances another expects.
 */
function openBank(customer = 'customer', now = '2026-03-05T10:00:00-05:00') {
  const world = new BankWorld('test');
  world.setClock(new Date(now));
  signIn(world, customer);
  return world;
}

/**
 * An account the signed-in profile doesn't have gives undefined, which the last test uses to show
 * that accounts are kept apart.
 */
const balances = (world: BankWorld, ...ids: number[]) => ids.map((id) => findAccount(world, id)?.balance);

test('a transfer of today changes both accounts at once, and the newest running balance with them', () => {
  const world = openBank();
  // In floating point 0.1 + 0.7 is 0.7999999999999999. The expected 0.8 and the exact balances
  // show that the amount is rounded to cents before it is booked.
  const booking = bookPayment(world, { from: 'INTERNAL:1001', to: 'INTERNAL:1003', amount: 0.1 + 0.7, date: '2026-03-05' });
  expect(booking.status).toBe('BOOKED');
  expect(balances(world, 1001, 1003)).toEqual([4217.57, 23751.6]);
  expect(transactionsOf(world, 1003)![0]).toMatchObject({ name: 'Transfer from Everyday', type: 'CREDIT', amount: 0.8, balance: 23751.6 });
  bookPayment(world, { from: 1001, to: 1007, amount: 42.18, date: '2026-03-05' });
  // Paying this account lowers its balance: 600 is what remains after the 42.18.
  expect(findAccount(world, 1007)).toMatchObject({ balance: 600, balance2: 7400 });
});

test('a later payment waits for its day, a cancelled one is never booked', () => {
  const world = openBank();
  const payment = { from: 1001, amount: 100, name: 'Northern Grid', date: '2026-03-09' };
  // Two identical payments must stay separate bookings, so that cancelling one leaves the other
  // waiting.
  const [kept, dropped] = [bookPayment(world, payment), bookPayment(world, payment)];
  dropped.status = 'CANCELLED';
  expect(balances(world, 1001)).toEqual([4218.37]);
  world.setClock(new Date('2026-03-09T00:05:00-05:00'));
  bookDuePayments(world);
  // The second run proves that a booked payment isn't taken again: 4218.37 less 100 once is
  // 4118.37.
  bookDuePayments(world);
  expect(kept.status).toBe('BOOKED');
  expect(balances(world, 1001)).toEqual([4118.37]);
});

// 99,999 is more than the account holds. 66.66 is well within the balance and has to fail all the
// same, so a refusal can be tried without emptying the account.
test.each([66.66, 99_999])('%d cannot be paid and changes nothing', (amount) => {
  const world = openBank();
  const booking = bookPayment(world, { from: 1001, to: 1003, amount, date: '2026-03-05' });
  expect(booking).toMatchObject({ status: 'FAILED', statusText: NO_FUNDS });
  expect(balances(world, 1001, 1003)).toEqual([4218.37, 23750.8]);
});

test('a company has one set of accounts, whoever signs in for it; a person’s are their own', () => {
  const world = openBank('business');
  selectProfile(world, 1);
  bookPayment(world, { from: 2001, amount: 1204.9, date: '2026-03-05' });
  signIn(world, 'code');
  // Before the company profile is selected, this user sees a personal account with its untouched
  // balance and no company account.
  expect(balances(world, 1001, 2001)).toEqual([4218.37, undefined]);
  selectProfile(world, 1);
  expect(currentCustomer(world).profiles[1]).toMatchObject({ type: 'SECONDARY', loginId: 'code' });
  // The 60000 already reflects the 1204.90 paid by the other user, so both work on the same
  // company account.
  expect(balances(world, 1001, 2001)).toEqual([undefined, 60000]);
});
