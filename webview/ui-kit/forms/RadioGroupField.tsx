/*
 * Connects a `RadioGroup` to a form field, with a label above and a message below. The chosen
 * value comes from `field.value` and goes back through `field.setValue`. Ids built from the
 * field's name link label and message to the group for screen readers.
 */
import type { ReactNode } from 'react';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { fieldMessageId, fieldSpacing } from './FieldFrame';
import type { FieldProps } from './FieldFrame';
import { FieldLabel } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import { RadioGroup } from './RadioGroup';
import type { RadioGroupProps } from './RadioGroup';

export interface RadioGroupFieldProps
  extends Omit<FieldProps, 'inputClassName'>, Pick<RadioGroupProps, 'items' | 'inline' | 'labelPosition'> {
  /** False keeps the label for screen readers only. */
  showLabel?: boolean;
  /**
   * Called in addition to storing the value, not in place of it.
   */
  onChange?(value: string): void;
  /** For messages that hold more than text. */
  drawError?: (message: string) => ReactNode;
}

function BoundRadioGroup({ field, ...props }: RadioGroupFieldProps & BoundProps<string>) {
  // What remains in `group` is the items and layout settings, passed on to `RadioGroup` as they
  // are.
  const { name, label, showLabel = true, required, onChange, drawError, helperText, infoTooltipProps, className, color, ...group } =
    props;
  // The label is a span, which cannot name a control through `htmlFor`, so the group points to
  // this id. A hidden label still stays in the page for that reason.
  const labelId = `${name}-label`;
  // The group's description and the message below must share this id.
  const messageId = fieldMessageId(name);
  const labelElement = label && (
    <FieldLabel as="span" id={labelId} isCustomField {...{ required, infoTooltipProps, color }}>
      {label}
    </FieldLabel>
  );
  return (
    <div
      className={cx(fieldSpacing, className, 'form-input-group')}
      ref={field.nodeRef}
      data-field=""
      onBlur={(event) => {
        // Moving on to another choice of the same group is not leaving it.
        if (!event.currentTarget.contains(event.relatedTarget)) field.leave();
      }}
    >
      {showLabel ? labelElement : <VisuallyHiddenText>{labelElement}</VisuallyHiddenText>}
      <RadioGroup
        {...group}
        name={name}
        color={color}
        valid={field.valid}
        aria-labelledby={label ? labelId : undefined}
        aria-describedby={messageId}
        aria-required={required}
        aria-invalid={!field.valid}
        selected={field.value}
        onChange={(value) => {
          // The form is told first, so the caller's handler runs after the field has been given
          // the new value.
          field.setValue(value);
          onChange?.(value);
        }}
      />
      <FieldMessage id={messageId} valid={field.valid} error={drawError && typeof field.error === 'string' ? drawError(field.error) : field.error} helperText={helperText} color={color} />
    </div>
  );
}

/**
 * The type argument makes the field's value a single text, matching the `value` of the items.
 */
export const RadioGroupField = bindField<string, RadioGroupFieldProps>('RadioGroupField', BoundRadioGroup);
