/*
 * Pays wages from a company's account, and changes or cancels a batch that is already waiting.
 * `fillPayroll` brings the page to a state that could be paid, and each test goes on from there to
 * a split, a repetition or the plain payment. The three flows that move money are also handed to
 * `badDay`. What was sent is read back from the bank, since it shows which employees and which
 * amounts really went out.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { insist, useBrowser } from './support/browser';

const open = useBrowser();
const company = { as: 'business', profile: 1, at: '#money-movement/multiple', device: 'desktop' } as const;

const choose = async (page: Page, label: RegExp, option: string) => {
  await page.getByRole('button', { name: label }).first().click();
  await page.getByRole('option', { name: option }).first().click();
};
const lineOf = (page: Page, name: string) => page.getByRole('group', { name });
const payButton = (page: Page) => page.getByRole('button', { name: 'Pay', exact: true });

/**
 * Fills in one employee, the account and the description, and presses nothing that sends. Another
 * description can be passed to see it refused.
 */
async function fillPayroll(page: Page, description = 'May pay') {
  const luis = lineOf(page, 'Luis Ortega');
  // The choice of employees goes along as a function, together with the line it should bring, so
  // that `insist` is able to repeat it.
  await insist(luis, () => choose(page, /^Who to pay/, 'All employees'));
  await choose(page, /^From/, 'Payroll');
  await luis.getByLabel('Total').fill('1000');
  await page.getByLabel('Description').fill(description);
}

badDay(open, 'paying employees', {
  ...company,
  fill: async (page) => {
    await fillPayroll(page);
    await payButton(page).click();
    // `badDay` gets the page with the button to send already there, so it can begin with the press
    // itself.
    await page.getByRole('button', { name: 'Submit payments' }).waitFor();
  },
  send: 'Submit payments',
  done: 'Your payments are submitted',
  movesMoney: true,
});

badDay(open, 'other amounts for payments that wait', {
  ...company,
  at: '#money-movement/multiple/702',
  fill: async (page) => {
    // The batch has several totals. A change to one of them is enough to have something to save.
    await page.getByLabel('Total').first().fill('15');
    // Where it can't be read how the batch stands now, nobody goes on.
    await insist(page.getByRole('button', { name: 'Save changes' }), () => page.getByRole('button', { name: 'Review changes' }).click());
  },
  send: 'Save changes',
  done: 'Your changes are saved',
  movesMoney: true,
});

badDay(open, 'calling payments back', {
  ...company,
  at: '#money-movement/multiple/702/details',
  fill: (page) => page.getByRole('button', { name: 'Cancel these payments' }).click(),
  send: 'Cancel payments',
  done: 'The payments are canceled.',
  movesMoney: true,
});

test('payments that can no longer be called back show what became of them', async () => {
  const { page } = await open({ ...company, at: '#money-movement/multiple/702/details' });
  // It has read the payments before they are called back elsewhere.
  await page.getByRole('button', { name: 'Cancel these payments' }).waitFor();
  // A page of the same context shares the cookies, so the second window is signed in as well.
  const other = await page.context().newPage();
  await other.goto('/#money-movement/multiple/702/details');
  // The order matters: the other window cancels first, so the first window presses a button that
  // belongs to a state that has passed.
  for (const window of [other, page]) {
    await window.bringToFront();
    await window.getByRole('button', { name: 'Cancel these payments' }).click();
    await window.getByRole('button', { name: 'Cancel payments' }).click();
    // Either outcome is let through here, for the first window may be told that nothing was
    // canceled. What counts is the state it shows at the end.
    await window.getByText(/The payments (are|weren’t) canceled/).waitFor();
  }
  await page.getByText('One time | Canceled').waitFor();
});

test('wages are split between an employee’s two accounts, and the batch needs a description that the bank can print', async () => {
  const { page, bank } = await open(company);
  // The hyphen makes this description one that is refused. All else is filled in, so the
  // description alone keeps "Pay" disabled.
  await fillPayroll(page, 'May-pay');
  const luis = lineOf(page, 'Luis Ortega');
  // The split is a share at first: 75% of 1000 is 750, which leaves 250 for the other account.
  await luis.getByText('$750.00 (75%)').waitFor();
  await luis.getByText('That’s $250.00.').waitFor();
  await page.getByText('Use letters, digits and spaces only.').waitFor();
  expect(await payButton(page).isDisabled()).toBe(true);
  await page.getByLabel('Description').fill('May pay');
  await expect.poll(() => payButton(page).isEnabled()).toBe(true);

  await luis.getByRole('button', { name: 'Dollars', exact: true }).click();
  // One cent more than the whole of 1000, the smallest amount that has to be refused.
  await luis.getByLabel('Second account').fill('1000.01');
  await expect.poll(() => luis.getByText('The second account can’t get more than the whole amount.').count()).toBe(2);
  expect(await payButton(page).isDisabled()).toBe(true);
  await luis.getByLabel('Second account').fill('250');

  // Mei gets an amount but is then switched off with "Ready to pay". An amount alone doesn't put
  // anybody in the batch.
  await lineOf(page, 'Mei Tanaka').getByLabel('Total').fill('66');
  await lineOf(page, 'Mei Tanaka').getByLabel('Ready to pay').click();
  await payButton(page).click();
  await page.getByRole('button', { name: 'Submit payments' }).click();
  await page.getByText('Your payments are submitted').waitFor();
  const [sent] = await bank.requests('POST', /mm\/worksheets$/);
  expect(sent?.body).toMatchObject({ description: 'May pay', destinationType: 'PERSON' });
  // The list has to hold exactly one item, so Mei isn't paid. The split arrives as 250 in dollars,
  // not as a share.
  expect(sent?.body.items).toMatchObject([{ amount: 1000, secondarySplitAmount: 250, destination: { id: 'EXTERNAL:32' } }]);
});

test('wages that repeat need a complete rhythm', async () => {
  const { page, bank } = await open(company);
  await fillPayroll(page);
  await page.getByLabel('Repeat these payments').click();
  // A repetition can be paid as it first stands. It becomes incomplete with the next choice, which
  // asks for a number that is still empty.
  await expect.poll(() => payButton(page).isEnabled()).toBe(true);
  await choose(page, /^Ends/, 'After a number of times');
  await expect.poll(() => payButton(page).isEnabled()).toBe(false);
  // On a tablet that is turned, the employees are picked first, and it stands there anew afterwards.
  await page.setViewportSize({ width: 600, height: 900 });
  await page.getByRole('button', { name: 'Next', exact: true }).waitFor();
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.getByLabel('How many times').waitFor();
  // The narrow window has taken the form down and the wide one has built it anew. The number is
  // still missing, and the new form has to know that before anybody types.
  expect(await payButton(page).isEnabled()).toBe(false);
  await page.getByLabel('How many times').fill('12');
  await payButton(page).click();
  await page.getByRole('button', { name: 'Submit payments' }).click();
  await page.getByText('Your payments are submitted').waitFor();
  const [sent] = await bank.requests('POST', /mm\/worksheets$/);
  const { recurring, recurringModel, items } = sent!.body;
  expect(recurring).toBe(true);
  // The number typed as text has to be sent as the number 12. The series starts on the day of its
  // first payment, so the two dates can't drift apart.
  expect(recurringModel).toMatchObject({ frequency: 'EVERY_MONTH', endOption: 'OCCURRENCES', maxOccurrences: 12, startDate: items[0].scheduledDate });
});
