/*
 * Checks two sets of rules: which amount and day payEbillAmount proposes for a bill, and which
 * autopay fields are demanded and sent. Both are tables of cases, with the reason for each case in
 * its name.
 */
import { expect, test } from 'vitest';
import type { EBill } from '@/api/money-movement';
import { AutoPayFormModel, autoPaySchema, type AutoPayValues } from '../recipients/autopay/autoPayValues';
import { payEbillAmount } from './payEbillAmount';

/**
 * The two dates differ on purpose for the cases below: the proposed day must be
 * validProcessingDueDate, the 10th, and not dueDate, the 12th.
 */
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
  // The entered amount of 1 must not show in the result. In the second case '2024-03-10' sorts
  // before '2024-03-11', so the earliest day wins; in the third the amount is 0, so the 10th is
  // not used although it could be had.
  expect(payEbillAmount({ ebill, amount: 1, earliestScheduleDate }, option)).toEqual(change);
});

const alerts = { alertWhenScheduled: false, alertWhenSent: false };
const due = { sourceId: 'INTERNAL:1', amountType: 'AMOUNT_DUE', trigger: 'DUE_DATE' } as const;

test.each<[string, AutoPayValues, string[], object?]>([
  ['nothing chosen yet', {}, ['amountType', 'sourceId', 'trigger']],
  ['what a former choice left behind', { ...due, fixedAmount: 0, leadDays: 'TWO' }, [], due],
  ['a fixed amount is needed', { ...due, amountType: 'FIXED_AMOUNT', fixedAmount: null, maxAuthorizedAmount: 5 }, ['fixedAmount']],
  ['… and stands alone', { ...due, amountType: 'FIXED_AMOUNT', fixedAmount: 0.8, maxAuthorizedAmount: 0 }, [], { ...due, amountType: 'FIXED_AMOUNT', fixedAmount: 0.8 }],
  ['too high a limit', { ...due, maxAuthorizedAmount: 1_000_000_000 }, ['maxAuthorizedAmount']],
  ['days before the due date', { ...due, trigger: 'LEAD_DAYS' }, ['leadDays']],
  ['nothing is paid, so no day is asked for', { ...due, amountType: 'PAY_NOTHING', trigger: 'LEAD_DAYS', maxAuthorizedAmount: 5 }, [], { sourceId: due.sourceId, amountType: 'PAY_NOTHING', maxAuthorizedAmount: 5 }],
])('autopay asks for what shows, and sends no more: %s', async (_case, entered, refused, sent) => {
  // Goes through the form's own shape first, as validation and sending both work on that and not
  // on the entered model.
  const values = AutoPayFormModel.modelToForm(entered);
  const failure = await autoPaySchema.validate(values, { abortEarly: false }).then(
    () => undefined,
    (error) => error,
  );
  // With abortEarly off, all refused fields are collected. Valid values leave failure undefined,
  // and a set made from undefined is empty, which equals the set of an empty list.
  expect(new Set(failure?.inner.map(({ path }: { path: string }) => path))).toEqual(new Set(refused));
  if (sent) expect(AutoPayFormModel.formToModel(values)).toEqual({ ...alerts, ...sent });
});
