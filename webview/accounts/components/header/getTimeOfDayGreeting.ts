/*
 * Picks the greeting text for the current time of day. The periods are tried in their declared
 * order and the first match wins; with greetings switched off or no match, the default text is
 * used.
 */
import dayjs from 'dayjs';
import { translate } from '@/core/l10n';
import { getCompanyAttribute, isEnabled } from '@/core/settings';

export const GreetingPeriod = { ONE: 'one', TWO: 'two', THREE: 'three', FOUR: 'four' } as const;
export type GreetingPeriod = (typeof GreetingPeriod)[keyof typeof GreetingPeriod];

/**
 * "5:00" becomes 500 and "12:00" becomes 1200, which keeps the order of the times; an empty time
 * gives NaN.
 */
const toNumber = (time = '') => parseInt(time.replaceAll(':', ''), 10);

/** The setting holds a start and an end, such as "5:00,12:00". */
function isNow(period: GreetingPeriod): boolean {
  const interval = getCompanyAttribute<string>(`settings.personalization.greetings.interval.${period}`);
  const [start, end] = String(interval ?? '').split(',');
  const now = toNumber(dayjs().format('H:mm'));
  // The end is excluded, so 12:00 falls outside "5:00,12:00". A missing setting gives NaN, which
  // fails the comparison.
  return now >= toNumber(start) && now < toNumber(end);
}

export function getTimeOfDayGreeting(): string {
  const period = isEnabled('settings.personalization.greetings.enabled')
    ? Object.values(GreetingPeriod).find(isNow)
    : undefined;
  const name = period ? period.charAt(0).toUpperCase() + period.slice(1) : 'Default';
  return translate(`accounts.greeting.greeting${name}`);
}
