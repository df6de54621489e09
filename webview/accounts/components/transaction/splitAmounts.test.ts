/*
 * Checks how the parts of a split keep adding up to a total of 100 when an amount is changed or a
 * row removed.
 */
import { expect, it } from 'vitest';
import { addRow, removeRow, settleSplit, type CategoryRow } from './splitAmounts';

const split = (...amounts: (number | undefined)[]): CategoryRow[] => amounts.map((amount, id) => ({ id, amount }));
const amounts = (rows: CategoryRow[]) => rows.map(({ amount }) => amount);

// In the third case 50 and 80 exceed 100, so the changed 80 becomes 100 - 50 - 0.01 = 49.99 and
// the first part keeps 0.01.
it.each([
  ['the rest stays with the first part', split(100, 30), 1, [70, 30]],
  ['too much is cut down', split(70, 120), 1, [0.01, 99.99]],
  ['too much beside another part', split(50, 50, 80), 2, [0.01, 50, 49.99]],
  ['cents that no binary number holds', split(100, 0.1, 0.2), 2, [99.7, 0.1, 0.2]],
  ['an entry that was cleared', split(70, undefined), 1, [100, undefined]],
])('%s', (_what, rows, changed, expected) => {
  expect(amounts(settleSplit(rows, changed, 100))).toEqual(expected);
});

it('a removed part returns to the first one', () => {
  // The first part is worked out anew: 100 - 40 = 60.
  expect(amounts(removeRow(split(10, 40, 50), 2, 100))).toEqual([60, 40]);
  expect(amounts(removeRow(addRow(split(100)), 1, 100))).toEqual([100]);
});
