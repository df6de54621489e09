/*
 * Binds a multi-line text box to a string of the form. `bindField` hands `BoundTextArea` the
 * `field`: its value fills the box, and typing goes back through `field.change`. `FieldFrame`
 * stands around the box and gets the label, the help text and the field itself.
 */
import type { ComponentProps } from 'react';
import { classNameBuilder, cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { controlProps, FieldFrame } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { useInputLook } from './inputLook';
import { useTrimming } from './useTrimming';

type TextAreaProps = Omit<ComponentProps<'textarea'>, keyof FieldProps | 'value'>;

export interface TextAreaFieldProps extends Omit<FieldProps, 'inputClassName'>, TextAreaProps {
  /**
   * Goes on the textarea itself, while `className` goes to the frame around it.
   */
  textareaClassName?: string;
  /** Pixels or a CSS length, in place of the rows. */
  height?: number | string;
}

function BoundTextArea({ field, ...props }: TextAreaFieldProps & BoundProps<string>) {
  const { name, label, className, textareaClassName, height, required, helperText, infoTooltipProps, color, ...others } =
    props;
  // These stay in `others` too and are spread onto the textarea; the `id` and handlers set after
  // the spread replace them there.
  const { id = name, placeholder, disabled, onChange, onBlur } = others;
  // `valid` is split off because it steers the look and is no attribute of a textarea.
  const { valid, ...control } = controlProps(name, id, field.valid, required);
  const look = useInputLook({ color, valid, block: true });
  const trim = useTrimming(field);
  return (
    <FieldFrame {...{ name, label, className, required, helperText, infoTooltipProps, color, field }} controlId={id}>
      <textarea
        rows={3}
        {...control}
        value={field.value ?? ''}
        {...others}
        style={{ height, ...others.style }}
        id={id}
        aria-label={others['aria-label'] ?? (label ? undefined : placeholder)}
        className={cx(look, classNameBuilder('', { color, disabled, required, valid, className: textareaClassName }))}
        onChange={(event) => {
          field.change(event);
          onChange?.(event);
        }}
        onBlur={(event) => {
          // Trimming comes before `leave`, so what leaving sets off does not run ahead of it. The
          // caller's handler comes last.
          trim();
          field.leave();
          onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}

export const TextAreaField = bindField<string, TextAreaFieldProps>('TextAreaField', BoundTextArea);
