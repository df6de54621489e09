/*
 * Creates and deletes the transactions of accounts kept by hand. Values are accepted as form
 * fields hold them, empty texts included, and are turned into the request's body here. Failures
 * are left to the caller.
 */
import { OfflineAccountsApi } from '@/api/offline-accounts';
import { TransactionStatus, type TransactionType } from '@/api/transactions';
import { createApiClient } from '@/core/rest';
import type { AccountId } from './accountRequests';
import type { TransactionId } from './transactionRequests';

const offlineAccountsApi = createApiClient(OfflineAccountsApi);

export interface AddOfflineTransactionValues {
  type: TransactionType;
  /** "YYYY-MM-DD". */
  date: string;
  amount?: number | string;
  name: string;
  checkNum?: string;
  memo?: string;
  categoryId?: number | string;
}

/**
 * An `amount` of '' or undefined becomes 0 and '12.5' becomes 12.5, while text that is no number
 * would become NaN. An empty `categoryId` gives an empty list, not a category without an id.
 */
export const createOfflineTransaction = async (
  accountId: AccountId,
  { type, date, amount, name, checkNum, memo, categoryId }: AddOfflineTransactionValues,
) =>
  (
    await offlineAccountsApi.createTransaction(accountId, {
      type,
      date,
      amount: Number(amount || 0),
      name,
      originalName: name,
      // An emptied field holds an empty text.
      checkNum: checkNum || undefined,
      memo: memo || undefined,
      categories: categoryId ? [{ id: categoryId }] : [],
      status: TransactionStatus.Posted,
      imagesExist: false,
    })
  ).data;

export const deleteOfflineTransaction = (accountId: AccountId, transactionId: TransactionId) =>
  offlineAccountsApi.deleteTransaction(accountId, transactionId);
