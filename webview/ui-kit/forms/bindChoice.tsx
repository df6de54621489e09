/*
 * Turns a control that deals in options into a form field that stores a plain value. On the way
 * in, the stored value is looked up among the options; on the way out, the chosen option is turned
 * into its value. Both ways use the same `getValue`, so a choice is found again after it is
 * stored.
 */
import { useMemo } from 'react';
import type { ComponentType, ReactNode } from 'react';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { fieldSpacing } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { findOptionByValue, useOptionValue } from './optionReaders';
import type { ChoiceLabelProps, SelectProps } from './selectProps';

/** What a field adds to the props of its control. */
export interface ChoiceFieldProps<T> extends Pick<SelectProps<T>, 'fieldValue'> {
  /** The form field; it holds the chosen option's field value. */
  name: string;
  helperText?: ReactNode;
  /**
   * An `infoTooltipProps` inside `labelProps` takes precedence over this one.
   */
  infoTooltipProps?: ChoiceLabelProps['infoTooltipProps'];
}

type AnyChoiceProps = ChoiceFieldProps<unknown> & Omit<SelectProps<unknown>, 'value' | 'valid'>;

/**
 * Shared by all fields without options: a new `[]` on each render would make the memo below search
 * again.
 */
const none: readonly never[] = [];

/** Makes a form field of a control that lets the user choose an option. */
export function bindChoice(displayName: string, baseClass: string, Control: ComponentType<SelectProps<unknown>>) {
  function BoundChoice({ field, ...props }: AnyChoiceProps & BoundProps<unknown>) {
    const { name, required, className, helperText, infoTooltipProps, labelProps, onChange, onBlur, ...others } = props;
    const { options = none, fieldValue, color } = others;
    // Made unique because a field name can occur more than once on a page.
    const messageId = useUniqueId(`${name}-field-message-`);
    const getValue = useOptionValue(fieldValue);
    const selected = useMemo(() => findOptionByValue(options, getValue, field.value), [options, getValue, field.value]);

    return (
      <div className={cx(baseClass, fieldSpacing, className)} ref={field.nodeRef} data-field="">
        <Control
          {...others}
          name={name}
          valid={field.valid}
          required={required}
          labelProps={{ infoTooltipProps, ...labelProps, required }}
          value={selected ?? null}
          onChange={(option) => {
            // A cleared choice is stored as an empty string. Only null and undefined count as
            // cleared, so an option whose value is 0 is stored as 0.
            field.setValue(option === null || option === undefined ? '' : getValue(option));
            onChange?.(option);
          }}
          onBlur={() => {
            field.leave();
            onBlur?.();
          }}
          aria-describedby={messageId}
        />
        <FieldMessage id={messageId} valid={field.valid} error={field.error} helperText={helperText} color={color} />
      </div>
    );
  }
  return bindField(displayName, BoundChoice);
}
