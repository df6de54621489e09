import { host } from '../host-contract';
import { enrollmentTexts } from '../recovery/recoveryText';

interface CancelModalProps {
  isOpen: boolean;
  onStay: () => void;
  onLeave: () => void;
}

export function CancelModal({ isOpen, onStay, onLeave }: CancelModalProps) {
  const { title, text, confirmButtonText, cancelButtonText } = enrollmentTexts.cancelModal;
  return (
    <host.ConfirmModal
      {...{ isOpen, title, text }}
      cancelText={host.translate(cancelButtonText)}
      confirmText={host.translate(confirmButtonText)}
      onConfirm={onLeave}
      onClose={onStay}
    />
  );
}
