import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

async function choose(page: Page, field: RegExp, option: RegExp) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).first().click();
}

async function moveToRent(page: Page) {
  await choose(page, /^From/, /Everyday/);
  await choose(page, /^To/, /Rent/);
  await page.getByLabel('Amount').fill('12.34');
}

async function reviewOwnTransfer(page: Page) {
  await moveToRent(page);
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Submit transfer' }).waitFor();
}

badDay(open, 'an own transfer', {
  at: '#transfers/schedule',
  fill: reviewOwnTransfer,
  send: 'Submit transfer',
  done: 'Confirmation number',
  movesMoney: true,
  aside: /preferences\/groups\/paymentAccounts/,
});

test('a transfer is sent once, however often and wherever the customer presses meanwhile', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#transfers/schedule' });
  await reviewOwnTransfer(page);
  await bank.answerNext({ method: 'POST', path: '/v3/mm/transfers', delay: 3000 });
  await page.getByRole('button', { name: 'Submit transfer' }).click();
  for (const name of ['Back', 'Cancel', 'Submit transfer']) {
    await page.getByRole('button', { name, exact: true }).evaluate((button: HTMLElement) => button.click());
  }
  await page.getByText('We received your transfer').waitFor();
  expect(await bank.requests('POST', '/v3/mm/transfers')).toHaveLength(1);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.poll(() => page.url()).toContain('#transfers/history');
});
