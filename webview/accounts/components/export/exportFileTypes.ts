import { isMobileDevice, isTablet } from '@/core/bridge';
import { translate } from '@/core/l10n';
import { getCompanyAttribute, isEnabled } from '@/core/settings';

export interface ExportFileType {
  value: 'PDF' | 'CSV' | 'OFX' | 'QBO' | 'QFX';
  label: string;
}

const isSet = (key: string) => Boolean(getCompanyAttribute<unknown>(key));

/** The bank may offer the balance of each day besides the transactions. */
export const isDailyBalanceExport = (): boolean => isSet('transactions.export.daily.balance');

function listFileTypes(): ExportFileType['value'][] {
  if (isMobileDevice()) return ['PDF'];
  if (isDailyBalanceExport() || isTablet()) return ['PDF', 'CSV'];
  const has = (program: string) =>
    isEnabled(`transactions.${program}.enabled`) && isSet(`transactions.${program}.intubid`);
  return [
    'PDF',
    'CSV',
    'OFX',
    ...(has('quickbooks') ? ['QBO' as const] : []),
    ...(has('quicken') ? ['QFX' as const] : []),
  ];
}

/** The files that this device and the bank's settings allow. */
export const getExportFileTypes = (): ExportFileType[] =>
  listFileTypes().map((value) => ({ value, label: translate(`transaction.main.export.${value.toLowerCase()}`) }));
