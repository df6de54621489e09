/*
 * Checks the native sign-in on two levels. The built transformer first runs without a browser in a
 * script engine and reports the screens it went through; the same kind of sign-in is then done by
 * hand on the app's own screen. The user name decides which way the bank leads: straight in, by
 * code, by questions, by a password change, by enrolment or by a captcha.
 */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { expect, test } from 'vitest';
import { bankUrl, useBrowser } from './support/browser';

const open = useBrowser();
const run = promisify(execFile);

/**
 * One set of answers serves every user name in the table, with a value for each kind of field the
 * screens may ask for.
 */
const typed = {
  password: 'demo',
  mfaOTP: '123456',
  secretQuestion: 'Rex',
  newPassword: 'Harbour27',
  confirmPassword: 'Harbour27',
};

// The second column is the exact order of screens. SECRET_QUESTION stands there twice because that
// user is asked twice before getting in.
test.each([
  ['customer', ['USER_NAME_PASSWORD']],
  ['code', ['USER_NAME_PASSWORD', 'SELECT_MFA', 'MFA']],
  ['questions', ['USER_NAME_PASSWORD', 'SECRET_QUESTION', 'SECRET_QUESTION']],
  ['expired', ['USER_NAME_PASSWORD', 'PASSWORD_CHANGE_REQUIRED']],
])("in the app's own script engine %s signs in", async (username, screens) => {
  // Needs a built transformer in dist and a Rhino command, taken from RHINO or found on the path.
  // If the command exits with an error, the promise rejects and the test fails with it.
  const { stdout } = await run(process.env.RHINO || 'rhino', [
    'e2e/support/nativeHost.js',
    'dist/login-transformer/transformer.js',
    bankUrl,
    JSON.stringify({ username, ...typed }),
  ]);
  // The host script prints a single JSON value; any other output would make the parsing fail.
  expect(JSON.parse(stdout)).toEqual({ seen: screens, isAuthenticated: true });
});

const nativeLogin = { at: '/velto:returnToNativeLogin?username=enrol' } as const;

test("on the app's own screen a person enrols a phone and signs in", async () => {
  const { page } = await open(nativeLogin);
  await page.getByLabel('Your password').fill('wrong');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('alert').getByText('The user name or password isn’t right.').waitFor();
  // The name is typed again after the refusal, and the phone can be enrolled only once the
  // password has been accepted.
  await page.getByLabel('Your user name').fill('enrol');
  await page.getByLabel('Your password').fill('demo');
  await page.keyboard.press('Enter');

  await page.getByRole('radio', { name: 'Text message' }).check();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio').last().check();
  await page.getByRole('textbox').fill('(555) 010-1234');
  await page.getByRole('button', { name: 'Send code' }).click();
  await page.getByLabel('Code', { exact: true }).fill('123456');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'I’m done' }).click();
  await page.getByRole('dialog').getByRole('button').last().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('combobox').first().waitFor();
});

test('the app shows a proof that a person signs in only when the bank asks for it', async () => {
  const { page } = await open({ at: '/velto:returnToNativeLogin?username=captcha' });
  await page.getByLabel('Your password').fill('demo');
  // The box is looked for before the first attempt, because the bank asks for the proof only in
  // answer to it. The second attempt then carries the proof and leads into the application.
  expect(await page.getByLabel('I am not a robot').isVisible()).toBe(false);
  await page.keyboard.press('Enter');
  await page.getByLabel('I am not a robot').check();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.waitForURL('**/native/#accounts/overview');
});
