/*
 * Shows one travel notice with its places and dates, and with the buttons to change or delete it.
 * Changing is left to the drawer, which gets the same card and refetch function as this row.
 * Deleting happens here once the customer has confirmed it. The row keeps no copy of the trip:
 * after either action the cards are read again, and the new list decides whether the row remains.
 */
import { TripNotificationStatus, type CardControlsMeta, type TripNotification } from '@/api/card-accounts';
import { isMissing, writeFailureMessage } from '@/core/rest';
import { formatDisplayDate } from '@/ui-kit/format';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { cardControlsService } from '../cardControlsService';
import { cardControlsTexts as texts } from '../cardControlsTexts';
import { CardRow } from '../CardRow';
import { TravelNoticeDrawer, type TravelNoticeProps } from './TravelNoticeDrawer';
import type { TripStop } from './travelNoticeValues';

export interface TravelNoticeRowProps extends TravelNoticeProps {
  trip: TripNotification;
  metaData: CardControlsMeta;
  nameOf(stop: TripStop): string;
}

/**
 * What is left in `notice` is just what the drawer needs as well, so it can be passed on whole.
 */
export function TravelNoticeRow({ trip, metaData, nameOf, ...notice }: TravelNoticeRowProps) {
  const { card, refetchCardAccounts } = notice;
  const { tripRefId = '', name, status, stops = [], departureDate, returnDate } = trip;
  // Both buttons point to this id with `aria-describedby`, which tells apart the equal buttons of
  // several rows.
  const id = `trip-${tripRefId}`;
  // Stops for which no name is found are dropped, so they leave no stray commas.
  const places = stops.map(nameOf).filter(Boolean).join(', ');
  const dates = [departureDate, returnDate].map((date) => formatDisplayDate(date)).join(' - ');

  const remove = async () => {
    try {
      await cardControlsService.deleteTripNotification(card.id, tripRefId);
    } catch (error) {
      // Deleted on another device already: that is what was wanted.
      if (!isMissing(error)) {
        // Only other failures get here. The return below keeps them from reaching the success
        // message, while a notice that was already missing goes on to it.
        notifyError({ message: writeFailureMessage(error, texts.place) });
        // It may be gone all the same.
        void refetchCardAccounts();
        return;
      }
    }
    notifySuccess({ message: texts.travelNoticeDeleteSuccess });
    void refetchCardAccounts();
  };

  // A past trip can't be changed but can still be deleted. Each button also needs its own
  // permission from `metaData`.
  return (
    <div className="travel-notice">
      <CardRow id={id} signerName={name} details={[places, dates].filter(Boolean).join(' · ')}>
        {status !== TripNotificationStatus.Past && metaData.editTripNotificationEnabled && (
          <TravelNoticeDrawer {...notice} trip={trip} aria-describedby={id}>
            {texts.travelNoticeListEdit}
          </TravelNoticeDrawer>
        )}
        {metaData.deleteTripNotificationEnabled && (
          <AskingButton
            danger
            text
            className="trip-delete-button"
            aria-describedby={id}
            question={{
              title: texts.travelNoticeDeleteModalTitle,
              text: texts.travelNoticeDeleteModalText,
              confirm: texts.travelNoticeDeleteModalConfirm,
              cancel: texts.travelNoticeDeleteModalCancel,
            }}
            onConfirm={remove}
          >
            {texts.travelNoticeListDelete}
          </AskingButton>
        )}
      </CardRow>
    </div>
  );
}
