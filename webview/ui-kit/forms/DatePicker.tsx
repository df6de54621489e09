/*
 * Pairs a date input with an error line below it that gives the reason a typed date can't be used,
 * held back until the input has been left for the first time.
 */
import { useState } from 'react';
import { afterPress } from './afterPress';
import { DateInput } from './DateInput';
import type { DateInputProps } from './DateInput';
import { FieldError } from './FieldError';
import { fieldMessageId } from './FieldFrame';
import { useDateEntry } from './useDateEntry';

export interface DatePickerProps extends DateInputProps {
  id: string;
}

/** A date typed as MM/DD/YYYY or picked from a calendar. It says itself why a typed one can't be used. */
export function DatePicker(props: DatePickerProps) {
  const { id, valid = true, color, updateOnBlur } = props;
  const [wasLeft, setLeft] = useState(false);
  const entry = useDateEntry({
    ...props,
    updateOnBlur(day) {
      afterPress(() => setLeft(true));
      updateOnBlur?.(day);
    },
  });
  // The flag is never set back, so from the first leaving on, a problem shows as soon as the entry
  // reports it.
  const problem = wasLeft ? entry.problem : undefined;
  return (
    <>
      <DateInput
        {...props}
        entry={entry}
        valid={valid && !problem}
        {...(problem && { 'aria-invalid': true, 'aria-describedby': fieldMessageId(id) })}
      />
      {problem && (
        <FieldError id={fieldMessageId(id)} color={color}>
          {problem}
        </FieldError>
      )}
    </>
  );
}
