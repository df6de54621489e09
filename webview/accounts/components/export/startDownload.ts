import { downloadFile } from '@/core/browser/downloadFile';
import { getBankToday } from '@/core/session';
import { getErrorMessages } from '@/ui-kit/format';
import { notifyError } from '@/ui-kit/notifications';
import type { AccountId } from '../../state/accountRequests';
import { recordLastExportDate } from '../../state/exportDateRequests';
import { transactionListTexts } from '../../transactionTexts';

/** Hands the file to the browser or the phone; false when there is none, which the user is told. */
export async function startDownload(address: string, fileType: string, accountIds: AccountId[]): Promise<boolean> {
  // A file that comes after midnight still ends on the day before.
  const day = getBankToday();
  try {
    await downloadFile(address, fileType);
  } catch (error) {
    // In words: a failed reading is told only to those who are still on its page.
    notifyError({ message: getErrorMessages(error, transactionListTexts.exportAllFailure) });
    return false;
  }
  // The date only suggests where the next export may begin.
  recordLastExportDate(accountIds, day).catch(() => {});
  return true;
}
