import { useEffect, useState } from 'react';
import type { Dayjs } from 'dayjs';
import { getFallBackDate, isSameDay, isSelectable, parseDay, toDay, uiDateFormat } from './calendarDays';
import type { DayLimits, DayValue } from './calendarDays';
import { explainUnusableDay } from './explainUnusableDay';

export interface DateEntryOptions extends DayLimits {
  date?: DayValue | null;
  /** Gets every usable day, and nothing while the typed text is none. */
  onDateChange?(day: Dayjs | null): void;
  /** Gets the day that holds once the user has left the text. */
  updateOnBlur?(day: Dayjs | null): void;
  /** An unusable typed date becomes none, whatever could stand in for it. */
  clearInvalidInputOnBlur?: boolean;
}

interface TypedText {
  text: string;
  /** It was left and couldn't be used. It stays, for the user to mend. */
  isLeft: boolean;
}

export type DateEntry = ReturnType<typeof useDateEntry>;

/** The text of a date input between the first key and the day it settles on. */
export function useDateEntry(options: DateEntryOptions) {
  const { date, onDateChange, updateOnBlur, clearInvalidInputOnBlur } = options;
  const held = toDay(date);
  // Nothing while the text is that of the held day.
  const [typed, setTyped] = useState<TypedText | null>(null);
  // Another way to a date was found meanwhile.
  if (typed?.isLeft && held) setTyped(null);

  const readUsable = (text: string) => {
    const day = parseDay(text, uiDateFormat);
    return day && isSelectable(day, options) ? day : null;
  };
  const usable = typed ? readUsable(typed.text) : held;

  useEffect(() => {
    // Another field has moved the limits, and what stands here can be used after all.
    if (typed?.isLeft && usable) onDateChange?.(usable);
  });

  return {
    held,
    text: typed?.text ?? held?.format(uiDateFormat) ?? '',
    /** Why the text can't be used, as long as it can't. */
    problem: typed?.text && !usable ? explainUnusableDay(typed.text, options) : undefined,
    type(text: string) {
      setTyped({ text, isLeft: false });
      onDateChange?.(readUsable(text));
    },
    pick(day: Dayjs) {
      setTyped(null);
      onDateChange?.(day);
    },
    /** Ends the typing; false when the text was no usable date. */
    settle(): boolean {
      const isUnusable = Boolean(typed?.text) && !usable;
      const day = isUnusable && !clearInvalidInputOnBlur ? getFallBackDate(options) : usable;
      setTyped(isUnusable && !day ? { text: typed!.text, isLeft: true } : null);
      if (!isSameDay(day, held)) onDateChange?.(day);
      updateOnBlur?.(day);
      return !isUnusable;
    },
    /** Drops what can't be used. */
    drop: () => setTyped((current) => (current?.isLeft ? null : current)),
  };
}
