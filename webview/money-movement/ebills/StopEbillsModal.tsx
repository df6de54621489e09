/*
 * Confirms the end of electronic bills, runs the caller's stopEbills and reports the result.
 * Success and failure differ only in the notification: both then refresh the money data and close
 * the question.
 */
import { tellMoneyChange } from '@/core/orders';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { ebillAutoPayPageL10n } from '../texts/autoPayTexts';
import { ebillPanelL10n } from '../texts/ebillTexts';

const { cancel: texts } = ebillPanelL10n;

interface StopEbillsModalProps {
  isOpen: boolean;
  onClose(): void;
  stopEbills(): Promise<unknown>;
}

/** Asks whether the payee shall send its bills on paper again. */
export function StopEbillsModal({ isOpen, onClose, stopEbills }: StopEbillsModalProps) {
  const isShown = useIsShown();
  // The catch keeps a failure from leaving this function, which is why the steps after it run in
  // both cases.
  const stop = async () => {
    try {
      await stopEbills();
      notifySuccess({ title: texts.success, message: texts.successText });
    } catch (error) {
      notifyFailedWrite(error, { title: texts.error, place: ebillAutoPayPageL10n.place });
    }
    // Also after a refusal: they may have ended on another device.
    tellMoneyChange();
    // Asked after the wait, since the customer may have closed the question while the request was
    // running.
    if (isShown()) onClose();
  };
  return (
    <ConfirmModal
      isOpen={isOpen}
      title={texts.title}
      text={texts.text}
      confirmText={texts.confirmBtn}
      cancelText={texts.cancelBtn}
      onConfirm={stop}
      onClose={onClose}
    />
  );
}
