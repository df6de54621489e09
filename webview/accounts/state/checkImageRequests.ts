/*
 * Fetches the pictures of a check: first the links of the transaction, then the content behind
 * each of them at the same time, turned into data addresses. A download that fails is announced
 * and its error takes the place of the picture, so that the entry of its link remains.
 */
import { TransactionsApi } from '@/api/transactions';
import { translate } from '@/core/l10n';
import { createApiClient, httpClient, type LinkRecord } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from './accountRequests';
import type { TransactionId } from './transactionRequests';

const transactionsApi = createApiClient(TransactionsApi);

export interface CheckImage extends LinkRecord {
  /** The picture as a data address, or the failure of its request. */
  src: unknown;
}

/** Nothing for an empty picture. */
const readBlobAsDataUrl = (content: Blob) =>
  new Promise<string | undefined>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(typeof reader.result === 'string' && reader.result ? reader.result : undefined);
    reader.onerror = () => reject(new Error(translate('transaction.detail.check.error')));
    reader.readAsDataURL(content);
  });

async function loadImage(link: LinkRecord): Promise<CheckImage> {
  let content: Blob;
  try {
    content = (await httpClient.get<Blob>(link.href, { responseType: 'blob' })).data;
  } catch (error) {
    notifyError({ message: error });
    // Returned and not thrown: a rejection here would make `Promise.all` reject for the whole
    // check.
    return { ...link, src: error };
  }
  return { ...link, src: await readBlobAsDataUrl(content) };
}

/** One picture that fails leaves the others alone. */
export async function loadCheckImages(accountId: AccountId, transactionId: TransactionId): Promise<CheckImage[]> {
  const { data } = await transactionsApi.getTransactionImages(accountId, transactionId);
  // The order is that of the links, whichever download ends first; an answer without links gives
  // an empty list.
  return Promise.all((data.links ?? []).map(loadImage));
}
