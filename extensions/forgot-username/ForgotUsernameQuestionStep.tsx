/*
 * Asks the recovery question from stepData and sends the token of that reply along in a hidden
 * field. A new token gives a new form, even if the question reads the same.
 */
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from '../recovery/steps';

const state = RecoveryStep.SecurityQuestionForgotUsername;

export function ForgotUsernameQuestionStep(props: FlowStepProps) {
  // Without stepData both stay undefined, and the field has no label text from the bank.
  const { recoveryQuestion, token } = props.stepData ?? {};
  const items: StepItem[] = [
    { key: RecoveryField.UsernameQuestion, type: StepItemType.Input, masked: true, labelText: recoveryQuestion },
    { key: RecoveryField.Token, type: StepItemType.Hidden, val: token },
  ];
  return (
    // An answer belongs to its question.
    <AuthStepForm key={token} step={{ state, items }} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={12} />
      ))}
    </AuthStepForm>
  );
}
