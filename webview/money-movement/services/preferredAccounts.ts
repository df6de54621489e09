import { watchForSwitch } from '@/core/actions';
import { getState } from '@/core/global';
import { createTurns } from '@/core/rest';
import { getPreferenceGroup, PreferenceGroup, readPreferenceGroup, updatePreferenceGroup } from '@/core/session';
import { sameId } from '@/ui-kit/forms/sameId';

type AccountId = number | string;

/** From where the customer pays a recipient. */
interface PaymentAccountPreference {
  preferredAccountId?: AccountId;
  lastUsedAccountId?: AccountId;
}

export async function getPreferredAccountId(
  recipientId: string,
  fallBackToLastUsed = false,
): Promise<AccountId | undefined> {
  const entry: PaymentAccountPreference = (await getPreferenceGroup(PreferenceGroup.PaymentAccounts))[recipientId] ?? {};
  return entry.preferredAccountId || (fallBackToLastUsed ? entry.lastUsedAccountId : undefined) || undefined;
}

type Entries = Record<string, PaymentAccountPreference>;

const inTurn = createTurns();

/**
 * Nothing when the accounts could not be stored: whoever pays must not be stopped by that. An entry is replaced whole,
 * so each is made of the one that the bank has by then.
 */
function storeEntries(change: (stored: Entries) => Entries): Promise<Entries> {
  const isTooLate = watchForSwitch(getState);
  return inTurn(async () => {
    const stored = await readPreferenceGroup(PreferenceGroup.PaymentAccounts);
    // Another profile has other payees by the same ids.
    return isTooLate() ? {} : updatePreferenceGroup(PreferenceGroup.PaymentAccounts, change(stored));
  }).catch(() => ({}));
}

const storeAccounts = (field: keyof PaymentAccountPreference, accountIds: Record<string, AccountId>) =>
  storeEntries((stored) =>
    Object.fromEntries(Object.entries(accountIds).map(([id, accountId]) => [id, { ...stored[id], [field]: accountId }])),
  );

const storeAccount = async (field: keyof PaymentAccountPreference, recipientId: string, accountId: AccountId) =>
  (await storeAccounts(field, { [recipientId]: accountId }))[recipientId]?.[field];

/** The empty text means that the customer prefers none any more. */
export const setPreferredAccountId = (recipientId: string, accountId: AccountId) =>
  storeAccount('preferredAccountId', recipientId, accountId);

/** The same for a choice made in a form: it rejects when the account could not be stored. */
export async function choosePreferredAccountId(recipientId: string, accountId: AccountId): Promise<void> {
  // The application shows its own words for a failure without any.
  if ((await setPreferredAccountId(recipientId, accountId)) === undefined) throw new Error('');
}

/**
 * The next payment begins with the account of this one. An account that was only left as it stood in the form is no
 * choice, and takes the place of none.
 */
export const keepPayingAccountId = (recipientId: string, accountId: AccountId, offeredId?: AccountId) =>
  storeEntries(({ [recipientId]: stored }) =>
    stored?.preferredAccountId && sameId(accountId, offeredId)
      ? {}
      : { [recipientId]: { ...stored, preferredAccountId: accountId } },
  );

export const setLastUsedAccountId = (recipientId: string, accountId: AccountId) =>
  storeAccount('lastUsedAccountId', recipientId, accountId);

interface PaidItem {
  source?: { id: AccountId };
  destination?: { id: AccountId };
}

export const setLastUsedAccountsFromWorksheet = ({ items = [] }: { items?: PaidItem[] }) =>
  storeAccounts(
    'lastUsedAccountId',
    Object.fromEntries(items.flatMap(({ source, destination }) => (source && destination ? [[destination.id, source.id]] : []))),
  );
