/*
 * Turns the field's stored value into the matching option, and a chosen option back into the value
 * to store.
 */
import { useMemo } from 'react';
import type { BoundField } from './formState';
import { findOptionByValue, useOptionValue } from './optionReaders';
import type { OptionReader } from './optionReaders';

interface ChoiceProps<T> {
  options?: readonly T[];
  fieldValue?: OptionReader<T, unknown>;
  onChange?(option: T | null | undefined): void;
}

/**
 * One shared array, since a new default at every render would defeat the `useMemo` below.
 */
const none: readonly never[] = [];

/** Ties a choice of an option to a form field, which holds the option's field value. */
export function useChoice<T>(field: BoundField, { options = none, fieldValue, onChange }: ChoiceProps<T>) {
  const getValue = useOptionValue(fieldValue);
  const selected = useMemo(() => findOptionByValue(options, getValue, field.value), [options, getValue, field.value]);
  const choose = (option: T | null | undefined) => {
    // Clearing stores an empty text, though `onChange` still gets the null or undefined.
    field.setValue(option === null || option === undefined ? '' : getValue(option));
    onChange?.(option);
  };
  return { selected: selected ?? null, choose };
}
