import { useMemo } from 'react';
import { sameId } from './sameId';
import { sameValue } from './sameProps';

/** How a prop reads an option: one of its properties by name, or a function. */
export type OptionReader<T, R> = Extract<keyof T, string> | ((option: T) => R);

export interface OptionGroup<T> {
  name: string;
  options: T[];
}

const readProperty = (option: unknown, name: string): unknown =>
  option === null || option === undefined ? undefined : (option as Record<string, unknown>)[name];

const asText = (value: unknown): string =>
  value === null || value === undefined ? '' : String(value as string | number);

/** Gives an option's text. */
export function useOptionLabel<T>(optionLabel?: OptionReader<T, string>): (option: T | null | undefined) => string {
  return useMemo(
    () => (option) => {
      if (option === null || option === undefined) return '';
      if (typeof optionLabel === 'function') return asText(optionLabel(option));
      return asText(optionLabel ? readProperty(option, optionLabel) : option);
    },
    [optionLabel],
  );
}

/** Gives what a form keeps for an option: without a reader, the option itself. */
export function useOptionValue<T>(fieldValue?: OptionReader<T, unknown>): (option: T) => unknown {
  return useMemo(() => {
    if (typeof fieldValue === 'function') return fieldValue;
    return fieldValue ? (option: T) => readProperty(option, fieldValue) : (option: T) => option;
  }, [fieldValue]);
}

export function useOptionDisabled<T>(optionDisabled?: OptionReader<T, boolean>): (option: T) => boolean {
  return useMemo(() => {
    if (typeof optionDisabled === 'function') return (option: T) => Boolean(optionDisabled(option));
    // Only the flag itself disables: such properties also carry reasons as text.
    return optionDisabled ? (option: T) => readProperty(option, optionDisabled) === true : () => false;
  }, [optionDisabled]);
}

export function groupOptions<T>(
  options: readonly T[],
  groupBy?: OptionReader<T, string>,
  sortGroups?: boolean,
): OptionGroup<T>[] | undefined {
  if (!groupBy || options.length === 0) return undefined;
  const groups = new Map<string, T[]>();
  for (const option of options) {
    const name = asText(typeof groupBy === 'function' ? groupBy(option) : readProperty(option, groupBy));
    const members = groups.get(name);
    if (members) members.push(option);
    else groups.set(name, [option]);
  }
  const list = [...groups].map(([name, members]) => ({ name, options: members }));
  const numbered = list.filter(({ name }) => isIndex(name)).sort((a, b) => Number(a.name) - Number(b.name));
  const ordered = [...numbered, ...list.filter(({ name }) => !isIndex(name))];
  return sortGroups ? ordered.sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0)) : ordered;
}

const isIndex = (name: string) => /^(0|[1-9]\d{0,8})$/.test(name);

/** The options in the order in which they are shown and walked through. */
export function flattenGroupedOptions<T>(options: readonly T[], groups?: OptionGroup<T>[]): readonly T[] {
  return groups ? groups.flatMap((group) => group.options) : options;
}

export function useGroupedOptions<T>(
  options: readonly T[],
  groupBy?: OptionReader<T, string>,
  sortGroups?: boolean,
): { groups: OptionGroup<T>[] | undefined; flat: readonly T[] } {
  return useMemo(() => {
    const groups = groupOptions(options, groupBy, sortGroups);
    return { groups, flat: flattenGroupedOptions(options, groups) };
  }, [options, groupBy, sortGroups]);
}

/** Records are found by content, since a list that was loaded again holds new copies. */
export function findOption<T>(options: readonly T[], value: unknown): T | undefined {
  if (value === null || value === undefined) return undefined;
  return (
    options.find((option) => option === value) ?? options.find((option) => isObject(value) && sameValue(option, value))
  );
}

export function useSelectedOption<T>(options: readonly T[], value: unknown): T | undefined {
  return useMemo(() => findOption(options, value), [options, value]);
}

/** The option whose form value is the given one. */
export function findOptionByValue<T>(
  options: readonly T[],
  getValue: (option: T) => unknown,
  value: unknown,
): T | undefined {
  if (value === undefined) return undefined;
  return (
    options.find((option) => getValue(option) === value) ??
    options.find((option) => sameId(getValue(option), value)) ??
    (isObject(value) ? options.find((option) => sameValue(getValue(option), value)) : undefined)
  );
}

/**
 * What stands for an option in the page: its form value, or the option itself, where
 * that is plain text or a number, else its place in the list.
 */
export function getPageValue<T>(
  options: readonly T[],
  option: T | undefined,
  getValue: (option: T) => unknown,
  hasFieldValue: boolean,
): string | undefined {
  if (option === undefined) return undefined;
  const value = hasFieldValue ? getValue(option) : option;
  return typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean'
    ? String(value)
    : String(options.indexOf(option));
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
