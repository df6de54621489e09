import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { RejectConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';
import { useStandingQuestion } from './useStandingQuestion';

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
  const press = useStandingQuestion(isOpen);
  const reject = (reason: string) => {
    const isStanding = press();
    return settleDecision({
      send: () => onRejectConfirm(reason),
      successText,
      close: () => isStanding() && onClose(),
      onDecided: onRejectSuccess,
    });
  };
  return (
    <Modal isOpen={isOpen} title={title} className="reject-confirm" onClose={onClose}>
      <RejectForm
        {...texts}
        onCancel={onCancel}
        onReject={reject}
      />
    </Modal>
  );
}
