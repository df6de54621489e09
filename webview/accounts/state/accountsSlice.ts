import type { UnknownAction } from 'redux';
import { AccountSyncStatus, type Account, type AccountAttribute, type AccountList } from '@/api/accounts';
import { ActionType } from '@/core/actions';
import { isMissing } from '@/core/rest';
import { sameId } from '@/ui-kit/forms/sameId';
import type { AccountChange } from './accountRequests';
import { AccountsActionType, type accountsActions } from './accountsActions';

export interface AccountsState {
  /** Ordered by the name that the customer sees; absent until the first answer. */
  accounts?: Account[];
  links: NonNullable<AccountList['links']>;
  /** The last read of the list failed. */
  isUnavailable?: boolean;
  /** The account in view. */
  details?: Account;
  attributes?: AccountAttribute[];
  /** They were read before a change that they follow from: extensions use them, but nobody may read them. */
  areAttributesOld?: boolean;
  /** The last read of the account in view failed. */
  areDetailsUnavailable?: boolean;
  /** It failed since the bank knows no such account. */
  isAccountMissing?: boolean;
  /** Why the last of these reads failed. */
  failure?: unknown;
}

type Creators = typeof accountsActions;

type ActionsOf<Family extends Record<string, (...args: any[]) => unknown>> = ReturnType<Family[keyof Family]>;

type AccountsAction =
  | ReturnType<Creators['updateAccount' | 'updateAccounts' | 'updateAttributes' | 'syncAccounts' | 'clearAccounts']>
  | ReturnType<Creators['getAccountDetails' | 'fetchAccountDetails']>
  | ActionsOf<Creators['getAccountsMiddlewareActions']>
  | ActionsOf<Creators['fetchAccountDetailsRequestActions']>
  | ActionsOf<Creators['fetchAccountAttributesRequestActions']>
  | { type: typeof ActionType.SELECTING_PROFILE };

const initialState: AccountsState = { links: {} };

const shownName = ({ nickname, name }: Account) => nickname || name || '';

const sortAccounts = (accounts: Account[]) => accounts.toSorted((a, b) => shownName(a).localeCompare(shownName(b)));

function syncAccounts(accounts: Account[] | undefined, news: Account[]): Account[] | undefined {
  if (!accounts) return undefined;
  if (news.length > 0) {
    return sortAccounts([...news, ...accounts.filter(({ id }) => !news.some((account) => sameId(account.id, id)))]);
  }
  return accounts.map((account) =>
    account.accountSyncStatus === AccountSyncStatus.Pending
      ? { ...account, accountSyncStatus: AccountSyncStatus.UpdateRequired }
      : account,
  );
}

const overlay = (accounts: Account[] | undefined, changes: AccountChange[]) =>
  accounts?.map((account) => ({ ...account, ...changes.find(({ id }) => sameId(id, account.id)) }));

/** A value without a name tells nobody anything. */
const withNames = (attributes: AccountAttribute[] = []) => attributes.filter(({ name }) => name);

export function accountsReducer(state = initialState, received: UnknownAction): AccountsState {
  const action = received as AccountsAction;
  switch (action.type) {
    case AccountsActionType.GetAccountsPending:
      return { ...state, isUnavailable: false };
    case AccountsActionType.GetAccountsFulfilled: {
      if (!action.payload) return state;
      const { accounts, links = {} } = action.payload;
      return accounts ? { ...state, accounts: sortAccounts(accounts), links } : { ...state, isUnavailable: true, failure: action.payload };
    }
    case AccountsActionType.SyncAccounts: {
      const { refreshPendingSync: _done, ...links } = state.links;
      return { ...state, accounts: syncAccounts(state.accounts, action.accounts), links };
    }
    case AccountsActionType.GetAccountDetails:
    case AccountsActionType.FetchAccountDetails: {
      // What is told about one account must not be read as another's while that one's is on its way.
      const attributes = sameId(state.details?.id, action.accountId) ? state.attributes : undefined;
      return { ...state, attributes, areDetailsUnavailable: false, isAccountMissing: false };
    }
    // Where one of the two requests has failed already, the other's late answer makes no account.
    case AccountsActionType.FetchAccountDetailsFulfilled:
      return state.areDetailsUnavailable ? state : { ...state, details: action.response.data };
    case AccountsActionType.FetchAccountAttributesFulfilled:
      return state.areDetailsUnavailable
        ? state
        : { ...state, attributes: withNames(action.response.data.attributes), areAttributesOld: false };
    case AccountsActionType.FetchAccountDetailsRejected:
    case AccountsActionType.FetchAccountAttributesRejected:
      return {
        ...state,
        details: undefined,
        attributes: undefined,
        areDetailsUnavailable: true,
        isAccountMissing: state.isAccountMissing || isMissing(action.error),
        failure: action.error,
      };
    case AccountsActionType.UpdateAccount:
      return { ...state, accounts: overlay(state.accounts, [action.account]), details: action.account };
    case AccountsActionType.UpdateAccounts:
      return { ...state, accounts: overlay(state.accounts, action.accounts ?? []) };
    case AccountsActionType.UpdateAttributes: {
      if (!sameId(state.details?.id, action.accountId)) return state;
      const { attributes } = action;
      return attributes ? { ...state, attributes: withNames(attributes), areAttributesOld: false } : { ...state, areAttributesOld: true };
    }
    // The other profile's money must not show under this one's name.
    case ActionType.SELECTING_PROFILE:
    case AccountsActionType.ClearAccounts:
      return initialState;
    default:
      return state;
  }
}
