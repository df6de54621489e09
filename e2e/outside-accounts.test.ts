/*
 * Takes a customer through linking accounts held at another bank, mending such a link, and two
 * framed wellness pages. findBank, enterSignIn and findAccounts build on one another, so a test
 * can start as far along the way as it needs. Held and failing answers are set up before the step
 * that asks for them, which fixes the order in which the page hears from the bank. The steps that
 * send something are also handed to badDay, each as an address, a way to fill the page, the button
 * to press and the text that marks success.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

const addAccount = '#mobile-accounts/add-account';
const next = (page: Page) => page.getByRole('button', { name: 'Next' });

/** Searches until the bank has answered, as a customer would on a bad line. */
async function findBank(page: Page, name = 'Willow Bend Bank') {
  await page.getByRole('button', { name: 'From another bank' }).click();
  const found = page.getByRole('button', { name });
  await expect
    .poll(async () => {
      // Emptying the field first makes "bank" a change again in a later round, when the word may
      // still stand there from the round before.
      await page.getByPlaceholder('Search by name').fill('');
      await page.getByPlaceholder('Search by name').fill('bank');
      // A miss is swallowed here, so that the check below reports false and poll starts another
      // round instead of the test ending.
      await page.getByText('Showing 10 of 12').waitFor({ timeout: 2000 }).catch(() => {});
      return page.getByText('Showing 10 of 12').isVisible();
    })
    .toBe(true);
  // Ten of twelve are on show, so the wanted bank may be one of the two left out.
  await page.getByRole('button', { name: 'Show all' }).click();
  await found.click();
}

async function enterSignIn(page: Page, password = 'demo') {
  await page.getByLabel('User name').fill('maya.at.home');
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
}

/**
 * Stops with Nest Egg ticked and nothing added yet. The caller's own press of Next sends the
 * choice, which lets a test arrange the bank's answer first.
 */
async function findAccounts(page: Page) {
  await findBank(page);
  await enterSignIn(page);
  await next(page).click();
  await page.getByLabel('What was your first pet called?').fill('Rex');
  await next(page).click();
  await page.getByLabel(/^Nest Egg/).check();
}

test('an account of another bank joins the overview, and its password stays out of the store', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('button', { name: 'Account options' }).click();
  await page.getByRole('menuitem', { name: 'Add account' }).click();
  await page.getByRole('button', { name: 'From another bank' }).click();
  // The answer to an earlier search comes last.
  await bank.answerNext({ method: 'GET', path: '/v3/aggregation/institutions', held: true });
  await page.getByPlaceholder('Search by name').fill('cove');
  // The held answer goes to the next search that reaches the bank. Typing "bank" before "cove" has
  // got there could leave the wrong search waiting.
  await expect.poll(async () => (await bank.requests('GET', '/v3/aggregation/institutions')).length).toBe(1);
  await page.getByPlaceholder('Search by name').fill('bank');
  await page.getByText('Showing 10 of 12').waitFor();
  // The answer for "cove" arrives while the results for "bank" are on show. If it replaced them,
  // Willow Bend Bank could not be picked from the full list below.
  await bank.answerNow();
  await isQuiet(page);
  await page.getByRole('button', { name: 'Show all' }).click();
  await page.getByRole('button', { name: 'Willow Bend Bank' }).click();

  await enterSignIn(page, 'hunter-wrong');
  await next(page).click();
  await page.getByText('These answers weren’t accepted.').waitFor();
  expect(await page.getByRole('textbox', { name: 'Password' }).inputValue()).toBe('hunter-wrong');
  // Read while the refused password still stands in its field, the moment when a copy in the store
  // would be most likely to show. "hunter" is enough to find "hunter-wrong".
  expect(await page.evaluate(() => JSON.stringify((window as any).velto.store.getState()))).not.toContain('hunter');
  await page.getByRole('textbox', { name: 'Password' }).fill('demo');
  await next(page).click();
  await page.getByLabel('What was your first pet called?').fill('Rex');
  await next(page).click();
  await page.getByLabel(/^Nest Egg/).waitFor();
  await next(page).click();
  await page.getByText('Choose at least one account.').waitFor();
  await page.getByLabel(/^Nest Egg/).check();
  // Going back asks first, and staying must keep the tick on Nest Egg, or the next press would
  // again ask for an account.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Stay here' }).click();
  await next(page).click();
  await page.getByText('Your account was added.').waitFor();
  expect(await page.getByText('Something went wrong').count()).toBe(0);
  await page.locator('.accounts-list').getByText('Nest Egg').waitFor();
  expect(await page.getByText('Simple Checking').count()).toBe(0);
});

test('whoever closes the drawer while the accounts are being added hears of it, and sees them', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('button', { name: 'Account options' }).click();
  await page.getByRole('menuitem', { name: 'Add account' }).click();
  await findAccounts(page);
  await bank.answerNext({ method: 'POST', path: '/v3/aggregation/accounts', held: true });
  await next(page).click();
  await page.locator('.add-account-drawer').getByRole('button', { name: 'Close' }).click();
  // Waits until the form is gone before the answer is let through, so the message below has to
  // reach a customer who has left the drawer.
  await page.locator('.add-online-account').waitFor({ state: 'detached' });
  await bank.answerNow();
  await page.getByText('Your account was added.').waitFor();
  await page.locator('.accounts-list').getByText('Nest Egg').waitFor();
});

test('a question from outside shows its markup and runs none of it', async () => {
  const { page, bank } = await open({ as: 'customer', at: addAccount, expectErrors: [/inline event handler/] });
  // The bold tag should come out as markup, while the image's handler would rename the page if it
  // ran. The browser's complaint about that handler is expected, hence expectErrors above.
  const description = '<b>PIN</b><img src=x onerror="document.title=\'taken\'">';
  const challengeKeys = [{ keyId: '1', name: 'login.pin', description, password: true }];
  await bank.answerNext({
    method: 'GET',
    path: '/v3/aggregation/institutions/:id/challenge',
    body: { marker: 'AUTHENTICATION', aggregatorBankId: 12, sessionKey: 's', userAccounts: [], challengeKeys },
  });
  await findBank(page);
  await page.locator('label b', { hasText: 'PIN' }).waitFor();
  await next(page).click();
  // The message names the question by its text alone, without the tags.
  await page.getByText('Please answer: PIN').waitFor();
  expect(await page.title()).not.toBe('taken');
});

test('a refresh that can’t start leads back, and one that asks for the sign-in mends the account', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/1009/refresh',
    // Opening this address sends the refresh at once, so the failure has to be in place before the
    // page loads.
    before: (control) => control.answerNext({ method: 'POST', path: '/v3/aggregation/accounts/refresh', status: 500 }),
  });
  await page.locator('.aggregation-error').getByRole('button', { name: 'Back' }).click();
  await page.waitForURL(/1009\/manage$/);
  // The failure was meant for one request, so the same address now gets as far as the sign-in.
  await page.goto('/#accounts/1009/refresh');
  await enterSignIn(page);
  await next(page).click();
  await page.getByLabel('What was your first pet called?').fill('Rex');
  await next(page).click();
  await page.getByText('Your account is up to date.').waitFor();
  await page.waitForURL(/1009\/manage$/);
  // Mending goes through the refresh and must not add the account a second time.
  expect(await bank.requests('POST', '/v3/aggregation/accounts')).toEqual([]);
});

test('money map and pulse show pages of their own, to those who are enrolled', async () => {
  const { page } = await open({ as: 'customer', at: '#financial-wellness/money-map' });
  await page.frameLocator('#mx-frame iframe').getByText('Where your money is').waitFor();
  await page.goto('/#financial-wellness/pulse');
  await page.frameLocator('#mx-frame iframe').getByText('Your pulse').waitFor();
  // This customer isn't enrolled, and gets a message in place of the frame.
  const other = await open({ as: 'questions', at: '#financial-wellness/pulse' });
  await other.page.getByText('We’re setting this up for you.').waitFor();
  expect(await other.page.locator('#mx-frame').count()).toBe(0);
});

badDay(open, 'signing in at another bank', {
  at: addAccount,
  fill: async (page) => {
    await findBank(page);
    await enterSignIn(page);
  },
  send: 'Next',
  done: 'What was your first pet called?',
});
badDay(open, 'accounts of another bank', { at: addAccount, fill: findAccounts, send: 'Next', done: 'Your account was added.' });
badDay(open, 'a new sign-in for a linked account', {
  at: '#accounts/1009/change-credentials',
  fill: (page) => enterSignIn(page),
  send: 'Next',
  done: 'The new sign-in is saved.',
});
badDay(open, 'a bank that is missing', {
  at: addAccount,
  fill: async (page) => {
    await page.getByRole('button', { name: 'From another bank' }).click();
    // The letter is taken away again, so the form for a missing bank is reached from an empty
    // search.
    await page.getByPlaceholder('Search by name').fill('x');
    await page.getByPlaceholder('Search by name').fill('');
    await page.getByRole('button', { name: 'My bank isn’t listed' }).click();
    await page.getByLabel('Bank name').fill('Hollow Oak Bank');
    await page.getByLabel('Web address').fill('https://hollow-oak.example');
  },
  send: 'Send request',
  done: 'Thank you. We’ll look into it.',
});
