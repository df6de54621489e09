import { getBankToday, PreferenceGroup, readPreferenceGroup, updatePreferenceGroup, type Preferences } from '@/core/session';
import type { AccountId } from './accountRequests';

/** The dates of all accounts are stored as one value, so without the old ones none may be written. */
export async function recordLastExportDate(accountIds: AccountId[], day = getBankToday()): Promise<Preferences> {
  let stored: Preferences;
  try {
    stored = await readPreferenceGroup(PreferenceGroup.AccountDetails);
  } catch {
    return {};
  }
  const exported = Object.fromEntries(accountIds.map((id) => [id, day]));
  return updatePreferenceGroup(PreferenceGroup.AccountDetails, {
    ...stored,
    lastTxExportDate: { ...stored.lastTxExportDate, ...exported },
  });
}
