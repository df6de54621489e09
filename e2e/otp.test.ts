/*
 * Drives the recipient form through its terms and a one-time code in a real browser, then reads
 * from the bank's record of requests what was sent. Two tests start from saveAndAskForCode, which
 * ends with the focus in the code field, and part ways there: one enters a wrong code and then the
 * right one, the other closes the dialog. The last test stays ahead of that dialog and checks that
 * reading, accepting and sending keep their order.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();
const PAGE = '#otp-tryout';
const SAVE = '/v4/tryout/recipients';

const dialog = (page: Page) => page.getByRole('dialog', { name: 'Confirm it’s you' });
const save = (page: Page) => page.getByRole('button', { name: 'Save recipient' }).click();
const accept = (page: Page) => page.getByLabel('I have read and accept the terms.');

/** Accepts the terms, saves, and has a code sent for the refused request. */
async function saveAndAskForCode(page: Page) {
  await accept(page).check();
  await save(page);
  await dialog(page).getByLabel('by text message').check();
  await page.keyboard.press('Enter');
  // The tests type with page.keyboard, which goes to whatever has the focus, so this must not
  // return before the code field has it.
  await expect.poll(() => dialog(page).getByLabel('One-time code').evaluate((input) => input === document.activeElement)).toBe(true);
}

test('a refused save goes out once more after the right code', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  await saveAndAskForCode(page);
  await page.keyboard.type('999999');
  await page.keyboard.press('Enter');
  await dialog(page).getByText('That code isn’t right').waitFor();
  expect(await dialog(page).getByLabel('One-time code').inputValue()).toBe('999999');

  await dialog(page).getByLabel('One-time code').fill('123456');
  await page.keyboard.press('Enter');
  await page.getByText('Ada Winter was saved.').waitFor();
  expect(await dialog(page).count()).toBe(0);

  const saves = await bank.requests('POST', SAVE);
  expect(saves.map(({ body }) => body)).toEqual([{ name: 'Ada Winter' }, { name: 'Ada Winter' }]);
  // The refused save went without a token, its repeat with one. Boolean leaves the token's value
  // out of the comparison.
  expect(saves.map(({ headers }) => Boolean(headers['velto-otp-feature-token']))).toEqual([false, true]);
  expect(await bank.requests('POST', /\/cancel$/)).toHaveLength(0);
  expect(await bank.requests('POST', /\/MM_EXPEDITED\/accept$/)).toHaveLength(1);
});

test('closing the dialog cancels once and saves nothing', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE });
  await saveAndAskForCode(page);
  // The right code is on its way to the bank when the customer thinks better of it.
  await bank.answerNext({ method: 'POST', path: '/v4/auth/otp/feature', held: true });
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await dialog(page).getByRole('button', { name: 'Close' }).click();
  // The right code's answer comes after the dialog is gone. isQuiet then leaves time for a wrongly
  // repeated save to show up before the requests are counted.
  await bank.answerNow();
  await isQuiet(page);
  expect(await bank.requests('POST', /\/cancel$/)).toHaveLength(1);
  // This one is the save that was refused at the start.
  expect(await bank.requests('POST', SAVE)).toHaveLength(1);
  const name = page.getByLabel('New recipient');
  expect(await name.inputValue()).toBe('Ada Winter');

  // By keyboard, it closes on the field that was being typed in.
  await name.press('End');
  await name.press('Enter');
  await dialog(page).getByRole('button', { name: 'Close' }).press('Enter');
  await expect.poll(() => name.evaluate((input) => input === document.activeElement)).toBe(true);
  // Without a new click, the letter ends up behind "Winter" only if focus and caret are back where
  // End had put them.
  await page.keyboard.type('s');
  expect(await name.inputValue()).toBe('Ada Winters');
});

test('terms behind a button are opened before they are accepted, and accepted before anything is sent', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE });
  await page.getByLabel('behind a button').check();
  await page.getByText('Open the terms above').waitFor();
  expect(await accept(page).isDisabled()).toBe(true);
  await save(page);
  await page.getByText('Please open and read the terms first.').waitFor();

  await page.getByRole('button', { name: 'Read the terms' }).click();
  const drawer = page.getByRole('dialog');
  await drawer.getByText('External account agreement').waitFor();
  await drawer.getByRole('button', { name: 'Close' }).click();
  await save(page);
  await page.getByText('Please accept the terms to continue.').waitFor();
  // Covers both presses of the save button so far, the one before reading and the one before
  // accepting.
  expect(await bank.requests('POST', SAVE)).toHaveLength(0);

  await accept(page).check();
  await save(page);
  await dialog(page).waitFor();
});
