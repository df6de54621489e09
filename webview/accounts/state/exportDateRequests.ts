import { getBankToday, PreferenceGroup, readPreferenceGroup, updatePreferenceGroup, type Preferences } from '@/core/session';
import type { AccountId } from './accountRequests';

/** The dates of all accounts are stored as one value, so without the old ones none may be written. */
export async function recordLastExportDate(accountIds: AccountId[]): Promise<Preferences> {
  let stored: Preferences;
  try {
    stored = await readPreferenceGroup(PreferenceGroup.AccountDetails);
  } catch {
    return {};
  }
  const today = getBankToday();
  const exported = Object.fromEntries(accountIds.map((id) => [id, today]));
  return updatePreferenceGroup(PreferenceGroup.AccountDetails, {
    ...stored,
    lastTxExportDate: { ...stored.lastTxExportDate, ...exported },
  });
}
