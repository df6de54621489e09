import { useMemo, useState } from 'react';
import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';
import { DayPicker } from 'react-day-picker';
import { firstDay, isSelectable, lastDay, toDay } from './calendarDays';
import type { DayLimits, DayValue } from './calendarDays';
import { CalendarRangeContext, MonthYearHeader } from './MonthYearHeader';
import { useCalendarStyles } from './useCalendarStyles';

export interface CalendarProps extends DayLimits {
  selected: Dayjs | null;
  onPick(day: Dayjs): void;
  /** The month shown while no day is selected. */
  initialVisibleMonth?: DayValue | (() => DayValue | null | undefined) | null;
  numberOfMonths?: number;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  color?: string;
}

const components = { MonthCaption: MonthYearHeader };

/** The first page: the selected day's, the asked one, or the page of the range that is nearest to today. */
function getFirstPage({ selected, initialVisibleMonth, fallBackDate, ...limits }: CalendarProps): Date {
  const asked = typeof initialVisibleMonth === 'function' ? initialVisibleMonth() : initialVisibleMonth;
  const [start, end] = [firstDay(limits), lastDay(limits)];
  const today = dayjs();
  const nearest = today.isBefore(start) ? start : today.isAfter(end) ? end : today;
  return (selected ?? toDay(asked) ?? toDay(fallBackDate) ?? nearest).toDate();
}

export default function Calendar(props: CalendarProps) {
  const { selected, onPick, numberOfMonths = 1, firstDayOfWeek, color } = props;
  const [month, setMonth] = useState(() => getFirstPage(props));
  const classNames = useCalendarStyles(color);
  const start = firstDay(props);
  const end = lastDay(props);
  const [startTime, endTime] = [start.valueOf(), end.valueOf()];
  const range = useMemo(
    () => ({ start: dayjs(startTime), end: dayjs(endTime), numberOfMonths, color }),
    [startTime, endTime, numberOfMonths, color],
  );

  return (
    <CalendarRangeContext value={range}>
      <DayPicker
        mode="single"
        autoFocus
        required
        selected={selected?.toDate()}
        onSelect={(date) => onPick(dayjs(date))}
        month={month}
        onMonthChange={setMonth}
        startMonth={start.toDate()}
        endMonth={end.toDate()}
        disabled={(date) => !isSelectable(dayjs(date), props)}
        numberOfMonths={numberOfMonths}
        weekStartsOn={firstDayOfWeek as 0 | undefined}
        components={components}
        classNames={classNames}
      />
    </CalendarRangeContext>
  );
}
