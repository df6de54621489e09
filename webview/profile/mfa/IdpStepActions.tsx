/*
 * Gives the steps their submit and cancel buttons, plus a restart link where the challenge offers
 * one. Submitting is left to the surrounding form, whereas restarting and cancelling are handled
 * here with the challenge and token of the wizard.
 */
import { flushWords } from '@/ui-kit/buttons/flushWords';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useIsFormSubmitting } from '@/ui-kit/forms/formState';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { cx } from '@/ui-kit/style';
import { FormButtons } from '../FormButtons';
import { findAction, useIdpChallenge } from './idpWizard';
import { mfaEnrollL10n as texts } from './mfaL10n';
import { cancelIdpEnrollment } from './mfaRequests';

interface Props {
  submitBtnLabel?: string;
  cancelBtnLabel?: string;
  hideCancel?: boolean;
  className?: string;
}

/** The buttons of every step. */
export function IdpStepActions({
  submitBtnLabel = texts.submitBtn(),
  cancelBtnLabel = texts.cancelBtn(),
  hideCancel,
  className,
}: Props) {
  const { challenge, token, answer, done } = useIdpChallenge();
  const isSubmitting = useIsFormSubmitting();
  // Together with isSubmitting it disables the restart link, so that a restart and a submit do not
  // answer the same challenge at once.
  const [isRestarting, run] = useSingleRun();
  // Sent back as the only item of the answer; if missing, the link is not shown.
  const restart = findAction(challenge, 'restart');
  const cancel = () => {
    // Not awaited, and a failure is ignored on purpose: the customer can leave at once, whatever
    // becomes of the request. Without a token no request is made.
    if (token) cancelIdpEnrollment(token).catch(() => undefined);
    done();
  };
  return (
    <div className={className}>
      {restart && (
        <TextButton
          color="callToAction"
          className={cx('restart-btn mb-2', flushWords)}
          disabled={isSubmitting || isRestarting}
          onClick={() => run(() => answer({ ...challenge, items: [restart] }))}
        >
          {texts.restartBtn()}
        </TextButton>
      )}
      <FormButtons submitText={submitBtnLabel} cancelText={cancelBtnLabel} onCancel={hideCancel ? undefined : cancel} />
    </div>
  );
}
