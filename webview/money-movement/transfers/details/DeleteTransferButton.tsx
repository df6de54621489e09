/*
 * Cancels one transfer or its series, with a question first and a one-time code where the server
 * demands it. The step decides which of two dialogs is open: the question calls cancel without a
 * token, the code dialog calls it again with one. cancel sends the transfer back with the status
 * Cancelled, then tells apart a code that is wanted, an answer that was lost, a refusal and a
 * success.
 */
import { useState, type ReactNode } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { TransferStatus } from '@/api/money-movement-values';
import { getOtpTokenHeaders, isOtpRequired, OtpFeatureContext, OtpModal } from '@/consent/public';
import { changingMoney } from '@/core/orders';
import { mayHaveActed } from '@/core/rest';
import { DangerButton } from '@/ui-kit/buttons/DangerButton';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifySuccess, notifyWarning } from '@/ui-kit/notifications';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { getRecipientDisplayName, getTransferType } from '../../model/recipient';
import { updateTransferByLink } from '../../services/transferSaves';
import { withMethod } from '../../services/transferServices';
import { cancelTransferTexts } from '../../texts/transferDetailTexts';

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
  // A function, so that it can be asked after a wait, when the customer may have left.
  const isShown = useIsShown();
  // One value for both dialogs, so they can't be open together; undefined closes both.
  const [step, setStep] = useState<'asking' | 'code'>();
  const texts = cancelTransferTexts({
    type: getTransferType(withMethod(transfer)),
    isSeries: allOccurrences,
    amount: formatCurrency(transfer.amount),
    recipient: getRecipientDisplayName(transfer.destination ?? {}),
    date: formatDisplayDate(transfer.scheduledDate),
  });
  const close = () => setStep(undefined);

  const cancel = async (token?: string) => {
    try {
      // A copy: the transfer in view keeps its status until the server has agreed.
      const canceled = { ...transfer, status: TransferStatus.Cancelled };
      await changingMoney(updateTransferByLink(canceled, allOccurrences, getOtpTokenHeaders(token)));
    } catch (error) {
      // If the button is gone, no code can be asked for, and the error is handled by the branches
      // below.
      if (isOtpRequired(error) && isShown()) {
        // The dialog begins anew: the bank may want a second code.
        if (token !== undefined) throw error;
        // The first demand for a code replaces the question with the code dialog.
        setStep('code');
      } else if (mayHaveActed(error)) {
        // The cancellation may have gone through, so this is reported neither as a success nor as
        // a failure.
        close();
        notifyWarning({ message: texts.lostAnswer });
      } else {
        // The step isn't changed here, so the dialog stays open while the transfer is read again.
        notifyError({ title: texts.error, message: error });
        // Someone may have decided about it meanwhile.
        await onChanged();
      }
      return;
    }
    // Reached after a success alone, as the catch block returns or throws.
    close();
    notifySuccess({ message: texts.success });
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
        title={texts.title}
        text={texts.text}
        confirmText={texts.confirm}
        cancelText={texts.keep}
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
