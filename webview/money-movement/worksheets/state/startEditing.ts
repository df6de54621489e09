import dayjs from 'dayjs';
import { WorksheetStatus } from '@/api/money-movement-values';
import { getWorksheetLatestEarliestDate } from '../model/worksheetItems';
import type { WorksheetItemView, WorksheetView } from '../model/worksheetView';

const sentStatuses: readonly unknown[] = [
  WorksheetStatus.Scheduled,
  WorksheetStatus.Approved,
  WorksheetStatus.InProgress,
  WorksheetStatus.Complete,
];
const openStatuses: readonly unknown[] = [undefined, WorksheetStatus.Error, WorksheetStatus.New, WorksheetStatus.Saved];

/** A day that is over can't be paid on: what shows is what is sent. */
function chooseDate({ date, expedited, earliestScheduleDate }: WorksheetItemView, earliest = earliestScheduleDate): string | undefined {
  return !expedited && date && earliest && date < earliest ? earliest : date;
}

/**
 * A batch as its editor starts with it. Of one that has gone out, all that the bank has not refused is paid,
 * whatever the line's own status is called, and must never go out again.
 */
export function startEditing(worksheet: WorksheetView): WorksheetView {
  const { id, status, template, items, meta } = worksheet;
  const hasGoneOut = status === WorksheetStatus.Error || (!template && sentStatuses.includes(status));
  const marked = items.map((item) =>
    hasGoneOut && !openStatuses.includes(item.status) ? { ...item, status: WorksheetStatus.Scheduled } : item,
  );
  // Where all payments share one day, it has to suit the slowest of them.
  const common = meta.singleDateRequired
    ? getWorksheetLatestEarliestDate({ ...worksheet, items: marked }, dayjs().format('YYYY-MM-DD'))
    : undefined;
  return {
    ...worksheet,
    items: marked.map((item) => ({
      ...item,
      // What the bank keeps is edited as a whole; payees of a new batch are picked first where the screen is small.
      selected: id !== undefined,
      hasChanged: false,
      ...(item.status !== WorksheetStatus.Scheduled && { date: chooseDate(item, common) }),
    })),
  };
}
