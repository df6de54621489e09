/*
 * Runs the rules of the search form over a table of inputs, once as the plain form and once with
 * all filters, and compares the names of the refused fields. Days are counted from the current
 * date, so the window of two years does not outdate the cases.
 */
import '../../transactionTexts.testSupport';
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { createTransactionSearchSchema } from './transactionSearchSchema';
import { defaultTransactionSearch } from './transactionSearchValues';

const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD');

/** The fields that are refused. An empty input counts as nothing, as in a form. */
async function check(values: object, isAdvanced: boolean): Promise<string[]> {
  // The defaults hold empty texts for both check numbers, so without this step each case would
  // also test how a number rule takes an empty text.
  const filled = Object.entries({ ...defaultTransactionSearch, ...values }).filter(([, value]) => value !== '');
  try {
    // With abortEarly on, validation would stop at the first failure, and the cases that expect
    // two fields would see one.
    await createTransactionSearchSchema(isAdvanced).validate(Object.fromEntries(filled), { abortEarly: false });
    return [];
  } catch (error) {
    // One field can fail several rules, so repeats are dropped, and sorting frees the result from
    // the order of the checks.
    return [...new Set((error as { inner: { path: string }[] }).inner.map(({ path }) => path))].sort();
  }
}

test.each<[string, object, plain: string[], all: string[]]>([
  ['nothing', {}, [], []],
  ['two days in order', { startDate: day(-9), endDate: day(-2) }, [], []],
  ['today two years ago', { startDate: dayjs().subtract(2, 'year').format('YYYY-MM-DD') }, [], []],
  ['an older day', { startDate: day(-800) }, ['startDate'], ['startDate']],
  ['the last day alone', { endDate: day(-2) }, ['startDate'], ['startDate']],
  ['days in the wrong order', { startDate: day(-2), endDate: day(-9) }, ['endDate', 'startDate'], ['endDate']],
  ['one check', { startCheckNumber: '7' }, ['endCheckNumber'], []],
  ['the last check alone', { endCheckNumber: '7' }, ['startCheckNumber'], ['startCheckNumber']],
  ['checks in the wrong order', { startCheckNumber: '9', endCheckNumber: '7' }, ['endCheckNumber'], ['endCheckNumber']],
  [
    'no check number',
    { startCheckNumber: 'x', endCheckNumber: '1.5' },
    ['endCheckNumber', 'startCheckNumber'],
    ['endCheckNumber', 'startCheckNumber'],
  ],
  ['the highest amount alone', { endAmount: 5 }, ['startAmount'], ['startAmount']],
  ['amounts from zero', { startAmount: 0, endAmount: 5 }, [], []],
  ['amounts in the wrong order', { startAmount: 9, endAmount: 5 }, ['endAmount'], ['endAmount']],
])('%s', async (_name, values, plain, all) => {
  expect(await check(values, false)).toEqual(plain);
  expect(await check(values, true)).toEqual(all);
});

test('yesterday needs no dates', async () => {
  // The end is 900 days old and has no start, yet the switch lifts both rules.
  expect(await check({ useYesterdayDate: true, endDate: day(-900) }, true)).toEqual([]);
});
