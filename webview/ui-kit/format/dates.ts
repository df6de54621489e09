import dayjs, { type Dayjs } from 'dayjs';
import { getPageLocale } from '@/core/l10n/translator';
import { apiDateFormat, uiDateFormat } from '@/core/rest/dates';

export type DateValue = string | Date | Dayjs | null | undefined;

/** Reads a day in the server's form or in the one that customers see. */
export function parseMoneyMovementDate(date: Exclude<DateValue, null | undefined>): Dayjs {
  if (typeof date !== 'string') return dayjs(date);
  // A calendar date is the same day everywhere, so a time behind it is not read.
  return dayjs(date.slice(0, apiDateFormat.length), [apiDateFormat, uiDateFormat], true);
}

/** "03/05/2024", or in another form; a text that is no date comes back unchanged. */
export function displayApiDate(date: DateValue, format: string = uiDateFormat): string {
  if (!date) return '';
  const day = parseMoneyMovementDate(date);
  return day.isValid() ? day.format(format) : String(date);
}

export const formatDisplayDate = (date: DateValue): string => displayApiDate(date);

/** "2024-03-05"; a text that is no date comes back unchanged. */
export const formatApiDate = (date: DateValue): string => displayApiDate(date, apiDateFormat);

/** "JAN 05", and "DEC 31, 2019" for an earlier year. */
export function formatShortDate(date: string | null | undefined): string | undefined {
  if (!date) return undefined;
  const day = parseMoneyMovementDate(date);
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
