import { getPageLocale } from '@/core/l10n';

/** "3:05 PM EST", "Dec 22, 2026" and "Dec 22, 2026, 3:05 PM EST". */
export const CryptoDateFormat = { TimeZone: 'time', DateComma: 'date', DateTimeZoneComma: 'dateTime' } as const;
export type CryptoDateFormat = (typeof CryptoDateFormat)[keyof typeof CryptoDateFormat];

const time: Intl.DateTimeFormatOptions = { hour: 'numeric', minute: '2-digit', timeZoneName: 'short' };
const date: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'short', day: 'numeric' };
const formats: Record<CryptoDateFormat, Intl.DateTimeFormatOptions> = { time, date, dateTime: { ...date, ...time } };

/** A moment of the server's, in the customer's own time zone; a text that is none comes back unchanged. */
export function formatMoment(moment: string, format: CryptoDateFormat): string {
  const value = new Date(moment);
  if (Number.isNaN(value.getTime())) return moment;
  return new Intl.DateTimeFormat(getPageLocale(), formats[format]).format(value);
}
