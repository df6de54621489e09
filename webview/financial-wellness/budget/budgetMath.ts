import type { BudgetLine, BudgetPeriod } from '@/api/budgets';
import { BudgetCategoryType } from '@/api/transactions';
import { subtractAmounts, sumMoney, toCents, truncateToCents } from '@/ui-kit/format';
import type { PieSlice } from '@/ui-kit/charts/PieSlice';

export const BudgetKind = { Income: 'income', Expense: 'expense' } as const;
export type BudgetKind = (typeof BudgetKind)[keyof typeof BudgetKind];

/** In the order in which their lines are listed. What moves between own accounts is neither income nor an expense. */
export const incomeKindSet: readonly BudgetCategoryType[] = [
  BudgetCategoryType.Income,
  BudgetCategoryType.IncomeUncategorized,
];
export const expenseKindSet: readonly BudgetCategoryType[] = [
  BudgetCategoryType.ExpenseFixed,
  BudgetCategoryType.ExpenseDiscretionary,
  BudgetCategoryType.ExpenseUncategorized,
];

/** A line that sums up several months has no id: it can't be changed. */
export type BudgetCategory = Omit<BudgetLine, 'id' | 'difference'> & Partial<BudgetLine>;
export type ShownBudgetPeriod = Omit<BudgetPeriod, 'budgetCategories'> & { budgetCategories?: BudgetCategory[] };

export type BudgetAmounts = Pick<BudgetLine, 'actualAmount' | 'budgetAmount' | 'difference'>;

export const sumBudgetLines = (lines: readonly BudgetCategory[]): BudgetAmounts => ({
  actualAmount: sumMoney(lines, (line) => line.actualAmount),
  budgetAmount: sumMoney(lines, (line) => line.budgetAmount),
  difference: sumMoney(lines, (line) => line.difference),
});

/** By the amounts that show: the bank's may have fractions of a cent. */
export const isOverspent = ({ actualAmount, budgetAmount }: Pick<BudgetAmounts, 'actualAmount' | 'budgetAmount'>): boolean =>
  toCents(actualAmount) > toCents(budgetAmount);

/** One line for each category, in the order in which they first appear. */
export function mergeBudgetCategories(periods: readonly ShownBudgetPeriod[]): BudgetCategory[] {
  const byCategory = new Map<number, BudgetCategory[]>();
  for (const line of periods.flatMap(({ budgetCategories = [] }) => budgetCategories)) {
    byCategory.set(line.category.id, [...(byCategory.get(line.category.id) ?? []), line]);
  }
  return [...byCategory.values()].map((lines) => ({ ...sumBudgetLines(lines), category: lines[0]!.category }));
}

const totals = [
  'actualExpense',
  'actualIncome',
  'budgetIncome',
  'incomeDifference',
  'expenseDifference',
] as const;

/** The bank may cut a month's total to cents, and over a year they add up. Where its lines lead there, they are exact. */
function plannedExpense(period: ShownBudgetPeriod): number {
  const { budgetAmount } = sumBudgetLines(groupBudgetCategories(period, expenseKindSet, true));
  return toCents(budgetAmount) === toCents(period.budgetExpense) ? budgetAmount : period.budgetExpense;
}

/** Several months as one. */
export function sumBudgetPeriods(periods: readonly ShownBudgetPeriod[]): ShownBudgetPeriod {
  const sums = totals.map((name) => [name, sumMoney(periods, (period) => period[name])]);
  const starts = periods.map(({ periodStart }) => periodStart).sort();
  const ends = periods.map(({ periodEnd }) => periodEnd).sort();
  return {
    ...(Object.fromEntries(sums) as Pick<BudgetPeriod, (typeof totals)[number]>),
    budgetExpense: sumMoney(periods, plannedExpense),
    budgetCategories: mergeBudgetCategories(periods),
    periodStart: starts[0] ?? '',
    periodEnd: ends.at(-1) ?? '',
  };
}

/** The lines of one kind, as far as they are to be shown. */
export function groupBudgetCategories(
  { budgetCategories = [] }: ShownBudgetPeriod,
  kinds: readonly BudgetCategoryType[],
  showUnused: boolean,
): BudgetCategory[] {
  const lines = kinds.flatMap((kind) => budgetCategories.filter(({ category }) => category.type === kind));
  return showUnused ? lines : lines.filter(({ actualAmount, budgetAmount }) => actualAmount !== 0 || budgetAmount !== 0);
}

/** The parent category's own line comes first. */
export function groupLines(lines: readonly BudgetCategory[]): [group: string, lines: BudgetCategory[]][] {
  const groups = new Map<string, BudgetCategory[]>();
  for (const line of lines) {
    const { name, group } = line.category;
    const others = groups.get(group) ?? [];
    groups.set(group, name === group ? [line, ...others] : [...others, line]);
  }
  return [...groups].sort(([a], [b]) => (a < b ? -1 : 1));
}

/** What was spent or received, and what remains of the plan. */
export function budgetPieData(
  { actualAmount, budgetAmount }: Pick<BudgetAmounts, 'actualAmount' | 'budgetAmount'>,
  actualLabel: string,
  remainingLabel: string,
): PieSlice[] {
  const remaining = Math.max(0, subtractAmounts(budgetAmount, actualAmount));
  const isEmpty = toCents(actualAmount) === 0 && toCents(budgetAmount) === 0;
  return [
    { id: 'actual', name: actualLabel, value: truncateToCents(actualAmount) },
    // Where nothing was planned and nothing spent, the whole ring stands for the rest, which is still nothing.
    { id: 'remaining', name: remainingLabel, value: isEmpty ? 1 : remaining, ...(isEmpty && { amount: 0 }) },
  ];
}
