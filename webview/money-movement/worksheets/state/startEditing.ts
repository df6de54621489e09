import { WorksheetStatus } from '@/api/money-movement-values';
import { settleSplit } from '../deposits/settleSplit';
import { shareGlobals } from '../model/worksheetGlobals';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

const sentStatuses: readonly unknown[] = [
  WorksheetStatus.Scheduled,
  WorksheetStatus.Approved,
  WorksheetStatus.InProgress,
  WorksheetStatus.Complete,
];
const openStatuses: readonly unknown[] = [undefined, WorksheetStatus.Error, WorksheetStatus.New, WorksheetStatus.Saved];

/** A day that is over can't be paid on: what shows is what is sent. */
export function withPossibleDate(item: WorksheetItemView): WorksheetItemView {
  const { date, expedited, source, earliestScheduleDate } = item;
  // The day of a faster payment is the bank's.
  if (expedited) return { ...item, date: source?.expeditedOption?.earliestScheduleDate ?? date };
  return date && earliestScheduleDate && date < earliestScheduleDate ? { ...item, date: earliestScheduleDate } : item;
}

/**
 * A batch as its editor starts with it. Of one that has gone out, all that the bank has not refused is paid,
 * whatever the line's own status is called, and must never go out again.
 */
export function startEditing(worksheet: WorksheetView): WorksheetView {
  const { id, status, template, items } = worksheet;
  // A series goes on by itself: what was refused of it is made up for once.
  const rhythm = status === WorksheetStatus.Error && { recurring: undefined, recurringModel: undefined };
  const hasGoneOut = status === WorksheetStatus.Error || (!template && sentStatuses.includes(status));
  const marked = items.map((item) =>
    hasGoneOut && !openStatuses.includes(item.status) ? { ...item, status: WorksheetStatus.Scheduled } : item,
  );
  const started = marked.map((item) => ({
    ...item,
    // What the bank keeps is edited as a whole; payees of a new batch are picked first where the screen is small.
    selected: id !== undefined,
    hasChanged: false,
    ...(item.status !== WorksheetStatus.Scheduled && settleSplit(withPossibleDate(item))),
  }));
  return shareGlobals({ ...worksheet, ...rhythm, items: started });
}
