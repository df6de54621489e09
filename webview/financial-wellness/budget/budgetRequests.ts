import {
  BudgetHistoryRange,
  BudgetPeriodType,
  BudgetsApi,
  type Budget,
  type BudgetLine,
  type BudgetLineChange,
  type BudgetPeriod,
} from '@/api/budgets';
import { withHeadStart } from '@/core/browser/withHeadStart';
import { createApiClient, mayHaveActed } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import type { ViewedPeriod } from '../period/viewedPeriod';
import { sumBudgetPeriods, type ShownBudgetPeriod } from './budgetMath';

const budgetsApi = createApiClient(BudgetsApi);

export const listBudgets = withHeadStart(async (): Promise<Budget[]> => (await budgetsApi.listBudgets()).data);

/** The bank plans each category with its average of the last three months. */
export const createBudget = async (): Promise<Budget> =>
  (await budgetsApi.createBudget({ type: BudgetPeriodType.Monthly, basis: BudgetHistoryRange.LastThreeMonths })).data;

export const deleteBudget = async (id: number): Promise<void> => {
  await budgetsApi.deleteBudget(id);
};

/** A line without a category has no name and no group. The bank's totals hold it all the same. */
const withNamedLines = ({ budgetCategories, ...period }: BudgetPeriod): BudgetPeriod => ({
  ...period,
  budgetCategories: budgetCategories?.filter(({ category }) => category),
});

/** This month as the server has it, any other months as one. */
export async function loadBudgetPeriod(
  id: number,
  { isCurrent, periodStartDate, periodEndDate }: ViewedPeriod,
): Promise<ShownBudgetPeriod> {
  if (isCurrent) return withNamedLines((await budgetsApi.getCurrentBudgetPeriod(id)).data);
  const { data: periods } = await budgetsApi.getBudgetPeriodsForDateRange(id, periodStartDate, periodEndDate);
  return sumBudgetPeriods(periods.map(withNamedLines));
}

/** The line as the bank has it. Where the answer got lost, the budget itself tells whether it was changed. */
export async function changeBudgetLine(budgetId: number, line: BudgetLineChange): Promise<BudgetLine> {
  try {
    return (await budgetsApi.updateCurrentPeriodBudgetCategory(budgetId, line.id, line)).data;
  } catch (failure) {
    const latest = mayHaveActed(failure) && (await budgetsApi.getCurrentBudgetPeriod(budgetId).catch(() => undefined));
    const stored = latest && latest.data.budgetCategories?.find(({ id }) => sameId(id, line.id));
    if (stored && stored.budgetAmount === line.budgetAmount) return stored;
    throw failure;
  }
}
