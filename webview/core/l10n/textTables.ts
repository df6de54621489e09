import { translate } from './translate';

/** Keys, functions that return keys, and records of both. */
type TextTable = { [name: string]: string | ((...args: any[]) => string) | TextTable };

export function namespaceKeys<Table extends TextTable | string>(bundle: string, table: Table): Table {
  if (typeof table === 'string') return `${bundle}:${table}` as Table;
  const prefixed = Object.entries(table).map(([name, entry]) => [
    name,
    typeof entry === 'function' ? (...args: unknown[]) => `${bundle}:${entry(...args)}` : namespaceKeys(bundle, entry),
  ]);
  return Object.fromEntries(prefixed) as Table;
}

/** The table with its texts translated; functions stay as they are. */
export function translateTextTable<Table extends TextTable>(table: Table): Table {
  const translated = Object.entries(table).map(([name, entry]) => {
    if (typeof entry === 'function') return [name, entry];
    return [name, typeof entry === 'string' ? translate(entry) : translateTextTable(entry)];
  });
  return Object.fromEntries(translated) as Table;
}
