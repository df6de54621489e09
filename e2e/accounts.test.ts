/*
 * Tests the overview of accounts in the browser: balances, groups, the drawer that arranges the
 * list, switching between profiles, and use by keyboard or touch. `card` and `group` find their
 * part of the page by the name it shows, and `editList` opens the drawer by the way that fits the
 * device. They return locators, which look at the page anew at each use, so one taken early still
 * fits after a drawer was closed and opened again. Failing or slow answers are prepared at the
 * bank before the step that asks for them.
 */
import { expect, test } from 'vitest';
import type { Page } from 'playwright-core';
import { useBrowser } from './support/browser';

const open = useBrowser();
const OVERVIEW = '#accounts/overview';

const card = (page: Page, name: string) => page.locator('.account-item', { hasText: name });
/**
 * `includeHidden` is needed because an open dialog can hide the page beneath it from searches by
 * role, and a group is also looked for while the drawer is open.
 */
const group = (page: Page, name: string) => page.locator('.account-group', { has: page.getByRole('heading', { name, includeHidden: true }) });

async function editList(page: Page, isPhone: boolean) {
  await page.getByRole('button', { name: 'Account options' }).click();
  // The options are plain buttons on a phone and entries of a menu on a desktop.
  await page.getByRole(isPhone ? 'button' : 'menuitem', { name: 'Edit account list' }).click();
  return page.getByRole('dialog', { name: 'Edit account list' });
}

test('every account shows its balance, and a closed group nothing', async () => {
  const { page } = await open({ as: 'customer', at: OVERVIEW });
  await card(page, 'Everyday').getByText('$4,218.37').waitFor();
  // The space in the pattern keeps names such as "Payroll" out. One account in the list can be
  // paid.
  expect(await page.getByRole('button', { name: /^Pay / }).count()).toBe(1);
  await group(page, 'Savings').getByText('1 hidden').waitFor();
  await page.getByRole('button', { name: 'Savings' }).click();
  // Opening the group shows what was hidden, so the count of hidden accounts has to go.
  await group(page, 'Savings').getByText('1 hidden').waitFor({ state: 'detached' });
});

test('new balances from another bank arrive by themselves, and the question ends', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: OVERVIEW,
    // Shortens the pause between two questions to a second, so the test needn't wait for the usual
    // one.
    before: (control) => control.setSetting('sync.retry.secs', 1),
  });
  const brokerage = card(page, 'Summit Brokerage');
  await brokerage.getByText('$48,210.44').waitFor();
  await brokerage.getByText('$48,902.17').waitFor();
  // Longer than one pause of a second. If the page went on asking, a fourth request would be
  // recorded by now.
  await page.waitForTimeout(1500);
  expect(await bank.requests('GET', '/v4/accounts/pending-sync')).toHaveLength(3);
});

test.each(['phone', 'desktop'] as const)('showing all accounts and back keeps a new favourite (%s)', async (device) => {
  const { page, bank } = await open({ as: 'customer', at: OVERVIEW, device });
  await card(page, 'Everyday').waitFor();
  const drawer = await editList(page, device === 'phone');
  const showAll = drawer.getByRole('switch', { name: 'Show all accounts' });
  await drawer.getByRole('switch', { name: 'Show Auto Loan' }).click();
  await showAll.click();
  await drawer.getByRole('checkbox', { name: 'Add Holiday Club to favorites' }).click();
  // Going back must restore the choice made before, with Auto Loan hidden, and yet keep the
  // favourite that was added in between.
  await showAll.click();
  expect(await drawer.getByRole('switch', { name: 'Show Auto Loan' }).isChecked()).toBe(false);
  await drawer.getByRole('button', { name: 'Save' }).click();

  await group(page, 'Favorites').getByText('Holiday Club').waitFor();
  await group(page, 'What you owe').getByText('1 hidden').waitFor();
  const [saved] = await bank.requests('PUT', '/v4/accounts/display');
  // Keeps the entries that are hidden or favourites. An account changed by mistake in either way
  // would make the list longer than the two expected below.
  const changed = saved?.body.displayPreferences.filter((one: any) => one.removedFromAccounts || one.group === 'FAVORITES');
  expect(changed).toMatchObject([
    { name: 'Holiday Club', group: 'FAVORITES', removedFromAccounts: false },
    { name: 'Auto Loan', group: 'What you owe', removedFromAccounts: true },
  ]);
});

test('a list that was not saved stays as it was arranged', async () => {
  const { page, bank } = await open({ as: 'customer', at: OVERVIEW });
  await card(page, 'Everyday').waitFor();
  const drawer = await editList(page, true);
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/display', status: 500, body: { message: 'Not now' } });
  await drawer.getByRole('checkbox', { name: 'Add Rainy Day to favorites' }).click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('alert').getByText('Not now').waitFor();
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/display', held: true });
  // Saves again without touching the list. Rainy Day can end up among the favourites only if the
  // refusal left the arrangement as it was.
  await drawer.getByRole('button', { name: 'Save' }).click();
  // A change that the running save would not take along is not taken at all.
  const late = drawer.locator('input[aria-label="Add Holiday Club to favorites"]');
  // `force` skips the wait for a control that can be used. Without it the click would hang on the
  // locked box until it timed out.
  await late.click({ force: true });
  expect(await late.isChecked()).toBe(false);
  await bank.answerNow();
  await group(page, 'Favorites').getByText('Rainy Day').waitFor();
});

test('a list that is closed while it is saved shows in the end, and leaves the next one open', async () => {
  const { page, bank } = await open({ as: 'customer', at: OVERVIEW });
  await card(page, 'Everyday').waitFor();
  const drawer = await editList(page, true);
  await bank.answerNext({ method: 'PUT', path: '/v4/accounts/display', held: true });
  await drawer.getByRole('checkbox', { name: 'Add Rainy Day to favorites' }).click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  // Closes the drawer without waiting for the save, which goes on in the background.
  await drawer.getByRole('button', { name: 'Close' }).click();
  await drawer.waitFor({ state: 'detached' });
  // The result isn't needed, since `drawer` finds the newly opened drawer by its name.
  await editList(page, true);
  await drawer.getByRole('switch', { name: 'Show all accounts' }).waitFor();
  await bank.answerNow();
  // `attached` is enough, because the list lies beneath the open drawer.
  await group(page, 'Favorites').getByText('Rainy Day').waitFor({ state: 'attached' });
  // The first save is done by now. Its end must not close a drawer that was opened after it.
  expect(await drawer.isVisible()).toBe(true);
});

test('accounts that cannot be read can be asked for again', async () => {
  const { page } = await open({
    as: 'customer',
    at: OVERVIEW,
    // Two failures, but a single press of the button below. The page therefore has to repeat a
    // failed request at least once by itself.
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v4/accounts', status: 500, times: 2 }),
  });
  await page.getByRole('button', { name: 'Try again' }).click();
  await card(page, 'Everyday').waitFor();
});

test('each profile sees and exports its own accounts, in every window', async () => {
  const { page } = await open({ as: 'business', at: OVERVIEW, device: 'desktop' });
  await card(page, 'Everyday').waitFor();
  // A page of the same context shares cookies and storage with the first, like a second window of
  // the same browser.
  const otherWindow = await page.context().newPage();
  await otherWindow.goto(`/${OVERVIEW}`);
  await card(otherWindow, 'Everyday').waitFor();
  await page.bringToFront();
  await page.locator('.switch-profile').getByRole('button').click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine' }).click();
  await page.getByRole('button', { name: 'Switch', exact: true }).click();
  await card(page, 'Payroll').waitFor();
  expect(await card(page, 'Everyday').count()).toBe(0);
  await otherWindow.bringToFront();
  // Nothing was reloaded or pressed in this window. It has to take over the switch made in the
  // other one.
  await card(otherWindow, 'Payroll').waitFor();
  expect(await otherWindow.locator('.switch-profile').innerText()).toContain('Harbor & Pine');
  await page.bringToFront();
  await page.getByRole('button', { name: 'Account options' }).click();
  await page.getByRole('menuitem', { name: 'Export' }).click();
  const drawer = page.getByRole('dialog', { name: /export/i });
  await drawer.getByText('Payroll').waitFor();
  // The export has to follow the switch too and must not list accounts of the profile before.
  expect(await drawer.getByText('Everyday').count()).toBe(0);
});

test('by keyboard: from the overview to a payment, without following the card', async () => {
  const { page } = await open({ as: 'customer', at: OVERVIEW, device: 'desktop' });
  const pay = page.getByRole('button', { name: 'Pay Auto Loan' });
  await card(page, 'Auto Loan').getByRole('link').focus();
  await page.keyboard.press('Tab');
  // Gives `false` without the focus and the opacity as text with it, so a single comparison checks
  // both: the button is reached, and the focus makes it visible.
  expect(await pay.evaluate((button) => button === document.activeElement && getComputedStyle(button).opacity)).toBe('1');
  await page.keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Transfer money' }).waitFor();
  // The Enter on the button must not also count as a press on the card, which would have changed
  // the address.
  expect(page.url()).toContain(OVERVIEW);
});

test.each(['phone', 'desktop'] as const)('by keyboard the account options keep the focus until Escape closes them (%s)', async (device) => {
  const { page } = await open({ as: 'customer', at: OVERVIEW, device });
  const options = page.getByRole('button', { name: 'Account options' });
  await options.press('Enter');
  // On a phone one Tab brings the focus into the sheet, while the desktop menu has to take it
  // without help.
  if (device === 'phone') await page.keyboard.press('Tab');
  await page.locator('[role=dialog] :focus, [role=menu] :focus').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Edit account list').waitFor({ state: 'hidden' });
  // Escape has to return the focus to the button that opened the options, or the next key would
  // start from somewhere else.
  await expect.poll(() => options.evaluate((button) => button === document.activeElement)).toBe(true);
});

// The second entry is the name of a locator method, called through `[press]` below. `as const`
// keeps it a literal, which that call needs to pass the type check.
test.each([
  ['a finger on a tablet', 'tap', { viewport: { width: 820, height: 1180 } }],
  ['a mouse', 'click', { device: 'desktop' }],
] as const)('the words about Bitcoin can be read with %s, and lead nowhere', async (_, press, device) => {
  const { page } = await open({ as: 'customer', at: OVERVIEW, ...device });
  await card(page, 'Bitcoin').getByRole('button', { name: 'More information' })[press]();
  await page.getByText('Value of your Bitcoin')[press]();
  // There is no event to wait for when nothing should happen, so a wrongly followed link gets a
  // moment to show itself.
  await page.waitForTimeout(200);
  expect(new URL(page.url()).hash).toBe(OVERVIEW);
});

test('inside the native app the customer is greeted above the accounts', async () => {
  const { page } = await open({ as: 'customer', at: `/native/${OVERVIEW}` });
  await page.locator('.accounts-header').getByText('Maya').waitFor();
  await card(page, 'Everyday').click();
  // The prefix in the path must not break the way from a card to its account.
  await page.waitForURL(/#accounts\/1001$/);
});
