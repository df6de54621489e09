/*
 * Keeps each profile's monthly budgets and compares them with what was really earned and spent. A
 * new budget starts from the average of the last three full months. For a given month, planned
 * amounts are set beside the category sums of the transactions to give lines and totals, and these
 * periods are what the PDF and CSV writers print. Amounts are stored in dollars, but totals are
 * added in cents so that rounding errors don't build up. Line ids are category ids moved up by a
 * fixed offset, which has to be taken off again when an amount is changed.
 */
import type { BudgetLine, BudgetPeriod } from '../../webview/api/budgets';
import type { World } from '../area';
import { currentCustomer, profilePart } from '../session';
import { createPdf } from './pdf';
import { toCents } from './transactions';
import { budgetCategories, isIncome, monthOf, sumCategories, totalCents, type BankMonth } from './wellness';

interface BankBudget {
  id: number;
  /** What is planned for a month, by category. */
  amounts: Record<number, number>;
}

const LINE_IDS = 70_000;
const MONTHS_OF_HISTORY = 3;

/** A month's average of the three months before this one. */
function averageAmounts(world: World): BankBudget['amounts'] {
  const { firstDay } = monthOf(world, -MONTHS_OF_HISTORY);
  // The range ends with the last day of the previous month, so the unfinished current month can't
  // pull the average down.
  const sums = sumCategories(world, firstDay, monthOf(world, -1).lastDay);
  // A category whose sum is negative is planned as 0. The divisor stays 3 even if a month had
  // nothing: 10,000 cents become 33.33 dollars a month.
  return Object.fromEntries(
    sums.map(({ category, cents }) => [category.id, Math.round(Math.max(0, cents) / MONTHS_OF_HISTORY) / 100]),
  );
}

/** Priya, who may only look at a budget, and Rosalind have one from the beginning. */
const BEGIN_WITH_A_BUDGET = ['code', 'business'];

export const budgetsOf = (world: World) =>
  profilePart(world, 'budgets', () => {
    const hasOne = BEGIN_WITH_A_BUDGET.includes(currentCustomer(world).userName);
    // The counter is separate from the list, so ids don't depend on how many budgets are in it.
    // The first budget a customer creates gets 11, clear of the 1 used here.
    return { created: 0, list: hasOne ? [{ id: 1, amounts: averageAmounts(world) }] : ([] as BankBudget[]) };
  });

/**
 * The averages are copied into the budget once; later transactions don't change what was planned.
 */
export function createBudget(world: World): BankBudget {
  const budgets = budgetsOf(world);
  budgets.created += 1;
  const budget = { id: 10 + budgets.created, amounts: averageAmounts(world) };
  budgets.list.push(budget);
  return budget;
}

export function describePeriod(world: World, budget: BankBudget, { firstDay, lastDay }: BankMonth): BudgetPeriod {
  const sums = sumCategories(world, firstDay, lastDay);
  const lines = budgetCategories(world).map(({ id, name, group, type }): BudgetLine => {
    // A category without transactions in the period has no sum and counts as 0, so its line still
    // appears.
    const actualAmount = (sums.find(({ category }) => category.id === id)?.cents ?? 0) / 100;
    const budgetAmount = budget.amounts[id] ?? 0;
    const category = { id, name, group, type: type as BudgetLine['category']['type'] };
    return { id: LINE_IDS + id, category, actualAmount, budgetAmount, difference: budgetAmount - actualAmount };
  });
  // Every line that isIncome doesn't accept is added to the expense side.
  const planned = (income: boolean) =>
    lines.reduce((cents, line) => cents + (isIncome(line.category) === income ? toCents(line.budgetAmount) : 0), 0) / 100;
  const [actualIncome, actualExpense] = [totalCents(sums, true) / 100, totalCents(sums, false) / 100];
  const [budgetIncome, budgetExpense] = [planned(true), planned(false)];
  // Plan minus actual, for income and expense alike: 500 planned and 620 spent gives -120, and so
  // does 120 more income than planned.
  const difference = (a: number, b: number) => (toCents(a) - toCents(b)) / 100;
  return {
    periodStart: firstDay,
    periodEnd: lastDay,
    actualIncome,
    budgetIncome,
    incomeDifference: difference(budgetIncome, actualIncome),
    actualExpense,
    budgetExpense,
    expenseDifference: difference(budgetExpense, actualExpense),
    budgetCategories: lines,
  };
}

/** The months between two days. One without any transaction has no record. */
export function listPeriods(world: World, budget: BankBudget, from: string, to: string): BudgetPeriod[] {
  // Covers the current month and the 35 before it, turned round so that the oldest comes first.
  // Earlier months are not listed, whatever the range asked for.
  const months = Array.from({ length: 36 }, (_, index) => monthOf(world, -index)).reverse();
  // A month has to lie wholly inside the range; one that is cut by either end is left out. The
  // days are compared as text, which works because the year comes first.
  return months
    .filter(({ firstDay, lastDay }) => firstDay >= from && lastDay <= to && sumCategories(world, firstDay, lastDay).length)
    .map((month) => describePeriod(world, budget, month));
}

/**
 * Changes the budget in place and returns the category id, with the line offset removed. A
 * category that had no planned amount gets one.
 */
export const setAmount = (budget: BankBudget, lineId: string, amount: number): number => {
  const id = Number(lineId) - LINE_IDS;
  budget.amounts[id] = amount;
  return id;
};

/**
 * A line is dropped from the files only if nothing was planned and nothing happened; either amount
 * alone keeps it.
 */
const used = ({ budgetCategories: lines }: BudgetPeriod) =>
  lines.filter(({ actualAmount, budgetAmount }) => actualAmount || budgetAmount);

export const budgetFiles: Record<string, { type: string; write: (periods: BudgetPeriod[]) => string | Buffer }> = {
  PDF: {
    type: 'application/pdf',
    // Names are cut and padded to 40 characters and amounts right-aligned in 12, so the columns
    // line up if the font has a fixed width.
    write: (periods) =>
      createPdf([
        'Quorvan - Budget',
        ...periods.flatMap((period) => [
          '',
          `${period.periodStart} to ${period.periodEnd}`,
          ...used(period).map(
            ({ category, budgetAmount, actualAmount }) =>
              `${category.name.slice(0, 40).padEnd(40)} ${budgetAmount.toFixed(2).padStart(12)} ${actualAmount.toFixed(2).padStart(12)}`,
          ),
        ]),
      ]),
  },
  CSV: {
    type: 'text/csv; charset=utf-8',
    // The category is quoted so that a comma in a name can't split the row. The month is the first
    // seven characters of the start day, such as 2026-03.
    write: (periods) =>
      [
        'Month,Category,Budget,Actual',
        ...periods.flatMap((period) =>
          used(period).map(
            ({ category, budgetAmount, actualAmount }) =>
              `${period.periodStart.slice(0, 7)},"${category.name}",${budgetAmount.toFixed(2)},${actualAmount.toFixed(2)}`,
          ),
        ),
      ].join('\r\n'),
  },
};
