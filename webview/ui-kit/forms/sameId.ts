/**
 * True when two ids name the same record. Ids come as text from one service and
 * as a number from another; a missing id never matches anything.
 */
export function sameId(a: unknown, b: unknown): boolean {
  return isId(a) && isId(b) && String(a) === String(b);
}

function isId(value: unknown): value is string | number {
  return (typeof value === 'string' && value !== '') || typeof value === 'number';
}
