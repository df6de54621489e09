import { host } from '../host-contract';
import { recoveryText } from '../recovery/recoveryText';
import { StepField } from '../recovery/StepField';
import { StepFieldCell } from '../recovery/StepFieldCell';
import { RecoveryField, RecoveryStep, type StepItem, type StepValues } from '../recovery/steps';

const state = RecoveryStep.VerificationForgotUsername;

/** What a customer needs for each of the two ways. */
const ownFields: Record<string, readonly string[]> = {
  [RecoveryField.AccountRadio]: [RecoveryField.AccountType, RecoveryField.AccountNumber],
  [RecoveryField.SSNRadio]: [RecoveryField.SSN],
};
const commonFields: readonly string[] = [RecoveryField.Phone, RecoveryField.DOB];

/** The choice between the two ways to verify, then the fields of the chosen one and those that both need. */
export function VerificationTypeFields({ items }: { items: readonly StepItem[] }) {
  const { values } = host.useFormState<StepValues>();
  const chosen = values[RecoveryField.VerificationType] ?? '';
  const shown = [...(ownFields[chosen] ?? []), ...commonFields];
  return (
    <>
      <StepFieldCell width={8}>
        <host.RadioGroupField
          name={RecoveryField.VerificationType}
          label={recoveryText(state, RecoveryField.VerificationType, 'label')}
          required
          items={Object.keys(ownFields).map((value) => ({ value, label: recoveryText(state, value, 'label') }))}
        />
      </StepFieldCell>
      {items
        .filter(({ key }) => shown.includes(key))
        .map((item) => (
          <StepField key={item.key} item={item} state={state} width={6} />
        ))}
    </>
  );
}
