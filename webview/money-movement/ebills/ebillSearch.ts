import dayjs from 'dayjs';
import type { EBill } from '@/api/money-movement';
import { getBankToday } from '@/core/session';
import { displayApiDate, formatApiDate } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { ebillSearchL10n as texts } from '../texts/ebillTexts';

/** What the past bills are searched by. */
export interface EbillSearchCriteria {
  searchTerm?: string;
  searchTermType?: string;
  startDate?: string | null;
  endDate?: string | null;
}

/** The days that a bill may have been due on to be found. */
export function getEbillSearchWindow() {
  const today = dayjs(getBankToday());
  return { startDate: today.subtract(6, 'month').subtract(1, 'day'), endDate: today.add(30, 'day') };
}

export function ebillSearchSchema() {
  const { startDate: first, endDate: last } = getEbillSearchWindow();
  const day = (isInOrder: (value: string, other: EbillSearchCriteria) => boolean) =>
    schema.string().nullable().test('day', texts.invalidDate, (value, { parent }) =>
      !value || (value >= formatApiDate(first) && value <= formatApiDate(last) && isInOrder(value, parent)),
    );
  return schema.object({
    startDate: day((value, { endDate }) => !endDate || value <= endDate),
    endDate: day((value, { startDate }) => !startDate || value >= startDate),
  });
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
    const month = displayApiDate(ebill.dueDate, 'MMMM YYYY');
    groups.set(month, [...(groups.get(month) ?? []), ebill]);
  }
  return [...groups];
}
