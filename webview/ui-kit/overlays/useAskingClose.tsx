import { useCallback, useState, type ReactNode } from 'react';
import { commonTexts } from '@/core/l10n';
import { ConfirmModal } from './ConfirmModal';

interface AskingClose {
  close: () => void;
  isHeld: boolean;
  /** Something was typed that would be lost, until the returned function is called. */
  hold: () => () => void;
  question: ReactNode;
}

/** Closes at once, or asks first as long as it is held. */
export function useAskingClose(onClose: (() => void) | undefined): AskingClose {
  const [holds, setHolds] = useState(0);
  const [isAsking, setAsking] = useState(false);
  const isHeld = holds > 0;
  const hold = useCallback(() => {
    setHolds((count) => count + 1);
    return () => {
      setHolds((count) => count - 1);
      // What was sent or is gone needs no answer any more.
      setAsking(false);
    };
  }, []);
  const close = useCallback(() => (isHeld ? setAsking(true) : onClose?.()), [isHeld, onClose]);
  const stay = () => setAsking(false);
  const question = (
    <ConfirmModal
      isOpen={isAsking}
      onClose={stay}
      comesFirst
      title={commonTexts.navPromptTitle()}
      text={commonTexts.navPromptText()}
      cancelText={commonTexts.navPromptCancel()}
      confirmText={commonTexts.navPromptDiscard()}
      onConfirm={() => {
        stay();
        onClose?.();
      }}
    />
  );
  return { close, isHeld, hold, question };
}
