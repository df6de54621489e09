/*
 * Splits a cash withdrawal into two categories, under the shared bad-day conditions, and creates a
 * category whose confirmation never reaches the page. Both journeys work in the drawer that opens
 * from a row of the account's list.
 */
import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

async function splitWithdrawal(page: Page) {
  await page.getByRole('button', { name: /ATM withdrawal/ }).first().click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'Split' }).click();
  // Splitting adds a second category field; nth counts from 0, so 1 is the new part.
  await drawer.getByRole('combobox', { name: 'Category' }).nth(1).selectOption({ label: 'Groceries' });
  await drawer.getByLabel('Amount').fill('15.00');
}

badDay(open, 'a split', { at: '#accounts/1001', fill: splitWithdrawal, send: 'Save', done: 'Your changes are saved.' });

test('a new category whose answer got lost can be chosen', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/1001' });
  await page.getByRole('button', { name: /ATM withdrawal/ }).first().click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'New category' }).click();
  await drawer.getByLabel('Category name').fill('Pottery');
  // The bank gets each request and acts on it. A POST is then cut off, so the page sees a failure
  // though the category exists; other methods get the real answer, which is how the page can find
  // it.
  await page.route('**/v3/categories', async (route) => {
    const answer = await route.fetch();
    return route.request().method() === 'POST' ? route.abort() : route.fulfill({ response: answer });
  });
  await drawer.getByRole('button', { name: 'Create category' }).click();
  await page.getByText('Category created').waitFor();
  await drawer.getByRole('combobox', { name: 'Category' }).selectOption({ label: 'Pottery' });
});
