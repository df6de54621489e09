/*
 * Runs the enrollment of a further factor, from the first request to the confirmation. The current
 * challenge alone decides which step is shown: a step answers it, the new challenge is stored
 * through setChallengeStepResponse, and the next render derives the step from that. The stepper
 * above only displays progress and cannot be used to jump.
 */
import { useState } from 'react';
import type { ChallengeEnvelope } from '@/api/challenges';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { IdpConfirmationStep } from './IdpConfirmationStep';
import { IdpEnrollLoader } from './IdpEnrollLoader';
import { IdpFactorTypeStep } from './IdpFactorTypeStep';
import { IdpPickDestinationStep } from './IdpPickDestinationStep';
import { IdpVerifyCodeStep } from './IdpVerifyCodeStep';
import { IdpEnrollStep, stepOf, type IdpWizardData } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';
import { startIdpEnrollment } from './mfaRequests';

/**
 * The stepper shows the steps in the order of this array, so it depends on the order in which
 * IdpEnrollStep declares them.
 */
const steps = Object.values(IdpEnrollStep);

/** Sets up further factors, until the customer has enough or gives up. */
export function IdpEnrollWizard({ onComplete }: { onComplete: () => void }) {
  const [first, { error }, restart] = useAsync(startIdpEnrollment);
  // Empty until a step has been answered; from then on it takes precedence over the challenge that
  // started the enrollment.
  const [latest, setChallengeStepResponse] = useState<ChallengeEnvelope>();
  const challengeStepResponse = latest ?? first;
  // Has to come before the loader: a failed start leaves no challenge either, and the customer
  // would see the loader instead of the retry.
  if (error) return <LoadFailure inCard error={error} onRetry={restart} />;
  if (!challengeStepResponse) return <IdpEnrollLoader />;

  // Derived on each render and not kept in state, so the step and the challenge cannot disagree.
  const activeStepId = stepOf(challengeStepResponse);
  const data: IdpWizardData = { challengeStepResponse, activeStepId, setChallengeStepResponse };
  return (
    <>
      <HorizontalStepper
        steps={steps}
        activeStep={activeStepId}
        activeStepLabel={mfaEnrollL10n.steps[activeStepId]()}
        canSelectStepCondition={() => false}
        className="mb-3"
      />
      <Card>
        <Wizard activeId={activeStepId} data={data} done={onComplete}>
          <IdpFactorTypeStep id={IdpEnrollStep.FactorType} />
          <IdpPickDestinationStep id={IdpEnrollStep.PickDestination} />
          <IdpVerifyCodeStep id={IdpEnrollStep.VerifyCode} />
          <IdpConfirmationStep id={IdpEnrollStep.Confirmation} />
        </Wizard>
      </Card>
    </>
  );
}
