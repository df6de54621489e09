import type { EBill } from '@/api/money-movement';
import { formatApiDate, parseMoneyMovementDate } from '../model/dates';

/** What the past bills are searched by. */
export interface EbillSearchCriteria {
  searchTerm?: string;
  searchTermType?: string;
  startDate?: string | null;
  endDate?: string | null;
}

/** The server looks into all fields: the chosen one is only shown. */
export const toEbillQuery = ({ searchTerm, searchTermType, startDate, endDate }: EbillSearchCriteria) => ({
  ...(searchTerm && searchTermType && { term: searchTerm }),
  ...(startDate && { startDate: formatApiDate(startDate) }),
  ...(endDate && { endDate: formatApiDate(endDate) }),
});

/** By the month in which they were due, in the order of the list. */
export function groupEbillsByMonth(ebills: readonly EBill[]): [month: string, ebills: EBill[]][] {
  const groups = new Map<string, EBill[]>();
  for (const ebill of ebills) {
    const month = parseMoneyMovementDate(ebill.dueDate).format('MMMM YYYY');
    groups.set(month, [...(groups.get(month) ?? []), ebill]);
  }
  return [...groups];
}
