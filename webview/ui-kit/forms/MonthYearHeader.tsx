/*
 * Draws the caption of a calendar page as two selects and turns a choice into a `goToMonth` call.
 * The selectable range reaches it through `CalendarRangeContext`, because the calendar library
 * renders the caption and passes only its own props. `monthsOf` supplies both the month options
 * and the check whether a month survives a change of year.
 */
import { createContext, useContext } from 'react';
import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { useDayPicker } from 'react-day-picker';
import type { MonthCaptionProps } from 'react-day-picker';
import { styleClass } from '@/ui-kit/style';
import { datePickerTexts } from './datePickerTexts';
import { NativeSelect } from './NativeSelect';

export interface CalendarRange {
  start: Dayjs;
  end: Dayjs;
  /**
   * Above 1, the month select offers all twelve months and a change of year keeps the month, even
   * outside the range.
   */
  numberOfMonths: number;
  color?: string;
}

/**
 * The default, used without a provider, allows only the current month, as it was when the module
 * loaded.
 */
export const CalendarRangeContext = createContext<CalendarRange>({ start: dayjs(), end: dayjs(), numberOfMonths: 1 });

const headerClass = styleClass({
  display: 'flex',
  // With large text one below the other.
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: '0.5rem',
  // Leaves room for the arrows at both ends.
  margin: '0 44px 0.5rem',
  '& .month-select': { flex: '1 1 6.5rem', minWidth: 0 },
  '& .year-select': { flex: '0 1 4.75rem' },
  // "September" fits on the smallest phone.
  '& select': { paddingLeft: '0.5rem', paddingRight: '1.75rem' },
  '& .dropdown-controls': { right: '0.25rem' },
});

/**
 * Both ends are included: `numbers(2, 4)` gives 2, 3 and 4.
 */
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
/**
 * Months count from 0, as in `Date`. Day 1 exists in every month, so no name can slip into the
 * next one.
 */
const monthName = (month: number) => dayjs(new Date(2000, month, 1)).format('MMMM');

/** The months of the range that lie in a year. */
function monthsOf(year: number, { start, end }: CalendarRange): number[] {
  if (year < start.year() || year > end.year()) return [];
  // Only the first and last year are cut short. For March 2023 to February 2025, 2023 gives 2 to
  // 11, 2024 gives 0 to 11 and 2025 gives 0 and 1.
  return numbers(year === start.year() ? start.month() : 0, year === end.year() ? end.month() : 11);
}

/** Month and year of a calendar page, as selects that lead to any other page. */
export function MonthYearHeader({ calendarMonth, displayIndex }: MonthCaptionProps) {
  const range = useContext(CalendarRangeContext);
  const { goToMonth } = useDayPicker();
  const month = calendarMonth.date.getMonth();
  const year = calendarMonth.date.getFullYear();
  const inRange = monthsOf(year, range);
  // A page outside the range has no months of its own, so the full list keeps its month
  // displayable.
  const showsAllMonths = range.numberOfMonths > 1 || inRange.length === 0;

  // `goToMonth` sets the first page, so a later page subtracts its position. January 2025 chosen
  // on the second page gives month -1, which `Date` turns into December 2024, and January lands on
  // the second page.
  const show = (nextYear: number, nextMonth: number) => goToMonth(new Date(nextYear, nextMonth - displayIndex, 1));
  const chooseYear = (nextYear: number) => {
    const months = monthsOf(nextYear, range);
    const keepsMonth = range.numberOfMonths > 1 || months.includes(month);
    // A month the new year lacks gives way to that year's first one: from July 2024 to a 2025 that
    // ends in February, the calendar goes to January.
    show(nextYear, keepsMonth ? month : (months[0] ?? month));
  };

  return (
    <div className={headerClass}>
      <div className="month-select">
        <NativeSelect
          hideLabel
          label={datePickerTexts.monthSelectionLabel()}
          options={showsAllMonths ? numbers(0, 11) : inRange}
          optionLabel={monthName}
          fieldValue={String}
          value={month}
          color={range.color}
          onChange={(next) => typeof next === 'number' && show(year, next)}
        />
      </div>
      <div className="year-select">
        <NativeSelect
          hideLabel
          label={datePickerTexts.yearSelectionLabel()}
          options={numbers(range.start.year(), range.end.year())}
          fieldValue={String}
          value={year}
          color={range.color}
          onChange={(next) => typeof next === 'number' && chooseYear(next)}
        />
      </div>
    </div>
  );
}
