/*
 * Runs the real step schemas against sample values and compares the message for one field. The
 * host and the default texts are loaded first, because the rules take their messages from the
 * translator when a schema is made.
 */
import '@/shell/extension-host/loadScreenKit';
import { addTranslations } from '@/core/l10n/translator';
import { beforeAll, expect, it } from 'vitest';
import { DefaultRecoveryTexts } from '../forgot-password/DefaultRecoveryTexts';
import { loadHost } from '../host-contract';
import { schemaForStep } from './schemas';
import { RecoveryStep, SelfEnrollmentStep, StepItemType, type StepItem, type StepState } from './steps';

// The host must be loaded before any schema is made, as the rules read it directly.
beforeAll(async () => {
  await loadHost();
  const texts = Object.entries(DefaultRecoveryTexts);
  // Texts are registered bundle by bundle, since the keys the rules look up carry the bundle's
  // name.
  for (const name of new Set(texts.map(([, { bundle }]) => bundle))) {
    const own = texts.filter(([, { bundle }]) => bundle === name).map(([key, { value }]) => [key, value]);
    addTranslations(name, Object.fromEntries(own));
  }
});

const byAccount = { verificationType: 'accountRadio' };
const bySsn = { verificationType: 'ssnRadio' };
const username = RecoveryStep.VerificationForgotUsername;
const password = RecoveryStep.VerificationForgotPassword;

// Each row holds the state, the field under test, the form's values and the expected message;
// undefined means that field passes.
it.each<[StepState, string, object, string | undefined]>([
  [username, 'account', { ...byAccount, accountType: 'CC', account: '4111' }, 'Credit Card Number must be 16 digits'],
  [username, 'account', { ...byAccount, accountType: 'DP', account: '4' }, undefined],
  [username, 'account', { ...byAccount, accountType: 'DP', account: '4a' }, 'Enter a numeric Account Number'],
  [username, 'account', bySsn, undefined],
  [username, 'fullSSN', byAccount, undefined],
  [username, 'fullSSN', { ...bySsn, fullSSN: '12345' }, 'SSN/TaxID must be 9 digits'],
  [username, 'phone', { phone: '617-555-0142' }, 'Phone Number must contain 10 digits'],
  [username, 'dateOfBirth', { dateOfBirth: null }, 'Enter a Date of Birth'],
  [password, 'ssnLast5', { ssnLast5: '12a45' }, 'SSN/TaxID must be 5 digits'],
  [password, 'ssnLast5', { ssnLast5: '04321' }, undefined],
  [password, 'loginId', {}, 'Enter a User Name'],
  [RecoveryStep.CreatePassword, 'confirmNewPassword', { newPassword: 'Hi', confirmNewPassword: 'hi' }, 'Passwords must match'],
  [SelfEnrollmentStep.Username, 'confirmLoginId', { loginId: 'a', confirmLoginId: 'A' }, 'Does not match the new User Name'],
])('%s, %s, %j: %s', async (state, key, values, message) => {
  // The tested key is added even when it has no value, or a row such as loginId with no values
  // would get no rule. Only the keys matter to the schemas, hence one type for all.
  const items = [key, ...Object.keys(values)].map((name) => ({ key: name, type: StepItemType.Input })) as StepItem[];
  // Without abortEarly set to false, the first failure of another field could hide the one looked
  // for.
  const failure = await schemaForStep(state)({ state, items })!
    .validate(values, { abortEarly: false })
    .then(
      () => undefined,
      (error: { inner: { path: string; message: string }[] }) => error.inner.find(({ path }) => path === key),
    );
  // Other fields may still fail in a row that expects undefined; only the tested one counts.
  expect(failure?.message).toBe(message);
});
