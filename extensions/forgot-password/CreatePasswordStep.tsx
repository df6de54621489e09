/*
 * Asks for the new password and its confirmation. The form and the fields are fed from one list,
 * so both know the same items.
 */
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from '../recovery/steps';

const state = RecoveryStep.CreatePassword;
/**
 * Drawn in this order. The list stands outside the component, so every render hands the form the
 * same array.
 */
const items: StepItem[] = [
  { key: RecoveryField.Password, type: StepItemType.Password, masked: true },
  { key: RecoveryField.ConfirmPassword, type: StepItemType.Input, masked: true, autoComplete: 'new-password' },
];

export function CreatePasswordStep(props: FlowStepProps) {
  return (
    <AuthStepForm step={{ state, items }} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={8} />
      ))}
    </AuthStepForm>
  );
}
