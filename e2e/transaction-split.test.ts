import type { Page } from 'playwright-core';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

async function splitWithdrawal(page: Page) {
  await page.getByRole('button', { name: /ATM withdrawal/ }).first().click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'Split' }).click();
  await drawer.getByRole('combobox', { name: 'Category' }).nth(1).selectOption({ label: 'Groceries' });
  await drawer.getByLabel('Amount').fill('15.00');
}

badDay(open, 'a split', { at: '#accounts/1001', fill: splitWithdrawal, send: 'Save', done: 'Your changes are saved.' });
