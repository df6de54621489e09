/*
 * Checks the arithmetic and the rules behind goals, budgets and the viewed period, without
 * rendering anything. The clock is fixed before each test, as due dates, ages and month ranges are
 * measured from today. Goal tests start from one saved goal and change single fields; budget tests
 * build months from small line records.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Account } from '@/api/accounts';
import type { Goal } from '@/api/goals';
import type { BudgetPeriod } from '@/api/budgets';
import { budgetPieData, groupBudgetCategories, groupLines, isOverspent, sumBudgetLines, sumBudgetPeriods } from './budget/budgetMath';
import { findGoalErrors, goalFormInitialValues, toGoalRequest, type GoalFormValues } from './goals/goalForm';
import { monthlyNeed, percentText } from './goals/goalProgress';
import { isValidMonthRange, periodOfMonths } from './period/viewedPeriod';

// Every expectation about dates below counts from 17 May 2024.
beforeEach(() => {
  vi.useFakeTimers();
  vi.setSystemTime(new Date('2024-05-17T12:00:00-04:00'));
});
afterEach(() => {
  vi.useRealTimers();
});

const account = (id: number): Account => ({ id, name: `Account ${id}` }) as Account;
const eligible = [account(1), account(2)];

/**
 * Account 9 belongs to the goal but is not among the eligible ones, 1 and 2. 1000 of the 1200 are
 * still to be saved.
 */
const saved: Goal = {
  id: 7,
  type: 'OTHER',
  name: 'Boat',
  targetAmount: 1200,
  currentAmount: 200,
  startDate: '2024-01-01',
  targetDate: '2025-04-06',
  accounts: [
    { id: 1, percentage: 40, userAccount: account(1) },
    { id: 9, percentage: 60, userAccount: account(9) },
  ],
};

/**
 * Gives only the names of the refused fields. Their order counts as well, because toEqual compares
 * the arrays place by place.
 */
const errorsOf = (changes: Partial<GoalFormValues>) =>
  Object.keys(findGoalErrors({ ...goalFormInitialValues(eligible, saved), ...changes }));

// Both shares, 40 and 60, must be in the request although the form is filled with eligible
// accounts that lack number 9. With true as its second argument, findGoalErrors accepts that every
// listed account is left out.
test('an account that is left out just now stays with its goal when the goal gets another name', () => {
  const values = { ...goalFormInitialValues(eligible, saved), name: 'Ship' };
  const request = toGoalRequest(values, eligible, saved);
  expect(request.accounts.map(({ id, percentage }) => [id, percentage])).toEqual([[1, 40], [9, 60]]);
  expect(request).not.toHaveProperty('retirementAge');
  const withoutOthers = { ...values, accounts: values.accounts.map((row) => ({ ...row, include: false })) };
  expect(findGoalErrors(withoutOthers, true)).toEqual({});
});

// A start after the target is reported at both dates: 2026-01-01 lies behind the saved 2025-04-06.
// For a retirement, the birthday takes the target's place: born 1970-06-15, age 53 falls on
// 2023-06-15, after the start of 2023-01-01, but age 52 falls on 2022-06-15, before the saved
// start of 2024-01-01.
test.each<[Partial<GoalFormValues>, string[]]>([
  [{}, []],
  [{ name: 'x' }, ['name']],
  [{ targetAmount: 0.5, rateOfReturn: 101 }, ['targetAmount', 'rateOfReturn']],
  [{ startDate: '2026-01-01' }, ['startDate', 'targetDate']],
  [{ startDate: '1899-12-31', targetDate: '2100-01-01' }, ['startDate', 'targetDate']],
  [{ accounts: [{ id: 1, name: '', include: true, percentage: null }] }, ['accounts']],
  [{ accounts: [{ id: 1, name: '', include: false, percentage: null }] }, ['accounts']],
  [{ type: 'RETIREMENT', dateOfBirth: '1970-06-15', retirementAge: '53', startDate: '2023-01-01' }, []],
  [{ type: 'RETIREMENT', dateOfBirth: '1970-06-15', retirementAge: '52' }, ['startDate', 'retirementAge']],
  [{ type: 'RETIREMENT', dateOfBirth: '2024-05-18', retirementAge: '121' }, ['dateOfBirth', 'retirementAge']],
])('%j is refused at %j', (changes, fields) => {
  expect(errorsOf(changes)).toEqual(fields);
});

// The missing 1000 is spread over the months left: ten until 2025-03-17 make 100 each. Less than a
// month, as until 2024-06-10, counts as one.
test.each([
  ['2025-03-17', 100],
  // Three times 333.33 would leave a cent to save.
  ['2024-08-17', 333.34],
  ['2024-06-10', 1000],
  // Once the day has passed, all that is missing is needed.
  ['2023-01-01', 1000],
])('a goal due on %s needs %d a month', (targetDate, need) => {
  expect(monthlyNeed({ ...saved, targetDate })).toBe(need);
});

// 0.999 must not be rounded up to 100%. As floats, 0.29 times 100 is 28.999999999999996, which a
// plain cut would turn into 28%.
test('percentages are cut, and exactly', () => {
  expect([0.999, 1.5, 0.29, 0, undefined].map((percentComplete) => percentText({ percentComplete }))).toEqual([
    '99%', '150%', '29%', '0%', '0%',
  ]);
});

// April to May is not current although it ends in this month, since both ends have to lie in it.
// February 2024 ends on the 29th, as it is a leap year.
test.each([
  ['05-2024', '05-2024', '2024-05-01', '2024-05-31', true],
  ['04-2024', '05-2024', '2024-04-01', '2024-05-31', false],
  ['02-2024', '02-2024', '2024-02-01', '2024-02-29', false],
])('%s to %s', (start, end, periodStartDate, periodEndDate, isCurrent) => {
  expect(periodOfMonths(start, end)).toEqual({ periodStartDate, periodEndDate, isCurrent });
});

// The earliest month is 24 before the current one, May 2022, and is itself allowed; April 2022 is
// one too early.
test.each([
  ['05-2022', '05-2024', true],
  ['04-2022', '05-2024', false],
  ['05-2024', '06-2024', false],
  ['05-2024', '04-2024', false],
  [null, '05-2024', false],
])('from %s to %s may be viewed: %s', (start, end, isValid) => {
  expect(isValidMonthRange(start, end)).toBe(isValid);
});

const line = (id: number, name: string, actualAmount: number, budgetAmount: number, difference?: number) => ({
  id: id + 100,
  category: { id, name, group: 'Food', type: 'EXPENSE_DISCRETIONARY' },
  actualAmount,
  budgetAmount,
  difference,
});
const month = (periodStart: string, actualExpense: number, ...budgetCategories: object[]) =>
  ({ periodStart, periodEnd: periodStart, actualExpense, actualIncome: 0, budgetExpense: 0, budgetIncome: 0, incomeDifference: 0, expenseDifference: 0, budgetCategories }) as BudgetPeriod;

// The months come out of order, yet the sum runs from the earliest to the latest. Fruit is 1 of 2
// in each of the three, so 3 of 6 with a difference of 3. Fish, with nothing spent or planned,
// drops out of the groups, and Food moves before Fruit. No months at all give zeros and empty
// dates.
test('months are summed to the cent, and lines by category', () => {
  const sum = sumBudgetPeriods([
    month('2024-04-01', 0.7, line(1, 'Fruit', 1, 2, 5), line(2, 'Food', 0, 50)),
    month('2024-03-01', 0.1, line(1, 'Fruit', 1, 2), line(3, 'Fish', 0, 0)),
    month('2024-05-01', 10.005, line(1, 'Fruit', 1, 2, -2)),
  ]);
  expect(sum).toMatchObject({ actualExpense: 10.805, periodStart: '2024-03-01', periodEnd: '2024-05-01' });
  expect(sum.budgetCategories![0]).toMatchObject({ actualAmount: 3, budgetAmount: 6, difference: 3 });
  const used = groupBudgetCategories(sum, ['EXPENSE_DISCRETIONARY'], false);
  expect(groupLines(used).map(([group, lines]) => [group, lines.map(({ category }) => category.name)])).toEqual([
    ['Food', ['Food', 'Fruit']],
  ]);
  expect(sumBudgetPeriods([])).toMatchObject({ actualExpense: 0, periodStart: '', periodEnd: '', budgetCategories: [] });
});

// Three totals of 33.33 would make 99.99, whereas three lines of 100 / 3 make 100.
test('what is planned for a year is the sum of its lines, which a month’s own total may cut', () => {
  const third = line(1, 'Fruit', 0, 100 / 3);
  const months = Array.from({ length: 3 }, (_, index) => ({ ...month(`2024-0${index + 1}-01`, 0, third), budgetExpense: 33.33 }));
  const year = sumBudgetPeriods(months);
  expect([year.budgetExpense, sumBudgetLines(year.budgetCategories!).budgetAmount]).toEqual([100, 100]);
});

// Spending exactly the budget is not too much; a single cent above it is.
test.each([
  [[41.199999999999996], 41.2, false],
  // As floats, these three add up to 0.6000000000000001.
  [[0.1, 0.2, 0.3], 0.6, false],
  [[41.21], 41.2, true],
])('%j spent of %d is too much: %s', (amounts, budgetAmount, isTooMuch) => {
  const { actualAmount } = sumBudgetLines(amounts.map((amount) => line(1, 'Fruit', amount, 0)));
  expect(isOverspent({ actualAmount, budgetAmount })).toBe(isTooMuch);
});

// With nothing spent or planned, the second slice has the value 1, so that there is a ring to
// draw, but its amount still tells 0. Overspending leaves 0 rather than a negative slice, and
// 120.456 is cut to 120.45, not rounded.
test.each([
  [0, 0, [0, 1], [0, 0]],
  [120.456, 100, [120.45, 0], [120.45, 0]],
  [40, 100, [40, 60], [40, 60]],
])('the ring of %d spent of %d', (actualAmount, budgetAmount, values, told) => {
  const slices = budgetPieData({ actualAmount, budgetAmount }, 'Spent', 'Left');
  expect(slices.map(({ value }) => value)).toEqual(values);
  expect(slices.map(({ value, amount }) => amount ?? value)).toEqual(told);
});

