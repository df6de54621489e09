import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();
const startupPaths = /\/v3\/startup\/ui|\/v3\/extensions\/assets|\/v4\/themes\/WEB/;

test('the bank is asked before the code of the screens has arrived', async () => {
  const { page, bank } = await open();
  await page.getByRole('main').waitFor();
  const arrival = page.waitForRequest(/AppRoot/);
  let release = () => {};
  await page.route(/AppRoot/, (route) => new Promise<void>((resolve) => {
    release = () => resolve(route.continue());
  }));
  const before = (await bank.requests('GET', startupPaths)).length;
  await page.reload({ waitUntil: 'commit' });
  await arrival;
  await expect.poll(async () => (await bank.requests('GET', startupPaths)).length).toBe(before + 3);
  release();
  await page.getByRole('main').waitFor();
  expect(await bank.requests('GET', startupPaths)).toHaveLength(before + 3);
});

test('a reload stays signed in', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('main').waitFor();
  await page.reload();
  await page.getByRole('main').waitFor();
  expect(page.url()).toMatch(/#accounts\/overview$/);
});

test('a start-up datum that cannot be had shows the error, and nothing half-drawn', async () => {
  const { page } = await open({
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v3/startup/ui', status: 500 }),
  });
  await page.getByRole('heading', { name: 'Error during app initialization.' }).waitFor();
  expect(await page.locator('#root').innerText()).toMatch(/^Error during app initialization\.\s+Try again$/);
});
