/*
 * Wraps one form field in a grid cell that spans the given columns from the medium breakpoint up;
 * a caller's class name is joined last.
 */
import type { ReactNode } from 'react';
import { host } from '../host-contract';

interface StepFieldCellProps {
  /** Columns, of 12; phones give every field the whole width. */
  width?: number;
  className?: string;
  children?: ReactNode;
}

export function StepFieldCell({ width = 8, className, children }: StepFieldCellProps) {
  const cell = host.styleClass({ [host.mediaQueries.md.min]: { gridColumn: `span ${width}` } });
  return <div className={host.cx('auth-field', cell, className)}>{children}</div>;
}
