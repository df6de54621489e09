/*
 * Reads and saves how documents are delivered, per account or, for tax documents, for the customer
 * as a whole. The two reads report a failure themselves and resolve with undefined, whereas the
 * saves let it reject, so callers must treat them differently. Saving a list first compares it
 * with the previous one, sends the differences, then checks the bank's answer for accounts that
 * didn't follow.
 */
import type { DeliveryPreference } from '@/api/accounts';
import {
  EdocsApi,
  EdocType,
  type AccountDeliveryPreference,
  type EdocAccountOutcome,
  type EdocAccountPreference,
  type EdocPreferenceGroup,
  type EdocPreferenceUpdate,
} from '@/api/edocs';
import { createApiClient } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import { sameId } from '@/ui-kit/forms/sameId';
import type { AccountId } from '../state/accountRequests';

const edocsApi = createApiClient(EdocsApi);

/** A failed read is shown, and gives nothing. */
export async function loadEdocPreferences(): Promise<EdocPreferenceGroup[] | undefined> {
  try {
    const { data } = await edocsApi.getPreferences();
    // Sorts a copy by account id, so the order doesn't depend on the answer's. A group without
    // accounts keeps undefined.
    return data.map((group) => ({
      ...group,
      accounts: group.accounts?.toSorted((a, b) => a.userAccountId - b.userAccountId),
    }));
  } catch (error) {
    notifyError({ message: error });
    return undefined;
  }
}

/** A failed read is shown, and gives nothing. */
export async function loadAccountDeliveryPreference(accountId: AccountId): Promise<AccountDeliveryPreference | undefined> {
  try {
    return (await edocsApi.getSingleAccountDeliveryPreference(accountId)).data;
  } catch (error) {
    notifyError({ message: error });
    return undefined;
  }
}

export const saveEdocPreferences = async (preferences: EdocPreferenceUpdate) =>
  (await edocsApi.updatePreferences(preferences)).data;

/** The account's delivery once the bank has changed it, or failed to. */
export const preferenceAfterSave = (
  { preference, statementPreference }: EdocAccountOutcome,
  type: EdocType,
): DeliveryPreference | undefined => (type === EdocType.Statement ? statementPreference : preference);

/**
 * Sends the accounts whose preference differs from the previous one, and nothing when none does.
 * Resolves with those that the bank has left as they were.
 */
export async function saveChangedEdocPreferences<Row extends EdocAccountPreference>(
  accounts: Row[],
  previous: readonly Pick<EdocAccountPreference, 'userAccountId' | 'preference'>[] | undefined,
  type: EdocType,
): Promise<Row[]> {
  // An account that previous lacks compares as undefined and so counts as changed; without
  // previous, every row that has a preference is sent.
  const changed = accounts.filter(
    ({ userAccountId, preference }) =>
      previous?.find((account) => sameId(account.userAccountId, userAccountId))?.preference !== preference,
  );
  if (changed.length === 0) return [];
  const outcome = await saveEdocPreferences({
    accounts: changed.map(({ hidden, preference, userAccountId }) => ({ hidden, preference, userAccountId })),
    electronicDocumentType: type,
  });
  // Asked for PAPER and answered with BOTH, a row is returned as refused. A row that the answer
  // leaves out, or names without a preference, is not.
  return changed.filter(({ userAccountId, preference }) => {
    // The outcome may carry the account's id under either field; userAccountId wins where both are
    // present.
    const answered = outcome.accounts?.find((one) => sameId(one.userAccountId ?? one.id, userAccountId));
    const after = answered && preferenceAfterSave(answered, type);
    return after !== undefined && after !== preference;
  });
}

/**
 * Carries no accounts, since this choice is made once for the customer.
 */
export async function saveTaxDocumentPreference(taxPreference: DeliveryPreference): Promise<void> {
  await saveEdocPreferences({ electronicDocumentType: EdocType.Tax, taxPreference });
}
