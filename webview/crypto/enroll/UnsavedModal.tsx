/*
 * Puts a confirmation between the customer and leaving; what leaving means is up to the caller's
 * onLeave.
 */
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { cryptoText } from '../cryptoText';

interface UnsavedModalProps {
  isOpen: boolean;
  onClose: () => void;
  onLeave: () => void;
}

/** Asks before what was entered gets lost. */
export const UnsavedModal = ({ isOpen, onClose, onLeave }: UnsavedModalProps) => (
  <ConfirmModal
    isOpen={isOpen}
    onClose={onClose}
    comesFirst
    title={cryptoText('taxUpdateUnsavedModalTitle')}
    text={cryptoText('taxUpdateUnsavedModalText')}
    cancelText={cryptoText('taxUpdateUnsavedCancelButton')}
    confirmText={cryptoText('taxUpdateUnsavedSubmitButton')}
    onConfirm={() => {
      // Both run on confirming: the caller's open flag is reset first, or the question would still
      // be open after leaving.
      onClose();
      onLeave();
    }}
  />
);
