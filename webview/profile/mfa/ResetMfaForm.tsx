/*
 * Asks whether to reset the enrollment, sends the reset and reports how it went.
 */
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { profileApi } from '../profileApi';
import { securityTexts } from '../security/securityTexts';
import { mfaL10n } from './mfaL10n';
import { MfaQuestion } from './MfaQuestion';

const { resetMfa: texts } = securityTexts;

interface Props {
  onClose: () => void;
  onComplete: () => void;
}

export function ResetMfaForm({ onClose, onComplete }: Props) {
  // Catches the failed request itself, so the button's promise does not reject because of it. When
  // the reset surely did not happen, onComplete is not called and the question stays open for
  // another try.
  const reset = async () => {
    try {
      await profileApi.resetMfa();
      notifySuccess({ message: texts.success() });
      onComplete();
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, mfaL10n.place()) });
      // The page shows then whether there is still something to reset.
      if (mayHaveActed(failure)) onComplete();
    }
  };
  return (
    <MfaQuestion
      question={texts.text()}
      confirmText={texts.confirmBtn()}
      cancelText={texts.cancelBtn()}
      onConfirm={reset}
      onCancel={onClose}
    />
  );
}
