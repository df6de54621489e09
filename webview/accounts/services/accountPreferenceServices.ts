/*
 * Reads accounts with the hidden ones included, and reads or changes the preferences of one
 * account, through a single API client. Nothing is caught here: a failed request rejects, and the
 * caller has to handle it.
 */
import { type Account, type AccountPreferences, AccountsApi } from '@/api/accounts';
import { createApiClient } from '@/core/rest';

const accountsApi = createApiClient(AccountsApi);

export const getAccountsIncludingHidden = async (): Promise<Account[]> =>
  (await accountsApi.getUserAccounts({ includeHidden: true })).data.accounts;

export const getAccountPreferences = async (accountId: number): Promise<AccountPreferences> =>
  (await accountsApi.getUserAccountPreferences(accountId)).data;

/** Changes the flags that are given. */
export const updateAccountPreferences = async (
  accountId: number,
  preferences: AccountPreferences,
): Promise<AccountPreferences> => (await accountsApi.updateUserAccountPreferences(accountId, preferences)).data;
