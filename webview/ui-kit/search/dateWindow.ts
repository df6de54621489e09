import dayjs from 'dayjs';
import { getBankToday } from '@/core/session';
import type { DayValue } from '@/ui-kit/forms/calendarDays';

export interface DateWindow {
  /** The same day two years ago, unless it is given. */
  startDate?: DayValue;
  /** The bank's today, unless it is given. */
  endDate?: DayValue;
}

/** The days that both dates of a period may be chosen from. Their order is the form's to check. */
export function getDateWindow({ startDate, endDate }: DateWindow): Required<DateWindow> {
  const today = dayjs(getBankToday());
  return { startDate: startDate ?? today.subtract(2, 'year'), endDate: endDate ?? today };
}
