import dayjs from 'dayjs';
import { getPageLocale } from '@/core/l10n/translator';
import { apiDateFormat, uiDateFormat } from '@/core/rest/dates';

type ApiDate = string | null | undefined;

/** A calendar date is the same day everywhere, so a time behind it is not read. */
const readApiDate = (date: string) => dayjs(date.slice(0, apiDateFormat.length), apiDateFormat, true);

/** A server date as people read it; a text that is no date comes back unchanged. */
export function displayApiDate(date: ApiDate, format: string = uiDateFormat): string {
  if (!date) return '';
  const day = readApiDate(date);
  return day.isValid() ? day.format(format) : date;
}

/** "JAN 05", and "DEC 31, 2019" for an earlier year. */
export function formatShortDate(date: ApiDate): string | undefined {
  if (!date) return undefined;
  const day = readApiDate(date);
  if (!day.isValid()) return date;
  return day.format(day.year() < dayjs().year() ? 'MMM DD, YYYY' : 'MMM DD').toUpperCase();
}

/** "Tuesday, March 5, 2024 at 10:30 AM EST"; options add members or, as undefined, remove them. */
export function formatLongDateTime(value: Date | string | number, options?: Intl.DateTimeFormatOptions): string {
  // The date library reads a date without a time as a local one, the platform as one in Greenwich.
  return dayjs(value)
    .toDate()
    .toLocaleDateString(getPageLocale(), {
      weekday: 'long',
      year: 'numeric',
      month: 'long',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      timeZoneName: 'short',
      ...options,
    });
}
