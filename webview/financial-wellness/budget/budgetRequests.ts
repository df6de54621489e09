import { BudgetHistoryRange, BudgetPeriodType, BudgetsApi, type Budget, type BudgetLine, type BudgetLineChange } from '@/api/budgets';
import { createApiClient, mayHaveActed } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import type { ViewedPeriod } from '../period/viewedPeriod';
import { sumBudgetPeriods, type ShownBudgetPeriod } from './budgetMath';

const budgetsApi = createApiClient(BudgetsApi);

export const listBudgets = async (): Promise<Budget[]> => (await budgetsApi.listBudgets()).data;

/** The bank plans each category with its average of the last three months. */
export const createBudget = async (): Promise<Budget> =>
  (await budgetsApi.createBudget({ type: BudgetPeriodType.Monthly, basis: BudgetHistoryRange.LastThreeMonths })).data;

export const deleteBudget = async (id: number): Promise<void> => {
  await budgetsApi.deleteBudget(id);
};

/** This month as the server has it, any other months as one. */
export async function loadBudgetPeriod(
  id: number,
  { isCurrent, periodStartDate, periodEndDate }: ViewedPeriod,
): Promise<ShownBudgetPeriod> {
  if (isCurrent) return (await budgetsApi.getCurrentBudgetPeriod(id)).data;
  return sumBudgetPeriods((await budgetsApi.getBudgetPeriodsForDateRange(id, periodStartDate, periodEndDate)).data);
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
