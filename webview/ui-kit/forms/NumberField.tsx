import type { ClipboardEvent, ComponentProps } from 'react';
import { digitsOf } from '@/ui-kit/format';
import { TextField } from './TextField';
import { typeInto } from './typeInto';

/** Left to the browser, the blanks in "1234 5678" would use up the allowed length and cost the last digits. */
function pasteDigits(event: ClipboardEvent<HTMLInputElement>) {
  event.preventDefault();
  const input = event.currentTarget;
  const { value, maxLength, selectionStart, selectionEnd } = input;
  const start = selectionStart ?? value.length;
  const end = selectionEnd ?? value.length;
  const digits = digitsOf(event.clipboardData.getData('text'));
  const room = maxLength < 0 ? digits.length : maxLength - value.length + end - start;
  if (digits) typeInto(input, digits.slice(0, room), start, end);
}

/** A text field for digits alone, such as an age or a check number. It stores text, so leading zeroes stay. */
export function NumberField({ onInput, ...props }: ComponentProps<typeof TextField>) {
  return (
    <TextField
      inputMode="numeric"
      pattern="[0-9]*"
      autoComplete="off"
      onPaste={pasteDigits}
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
