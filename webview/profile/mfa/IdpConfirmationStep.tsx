/*
 * Ends the enrollment or carries on with another factor, according to the actions that the
 * challenge offers.
 */
import { ChallengeAction } from '@/api/challenges';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { IdpStepHeader } from './IdpStepHeader';
import { findAction, useIdpChallenge, type IdpEnrollStep } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';

const { confirmation: texts } = mfaEnrollL10n;

/** The factor is set up; where the provider offers another one, the customer may go on with it. */
export function IdpConfirmationStep(_props: { id: IdpEnrollStep }) {
  const { challenge, answer, done } = useIdpChallenge();
  // If this action is missing, the second button gets no label and its handler does nothing.
  const another = findAction(challenge, ChallengeAction.ContinueAnotherMFA);
  const stop = findAction(challenge, ChallengeAction.StopAnotherMFA);
  const finish = async () => {
    // Without a stop action there is nothing to send, and the wizard is done at once. Otherwise it
    // waits for the answer, and a falsy result keeps this step open.
    if (!stop || (await answer({ ...challenge, items: [stop] }))) done();
  };
  return (
    <>
      <IdpStepHeader {...texts} />
      <FormActions
        submitLabel={texts.doneBtn()}
        onSubmit={finish}
        cancelLabel={another && texts.anotherBtn()}
        onCancel={() => void (another && answer({ ...challenge, items: [another] }))}
      />
    </>
  );
}
