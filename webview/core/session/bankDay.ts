import { getState } from '@/core/global';
import { getSession } from './selectors';

/** This moment by the bank's clock: the device's may be a week ahead. */
export const getBankNow = (): Date =>
  new Date(Date.now() - (getSession(getState())?.timeDifferenceDuration?.asMilliseconds() ?? 0));

/** The bank's day, "2024-03-05", whatever the device's zone and clock say. */
export function getBankToday(): string {
  const { timezoneOffset = -new Date().getTimezoneOffset() } = getSession(getState()) ?? {};
  return new Date(getBankNow().getTime() + timezoneOffset * 60_000).toISOString().slice(0, 10);
}
