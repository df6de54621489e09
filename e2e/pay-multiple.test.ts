import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const PAGE = '#money-movement/multiple';

const amountOf = (page: Page, payee: string) => page.getByRole('group', { name: payee }).getByLabel('Amount');

async function enter(page: Page, amounts: Record<string, string>) {
  for (const [payee, amount] of Object.entries(amounts)) await amountOf(page, payee).fill(amount);
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByRole('button', { name: 'Confirm payments' }).waitFor();
}

/** On phones payees are picked first, and the amounts come on a page of their own. */
async function pickAndEnter(page: Page, amounts: Record<string, string>) {
  for (const payee of Object.keys(amounts)) await page.getByRole('switch', { name: payee }).check();
  await page.getByRole('button', { name: 'Next' }).click();
  await enter(page, amounts);
}

badDay(open, 'paying several bills', {
  at: PAGE,
  device: 'desktop',
  fill: (page) => enter(page, { 'Northern Grid': '10.10', 'City Library': '0.10' }),
  send: 'Confirm payments',
  // Where the result can't be read, the customer reads that the bank is still at work.
  done: 'The bank has taken your payments',
  movesMoney: true,
});

badDay(open, 'paying several bills on the phone', {
  at: PAGE,
  fill: (page) => pickAndEnter(page, { 'Northern Grid': '10.10', 'City Library': '0.10' }),
  send: 'Confirm payments',
  // Where the result can't be read, the customer reads that the bank is still at work.
  done: 'The bank has taken your payments',
  movesMoney: true,
});

test('bills go out once, and of a batch with a refused one only that goes out again', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  const sent = async () =>
    (await bank.requests('POST', /mm\/worksheets$/)).map(({ body }) => body.items.map((line: { amount: number }) => line.amount).sort());
  const grid = page.getByRole('group', { name: 'Northern Grid' });
  await grid.getByRole('button', { name: 'Add a memo' }).click();
  await grid.getByLabel('Memo').fill('Meter 7');
  await enter(page, { 'Northern Grid': '10', 'City Library': '66.66', 'Harborlight Internet': '20' });
  await page.getByText('3 payments, $96.66 in total').waitFor();
  await page.getByRole('dialog').getByText('Meter 7').waitFor();
  await page.getByRole('button', { name: 'Confirm payments' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Edit what is not paid' }).click();
  await page.getByText('Not paid: No funds').waitFor();
  expect(await page.getByRole('button', { name: 'Pay', exact: true }).isDisabled()).toBe(true);
  await enter(page, { 'City Library': '60' });
  await page.getByRole('button', { name: 'Confirm payments' }).click();
  await page.getByRole('dialog').getByText('Download as PDF').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.poll(() => amountOf(page, 'City Library').inputValue()).toBe('');
  expect(await sent()).toEqual([[10, 20, 66.66], [60]]);
});
