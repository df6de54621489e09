import { Modal } from '@/ui-kit/widgets/Modal';
import type { OtpFormProps } from './OtpForm';
import { OtpForm } from './OtpForm';
import { otpMessages } from './otpMessages';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';

export interface OtpModalProps extends Pick<OtpFormProps, 'otpContext' | 'onComplete' | 'onCancel'> {
  isOpen: boolean;
  /** Also called when `onComplete` has ended, unless the caller closed the dialog itself. */
  onClose: () => void;
}

function OpenOtpModal({ otpContext, onComplete, onClose, onCancel = onClose }: Omit<OtpModalProps, 'isOpen'>) {
  const isShown = useIsShown();
  const complete = async (token: string) => {
    await onComplete(token);
    if (isShown()) onClose();
  };
  return (
    <Modal isOpen onClose={onClose} size="md" titleAriaLabel={otpMessages.title()} className="otp-modal">
      <OtpForm otpContext={otpContext} onComplete={complete} onCancel={onCancel} compact />
    </Modal>
  );
}

/** The one-time code in a dialog. Each opening is a confirmation of its own, and ends with it. */
export function OtpModal({ isOpen, ...props }: OtpModalProps) {
  return isOpen ? <OpenOtpModal {...props} /> : null;
}
