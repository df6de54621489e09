import type { ComponentProps } from 'react';
import { digitsOf } from '@/ui-kit/format';
import { TextField } from './TextField';

/** A text field for digits alone, such as an age or a check number. It stores text, so leading zeroes stay. */
export function NumberField({ onInput, ...props }: ComponentProps<typeof TextField>) {
  return (
    <TextField
      inputMode="numeric"
      pattern="[0-9]*"
      autoComplete="off"
      {...props}
      // Runs before the form reads the input.
      onInput={(event) => {
        const input = event.currentTarget as HTMLInputElement;
        const { value, selectionStart } = input;
        const digits = digitsOf(value);
        if (digits !== value) {
          const caret = digitsOf(value.slice(0, selectionStart ?? undefined)).length;
          input.value = digits;
          input.setSelectionRange(caret, caret);
        }
        onInput?.(event);
      }}
    />
  );
}
