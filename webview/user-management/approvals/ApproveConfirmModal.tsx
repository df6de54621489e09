import { HtmlL10n } from '@/core/l10n';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import type { ApproveConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';

export interface ApproveConfirmModalProps extends ApproveConfirmation {
  isOpen: boolean;
  /** Called when it was carried out, or may have been. */
  onConfirmSuccess(): unknown;
  onClose(): void;
  onCancel?(): void;
}

export function ApproveConfirmModal({
  text,
  successText,
  onConfirm,
  onConfirmSuccess,
  onClose,
  ...modal
}: ApproveConfirmModalProps) {
  return (
    <ConfirmModal
      {...modal}
      className="approve-confirm"
      onClose={onClose}
      onConfirm={() =>
        settleDecision({ send: onConfirm, successText, close: onClose, onDecided: onConfirmSuccess })
      }
    >
      <HtmlL10n tag="p" l10n={text} />
    </ConfirmModal>
  );
}
