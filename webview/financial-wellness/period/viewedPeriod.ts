import dayjs, { type Dayjs } from 'dayjs';
import { apiDateFormat } from '@/core/rest';
import { getBankToday } from '@/core/session';
import { parseDay } from '@/ui-kit/forms/calendarDays';
import { monthValueFormat, readMonth } from '@/ui-kit/forms/monthFormats';

/** Whole months, from the first day to the last: "2024-04-01" to "2024-05-31". */
export interface ViewedPeriod {
  periodStartDate: string;
  periodEndDate: string;
  /** This month, and no other. */
  isCurrent: boolean;
}

/** The bank's: around the turn of a month the device may be in another one. */
const today = () => dayjs(getBankToday());

export const currentMonth = (): string => today().format(monthValueFormat);

/** The period of two months in the form "05-2024"; of this month where they are none. */
export function periodOfMonths(start: string, end: string): ViewedPeriod {
  const [first, last] = [readMonth(start) ?? today(), readMonth(end) ?? today()];
  return {
    periodStartDate: first.startOf('month').format(apiDateFormat),
    periodEndDate: last.endOf('month').format(apiDateFormat),
    isCurrent: [first, last].every((month) => month.isSame(today(), 'month')),
  };
}

export const thisMonth = (): ViewedPeriod => periodOfMonths(currentMonth(), currentMonth());

/** "2024-05-17" as "05-2024". */
export const monthOfDate = (date?: string): string | undefined =>
  (date && parseDay(date, apiDateFormat)?.format(monthValueFormat)) || undefined;

export const latestRangeMonth = (): Dayjs => today().startOf('month');
export const earliestRangeMonth = (): Dayjs => latestRangeMonth().subtract(24, 'month');

/** No month missing, none after the other, and all within the last two years. */
export function isValidMonthRange(start: string | null, end: string | null): boolean {
  const [first, last] = [start && readMonth(start), end && readMonth(end)];
  if (!first || !last) return false;
  return !first.isBefore(earliestRangeMonth()) && !last.isAfter(latestRangeMonth()) && !first.isAfter(last);
}
