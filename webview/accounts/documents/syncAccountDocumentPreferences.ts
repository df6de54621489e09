/*
 * Finds the accounts whose preference a save has really changed and hands them over in one call,
 * each as its id and the one field that belongs to the document type.
 */
import type { DeliveryPreference } from '@/api/accounts';
import type { EdocType } from '@/api/edocs';
import { sameId } from '@/ui-kit/forms/sameId';
import type { AccountChange } from '../state/accountRequests';

export interface DeliveryRow {
  userAccountId: number;
  preference: DeliveryPreference;
}

/** Tells the list of accounts about the deliveries that a save has changed. */
export function syncAccountDocumentPreferences(
  type: typeof EdocType.Statement | typeof EdocType.Notice,
  previous: readonly DeliveryRow[],
  saved: readonly DeliveryRow[],
  updateAccounts: (accounts: AccountChange[]) => void,
): void {
  const field = type === 'STATEMENT' ? 'statementPreference' : 'noticePreference';
  // An account without an earlier row counts as changed. With 1 on Paper and 2 on Both before,
  // saving 1 as Electronic and 2 as Both leaves account 1 alone.
  const changed = saved.filter(
    ({ userAccountId, preference }) =>
      previous.find((row) => sameId(row.userAccountId, userAccountId))?.preference !== preference,
  );
  updateAccounts(changed.map(({ userAccountId, preference }) => ({ id: userAccountId, [field]: preference })));
}
