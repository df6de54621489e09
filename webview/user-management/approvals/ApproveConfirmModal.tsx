import { isMissing } from '@/core/rest';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { notifyError } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { isSameToApprove } from './approvalRecord';
import { approvalsL10n } from './approvalTexts';
import type { ApproveConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';
import { useStandingQuestion } from './useStandingQuestion';

export interface ApproveConfirmModalProps extends ApproveConfirmation {
  isOpen: boolean;
  /** What the user has read. */
  shown?: unknown;
  /** Reads the same once more, right before it is approved. */
  readAgain?(): Promise<unknown>;
  /** Called when it was carried out, or may have been; with true when nothing was, since it is no longer as shown. */
  onConfirmSuccess(hasChanged?: boolean): unknown;
  onClose(): void;
  onCancel?(): void;
}

export function ApproveConfirmModal({
  text,
  successText,
  shown,
  readAgain,
  onConfirm,
  onConfirmSuccess,
  onClose,
  ...modal
}: ApproveConfirmModalProps) {
  const textId = useUniqueId('approval');
  const press = useStandingQuestion(modal.isOpen);
  /** Told last: a page that reads again takes away what was refused before. */
  const stop = (reason: unknown) => {
    onClose();
    onConfirmSuccess(true);
    notifyError({ message: reason });
  };
  const approve = async () => {
    const isStanding = press();
    if (readAgain) {
      try {
        const isSame = isSameToApprove(shown, await readAgain());
        // Given up before anything was sent.
        if (!isStanding()) return;
        if (!isSame) return stop(approvalsL10n.hasChanged);
      } catch (error) {
        if (!isStanding()) return;
        // Somebody else has decided, and there is nothing left to approve.
        if (isMissing(error)) stop(error);
        else notifyError({ message: error });
        return;
      }
    }
    await settleDecision({ send: onConfirm, successText, close: () => isStanding() && onClose(), onDecided: onConfirmSuccess });
  };
  return (
    <ConfirmModal {...modal} describedBy={textId} className="approve-confirm" onClose={onClose} onConfirm={approve}>
      <HtmlL10n id={textId} tag="p" l10n={text} />
    </ConfirmModal>
  );
}
