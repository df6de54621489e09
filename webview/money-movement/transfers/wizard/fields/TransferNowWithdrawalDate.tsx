/*
 * Fetches the send date that belongs to a schedule date and a provider, and shows it after a text
 * that depends on `isRecurring`.
 */
import { formatDisplayDate } from '@/ui-kit/format';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { Text } from '@/ui-kit/text/Text';
import { fetchTransferSendDate } from '../../../services/transferServices';
import { withdrawalDateText } from '../../../texts/transferWizardTexts';

interface TransferNowWithdrawalDateProps {
  scheduleDate: string;
  providerId: string;
  isRecurring?: boolean;
}

/** When the money leaves the account: a slow service takes it before it arrives. */
export function TransferNowWithdrawalDate({ scheduleDate, providerId, isRecurring = false }: TransferNowWithdrawalDateProps) {
  // The hook has to run on each render, so the empty schedule date is handled inside the callback,
  // which then returns it without a request.
  const [date, { isLoading, error }, reload] = useAsync(
    async () => scheduleDate && fetchTransferSendDate(providerId, scheduleDate),
    [scheduleDate, providerId],
  );
  // Has to come before the spinner: without a schedule date no send date arrives, and the spinner
  // would never end.
  if (!scheduleDate) return null;
  if (error) return <FieldLoadFailure onRetry={reload} />;
  if (isLoading || !date) return <CircularProgress size={20} />;
  return (
    <Text tag="p" weight="bold">
      {withdrawalDateText(isRecurring)} {formatDisplayDate(date)}
    </Text>
  );
}
