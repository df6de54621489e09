import type { ComponentProps, ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { bindField } from './bindField';
import type { BoundProps } from './bindField';
import { FieldLabel } from './FieldLabel';
import { fieldSpacing } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { Toggle } from './Toggle';

export interface ToggleFieldProps extends Omit<ComponentProps<typeof Toggle>, 'defaultChecked' | 'value'> {
  /** The form field; it holds true or false. */
  name: string;
  /** For a switch that no text of the page names through `aria-labelledby`. */
  label?: ReactNode;
  helperText?: ReactNode;
}

// Large text must not push the switch out of the form.
const labelClass = styleClass({ overflowWrap: 'anywhere', hyphens: 'auto' });

function BoundToggle({ field, ...props }: ToggleFieldProps & BoundProps<boolean>) {
  const { name, id = name, label, helperText, className, onChange, onBlur, ...others } = props;
  return (
    <div className={cx('toggle-field', fieldSpacing, className)} ref={field.nodeRef} data-field="">
      <div className="d-flex align-items-center">
        {label && (
          <FieldLabel htmlFor={id} color={props.color} className={cx('flex-grow-1 mb-0 mr-3', labelClass)}>
            {label}
          </FieldLabel>
        )}
        <Toggle
          checked={Boolean(field.value)}
          {...others}
          id={id}
          name={name}
          onChange={(event) => {
            field.setValue(event.target.checked);
            onChange?.(event);
          }}
          onBlur={(event) => {
            field.leave();
            onBlur?.(event);
          }}
        />
      </div>
      <FieldMessage
        id={`${name}-field-message`}
        valid={field.valid}
        error={field.error}
        helperText={helperText}
        color={props.color}
      />
    </div>
  );
}

/** An on/off switch bound to a boolean of the form. */
export const ToggleField = bindField<boolean, ToggleFieldProps>('ToggleField', BoundToggle);
