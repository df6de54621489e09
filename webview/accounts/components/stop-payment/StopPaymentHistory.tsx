/*
 * Loads the stop payment orders of one account and draws each as an item with a divider. The
 * checks run from failure through waiting and empty to the list, and each later step relies on the
 * earlier ones having returned.
 */
import { Fragment } from 'react';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import type { AccountId } from '../../state/accountRequests';
import { loadStopPaymentHistory } from '../../state/stopPaymentRequests';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { StopPaymentHistoryItem } from './StopPaymentHistoryItem';
import { stopPaymentHistoryL10n as texts } from './stopPaymentTexts';

/** The account's earlier orders, as the bank lists them. */
export function StopPaymentHistory({ accountId }: { accountId: AccountId }) {
  const [stops, { error, isLoading }, reload] = useMoneyAsync(() => loadStopPaymentHistory(accountId), [accountId]);
  if (error) return <LoadFailure text={texts.errorText} error={error} onRetry={reload} />;
  // No data and no loading draws nothing; an empty list is a real answer and gets its own message.
  if (!stops) return isLoading ? <ListPlaceholder /> : null;
  if (stops.length === 0) return <MessagePanel text={texts.empty} />;
  // The confirmation number is the React key, so it has to be unique within the list.
  return stops.map((stop) => (
    <Fragment key={stop.confirmationNumber}>
      <StopPaymentHistoryItem stop={stop} />
      <Divider />
    </Fragment>
  ));
}
