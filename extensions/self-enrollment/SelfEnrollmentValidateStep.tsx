import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import {
  SelfEnrollmentField,
  SelfEnrollmentStep,
  StepItemType,
  VerificationAccountType,
  type StepItem,
} from '../recovery/steps';

const state = SelfEnrollmentStep.Validate;
const { Input, NumericInput, DateInput, Select } = StepItemType;
const items: StepItem[] = [
  {
    key: SelfEnrollmentField.AccountType,
    type: Select,
    selectItems: Object.values(VerificationAccountType),
    val: VerificationAccountType.Deposit,
  },
  { key: SelfEnrollmentField.AccountNumber, type: Input, inputMode: 'numeric', dynamicMask: true },
  { key: SelfEnrollmentField.FirstName, type: Input, dynamicMask: true },
  { key: SelfEnrollmentField.LastName, type: Input, dynamicMask: true },
  { key: SelfEnrollmentField.LastFiveSsn, type: NumericInput, dynamicMask: true },
  { key: SelfEnrollmentField.DOB, type: DateInput, dynamicMask: true },
  { key: SelfEnrollmentField.Phone, type: NumericInput, inputMode: 'tel', dynamicMask: true },
];

export function SelfEnrollmentValidateStep(props: FlowStepProps) {
  return (
    <AuthStepForm step={{ state, items }} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={6} />
      ))}
    </AuthStepForm>
  );
}
