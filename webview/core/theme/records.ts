import type { AppTheme, ComponentStyles } from './types';

type PlainRecord = Record<string, any>;

export const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** A new record in which the first source wins; later ones only fill what is missing, at every depth. */
export function fillDefaults(...sources: (PlainRecord | undefined)[]): PlainRecord {
  const result: PlainRecord = {};
  for (const source of sources) {
    for (const [name, value] of Object.entries(source ?? {})) {
      const held = result[name];
      if (held === undefined) result[name] = isRecord(value) ? fillDefaults(value) : value;
      else if (isRecord(held) && isRecord(value)) result[name] = fillDefaults(held, value);
    }
  }
  return result;
}

/** The second source wins. Its values stand last, so that `background` also wins over a `backgroundColor` of the first. */
export function layOver(first: PlainRecord, second: PlainRecord = {}): PlainRecord {
  const result = { ...first };
  for (const [name, value] of Object.entries(second)) {
    const held = result[name];
    if (isRecord(held) && isRecord(value)) result[name] = layOver(held, value);
    else if (value !== undefined) {
      delete result[name];
      result[name] = value;
    }
  }
  return result;
}

/** The value at a dotted path of own members. */
export function valueAt(record: unknown, path: string): unknown {
  return path
    .split('.')
    .reduce<unknown>((value, name) => (isRecord(value) && Object.hasOwn(value, name) ? value[name] : undefined), record);
}

/** A copy in which every text that names a path in the theme is replaced by the theme's value. */
export function resolveThemeValues(styles: ComponentStyles, theme: Partial<AppTheme>): ComponentStyles {
  return Object.fromEntries(
    Object.entries(styles).map(([name, value]) => {
      if (isRecord(value)) return [name, resolveThemeValues(value, theme)];
      return [name, typeof value === 'string' ? (valueAt(theme, value) ?? value) : value];
    }),
  );
}
