/*
 * Leads a newcomer through the steps that follow a first sign-in, and checks that a customer
 * without open steps is sent on to the overview. In each step but the last, something missing or
 * wrong is tried where the page should object, then the right entry. Reloads in between show what
 * the bank has kept: finished steps don't return, and the address asked for at the start is still
 * reached at the end.
 */
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

test('sets up the access after the first sign-in, and comes to the page in mind', async () => {
  const { page, bank } = await open({
    as: 'newcomer',
    at: '#accounts/1001',
    device: 'phone',
    // The setting has to stand before the page loads. The 400 is the answer to the wrong code
    // below, so that one error in the browser is expected.
    before: (bank) => bank.setSetting('settings.security.outOfBandVerification.enabled', true),
    expectErrors: [/status of 400/],
  });
  const goOn = () => page.getByRole('button', { name: 'Continue' }).click();

  await page.getByText('Step 1 of 5').waitFor();
  // While steps are open there is no way around them, so the links to the rest of the bank must be
  // missing.
  expect(await page.getByRole('link', { name: 'Accounts' }).count()).toBe(0);
  await page.getByLabel('Code from the email').fill('000000');
  await goOn();
  await page.getByText(/isn’t right/).waitFor();
  await page.getByLabel('Code from the email').fill('123456');
  await goOn();

  // What is done stays done.
  await page.getByRole('heading', { name: 'Choose your security questions' }).waitFor();
  await page.reload();
  // The finished step is no longer counted: five steps have become four, and the next one is
  // number 1.
  await page.getByText('Step 1 of 4').waitFor();
  await page.getByLabel('Password').fill('demo');
  for (const position of [0, 1, 2]) {
    const question = page.locator(`[name="questions[${position}].question"]`);
    // Up to three questions are answered, and the loop ends at the first that isn't there.
    if (!(await question.count())) break;
    await question.selectOption({ index: 1 });
    await page.locator(`[name="questions[${position}].answer"]`).fill(`Harbor ${position}`);
  }
  await page.getByRole('button', { name: 'Save' }).click();

  await page.getByRole('heading', { name: 'Accept our terms' }).waitFor();
  await page.getByText('Online and mobile banking agreement').waitFor();
  await goOn();
  // Pressing on without the checkbox must not reach the bank, as a post would count as consent.
  expect(await bank.requests('POST', /TERMS_OF_SERVICE/)).toHaveLength(0);
  await page.getByRole('checkbox').check();
  await goOn();

  await page.getByRole('heading', { name: 'Choose where we reach you' }).waitFor();
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('at least one email address or mobile phone').waitFor();
  await page.getByRole('switch').first().click();
  await page.getByRole('button', { name: 'Save' }).click();

  await page.getByRole('button', { name: 'Not now' }).click();
  await page.waitForURL(/#accounts\/1001$/);
  // Putting a step off holds for the rest of this session, so after a reload the account opens at
  // once.
  await page.reload();
  await page.getByRole('heading', { name: 'Everyday' }).first().waitFor();

  // What was put off is asked at the next sign-in, whoever signs in.
  await page.request.get('/veltorest/v3/auth/logout');
  await page.reload();
  await page.getByLabel('User name').waitFor();
  await bank.signIn('newcomer');
  await page.reload();
  await page.getByRole('button', { name: 'Not now' }).waitFor();
});

test('whoever owes nothing never sees the set-up', async () => {
  const { page } = await open({ as: 'customer', at: '#post-auth' });
  await page.waitForURL(/#accounts\/overview$/);
});
