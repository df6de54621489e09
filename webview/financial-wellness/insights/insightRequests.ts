import { TransactionsApi, type CategoryAnalysis, type MonthlyCashFlow, type Networth } from '@/api/transactions';
import { createApiClient } from '@/core/rest';

const transactionsApi = createApiClient(TransactionsApi);

const CASH_FLOW_MONTHS = 6;

/** Both days as "2024-05-01". */
export const loadAnalysis = async (startDate: string, endDate: string): Promise<CategoryAnalysis> =>
  (await transactionsApi.getSummaryForDateRange({ startDate, endDate })).data;

export const loadCashFlow = async (): Promise<MonthlyCashFlow[]> =>
  (await transactionsApi.getCashFlowForPrecedingMonths(CASH_FLOW_MONTHS)).data;

export const loadNetWorth = async (): Promise<Networth> =>
  (await transactionsApi.getNetworth({ includeAccounts: true })).data;
