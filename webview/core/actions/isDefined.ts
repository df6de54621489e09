/**
 * Rejects only null and undefined, so 0, false and empty text pass.
 */
export function isDefined<Value>(value: Value): value is NonNullable<Value> {
  return value !== undefined && value !== null;
}
