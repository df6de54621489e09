/*
 * Offers the ways to prove who asks for the user name. One fixed list goes both to the form and to
 * VerificationTypeFields, which takes the place of the plain row of fields in the other steps.
 */
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { RecoveryField, RecoveryStep, StepItemType, VerificationAccountType, type StepItem } from '../recovery/steps';
import { VerificationTypeFields } from './VerificationTypeFields';

/**
 * The form starts with the account as the way to verify and Deposit as its type. The SSN takes at
 * most 9 digits; the account number has no such limit here.
 */
const items: StepItem[] = [
  { key: RecoveryField.VerificationType, type: StepItemType.Radio, val: RecoveryField.AccountRadio },
  {
    key: RecoveryField.AccountType,
    type: StepItemType.Select,
    selectItems: Object.values(VerificationAccountType),
    val: VerificationAccountType.Deposit,
  },
  { key: RecoveryField.AccountNumber, type: StepItemType.NumericInput, dynamicMask: true },
  { key: RecoveryField.SSN, type: StepItemType.NumericInput, dynamicMask: true, maxLength: 9 },
  { key: RecoveryField.Phone, type: StepItemType.NumericInput, dynamicMask: true },
  { key: RecoveryField.DOB, type: StepItemType.DateInput, dynamicMask: true },
];

export function ForgotUsernameVerificationStep(props: FlowStepProps) {
  return (
    <AuthStepForm step={{ state: RecoveryStep.VerificationForgotUsername, items }} {...props}>
      <VerificationTypeFields items={items} />
    </AuthStepForm>
  );
}
