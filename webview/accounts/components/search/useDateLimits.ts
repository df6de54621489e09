import dayjs from 'dayjs';
import type { DayValue } from '@/ui-kit/forms/calendarDays';
import { useFormState } from '@/ui-kit/forms/formState';

export interface DateWindow {
  /** The same day two years ago, unless it is given. */
  startDate?: DayValue;
  /** Today, unless it is given. */
  endDate?: DayValue;
}

/** The days that two date fields offer, so that the first never comes after the last. */
export function useDateLimits({
  startDate = dayjs().subtract(2, 'year').startOf('day'),
  endDate = dayjs().startOf('day'),
}: DateWindow) {
  const { values } = useFormState<{ startDate?: string | null; endDate?: string | null }>();
  return {
    start: { startDate, endDate: values.endDate || endDate },
    end: { startDate: values.startDate || startDate, endDate },
  };
}
