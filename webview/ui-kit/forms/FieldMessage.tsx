/*
 * Shows one of three things under a control: the error while the field is not valid, else the
 * helper text, else nothing. An `error` passed along with `valid` is not shown.
 */
import type { ReactNode } from 'react';
import { FieldError } from './FieldError';
import { FieldHelperText } from './FieldHelperText';

export interface FieldMessageProps {
  id: string;
  valid: boolean;
  error?: unknown;
  helperText?: ReactNode;
  color?: string;
}

/** The one line under a control, which points at it with `aria-describedby`. */
export function FieldMessage({ id, valid, error, helperText, color }: FieldMessageProps) {
  if (!valid) {
    return (
      <FieldError id={id} color={color}>
        {error as ReactNode}
      </FieldError>
    );
  }
  // Without a helper text no element carries the `id`.
  return helperText ? (
    <FieldHelperText id={id} color={color}>
      {helperText}
    </FieldHelperText>
  ) : null;
}
