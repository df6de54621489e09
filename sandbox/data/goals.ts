/*
 * Keeps the savings goals of a profile and works out how far each one is. A stored goal holds only
 * account ids and percentages; describeGoal adds the amounts and account details when asked, so
 * progress follows the balances and is never saved. Both the accounts on offer and the progress
 * rest on accountsInWellness.
 */
import type { Goal } from '../../webview/api/goals';
import type { World } from '../area';
import { bankDate } from '../dates';
import { profilePart } from '../session';
import { findAccount, type BankAccount } from './accounts';
import { toCents } from './transactions';
import { accountsInWellness } from './wellness';

/**
 * The omitted fields are those that describeGoal computes. A percentage is the share of the
 * account's balance that counts toward the goal.
 */
export interface BankGoal extends Omit<Goal, 'accounts' | 'currentAmount' | 'percentComplete'> {
  accounts: { id: number; percentage: number }[];
}

function seedGoals(world: World): BankGoal[] {
  const year = Number(bankDate(world.firstDay()).slice(0, 4));
  const goal = (id: number, name: string, targetAmount: number, targetDate: string, accounts: Record<number, number>) => ({
    id,
    name,
    type: 'OTHER' as const,
    targetAmount,
    startAmount: 0,
    startDate: `${year - 1}-01-01`,
    targetDate,
    rateOfReturn: 0,
    accounts: Object.entries(accounts).map(([account, percentage]) => ({ id: Number(account), percentage })),
  });
  // Account 1003 serves two goals, with 80 and 20 percent, so its balance is given out exactly
  // once.
  return [
    goal(1, 'Iceland in the long days', 6000, `${year + 1}-06-01`, { 1004: 100 }),
    // More is there than was wanted.
    goal(2, 'Emergency fund', 15000, `${year + 1}-12-31`, { 1003: 80 }),
    // Its day has passed.
    goal(3, 'New bicycle', 900, `${year - 1}-10-15`, { 1005: 100 }),
    {
      ...goal(4, 'Time for the garden', 650000, '2055-04-17', { 1008: 100, 1003: 20 }),
      type: 'RETIREMENT',
      dateOfBirth: '1988-04-17',
      retirementAge: 67,
      rateOfReturn: 4,
    },
  ];
}

export const goalsOf = (world: World): BankGoal[] => profilePart(world, 'goals', seedGoals);

const listAccount = ({ id, name, nickname, accountNumber, balance, type }: BankAccount) => ({
  id,
  name,
  nickname,
  accountNumber,
  balance,
  type,
});

/** What can be saved on, of the accounts that count. */
export const accountsForGoals = (world: World) =>
  accountsInWellness(world)
    .filter(({ type }) => type !== 'LIABILITY')
    .map(listAccount);

/** The goal with its progress, which hangs on the balances of this moment. */
export function describeGoal(world: World, { accounts, ...goal }: BankGoal): Goal {
  const counted = accountsInWellness(world);
  const cents = accounts.reduce((sum, { id, percentage }) => {
    const account = counted.find((one) => one.id === id);
    // Each share is rounded to a cent before adding: 20% of 100.01 is 2000.2 cents and counts as
    // 2000. An account that isn't among the counted ones adds 0.
    return sum + Math.round((toCents(account?.balance ?? 0) * percentage) / 100);
  }, 0);
  // percentComplete is a fraction and isn't capped: 18,000 saved toward 15,000 gives 1.2.
  return {
    ...goal,
    currentAmount: cents / 100,
    percentComplete: cents / toCents(goal.targetAmount),
    // An account that is left out for now stays with its goal.
    accounts: accounts.map((one) => {
      // Looked up among all accounts, not just the counted ones, so the goal can still show one
      // that adds nothing now.
      const account = findAccount(world, one.id);
      return { ...one, userAccount: account && listAccount(account) };
    }) as Goal['accounts'],
  };
}
