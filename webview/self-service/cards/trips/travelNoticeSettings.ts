/*
 * Reads the bank's limits for travel notices from the company attributes and tells whether a card
 * can take another trip. A limit that is not set stays `undefined`, so each caller decides what
 * its absence means.
 */
import { TripNotificationStatus, type TripNotification } from '@/api/card-accounts';
import { getCompanyAttribute } from '@/core/settings';

/** A limit that the bank has not set is absent. */
function readLimit(name: string): number | undefined {
  const value = getCompanyAttribute<unknown>(`accounts.cardControls.restful.${name}`);
  // Only `undefined` and an empty text count as not set; a limit of 0 stays 0.
  return value === undefined || value === '' ? undefined : Number(value);
}

export const getTravelNoticeSettings = () => ({
  numOfStops: readLimit('trip.destination.limit'),
  tripLengthMin: readLimit('trip.length.minimum'),
  tripLengthMax: readLimit('trip.length.maximum.days'),
  maxDaysOut: readLimit('trip.advanced.notice.days'),
  maxTrips: readLimit('card.trip.limit'),
});

/** Trips that are over don't count. */
export function hasRoomForTrip(trips: TripNotification[] = []): boolean {
  const { maxTrips = Infinity } = getTravelNoticeSettings();
  // With a limit of 3, two open trips leave room and three do not.
  return trips.filter(({ status }) => status !== TripNotificationStatus.Past).length < maxTrips;
}
