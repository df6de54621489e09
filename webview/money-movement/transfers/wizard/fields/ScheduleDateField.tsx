import { TransferMethod } from '@/api/money-movement-values';
import { isFieldEditDisabled } from '../../../state/providerProps';
import { useTransferTexts } from '../host/useTransferTexts';
import { TransferDateField } from './TransferDateField';
import { useTransferDetails } from './TransferDetailsContext';

export function ScheduleDateField() {
  const texts = useTransferTexts();
  const { values, method, earliestDate } = useTransferDetails();
  const { id, expedited, recurring, amount } = values;
  const isLocked = id && method && isFieldEditDisabled(method, 'transfer', 'scheduleDate', recurring);
  // How early it can go depends on how much it is.
  const needsAmount = method === TransferMethod.TransferNow && !amount;
  return (
    <TransferDateField
      name="scheduleDate"
      label={texts.dateLabel}
      required
      transferMethod={method}
      startDate={earliestDate}
      disabled={!method || expedited || Boolean(isLocked) || needsAmount}
    />
  );
}
