import type { ReactNode } from 'react';
import type { Recipient } from '@/api/money-movement';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { AddRecipientType } from '../../model/enumerations';
import { fetchRecipient } from '../../services/recipientServices';
import { RecipientsUnavailable } from '../home/RecipientsUnavailable';

interface LatestRecipientProps {
  /** As the page shows it. */
  recipient: Recipient;
  recipientContentType?: AddRecipientType;
  children(recipient: Recipient): ReactNode;
}

/**
 * Around a form that shows and saves bank details whole: they may have been changed elsewhere since the page was read,
 * and half of one account with half of another is worse than either.
 */
export function LatestRecipient({ recipient, recipientContentType = AddRecipientType.Payments, children }: LatestRecipientProps) {
  const [latest, { error }, reload] = useAsync(() => fetchRecipient(recipient.id));
  // From where the customer pays is no part of the bank's record.
  if (latest) return children({ ...latest, preferredAccountId: recipient.preferredAccountId });
  return error ? <RecipientsUnavailable error={error} recipientContentType={recipientContentType} onRetry={reload} /> : <ListPlaceholder />;
}
