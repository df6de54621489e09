import type { ReactNode } from 'react';
import type { OptionReader } from './optionReaders';

export interface ChoiceLabelProps {
  required?: boolean;
  infoTooltipProps?: Record<string, any>;
}

/** What `Select` takes; both of its presentations read the same props. */
export interface SelectProps<T> {
  label?: ReactNode;
  /** Keeps the label for screen readers only. */
  hideLabel?: boolean;
  labelProps?: ChoiceLabelProps;
  placeholder?: string;
  options?: readonly T[];
  optionLabel?: OptionReader<T, string>;
  optionDisabled?: OptionReader<T, boolean>;
  fieldValue?: OptionReader<T, unknown>;
  groupBy?: OptionReader<T, string>;
  sortGroups?: boolean;
  /** Text of the closed control, where it differs from the option's label. */
  getDisplayValue?(option: T): string;
  value?: T | null;
  /** Called with the chosen option, with nothing when the choice was cleared. */
  onChange?(option: T | null | undefined): void;
  /** The choice waits for this promise and is dropped when it rejects. */
  beforeChange?(option: T): PromiseLike<unknown>;
  onBlur?(): void;
  disabled?: boolean;
  required?: boolean;
  color?: string;
  valid?: boolean;
  name?: string;
  id?: string;
  autoFocus?: boolean;
  allowClear?: boolean;
  loading?: boolean;
  className?: string;
  'aria-describedby'?: string;
}
