import { WorksheetStatus } from '@/api/money-movement-values';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { findById } from '../../model/recipient';
import { shareGlobals } from '../model/worksheetGlobals';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';
import { startEditing, withPossibleDate } from './startEditing';

/** What the customer enters in a line. Half of one change and half of another would be worse than either. */
export const entryFields = [
  ['amount', 'secondarySplitAmount', 'splitPercent', 'splitType'],
  ['source', 'expedited'],
  ['date'],
  ['memo'],
  ['excludeFromSubmit'],
] as const satisfies (keyof WorksheetItemView)[][];

const batchFields = [['description'], ['recurring', 'recurringModel']] as const satisfies (keyof WorksheetView)[][];

/** Of an account only the choice counts: its balance changes by itself. */
const valueOf = (value: unknown, field: PropertyKey): unknown =>
  (field === 'source' ? (value as WorksheetItemView['source'])?.id : value) || undefined;

/** What differs from the record as it was loaded. */
function pickEdits<Value extends object>(
  fields: readonly (readonly (keyof Value)[])[],
  own: Value,
  loaded: Value | undefined,
): Partial<Value> {
  const isEdited = (field: keyof Value) => !sameValue(valueOf(own[field], field), valueOf(loaded?.[field], field));
  const edited = fields.filter((group) => group.some(isEdited)).flat();
  return Object.fromEntries(edited.map((field) => [field, own[field]])) as Partial<Value>;
}

const isUnedited = (edits: object): boolean => Object.keys(edits).length === 0;

/** Typed and deleted again is as good as never typed. */
export const isSameEntry = (item: WorksheetItemView, loaded: WorksheetItemView | undefined): boolean =>
  loaded !== undefined && isUnedited(pickEdits(entryFields, item, loaded));

const byPayee = (worksheet: WorksheetView | undefined) => new Map(worksheet?.items.map((item) => [item.destination.id, item]));

/** Whether the bank still keeps the batch as it was `loaded`. */
export function isAsLoaded(read: WorksheetView, loaded: WorksheetView | undefined): boolean {
  const now = startEditing(read);
  const known = byPayee(loaded);
  return (
    now.status === loaded?.status &&
    now.items.length === known.size &&
    now.items.every((item) => isSameEntry(item, known.get(item.destination.id))) &&
    isUnedited(pickEdits(batchFields, now, loaded))
  );
}

/** The batch as the bank keeps it now, with what was edited here since it was `loaded`. */
export function mergeWorksheets(own: WorksheetView, loaded: WorksheetView | undefined, read: WorksheetView): WorksheetView {
  const before = byPayee(loaded);
  const here = byPayee(own);
  const there = byPayee(read);
  const items = startEditing(read).items.map((item) => {
    const { id } = item.destination;
    const edited = here.get(id);
    if (!edited || item.status === WorksheetStatus.Scheduled) return item;
    const { selected, hasChanged, expediteAwaits } = edited;
    const isBillSettled = edited.isBillSettled || (edited.ebill && !sameId(item.ebill?.id, edited.ebill.id));
    const merged = { ...item, ...pickEdits(entryFields, edited, before.get(id)), selected, hasChanged, expediteAwaits, isBillSettled };
    // What the account offers may have changed.
    return withPossibleDate({ ...merged, source: findById(item.sourceOptions, merged.source?.id) ?? merged.source });
  });
  // Taken up here, or edited here and taken out elsewhere meanwhile.
  const added = own.items.filter((item) => !there.has(item.destination.id) && !isSameEntry(item, before.get(item.destination.id)));
  return shareGlobals({ ...own, ...read, ...pickEdits(batchFields, own, loaded), items: [...items, ...added] });
}
