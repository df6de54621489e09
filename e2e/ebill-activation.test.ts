/*
 * Tests the ways to get e-bills from a payee: a form in steps, a page of the company inside a
 * frame, and a sign-up with a password, as well as stopping bills on paper. Small helpers find the
 * tile that opens a form and the drawer that holds it, and the fill functions stop just before the
 * last button. `badDay` takes those functions and presses that button itself; the two tests at the
 * end reuse them, then check what was sent and what is kept on the way back.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

/**
 * Without `exact`, Playwright would accept any button whose name merely contains the text.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const tile = (page: Page, name: string) => page.locator('.action-tile', { hasText: name });
const drawer = (page: Page) => page.getByRole('dialog');

/**
 * Labels match by a part of their text, so 'Password for' is enough for a longer label. The fields
 * are filled one after another, in the order given.
 */
async function fillTexts(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) await drawer(page).getByLabel(name).fill(text);
}

/**
 * Leaves the third step filled in but not sent, so the caller's next press of Next is the one that
 * submits. The address in the second step is taken as it stands.
 */
async function fillSteps(page: Page) {
  await tile(page, 'Get e-bills').click();
  await fillTexts(page, { 'Policy Number': 'TI-448120', 'Last Name On Bill': 'Lindqvist' });
  await button(page, 'Next').click();
  // Both steps have a Next button. Waiting for this text keeps the second press from landing on
  // the first step again.
  await page.getByText('Where do your bills go today?').waitFor();
  await button(page, 'Next').click();
  await page.getByText('For three more months').click();
}

badDay(open, 'getting e-bills step by step', {
  at: '#money-movement/payees/EXTERNAL:14',
  fill: fillSteps,
  send: 'Next',
  done: 'You’ve asked Tidal Insurance for e-bills.',
});

/**
 * Locators of the page don't look into frames, so everything on the company's page has to go
 * through this one.
 */
const billerPage = (page: Page) => page.frameLocator('iframe[title="The company’s page"]');

async function fillBillerPage(page: Page) {
  await tile(page, 'Get e-bills').click();
  await billerPage(page).getByLabel('Card number').fill('11117745');
  await billerPage(page).getByLabel('Name on the card').fill('Maya Lindqvist');
  await billerPage(page).getByLabel('A bill each month').check();
}

badDay(open, 'getting e-bills on the page of the company', {
  at: '#money-movement/payees/EXTERNAL:15',
  fill: fillBillerPage,
  // The form is in the frame but its button is in the bank's drawer. The tile has the same name,
  // hence the search inside the drawer.
  send: (page) => drawer(page).getByRole('button', { name: 'Get e-bills' }),
  done: (page) => billerPage(page).getByText('Thank you'),
});

badDay(open, 'signing up with a company for its e-bills', {
  at: '#money-movement/payees/EXTERNAL:16',
  async fill(page) {
    await tile(page, 'Get e-bills').click();
    await fillTexts(page, {
      'Customer number': '3300188',
      'Name on your bill': 'Maya Lindqvist',
      'Password for': 'fourteen signs',
      'Confirm password': 'fourteen signs',
      'Last 5 digits': '01234',
    });
  },
  send: (page) => drawer(page).getByRole('button', { name: 'Get e-bills' }),
  done: 'You’ve asked Juniper Gas for e-bills.',
});

badDay(open, 'stopping bills on paper', {
  at: '#money-movement/payees/EXTERNAL:12',
  // Ends only when the company's page has appeared in its frame, so that the button isn't pressed
  // before.
  async fill(page) {
    await tile(page, 'Stop paper bills').click();
    await billerPage(page).getByLabel('Stop sending my bills').waitFor();
  },
  // The tile behind it has the same name.
  send: (page) => drawer(page).getByRole('button', { name: 'Stop paper bills' }),
  done: 'Your bills no longer come by mail.',
});

test('the page of a company sees nothing of the bank, and tells what was entered only once it agrees', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:15' });
  const sent = () => bank.requests('PUT', '/v3/mm/ebills/providers/1015/activation-form');
  const save = drawer(page).getByRole('button', { name: 'Get e-bills' });
  await fillBillerPage(page);
  await billerPage(page).getByText('This page can’t see the rest of your bank’s page.').waitFor();
  // An empty name makes the company's page disagree. Both it and the bank's drawer have to say so,
  // and nothing may be sent.
  await billerPage(page).getByLabel('Name on the card').fill('');
  await save.click();
  await billerPage(page).getByText('Please answer every question.').waitFor();
  await page.getByText('Something is still missing or wrong.').waitFor();
  expect(await sent()).toEqual([]);

  await billerPage(page).getByLabel('Name on the card').fill('Maya Lindqvist');
  // Enter in the field and a double click on the button are three chances to send. The comparison
  // below allows one request.
  await billerPage(page).getByLabel('Name on the card').press('Enter');
  await save.dblclick();
  await billerPage(page).getByText('Granite Card Services sends your bills to your bank').waitFor();
  expect((await sent()).map(({ body }) => body)).toEqual([
    {
      endpointProviderId: 1015,
      tokens: { FisvEbillCardNumber: '11117745', FisvEbillName: 'Maya Lindqvist', FisvEbillStatement: 'MONTHLY' },
    },
  ]);
  await drawer(page).getByRole('button', { name: 'Close' }).first().click();
  await tile(page, 'Set up autopay').waitFor();
  expect(await tile(page, 'Get e-bills').count()).toBe(0);
  await page.getByText(/^Until .* your bills come by mail as well/).waitFor();
});

test('whoever goes back while signing up finds what was entered', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:14' });
  await fillSteps(page);
  const back = drawer(page).getByRole('button', { name: 'Back', exact: true });
  // Two steps back from the third: the address is changed on the second, and the first has no Back
  // button.
  await back.click();
  await fillTexts(page, { 'Street address': '1 Pier Road' });
  await back.click();
  expect(await drawer(page).getByLabel('Policy Number').inputValue()).toBe('TI-448120');
  expect(await back.count()).toBe(0);
  await button(page, 'Next').click();
  expect(await drawer(page).getByLabel('Street address').inputValue()).toBe('1 Pier Road');
  await button(page, 'Next').click();
  // The third step is sent without choosing again, so 'TRIAL' below shows that the choice outlived
  // going back and forth.
  await button(page, 'Next').click();
  await tile(page, 'Set up autopay').waitFor();
  const [activation] = await bank.requests('POST', /activation$/);
  // The postal code was never typed here: it comes from the address that was already filled in.
  expect(activation?.body).toMatchObject({
    activationFields: [
      { name: 'policyNumber', value: 'TI-448120' },
      { name: 'lastName_on_bill', value: 'Lindqvist' },
    ],
    serviceAddress: { line1: '1 Pier Road', postalCode: '02110' },
    selectedSuppressionOption: 'TRIAL',
    shareEmailAddress: false,
  });
  // `toMatchObject` passes over additional properties, so an absent one needs its own check.
  expect(activation?.body).not.toHaveProperty('recipient');
});
