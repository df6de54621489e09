/*
 * Asks the recovery question, with the question itself as the label of a single masked field. The
 * item is built on each render, so the label follows stepData.
 */
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { challengeDestination } from '../recovery/requests';
import { StepField } from '../recovery/StepField';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from '../recovery/steps';

const state = RecoveryStep.SecurityQuestionForgotPassword;

export function ForgotPasswordQuestionStep(props: FlowStepProps) {
  // Serves as label and as key: a new question brings an empty form, while the same question again
  // keeps the mounted one.
  const question = challengeDestination(props.stepData);
  const item: StepItem = { key: RecoveryField.Question, type: StepItemType.Input, masked: true, labelText: question };
  return (
    // An answer belongs to its question.
    <AuthStepForm key={question} step={{ state, items: [item] }} {...props}>
      <StepField item={item} state={state} width={12} />
    </AuthStepForm>
  );
}
