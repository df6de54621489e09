type Values = Record<string, unknown>;

const isEmpty = (value: unknown) => value === undefined || value === '';

/** Dates, files and other objects with a class of their own are values, not records to clean. */
function isPlainRecord(value: unknown): value is Values {
  if (typeof value !== 'object' || value === null) return false;
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

function cleanList(list: unknown[]): unknown[] {
  return list
    .map((entry) => (Array.isArray(entry) ? cleanList(entry) : isPlainRecord(entry) ? removeEmptyValues(entry) : entry))
    .filter((entry) => {
      if (Array.isArray(entry)) return entry.length > 0;
      return isPlainRecord(entry) ? Object.keys(entry).length > 0 : !isEmpty(entry);
    });
}

/** A deep copy without absent values, empty texts and records that hold nothing else. */
export function removeEmptyValues<T extends object>(values: T): Partial<T> {
  const result: Values = {};
  for (const [key, value] of Object.entries(values)) {
    if (Array.isArray(value)) {
      result[key] = cleanList(value);
    } else if (isPlainRecord(value)) {
      const record = removeEmptyValues(value);
      if (Object.keys(record).length > 0) result[key] = record;
    } else if (!isEmpty(value)) {
      result[key] = value;
    }
  }
  return result as Partial<T>;
}
