/*
 * Builds the one-time code step for both recovery flows from the bank's challenge. The challenge
 * type picks the state, and the state picks the texts. One item then describes the code field to
 * the form and to the control alike, so the two cannot disagree on its name or label.
 */
import type { ChallengeEnvelope } from '../host-contract';
import { AuthStepForm, type FlowStepProps } from './AuthStepForm';
import { recoveryText } from './recoveryText';
import { challengeDestination } from './requests';
import { ResendCode } from './ResendCode';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from './steps';
import { StepField } from './StepField';

interface VerifyCodeStepProps extends FlowStepProps {
  stepData: ChallengeEnvelope;
}

/** Asks for the one-time code that was sent. */
export function VerifyCodeStep({ stepData, onCancel, next }: VerifyCodeStepProps) {
  const { MFAForgotPassword, MFAForgotUsername } = RecoveryStep;
  // A missing challenge, or one of another type, falls to the password flow.
  const state = stepData.challenge?.type === MFAForgotUsername ? MFAForgotUsername : MFAForgotPassword;
  const item: StepItem = {
    key: RecoveryField.OTP,
    type: StepItemType.OTPInput,
    labelText: recoveryText(state, RecoveryField.OTP, 'label'),
  };
  return (
    <AuthStepForm
      step={{ state, items: [item] }}
      subTitleParams={{ destination: challengeDestination(stepData) }}
      {...{ stepData, next, onCancel }}
    >
      <StepField item={item} state={state} width={12} />
      <ResendCode stepData={stepData} state={state} />
    </AuthStepForm>
  );
}
