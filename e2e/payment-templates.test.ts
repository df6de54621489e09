/*
 * Saves a set of payments as a template, pays and deletes it, and switches between sets of payees
 * while answers are under way. `nameTemplate` stops before the save, so that `badDay` and the long
 * test can both press it. That test is one chain: the amounts saved at its start are those paid at
 * its end. The last test holds the requests for a new set itself and decides when each one fails
 * or goes on.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();
const household = { as: 'customer', at: '#money-movement/multiple', device: 'desktop' } as const;

const amountOf = (page: Page, payee: string) => page.getByRole('group', { name: payee }).getByLabel('Amount');
/**
 * The option is looked for in the whole page, not inside the button's surroundings. `first` takes
 * the topmost match, as Playwright refuses to click where several fit.
 */
const choose = async (page: Page, label: RegExp, option: string) => {
  await page.getByRole('button', { name: label }).first().click();
  await page.getByRole('option', { name: option }).first().click();
};

/**
 * Leaves the name typed and the dialog open. The amount of 10 comes back at the end as part of the
 * $17.00.
 */
async function nameTemplate(page: Page) {
  await amountOf(page, 'Northern Grid').fill('10');
  await page.getByRole('button', { name: 'Save as a new template' }).click();
  await page.getByLabel('Name of the template').fill('Monthly bills');
}

badDay(open, 'a template of payments', { ...household, fill: nameTemplate, send: 'Save', done: 'Your template is saved.' });

test('a template takes up more payees, is paid with what it keeps, and is deleted', async () => {
  const { page, bank } = await open(household);
  await nameTemplate(page);
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await choose(page, /^Add one more payee/, 'Juniper Gas');
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await amountOf(page, 'Juniper Gas').fill('7');
  await page.getByRole('button', { name: 'Save template' }).click();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  // The button is disabled again once nothing is left to save, so the 7 is kept before 8 is typed
  // over it.
  await expect.poll(() => page.getByRole('button', { name: 'Save template' }).isDisabled()).toBe(true);

  // Another choice asks before it drops what was typed. Its review, which comes meanwhile, is never seen.
  await amountOf(page, 'Juniper Gas').fill('8');
  // The answer to "Pay" is held until another set has been chosen. It then arrives for payments
  // that are no longer wanted, and must not open anything.
  await bank.answerNext({ method: 'POST', path: '/v4/mm/worksheets/validate', held: true });
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await choose(page, /^Who to pay/, 'All payees');
  await bank.answerNow();
  await isQuiet(page);
  await page.getByRole('dialog').getByRole('button').last().click();
  // Beacon Mobile isn't part of the template, so its line tells that all payees are shown again.
  await amountOf(page, 'Beacon Mobile').waitFor();
  await choose(page, /^Who to pay/, 'Monthly bills');
  // The 8 was typed but never saved, so the template comes back with its 7.
  await expect.poll(() => amountOf(page, 'Juniper Gas').inputValue()).toBe('$7.00');

  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByRole('button', { name: 'Submit payments' }).click();
  // The template keeps 10 for Northern Grid and 7 for Juniper Gas, which makes $17.00 without
  // anything typed anew.
  await page.getByText('Your payments are submitted, $17.00 in total.').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await choose(page, /^Who to pay/, 'Monthly bills');
  await page.getByRole('button', { name: 'Delete template' }).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await amountOf(page, 'Beacon Mobile').waitFor();
  expect(await page.getByText('Monthly bills').count()).toBe(0);
  // The count runs over the whole test, so one more post, such as from the payment that was given
  // up, would show here.
  expect(await bank.requests('POST', /mm\/worksheets$/)).toHaveLength(2);
});

test('while the payments chosen are on their way nothing is typed in vain, and where they don’t come all stays as it was', async () => {
  const { page } = await open({ as: 'business', profile: 1, at: '#money-movement/multiple', device: 'desktop' });
  const amount = amountOf(page, 'Coastal Timber');
  await amount.fill('10');
  const held: (() => void)[] = [];
  // Every request waits until the test calls its entry in `held`. The length is read after that
  // wait: when the first is let go it is 1 and the answer is a failure, when the second is let go
  // it is 2 and the request goes through to the bank.
  await page.route('**/worksheets/default?**', async (route) => {
    await new Promise<void>((resolve) => held.push(resolve));
    await (held.length === 1 ? route.fulfill({ status: 500, body: '' }) : route.continue());
  });
  const chooseEmployees = async () => {
    await choose(page, /^Who to pay/, 'All employees');
    await page.getByRole('button', { name: 'Leave page' }).click();
    await page.getByText('Loading the payments you chose.').waitFor();
  };
  await chooseEmployees();
  // The click is forced because the field may not be ready to take one. The keys then go wherever
  // the cursor is, and the 99 must not end up in the amount.
  await amount.click({ force: true });
  await page.keyboard.type('99');
  held[0]!();
  await page.getByText('Loading the payments you chose.').waitFor({ state: 'detached' });
  // This holds two things: the typing had no effect, and the failed load left the old payees with
  // their amounts.
  expect(await amount.inputValue()).toBe('$10.00');
  await amount.fill('12');

  await chooseEmployees();
  held[1]!();
  await page.getByRole('group', { name: 'Luis Ortega' }).waitFor();
});
