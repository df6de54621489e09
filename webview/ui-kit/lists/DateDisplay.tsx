/*
 * Turns a date into short upper-case lines, month above day, or both in one. 5 January gives JAN
 * over 05, or JAN 05 inline.
 */
import dayjs from 'dayjs';
import { toDay } from '@/ui-kit/forms/calendarDays';
import type { DayValue } from '@/ui-kit/forms/calendarDays';
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';

export interface DateDisplayProps {
  date: DayValue | null | undefined;
  className?: string;
  /** Adds the year unless it is the current one. */
  showYear?: boolean;
  /** "JAN 05" in one line. */
  showInlineMonthDate?: boolean;
  /**
   * For places where the same date is already given to screen readers in words.
   */
  ariaHidden?: boolean;
}

/** A date like a page torn off a calendar. */
export function DateDisplay({ date, className, showYear, showInlineMonthDate, ariaHidden }: DateDisplayProps) {
  // Without a usable day nothing is drawn, not even the empty box.
  const day = toDay(date);
  if (!day) return null;
  // The class name passed here is the hook by which outside styles reach each line.
  const line = (name: string, size: string, text: string) => (
    <Text display="block" weight="light" size={size} className={name}>
      {text}
    </Text>
  );
  return (
    <div className={cx('date-display text-center', className)} aria-hidden={ariaHidden}>
      {showInlineMonthDate ? (
        line('month-day', 'sm', day.format('MMM DD').toUpperCase())
      ) : (
        <>
          {line('month', 'sm', day.format('MMM').toUpperCase())}
          {line('day', 'lg', day.format('DD'))}
        </>
      )}
      {showYear && day.year() !== dayjs().year() && line('year', 'sm', day.format('YYYY'))}
    </div>
  );
}
