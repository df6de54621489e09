import { WorksheetStatus } from '@/api/money-movement-values';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

const sentStatuses: readonly unknown[] = [
  WorksheetStatus.Scheduled,
  WorksheetStatus.Approved,
  WorksheetStatus.InProgress,
  WorksheetStatus.Complete,
];
const openStatuses: readonly unknown[] = [undefined, WorksheetStatus.Error, WorksheetStatus.New, WorksheetStatus.Saved];

const startItem = (item: WorksheetItemView): WorksheetItemView => {
  const { earliestScheduleDate: earliest } = item;
  // A day that is over can't be paid on: what shows is what is sent.
  const isPast = !item.expedited && item.date && earliest && item.date < earliest;
  return { ...item, hasChanged: false, ...(isPast && { date: earliest }) };
};

/**
 * A batch as its editor starts with it. Of one that has gone out, all that the bank has not refused is paid,
 * whatever the line's own status is called, and must never go out again.
 */
export function startEditing(worksheet: WorksheetView): WorksheetView {
  const { status, template, items } = worksheet;
  const hasGoneOut = status === WorksheetStatus.Error || (!template && sentStatuses.includes(status));
  return {
    ...worksheet,
    items: items.map((item) =>
      hasGoneOut && !openStatuses.includes(item.status)
        ? { ...item, status: WorksheetStatus.Scheduled, hasChanged: false }
        : startItem(item),
    ),
  };
}
