import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { apiDateFormat, uiDateFormat } from '@/core/rest';

dayjs.extend(customParseFormat);

export { apiDateFormat, uiDateFormat };

/** A calendar day in the user's own time zone, or its text in the form "YYYY-MM-DD". */
export type DayValue = Dayjs | Date | string;

export interface DayLimits {
  startDate?: DayValue | null;
  endDate?: DayValue | null;
  isDayBlocked?(day: Dayjs): boolean;
  /** Replaces the test against `startDate` and `endDate`. */
  isOutsideRange?(day: Dayjs, startDate: Dayjs, endDate: Dayjs): boolean;
  /** Stands in for a typed date that cannot be used. */
  fallBackDate?: DayValue | null;
}

const earliest = dayjs().subtract(150, 'year');
const latest = dayjs().add(150, 'year');

/** Strict: 02/30 is no date, not the second of March. */
export function parseDay(text: string, format: string): Dayjs | null {
  const day = dayjs(text, format, true);
  return day.isValid() ? day : null;
}

export function toDay(value: DayValue | null | undefined): Dayjs | null {
  if (!value) return null;
  // The time and zone that a server adds would move the day for users elsewhere.
  if (typeof value === 'string') return parseDay(value.slice(0, 10), apiDateFormat);
  const day = dayjs(value);
  return day.isValid() ? day : null;
}

export const isSameDay = (a: Dayjs | null, b: Dayjs | null) => a?.format(apiDateFormat) === b?.format(apiDateFormat);

export const firstDay = (limits: DayLimits) => (toDay(limits.startDate) ?? earliest).startOf('day');
export const lastDay = (limits: DayLimits) => (toDay(limits.endDate) ?? latest).endOf('day');

export function isSelectable(day: Dayjs, limits: DayLimits): boolean {
  const [start, end] = [firstDay(limits), lastDay(limits)];
  const isOutside = limits.isOutsideRange?.(day, start, end) ?? (day.isBefore(start) || day.isAfter(end));
  return !isOutside && !limits.isDayBlocked?.(day);
}

/** The caller's stand-in for an unusable typed day. No day is ever made up: the form would send what nobody has chosen. */
export function getFallBackDate(limits: DayLimits): Dayjs | null {
  const day = toDay(limits.fallBackDate);
  return day && isSelectable(day, limits) ? day : null;
}
