/*
 * Gathers the requests of the area behind one import path. Most of them are passed on from the
 * state folder and the neighbouring services; only the loading of account products is written
 * here, and it chooses between two API clients. Callers can so import from one place while the
 * requests live elsewhere.
 */
import { AccountsApi, AccountSource, type AccountProduct } from '@/api/accounts';
import { OfflineAccountsApi } from '@/api/offline-accounts';
import { createApiClient } from '@/core/rest';

export {
  createAccount,
  deleteAccount,
  loadTransactionAccounts,
  loadUserAccounts,
  saveAccount,
} from '../state/accountRequests';
export { changeCardState, loadCardAccount, loadCardAccounts } from '../state/cardRequests';
export { loadCheckImages } from '../state/checkImageRequests';
export { loadDisplayPreferences, saveDisplayPreferences } from '../state/displayPreferenceRequests';
export { recordLastExportDate } from '../state/exportDateRequests';
export { loadMemberAccounts, removeMemberAccounts } from '../state/memberAccountRequests';
export {
  fetchBrokerageRedirect,
  fetchCheckOrderRedirect,
  fetchCreditCardRedirect,
  fetchHsaRedirect,
  fetchOpenAccountRedirect,
} from '../state/redirectRequests';
export { submitStopPayment, submitStopPaymentRange } from '../state/stopPaymentRequests';
export {
  loadNextTransactions,
  loadTransactions,
  loadTransactionsByUrl,
  postToUrl,
  saveTransaction,
} from '../state/transactionRequests';
export { loadUserCategories } from './categoryServices';
export * from './documentPreferenceServices';
export * from './documentServices';

const accountsApi = createApiClient(AccountsApi);
const offlineAccountsApi = createApiClient(OfflineAccountsApi);

/**
 * Offline products have an endpoint of their own that takes no source; any other source, such as
 * 'MX', goes along as a parameter. A failed request rejects.
 */
export async function loadAccountProducts(source: AccountSource): Promise<AccountProduct[]> {
  const { data } =
    source === AccountSource.Offline
      ? await offlineAccountsApi.getOfflineAccountProducts()
      : await accountsApi.getAccountProducts({ source });
  // Copies two fields and drops the rest, so { id: 1, name: 'House', secret: 1 } becomes { id: 1,
  // name: 'House' }.
  return data.map(({ id, name }) => ({ id, name }));
}
