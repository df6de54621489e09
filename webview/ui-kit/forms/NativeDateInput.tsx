/*
 * Wraps an `Input` of type `date` and converts between its text and the days that `DateInput`
 * callers use. The day shown comes from `props.date`; input goes out through `onDateChange` and is
 * not stored here.
 */
import { useComponentStyles, styleClass, cx } from '@/ui-kit/style';
import { apiDateFormat, firstDay, isSelectable, lastDay, toDay } from './calendarDays';
import type { DateInputProps } from './DateInput';
import { Input } from './Input';

/** The date picker of the phone itself, with the props of `DateInput`. */
export function NativeDateInput(props: DateInputProps) {
  const { id, name, disabled, required, valid, color, inputClassName, onDateChange, updateOnBlur } = props;
  const { textColor } = useComponentStyles('input', { color });
  // Without a day the input gets the empty text, which keeps it controlled.
  const held = toDay(props.date);
  const indicator = styleClass({ '&::-webkit-calendar-picker-indicator': { color: textColor } });
  return (
    <Input
      {...{ id, name, disabled, required, valid, color }}
      aria-describedby={props['aria-describedby']}
      aria-invalid={props['aria-invalid']}
      aria-label={props['aria-label']}
      block
      type="date"
      className={cx(indicator, inputClassName)}
      min={firstDay(props).format(apiDateFormat)}
      max={lastDay(props).format(apiDateFormat)}
      value={held?.format(apiDateFormat) ?? ''}
      onChange={(event) => {
        const day = toDay(event.target.value);
        // `min` and `max` describe only a span, so `isSelectable` checks the day itself. Empty
        // text and a day that may not be chosen are both reported as null.
        onDateChange?.(day && isSelectable(day, props) ? day : null);
      }}
      onBlur={(event) => updateOnBlur?.(event.target.value ? held : null)}
    />
  );
}
