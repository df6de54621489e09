/*
 * Gathers transfers under the formatted text of their scheduled date, by year or by month. One
 * helper does both, and the year groups alone are sorted afterwards.
 */
import type { ScheduledTransfer } from '@/api/money-movement';
import { displayApiDate } from '@/ui-kit/format';

export interface TransferGroup {
  /** "2024", or "March 2024". */
  date: string;
  transfers: ScheduledTransfer[];
}

function groupBy(transfers: readonly ScheduledTransfer[], format: string): TransferGroup[] {
  const groups = new Map<string, ScheduledTransfer[]>();
  for (const transfer of transfers) {
    const date = displayApiDate(transfer.scheduledDate, format);
    // A Map keeps its keys in the order they first came, so groups and their transfers follow the
    // input.
    groups.set(date, [...(groups.get(date) ?? []), transfer]);
  }
  return [...groups].map(([date, list]) => ({ date, transfers: list }));
}

export const groupByYear = (transfers: readonly ScheduledTransfer[]): TransferGroup[] =>
  groupBy(transfers, 'YYYY').toSorted((a, b) => Number(a.date) - Number(b.date));

/** In the order of the answer: the newest first. */
export const groupByMonth = (transfers: readonly ScheduledTransfer[]): TransferGroup[] => groupBy(transfers, 'MMMM YYYY');
