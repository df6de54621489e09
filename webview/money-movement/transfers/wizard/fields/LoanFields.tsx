/*
 * Offers what a loan adds to a transfer: paying a single part of it, or the minimum that is due.
 * Both fields read the destination from the transfer details and render nothing where it lacks the
 * flags or figures they need, so they also cope with a destination that is still undefined.
 */
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Text } from '@/ui-kit/text/Text';
import { ApplyToOnlyOption } from '../../../model/transferValues';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

const { EscrowOnly, InterestOnly, PrincipalOnly } = ApplyToOnlyOption;

/** Which part of the chosen loan is paid. */
export function ApplyToOnlyField() {
  const { destination, values } = useTransferDetails();
  const texts = useTransferTexts();
  const { escrowOnlyEnabled, interestOnlyEnabled, principalOnlyEnabled } = destination ?? {};
  // Keeps the parts whose flag is set, in the order written here. With escrow and principal
  // enabled but not interest, two options remain.
  const targets = [
    { value: EscrowOnly, className: 'escrow-only-information', isOffered: escrowOnlyEnabled, label: transferCreateL10n.escrowOnlyPlaceholder, note: texts.escrowOnlyInformation },
    { value: InterestOnly, className: 'interest-only-information', isOffered: interestOnlyEnabled, label: transferCreateL10n.interestOnlyPlaceholder, note: texts.interestOnlyInformation },
    { value: PrincipalOnly, className: 'principal-only-information', isOffered: principalOnlyEnabled, label: transferCreateL10n.principalOnlyPlaceholder, note: texts.principalOnlyInformation },
  ].filter(({ isOffered }) => isOffered);
  if (!targets.length) return null;
  // Undefined while nothing is chosen, or where the chosen part is not among those offered; the
  // note below the field then drops out.
  const chosen = targets.find(({ value }) => value === values.applyToOnly);
  return (
    <SelectField
      name="applyToOnly"
      label={transferCreateL10n.applyTo}
      placeholder={transferCreateL10n.applyToPlaceholder}
      options={targets}
      fieldValue="value"
      optionLabel="label"
      allowClear
      helperText={
        chosen && (
          <Text size="sm" className={chosen.className}>
            {chosen.note}
          </Text>
        )
      }
    />
  );
}

/**
 * The label names both the amount and the date, so one without the other shows no checkbox. A
 * minimum of 0 counts as nothing due.
 */
export function MinimumPaymentDueField() {
  const { minimumPaymentDue, paymentDueDate } = useTransferDetails().destination ?? {};
  if (!minimumPaymentDue || !paymentDueDate) return null;
  const label = transferCreateL10n.minimumPaymentDuePlaceholder(
    formatCurrency(minimumPaymentDue),
    formatDisplayDate(paymentDueDate),
  );
  return <CheckboxField name="minimumPaymentDue" label={label} />;
}
