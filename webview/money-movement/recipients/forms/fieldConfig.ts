import type { ComponentType } from 'react';
import { getIn } from '@/ui-kit/forms/formState';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { schema } from '@/ui-kit/validation';

export type Rule = NonNullable<Parameters<typeof schema.object>[0]>[string];

/** One field of a form that is described rather than drawn. */
export interface FieldConfig {
  component: ComponentType<any>;
  /** How many such fields stand in a row; on phones most have one to themselves. */
  weight?: 1 | 2 | 3;
  phoneWeight?: 1 | 2;
  initialValue?: unknown;
  /** Neither drawn nor checked; its value still goes out. */
  hidden?: boolean;
  disabled?: boolean;
  required?: boolean;
  props?: object;
  validation?: Rule;
}

/** In the order in which they are shown. A key may be a path: "primaryAddress.line1". */
export type FormConfig = Record<string, FieldConfig>;

export interface VisibleField extends FieldConfig {
  name: string;
}

export const getVisibleFields = (config: FormConfig, hiddenFields: readonly string[] = []): VisibleField[] =>
  Object.entries(config)
    .filter(([name, { hidden }]) => !hidden && !hiddenFields.includes(name))
    .map(([name, field]) => ({ ...field, name, required: field.required && !field.disabled }));

/** What was typed before wins; numbers that are shown masked bring the typed ones along. */
export function getStartValues(config: FormConfig, typed: Record<string, unknown> = {}): Record<string, unknown> {
  const values = Object.entries(config).map(([name, { initialValue, hidden }]) => {
    const before: unknown = getIn(typed, name);
    return [name, isEmptyValue(before) ? (initialValue ?? (hidden ? undefined : '')) : before];
  });
  const unmasked = Object.entries(typed).filter(([name]) => name.startsWith('unmasked'));
  return Object.fromEntries([...values, ...unmasked]) as Record<string, unknown>;
}

export function createFieldsSchema(fields: readonly VisibleField[]) {
  const rules: Record<string, Rule> = {};
  const nested: Record<string, Record<string, Rule>> = {};
  for (const { name, validation } of fields) {
    if (!validation) continue;
    const [first, rest] = name.split('.') as [string, string?];
    if (rest) nested[first] = { ...nested[first], [rest]: validation };
    else rules[first] = validation;
  }
  const objects = Object.entries(nested).map(([name, parts]) => [name, schema.object(parts)]);
  return schema.object({ ...rules, ...Object.fromEntries(objects) });
}
