import type { ComponentProps } from 'react';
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
        const digits = input.value.replace(/\D/g, '');
        if (digits !== input.value) input.value = digits;
        onInput?.(event);
      }}
    />
  );
}
