import { getPreferenceGroup, PreferenceGroup, readPreferenceGroup, updatePreferenceGroup } from '@/core/session';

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

/** Nothing when the accounts could not be stored: whoever pays must not be stopped by that. */
async function storeAccounts(
  field: keyof PaymentAccountPreference,
  accountIds: Record<string, AccountId>,
): Promise<Record<string, PaymentAccountPreference>> {
  try {
    // An entry is replaced whole, so it is only written when the stored one is known.
    const stored = await readPreferenceGroup(PreferenceGroup.PaymentAccounts);
    const entries = Object.entries(accountIds).map(([id, accountId]) => [id, { ...stored[id], [field]: accountId }]);
    return await updatePreferenceGroup(PreferenceGroup.PaymentAccounts, Object.fromEntries(entries));
  } catch {
    return {};
  }
}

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
