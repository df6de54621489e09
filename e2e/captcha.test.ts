/*
 * Signs in while the captcha script is held back and again once it has arrived, and checks which
 * proofs travel in the challenge requests. The route waits for a promise that the test resolves
 * through arrive, so everything before that call happens without the script.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();
const CHALLENGE = '/v3/auth/challenge';

const press = (page: Page) => page.getByRole('button', { name: 'Sign in' }).click();

test('the bank asks for a proof: the slow service holds up nothing, and each proof serves one try', async () => {
  const { page, bank } = await open();
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/\/captcha\.js/, async (route) => {
    await arrival;
    await route.continue();
  });
  const answers = async () => (await bank.requests('POST', CHALLENGE)).map(({ body }) => body.challenge.items);

  await page.getByLabel('User name').fill('captcha');
  await page.getByLabel('Password').fill('wrong');
  await press(page);
  await page.locator('.help-links > .g-recaptcha').waitFor({ state: 'attached' });
  await press(page);
  // Two tries without the script send 2 items each; the proof would be a third one, at index 2.
  await expect.poll(async () => (await answers()).map(({ length }) => length)).toEqual([2, 2]);

  arrive();
  const box = page.getByLabel('I’m not a robot');
  await box.check();
  await press(page);
  await page.getByText('The user name or password isn’t right.').waitFor();
  // The refused try has used up its proof, so the box must be checked again before the next one.
  expect(await box.isChecked()).toBe(false);
  await page.getByLabel('Password').fill('demo');
  await box.check();
  await press(page);
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();

  // slice(2) skips the two tries that had no proof to send.
  const proofs = (await answers()).slice(2).map((items) => items[2]);
  expect(proofs).toEqual([
    { type: 'TOKEN', response: expect.stringMatching(/^proof-/) },
    { type: 'TOKEN', response: expect.stringMatching(/^proof-/) },
  ]);
  expect(proofs[0].response).not.toBe(proofs[1].response);
});
