/*
 * Declares the budget calls and their data. A budget is made from a period type and a range of
 * past spending, and is then read as periods, each with its lines for categories. A single line of
 * the current period can be changed, and an export covers a range of dates.
 */
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';
import type { BudgetCategoryType } from './transactions';

export class BudgetsApi extends serviceClass({
  createBudget: post('/v3/budgets', body<NewBudget>(), answer<Budget>()),
  listBudgets: get('/v3/budgets', answer<Budget[]>()),
  produceExport: get('/v3/budgets/export', query<BudgetExportQuery>()),
  getCurrentBudgetPeriods: get('/v3/budgets/periods/current'),
  deleteBudget: del('/v3/budgets/{budgetId}'),
  getCurrentBudgetPeriod: get('/v3/budgets/{budgetId}/periods/current', answer<BudgetPeriod>()),
  updateCurrentPeriodBudgetCategory: put(
    '/v3/budgets/{budgetId}/periods/current/categories/{categoryId}',
    body<BudgetLineChange>(),
    answer<BudgetLine>(),
  ),
  getBudgetPeriodsForDateRange: get('/v3/budgets/{budgetId}/periods/{startDate}:{endDate}', answer<BudgetPeriod[]>()),
  resetBudget: post('/v3/budgets/{budgetId}/reset'),
}) {}

export const BudgetPeriodType = { Monthly: 'MONTHLY' } as const;
export type BudgetPeriodType = ServerValue<typeof BudgetPeriodType>;

/** The past spending on which a budget can be based. */
export const BudgetHistoryRange = { LastThreeMonths: 'LAST_THREE_MONTHS' } as const;
export type BudgetHistoryRange = ServerValue<typeof BudgetHistoryRange>;

export const BudgetExportFileType = { Pdf: 'PDF', Csv: 'CSV' } as const;
export type BudgetExportFileType = ServerValue<typeof BudgetExportFileType>;

export interface NewBudget {
  type: BudgetPeriodType;
  basis: BudgetHistoryRange;
}

export interface Budget {
  /**
   * `createBudget` and `listBudgets` yield only this id; the figures come from the period calls,
   * some of which take it in their path.
   */
  id: number;
}

export interface BudgetPeriod {
  periodStart: string;
  periodEnd: string;
  actualExpense: number;
  actualIncome: number;
  budgetExpense: number;
  budgetIncome: number;
  incomeDifference: number;
  expenseDifference: number;
  budgetCategories: BudgetLine[];
}

export interface BudgetLine {
  id: number;
  category: { id: number; name: string; group: string; type: BudgetCategoryType };
  actualAmount: number;
  budgetAmount: number;
  /** `budgetAmount` less `actualAmount`. */
  difference: number;
}

/**
 * Still has `difference`, so a caller who changes `budgetAmount` has to work it out anew. With 150
 * spent, raising the amount from 200 to 250 moves it from 50 to 100.
 */
export type BudgetLineChange = Omit<BudgetLine, 'category'>;

export interface BudgetExportQuery {
  fileType: BudgetExportFileType;
  fromDate: string;
  toDate: string;
}
