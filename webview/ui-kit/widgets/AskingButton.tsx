import { useState } from 'react';
import { Button, type ButtonProps } from '@/ui-kit/buttons/Button';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';

interface AskingButtonProps extends Omit<ButtonProps, 'onClick'> {
  danger?: boolean;
  /** Texts or text keys. */
  question: Record<'title' | 'text' | 'confirm' | 'cancel', string>;
  dialogClass?: string;
  /** The question goes when this has ended. Where it gives `false`, the question stays for another try. */
  onConfirm(): unknown;
}

/** A button that asks before it acts. */
export function AskingButton({ danger = false, question, dialogClass, onConfirm, ...props }: AskingButtonProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const Kind = danger ? DangerButton : Button;
  return (
    <>
      <Kind {...props} onClick={() => setAsking(true)} />
      <ConfirmModal
        className={dialogClass}
        isOpen={isAsking}
        title={question.title}
        text={question.text}
        confirmText={question.confirm}
        cancelText={question.cancel}
        onConfirm={async () => {
          if ((await onConfirm()) !== false) close();
        }}
        onClose={close}
      />
    </>
  );
}
