import { queryStringCodec } from '@/core/rest';
import { isEnabled } from '@/core/settings';
import type { AccountId } from '../../state/accountRequests';
import { isDailyBalanceExport } from './exportFileTypes';
import type { LastExportDates } from './useLastExportDates';

/** The values of the form that exports several accounts. */
export interface ExportValues {
  accounts: AccountId[];
  /** "YYYY-MM-DD"; a date picker that was emptied holds null. */
  startDate: string | null;
  endDate: string | null;
  fileType: string;
  transactionBalanceExportEnabled: boolean;
  dailyBalanceExportEnabled: boolean;
  /** Only where the bank offers it. */
  useLastExportDate?: boolean;
}

/** Whether an export may go on where the last one ended. */
export const isExportAutofillEnabled = (): boolean => isEnabled('transactions.export.autofill.enabled');

export const createExportValues = (): ExportValues => ({
  accounts: [],
  startDate: '',
  endDate: '',
  fileType: '',
  transactionBalanceExportEnabled: false,
  dailyBalanceExportEnabled: false,
  ...(isExportAutofillEnabled() && { useLastExportDate: false }),
});

export function isExportReady(values: ExportValues): boolean {
  const hasContent =
    !isDailyBalanceExport() || values.transactionBalanceExportEnabled || values.dailyBalanceExportEnabled;
  const hasPeriod = Boolean(values.useLastExportDate || values.startDate || values.endDate);
  return values.accounts.length > 0 && Boolean(values.fileType) && hasContent && hasPeriod;
}

/** The query of one file for all chosen accounts; each account tells when it was last exported. */
export function buildExportQuery(values: ExportValues, lastDates: LastExportDates): string {
  const { accounts, fileType, startDate, endDate, useLastExportDate } = values;
  const { transactionBalanceExportEnabled, dailyBalanceExportEnabled } = values;
  return queryStringCodec.stringify({
    ...Object.fromEntries(accounts.map((id) => [`accounts[${id}]`, lastDates[id] ?? ''])),
    fileType,
    useLastExportDate,
    ...(!useLastExportDate && { startDate: startDate ?? '', endDate: endDate ?? '' }),
    ...(isDailyBalanceExport() && { transactionBalanceExportEnabled, dailyBalanceExportEnabled }),
  });
}
