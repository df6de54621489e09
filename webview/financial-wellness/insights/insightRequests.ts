/*
 * Reads the figures of the insights from the transactions API, each loader returning the bare data
 * of the reply.
 */
import { TransactionsApi, type CategoryAnalysis, type MonthlyCashFlow, type Networth } from '@/api/transactions';
import { withHeadStart } from '@/core/browser/withHeadStart';
import { createApiClient } from '@/core/rest';

const transactionsApi = createApiClient(TransactionsApi);

/**
 * Bounds what is asked for; cashFlowRows then makes one row for each month that the reply holds.
 */
const CASH_FLOW_MONTHS = 6;

/** Both days as "2024-05-01". */
export const loadAnalysis = withHeadStart(
  async (startDate: string, endDate: string): Promise<CategoryAnalysis> =>
    (await transactionsApi.getSummaryForDateRange({ startDate, endDate })).data,
);

export const loadCashFlow = withHeadStart(
  async (): Promise<MonthlyCashFlow[]> => (await transactionsApi.getCashFlowForPrecedingMonths(CASH_FLOW_MONTHS)).data,
);

/**
 * The accounts are asked for explicitly, since listAccounts builds its lists from them and gives
 * empty ones where they are missing.
 */
export const loadNetWorth = withHeadStart(
  async (): Promise<Networth> => (await transactionsApi.getNetworth({ includeAccounts: true })).data,
);
