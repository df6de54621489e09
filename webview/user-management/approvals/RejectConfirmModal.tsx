import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { Modal } from '@/ui-kit/widgets/Modal';
import type { RejectConfirmation } from './confirmations';
import { settleDecision } from './settleDecision';
import { useGivingUp } from './useGivingUp';
import { useStandingQuestion } from './useStandingQuestion';

const RejectForm = lazyPage(() => import('./RejectForm'));

export interface RejectConfirmModalProps extends RejectConfirmation {
  isOpen: boolean;
  /** Called when it was carried out, or may have been. */
  onRejectSuccess(): unknown;
  /** Called when the question is given up after a refusal. */
  onRefusedEnd?(): unknown;
  onClose(): void;
}

/** Asks why; whoever submitted it reads the reason. */
export function RejectConfirmModal({
  isOpen,
  title,
  successText,
  onRejectConfirm,
  onRejectSuccess,
  onRefusedEnd,
  onClose,
  ...texts
}: RejectConfirmModalProps) {
  const press = useStandingQuestion(isOpen);
  const { giveUp, onRefused } = useGivingUp(onClose, onRefusedEnd);
  const reject = (reason: string) => {
    const isStanding = press();
    return settleDecision({
      send: () => onRejectConfirm(reason),
      successText,
      close: () => isStanding() && onClose(),
      onDecided: onRejectSuccess,
      onRefused,
    });
  };
  return (
    <Modal isOpen={isOpen} title={title} className="reject-confirm" onClose={giveUp}>
      <RejectForm
        {...texts}
        onCancel={giveUp}
        onReject={reject}
      />
    </Modal>
  );
}
