import { useState, type ReactNode } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { mayHaveActed } from '@/core/rest';
import { getOtpTokenHeaders, isOtpRequired, OtpFeatureContext, OtpModal } from '@/login/public';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { getRecipientDisplayName } from '../../model/recipient';
import { updateTransferByLink } from '../../services/transferSaves';
import { transferDetailL10n } from '../../texts/transferDetailTexts';

interface DeleteTransferButtonProps {
  transfer: ScheduledTransfer;
  goBack(): void;
  /** Reads the transfer again, when it may stand otherwise than shown. */
  onChanged(): Promise<unknown>;
  allOccurrences?: boolean;
  children: ReactNode;
}

/** Cancels the transfer, or the whole series, after asking. */
export function DeleteTransferButton({
  transfer,
  goBack,
  onChanged,
  allOccurrences = false,
  children,
}: DeleteTransferButtonProps) {
  const isShown = useIsShown();
  const [step, setStep] = useState<'asking' | 'code'>();
  const texts = transferDetailL10n.deleteConfirmation;
  const recipient = getRecipientDisplayName(transfer.destination ?? {});
  const close = () => setStep(undefined);

  const cancel = async (token?: string) => {
    try {
      await updateTransferByLink({ ...transfer, status: TransferStatus.Cancelled }, allOccurrences, getOtpTokenHeaders(token));
    } catch (error) {
      if (isOtpRequired(error)) {
        setStep('code');
      } else if (mayHaveActed(error)) {
        close();
        notifyWarning({ message: texts.lostAnswer });
        await onChanged();
      } else {
        notifyError({ title: texts.error, message: error });
        // Someone may have decided about it meanwhile.
        await onChanged();
      }
      return;
    }
    close();
    notifySuccess({ message: transferDetailL10n.deleteSuccess(allOccurrences, recipient) });
    // Whoever has gone elsewhere stays there.
    if (isShown()) goBack();
  };

  return (
    <>
      <DangerButton text onClick={() => setStep('asking')}>
        {children}
      </DangerButton>
      <ConfirmModal
        className="delete-transfer"
        isOpen={step === 'asking'}
        title={allOccurrences ? texts.seriesTitle : texts.title}
        text={transferDetailL10n.deleteText(allOccurrences, {
          amount: formatCurrency(transfer.amount),
          recipient,
          date: formatDisplayDate(transfer.scheduledDate),
        })}
        confirmText={texts.confirmButtonText}
        cancelText={texts.cancelButtonText}
        onConfirm={() => cancel()}
        onClose={close}
      />
      <OtpModal
        otpContext={OtpFeatureContext.Transfer}
        isOpen={step === 'code'}
        onComplete={cancel}
        onClose={close}
      />
    </>
  );
}
