/*
 * Drives the card controls page through announcing, changing and deleting trips on a card, and
 * checks both what the customer sees and what is posted to the bank. The tests share one way in:
 * they press Add travel notice, and fillNotice then enters a trip to Maine from day 3 to day 17,
 * leaving the saving to the caller. The long test builds on its own earlier steps, so their order
 * matters.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const CARDS = '#self-service/card-controls';

/**
 * Gives the calendar day in New York as MM/DD/YYYY, whatever zone the tests run in. At 11 pm there
 * on May 10 it is already May 11 in UTC, yet dayIn(3) is still 05/13.
 */
const dayIn = (days: number) =>
  new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-US', {
    timeZone: 'America/New_York',
    month: '2-digit',
    day: '2-digit',
    year: 'numeric',
  });

/**
 * A string name matches any part of the accessible name, so the question "Delete this travel
 * notice?" would match too; use this only while that dialog is closed.
 */
const drawerOf = (page: Page) => page.getByRole('dialog', { name: 'Travel notice' });

/**
 * Expects an open drawer with a single stop, since a second Location field would make that locator
 * ambiguous.
 */
async function fillNotice(page: Page) {
  const drawer = drawerOf(page);
  await drawer.getByLabel('Trip name').fill('Maine & more');
  await drawer.getByRole('combobox', { name: 'Location' }).fill('Maine');
  await page.getByRole('option', { name: 'Maine' }).click();
  await drawer.getByRole('textbox', { name: 'Departure date' }).fill(dayIn(3));
  await drawer.getByRole('textbox', { name: 'Return date' }).fill(dayIn(17));
  return drawer;
}

badDay(open, 'a travel notice', {
  at: CARDS,
  device: 'desktop',
  fill: async (page) => {
    await page.getByRole('button', { name: 'Add travel notice' }).first().click();
    await fillNotice(page);
  },
  send: 'Save',
  done: 'Your travel notice is saved',
  movesMoney: true,
});

test('a trip is announced, changed and deleted, and a card takes three that are not over', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const card = page.locator('.card-account').first();
  const add = card.getByRole('button', { name: 'Add travel notice' });
  await add.click();
  const drawer = await fillNotice(page);
  const comeBack = drawer.getByRole('textbox', { name: 'Return date' });
  // With departure on day 3, day 17 is the last return accepted. Day 18 must bring up the allowed
  // range, stay in the field and send nothing.
  await comeBack.fill(dayIn(18));
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText(/^Choose a day from .* to /).filter({ hasText: dayIn(17) }).waitFor();
  expect(await comeBack.inputValue()).toBe(dayIn(18));
  expect(await bank.requests('POST', /trip-notifications$/)).toEqual([]);
  await comeBack.fill(dayIn(17));
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByRole('button', { name: 'Add another' }).click();
  // One letter is enough for Close to ask first; the discarded draft is never posted.
  await drawer.getByLabel('Trip name').fill('M');
  await drawer.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await card.getByText('Maine & more').waitFor();
  await add.click();
  await fillNotice(page);
  await drawer.getByRole('button', { name: 'Add stop' }).click();
  // The destination comes before the location, because Japan is offered only for another country.
  await drawer.getByRole('combobox', { name: 'Destination' }).last().fill('Another');
  await page.getByRole('option', { name: 'Another country' }).click();
  await drawer.getByRole('combobox', { name: 'Location' }).last().fill('Japan');
  await page.getByRole('option', { name: 'Japan' }).click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByRole('button', { name: 'Done' }).waitFor();
  // Count does not wait, so Done must be visible first, or a missing button would prove nothing.
  expect(await drawer.getByRole('button', { name: 'Add another' }).count()).toBe(0);
  await drawer.getByRole('button', { name: 'Done' }).click();
  const trips = card.locator('.active-notices .travel-notice');
  await card.getByText('Maine, Japan').waitFor();
  // One notice was there already; with the two saved here the card has three and offers no more.
  expect([await trips.count(), await add.count()]).toEqual([3, 0]);
  const sent = (await bank.requests('POST', /trip-notifications$/)).map(({ body }) => body);
  // Index 1 is the second saved notice, as neither the refused date nor the discarded draft was
  // posted.
  expect(sent[1].stops).toEqual([
    { destination: 'DOMESTIC', state: 'ME', country: '' },
    { destination: 'INTERNATIONAL', state: '', country: 'JP' },
  ]);

  await trips.first().getByRole('button', { name: 'Edit' }).click();
  await drawer.getByLabel('Trip name').fill('Just Maine');
  await drawer.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Keep editing' }).click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByRole('button', { name: 'Done' }).click();
  await card.getByText('Just Maine').waitFor();
  await trips.first().getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('dialog', { name: 'Delete this travel notice?' }).getByRole('button', { name: 'Delete' }).click();
  await page.getByText('Your travel notice was deleted.').waitFor();
  // Deleting one makes room, so the button returns.
  await add.waitFor();
  expect(await trips.count()).toBe(2);
});

test('a saved notice is confirmed even when the count of the card’s notices does not come', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  await page.getByRole('button', { name: 'Add travel notice' }).first().click();
  const drawer = await fillNotice(page);
  // Set after the page has loaded, so that the failure meets the request that follows saving.
  await bank.answerNext({ method: 'GET', path: '/v4/card-controls/card/:id/trip-notifications', status: 500, body: {} });
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Your travel notice is saved').waitFor();
  expect(await drawer.getByRole('button', { name: 'Add another' }).count()).toBe(0);
});
