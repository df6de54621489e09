/*
 * Ties a checkbox to a field of the form and shows the field's message beneath it. The state of
 * the box is worked out from the field's value at each render, and a press writes a new value back
 * through `field.setValue`. Leaving the box is reported with `field.leave`.
 */
import type { ReactNode } from 'react';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { Checkbox } from './Checkbox';
import type { CheckboxProps } from './Checkbox';
import { fieldMessageId, fieldSpacing } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { sameId } from './sameId';

export interface CheckboxFieldProps extends Omit<CheckboxProps, 'checked' | 'valid'> {
  name: string;
  helperText?: ReactNode;
}

/** Without `value` the form holds a flag, with it a list that the box adds its value to. */
function BoundCheckbox({ field, ...props }: CheckboxFieldProps & BoundProps<unknown>) {
  // The id falls back to the name, so boxes that share one list, and thus one name, each need an
  // `id` of their own.
  const { name, helperText, className = '', onChange, value, inputProps, id = name, ...checkbox } = props;
  const messageId = fieldMessageId(id);
  // A value that is not an array, such as null before the first choice, counts as an empty list.
  const list = Array.isArray(field.value) ? field.value : [];
  const checked = value === undefined ? Boolean(field.value) : list.some((entry) => sameId(entry, value));

  // Builds a new array instead of changing the held one: from [1, 2], ticking 3 gives [1, 2, 3],
  // and unticking 2 then gives [1, 3].
  const toggle = (isChecked: boolean) => {
    if (value === undefined) field.setValue(isChecked);
    else field.setValue(isChecked ? [...list, value] : list.filter((entry) => !sameId(entry, value)));
  };

  return (
    <div className={cx(fieldSpacing, className, 'form-checkbox-group')} ref={field.nodeRef} data-field="">
      <Checkbox
        {...checkbox}
        {...{ id, name, value, checked }}
        valid={field.valid}
        inputProps={{
          'aria-describedby': messageId,
          'aria-invalid': !field.valid,
          ...inputProps,
          // Stands after the spread and so replaces the caller's `onBlur`, which it therefore
          // calls itself.
          onBlur: (event) => {
            field.leave();
            inputProps?.onBlur?.(event);
          },
        }}
        onChange={(event, isChecked) => {
          // The caller hears of the change before the form's value is set.
          onChange?.(event, isChecked);
          toggle(isChecked);
        }}
      />
      <FieldMessage
        id={messageId}
        valid={field.valid}
        error={field.error}
        helperText={helperText}
        color={checkbox.color}
      />
    </div>
  );
}

export const CheckboxField = bindField<unknown, CheckboxFieldProps>('CheckboxField', BoundCheckbox);
