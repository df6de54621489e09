import type { ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { Combobox } from './Combobox';
import type { ComboboxProps } from './comboboxProps';
import { fieldSpacing } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import type { OptionReader } from './optionReaders';
import type { ChoiceLabelProps } from './selectProps';
import { useChoice } from './useChoice';

export interface ComboboxFieldProps<T> extends Omit<ComboboxProps<T>, 'value' | 'valid'> {
  /** The form field; it holds the chosen option's field value. */
  name: string;
  fieldValue?: OptionReader<T, unknown>;
  helperText?: ReactNode;
  infoTooltipProps?: ChoiceLabelProps['infoTooltipProps'];
}

function BoundCombobox<T>({ field, ...props }: ComboboxFieldProps<T> & BoundProps<unknown>) {
  const {
    name,
    required,
    className,
    fieldValue: _value,
    helperText,
    infoTooltipProps,
    labelProps,
    onBlur,
    ...others
  } = props;
  const messageId = useUniqueId(`${name}-field-message-`);
  const { selected, choose } = useChoice(field, props);

  return (
    <div className={cx('combobox-field', fieldSpacing, className)} ref={field.nodeRef}>
      <Combobox<T>
        {...others}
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

/** `Combobox` bound to a field of the form. */
export const ComboboxField = bindField('ComboboxField', BoundCombobox) as unknown as <T>(
  props: ComboboxFieldProps<T>,
) => ReactNode;
