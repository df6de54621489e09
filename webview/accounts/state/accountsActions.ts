import type { Account, AccountList } from '@/api/accounts';
import { ActionType } from '@/core/actions';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import { loadUserAccounts, type AccountId } from './accountRequests';

export const AccountsActionType = {
  GetAccountDetails: 'accounts/accountDetails/get',
  FetchAccountDetails: 'FETCH_ACCOUNT_DETAILS',
  FetchAccountDetailsFulfilled: 'FETCH_ACCOUNT_DETAILS_FULFILLED',
  FetchAccountDetailsRejected: 'FETCH_ACCOUNT_DETAILS_REJECTED',
  FetchAccountAttributes: 'FETCH_ACCOUNT_ATTRIBUTES',
  FetchAccountAttributesFulfilled: 'FETCH_ACCOUNT_ATTRIBUTES_FULFILLED',
  FetchAccountAttributesRejected: 'FETCH_ACCOUNT_ATTRIBUTES_REJECTED',
  SyncAccounts: 'accounts/sync',
  GetAccounts: ActionType.GET_ACCOUNTS,
  GetAccountsPending: 'GET_ACCOUNTS_PENDING',
  GetAccountsFulfilled: 'GET_ACCOUNTS_FULFILLED',
  UpdateAccount: 'accounts/updateOne',
  UpdateAccounts: 'accounts/updateMultiple',
  ClearAccounts: 'accounts/clear',
} as const;
export type AccountsActionType = (typeof AccountsActionType)[keyof typeof AccountsActionType];

let reads = 0;
let latestShown = 0;

/** Nothing when the answer was overtaken by a newer one, or belongs to a profile that the user has left. */
async function loadCurrentAccounts(): Promise<Partial<AccountList> | undefined> {
  const read = ++reads;
  const profileId = getActiveProfileId(getState());
  const answer = await loadUserAccounts();
  if (read < latestShown || profileId !== getActiveProfileId(getState())) return undefined;
  if (answer.accounts) latestShown = read;
  return answer;
}

export const accountsActions = {
  /** Also makes it the account in view. */
  updateAccount: (account: Account) => ({ type: AccountsActionType.UpdateAccount, account }),
  updateAccounts: (accounts?: Account[]) => ({ type: AccountsActionType.UpdateAccounts, accounts }),
  /** Takes the accounts whose balances have arrived; none when the bank had no news in time. */
  syncAccounts: (accounts: Account[]) => ({ type: AccountsActionType.SyncAccounts, accounts }),
  getAccounts: () => ({ type: AccountsActionType.GetAccounts, payload: loadCurrentAccounts }),
  /** Sends nothing when that account is in view already. */
  getAccountDetails: (accountId: AccountId) => ({ type: AccountsActionType.GetAccountDetails, accountId }),
  fetchAccountDetails: (accountId: AccountId) => ({ type: AccountsActionType.FetchAccountDetails, accountId }),
  clearAccounts: () => ({ type: AccountsActionType.ClearAccounts }),
};
