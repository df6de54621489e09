/*
 * Works on the single lines of the page that pays many payees at once: a faster payment for a fee,
 * an e-bill that gets dismissed, and the list of what will be paid. Lines are found by the payee's
 * name, and amounts typed in one line serve as witnesses that work on another leaves them alone.
 * The first test holds answers back to see the page while it waits, and has to let them go with
 * `answerNow` before it can go on.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();
/**
 * These are the options for `open`, not a browser page, which is why the tests call the opened
 * page `at`.
 */
const page = { as: 'customer', at: '#money-movement/multiple', device: 'desktop' } as const;

const lineOf = (at: Page, name: string) => at.getByRole('group', { name });

test('one payment among many goes out faster for a fee, until another account is chosen', async () => {
  const { page: at, bank } = await open(page);
  const grid = lineOf(at, 'Northern Grid');
  await grid.getByLabel('Amount').fill('12');
  const faster = grid.getByLabel('Pay it faster');
  const pay = at.getByRole('button', { name: 'Pay', exact: true });
  // The answer is held so that the state in between can be seen: while the terms for the faster
  // payment are unknown, "Pay" has to be disabled.
  await bank.answerNext({ method: 'GET', path: '/v3/mm/transfers/source-options/:id/details', held: true });
  await faster.click();
  await expect.poll(() => pay.isDisabled()).toBe(true);
  await bank.answerNow();
  // A question that is closed costs nothing, even while the address is being saved.
  await bank.answerNext({ method: 'PUT', path: '/v3/mm/endpoints/:id/providers/:providerId', held: true });
  await at.getByRole('button', { name: 'Save address' }).click();
  // The dialog may be closed only once the PUT is on its way. Closed earlier, it might send
  // nothing, and the late answer would never be put to the test.
  await expect.poll(() => bank.requests('PUT', /providers/)).toHaveLength(1);
  await at.keyboard.press('Escape');
  await at.getByRole('dialog').waitFor({ state: 'detached' });
  await bank.answerNow();
  await isQuiet(at);
  // The address was saved after its question had been closed. That answer must neither turn the
  // faster payment on nor leave "Pay" disabled.
  expect([await faster.isChecked(), await pay.isDisabled()]).toEqual([false, false]);

  await faster.click();
  await at.getByRole('button', { name: 'Save address' }).click();
  await grid.getByText('Fee $14.95').waitFor();
  // A faster payment fixes its own day, so the date can't be changed while it is on.
  expect(await grid.getByLabel('Date', { exact: true }).isDisabled()).toBe(true);

  await grid.getByRole('button', { name: /^From/ }).click();
  await at.getByRole('option', { name: /Rent/ }).click();
  // The fee was agreed to for the account chosen before. Another account takes the choice back,
  // and the steps that follow have to ask for it once more.
  await expect.poll(() => faster.isChecked()).toBe(false);
  expect(await grid.getByText('Fee $14.95').count()).toBe(0);

  await faster.click();
  await at.getByRole('button', { name: 'Save address' }).click();
  await expect.poll(() => faster.isChecked()).toBe(true);
  await pay.click();
  // A payment in a hurry has terms of its own.
  await at.getByRole('button', { name: 'Read the terms' }).click();
  await at.getByLabel('I have read and accept the terms.').click();
  await at.getByRole('button', { name: 'Submit payments' }).click();
  await at.getByText('Your payments are submitted').waitFor();
  const [sent] = await bank.requests('POST', /mm\/worksheets$/);
  // A list is compared by its length too, so no other payee may be among the items. The source has
  // to be the account that was picked in between, not the one the line began with.
  expect(sent?.body.items).toMatchObject([{ amount: 12, source: { id: 'INTERNAL:1002' }, providerOption: { id: 2 } }]);
});

test('a bill that was settled elsewhere leaves its line, and nothing typed is lost', async () => {
  const { page: at } = await open(page);
  // This amount belongs to another line and isn't saved anywhere. It is what a reload of the whole
  // list after the dismissal would lose.
  await lineOf(at, 'Northern Grid').getByLabel('Amount').fill('12');
  const line = lineOf(at, 'Harborlight Internet');
  await line.getByRole('button', { name: 'More' }).click();
  await line.getByRole('button', { name: 'Details', exact: true }).click();
  await line.getByText('2 business days').waitFor();
  await line.getByRole('button', { name: 'E-bill', exact: true }).click();
  await line.getByRole('radio', { name: /Amount due/ }).click();
  // Choosing the amount due carries the $20.20 of the bill over into the amount field of the line.
  await expect.poll(() => line.getByLabel('Amount', { exact: true }).inputValue()).toBe('$20.20');
  const bill = line.getByText('$20.20 bill, due');
  await bill.waitFor();
  await line.getByRole('button', { name: 'Dismiss' }).click();
  const dialog = at.getByRole('dialog');
  await dialog.getByRole('button', { name: /^Why are you dismissing it/ }).click();
  await at.getByRole('option').first().click();
  await dialog.getByRole('button', { name: 'Dismiss bill' }).click();
  await bill.waitFor({ state: 'detached' });
  expect(await lineOf(at, 'Northern Grid').getByLabel('Amount').inputValue()).toBe('$12.00');
});

test('the list of what will be paid leads to each line, out of a closed group too, and takes single payments out', async () => {
  const { page: at } = await open(page);
  const grid = lineOf(at, 'Northern Grid').getByLabel('Amount');
  await grid.fill('12');
  await lineOf(at, 'Beacon Mobile').getByLabel('Amount').fill('0.50');
  await at.getByRole('button', { name: 'Not in a group' }).click();
  // A closed group takes its lines out of the document. "Edit" then has to open the group before
  // it can put the cursor in the amount.
  await grid.waitFor({ state: 'detached' });
  await at.getByRole('button', { name: 'Edit Northern Grid' }).click();
  await expect.poll(() => grid.evaluate((field) => field === document.activeElement)).toBe(true);
  await at.getByRole('button', { name: 'Remove Northern Grid' }).click();
  // Removing a payment empties its amount but keeps the line. The total falls from $12.50 to the
  // $0.50 of the other payee.
  await expect.poll(() => grid.inputValue()).toBe('');
  await at.getByText('Total $0.50').first().waitFor();
});
