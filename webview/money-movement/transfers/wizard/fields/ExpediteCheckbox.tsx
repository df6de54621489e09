import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { Text } from '@/ui-kit/text/Text';
import { getSummaryTexts } from '../../../texts/transferWizardTexts';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

/** Sends a payment faster, for a fee. */
export function ExpediteCheckbox() {
  const { source, values, known } = useTransferDetails();
  const { expedited } = values;
  const texts = useTransferTexts();

  const option = source?.expeditedOption;
  if (!option) return null;
  const fee = formatCurrency(option.feeAmount);
  const date = formatDisplayDate(option.earliestDeliveryDate ?? option.earliestScheduleDate);
  // The bank names the arrival of a payment that leaves as soon as it can, not of a saved one that leaves later.
  const isNext = !values.scheduleDate || values.scheduleDate === option.earliestScheduleDate;
  const costs = isNext ? texts.payItFasterFeeDateInfo({ fee, date }) : getSummaryTexts(known.type, 'review').expeditedFee(fee);
  return (
    <>
      <CheckboxField
        name="expedited"
        label={<b>{texts.payItFasterLabel}</b>}
        helperText={expedited ? <Text size="sm">{costs}</Text> : undefined}
        inputProps={{ 'aria-describedby': 'expedited-description' }}
      />
      <VisuallyHiddenText id="expedited-description">{texts.expeditedDescription}</VisuallyHiddenText>
    </>
  );
}
