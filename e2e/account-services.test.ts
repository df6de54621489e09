import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

test('similar transactions take the new name, but for the one that was spared', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  const search = page.getByRole('combobox', { name: 'Search transactions' });
  await search.fill('Tidewater');
  await search.press('Enter');
  await page.getByText('Tidewater in everything').waitFor();
  await page.locator('.posted-transactions-list .transaction-item').first().click();
  const drawer = page.getByRole('dialog', { name: 'Transaction' });
  await drawer.getByLabel('Name').first().fill('Coffee & more');
  await drawer.getByRole('button', { name: 'Save' }).click();
  const offer = await page.getByText(/^We found \d+ similar/).innerText();
  await page.getByRole('button', { name: 'Show them' }).click();
  await page.getByRole('heading', { name: 'Rename to Coffee & more' }).waitFor();

  const boxes = page.getByRole('checkbox', { name: 'Tidewater Coffee' });
  expect(offer).toContain(`found ${await boxes.count()} `);
  await page.getByLabel(/^Select all/).check();
  await boxes.first().uncheck();
  const apply = '/v4/transactions/rules/rename/:id/apply';
  await bank.answerNext({ method: 'POST', path: apply, status: 500, body: { message: 'Not today.' } });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Not today.').waitFor();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect.poll(() => page.locator('.transaction-item .name').allInnerTexts()).toEqual([
    'Tidewater Coffee',
    'Coffee & more',
    'Tidewater Coffee',
    'Coffee & more',
  ]);
  const sent = await bank.requests('POST', /rename\/\d+\/apply$/);
  expect(sent.map(({ body }) => body)).toEqual([{ transactionIds: [expect.any(Number)] }, sent[0]?.body]);
});

async function writeDown(page: Page) {
  await page.getByRole('textbox', { name: 'Date' }).fill('12/21/2026');
  await page.getByLabel('Description').fill('Piano tuning');
  await page.getByLabel('Amount').pressSequentially('12050');
  await page.getByRole('combobox', { name: 'Category' }).fill('Groceries');
  await page.getByRole('option', { name: 'Groceries' }).click();
}

badDay(open, 'a transaction written down', {
  at: '#accounts/1010/transactions/add-transaction',
  fill: writeDown,
  send: 'Save transaction',
  done: (page) => page.locator('.transaction-item'),
});
