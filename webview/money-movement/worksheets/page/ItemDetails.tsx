import { dispatch } from '@/core/global';
import { getBankToday } from '@/core/session';
import type { EbillLinks } from '../../ebills/EbillActions';
import type { PaymentActivityLinks } from '../../ebills/PaymentActivityList';
import { RecipientTabs } from '../../ebills/RecipientTabs';
import { getRecipientDisplayName } from '../../model/recipient';
import type { WorksheetItemView } from '../model/worksheetView';
import { WorksheetActions } from '../state/worksheetsSlice';

interface ItemDetailsProps {
  item: WorksheetItemView;
  /** The last and the next payments to the payee, too. */
  showPaymentActivity?: boolean;
}

/** What else there is to know of a payee: payments, and the bill with amounts to choose from. */
export function ItemDetails({ item, showPaymentActivity = true }: ItemDetailsProps) {
  const { ebill, amount = 0, earliestScheduleDate = getBankToday(), destination, expedited, leadDays, deliveryMethod } = item;
  const links = item.links as PaymentActivityLinks & EbillLinks;
  const delivery = deliveryMethod && { scheduleTypes: destination.scheduleTypes, leadDays, method: deliveryMethod };
  const hasActivity = showPaymentActivity && Boolean(links?.upcomingTransfers);
  if (!hasActivity && !delivery && !ebill) return null;
  return (
    <RecipientTabs
      item={{ ebill, amount, earliestScheduleDate, links, delivery, payeeName: getRecipientDisplayName(destination) }}
      showPaymentActivity={hasActivity}
      initialSelected={hasActivity ? 'UPCOMING_PAYMENTS' : undefined}
      updateItem={(change) => {
        dispatch(WorksheetActions.updateItemAmount(item, Number(change.amount)));
        // The day of a faster payment is the bank's.
        if (!expedited && !destination.requireGlobal) dispatch(WorksheetActions.updateItemDate(item, change.scheduleDate));
      }}
    />
  );
}
