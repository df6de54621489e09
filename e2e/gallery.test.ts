/*
 * Tries out the form controls, dialogs and drawers of the gallery page in a real browser. What a
 * field shows is compared with what was sent, which the bank records and the helper sent returns
 * as request bodies in order. Where no device is named the page runs as on a phone, where fields
 * are tapped and From is a plain select; on a desktop From is a button with a list. That
 * difference decides which helpers a test can use.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser, type BankControl } from './support/browser';

const open = useBrowser();

const form = (page: Page) => page.getByRole('form', { name: 'A payment' });
const send = (page: Page) => form(page).getByRole('button', { name: 'Send', exact: true });
const sent = async (bank: BankControl) => (await bank.requests('POST', '/v4/gallery/form')).map(({ body }) => body);

/**
 * Works for the phone alone, because selectOption needs a real select element. The desktop tests
 * choose the account through the button.
 */
async function fillRequired(page: Page, recipient = 'Ann') {
  await form(page).getByLabel('From').selectOption('savings');
  await form(page).getByLabel('To').fill(recipient);
}

test('on a phone an amount fills from the cents up, and an emptied one is no amount', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#gallery' });
  await fillRequired(page);
  const amount = form(page).getByLabel('Amount');
  const shown = [];
  for (const key of ['1', '2', '3', '4', '5', 'Backspace']) {
    await amount.press(key);
    shown.push(await amount.inputValue());
  }
  // Digits move in from the right: 1, 12 and 123 are cents and show as $0.01, $0.12 and $1.23.
  // Backspace takes the last one off, so $123.45 falls back to $12.34.
  expect(shown).toEqual(['$0.01', '$0.12', '$1.23', '$12.34', '$123.45', '$12.34']);
  await send(page).tap();
  await page.getByText('Sent to Ann').waitFor();
  await amount.fill('');
  await send(page).tap();
  // The emptied amount arrives as null and not as 0, which would be an amount. The first entry is
  // the payment sent before.
  await expect.poll(async () => (await sent(bank)).map((body) => body.amount)).toEqual([12.34, null]);
});

const clipboard = { permissions: ['clipboard-read', 'clipboard-write'] };

/**
 * Goes through the real clipboard and the keyboard, so the field gets a true paste event; the page
 * needs the clipboard permissions above for it. Returns what the field shows afterwards.
 */
async function paste(text: string, input: Locator): Promise<string> {
  const page = input.page();
  await input.focus();
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
  await page.keyboard.press('Control+V');
  return input.inputValue();
}

test('what is pasted into a form on a phone stays the amount, the date and the number it was', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', ...clipboard });
  const amount = form(page).getByLabel('Amount');
  expect(await paste('50', amount)).toBe('$50.00');
  // The field still holds $50.00, so the pasted amount has to replace it and not be added to its
  // digits.
  expect(await paste('USD 1,234.5', amount)).toBe('$1,234.50');
  // The digits of the date must not run into the amount: $45.10 is the one part that counts.
  expect(await paste('Due 12/31: $45.10', amount)).toBe('$45.10');
  expect(await paste('2026-12-31', form(page).getByRole('textbox', { name: 'Send on' }))).toBe('12/31/2026');
  expect(await paste('1234 56', page.locator('[name="number.empty"]'))).toBe('123456');
});

test('on a desktop a pasted amount stays the same too, whichever sign stands before its cents', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', device: 'desktop', ...clipboard });
  const amount = form(page).getByLabel('Amount');
  const shown = [];
  // A comma before two digits stands before cents, so 12,50 is $12.50; before three it parts
  // thousands, so 1,234 is $1,234.00. With both signs present the last one counts, and 1.234,5 is
  // $1,234.50.
  for (const text of ['12,50', '1.234,5 €', '$1,234.50 ', '1,234', 'Due 12/31: $45.10']) {
    shown.push(await paste(text, amount));
    await amount.fill('');
  }
  expect(shown).toEqual(['$12.50', '$1,234.50', '$1,234.50', '$1,234.00', '$45.10']);
});

// Both moments are 23:30 on 5 March where the customer is. Los Angeles is eight hours behind UTC,
// where it is already the 6th, and Auckland thirteen hours ahead. A date converted by way of UTC
// could slip by a day in one direction or the other.
test.each([
  ['America/Los_Angeles', '2026-03-06T07:30:00Z'],
  ['Pacific/Auckland', '2026-03-05T10:30:00Z'],
])('half an hour before midnight in %s a date stays the chosen day', async (timezoneId, now) => {
  const { page, bank } = await open({ as: 'customer', at: '/_control/session', device: 'desktop', timezoneId });
  await page.clock.setFixedTime(now);
  await page.goto('/#gallery');
  await form(page).getByRole('button', { name: /^From/ }).press('e');
  await form(page).getByLabel('To').fill('Ann');
  const date = form(page).getByRole('textbox', { name: 'Send on' });
  // Only digits are typed; the field sets the slashes itself.
  await date.pressSequentially('12312026');
  expect(await date.inputValue()).toBe('12/31/2026');
  await send(page).click();
  await expect.poll(async () => (await sent(bank)).map((body) => body.date)).toEqual(['2026-12-31']);
  await form(page)
    .getByRole('button', { name: /Send on/ })
    .click();
  // One step leads to January 2027, so the calendar has to open at the December date typed above
  // and not at the March of the clock.
  await form(page).getByRole('button', { name: 'Go to the Next Month' }).click();
  await form(page)
    .getByRole('button', { name: /January 15, 2027/ })
    .click();
  expect(await date.inputValue()).toBe('01/15/2027');
  await send(page).click();
  await expect.poll(async () => (await sent(bank)).at(-1).date).toBe('2027-01-15');
});

test('a submit with gaps leads to the first of them, and filling it takes its message away', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', device: 'desktop' });
  const missing = form(page).getByText('Choose the account to pay from.');
  expect(await missing.count()).toBe(0);
  await send(page).click();
  await missing.waitFor();
  const from = form(page).getByRole('button', { name: /^From/ });
  await expect.poll(() => from.evaluate((button) => button === document.activeElement)).toBe(true);
  // No click comes first: the keys reach the list because the refused submit has put the focus on
  // From.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await missing.waitFor({ state: 'detached' });
});

test('a refusal says why, once, and keeps what was typed', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery' });
  await fillRequired(page);
  // With force Playwright skips its check that the input can be reached by a pointer.
  await page.getByLabel('Refuses', { exact: true }).check({ force: true });
  await send(page).tap();
  await page.getByText('Daily limit exceeded').waitFor();
  expect(await page.locator('.toaster-container').count()).toBe(1);
  const to = form(page).getByLabel('To');
  // The cursor goes behind Ann, so typing on gives Annette only if the refusal has left the text
  // in place.
  await to.press('End');
  await to.pressSequentially('ette');
  expect(await to.inputValue()).toBe('Annette');
  expect(await send(page).isEnabled()).toBe(true);
});

test('a name with signs in it shows as it is, and an impatient confirmation sends once', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#gallery' });
  const name = "Joe's <b>Diner</b> & Co";
  await fillRequired(page, name);
  await page.getByLabel('Refuses after 2 seconds').check({ force: true });
  await form(page).getByRole('button', { name: 'Review first' }).tap();
  const dialog = page.getByRole('dialog', { name: `Send to ${name}?`, exact: true });
  // Read as markup, the name would lose its <b> tags in textContent; the whole text has to come
  // back.
  expect(await dialog.getByRole('heading').textContent()).toBe(`Send to ${name}?`);
  const confirm = dialog.getByRole('button', { name: 'Confirm' });
  // The refusal takes two seconds, so the second click falls into the wait for the first answer
  // and must not send again.
  await confirm.dblclick();
  await page.getByText('Daily limit exceeded').waitFor();
  expect(await sent(bank)).toHaveLength(1);
  await expect.poll(() => confirm.isEnabled()).toBe(true);
  expect(await dialog.getByRole('button', { name: 'Not yet' }).isEnabled()).toBe(true);
});

test('over one drawer another holds the focus, and closing it leads back', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery', device: 'desktop' });
  const hasFocus = (selector: ReturnType<Page['getByRole']>) =>
    selector.evaluate((element) => element.contains(document.activeElement));
  await page.getByRole('button', { name: 'Open a drawer' }).click();
  const opener = page.getByRole('button', { name: 'Open another on top' });
  await opener.click();
  const upper = page.getByRole('dialog', { name: 'The second drawer' });
  await expect.poll(() => hasFocus(upper)).toBe(true);
  // Four presses are there to lead the focus past the drawer's end; it has to stay inside each
  // time.
  for (let presses = 0; presses < 4; presses += 1) {
    await page.keyboard.press('Tab');
    expect(await hasFocus(upper)).toBe(true);
  }
  await upper.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => hasFocus(opener)).toBe(true);
  // The first drawer is still open, so closing the upper one must not let the page beneath scroll
  // again.
  expect(await page.evaluate(() => getComputedStyle(document.body).overflow)).toBe('hidden');
});

test('a late answer never takes the place of a newer one', async () => {
  const { page } = await open({ as: 'customer', at: '#gallery' });
  await page.getByText('$2,310.75').last().waitFor();
  await page.getByRole('radio', { name: 'Rainy Day Savings' }).check({ force: true });
  await page.getByRole('radio', { name: 'Everyday Checking' }).check({ force: true });
  // Rainy Day Savings was chosen for a moment, and its answer may arrive after the one for
  // Everyday Checking. The pause gives it time to come in before the panel is read.
  await page.waitForTimeout(1300);
  expect(await page.locator('.summary-panel').innerText()).toMatch(/Everyday Checking\s*:\s*\$2,310\.75/);
});

test.each(['phone', 'desktop'] as const)(
  'an accessibility check of the whole page on a %s finds nothing serious',
  async (device) => {
    const { page } = await open({ as: 'customer', at: '#gallery', device });
    await page.getByRole('heading', { name: 'Colour and type' }).waitFor();
    // The script leaves axe on window, where the next evaluate finds it.
    await page.evaluate(readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8'));
    const found = await page.evaluate(async () => {
      const { violations } = await (window as any).axe.run(document, { resultTypes: ['violations'] });
      // One line for each element, not for each rule, so a failure names all the places concerned.
      return violations
        .filter(({ impact }: any) => impact === 'serious' || impact === 'critical')
        .flatMap(({ id, nodes }: any) => nodes.map(({ html }: any) => `${id}: ${html}`));
    });
    expect(found).toEqual([]);
  },
);
