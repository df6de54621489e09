/*
 * Asks for the user name, first and last name, SSN digits and date of birth in one form, with the
 * user name from stepData filled in.
 */
import { useState } from 'react';
import { AuthStepForm, type FlowStepProps } from '../recovery/AuthStepForm';
import { StepField } from '../recovery/StepField';
import { RecoveryField, RecoveryStep, StepItemType, type StepItem } from '../recovery/steps';

const state = RecoveryStep.VerificationForgotPassword;

/**
 * Without a user name the first field has no preset value.
 */
const itemsFor = (userName?: string): StepItem[] => [
  { key: RecoveryField.Username, type: StepItemType.Input, dynamicMask: true, val: userName },
  { key: RecoveryField.FirstName, type: StepItemType.Input, dynamicMask: true },
  { key: RecoveryField.LastName, type: StepItemType.Input, dynamicMask: true },
  { key: RecoveryField.LastFiveSsn, type: StepItemType.NumericInput, dynamicMask: true },
  { key: RecoveryField.DOB, type: StepItemType.DateInput, dynamicMask: true },
];

export function ForgotPasswordVerificationStep(props: FlowStepProps) {
  // Built once, on mount. After a refusal turnAfter hands in the reply as stepData, which need not
  // hold the user name; the list keeps the one it began with.
  const [items] = useState(() => itemsFor(props.stepData?.[RecoveryField.Username]));
  return (
    <AuthStepForm step={{ state, items }} {...props}>
      {items.map((item) => (
        <StepField key={item.key} item={item} state={state} width={item.key === RecoveryField.Username ? 12 : 6} />
      ))}
    </AuthStepForm>
  );
}
