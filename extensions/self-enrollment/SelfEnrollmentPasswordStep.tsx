import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { SelfEnrollmentField, SelfEnrollmentStep, StepItemType, type StepItem } from '../recovery/steps';

const state = SelfEnrollmentStep.Password;
const items: StepItem[] = [
  { key: SelfEnrollmentField.Password, type: StepItemType.Password, masked: true },
  { key: SelfEnrollmentField.PasswordConfirm, type: StepItemType.Input, masked: true, autoComplete: 'new-password' },
];

export function SelfEnrollmentPasswordStep(props: FlowStepProps) {
  return (
    <AuthStepForm step={{ state, items }} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={8} />
      ))}
    </AuthStepForm>
  );
}
