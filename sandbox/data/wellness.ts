import type { World } from '../area';
import { bankDate } from '../dates';
import { accountsOf, type BankAccount } from './accounts';
import { categoriesOf, type BankCategory } from './categories';
import { allTransactions, toCents } from './transactions';

/** The accounts that count in goals, budgets and insights. */
export const accountsInWellness = (world: World): BankAccount[] =>
  accountsOf(world).filter(({ hidden, excluded }) => !hidden && !excluded);

export const isIncome = ({ type }: Pick<BankCategory, 'type'>): boolean => type.startsWith('INCOME');
const isExpense = ({ type }: Pick<BankCategory, 'type'>) => type.startsWith('EXPENSE');

/** Money that came in and that nobody has put into a category. */
const otherIncome: BankCategory = {
  id: 1,
  name: 'Other income',
  group: 'Other income',
  type: 'INCOME_UNCATEGORIZED',
  owner: 'COMPANY',
  profileType: 'CONSUMER',
};

/** Whatever can stand in a budget. Transfers between own accounts are neither income nor spending. */
export const budgetCategories = (world: World): BankCategory[] => [
  ...categoriesOf(world).filter((one) => one.profileType === 'CONSUMER' && (isIncome(one) || isExpense(one))),
  otherIncome,
];

export interface CategorySum {
  category: BankCategory;
  /** Refunds make it smaller, and may push it below zero. */
  cents: number;
}

/** What was earned and spent between two days, both included, by category. */
export function sumCategories(world: World, from: string, to: string): CategorySum[] {
  const counted = new Map(accountsInWellness(world).map((account) => [account.id, account]));
  const categories = new Map(budgetCategories(world).map((category) => [String(category.id), category]));
  const sums = new Map<BankCategory, number>();
  for (const { accountId, date, type, categories: shares, name } of allTransactions(world)) {
    const account = counted.get(accountId);
    const comesIn = type === 'CREDIT';
    // What pays off a debt left another account before, and was counted there.
    if (!account || date < from || date > to || (comesIn && account.type === 'LIABILITY')) continue;
    if (name === 'Opening deposit') continue;
    for (const share of shares) {
      const own = categories.get(String(share.id));
      const category = comesIn && own?.type === 'EXPENSE_UNCATEGORIZED' ? otherIncome : own;
      if (!category) continue;
      const cents = toCents(share.amount);
      sums.set(category, (sums.get(category) ?? 0) + (comesIn === isIncome(category) ? cents : -cents));
    }
  }
  return [...sums].map(([category, cents]) => ({ category, cents }));
}

export const totalCents = (sums: CategorySum[], income: boolean): number =>
  sums.reduce((total, { category, cents }) => total + (isIncome(category) === income ? cents : 0), 0);

export interface BankMonth {
  firstDay: string;
  lastDay: string;
}

/** The month of the bank's clock, or another one counted from there. */
export function monthOf(world: World, offset = 0): BankMonth {
  const [year = 0, month = 1] = bankDate(world.now()).split('-').map(Number);
  const day = (date: Date) => date.toISOString().slice(0, 10);
  return {
    firstDay: day(new Date(Date.UTC(year, month - 1 + offset, 1))),
    lastDay: day(new Date(Date.UTC(year, month + offset, 0))),
  };
}
