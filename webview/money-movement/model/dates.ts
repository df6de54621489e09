import dayjs, { type Dayjs } from 'dayjs';
import { apiDateFormat, uiDateFormat } from '@/core/rest';

export type DateValue = string | Date | Dayjs | null | undefined;

const MILLISECONDS_PER_DAY = 86_400_000;

/** Reads a date in the server's form or in the one that customers see. */
export function parseMoneyMovementDate(date: Exclude<DateValue, null | undefined>): Dayjs {
  if (typeof date !== 'string') return dayjs(date);
  // A time behind the date says nothing about the day.
  return dayjs(date.slice(0, apiDateFormat.length), [apiDateFormat, uiDateFormat], true);
}

function formatAs(format: string, date: DateValue): string {
  if (!date) return '';
  const day = parseMoneyMovementDate(date);
  return day.isValid() ? day.format(format) : String(date);
}

/** "03/05/2024"; a text that is no date comes back unchanged. */
export const formatDisplayDate = (date: DateValue): string => formatAs(uiDateFormat, date);

/** "2024-03-05"; a text that is no date comes back unchanged. */
export const formatApiDate = (date: DateValue): string => formatAs(apiDateFormat, date);

/** The device's day, as the server writes it. */
export const getToday = (): string => formatApiDate(new Date());

export const wholeDays = (milliseconds: number): number => Math.floor(milliseconds / MILLISECONDS_PER_DAY);
export const startedDays = (milliseconds: number): number => Math.ceil(milliseconds / MILLISECONDS_PER_DAY);
