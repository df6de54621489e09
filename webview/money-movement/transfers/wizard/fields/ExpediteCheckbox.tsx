import { useEffect, useEffectEvent } from 'react';
import type { ServerSourceOption } from '@/api/money-movement';
import { followLink } from '@/core/rest';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { findById } from '../../../model/recipient';
import { toSourceOption } from '../../../services/transferServices';
import { getSummaryTexts } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { useTransferDetails } from './TransferDetailsContext';

/** Sends a payment faster, for a fee that the bank is asked for again before it counts. */
export function ExpediteCheckbox() {
  const { getData, setWizardData } = useTransferWizard();
  const { source, values, known, apply } = useTransferDetails();
  const { expedited } = values;
  const sourceId = source?.id;
  const texts = useTransferTexts();

  const refresh = useEffectEvent(async () => {
    const link = source?.links?.providerDetails;
    if (!link) return;
    try {
      const fresh = (await followLink<ServerSourceOption[]>(link)).map(toSourceOption);
      const { sourceAccounts = [] } = getData();
      setWizardData({ sourceAccounts: sourceAccounts.map((account) => findById(fresh, account.id) ?? account) });
      apply({ arrived: 'lists' });
    } catch (error) {
      notifyError({ message: error });
    }
  });
  useEffect(() => {
    if (expedited && sourceId) void refresh();
  }, [expedited, sourceId]);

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
