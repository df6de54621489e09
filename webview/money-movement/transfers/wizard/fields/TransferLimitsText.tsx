/*
 * Shows one line on the limits between the chosen accounts. `TransferLimitsText` waits until both
 * accounts and the method are known, then `Limits` loads the limit and `describeLimit` words it.
 */
import type { TransferLimit, TransferLimitsQuery } from '@/api/money-movement';
import { formatCurrency } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { notifyError } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { fetchTransferLimits } from '../../../services/transferServices';
import { transferCreateL10n } from '../../../texts/transferFormTexts';
import { useTransferDetails } from './TransferDetailsContext';

const { limits } = transferCreateL10n;

function describeLimit({ amount, period, count }: TransferLimit): string | undefined {
  if (!period) return undefined;
  // Amount and count are each optional: both give the combined text, one alone gives its own text,
  // and neither gives undefined, so no line is drawn.
  const dollars = amount ? formatCurrency(amount) : undefined;
  if (count && dollars) return limits.combined({ amount: dollars, count, period });
  if (count) return limits.count({ count, period });
  return dollars && limits.amount({ amount: dollars, period });
}

function Limits(query: TransferLimitsQuery) {
  const { sourceId, transferMethod, destinationId } = query;
  // The query object is a new one on each render, so its three parts are watched instead.
  const [limit, { isLoading }] = useMoneyAsync(() => fetchTransferLimits(query), {
    watchers: [sourceId, transferMethod, destinationId],
    onError: (error) => notifyError({ message: error }),
  });
  // Nothing is shown during a load, so a limit of the former pair can't stand beside the new
  // choice.
  const text = limit && !isLoading && describeLimit(limit);
  return text ? (
    <Text tag="p" size="sm" className="transfer-limits">
      {text}
    </Text>
  ) : null;
}

/** How much may go from that account to that one. */
export function TransferLimitsText() {
  const { source, destination, method } = useTransferDetails();
  // A hook can't be called conditionally, so the check stands here and `Limits` mounts only with a
  // complete query.
  if (!source || !destination || !method) return null;
  return <Limits sourceId={source.id} transferMethod={method} destinationId={destination.id} />;
}
