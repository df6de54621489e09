import { lazyPage } from '@/core/shell/lazyPage';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { RejectConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';

const RejectForm = lazyPage(() => import('./RejectForm'));

export interface RejectConfirmModalProps extends RejectConfirmation {
  isOpen: boolean;
  /** Called when it was carried out, or may have been. */
  onRejectSuccess(): unknown;
  onClose(): void;
  onCancel?(): void;
}

/** Asks why; whoever submitted it reads the reason. */
export function RejectConfirmModal({
  isOpen,
  title,
  successText,
  onRejectConfirm,
  onRejectSuccess,
  onClose,
  onCancel = onClose,
  ...texts
}: RejectConfirmModalProps) {
  return (
    <Modal isOpen={isOpen} title={title} className="reject-confirm" onClose={onClose}>
      <RejectForm
        {...texts}
        onCancel={onCancel}
        onReject={(reason) =>
          settleDecision({ send: () => onRejectConfirm(reason), successText, close: onClose, onDecided: onRejectSuccess })
        }
      />
    </Modal>
  );
}
