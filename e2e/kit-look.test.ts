/*
 * Checks in the gallery what takes a rendered page to see: that a framed partner page stays inert
 * and hands its links to the application, and that a delete button keeps its colour while hovered
 * and pressed.
 */
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

test('a page of somebody else runs no scripts, and its links open by way of the application', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', device: 'desktop', expectErrors: [/Content Security Policy/] });
  const opened: unknown[] = [];
  await page.exposeFunction('noteOpened', (address: unknown) => void opened.push(address));
  await page.evaluate(() => {
    // Records the address in place of opening it. Returning a window tells the caller that opening
    // worked.
    window.open = (address) => {
      (window as any).noteOpened(address);
      return window;
    };
  });
  const frame = page.frameLocator('iframe[title="A partner’s page"]');
  await frame.getByText('Bills from the water company.').click();
  // An exact match: a script that had run could have added or changed words.
  expect(await frame.locator('body').innerText()).toBe('Bills from the water company. Terms');
  expect(await frame.locator('body').evaluate((body) => getComputedStyle(body).fontFamily)).toBe('sans-serif');
  await frame.getByRole('link', { name: 'Terms' }).click();
  // The address arrives through an asynchronous bridge, hence the polling.
  await expect.poll(() => opened).toEqual(['https://example.com/terms']);
});

test('a button that deletes stays red under the pointer', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', device: 'desktop' });
  const button = page.getByRole('button', { name: 'Delete', exact: true });
  await button.hover();
  const redder = () =>
    button.evaluate((element) => {
      const [red = 0, green = 0, blue = 0] = getComputedStyle(element).backgroundColor.match(/\d+/g)!.map(Number);
      // For example, rgb(200, 40, 30) passes, as 200 exceeds both 100 and 80; a grey never does.
      return red > 100 && red > 2 * Math.max(green, blue);
    });
  expect(await redder()).toBe(true);
  await page.mouse.down();
  expect(await redder()).toBe(true);
});
