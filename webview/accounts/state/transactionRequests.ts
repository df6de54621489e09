import { TransactionsApi, type TransactionDetail, type TransactionList as ServerList } from '@/api/transactions';
import { withHeadStart } from '@/core/browser/withHeadStart';
import { createApiClient, httpClient, type LinkRecord, type QueryParams } from '@/core/rest';
import { readOncePerProfile } from '@/core/session';
import { formatDisplayDate } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import { translate } from '@/core/l10n';
import type { AccountId } from './accountRequests';
import type { TransactionRecord } from './transactionRecords';

const transactionsApi = createApiClient(TransactionsApi);

export type TransactionId = number | string;

export interface TransactionList extends ServerList {
  results: TransactionRecord[];
}

export interface TransactionPage {
  transactions: TransactionList;
  /** Loads the page after this one. Call it only while there is a "next" link. */
  next: () => Promise<Partial<TransactionPage>>;
}

/** `type` and `status` are lists of what is ticked; the server takes one value or none. */
export type TransactionFilter = QueryParams & {
  type?: readonly string[];
  status?: readonly string[];
};

const toPage = (transactions: TransactionList): TransactionPage => ({
  transactions,
  next: () => loadNextTransactions(transactions.links),
});

/** A failed read is shown, and resolves with the failure: test for `transactions` before using the answer. */
async function showFailure(page: Promise<TransactionPage>): Promise<Partial<TransactionPage>> {
  try {
    return await page;
  } catch (error) {
    notifyError({ message: error });
    return error as object;
  }
}

export const loadTransactionsByUrl = async (url: string): Promise<TransactionPage> =>
  toPage((await httpClient.get<TransactionList>(url)).data);

/** The account's id as its address has it. */
export const loadFirstTransactions = withHeadStart(async (accountId: string, filter: TransactionFilter) => {
  const query = { ...filter, type: filter.type?.[0], status: filter.status?.[0] };
  return toPage((await transactionsApi.getUserAccountTransactionList(accountId, query)).data);
});

export const loadTransactions = (accountId: AccountId, filter: TransactionFilter = {}) =>
  showFailure(loadFirstTransactions(String(accountId), filter));

export const findNextLink = (links: LinkRecord[] = []): LinkRecord | undefined => links.find(({ rel }) => rel === 'next');

export const loadNextTransactions = async (links: LinkRecord[] = []): Promise<Partial<TransactionPage>> =>
  showFailure(loadTransactionsByUrl(findNextLink(links)?.href ?? ''));

export const postToUrl = (url: string, body?: unknown) => httpClient.post(url, body);

export const saveTransaction = async (
  accountId: AccountId,
  transactionId: TransactionId,
  changes: Partial<TransactionRecord>,
): Promise<TransactionRecord> => (await transactionsApi.updateTransaction(accountId, transactionId, changes)).data;

/** Where the money was spent, as far as the server knows. */
function describeOrigin({ originationDate, location, merchantCategoryDescription }: TransactionDetail) {
  if (!originationDate && !location && !merchantCategoryDescription) return undefined;
  const unknown = translate('transaction.detail.origination.no-info');
  return {
    date: formatDisplayDate(originationDate) || unknown,
    city: location?.city ?? unknown,
    state: location?.state ?? unknown,
    zip: location?.postalCode ?? unknown,
    merchantCategoryDescription: merchantCategoryDescription || unknown,
  };
}

/** A failed read is shown, and resolves with the failure, which has no `id`. */
export async function loadTransactionDetail(
  accountId: AccountId,
  transactionId: TransactionId,
): Promise<Partial<TransactionRecord>> {
  try {
    const { data } = await transactionsApi.getUserTransaction(accountId, transactionId);
    const { originationDate: _date, location: _place, merchantCategoryDescription: _category, ...transaction } = data;
    return { ...transaction, originationDetails: describeOrigin(data) };
  } catch (error) {
    notifyError({ message: error });
    return error as object;
  }
}

/** The bank's own kinds of transactions, which no customer changes. */
export const loadTransactionCodeGroups = readOncePerProfile(async () => (await transactionsApi.getTransactionCodeGroups()).data);
