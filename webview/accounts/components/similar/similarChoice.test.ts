/*
 * Checks which request body a choice of similar transactions ends up as, building the choices with
 * toggleChoice and reading them with describeChoice.
 */
import { expect, test } from 'vitest';
import { describeChoice, toggleChoice } from './useSimilarTransactions';

const listed = [1, 2, 3];
const all = { isAll: true, ids: [] };
const none = { isAll: false, ids: [] };

// Sparing 2 while all are chosen leaves 1 and 3 of the listed rows. The last case ticks 3 and
// unticks it as '3', so ids must match across number and string.
test.each([
  ['nothing', none, undefined],
  ['all, also those not loaded yet', all, { applyAll: true }],
  ['all but one that was spared', toggleChoice(all, 2, listed), { transactionIds: [1, 3] }],
  ['one', toggleChoice(none, 3, listed), { transactionIds: [3] }],
  ['none after all', toggleChoice(toggleChoice(none, 3, listed), '3', listed), undefined],
])('the bank is told to change %s', (_what, choice, body) => {
  expect(describeChoice(choice)).toEqual(body);
});
