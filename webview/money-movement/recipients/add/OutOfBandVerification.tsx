import { useState, type ReactNode } from 'react';
import { Modal } from '@/ui-kit/widgets/Modal';
import { isOutOfBandEnabled } from './isOutOfBandEnabled';
import { OutOfBandCodeForm } from './OutOfBandCodeForm';

export interface OutOfBandVerificationProps {
  /** Each has a setting of its own, such as "moneyMovement.recipient.person". */
  feature?: string;
  /** By which the bank tells the operations apart. */
  verificationType: string;
  recipientName?: string;
  onCancel?: () => void;
  onDone?: () => void;
  title?: string;
  /** Asks in a dialog, which the customer can cancel. */
  isModalView?: boolean;
  children?: ReactNode;
}

/** Shows its content only once the customer has typed a code that the bank has sent, where it wants that. */
export function OutOfBandVerification({
  feature,
  verificationType,
  recipientName,
  onCancel,
  onDone,
  title,
  isModalView = false,
  children,
}: OutOfBandVerificationProps) {
  const [isVerified, setVerified] = useState(false);
  const [isCancelled, setCancelled] = useState(false);
  if (isVerified || !isOutOfBandEnabled(feature)) return children;

  const cancel = () => {
    setCancelled(true);
    onCancel?.();
  };
  const form = (
    <OutOfBandCodeForm
      {...{ verificationType, recipientName, title }}
      onCancel={isModalView ? cancel : undefined}
      onComplete={() => {
        setVerified(true);
        onDone?.();
      }}
    />
  );
  if (!isModalView) return form;
  return (
    <Modal isOpen={!isCancelled} onClose={cancel} allowClose={false} className="oob-modal-view">
      {form}
    </Modal>
  );
}
