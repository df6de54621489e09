import type { UnknownAction } from 'redux';
import { ActionType, middlewareActionCreator } from '@/core/actions';
import type { AccountId } from './accountRequests';
import type { TransactionRecord } from './transactionRecords';
import { loadTransactionDetail, type TransactionId, type TransactionList } from './transactionRequests';

export const TransactionsActionType = {
  UpdateSimilarCategories: 'transactions/updateSimilarCategories',
  UpdateSimilarNames: 'transactions/updateSimilarNames',
  UpdateTransaction: 'transactions/update',
  FetchTransactionDetail: 'FETCH_TRANSACTION_DETAIL',
  FetchTransactionDetailPending: 'FETCH_TRANSACTION_DETAIL_PENDING',
  FetchTransactionDetailFulfilled: 'FETCH_TRANSACTION_DETAIL_FULFILLED',
  FetchTransactionDetailRejected: 'FETCH_TRANSACTION_DETAIL_REJECTED',
} as const;
export type TransactionsActionType = (typeof TransactionsActionType)[keyof typeof TransactionsActionType];

export interface TransactionsState {
  /** The one in view. After a failed read it holds the failure, which has no `id`. */
  transaction?: Partial<TransactionRecord>;
  similarNameTransactions?: TransactionList;
  similarCategoryTransactions?: TransactionList;
}

let newestRead = 0;

/** One transaction is in view at a time: the answer for one that was left would take its place, so it never comes. */
async function readNewest(accountId: AccountId, transactionId: TransactionId) {
  newestRead += 1;
  const own = newestRead;
  const transaction = await loadTransactionDetail(accountId, transactionId);
  return own === newestRead ? transaction : new Promise<never>(() => {});
}

export const transactionsActions = {
  updateSimilarCategories: (similarCategoryTransactions?: TransactionList) => ({
    type: TransactionsActionType.UpdateSimilarCategories,
    similarCategoryTransactions,
  }),
  updateSimilarNames: (similarNameTransactions?: TransactionList) => ({
    type: TransactionsActionType.UpdateSimilarNames,
    similarNameTransactions,
  }),
  updateTransaction: (transaction?: Partial<TransactionRecord>) => ({
    type: TransactionsActionType.UpdateTransaction,
    transaction,
  }),
  fetchTransactionDetail: (accountId: AccountId, transactionId: TransactionId) => ({
    type: TransactionsActionType.FetchTransactionDetail,
    payload: () => readNewest(accountId, transactionId),
  }),
  fetchTransactionDetailMiddlewareActions: middlewareActionCreator<Partial<TransactionRecord>>()(
    TransactionsActionType.FetchTransactionDetailPending,
    TransactionsActionType.FetchTransactionDetailFulfilled,
    TransactionsActionType.FetchTransactionDetailRejected,
  ),
};

type Creators = typeof transactionsActions;
type TransactionsAction =
  | ReturnType<Creators['updateSimilarCategories'] | Creators['updateSimilarNames'] | Creators['updateTransaction']>
  | ReturnType<Creators['fetchTransactionDetailMiddlewareActions']['fulfilled']>
  | { type: typeof ActionType.SELECTING_PROFILE };

export function transactionsReducer(state: TransactionsState = {}, received: UnknownAction): TransactionsState {
  const action = received as TransactionsAction;
  switch (action.type) {
    case TransactionsActionType.FetchTransactionDetailFulfilled:
      return { ...state, transaction: action.payload };
    case TransactionsActionType.UpdateTransaction:
      return { ...state, transaction: action.transaction };
    case TransactionsActionType.UpdateSimilarNames:
      return { ...state, similarNameTransactions: action.similarNameTransactions };
    case TransactionsActionType.UpdateSimilarCategories:
      return { ...state, similarCategoryTransactions: action.similarCategoryTransactions };
    case ActionType.SELECTING_PROFILE:
      return {};
    default:
      return state;
  }
}
