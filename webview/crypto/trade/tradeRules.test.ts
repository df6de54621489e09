/*
 * Checks at the cent where a balance begins to cover a purchase with its fee.
 */
import { expect, test } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { coversPurchase } from './tradeRules';

test.each([
  [101.99, 100, false],
  [102, 100, true],
  // The fee is $1.961, of which the bank takes $1.96.
  [100.01, 98.05, true],
  [100, 98.05, false],
])('$%d pays for Bitcoin of $%d: %s', (preferredBalance, amount, expected) => {
  // Without settings the usual fee rate of 0.02 applies, on which the amounts above are based.
  givenState(() => ({ systemSettings: {} }));
  expect(coversPurchase({ balance: { preferredBalance } }, amount)).toBe(expected);
});
