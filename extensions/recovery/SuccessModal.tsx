/*
 * Hands two text keys to the host's confirm dialog and passes opening and closing through from the
 * caller.
 */
import { host } from '../host-contract';

interface SuccessModalProps {
  isOpen: boolean;
  /** Text keys. */
  texts: { title: string; text: string };
  onClose: () => void;
  closeOnEsc?: boolean;
}

export function SuccessModal({ texts, ...dialog }: SuccessModalProps) {
  return <host.ConfirmModal title={texts.title} text={texts.text} {...dialog} />;
}
