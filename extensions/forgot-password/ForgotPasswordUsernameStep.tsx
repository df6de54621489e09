import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from '../recovery/steps';

const state = RecoveryStep.ForgotPassword;
const item: StepItem = { key: RecoveryField.Username, type: StepItemType.Input, autoComplete: 'username' };

/** Asks nobody yet: the name goes to the bank together with the proof of who asks. */
export function ForgotPasswordUsernameStep(props: FlowStepProps) {
  return (
    <AuthStepForm step={{ state, items: [item] }} preventAPIRequest {...props}>
      <StepField item={item} state={state} width={8} />
    </AuthStepForm>
  );
}
