// @vitest-environment node
import { expect, test } from 'vitest';
import { selectProfile, signIn } from '../session';
import { BankWorld } from '../world';
import { accountsOf } from './accounts';
import { createBudget, describePeriod } from './budgets';
import { documentsOf, ownAccounts, statementsOf, taxDocumentsOf } from './documents';
import { balanceChange, toCents, transactionsOf } from './transactions';
import { monthOf } from './wellness';

// Each row is a customer and the index of one of its profiles, since the accounts depend on both.
test.each([
  ['customer', 0],
  ['business', 1],
  ['business', 2],
])('%s, profile %i: the history of each account leads to its balance, and never below what it may', (customer, profile) => {
  const world = new BankWorld('test');
  signIn(world, customer);
  selectProfile(world, profile);
  for (const account of accountsOf(world)) {
    const all = transactionsOf(world, account.id)!;
    // Finds amounts that aren't whole cents: 10.125 would differ from its rounded value and be
    // listed.
    expect(all.filter(({ amount }) => amount !== toCents(amount) / 100), account.name).toEqual([]);
    const balances = all.filter(({ status }) => status === 'POSTED').map(({ balance }) => toCents(balance));
    // With a ledger balance, balance2 counts posted transactions only, while balance has the
    // pending debits taken off already.
    const hasLedger = account.balance2Type === 'LEDGER';
    const current = toCents(hasLedger ? account.balance2 : account.balance);
    const onTheWay = all.filter(({ status, type }) => status === 'PENDING' && type === 'DEBIT');
    // The newest transaction comes first, so its balance has to be the current one.
    if (balances.length) expect(balances[0], account.name).toBe(current);
    // The added 0 makes the minimum 0 unless some balance is negative, and also covers an account
    // without posted transactions.
    expect(Math.min(0, ...balances), account.name).toBe(0);
    if (hasLedger) {
      const held = onTheWay.reduce((sum, { amount }) => sum + toCents(amount), 0);
      expect(current - held, account.name).toBe(toCents(account.balance));
    }
  }
});

test('what a new budget plans for each category adds up to its total, to the cent', () => {
  const world = new BankWorld('test');
  signIn(world, 'customer');
  const { budgetCategories, budgetIncome, budgetExpense } = describePeriod(world, createBudget(world), monthOf(world, 0));
  // toFixed removes the noise of binary fractions before the cut: 0.29 * 100 is 28.999999999999996
  // and would otherwise count as 28. A real part of a cent is dropped, so shares that weren't
  // split into whole cents make the sum fall short.
  const planned = budgetCategories.reduce((cents, { budgetAmount }) => cents + Math.trunc(Number((budgetAmount * 100).toFixed(6))), 0);
  expect(planned).toBe(toCents(budgetIncome) + toCents(budgetExpense));
});

test('each statement leads from the balance of the last one to that of the next', () => {
  const world = new BankWorld('test');
  signIn(world, 'customer');
  for (const account of ownAccounts(world)) {
    statementsOf(world, account).forEach(({ opening, closing, transactions }, index, all) => {
      const changes = transactions.reduce((sum, one) => sum + balanceChange(account, one), 0);
      expect(opening + changes, account.name).toBe(closing);
      // Statements run from the newest to the oldest, so the next index is the month before. The
      // oldest has none and is compared with itself.
      expect(opening, account.name).toBe(all[index + 1]?.closing ?? opening);
    });
  }
});

// The hours around midnight tell the bank's day from that of UTC: 23:30 on December 31 at -05:00
// is already 2027 in UTC, where the summary for 2024 would be gone. The pair of January 30 and 31
// checks the day on which a new summary appears.
test.each([
  ['2026-12-31T23:30:00-05:00', ['Tax summary 2025', 'Tax summary 2024']],
  ['2027-01-01T00:30:00-05:00', ['Tax summary 2025']],
  ['2027-01-30T12:00:00-05:00', ['Tax summary 2025']],
  ['2027-01-31T12:00:00-05:00', ['Tax summary 2026', 'Tax summary 2025']],
  ['2028-02-29T12:00:00-05:00', ['Tax summary 2027', 'Tax summary 2026']],
])('on %s no document is dated later', (now, summaries) => {
  const world = new BankWorld('test');
  world.setClock(new Date(now));
  signIn(world, 'customer');
  const taxes = taxDocumentsOf(world);
  expect(taxes.map(({ name }) => name)).toEqual(summaries);
  const others = ownAccounts(world).flatMap((account) => ['STATEMENT', 'NOTICE'].flatMap((type) => documentsOf(world, account, type)));
  for (const { name, date } of [...taxes, ...others]) expect(date <= now.slice(0, 10), `${name}, ${date}`).toBe(true);
});
