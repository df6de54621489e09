/*
 * Drives the ways into an account for someone who cannot sign in: a forgotten password or user
 * name, self-enrolment, and a reset begun by a representative. `fillIn` sets fields by their input
 * name and `next` presses whichever forward button the step shows. The bank's list of requests
 * then tells in which order the answers went out, which token each carried and how dates and phone
 * numbers were rewritten. Failures are arranged before the press that meets them, by `answerNext`
 * at the bank or by a route in the browser. Where a password is set, `signIn` proves that it
 * counts.
 */
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser, type SeenRequest } from './support/browser';

const open = useBrowser();

/**
 * Anchored at both ends, so "Send a new code" is not taken for "Send code". A step may show only
 * one of these buttons, as a click fails when two match.
 */
const next = (page: Page) => page.getByRole('button', { name: /^(Next|Save password|Send code|Verify code)$/ }).click();

/**
 * Fills only the fields named, one after another, and replaces their content. A single wrong value
 * can so be corrected while the others stay as typed.
 */
async function fillIn(page: Page, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values)) await page.locator(`input[name="${name}"]`).fill(value);
}

/**
 * The birthday is a real leap day, since 1992 divides by 4 and not by 100. The digits are strings,
 * which keeps the leading zero of "04321".
 */
const newCustomer = {
  account: '778899',
  firstName: 'Ada',
  lastName: 'Reed',
  ssnLast5: '04321',
  dateOfBirth: '02/29/1992',
  phone: '617-555-0142',
};

/**
 * Relies on the order inside the dialog: its first button has to be the one that closes it.
 */
const closeDialog = (page: Page) => page.getByRole('dialog').getByRole('button').first().click();

/**
 * Waits for the accounts heading, so a call that resolves proves that the bank took the name and
 * password.
 */
async function signIn(page: Page, userName: string, password: string) {
  await page.getByLabel('User name').fill(userName);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
}

test('a forgotten password: each answer carries the reply before it, and a refused password is no success', async () => {
  const { page, bank } = await open();
  await page.getByRole('link', { name: 'Forgot password?' }).click();
  await fillIn(page, { loginId: 'customer' });
  await next(page);
  await fillIn(page, { firstName: 'Maya', lastName: 'Lindqvist-Okafor', dateOfBirth: '04/17/1988', ssnLast5: '12' });
  await next(page);
  await page.getByText('Enter 5 digits.').waitFor();
  // Two digits are stopped in the form, before any request. Only that field is filled again
  // afterwards, so the others must have kept their values.
  expect(await bank.requests('POST', /forgot-password/)).toEqual([]);
  await fillIn(page, { ssnLast5: '04321' });
  await next(page);

  await page.getByRole('radio', { name: /text message/ }).check();
  await next(page);
  await page.getByText('We sent a code to (•••) •••-0142.').waitFor();
  await page.getByRole('button', { name: 'Send a new code' }).click();
  await page.getByText('A new code is on its way.').waitFor();
  await fillIn(page, { oob: '999999' });
  await next(page);
  await page.getByText('That code isn’t right').waitFor();
  await fillIn(page, { oob: '123456' });
  await next(page);
  await page.getByLabel('What was the name of your first pet?').fill('Rex');
  await next(page);

  // The new password holds "customer" with a capital, and that is still refused. The refusal comes
  // from the bank, as this attempt appears among the sent answers below.
  await fillIn(page, { newPassword: 'Customer27', confirmNewPassword: 'Customer27' });
  await next(page);
  await page.getByText('Your password must not hold your user name').waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
  await fillIn(page, { newPassword: 'Harbour27', confirmNewPassword: 'Harbour27' });
  await next(page);
  await page.getByText('You can now sign in with your new password').waitFor();
  await closeDialog(page);

  // The first request says who is asking; all later ones answer a challenge.
  const [verification, ...answers] = await bank.requests('POST', /forgot-password/);
  expect(verification!.body).toEqual({
    loginId: 'customer',
    firstName: 'Maya',
    lastName: 'Lindqvist-Okafor',
    ssnLast5: '04321',
    dateOfBirth: '1988-04-17',
  });
  const sent = answers.map(({ body }: SeenRequest) => {
    const [item, ...others] = body.challenge.items;
    expect(others).toEqual([]);
    return [body.challenge.type, item.type, item.response];
  });
  // Seven answers in the order they were given. Choosing the text message has no response, and the
  // wrong code and the refused password each appear before their successful repeat. With one token
  // used twice, the check below expects six different ones.
  expect(sent).toEqual([
    ['SELECT_MFA_FORGOT_PASSWORD', 'SMS', undefined],
    ['MFA_FORGOT_PASSWORD', 'OOB_RESEND', 'true'],
    ['MFA_FORGOT_PASSWORD', 'SMS', '999999'],
    ['MFA_FORGOT_PASSWORD', 'SMS', '123456'],
    ['SECRET_QUESTION', 'SECRET_QUESTION', 'Rex'],
    ['CREATE_PASSWORD', 'NEW_PASSWORD', 'Customer27'],
    ['CREATE_PASSWORD', 'NEW_PASSWORD', 'Harbour27'],
  ]);
  // The bank takes each token once: the new code alone is asked for with the first code's reply.
  expect(new Set(answers.map(({ body }) => body.token)).size).toBe(answers.length - 1);
  expect(answers.at(-1)!.body.previousItems).toEqual([expect.objectContaining({ type: 'NEW_PASSWORD' })]);

  await signIn(page, 'customer', 'Harbour27');
});

test('after a lost reply the flow begins anew; a new password may be saved by then', async () => {
  const { page } = await open({ at: '#pre-auth/forgot-password' });
  // `fetch` lets the request reach the bank and `abort` throws the reply away, so the bank has
  // moved on while the page knows nothing. The route works once: the second press, made after the
  // alert, gets a real answer.
  const pressAndLose = async () => {
    const lose = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await page.route('**/v3/forgot-password/challenge', lose, { times: 1 });
    await next(page);
    await page.getByRole('alert').first().waitFor();
    await next(page);
  };
  // Ends with the code filled in but not sent, so the caller decides whether the next press is an
  // ordinary one or loses its reply. The code is typed with a space, which must do no harm.
  const proveWhoAsks = async () => {
    await fillIn(page, { loginId: 'customer' });
    await next(page);
    await fillIn(page, { firstName: 'Maya', lastName: 'Lindqvist-Okafor', dateOfBirth: '04/17/1988', ssnLast5: '04321' });
    await next(page);
    await page.getByRole('radio', { name: /text message/ }).check();
    await next(page);
    await fillIn(page, { oob: '123 456' });
  };
  await proveWhoAsks();
  await pressAndLose();
  await page.getByText('Please start again.').waitFor();
  await proveWhoAsks();
  await next(page);
  await page.getByLabel('What was the name of your first pet?').fill('Rex');
  await next(page);
  await fillIn(page, { newPassword: 'Harbour27', confirmNewPassword: 'Harbour27' });
  // The bank has saved the password although its reply was lost. The page can only say that it may
  // be so; the sign-in at the end shows that it was.
  await pressAndLose();
  await page.getByRole('heading', { name: 'Your new password may already be saved' }).waitFor();
  await page.getByRole('button', { name: 'Go to sign-in' }).click();
  await signIn(page, 'customer', 'Harbour27');
});

test('a forgotten user name: only the chosen proof is sent, and the name waits on the sign-in page', async () => {
  const { page, bank } = await open({ device: 'desktop', at: '#pre-auth/forgot-username' });
  // Filled before the other proof is chosen. The request must hold the Social Security number and
  // not this account number.
  await fillIn(page, { account: '778899' });
  await page.getByRole('radio', { name: /Social Security/ }).check();
  await fillIn(page, { fullSSN: '123456789', phone: '(617) 555-0142', dateOfBirth: '04/17/1988' });
  await next(page);

  const question = page.getByLabel('What was the name of your first pet?');
  await question.fill('Rex');
  const path = '/v3/forgot-username/recovery-question/verify';
  // A reply without a user name counts as a failure, not as success: an alert appears, and the
  // answer stays in its field to be sent again.
  await bank.answerNext({ method: 'POST', path, body: {} });
  await next(page);
  await page.getByRole('alert').waitFor();
  expect(await question.inputValue()).toBe('Rex');
  await next(page);
  await page.getByText('We found your user name').waitFor();
  await closeDialog(page);
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  expect(await page.getByLabel('User name').inputValue()).toBe('customer');

  const [verification] = await bank.requests('POST', '/v3/forgot-username/verify');
  // The phone number loses its brackets, space and dash, and 04/17/1988 becomes 1988-04-17.
  expect(verification!.body).toEqual({ fullSSN: '123456789', phone: '6175550142', dateOfBirth: '1988-04-17' });
});

test('inside the native app the recovered name goes back to the app’s own sign-in', async () => {
  const { page } = await open({ at: '/native/?shell=channel' });
  await page.getByRole('link', { name: 'Forgot user name?' }).click();
  // No proof is chosen here, so the account number is the one asked for from the start.
  await fillIn(page, { account: '778899', phone: '6175550142', dateOfBirth: '04/17/1988' });
  await next(page);
  await fillIn(page, { answer: 'Rex' });
  await next(page);
  await closeDialog(page);
  // The name leaves the page as part of an address, which is how it reaches the app around it.
  await page.waitForURL(/velto:returnToNativeLogin\?username=customer/);
});

test('self-enrolment: the token comes back, leaving asks first, and the new customer signs in', async () => {
  const { page, bank } = await open({ at: '#pre-auth/self-enrollment' });
  await fillIn(page, newCustomer);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'No, continue' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // Turning back from "Cancel" must leave the form as it was, down to the typed last name.
  expect(await page.locator('input[name="lastName"]').inputValue()).toBe('Reed');

  // Starts listening before the reload, or the question could come and go unseen.
  const asked = page.waitForEvent('dialog');
  // The timer lets `evaluate` return before the reload begins. Called directly, the reload could
  // leave `evaluate` waiting on a dialog that only the lines below dismiss.
  await page.evaluate(() => setTimeout(() => location.reload()));
  const question = await asked;
  expect(question.type()).toBe('beforeunload');
  // Dismissing means staying, so the filled form is still there for the next press.
  await question.dismiss();
  await next(page);

  await fillIn(page, { loginId: 'adareed7', confirmLoginId: 'adareed7' });
  await next(page);
  await fillIn(page, { password: 'Harbour27', confirmPassword: 'Harbour27' });
  await next(page);
  await page.waitForURL(/#pre-auth\/login$/);

  const requests = await bank.requests(undefined, /^\/v3\/self-enrollment/);
  const tokens = requests.map(({ headers }) => headers['x-velto-selfenrollment']);
  // Four requests: the first has no token yet, the second carries one, and the other two must
  // repeat that same one. Comparing with `tokens[1]` avoids knowing its value.
  expect(tokens).toEqual([undefined, expect.any(String), tokens[1], tokens[1]]);
  expect(requests.at(-1)!.body).toEqual({
    password: 'Harbour27',
    confirmPassword: 'Harbour27',
    baseUrl: '/self-enrollment',
  });
  expect(requests[0]!.body.phone).toBe('6175550142');
  await signIn(page, 'adareed7', 'Harbour27');
});

test('what cannot be fetched leaves a way on: the texts, and the bank’s word on a user name', async () => {
  const failure = { method: 'GET', status: 500, body: {} };
  const { page, bank } = await open({
    at: '#pre-auth/self-enrollment',
    // The texts are needed as soon as the page opens, so the failure has to be arranged before
    // that. It covers two requests; a later one gets the real texts.
    before: (control) => control.answerNext({ ...failure, path: '/v4/l10n/bundle/ui-self-enrollment-okta', times: 2 }),
  });
  await page.getByRole('button', { name: 'Back to sign-in' }).waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await fillIn(page, newCustomer);
  // Fails once. The details typed before are not asked for again: "Try again" leads straight to
  // the choice of a user name.
  await bank.answerNext({ ...failure, path: '/v3/self-enrollment/login-id' });
  await next(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.locator('input[name="loginId"]').waitFor();
});

test.each(['/', '/native/?shell=android'])('at %s a page whose code does not arrive can be asked for again', async (at) => {
  // Starts at an address outside the tested pages, so that the route below is in place before the
  // page under test asks for its code.
  const { page } = await open({ at: '/_control/session', expectErrors: [/could not be loaded/] });
  await page.route(/forgot-password\.page\.js/, (route) => route.abort(), { times: 2 });
  await page.goto(`${at}#pre-auth/forgot-password`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.locator('input[name="loginId"]').waitFor();
});

test('a reset begun by a representative: link, code and proof go to the bank, then the new password', async () => {
  const { page, bank } = await open({
    device: 'desktop',
    at: '/?resetLinkToken=l1nk%2Fabc#pre-auth/csr-password-reset',
    before: (control) => control.setSetting('consumerAuthentication.recaptcha.enabled', true),
  });
  await page.getByLabel('I’m not a robot').waitFor();
  // The token from the link has to vanish from the address, and also from the address kept for
  // monitoring, which is waited for because it may be set later.
  expect(page.url()).not.toContain('l1nk');
  const monitored = await page.waitForFunction(() => (window as { monitoredAddress?: string }).monitoredAddress);
  expect(await monitored.jsonValue()).not.toContain('l1nk');
  // The token must outlive this reload although the address no longer shows it: the proof sent
  // further down still contains it.
  await page.reload();
  // Run twice, because after the bank's refusal the box has to be ticked and the name and code
  // entered again.
  const prove = async () => {
    await page.getByLabel('I’m not a robot').check();
    await fillIn(page, { username: 'customer', otpCode: '123 456' });
    await page.getByRole('button', { name: 'Continue' }).click();
  };
  // Who was away for long begins anew, and proves it anew.
  const expired = { status: 400, body: { code: 'challenge.expired', message: 'You were away too long.' } };
  await bank.answerNext({ method: 'POST', path: '/v4/auth/csr-password-reset', ...expired });
  await prove();
  await page.getByText('You were away too long.').waitFor();
  await prove();
  await page.locator('.create-password-form').getByText('customer').waitFor();
  // The two differ in the last digit only. Correcting the second field is enough, so the first
  // must have kept its value.
  await fillIn(page, { password: 'Harbour27', confirmPassword: 'Harbour28' });
  await page.getByRole('button', { name: 'Save password' }).click();
  await page.getByText('The two passwords are different.').waitFor();
  await fillIn(page, { confirmPassword: 'Harbour27' });
  await page.getByRole('button', { name: 'Save password' }).click();
  await page.getByText('You can now sign in with your new password.').waitFor();
  await closeDialog(page);
  await signIn(page, 'customer', 'Harbour27');

  // Skips the proof that was refused as too late and takes the one that was accepted, then the new
  // password.
  const [, proof, password] = await bank.requests('POST', '/v4/auth/csr-password-reset');
  // The space in the code is gone, and the `%2F` of the link has been decoded to a slash.
  expect(proof!.body.challenge.items).toEqual([
    { type: 'USER_NAME', response: 'customer' },
    { type: 'TOKEN', response: '123456', data: { resetLinkToken: 'l1nk/abc' } },
  ]);
  // The proof from the robot check goes with the request that says who is asking, and not with the
  // one that sets the password.
  expect(proof!.headers['recaptcha-response']).toMatch(/^proof-/);
  expect(password!.headers['recaptcha-response']).toBeUndefined();
  expect(password!.body.challenge.items).toEqual([{ type: 'NEW_PASSWORD', response: 'Harbour27' }]);
});
