import type { ReactNode } from 'react';
import { cx, styleClass } from '@/ui-kit/style';
import { FieldLabel } from './FieldLabel';
import type { InfoTooltipProps } from './FieldLabel';
import { FieldMessage } from './FieldMessage';
import type { BoundField } from './formState';

/** The props that every form field of the kit takes. */
export interface FieldProps {
  /** Path in the form's values: "address.line1", "providers[0].accountNumber". */
  name: string;
  label?: ReactNode;
  /** Draws the mark; the rule itself belongs to the form's schema. */
  required?: boolean;
  helperText?: ReactNode;
  infoTooltipProps?: InfoTooltipProps;
  color?: string;
  className?: string;
  inputClassName?: string;
}

/** Keeps a field apart from the next one; a caller's spacing class wins. */
export const fieldSpacing = styleClass({ marginBottom: '1rem' });

export const fieldMessageId = (controlId: string) => `${controlId}-field-message`;

/** What ties a control to its label and message; a caller's own attributes may follow. */
export function controlProps(name: string, id: string, valid: boolean, required?: boolean) {
  return { id, name, valid, required, 'aria-describedby': fieldMessageId(id), 'aria-invalid': !valid };
}

interface FieldFrameProps extends Omit<FieldProps, 'inputClassName'> {
  field: Pick<BoundField, 'valid' | 'error' | 'nodeRef'>;
  controlId?: string;
  children: ReactNode;
}

/** Label, control and message of a text-like field. */
export function FieldFrame({ name, field, controlId = name, className = '', children, ...props }: FieldFrameProps) {
  const { label, required, helperText, infoTooltipProps, color } = props;
  return (
    <div className={cx(fieldSpacing, className, 'form-input-group')} ref={field.nodeRef} data-field="">
      {label && (
        <FieldLabel required={required} infoTooltipProps={infoTooltipProps} htmlFor={controlId} color={color}>
          {label}
        </FieldLabel>
      )}
      {children}
      <FieldMessage
        id={fieldMessageId(controlId)}
        valid={field.valid}
        error={field.error}
        helperText={helperText}
        color={color}
      />
    </div>
  );
}
