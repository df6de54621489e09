import { mayHaveActed } from '@/core/rest';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { approvalsL10n } from './approvalTexts';
import type { Decision } from './confirmations';

interface SettleOptions {
  send(): Decision;
  successText: string;
  /** Closes the question: a second press would decide again. */
  close(): unknown;
  /** Reads again what was decided about. */
  onDecided(): unknown;
  onRefused?(): unknown;
}

/**
 * Sends a decision and tells how it ended. After a refusal the question stays open. When the answer got lost, the
 * bank may have acted: then, too, the question goes, and the screen shows how things stand.
 */
export async function settleDecision({ send, successText, close, onDecided, onRefused }: SettleOptions): Promise<void> {
  try {
    const failures = await send();
    close();
    if (failures?.length) notifyError({ title: approvalsL10n.confirmAll.someFailed, message: [...failures] });
    else notifySuccess({ message: successText });
  } catch (error) {
    if (!mayHaveActed(error)) {
      notifyError({ message: error });
      onRefused?.();
      return;
    }
    close();
    notifyWarning({ message: approvalsL10n.lostAnswer });
  }
  onDecided();
}
