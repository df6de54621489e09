import type { ComponentProps, Ref } from 'react';
import type { OptionReader } from './optionReaders';
import type { SelectProps } from './selectProps';

type SharedProps =
  | 'label'
  | 'hideLabel'
  | 'labelProps'
  | 'placeholder'
  | 'className'
  | 'options'
  | 'fieldValue'
  | 'groupBy'
  | 'sortGroups'
  | 'value'
  | 'onChange'
  | 'beforeChange'
  | 'onBlur'
  | 'disabled'
  | 'required'
  | 'color'
  | 'valid'
  | 'name'
  | 'id'
  | 'autoFocus'
  | 'loading'
  | 'aria-describedby';

export interface ComboboxProps<T> extends Pick<SelectProps<T>, SharedProps> {
  optionLabel?: OptionReader<T, string>;
  /** Whether an option shows for the typed text; by default its label holds the text. */
  filterOptions?(option: T, text: string): boolean;
  /** Further attributes of the input. */
  inputProps?: Omit<ComponentProps<'input'>, 'ref' | 'value' | 'color'>;
  ref?: Ref<HTMLInputElement>;
}
