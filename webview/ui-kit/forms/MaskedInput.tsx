import { useState } from 'react';
import type { ChangeEvent, FocusEvent, Ref } from 'react';
import { Input } from './Input';
import type { InputProps } from './Input';
import type { Mask } from './masks';

/** Opens the digit keypad. */
export const numericInputProps = { inputMode: 'numeric', pattern: '[0-9]*' } as const;

export interface MaskOptions<Value> {
  mask: Mask;
  /** The shown text as the value to keep. */
  unmask(text: string): Value;
  /** A value from outside as text; the mask does the rest. */
  toText?(value: Value): string;
  /** What the text becomes when the user leaves. */
  formatOnBlur?(text: string): string;
  numeric?: boolean;
  maskedInputRef?: Ref<HTMLInputElement>;
}

export interface MaskedInputProps<Value>
  extends MaskOptions<Value>, Omit<InputProps, 'value' | 'defaultValue' | 'innerRef' | 'ref'> {
  value?: Value | null;
  /** Called after every change and when the user just left, which the flag tells. */
  onUpdate(value: Value, left: boolean): void;
}

/** An input that shows a formatted text and reports the plain value behind it. */
export function MaskedInput<Value>({
  mask: MaskedElement,
  unmask,
  toText = String,
  formatOnBlur,
  numeric,
  maskedInputRef,
  value,
  onUpdate,
  onChange,
  onBlur,
  ...props
}: MaskedInputProps<Value>) {
  const [text, setText] = useState('');
  const given = value === undefined || value === null || value === '' ? '' : toText(value);
  // Half-typed texts ("12.", "$.") stay as they are: their owner holds the value they stand for.
  const shown = Object.is(unmask(text), unmask(given)) ? text : given;

  const show = (next: string, left: boolean) => {
    setText(next);
    onUpdate(unmask(next), left);
  };

  return (
    <MaskedElement
      block
      {...props}
      {...(numeric && numericInputProps)}
      customInput={Input}
      getInputRef={maskedInputRef}
      value={shown}
      onChange={(event: ChangeEvent<HTMLInputElement>) => {
        show(event.target.value, false);
        onChange?.(event);
      }}
      onBlur={(event: FocusEvent<HTMLInputElement>) => {
        const { value: left } = event.target;
        show(formatOnBlur ? formatOnBlur(left) : left, true);
        onBlur?.(event);
      }}
    />
  );
}
