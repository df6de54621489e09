import { useState } from 'react';
import { translate } from '@/core/l10n';
import type { ChallengeEnvelope } from '@/login/public';
import { Button } from '@/ui-kit/buttons/Button';
import { HorizontalStepper } from '@/ui-kit/flows/HorizontalStepper';
import { Wizard } from '@/ui-kit/flows/Wizard';
import { getErrorMessages } from '@/ui-kit/format/getErrorMessages';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Alert } from '@/ui-kit/layout/Alert';
import { Card } from '@/ui-kit/layout/Card';
import { profileL10n } from '../profileL10n';
import { IdpConfirmationStep } from './IdpConfirmationStep';
import { IdpEnrollLoader } from './IdpEnrollLoader';
import { IdpFactorTypeStep } from './IdpFactorTypeStep';
import { IdpPickDestinationStep } from './IdpPickDestinationStep';
import { IdpVerifyCodeStep } from './IdpVerifyCodeStep';
import { IdpEnrollStep, stepOf, type IdpWizardData } from './idpWizard';
import { mfaEnrollL10n } from './mfaL10n';
import { startIdpEnrollment } from './mfaRequests';

const steps = Object.values(IdpEnrollStep);

/** Sets up a further factor; `onComplete` hears whether that came to its end. */
export function IdpEnrollWizard({ onComplete }: { onComplete: (isConfirmed: boolean) => void }) {
  const [first, { error }, restart] = useAsync(startIdpEnrollment);
  const [latest, setChallengeStepResponse] = useState<ChallengeEnvelope>();
  const challengeStepResponse = latest ?? first;
  if (error) {
    return (
      <>
        <Alert status="error">{getErrorMessages(error, profileL10n.unavailable()).join(' ')}</Alert>
        <Button className="mt-3" onClick={() => void restart()}>
          {translate('common.loading-failed.btn.retry')}
        </Button>
      </>
    );
  }
  if (!challengeStepResponse) return <IdpEnrollLoader />;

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
        <Wizard activeId={activeStepId} data={data} done={() => onComplete(activeStepId === IdpEnrollStep.Confirmation)}>
          <IdpFactorTypeStep id={IdpEnrollStep.FactorType} />
          <IdpPickDestinationStep id={IdpEnrollStep.PickDestination} />
          <IdpVerifyCodeStep id={IdpEnrollStep.VerifyCode} />
          <IdpConfirmationStep id={IdpEnrollStep.Confirmation} />
        </Wizard>
      </Card>
    </>
  );
}
