/*
 * Chooses what the customer sees from the state that useCsrReset keeps: an error view, nothing, or
 * the form for the current challenge. The type of the challenge picks both the component and the
 * position in the frame.
 */
import type { ComponentType } from 'react';
import { host } from '../host-contract';
import { lockedSteps, StepsFrame } from '../recovery/StepsFrame';
import { ReturnToLogin } from '../recovery/ReturnToLogin';
import { SuccessModal } from '../recovery/SuccessModal';
import { MaybeSaved, TryAgain } from '../recovery/TryAgain';
import { CsrCreatePasswordStep } from './CsrCreatePasswordStep';
import { csrPasswordResetTexts, CsrStep } from './csrPasswordResetTexts';
import { CsrVerifyUserStep } from './CsrVerifyUserStep';
import { useCsrReset, type CsrStepProps } from './useCsrReset';

/**
 * The order is that of the step labels: CSR_CREATE_PASSWORD is at index 1, so the second step is
 * marked.
 */
const states = [CsrStep.VerifyUser, CsrStep.CreatePassword];

const steps: Partial<Record<string, ComponentType<CsrStepProps>>> = {
  [CsrStep.VerifyUser]: CsrVerifyUserStep,
  [CsrStep.CreatePassword]: CsrCreatePasswordStep,
};

/** The customer signs in next, whatever address the bank has for those who give up. */
const goToSignIn = () => ReturnToLogin(undefined, false);

export function CsrPasswordResetWizard() {
  const { challenge, isStuck, isDone, isMaybeSaved, closeSuccess, start, submit, cancel } = useCsrReset();
  // This comes first because the password challenge is still held then, and its form would
  // otherwise show again.
  if (isMaybeSaved) return <MaybeSaved onRetry={start} onLeave={goToSignIn} />;
  const Step = challenge && steps[challenge.type];
  if (isStuck || (challenge && !Step)) return <TryAgain onRetry={start} onLeave={goToSignIn} />;
  // No challenge yet, as the first reply is still awaited.
  if (!Step) return null;
  return (
    <>
      <StepsFrame
        steps={lockedSteps(states.map((state) => host.translate(csrPasswordResetTexts[state].stepLabel)))}
        position={states.findIndex((state) => state === challenge.type)}
        className="csr-password-reset-wizard"
      >
        <Step challenge={challenge} submit={submit} cancel={cancel} />
      </StepsFrame>
      <SuccessModal
        isOpen={isDone}
        texts={csrPasswordResetTexts[CsrStep.VerifyUser].successModal}
        closeOnEsc={false}
        onClose={() => {
          // The modal shows over the last step, whose challenge stays in place after success.
          closeSuccess();
          goToSignIn();
        }}
      />
    </>
  );
}
