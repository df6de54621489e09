import type { AxiosResponse } from 'axios';
import type { Account, AccountAttribute, AccountList } from '@/api/accounts';
import { ActionType, middlewareActionCreator, requestActionCreator } from '@/core/actions';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import { loadUserAccounts, rereadUserAccounts, type AccountChange, type AccountId } from './accountRequests';

export const AccountsActionType = {
  GetAccountDetails: 'accounts/accountDetails/get',
  FetchAccountDetails: 'FETCH_ACCOUNT_DETAILS',
  RereadAccountDetails: 'accounts/accountDetails/reread',
  RereadAccountDetailsRejected: 'accounts/accountDetails/rereadRejected',
  FetchAccountDetailsPending: 'FETCH_ACCOUNT_DETAILS_PENDING',
  FetchAccountDetailsFulfilled: 'FETCH_ACCOUNT_DETAILS_FULFILLED',
  FetchAccountDetailsRejected: 'FETCH_ACCOUNT_DETAILS_REJECTED',
  FetchAccountAttributesPending: 'FETCH_ACCOUNT_ATTRIBUTES_PENDING',
  FetchAccountAttributesFulfilled: 'FETCH_ACCOUNT_ATTRIBUTES_FULFILLED',
  FetchAccountAttributesRejected: 'FETCH_ACCOUNT_ATTRIBUTES_REJECTED',
  SyncAccounts: 'accounts/sync',
  GetAccounts: ActionType.GET_ACCOUNTS,
  GetAccountsPending: 'GET_ACCOUNTS_PENDING',
  GetAccountsFulfilled: 'GET_ACCOUNTS_FULFILLED',
  GetAccountsRejected: 'GET_ACCOUNTS_REJECTED',
  UpdateAccount: 'accounts/updateOne',
  UpdateAccounts: 'accounts/updateMultiple',
  UpdateAttributes: 'accounts/updateAttributes',
  ClearAccounts: 'accounts/clear',
} as const;
export type AccountsActionType = (typeof AccountsActionType)[keyof typeof AccountsActionType];

let reads = 0;
let latestShown = 0;

/** Nothing when the answer was overtaken by a newer one, or belongs to a profile that the user has left. */
async function loadCurrentAccounts(load = loadUserAccounts): Promise<Partial<AccountList> | undefined> {
  const read = ++reads;
  const profileId = getActiveProfileId(getState());
  const answer = await load();
  if (read < latestShown || profileId !== getActiveProfileId(getState())) return undefined;
  if (answer.accounts) latestShown = read;
  return answer;
}

export const accountsActions = {
  /** Also makes it the account in view. */
  updateAccount: (account: Account) => ({ type: AccountsActionType.UpdateAccount, account }),
  updateAccounts: (accounts?: AccountChange[]) => ({ type: AccountsActionType.UpdateAccounts, accounts }),
  /** Without any, those held are out of date. Nothing happens when another account is in view by now. */
  updateAttributes: (accountId: AccountId, attributes?: AccountAttribute[]) => ({
    type: AccountsActionType.UpdateAttributes,
    accountId,
    attributes,
  }),
  /** Takes the accounts whose balances have arrived; none when the bank had no news in time. */
  syncAccounts: (accounts: Account[]) => ({ type: AccountsActionType.SyncAccounts, accounts }),
  getAccounts: () => ({ type: AccountsActionType.GetAccounts, payload: () => loadCurrentAccounts() }),
  /** After a change of the list, which has worked whether or not the bank then answers. */
  rereadAccounts: () => ({ type: AccountsActionType.GetAccounts, payload: () => loadCurrentAccounts(rereadUserAccounts) }),
  getAccountsMiddlewareActions: middlewareActionCreator<Partial<AccountList> | undefined>()(
    AccountsActionType.GetAccountsPending,
    AccountsActionType.GetAccountsFulfilled,
    AccountsActionType.GetAccountsRejected,
  ),
  /** Sends nothing when that account is in view already. */
  getAccountDetails: (accountId: AccountId) => ({ type: AccountsActionType.GetAccountDetails, accountId }),
  fetchAccountDetails: (accountId: AccountId) => ({ type: AccountsActionType.FetchAccountDetails, accountId }),
  /** After money has moved: the account in view stays there until the answer comes, and when it doesn't. */
  rereadAccountDetails: (accountId: AccountId) => ({ type: AccountsActionType.RereadAccountDetails, accountId }),
  fetchAccountDetailsRequestActions: requestActionCreator<AxiosResponse<Account>>()(
    AccountsActionType.FetchAccountDetailsPending,
    AccountsActionType.FetchAccountDetailsFulfilled,
    AccountsActionType.FetchAccountDetailsRejected,
  ),
  fetchAccountAttributesRequestActions: requestActionCreator<AxiosResponse<{ attributes: AccountAttribute[] }>>()(
    AccountsActionType.FetchAccountAttributesPending,
    AccountsActionType.FetchAccountAttributesFulfilled,
    AccountsActionType.FetchAccountAttributesRejected,
  ),
  clearAccounts: () => ({ type: AccountsActionType.ClearAccounts }),
};
