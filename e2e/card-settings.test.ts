import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const CARDS = '#self-service/card-controls';

async function openSettings(page: Page, name: string) {
  await page.getByRole('button', { name }).first().click();
  return page.getByRole('dialog', { name });
}

async function chooseAlerts(page: Page, option: string) {
  const drawer = await openSettings(page, 'Manage alerts');
  await drawer.getByRole('button', { name: /^Alert me about/ }).click();
  await page.getByRole('option', { name: option }).click();
  return drawer;
}

badDay(open, 'card alerts', {
  at: CARDS,
  device: 'desktop',
  fill: (page) => chooseAlerts(page, 'Everything'),
  send: 'Save',
  done: 'Your card alerts are saved.',
});

test('alerts want something to watch for, and are dropped only when the customer agrees', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const drawer = await chooseAlerts(page, 'What I choose');
  await drawer.getByText('Certain types of businesses').click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Choose at least one type of business.').waitFor();
  await drawer.getByText('Groceries').click();
  await drawer.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Keep editing' }).click();
  expect(await drawer.getByLabel('Groceries').isChecked()).toBe(true);
  await drawer.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await drawer.waitFor({ state: 'detached' });
  await openSettings(page, 'Manage alerts');
  await drawer.getByText('You won’t get alerts about this card.').waitFor();
  // Nothing was changed: nobody asks.
  await drawer.getByRole('button', { name: 'Cancel' }).click();
  await drawer.waitFor({ state: 'detached' });
  expect(await bank.requests('PUT')).toEqual([]);
});

test('settings that did not load are asked for again by their button', async () => {
  const { page } = await open({
    as: 'customer',
    at: CARDS,
    device: 'desktop',
    before: (bank) =>
      bank.answerNext({ method: 'GET', path: '/v4/card-controls/card/:id/alerts', status: 500, body: {}, times: 5 }),
  });
  await page.getByRole('alert').first().waitFor();
  const drawer = await openSettings(page, 'Manage alerts');
  await drawer.getByText('You won’t get alerts about this card.').waitFor();
});
