import { useEffect, useState } from 'react';
import { dismissErrors } from '../recovery/dismissErrors';
import { enrollmentTexts } from '../recovery/recoveryText';
import { RecoveryStepsFrame } from '../recovery/RecoveryStepsFrame';
import { isInApp, ReturnToLogin } from '../recovery/ReturnToLogin';
import type { StepState } from '../recovery/steps';
import { SuccessModal } from '../recovery/SuccessModal';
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

  return (
    <>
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
    </>
  );
}
