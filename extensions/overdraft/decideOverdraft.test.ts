/*
 * Checks decideOverdraft with a table of permission, restriction reason and courtesy against the
 * expected decision, then with no status at all.
 */
import { expect, it } from 'vitest';
import { decideOverdraft } from './overdraftStatus';

// Permission wins even over a suspended courtesy (first row); without the reason 'ExceptionPlan'
// an opt-out is not explained (last row).
it.each([
  [true, 'Other', 'Suspended', 'open'],
  [false, 'ExceptionPlan', 'BankOptOut', 'explain'],
  [false, 'ExceptionPlan', 'CustomerOptOut', 'explain'],
  [false, 'ExceptionPlan', null, 'explain'],
  [false, 'ExceptionPlan', undefined, 'explain'],
  [false, 'ExceptionPlan', 'Suspended', 'nothing'],
  [false, null, 'BankOptOut', 'nothing'],
])('allowed: %s, reason %s, courtesy %s: %s', (IsAllowRegEOptIn, OverdraftRestrictionReason, OverdraftCourtesy, decision) => {
  const status = { IsAllowRegEOptIn, IsRegulationEOptIn: false, OverdraftRestrictionReason, OverdraftCourtesy };
  expect(decideOverdraft(status)).toBe(decision);
});

it('nothing happens while the bank says nothing', () => {
  expect(decideOverdraft(undefined)).toBe('nothing');
});
