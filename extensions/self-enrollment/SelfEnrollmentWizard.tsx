import { useEffect, useState } from 'react';
import { dismissErrors } from '../recovery/dismissErrors';
import { enrollmentTexts } from '../recovery/recoveryText';
import { RecoveryStepsFrame } from '../recovery/RecoveryStepsFrame';
import { isInApp, ReturnToLogin } from '../recovery/ReturnToLogin';
import { SelfEnrollmentStep, type StepState } from '../recovery/steps';
import { SuccessModal } from '../recovery/SuccessModal';
import { MaybeSaved } from '../recovery/TryAgain';
import { StartOverContext, type StartOver } from '../recovery/useAnswer';
import { CancelModal } from './CancelModal';
import { guardEnrollment, releaseEnrollment } from './leaveGuard';
import { selfEnrollmentSteps } from './selfEnrollmentSteps';

/** How an enrolment ends. */
export const SelfEnrollmentResult = { Cancel: 'cancel', Success: 'success' } as const;
export type SelfEnrollmentResult = (typeof SelfEnrollmentResult)[keyof typeof SelfEnrollmentResult];

const states = selfEnrollmentSteps.map(({ state }) => state);

/** The new customer signs in next, wherever the bank sends those who give up. */
const goToSignIn = () => ReturnToLogin(undefined, false);

export function SelfEnrollmentWizard() {
  const [position, setPosition] = useState(0);
  const [modal, setModal] = useState<SelfEnrollmentResult>();
  const [isMaybeSaved, setMaybeSaved] = useState(false);
  const { state, component: Step } = selfEnrollmentSteps[position]!;
  const closeModal = () => setModal(undefined);

  useEffect(() => {
    guardEnrollment();
    return releaseEnrollment;
  }, []);

  const next = (_result: unknown, finished: StepState) => {
    dismissErrors();
    const following = selfEnrollmentSteps.findIndex((step) => step.state === finished) + 1;
    if (following < selfEnrollmentSteps.length) {
      setPosition(following);
      return;
    }
    releaseEnrollment();
    if (isInApp()) setModal(SelfEnrollmentResult.Success);
    else goToSignIn();
  };

  const leave = () => {
    dismissErrors();
    releaseEnrollment();
    ReturnToLogin();
  };

  const begin = () => {
    setMaybeSaved(false);
    setPosition(0);
  };
  const startOver: StartOver = (wasLost) => {
    if (!wasLost || state !== SelfEnrollmentStep.Password) {
      begin();
      return;
    }
    dismissErrors();
    setMaybeSaved(true);
  };

  if (isMaybeSaved) {
    const signIn = () => {
      releaseEnrollment();
      goToSignIn();
    };
    return <MaybeSaved onRetry={begin} onLeave={signIn} />;
  }
  return (
    <StartOverContext value={startOver}>
      <RecoveryStepsFrame steps={states} currentStep={state} className="self-enrollment-okta-wizard">
        <Step next={next} onCancel={() => setModal(SelfEnrollmentResult.Cancel)} />
      </RecoveryStepsFrame>
      <CancelModal isOpen={modal === SelfEnrollmentResult.Cancel} onStay={closeModal} onLeave={leave} />
      <SuccessModal
        isOpen={modal === SelfEnrollmentResult.Success}
        texts={enrollmentTexts.successModal}
        onClose={() => {
          closeModal();
          goToSignIn();
        }}
      />
    </StartOverContext>
  );
}
