/*
 * Compares the text keys the screens use with the keys that have default texts, so a gap on either
 * side fails the test.
 */
import { expect, it } from 'vitest';
import { DefaultRecoveryTexts } from '../forgot-password/DefaultRecoveryTexts';
import { textsForStep } from './recoveryText';
import { RecoveryStep, SelfEnrollmentStep } from './steps';

/**
 * Flattens a nested text table to its keys, whatever the depth.
 */
const keysIn = (node: object): string[] =>
  Object.values(node).flatMap((entry) => (typeof entry === 'string' ? [entry] : keysIn(entry)));

it('every place on the screens has a text in the bundle it is read from, and no text is without a place', () => {
  // One step per flow is enough, as textsForStep returns the table of the whole flow.
  const steps = [RecoveryStep.ForgotPassword, RecoveryStep.VerificationForgotUsername, SelfEnrollmentStep.Validate];
  const used = steps.flatMap((step) => keysIn(textsForStep(step)));
  const defined = Object.entries(DefaultRecoveryTexts).map(([key, { bundle }]) => `${bundle}:${key}`);
  // The question itself is the label, and each bank writes its own rules for passwords.
  const elsewhere = /:(password\.pattern-description)?$/;
  expect(new Set(used.filter((key) => !elsewhere.test(key)))).toEqual(new Set(defined));
});
