import { AccountsApi, AccountSource, type Account, type AccountAttribute, type AccountList, type AccountsQuery } from '@/api/accounts';
import { OfflineAccountsApi } from '@/api/offline-accounts';
import { watchForSwitch } from '@/core/actions';
import { getState } from '@/core/global';
import { createApiClient, followLink } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';

const accountsApi = createApiClient(AccountsApi);
const offlineAccountsApi = createApiClient(OfflineAccountsApi);

/** An account that does not exist yet, or one whose fields are being changed. */
export type AccountDraft = Partial<Omit<Account, 'links'>> & Record<string, unknown>;

/** Some fields of a known account. */
export type AccountChange = Pick<Account, 'id'> & Partial<Account>;

export type AccountId = number | string;

const isOffline = ({ source }: { source?: string }) => source === AccountSource.Offline;

/** A failed read is shown, and resolves with the failure: test for `accounts` before using the answer. */
async function readAccounts(query?: AccountsQuery): Promise<Partial<AccountList>> {
  const isTooLate = watchForSwitch(getState);
  try {
    return (await accountsApi.getUserAccounts(query)).data;
  } catch (error) {
    // Two reads often fail together, and for one reason.
    if (!isTooLate()) notifyError({ id: 'accounts-unavailable', message: error });
    return error as object;
  }
}

export const loadUserAccounts = () => readAccounts();

/** For a list that the customer has just changed: one more try, and no word of a failure, which the list itself tells. */
export async function rereadUserAccounts(): Promise<Partial<AccountList>> {
  const read = async () => (await accountsApi.getUserAccounts()).data;
  try {
    return await read().catch(read);
  } catch (error) {
    return error as object;
  }
}

export const readAccount = async (accountId: AccountId): Promise<Account> => (await accountsApi.getUserAccount(accountId)).data;

/** For an account that the customer has just changed, likewise: what is held stays when the bank doesn't answer. */
export const rereadAccount = (accountId: AccountId): Promise<Account | undefined> =>
  readAccount(accountId)
    .catch(() => readAccount(accountId))
    .catch(() => undefined);

/** What is told about such an account; nothing when the bank doesn't answer. */
export function rereadAttributes(accountId: AccountId): Promise<AccountAttribute[] | undefined> {
  const read = async () => (await accountsApi.getUserAccountAttributes(accountId)).data.attributes;
  return read()
    .catch(read)
    .catch(() => undefined);
}

/** The accounts that carry transactions. */
export const loadTransactionAccounts = () =>
  readAccounts({ attribute: ['veltoPermission.has.no.transactions:false'] });

export const createAccount = (account: AccountDraft) =>
  isOffline(account) ? offlineAccountsApi.createOfflineAccount(account) : accountsApi.createUserAccount(account);

/** Resolves with the given record, not with the server's answer. */
export async function saveAccount<Saved extends AccountDraft>(accountId: AccountId, account: Saved): Promise<Saved> {
  const { balance, nickname, name, hidden, excluded, id } = account;
  if (isOffline(account)) {
    await offlineAccountsApi.updateOfflineAccount(accountId, { balance, nickname: nickname || name, name });
  } else {
    await accountsApi.updateUserAccount(accountId, { id, nickname, name, hidden, excluded });
  }
  return account;
}

export async function deleteAccount({ id, source, links }: Pick<Account, 'id' | 'source' | 'links'>): Promise<unknown> {
  if (isOffline({ source })) return offlineAccountsApi.deleteOfflineAccount(id);
  return links?.delete ? followLink(links.delete) : accountsApi.deleteUserAccount(id);
}
