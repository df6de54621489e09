// @vitest-environment node
import { expect, test } from 'vitest';
import { selectProfile, signIn } from '../session';
import { BankWorld } from '../world';
import { accountsOf } from './accounts';
import { ownAccounts, statementsOf } from './documents';
import { balanceChange, toCents, transactionsOf } from './transactions';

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
    const balances = all.filter(({ status }) => status === 'POSTED').map(({ balance }) => toCents(balance));
    const hasLedger = account.balance2Type === 'LEDGER';
    const current = toCents(hasLedger ? account.balance2 : account.balance);
    const onTheWay = all.filter(({ status, type }) => status === 'PENDING' && type === 'DEBIT');
    if (balances.length) expect(balances[0], account.name).toBe(current);
    expect(Math.min(0, ...balances), account.name).toBe(0);
    if (hasLedger) {
      const held = onTheWay.reduce((sum, { amount }) => sum + toCents(amount), 0);
      expect(current - held, account.name).toBe(toCents(account.balance));
    }
  }
});

test('each statement leads from the balance of the last one to that of the next', () => {
  const world = new BankWorld('test');
  signIn(world, 'customer');
  for (const account of ownAccounts(world)) {
    statementsOf(world, account).forEach(({ opening, closing, transactions }, index, all) => {
      const changes = transactions.reduce((sum, one) => sum + balanceChange(account, one), 0);
      expect(opening + changes, account.name).toBe(closing);
      expect(opening, account.name).toBe(all[index + 1]?.closing ?? opening);
    });
  }
});
