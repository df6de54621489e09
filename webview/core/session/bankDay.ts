import { getState } from '@/core/global';
import { getSession } from './selectors';

/** This moment by the bank's clock: the device's may be a week ahead. */
export const getBankNow = (): Date =>
  new Date(Date.now() - (getSession(getState())?.timeDifferenceDuration?.asMilliseconds() ?? 0));

/** What the bank's clock shows, whatever the device's zone and clock say. */
function readBankClock(): string {
  const { timezoneOffset = -new Date().getTimezoneOffset() } = getSession(getState()) ?? {};
  return new Date(getBankNow().getTime() + timezoneOffset * 60_000).toISOString();
}

/** The day there, "2024-03-05". */
export const getBankToday = (): string => readBankClock().slice(0, 10);

/** The time there, "14:03". */
export const getBankTime = (): string => readBankClock().slice(11, 16);
