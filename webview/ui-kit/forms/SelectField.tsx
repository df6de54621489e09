/*
 * Makes a form field of `Select`. `bindChoice` erases the option type, and the cast gives callers
 * their `T` back.
 */
import type { ReactNode } from 'react';
import { bindChoice } from './bindChoice';
import type { ChoiceFieldProps } from './bindChoice';
import { Select } from './Select';
import type { SelectProps } from './selectProps';

export interface SelectFieldProps<T> extends ChoiceFieldProps<T>, Omit<SelectProps<T>, 'name' | 'value' | 'valid'> {}

/** `Select` bound to a field of the form. */
export const SelectField = bindChoice('SelectField', 'select-field', Select) as unknown as <T>(
  props: SelectFieldProps<T>,
) => ReactNode;
