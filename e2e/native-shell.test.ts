import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

/**
 * The browser version would ask the bank for these; in the shell the native side supplies them.
 */
const STARTUP_PATHS = ['/v3/startup/ui', '/v3/extensions/assets', '/v4/themes/WEB'];

test.each(['android', 'ios', 'channel'])('the %s shell gives the application all it needs to start', async (shell) => {
  const { page, bank } = await open({ as: 'customer', at: `/native/?shell=${shell}` });
  await page.waitForURL(/#accounts\/overview$/);
  // A session request is expected first of all, which proves that the record is not simply empty
  // when the start-up paths are missing from it.
  const paths = (await bank.requests()).map(({ path }) => path);
  expect(paths).toContain('/v3/auth/session');
  expect(paths.filter((path) => STARTUP_PATHS.includes(path))).toEqual([]);
  const calls: string[] = await page.evaluate(() => (window as any).shell.calls.map((call: any) => call.type));
  // The calls may come in any order and among others; each of these has to be there at least once.
  expect(calls).toEqual(expect.arrayContaining(['device', 'csrf', 'url', 'startup', 'extensions', 'theme', 'webviewInitialized']));
  // Among the three kinds of shell, just the channel one is asked for a token.
  expect(calls.includes('getAuthToken')).toBe(shell === 'channel');
});

test('signed out, the application hands over to the native sign-in and comes back from it', async () => {
  const { page } = await open({ at: '/native/' });
  await page.waitForURL('**/velto:returnToNativeLogin**');
  await page.getByLabel('Your user name').fill('customer');
  await page.getByLabel('Your password').fill('wrong');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('alert').getByText('isn’t right').waitFor();
  await page.getByLabel('Your password').fill('demo');
  await page.keyboard.press('Enter');
  await page.waitForURL(/\/native\/#accounts\/overview$/);
});

test('a theme that the native app cannot give ends the start-up with a plain word', async () => {
  const { page } = await open({
    at: '/native/',
    // The answer is queued before the page opens, since the theme is read during the start-up
    // itself.
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v4/themes/WEB', status: 500, body: { code: 'error' } }),
  });
  await page.getByRole('heading', { name: 'Error during app initialization.' }).waitFor();
});

// Three documents take part: the outer page with the button, the application in one frame and the
// tour in another. The end of the tour has to get from the last frame back to the application.
test('the feature tour moves page by page, and the application hears of its end', async () => {
  const { page } = await open({ device: 'desktop', as: 'customer', at: '/native/phone' });
  const app = page.frameLocator('#phone');
  await app.locator('.account-item').first().waitFor();
  await page.getByRole('button', { name: 'Feature tour' }).click();
  const tour = page.frameLocator('#tour iframe');
  // Each step pairs words with the picture that belongs to them. The last two share a picture, so
  // only the words tell them apart.
  for (const [words, picture] of [['all your devices', '#phone'], ['confidence', '#thumb'], ['bank your way', '#phoneLG'], ['transaction details', '#phoneLG']]) {
    await tour.getByText(words!).waitFor();
    // The computed opacity is a string, and it reaches '1' when the fade is over. Pressing on
    // before that would leave the step unchecked.
    await expect.poll(() => tour.locator(picture!).evaluate((element) => getComputedStyle(element).opacity)).toBe('1');
    await page.locator('#tour button').click();
  }
  await app.getByText('To find in the future, head to Self Service').waitFor();
  expect(await page.locator('#tour').isVisible()).toBe(false);
});

test('the phone’s way back closes what stands above the page before it leaves the page', async () => {
  const { page } = await open({ as: 'customer', at: '/native/' });
  await page.getByText('Everyday', { exact: true }).click();
  await page.getByText('O\'Brien & Sons Hardware').first().click();
  const details = page.getByRole('dialog');
  await details.getByLabel('Memo').waitFor();
  // The first step back closes the dialog and leaves the address at the account; only the second
  // leaves for the overview. If the dialog had no step of its own in the history, the first would
  // lose the page too.
  await page.goBack();
  await details.waitFor({ state: 'detached' });
  expect(page.url()).toMatch(/#accounts\/1001$/);
  await page.goBack();
  await page.waitForURL(/#accounts\/overview$/);
});

test.each<[string, string, (page: Page) => Promise<unknown>]>([
  [
    'a letter',
    '#messages/new',
    (page) => page.getByLabel('Message', { exact: false }).last().fill('Dear bank'),
  ],
  [
    'a goal',
    '#financial-wellness/dashboard',
    async (page) => {
      await page.getByRole('button', { name: 'New goal' }).click();
      await page.getByRole('button', { name: 'Get started' }).click();
      await page.getByLabel(/^Name/).fill('Dear bank');
    },
  ],
])('%s that is half written outlasts a turn of the phone', async (_title, at, write) => {
  const { page } = await open({ as: 'customer', at: `/native/${at}` });
  await write(page);
  // Turns to landscape and back again, since a layout change in either direction could build the
  // form anew and empty it.
  for (const size of [{ width: 844, height: 390 }, { width: 390, height: 844 }]) {
    await page.setViewportSize(size);
    await page.waitForTimeout(300);
    // Reads every field instead of the one written to, because that element may have been replaced
    // by the turn.
    const typed = await page.locator('input, textarea').evaluateAll((all) => all.map((one) => (one as HTMLInputElement).value));
    expect(typed).toContain('Dear bank');
  }
});
