import { fromCents, toCents } from '@/ui-kit/format/money';

export interface CategoryRow {
  id?: number | string | null;
  name?: string;
  group?: string;
  amount?: number | null;
}

export const MAX_ROWS = 12;
const SMALLEST = 1;

const centsOf = (rows: readonly CategoryRow[]) => rows.reduce((sum, { amount }) => sum + toCents(amount), 0);

const withAmount = (rows: readonly CategoryRow[], index: number, cents: number) =>
  rows.map((row, position) => (position === index ? { ...row, amount: fromCents(Math.max(cents, 0)) } : row));

/**
 * The first row holds what the others leave of the total. An entry that leaves
 * it less than a cent is cut down, so that the parts always add up.
 */
export function settleSplit(rows: readonly CategoryRow[], changed: number, total: number): CategoryRow[] {
  const all = toCents(total);
  const others = centsOf(rows.slice(1));
  if (others <= all - SMALLEST) return withAmount(rows, 0, all - others);
  const typed = toCents(rows[changed]?.amount);
  const cutDown = withAmount(rows, changed, all - (others - typed) - SMALLEST);
  return withAmount(cutDown, 0, SMALLEST);
}

/** The customer has not seen the amount that now stands in place of the typed one. */
export const isCutDown = (typed: CategoryRow | undefined, settled: CategoryRow | undefined): boolean =>
  toCents(typed?.amount) !== toCents(settled?.amount);

export function removeRow(rows: readonly CategoryRow[], removed: number, total: number): CategoryRow[] {
  const rest = rows.filter((_, index) => index !== removed);
  return withAmount(rest, 0, toCents(total) - centsOf(rest.slice(1)));
}

export const addRow = (rows: readonly CategoryRow[]): CategoryRow[] => [...rows, { id: '', name: '' }];
