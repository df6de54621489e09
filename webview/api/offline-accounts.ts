/*
 * Declares the requests that create, read, change and delete offline accounts, and those that add
 * or delete a transaction below one of them.
 */
import type { Account, AccountProduct } from './accounts';
import { answer, body, del, get, post, put, serviceClass } from './frame';
import type { Transaction } from './transactions';

export class OfflineAccountsApi extends serviceClass({
  createOfflineAccount: post('/v4/offline-accounts', body<OfflineAccount>()),
  getOfflineAccountProducts: get('/v4/offline-accounts/products', answer<AccountProduct[]>()),
  deleteOfflineAccount: del('/v4/offline-accounts/{accountId}'),
  getOfflineAccount: get('/v4/offline-accounts/{accountId}', answer<Account>()),
  updateOfflineAccount: put('/v4/offline-accounts/{accountId}', body<OfflineAccount>()),
  createTransaction: post('/v4/offline-accounts/{accountId}/transactions', body<Transaction>()),
  deleteTransaction: del('/v4/offline-accounts/{accountId}/transactions/{transactionId}'),
}) {}

/**
 * `Partial` lets the compiler accept even `{}` as a body, so the caller has to see that the needed
 * fields are there.
 */
export type OfflineAccount = Partial<Account>;
