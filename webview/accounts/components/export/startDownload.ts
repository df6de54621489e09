import { openFile } from '@/core/browser';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from '../../state/accountRequests';
import { recordLastExportDate } from '../../state/exportDateRequests';
import { transactionListTexts } from '../../transactionTexts';

/** Hands the file to the browser or the phone; false when that was not possible, which the user is told. */
export function startDownload(address: string, fileType: string, accountIds: AccountId[]): boolean {
  try {
    if (!openFile(address, fileType)) throw new Error('The browser opened no window.');
  } catch {
    notifyError({ message: transactionListTexts.exportAllFailure });
    return false;
  }
  // The date only suggests where the next export may begin.
  recordLastExportDate(accountIds).catch(() => {});
  return true;
}
