/*
 * Works out between which days a trip may begin and end, counted from the bank's today rather than
 * the clock of the device. The schema of the travel notice form checks against these ranges.
 */
import dayjs from 'dayjs';
import type { TripNotification } from '@/api/card-accounts';
import { apiDateFormat } from '@/core/rest';
import { getBankToday } from '@/core/session';
import { getTravelNoticeSettings } from './travelNoticeSettings';

/**
 * Both days belong to the range.
 */
interface DateRange {
  earliest: string;
  /** Absent where the bank sets no limit. */
  latest?: string;
}

const addDays = (date: string, days: number | undefined) =>
  days === undefined ? undefined : dayjs(date).add(days, 'day').format(apiDateFormat);

/**
 * A trip that departs today has not started by this rule, nor has one without a status.
 */
export const hasStarted = ({ status, departureDate }: TripNotification): boolean =>
  Boolean(status && departureDate && departureDate < getBankToday());

/** `stored` is the trip as it was before the customer changed it. */
export function getDepartureRange(stored: TripNotification): DateRange {
  // A trip under way keeps its own departure day as the earliest; with today instead, no change to
  // it could pass the check.
  const earliest = hasStarted(stored) ? stored.departureDate! : getBankToday();
  return { earliest, latest: addDays(getBankToday(), getTravelNoticeSettings().maxDaysOut) };
}

export function getReturnRange(departureDate?: string | null): DateRange {
  const { tripLengthMax, maxDaysOut } = getTravelNoticeSettings();
  // With 14 days of length and 30 of notice, a departure on day 5 allows a return from day 5 to
  // 19. One on day -5, or none at all, allows day 0 to 30.
  return departureDate && departureDate >= getBankToday()
    ? { earliest: departureDate, latest: addDays(departureDate, tripLengthMax) }
    : { earliest: getBankToday(), latest: addDays(getBankToday(), maxDaysOut) };
}
