/*
 * Checks what the bank's own texts, notices and rules add to the pages, and that the pages hold up
 * when these come late or not at all. Tests that need a certain answer arrange it with
 * bank.answerNext or page.route before the page asks. Within the running app, go changes the
 * address without a reload, while page.goto starts the app afresh so that a new route covers its
 * first requests. Where nothing is meant to happen, isQuiet comes before the check, since a look
 * taken too early would pass for the wrong reason.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

const OVERDRAFT = { method: 'GET', path: '/v5/overdraft/account/:number' };
/**
 * The start of two ids: with IN or OUT behind it, it names one of the two choices.
 */
const ATM = '#ATM_DEBIT_CARD_TRANSACTIONS_OPTED_';

/**
 * void keeps the assigned address from being handed back as the result of evaluate.
 */
const go = (page: Page, address: string) => page.evaluate((hash) => void (location.hash = hash), address);

test('who may not enroll for overdrafts is told why, and without an answer nobody gets in', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1002', device: 'desktop' });
  const button = page.locator('button.overdraft-protection');
  // Listens for the request before moving, because a quick one would otherwise be missed. It
  // returns once the question is sent, which may be before the answer is in.
  const arrive = async (answer: object) => {
    await bank.answerNext({ ...OVERDRAFT, ...answer });
    const asked = page.waitForRequest(/\/v5\/overdraft\//);
    await go(page, '#accounts/1002/manage');
    await asked;
  };
  // Moves off the page so that the next arrive really changes the address; setting the hash it
  // already has would do nothing. Waiting for the button to go keeps the next round from finding
  // the old one.
  const leave = async () => {
    await go(page, '#accounts/1002');
    await button.waitFor({ state: 'detached' });
  };
  const refusal = (OverdraftRestrictionReason: string, OverdraftCourtesy?: string) => ({
    body: { DepositAccount: { IsAllowRegEOptIn: false, OverdraftRestrictionReason, OverdraftCourtesy } },
  });

  // The reason is ExceptionPlan both times, and the courtesy alone picks the title: BankOptOut
  // leads to "Overdraft Privilege Suspended", none to "Unable to Enroll".
  for (const [courtesy, title] of [['BankOptOut', 'Overdraft Privilege Suspended'], [undefined, 'Unable to Enroll']] as const) {
    await arrive(refusal('ExceptionPlan', courtesy));
    await button.click();
    const dialog = page.getByRole('dialog', { name: title });
    await dialog.waitFor();
    // A click near the window's corner must not put the explanation away; it takes the OK button.
    await page.mouse.click(5, 5);
    expect(await dialog.isVisible()).toBe(true);
    await dialog.getByRole('button', { name: 'OK' }).click();
    await dialog.waitFor({ state: 'hidden' });
    expect(new URL(page.url()).hash).toBe('#accounts/1002/manage');
    await leave();
  }
  for (const answer of [refusal('Closed'), { status: 500 }]) {
    await arrive(answer);
    // The button is disabled while the answer is awaited too, so the check means something only
    // after things have settled.
    await isQuiet(page);
    expect(await button.isDisabled()).toBe(true);
    await leave();
  }
  // With no body or status given, this holds back the bank's usual answer, on which the button
  // opens the way to enrollment.
  await arrive({ held: true });
  expect(await button.isDisabled()).toBe(true);
  await bank.answerNow();
  await button.click();
  await page.waitForURL(/#accounts\/1002\/overdraft-protection$/);
});

test('a late answer on overdrafts turns no choice round, neither one made by hand nor the next account’s', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  const show = async (id: number, held = false) => {
    // Enrollment is allowed but not yet chosen. When this answer is on time, the page ticks IN, as
    // the first visit below shows, so IN is the mark a late answer would leave.
    const body = { DepositAccount: { IsAllowRegEOptIn: true, IsRegulationEOptIn: false } };
    await bank.answerNext({ ...OVERDRAFT, body, held });
    const asked = page.waitForRequest(/\/v5\/overdraft\//);
    await go(page, `#accounts/${id}/overdraft-protection`);
    await asked;
  };
  const hearLate = async () => {
    await bank.answerNow();
    await isQuiet(page);
  };
  const chosen = (answer: string) => page.locator(`${ATM}${answer}`).isChecked();

  await show(1001);
  await page.locator(`${ATM}IN:checked`).waitFor({ state: 'attached' });

  await show(1002, true);
  // Chosen by hand while the answer is held. The late answer would tick IN, so OUT has to stand
  // against it.
  await page.locator(`label:has(${ATM}OUT)`).click();
  await hearLate();
  expect(await chosen('OUT')).toBe(true);

  // The page of another account asks the same question.
  await show(1001, true);
  await page.locator(`${ATM}IN`).waitFor();
  const next = page.waitForResponse(/accounts\/1002\/overdraft-preferences/);
  // The second account gets a failure and so no suggestion of its own. Were IN ticked at the end,
  // it would have come from the held answer for 1001.
  await bank.answerNext({ ...OVERDRAFT, status: 500 });
  await go(page, '#accounts/1002/overdraft-protection');
  await next;
  await hearLate();
  expect(await chosen('IN')).toBe(false);
});

test('the bank’s texts keep nobody from signing in, and its buttons come with them', async () => {
  const { page } = await open({ device: 'desktop', at: '/featuretour/' });
  let release = () => {};
  // A promise runs its function at once, so release is the real one before the route can wait on
  // held.
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/l10n/bundle/ui-quorvan', async (route) => {
    await held;
    await route.continue();
  });
  await page.goto('/');
  await page.getByLabel('User name').fill('customer');
  await page.getByLabel('Password').fill('demo');
  await page.keyboard.press('Enter');
  await page.locator('.account-item').first().waitFor();
  const button = page.locator('#AddExternalAccountBtn');
  // The accounts are on show while the texts are still held, so signing in did not wait for them,
  // and the button that comes with them can't be there yet.
  expect(await button.count()).toBe(0);
  release();
  await button.click();
  await page.getByRole('dialog').waitFor();
});

test('the overview has the bank’s own links, notices and numbered disclosures', async () => {
  const { page } = await open({ device: 'desktop', as: 'customer', at: '#accounts/overview' });
  const card = page.locator('.account-widgets .open-account-container1');
  await card.waitFor();
  expect(await card.getByRole('link').allInnerTexts()).toEqual(['Certificates of deposit', 'Money market accounts']);
  await page.getByText('May not reflect latest transactions').first().waitFor();

  const section = page.locator('section.disclosures');
  const mark = page.locator('a[href="#accounts/1012"] .ref-disclosure');
  await mark.click();
  await section.getByRole('button', { name: 'Hide Disclosures' }).waitFor();
  const number = await mark.innerText();
  // The mark's number leads to its text: a mark reading 2 belongs to #ref-2. The missing first
  // letter lets both "Mortgage" and "mortgage" match.
  expect(await section.locator(`#ref-${number}`).innerText()).toContain('ortgage');
  expect(new URL(page.url()).hash).toBe('#accounts/overview');

  // On an account's page stands what belongs to its kind, once.
  await go(page, '#accounts/1012');
  await page.getByRole('link', { name: 'mortgage portal' }).waitFor();
  expect(await section.count()).toBe(0);
  await go(page, '#accounts/1013');
  await page.getByText('needed to pay off this account').waitFor();
  // The notice of the account before must not linger after moving to a different kind of loan.
  expect(await page.getByRole('link', { name: 'mortgage portal' }).count()).toBe(0);
  await go(page, '#accounts/1007/manage');
  await page.getByRole('link', { name: 'Access CardView' }).waitFor();
  await go(page, '#accounts/overview');
  await section.getByRole('button', { name: 'View Disclosures' }).waitFor();

  // Above the form for a message the notice brings its own room.
  await go(page, '#messages/new');
  await page.getByText('We reply within one business day.').waitFor();
  expect(await page.locator('.scrollable-container:has(> .right-pane)').evaluate((pane) => pane.clientHeight)).toBe(650);
});

test.each(['phone', 'desktop'] as const)('bundles built elsewhere find on a %s what they hold on to', async (device) => {
  const { page } = await open({ device, as: 'customer', at: '#accounts/overview' });
  await page.locator('.account-item').first().waitFor();
  await page.locator('.account-widgets').waitFor({ state: 'attached' });
  if (device === 'phone') return;
  // They press "Add account" without opening its menu.
  await page.locator('.account-options-button ~ * .menu-list-item').first().dispatchEvent('click');
  await page.getByRole('dialog').waitFor();
});

test('a notice of the bank on the sign-in page shows, in its own colors', async () => {
  const { page } = await open({ at: '/featuretour/', expectErrors: [/inline style/] });
  // The test opens on another page so that this is in place before the sign-in page asks for its
  // startup data.
  await page.route('**/v3/startup/ui', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    const content = '<p style="color: rgb(0, 128, 0)">Closed on Friday</p>';
    // The resource is itself a JSON text inside the JSON answer, so it is turned into a string
    // here and again with the whole.
    data.resources['ext.content.closed'] = JSON.stringify({ page: 'login', path: 'main', position: 'afterbegin', content });
    await route.fulfill({ response, json: data });
  });
  await page.goto('/');
  expect(await page.getByText('Closed on Friday').evaluate((notice) => getComputedStyle(notice).color)).toBe('rgb(0, 128, 0)');
});

test('statements can’t be had on paper alone, notices can', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/documents/manage/estatements' });
  // Options of a closed list may not count as visible, hence "attached". The wait matters because
  // allInnerTexts doesn't wait, and an empty list would pass the check below.
  const choices = page.getByLabel('Everyday').getByRole('option');
  await choices.first().waitFor({ state: 'attached' });
  expect(await choices.allInnerTexts()).not.toContain('By mail only');
  await page.getByRole('tab', { name: 'Notices' }).click();
  await page.getByLabel('Auto Loan').getByRole('option', { name: 'By mail only' }).waitFor({ state: 'attached' });
});

test('without the bank’s texts all else works, and the native app greets by the name that the bank keeps', async () => {
  const { page } = await open({
    as: 'customer',
    at: '/native/',
    // Repeated so that asking again for the texts fails as well, and set before opening because
    // the app asks while it loads.
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v4/l10n/bundle/:name', status: 500, times: 20 }),
  });
  await page.locator('.account-item').first().waitFor();
  const name = page.locator('.welcome-back-user strong');
  // Both locators must match the same element, so the name is read only once it bears that class.
  await name.and(page.locator('.ext-visited')).waitFor();
  expect(await name.innerText()).toMatch(/^Maya L/);
  expect(await page.locator('.open-account-container1, #AddExternalAccountBtn').count()).toBe(0);
});
