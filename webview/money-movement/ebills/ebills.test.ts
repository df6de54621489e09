import { expect, test } from 'vitest';
import type { EBill } from '@/api/money-movement';
import { payEbillAmount } from './payEbillAmount';

const ebill: EBill = {
  id: 7,
  status: 'UNPAID',
  dueDate: '2024-03-12',
  validProcessingDueDate: '2024-03-10',
  amountDue: 20.2,
  minimumAmountDue: 0,
};

test.each([
  ['the last day in time', 'amountDue', '2024-03-08', { amount: '20.2', scheduleDate: '2024-03-10' }],
  ['as soon as it can be, once that day is too early', 'amountDue', '2024-03-11', { amount: '20.2', scheduleDate: '2024-03-11' }],
  ['nothing has no last day', 'minimumAmountDue', '2024-03-08', { amount: '0', scheduleDate: '2024-03-08' }],
] as const)('a bill is paid in time: %s', (_case, option, earliestScheduleDate, change) => {
  expect(payEbillAmount({ ebill, amount: 1, earliestScheduleDate }, option)).toEqual(change);
});
