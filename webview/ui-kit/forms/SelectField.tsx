import type { ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { fieldSpacing } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { Select } from './Select';
import type { ChoiceLabelProps, SelectProps } from './selectProps';
import { useChoice } from './useChoice';

export interface SelectFieldProps<T> extends Omit<SelectProps<T>, 'value' | 'valid'> {
  /** The form field; it holds the chosen option's field value. */
  name: string;
  helperText?: ReactNode;
  infoTooltipProps?: ChoiceLabelProps['infoTooltipProps'];
}

function BoundSelect<T>({ field, ...props }: SelectFieldProps<T> & BoundProps<unknown>) {
  const { name, required, className, helperText, infoTooltipProps, labelProps, onBlur, ...selectProps } = props;
  const messageId = useUniqueId(`${name}-field-message-`);
  const { selected, choose } = useChoice(field, props);

  return (
    <div className={cx('select-field', fieldSpacing, className)} ref={field.nodeRef}>
      <Select<T>
        {...selectProps}
        name={name}
        valid={field.valid}
        required={required}
        labelProps={{ infoTooltipProps, ...labelProps, required }}
        value={selected}
        onChange={choose}
        onBlur={() => {
          field.leave();
          onBlur?.();
        }}
        aria-describedby={messageId}
      />
      <FieldMessage
        id={messageId}
        valid={field.valid}
        error={field.error}
        helperText={helperText}
        color={props.color}
      />
    </div>
  );
}

/** `Select` bound to a field of the form. */
export const SelectField = bindField('SelectField', BoundSelect) as unknown as <T>(
  props: SelectFieldProps<T>,
) => ReactNode;
