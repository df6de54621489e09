import { WorksheetStatus } from '@/api/money-movement-values';
import { firstDayFrom } from '../../model/cutoff';
import type { WorksheetView } from '../model/worksheetView';

/** A day on which something is to be paid, and which is over by now, or today's last hour for that is. */
export const findMissedDay = ({ items }: WorksheetView): string | undefined =>
  items.find(
    ({ amount, date, status, destination }) =>
      amount && date && status !== WorksheetStatus.Scheduled && date < firstDayFrom(date, destination.transferMethod),
  )?.date;
