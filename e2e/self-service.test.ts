/*
 * Walks through the help pages: ways to reach the bank, demos, answers kept on the bank’s own
 * site, and request forms. Two tests change a setting of the bank through `before`, the others
 * take it as it is. Where a window of its own is expected, the test checks the page left behind as
 * well as the popup.
 */
import { expect, test } from 'vitest';
import { outsideUrl, useBrowser } from './support/browser';

const open = useBrowser();

test('answers stand beside the ways to reach the bank, and the demos open in a window of their own', async () => {
  const { page } = await open({ as: 'customer', at: '#self-service/faq', device: 'desktop' });
  await page.getByText('I’ve lost my card').waitFor();
  expect(await page.locator('.phone-number-link').getAttribute('href')).toBe('tel:1-800-555-0100');
  const demos = page.getByRole('link', { name: 'How-to demos' });
  // The tile can be pressed again: the address is the page's own by then.
  for (let visit = 0; visit < 2; visit++) {
    // Awaited from before the click: a popup that opened during the click would otherwise be
    // missed.
    const popup = page.waitForEvent('popup');
    await demos.click();
    expect((await popup).url()).toMatch(/\/how-to$/);
    await page.bringToFront();
    await expect.poll(() => page.url()).toMatch(/#self-service\/faq$/);
  }
});

test('phones gather what can be done, and only that', async () => {
  const { page } = await open({
    as: 'customer',
    at: '#self-service/faq',
    before: (bank) => bank.setSetting('self-service.feature.tour.tutorial.url', ''),
  });
  await page.getByRole('button', { name: 'Quick actions' }).click();
  await page.getByRole('button', { name: 'Call customer support' }).waitFor();
  await page.getByRole('button', { name: 'Email customer support' }).waitFor();
  // `count()` does not wait. Asked before the two actions above had appeared, it would give 0 for
  // a list not yet drawn.
  expect(await page.getByText('How-to demos').count()).toBe(0);
});

test('a bank with answers on its own site opens them, and has a link for whose browser blocked that', async () => {
  const { page } = await open({
    as: 'customer',
    at: '#accounts/overview',
    before: (bank) => bank.setSetting('self-service.url', `${outsideUrl}/faq`),
  });
  const popup = page.waitForEvent('popup');
  await page.goto('/#self-service/faq');
  expect((await popup).url()).toMatch(/\/faq$/);
  await page.bringToFront();
  // The popup did open here, and the link has to be there all the same: it does not depend on the
  // browser having blocked anything.
  expect(await page.locator('.self-service-faq').getByRole('link').getAttribute('href')).toMatch(/\/faq$/);
  expect(await page.getByText('I’ve lost my card').count()).toBe(0);
});

test('the bank’s forms show as it has written them; those it left empty leave no gap', async () => {
  const { page } = await open({ as: 'customer', at: '#self-service/request-forms' });
  await page.getByRole('link', { name: 'Close an account' }).waitFor();
  // Counts the items, not their links, so an empty item drawn for a form without content would
  // raise the number above 7.
  expect(await page.locator('.request-form-item').count()).toBe(7);
});
