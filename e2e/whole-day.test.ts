/*
 * Plays two long days through the whole application, where later screens must show what earlier
 * ones did. The household's day runs on a phone and moves from page to page by hash alone, ending
 * with the balances. The company's day has a clerk enter payments, an owner approve or reject
 * them, and the clock moved on until they are paid. Amounts are chosen so that sums can be
 * recognized later, which makes the order of steps part of the test. Both tests get 90 seconds
 * instead of the configured 60.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

/**
 * A string must match the whole name, so "Pay" does not hit "Submit payments"; a pattern may match
 * a part. Where several buttons fit, the first on the page is pressed.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first().click();

/** As a menu does: the application stays, only its page changes. */
const goTo = (page: Page, address: string) => page.evaluate((hash) => location.assign(hash), address);

/** Phones have the system's own list. */
async function choose(part: Page | Locator, field: RegExp, option: RegExp) {
  // The field may be a combobox or a plain button that opens a list, so either is accepted.
  const control = part.getByRole('combobox', { name: field }).or(part.getByRole('button', { name: field })).first();
  if (await control.evaluate((element) => element.tagName === 'SELECT')) {
    // A native list is set by its exact label, not by a pattern, so the label is read from the
    // first option that matches.
    const label = await control.locator('option', { hasText: option }).first().textContent();
    await control.selectOption({ label: label! });
    return;
  }
  await control.click();
  // Searched in the whole page, because the open list need not lie inside the part that holds the
  // field.
  await control.page().getByRole('option', { name: option }).first().click();
}

// The first value only fills the title; the second goes before the hash, as in
// "/native/#accounts/overview".
test.each([
  ['in the browser', '/'],
  ['in the native app', '/native/'],
])('a household’s day on a phone, %s: every payment is in the balance and in the account at once', async (_, host) => {
  const { page } = await open({
    as: 'customer',
    at: `${host}#accounts/overview`,
    // Money leaves today also late in the evening.
    before: (bank) => bank.setSetting('moneyMovement.internal.transfer.cutoff', ''),
  });
  await page.getByText('$4,218.37').first().waitFor();
  // A mark on the window is lost when the document loads anew, so finding it at the end proves
  // that no step reloaded the application.
  await page.evaluate(() => Object.assign(window, { stayed: true }));

  await goTo(page, '#mobile-mm/payments');
  await choose(page, /^Pay to/, /Northern Grid/);
  await page.getByRole('textbox', { name: /^Pay on/ }).click();
  await page.getByRole('textbox', { name: /^Amount/ }).fill('40.10');
  await press(page, 'Next');
  await press(page, 'Submit payment');
  // Leaving before the confirmation could cut the payment off, so each step waits for its result
  // before the next goTo.
  await page.getByText('Confirmation number').first().waitFor();

  await goTo(page, '#transfers/schedule');
  await choose(page, /^From/, /Everyday/);
  await choose(page, /^To/, /Rainy/);
  await page.getByRole('textbox', { name: /^Amount/ }).fill('100.20');
  await press(page, 'Next');
  await press(page, 'Submit transfer');
  await page.getByText('Confirmation number').first().waitFor();

  await goTo(page, '#zelle/select-recipients?type=SEND');
  await press(page, /Dan Wu/);
  // The amount is typed on a keypad in whole dollars: 1 and then 2 make $12.00.
  for (const key of '12') await page.locator(`[id="key-${key}"]`).click();
  await press(page, 'Continue');
  await press(page, 'Send $12.00');
  await page.getByText('Confirmation number').first().waitFor();

  await goTo(page, '#self-service/card-controls');
  await page.locator('.card-replacement-widget').click();
  const lost = page.getByRole('dialog', { name: 'Report or replace a card' });
  await choose(page, /^Card/, /Maya/);
  await lost.getByText('Yes, there are payments').click();
  await press(page, 'Next');
  await press(page, 'Cancel this card');
  await lost.getByText(/is canceled\.$/).waitFor();
  await press(page, 'Done');

  await goTo(page, '#transaction-disputes/1001/10010007');
  await page.getByText('Yes, but something').click();
  await press(page, 'Continue');
  // Without this wait, the first radio button could still be one from the step before.
  await page.getByRole('heading', { name: 'What went wrong?' }).waitFor();
  await page.getByRole('radio').first().check();
  await press(page, 'Continue');
  await page.getByText('Everything I’ve said').click();
  await press(page, 'Submit dispute');
  await page.getByRole('heading', { name: /TD-/ }).waitFor();

  await goTo(page, '#financial-wellness/dashboard');
  await page.getByText('Emergency fund').first().waitFor();

  await goTo(page, '#profile');
  await press(page, 'Change addresses');
  await page.getByLabel(/^Address/).first().fill('9 Marlborough Street');
  await press(page, 'Save');
  await page.getByText('Your addresses are saved.').waitFor();

  // The bill is paid on its day; what left today is gone.
  await goTo(page, '#accounts/overview');
  // 4,218.37 less the transfer of 100.20 is 4,118.17; the bill of 40.10 is not taken off yet.
  for (const balance of ['$4,118.17', '$1,848.05']) await page.getByText(balance).first().waitFor();
  await goTo(page, '#accounts/1001');
  await page.getByText('$100.20').first().waitFor();
  expect(await page.evaluate(() => 'stayed' in window)).toBe(true);
}, 90_000);

/**
 * Only submits the form; what comes next differs by user, as one is asked for a code and the other
 * is not, so callers wait for it themselves.
 */
async function signIn(page: Page, userName: string) {
  await page.getByLabel('User name').fill(userName);
  await page.getByLabel('Password').fill('demo');
  await page.getByLabel('Password').press('Enter');
}

test('a company’s day: what the clerk enters, the owner decides, and all lists agree', async () => {
  const { page, bank } = await open({ device: 'desktop' });
  await signIn(page, 'code');
  await press(page, 'Send code');
  await page.getByLabel('Code', { exact: true }).fill('123456');
  await press(page, 'Verify code');
  await page.locator('.switch-profile').getByRole('button').click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Switch' }).click();
  // The Payroll account shows that the switch to the company is complete; going on earlier could
  // open the next page under the old profile.
  await page.locator('.account-item', { hasText: 'Payroll' }).waitFor();

  await goTo(page, '#money-movement/multiple');
  await choose(page, /^Who to pay/, /All employees/);
  // All employees must be listed before their wages are filled in.
  await page.getByRole('group', { name: 'Mei Tanaka' }).waitFor();
  await choose(page, /^From/, /Payroll/);
  // The wages add up to 2,700.60, the sum by which the owner finds them as one approval.
  for (const [name, wage] of [['Amara Diallo', '1000.10'], ['Mei Tanaka', '900.20'], ['Owen Price', '800.30']] as const) {
    await page.getByRole('group', { name }).getByLabel('Total').fill(wage);
  }
  await page.getByLabel('Description').fill('May pay');
  await press(page, 'Pay');
  await press(page, 'Submit payments');
  await page.getByText('Your payments are submitted').waitFor();
  await press(page, 'Done');

  await choose(page, /^Who to pay/, /All payees/);
  // Each payee has its own account and amount fields, so both are looked up within this group.
  const grid = page.getByRole('group', { name: 'Northern Grid' });
  await choose(grid, /^From/, /Payroll/);
  await grid.getByLabel('Amount').fill('99.40');
  await press(page, 'Pay');
  await press(page, 'Submit payments');
  await page.getByText('Your payments are submitted').waitFor();
  await press(page, 'Done');

  await press(page, 'Sign out');
  await signIn(page, 'business');
  await page.locator('.switch-profile').getByRole('button').click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Switch' }).click();
  await page.locator('.account-item', { hasText: 'Payroll' }).waitFor();

  // Three approvals were waiting before; the clerk adds two, as the three wages count as one.
  // Three decisions then leave two.
  await page.getByRole('link', { name: 'Approvals, 5 waiting' }).waitFor();
  await goTo(page, '#approvals/payments-transfers');
  const waiting = page.locator('.pending-approvals .approval-card');
  const decide = async (name: string, amount: string, decision: string) => {
    // The name alone is not enough, since Northern Grid has one card for $99.40 and another for
    // $10.10.
    const card = waiting.filter({ hasText: name }).filter({ hasText: amount });
    await card.getByRole('button', { name: 'Details' }).click();
    await press(page, decision);
    if (decision === 'Reject') await page.getByRole('dialog').getByRole('textbox').fill('Paid twice');
    await page.getByRole('dialog').getByRole('button', { name: decision }).click();
    // The card must be gone before the next decision, as press takes the first matching button on
    // the page.
    await card.waitFor({ state: 'detached' });
  };
  await decide('May pay', '$2,700.60', 'Approve');
  await decide('Northern Grid', '$99.40', 'Approve');
  await decide('Northern Grid', '$10.10', 'Reject');
  await page.getByRole('link', { name: 'Approvals, 2 waiting' }).waitFor();

  // What was approved is paid on its day.
  await bank.setClock(new Date(Date.now() + 10 * 86_400_000).toISOString());
  await goTo(page, '#accounts/overview');
  // The approved payments, 2,700.60 and 99.40, take 2,800.00 out of the account together.
  await page.locator('.account-item', { hasText: '$15,650.00' }).waitFor();
  await goTo(page, '#money-movement/history');
  const history = page.getByRole('main');
  await history.getByText('$2,700.60').waitFor();
  await page.getByRole('tab', { name: 'Payments' }).click();
  await history.getByText('$99.40').waitFor();
  await goTo(page, '#accounts/overview');
  await page.getByRole('link', { name: 'Payroll' }).first().click();
  // The history shows the wages as one sum, but the account lists each wage by itself.
  for (const paid of ['$99.40', '$1,000.10', '$900.20', '$800.30']) await page.getByText(paid).first().waitFor();
}, 90_000);
