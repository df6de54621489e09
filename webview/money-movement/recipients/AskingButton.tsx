/*
 * Puts a question between a press and the action it starts. The press only opens the dialog; the
 * caller's work begins when the customer confirms.
 */
import { useState } from 'react';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';

interface AskingButtonProps {
  texts: Record<'button' | 'title' | 'text' | 'confirm' | 'cancel', string>;
  className?: string;
  /**
   * The dialog is closed here once this promise fulfils. A rejection skips that step, as close
   * hangs on then alone.
   */
  onConfirm(): Promise<void>;
}

/** A button that asks before it acts; the question goes with the answer, whatever that is. */
export function AskingButton({ texts, className, onConfirm }: AskingButtonProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <>
      <TextButton color="callToAction" className={className} onClick={() => setAsking(true)}>
        {texts.button}
      </TextButton>
      <ConfirmModal
        isOpen={isAsking}
        title={texts.title}
        text={texts.text}
        confirmText={texts.confirm}
        cancelText={texts.cancel}
        onConfirm={() => onConfirm().then(close)}
        onClose={close}
      />
    </>
  );
}
