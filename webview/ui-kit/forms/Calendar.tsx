import { useState } from 'react';
import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';
import { DayPicker } from 'react-day-picker';
import { getBankToday } from '@/core/session';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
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

// The number that shows is a word of the name, as those who speak their commands expect.
const labels = { labelDayButton: (date: Date) => dayjs(date).format('dddd, MMMM D, YYYY') };

/** The first page: the selected day's, the asked one, or the page of the range that is nearest to today. */
function getFirstPage({ selected, initialVisibleMonth, fallBackDate, ...limits }: CalendarProps): Date {
  const asked = typeof initialVisibleMonth === 'function' ? initialVisibleMonth() : initialVisibleMonth;
  const [start, end] = [firstDay(limits), lastDay(limits)];
  const today = dayjs(getBankToday());
  const nearest = today.isBefore(start) ? start : today.isAfter(end) ? end : today;
  return (selected ?? toDay(asked) ?? toDay(fallBackDate) ?? nearest).toDate();
}

export default function Calendar(props: CalendarProps) {
  const { selected, onPick, numberOfMonths = 1, firstDayOfWeek, color } = props;
  const [month, setMonth] = useState(() => getFirstPage(props));
  const [turnedTo, setTurnedTo] = useState('');
  const turn = (page: Date) => setTurnedTo(dayjs(page).format('MMMM YYYY'));
  const classNames = useCalendarStyles(color);
  const start = firstDay(props);
  const end = lastDay(props);

  return (
    <CalendarRangeContext value={{ start, end, numberOfMonths, color }}>
      {/* The focus stays on the arrow that was pressed. */}
      <VisuallyHiddenText aria-live="polite">{turnedTo}</VisuallyHiddenText>
      <DayPicker
        mode="single"
        // The user has just opened it, and moves through it by the arrow keys.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
        required
        today={dayjs(getBankToday()).toDate()}
        selected={selected?.toDate()}
        onSelect={(date) => onPick(dayjs(date))}
        month={month}
        onMonthChange={setMonth}
        onPrevClick={turn}
        onNextClick={turn}
        startMonth={start.toDate()}
        endMonth={end.toDate()}
        disabled={(date) => !isSelectable(dayjs(date), props)}
        numberOfMonths={numberOfMonths}
        weekStartsOn={firstDayOfWeek as 0 | undefined}
        components={components}
        labels={labels}
        classNames={classNames}
        // Side by side where the screen has room, however narrow the field is.
        style={numberOfMonths > 1 ? { width: `${numberOfMonths * 20}rem`, maxWidth: '100%' } : undefined}
      />
    </CalendarRangeContext>
  );
}
