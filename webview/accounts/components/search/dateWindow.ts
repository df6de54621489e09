import dayjs from 'dayjs';
import type { DayValue } from '@/ui-kit/forms/calendarDays';

export interface DateWindow {
  /** The same day two years ago, unless it is given. */
  startDate?: DayValue;
  /** Today, unless it is given. */
  endDate?: DayValue;
}

/** The days that both dates of a period may be chosen from. Their order is the form's to check. */
export const getDateWindow = ({
  startDate = dayjs().subtract(2, 'year').startOf('day'),
  endDate = dayjs().startOf('day'),
}: DateWindow): Required<DateWindow> => ({ startDate, endDate });
