/*
 * Builds the validation of the transaction search form for either the plain filters or the panel
 * with all of them. Each field checks its own value first, and further tests read its siblings
 * through parent to judge missing halves and the order of a range. Those tests pass when a value
 * they compare is absent, so a half-filled range gets the message about the missing half and not
 * one about order.
 */
import dayjs from 'dayjs';
import { getBankToday } from '@/core/session';
import { formatCurrency } from '@/ui-kit/format';
import { schema } from '@/ui-kit/validation';
import { transactionListTexts } from '../../transactionTexts';

const MOST_CHECK_NUMBER = 9_999_999_999;

/**
 * Read once as the module loads, so the texts have to be in place before this import.
 */
const { dateRange, checkRange, amountRange } = transactionListTexts.validate;

/**
 * An invalid date is still an instance of Date, so its time is checked too; the rules below treat
 * it like an empty field.
 */
const isDay = (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime());
/** What was typed but is no number has its own message. */
const isAbsent = (value: unknown) => value === undefined || value === null || Number.isNaN(value);

/**
 * Compares whole days and includes both ends: with 2026-03-05 as the bank's day, 2024-03-05 to
 * 2028-03-05 pass.
 */
function isNearToday(day: Date) {
  const today = dayjs(getBankToday());
  return !today.subtract(2, 'year').isAfter(day, 'day') && !today.add(2, 'year').isBefore(day, 'day');
}

const date = () => schema.date().dateFieldPattern();

const checkNumber = () =>
  schema
    .number()
    .typeError(checkRange.limit)
    .integer(checkRange.limit)
    .min(0, checkRange.limit)
    .max(MOST_CHECK_NUMBER, checkRange.limit);

interface Siblings {
  startDate?: unknown;
  endDate?: unknown;
  useYesterdayDate?: boolean;
  startCheckNumber?: number;
  endCheckNumber?: number;
  startAmount?: number;
  endAmount?: number;
}

/**
 * The rules of the search form. The panel with all filters also searches for one
 * day, one check and one amount, so there a range may have its first value alone.
 */
export const createTransactionSearchSchema = (isAdvanced: boolean) =>
  schema.object({
    startDate: date()
      .test('window', dateRange.range, (day) => !isDay(day) || isNearToday(day))
      .test('required', dateRange.start, (day, { parent }) => {
        const { endDate, useYesterdayDate } = parent as Siblings;
        return isDay(day) || !isDay(endDate) || Boolean(useYesterdayDate);
      })
      .test('order', dateRange.range, (day, { parent }) => {
        const { endDate } = parent as Siblings;
        // With all filters, a wrong order is reported on the end date alone; the plain form marks
        // both fields.
        return isAdvanced || !isDay(day) || !isDay(endDate) || day <= endDate;
      }),
    endDate: date().test('range', dateRange.range, (day, { parent }) => {
      const { startDate, useYesterdayDate } = parent as Siblings;
      // The query ignores both dates when yesterday is asked for, so an old end date left in the
      // form must not block it.
      if (!isDay(day) || useYesterdayDate) return true;
      return isNearToday(day) && (!isDay(startDate) || startDate <= day);
    }),
    startCheckNumber: checkNumber().test('required', checkRange.start, (number, { parent }) => {
      return !isAbsent(number) || isAbsent((parent as Siblings).endCheckNumber);
    }),
    endCheckNumber: checkNumber()
      .test('required', checkRange.end, (number, { parent }) => {
        return isAdvanced || !isAbsent(number) || isAbsent((parent as Siblings).startCheckNumber);
      })
      .test('order', (number, { parent, createError }) => {
        const { startCheckNumber } = parent as Siblings;
        // Equal numbers pass, so 7 to 7 is a range of one check.
        if (isAbsent(number) || isAbsent(startCheckNumber) || number! >= startCheckNumber!) return true;
        return createError({ message: checkRange.range({ startCheckNumber }) });
      }),
    startAmount: schema
      .number()
      .typeError(amountRange.start)
      .test('required', amountRange.start, (amount, { parent }) => {
        return !isAbsent(amount) || isAbsent((parent as Siblings).endAmount);
      }),
    endAmount: schema
      .number()
      .typeError(amountRange.end)
      .test('order', (amount, { parent, createError }) => {
        // A start alone passes in both forms, since the query then uses it as lowest and highest
        // amount.
        const { startAmount } = parent as Siblings;
        if (isAbsent(amount) || isAbsent(startAmount) || amount! >= startAmount!) return true;
        return createError({ message: amountRange.range({ startAmount: formatCurrency(startAmount) }) });
      }),
  });
