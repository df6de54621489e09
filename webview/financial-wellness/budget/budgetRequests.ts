import { BudgetHistoryRange, BudgetPeriodType, BudgetsApi, type Budget, type BudgetLine, type BudgetLineChange } from '@/api/budgets';
import { createApiClient } from '@/core/rest';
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

export const changeBudgetLine = async (budgetId: number, line: BudgetLineChange): Promise<BudgetLine> =>
  (await budgetsApi.updateCurrentPeriodBudgetCategory(budgetId, line.id, line)).data;
