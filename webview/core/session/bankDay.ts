import { getState } from '@/core/global';
import { getSession } from './selectors';

/** The bank's day, "2024-03-05", whatever the device's zone and clock say. */
export function getBankToday(): string {
  const { timezoneOffset = -new Date().getTimezoneOffset(), timeDifferenceDuration } = getSession(getState()) ?? {};
  const bankTime = Date.now() - (timeDifferenceDuration?.asMilliseconds() ?? 0) + timezoneOffset * 60_000;
  return new Date(bankTime).toISOString().slice(0, 10);
}
