/*
 * Holds the money movement part of the store: the provider properties of the current profile and
 * what the customer last searched. Search actions bring criteria to the reducer, which keeps one
 * search at a time, and the selectors fill in what is missing from defaults made for the bank's
 * current day. The properties come from a loader carried by an action; it compares
 * `profileSwitches` before and after its request, so that a late answer for an earlier profile is
 * dropped. Changes of route and of profile pass through the same reducer and clear what no longer
 * applies.
 */
import dayjs from 'dayjs';
import type { UnknownAction } from 'redux';
import { MoneyMovementApi, type ProviderProps } from '@/api/money-movement';
import { ActionType, middlewareActionCreator } from '@/core/actions';
import { getState, type RootState } from '@/core/global';
import { apiDateFormat, createApiClient } from '@/core/rest';
import { getBankToday } from '@/core/session';
import { AddRecipientType, TransferType } from '../model/enumerations';

/** What a list was last searched by; each list knows its own fields. */
export type SearchCriteria = Record<string, any>;

export interface TotalSummary {
  numberOfTransfers: number;
  amount: number;
  /** Left out where it makes no difference. */
  isSearched?: boolean;
}

/**
 * The full set as the selectors return it. The state holds only a part, under the same names, so a
 * key of this type also serves to read and write the state.
 */
interface Searches {
  transferSearch: SearchCriteria;
  paymentsHistorySearch: SearchCriteria;
  transfersHistorySearch: SearchCriteria;
  ebillHistorySearch: SearchCriteria;
  payeesSearch: string;
  transferAccountsSearch: string;
  historyWorksheetSearch: SearchCriteria;
  futureWorksheetSearch: SearchCriteria;
  transfersTotalSummary: TotalSummary;
}

/** Holds what the customer has searched, and no other search. */
export interface MoneyMovementState extends Partial<Searches> {
  /**
   * Undefined until the first answer, and again after each switch of profile.
   */
  props?: ProviderProps;
  /** Why they are missing, once the bank has been asked for them. */
  propsFailure?: unknown;
  /** Counts the switches of profile: an answer asked for before the last one is another profile's. */
  profileSwitches: number;
}

/**
 * The plain `FetchMmProps` only carries the loader; the reducer responds to the pending, fulfilled
 * and rejected types.
 */
export const MoneyMovementActionTypes = {
  FetchMmProps: 'FETCH_MM_PROPS',
  FetchMmPropsPending: 'FETCH_MM_PROPS_PENDING',
  FetchMmPropsFulfilled: 'FETCH_MM_PROPS_FULFILLED',
  FetchMmPropsRejected: 'FETCH_MM_PROPS_REJECTED',
  SetTransferSearch: 'SET_TRANSFER_SEARCH',
  SetHistorySearch: 'SET_HISTORY_SEARCH',
  SetEbillHistorySearch: 'SET_EBILL_HISTORY_SEARCH',
  SetRecipientsSearch: 'SET_RECIPIENTS_SEARCH',
  SetHistoryWorksheetSearch: 'SET_HISTORY_WORKSHEET_SEARCH',
  SetFutureWorksheetSearch: 'SET_FUTURE_WORKSHEET_SEARCH',
  SetTransfersTotalSummary: 'SET_TRANSFERS_TOTAL_SUMMARY',
} as const;

const api = createApiClient(MoneyMovementApi);

export const getMoneyMovementState = (state: RootState) => state.moneyMovement as MoneyMovementState;

/**
 * Reads the live store at each call, so two calls around an await can differ.
 */
const countSwitches = () => getMoneyMovementState(getState()).profileSwitches;

/**
 * Nothing when the profile was switched meanwhile. Tiles, menus and forms go by them until the page is loaded anew, so
 * one lost answer must not take them away.
 */
async function loadProviderProps(): Promise<ProviderProps | undefined> {
  // Must be read before the request starts, or a switch during the wait would go unnoticed.
  const switches = countSwitches();
  try {
    // A first failure is followed at once by a second try, and only the failure of that one
    // reaches the catch below.
    const { data } = await api.getProviderMetadata().catch(() => api.getProviderMetadata());
    // If the count was 2 at the start and is 3 now, the data belongs to the earlier profile;
    // undefined tells the reducer to leave the state alone.
    return switches === countSwitches() ? data : undefined;
  } catch (error) {
    // A failure for an earlier profile must not be recorded as the reason why the present one has
    // no properties.
    if (switches === countSwitches()) throw error;
    return undefined;
  }
}

export const MoneyMovementActions = {
  // The loader is passed uncalled: the request starts only when the handler of the action calls
  // it.
  fetchMMProps: () => ({ type: MoneyMovementActionTypes.FetchMmProps, payload: loadProviderProps }),
  fetchMMPropsMiddlewareActions: middlewareActionCreator<ProviderProps | undefined>()(
    MoneyMovementActionTypes.FetchMmPropsPending,
    MoneyMovementActionTypes.FetchMmPropsFulfilled,
    MoneyMovementActionTypes.FetchMmPropsRejected,
  ),
  setTransferSearch: (criteria: SearchCriteria) => ({ type: MoneyMovementActionTypes.SetTransferSearch, criteria }),
  setHistorySearch: (criteria: SearchCriteria, transferContentType: TransferType) => ({
    type: MoneyMovementActionTypes.SetHistorySearch,
    transferContentType,
    criteria,
  }),
  setEbillHistorySearch: (criteria: SearchCriteria) => ({
    type: MoneyMovementActionTypes.SetEbillHistorySearch,
    criteria,
  }),
  setRecipientsSearch: (criteria: string, recipientContentType: AddRecipientType) => ({
    type: MoneyMovementActionTypes.SetRecipientsSearch,
    recipientContentType,
    criteria,
  }),
  setHistoryWorksheetSearch: (criteria: SearchCriteria) => ({
    type: MoneyMovementActionTypes.SetHistoryWorksheetSearch,
    criteria,
  }),
  setFutureWorksheetSearch: (criteria: SearchCriteria) => ({
    type: MoneyMovementActionTypes.SetFutureWorksheetSearch,
    criteria,
  }),
  SetTransfersTotalSummary: (totalSummary: TotalSummary) => ({
    type: MoneyMovementActionTypes.SetTransfersTotalSummary,
    totalSummary,
  }),
};

/** Stands until a list has counted. */
export const noTotalSummary: TotalSummary = { numberOfTransfers: 0, amount: 0 };

/**
 * For 2024-05-31 the window runs from 2024-02-29 to 2024-06-30, since dayjs stays within a shorter
 * month.
 */
function searchesOn(day: string): Searches {
  /** Past and soon to come: what a history shows unless it is told otherwise. */
  const historyWindow = {
    startDate: dayjs(day).subtract(3, 'month').format(apiDateFormat),
    endDate: dayjs(day).add(1, 'month').format(apiDateFormat),
  };
  // The three history searches share one window object, so criteria must be replaced and not
  // changed in place.
  return {
    transferSearch: {},
    paymentsHistorySearch: historyWindow,
    transfersHistorySearch: historyWindow,
    ebillHistorySearch: {},
    payeesSearch: '',
    transferAccountsSearch: '',
    historyWorksheetSearch: historyWindow,
    futureWorksheetSearch: {},
    transfersTotalSummary: noTotalSummary,
  };
}

/**
 * Day and searches are replaced together, so defaults are never kept under a day they were not
 * made for.
 */
let latest = { day: '', searches: {} as Searches };

/** The same ones all day, so that no list is read twice; the application may be open past midnight. */
function getDefaults(): Searches {
  const day = getBankToday();
  if (day !== latest.day) latest = { day, searches: searchesOn(day) };
  return latest.searches;
}

/** The pages that keep their search while the customer looks at one of its results. */
const searchOfPage: [path: string, search: keyof Searches][] = [
  ['transfers/transfer-accounts', 'transferAccountsSearch'],
  ['money-movement/payees', 'payeesSearch'],
  ['money-movement/ebills', 'ebillHistorySearch'],
  ['transfers/history', 'transfersHistorySearch'],
  ['money-movement/history', 'paymentsHistorySearch'],
  ['money-movement/transfers', 'transferSearch'],
];

/**
 * Partial over any string, so a type without an entry gives undefined. Setting a search under such
 * a type clears them all, while reading one falls back to the payments history.
 */
const searchOfTransfers: Partial<Record<string, keyof Searches>> = {
  [TransferType.Payment]: 'paymentsHistorySearch',
  [TransferType.Transfer]: 'transfersHistorySearch',
};

const searchOfRecipients: Partial<Record<string, keyof Searches>> = {
  [AddRecipientType.Payments]: 'payeesSearch',
  [AddRecipientType.Transfers]: 'transferAccountsSearch',
};

type Creators = typeof MoneyMovementActions;
/**
 * Built from what the creators return, so a new creator joins by itself. The two fetch entries are
 * excluded because one only starts the loading and the other is a group of three creators, which
 * the second member adds.
 */
type MoneyMovementAction =
  | ReturnType<Exclude<Creators[keyof Creators], Creators['fetchMMProps'] | Creators['fetchMMPropsMiddlewareActions']>>
  | ReturnType<Creators['fetchMMPropsMiddlewareActions']['fulfilled' | 'pending' | 'rejected']>
  | { type: typeof ActionType.SET_ROUTE; name: string }
  | { type: typeof ActionType.PROFILE_SELECTED };

export function moneyMovementReducer(
  state: MoneyMovementState = { profileSwitches: 0 },
  received: UnknownAction,
): MoneyMovementState {
  // The cast only lets the switch narrow the type; actions of other parts of the store arrive here
  // too and end in `default`.
  const action = received as MoneyMovementAction;
  /** One list at a time is searched: the others return to their beginnings. */
  const keepOnly = (search: keyof Searches | undefined, criteria: unknown): MoneyMovementState => ({
    props: state.props,
    propsFailure: state.propsFailure,
    profileSwitches: state.profileSwitches,
    ...(search && { [search]: criteria }),
  });
  switch (action.type) {
    case ActionType.SET_ROUTE: {
      // The path may stand anywhere in the route name, so "money-movement/payees/12" still keeps
      // the payees search. If a name contained two of the paths, the earlier entry would win.
      const search = searchOfPage.find(([path]) => action.name.includes(path))?.[1];
      // Without a match every search is dropped. The total summary goes in either case, since
      // `keepOnly` does not carry it over.
      return keepOnly(search, search && state[search]);
    }
    case ActionType.PROFILE_SELECTED:
      // Searches stay. Raising the count is what marks an answer still on its way as belonging to
      // the earlier profile.
      return { ...state, props: undefined, propsFailure: undefined, profileSwitches: state.profileSwitches + 1 };
    case MoneyMovementActionTypes.FetchMmPropsFulfilled:
      // An empty payload stands for a dropped answer. The same state object is returned, so
      // properties already loaded for the present profile survive.
      return action.payload ? { ...state, props: action.payload, propsFailure: undefined } : state;
    case MoneyMovementActionTypes.FetchMmPropsPending:
      // Properties already held stay in use while new ones are fetched; only the old failure is
      // cleared.
      return { ...state, propsFailure: undefined };
    case MoneyMovementActionTypes.FetchMmPropsRejected:
      // Earlier properties are kept beside the failure, so both can be present at once.
      return { ...state, propsFailure: action.payload };
    case MoneyMovementActionTypes.SetTransferSearch:
      return keepOnly('transferSearch', action.criteria);
    case MoneyMovementActionTypes.SetHistorySearch:
      return keepOnly(searchOfTransfers[action.transferContentType], action.criteria);
    case MoneyMovementActionTypes.SetEbillHistorySearch:
      return keepOnly('ebillHistorySearch', action.criteria);
    case MoneyMovementActionTypes.SetRecipientsSearch:
      return keepOnly(searchOfRecipients[action.recipientContentType], action.criteria);
    case MoneyMovementActionTypes.SetHistoryWorksheetSearch:
      return keepOnly('historyWorksheetSearch', action.criteria);
    case MoneyMovementActionTypes.SetFutureWorksheetSearch:
      return keepOnly('futureWorksheetSearch', action.criteria);
    case MoneyMovementActionTypes.SetTransfersTotalSummary:
      // Keeps the search in place, unlike the search actions: the totals belong to the list being
      // shown.
      return { ...state, transfersTotalSummary: action.totalSummary };
    default:
      return state;
  }
}

/**
 * Makes a selector for one search. Only a missing value takes the default: a history search set to
 * `{}` stays empty and does not get the date window back.
 */
const select =
  <Name extends keyof Searches>(name: Name) =>
  (state: RootState): Searches[Name] =>
    (getMoneyMovementState(state)[name] as Searches[Name] | undefined) ?? getDefaults()[name];

/** Each takes the whole store's state. */
export const MoneyMovementSelectors = {
  getMoneyMovementState,
  getMMProps: (state: RootState): ProviderProps | undefined => getMoneyMovementState(state).props,
  hasMMProps: (state: RootState): boolean => Boolean(getMoneyMovementState(state).props),
  getPaymentsHistorySearch: select('paymentsHistorySearch'),
  getTransfersHistorySearch: select('transfersHistorySearch'),
  getEbillHistorySearch: select('ebillHistorySearch'),
  getTransferSearch: select('transferSearch'),
  getPayeesSearch: select('payeesSearch'),
  getTransferAccountsSearch: select('transferAccountsSearch'),
  getHistoryWorksheetSearch: select('historyWorksheetSearch'),
  getFutureWorksheetSearch: select('futureWorksheetSearch'),
  getTransfersTotalSummary: select('transfersTotalSummary'),
};

/**
 * The cast relies on both entries of the table being text searches; an entry for a search with
 * criteria would break it. A type without an entry gives empty text.
 */
export function getRecipientsSearch(state: RootState, recipientContentType: AddRecipientType): string {
  const search = searchOfRecipients[recipientContentType];
  return search ? (select(search)(state) as string) : '';
}

export function getHistorySearch(state: RootState, transferContentType: TransferType): SearchCriteria {
  const search = searchOfTransfers[transferContentType];
  return select(search ?? 'paymentsHistorySearch')(state) as SearchCriteria;
}
