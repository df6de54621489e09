import type { EBill } from '@/api/money-movement';

export interface EbillItem {
  ebill?: EBill;
  /** What is entered now. */
  amount: number;
  earliestScheduleDate: string;
}

export const ebillAmounts = ['amountDue', 'balance', 'minimumAmountDue'] as const;
export type EbillAmountOption = (typeof ebillAmounts)[number];

/** The last day that is in time for the bill, unless nothing is due or that day is no longer to be had. */
export function payEbillAmount({ ebill, earliestScheduleDate }: EbillItem, option: EbillAmountOption) {
  const amount = ebill?.[option] ?? 0;
  const inTime = ebill?.validProcessingDueDate ?? '';
  return { amount: String(amount), scheduleDate: amount && inTime >= earliestScheduleDate ? inTime : earliestScheduleDate };
}
