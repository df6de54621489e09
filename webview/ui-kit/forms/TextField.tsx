/*
 * Binds the kit's one-line `Input` to a string of the form, inside a `FieldFrame` with its label
 * and help text. Each event reaches the form's field first and the caller's handler second. Spaces
 * are trimmed on Enter as well as on leaving, since both can be the last event before the value is
 * used.
 */
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { controlProps, FieldFrame, fieldMessageId } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { Input } from './Input';
import type { InputProps } from './Input';
import { useTrimming } from './useTrimming';

/**
 * `valid` and `value` are left out because the form supplies them.
 */
export interface TextFieldProps extends FieldProps, Omit<InputProps, keyof FieldProps | 'valid' | 'value'> {}

function BoundTextField({ field, ...props }: TextFieldProps & BoundProps<string>) {
  const { name, label, className, inputClassName, required, helperText, infoTooltipProps, color, ...inputProps } = props;
  // Label, input and message are tied together by this id. Where two forms on a page have a field
  // of the same name, each needs an `id` of its own.
  const { id = name, placeholder, onChange, onKeyDown, onBlur } = inputProps;
  // An Enter that only confirms text in an input method editor does not trim, hence the check of
  // `isComposing` below.
  const trim = useTrimming(field, inputProps);
  return (
    <FieldFrame {...{ name, label, className, required, helperText, infoTooltipProps, color, field }} controlId={id}>
      <Input
        block
        {...controlProps(name, id, field.valid, required)}
        color={color}
        className={inputClassName}
        value={field.value ?? ''}
        {...inputProps}
        id={id}
        // What the caller adds is read after what is wrong with the value.
        aria-describedby={[fieldMessageId(id), inputProps['aria-describedby']].filter(Boolean).join(' ')}
        aria-label={inputProps['aria-label'] ?? (label ? undefined : placeholder)}
        onChange={(event) => {
          field.change(event);
          onChange?.(event);
        }}
        onKeyDown={(event) => {
          // Enter sends the form without leaving the field.
          if (event.key === 'Enter' && !event.nativeEvent.isComposing) trim();
          onKeyDown?.(event);
        }}
        onBlur={(event) => {
          trim();
          field.leave();
          onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}

export const TextField = bindField<string, TextFieldProps>('TextField', BoundTextField);
