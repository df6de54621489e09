import { MoneyMovementApi, type Recipient } from '@/api/money-movement';
import { getBankToday } from '@/core/session';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { RecipientTabs } from '../../../ebills/RecipientTabs';
import { recipientTabsL10n } from '../../../texts/ebillTexts';
import { useTransferDetails } from './TransferDetailsContext';

const { getLatestTransfers, getUpcomingTransfers } = MoneyMovementApi.endpoints;

const linksOf = (id: string) => {
  const query = `destinationId=${encodeURIComponent(id)}&limit=3`;
  return {
    pastTransfers: { href: `${getLatestTransfers.path}?${query}&endDate=${getBankToday()}` },
    upcomingTransfers: { href: `${getUpcomingTransfers.path}?${query}` },
  };
};

/** What the payee was paid and is owed. A payment of what the bill asks for settles it, and no other. */
export function TransferRecipientTabs({ destination }: { destination: Recipient }) {
  const { values, earliestDate, apply, ebill, bills } = useTransferDetails();
  const { amount, recurring } = values;
  if (bills.isLoading) return null;
  // Without its number the bill would stay open after this payment.
  if (bills.hasFailed) return <FieldLoadFailure text={recipientTabsL10n.billFailed} onRetry={bills.reload} />;
  return (
    <RecipientTabs
      key={`${destination.id} ${ebill?.id}`}
      item={{ ebill, amount: Number(amount), earliestScheduleDate: earliestDate, links: linksOf(destination.id) }}
      showEbill={!recurring}
      initialSelected={ebill && 'EBILL'}
      updateItem={(change) => apply({ arrived: 'ebillAmount', destination: destination.id, ...change })}
    />
  );
}
