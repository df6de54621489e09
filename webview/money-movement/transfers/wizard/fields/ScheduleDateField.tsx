import { TransferMethod } from '@/api/money-movement-values';
import { getBankToday } from '@/core/session';
import { formatDisplayDate } from '@/ui-kit/format';
import { isDateLocked } from '../../../model/cutoff';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferDateField } from './TransferDateField';
import { useTransferDetails } from './TransferDetailsContext';

/** Where the form itself has moved the date, the customer has to hear of it. */
function useMovedNotice(): string | undefined {
  const { wantedDate = '' } = useTransferWizard().data;
  const { values, earliestDate } = useTransferDetails();
  const { id, scheduleDate, dueDate } = values;
  const isMoved = Boolean(wantedDate) && wantedDate < earliestDate && scheduleDate === earliestDate;
  // The form says already that such a bill is past due.
  if (!isMoved || (dueDate && dueDate < getBankToday())) return undefined;
  const from = formatDisplayDate(wantedDate);
  return id ? transferCreateL10n.movedByChange(from, formatDisplayDate(scheduleDate)) : transferCreateL10n.movedDate(from);
}

export function ScheduleDateField() {
  const texts = useTransferTexts();
  const { values, method, earliestDate } = useTransferDetails();
  const { expedited, amount } = values;
  // How early it can go depends on how much it is.
  const needsAmount = method === TransferMethod.TransferNow && !amount;
  return (
    <TransferDateField
      name="scheduleDate"
      label={texts.dateLabel}
      required
      transferMethod={method}
      startDate={earliestDate}
      helperText={useMovedNotice()}
      disabled={!method || expedited || isDateLocked(values, method) || needsAmount}
    />
  );
}
