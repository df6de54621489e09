import { useState } from 'react';
import type { Dayjs } from 'dayjs';
import { getFallBackDate, isSameDay, isSelectable, parseDay, toDay, uiDateFormat } from './calendarDays';
import type { DayLimits, DayValue } from './calendarDays';

export interface DateEntryOptions extends DayLimits {
  date?: DayValue | null;
  /** Gets every usable day, and nothing while the typed text is none. */
  onDateChange?(day: Dayjs | null): void;
  /** Gets the day that holds once the user has left the text. */
  updateOnBlur?(day: Dayjs | null): void;
  /** An unusable typed date becomes none, whatever could stand in for it. */
  clearInvalidInputOnBlur?: boolean;
}

/** The text of a date input between the first key and the day it settles on. */
export function useDateEntry(options: DateEntryOptions) {
  const { date, onDateChange, updateOnBlur, clearInvalidInputOnBlur } = options;
  const held = toDay(date);
  // Nothing while the text is that of the held day.
  const [typed, setTyped] = useState<string | null>(null);

  const readUsable = (text: string) => {
    const day = parseDay(text, uiDateFormat);
    return day && isSelectable(day, options) ? day : null;
  };

  return {
    held,
    text: typed ?? held?.format(uiDateFormat) ?? '',
    type(text: string) {
      setTyped(text);
      onDateChange?.(readUsable(text));
    },
    pick(day: Dayjs) {
      setTyped(null);
      onDateChange?.(day);
    },
    /** Ends the typing; false when the text was no usable date. */
    settle(): boolean {
      const usable = typed === null ? held : readUsable(typed);
      const isUnusable = Boolean(typed) && !usable;
      const day = isUnusable && !clearInvalidInputOnBlur ? getFallBackDate(options) : usable;
      setTyped(null);
      if (!isSameDay(day, held)) onDateChange?.(day);
      updateOnBlur?.(day);
      return !isUnusable;
    },
  };
}
