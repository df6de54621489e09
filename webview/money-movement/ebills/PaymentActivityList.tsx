/*
 * Reads one payee's transfers and draws a row for each, with past choosing between those already
 * made and those to come. The row and link types are derived from fetchRecipientTransfers, so a
 * change to that service shows up here as a type error. RecipientTabs keys the list by the open
 * tab, which mounts it afresh, with state of its own, when the customer switches between the two.
 */
import { formatCurrency } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { EllipsisText } from '@/ui-kit/lists/EllipsisText';
import { SummaryListItem } from '@/ui-kit/lists/SummaryListItem';
import { SummaryListItemSkeleton } from '@/ui-kit/lists/SummaryListItemSkeleton';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { SummaryList } from '@/ui-kit/widgets/SummaryList';
import { fetchRecipientTransfers } from '../services/transferServices';
import { recipientTabsL10n as texts } from '../texts/ebillTexts';
import { transfersL10n } from '../texts/transferListTexts';
import { PaymentState } from '../transfers/PaymentState';

type RecipientTransfer = Awaited<ReturnType<typeof fetchRecipientTransfers>>[number];

export type PaymentActivityLinks = Parameters<typeof fetchRecipientTransfers>[0]['links'];

/**
 * Date and status may be missing: their places then stay empty, instead of a date or state being
 * formatted from nothing.
 */
function PaymentActivityRow({ date, destination, source, amount, status }: RecipientTransfer) {
  return (
    <SummaryListItem
      leftText={date && <DateDisplay date={date} showYear />}
      centerText={<EllipsisText>{destination}</EllipsisText>}
      centerSubtext={`${transfersL10n.transferFromLabel}: ${source}`}
      rightText={formatCurrency(amount)}
      rightSubtext={status && <PaymentState status={status} text={transfersL10n.status(status)} />}
    />
  );
}

/** The latest payments to a payee, or the next ones. */
export function PaymentActivityList({ links, past }: { links: PaymentActivityLinks; past: boolean }) {
  const [payments, { error }, reload] = useMoneyAsync(() => fetchRecipientTransfers({ links }, past));
  if (error !== undefined) return <LoadFailure text={texts.failed} onRetry={reload} />;
  // An empty array is truthy, so this catches only payments that have not arrived; a payee without
  // any goes on to the text below.
  if (!payments) return <SummaryListItemSkeleton />;
  if (payments.length === 0) {
    return (
      <Text display="block" className="text-center">
        {texts.noPayments}
      </Text>
    );
  }
  return (
    <SummaryList>
      {payments.map((payment) => (
        <PaymentActivityRow key={payment.id} {...payment} />
      ))}
    </SummaryList>
  );
}
