/*
 * Binds `Combobox` to a form field through `bindChoice`. The cast gives back the type parameter
 * `T`, so that a caller's options and callbacks are checked against one type.
 */
import type { ReactNode } from 'react';
import { bindChoice } from './bindChoice';
import type { ChoiceFieldProps } from './bindChoice';
import { Combobox } from './Combobox';
import type { ComboboxProps } from './comboboxProps';

export interface ComboboxFieldProps<T> extends ChoiceFieldProps<T>, Omit<ComboboxProps<T>, 'name' | 'value' | 'valid'> {}

/** `Combobox` bound to a field of the form. */
export const ComboboxField = bindChoice('ComboboxField', 'combobox-field', Combobox) as unknown as <T>(
  props: ComboboxFieldProps<T>,
) => ReactNode;
