import { getPreferenceGroup, PreferenceGroup } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';

export type LastExportDates = Partial<Record<string, string>>;

async function readLastExportDates(): Promise<LastExportDates> {
  const { lastTxExportDate } = await getPreferenceGroup(PreferenceGroup.AccountDetails);
  return (lastTxExportDate as LastExportDates | undefined) ?? {};
}

/** The day of each account's last export, by account id; undefined until they are known. */
export const useLastExportDates = (): LastExportDates | undefined => useAsync(readLastExportDates)[0];
