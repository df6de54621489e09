import { isEmptyValue } from './isEmptyValue';
import { sameId } from './sameId';
import { isPlain, sameValue } from './sameProps';

type IdOf = (entry: any) => unknown;

/** A record's own, or a name that stands for itself, such as that of a right. */
const ownId: IdOf = (entry) => (isPlain(entry) ? entry.id : entry);

const isNumbered = (list: readonly unknown[], idOf: IdOf) => list.every((entry) => sameId(idOf(entry), idOf(entry)));

/** Absent fields and empty texts are the same, also deeper down. */
function isSame(one: unknown, other: unknown): boolean {
  if (isEmptyValue(one) && isEmptyValue(other)) return true;
  if (!isPlain(one) || !isPlain(other)) return sameValue(one, other);
  return Object.keys({ ...one, ...other }).every((name) => isSame(one[name], other[name]));
}

function mergeLists(shown: readonly unknown[], edited: readonly unknown[], latest: readonly unknown[], idOf: IdOf): unknown[] {
  const find = (list: readonly unknown[], id: unknown) => list.find((entry) => sameId(idOf(entry), id));
  const kept = latest.flatMap((entry) => {
    const id = idOf(entry);
    const [before, now] = [find(shown, id), find(edited, id)];
    if (now === undefined) return before === undefined ? [entry] : [];
    return [merge(before, now, entry, idOf)];
  });
  // New here; or changed here, and taken out elsewhere meanwhile.
  const own = edited.filter((entry) => {
    const id = idOf(entry);
    return find(latest, id) === undefined && !isSame(entry, find(shown, id));
  });
  return [...kept, ...own];
}

function merge(shown: unknown, edited: unknown, latest: unknown, idOf: IdOf): unknown {
  if (isSame(edited, shown)) return latest;
  if (isPlain(edited) && isPlain(latest)) {
    const before = isPlain(shown) ? shown : {};
    const names = Object.keys({ ...latest, ...edited });
    return Object.fromEntries(names.map((name) => [name, merge(before[name], edited[name], latest[name], idOf)]));
  }
  if (Array.isArray(edited) && Array.isArray(latest)) {
    const before: unknown[] = Array.isArray(shown) ? shown : [];
    // A new entry has no id yet. One that was there without an id can't be told from others.
    if (isNumbered(before, idOf) && isNumbered(latest, idOf)) return mergeLists(before, edited, latest, idOf);
  }
  return edited;
}

/**
 * Lays the customer's own changes over the record as it is now, so that a save undoes nothing that was changed
 * elsewhere since the form was opened. `shown` is what the form began with. Records are gone through by name, lists by
 * the ids of their entries, or by what `idOf` tells them apart. Who changes the same field as somebody else wins.
 */
export const keepOthersChanges = <Value>(shown: Value, edited: Value, latest: Value, idOf: IdOf = ownId): Value =>
  merge(shown, edited, latest, idOf) as Value;
