/*
 * Runs settleSplit and findDescriptionMistake over tables of cases, covering rounding, missing
 * totals and blank or unprintable descriptions.
 */
import { expect, test } from 'vitest';
import { SplitType } from '@/api/money-movement-values';
import { findDescriptionMistake } from '../model/worksheetGlobals';
import { settleSplit, type SplitValues } from './settleSplit';

const { Amount, Percent } = SplitType;

// Ten percent of 55.55 is 5.555 and is expected as 5.56; 333.33 of 1000 is 33.333 percent and is
// expected as 33. A total of 0 drops the old percentage, as no share of it can be worked out.
test.each<[SplitValues & { amount?: number }, second: number | undefined, percent: number | undefined]>([
  [{ amount: 1000, splitType: Percent, splitPercent: 25 }, 250, 25],
  [{ amount: 55.55, splitType: Percent, splitPercent: 10 }, 5.56, 10],
  // Without a total nothing of the one before may stay.
  [{ splitType: Percent, splitPercent: 25, secondarySplitAmount: 250 }, 0, 25],
  [{ amount: 1000, splitType: Percent, secondarySplitAmount: 250 }, undefined, undefined],
  [{ amount: 1000, splitType: Amount, secondarySplitAmount: 333.33 }, 333.33, 33],
  [{ amount: 0, splitType: Amount, secondarySplitAmount: 100, splitPercent: 10 }, 100, undefined],
  [{ amount: 1000 }, undefined, undefined],
])('%o sends %s, %s percent, to the second account', (item, secondarySplitAmount, splitPercent) => {
  // toEqual treats a key that is undefined like one that is absent, so these rows don't tell the
  // two apart.
  expect(settleSplit(item)).toEqual({ ...item, secondarySplitAmount, splitPercent });
});

test.each([
  ['May pay', undefined],
  ['May-pay', 'validation'],
  ['Löhne', 'validation'],
  ['  ', 'required'],
  ['', 'required'],
  [undefined, 'required'],
])('the description %s', (description, mistake) => {
  expect(findDescriptionMistake(description)).toBe(mistake);
});
