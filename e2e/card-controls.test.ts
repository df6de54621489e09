/*
 * Cancels and reorders cards through a drawer, and opens the card controls from the page of an
 * account. chooseCard takes the drawer past its first step and returns it; orderCard builds on
 * that, and the tests and badDay scenarios go on from there. The returned drawer is a locator that
 * is looked up anew on each use, so it still serves after the dialog was closed and opened again.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const CARDS = '#self-service/card-controls';

async function chooseCard(page: Page, reason: string) {
  await page.locator('.card-replacement-widget').click();
  const drawer = page.getByRole('dialog', { name: 'Report or replace a card' });
  await drawer.getByRole('button', { name: /^Card/ }).click();
  await page.getByRole('option', { name: /O'Brien/ }).click();
  await drawer.getByText(reason).click();
  await drawer.getByRole('button', { name: 'Next' }).click();
  return drawer;
}

test('a card that a stranger used is canceled once, and its confirmation outlasts the list', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const drawer = await chooseCard(page, 'Yes, there are payments');
  // The answer is held back until answerNow, so the second click of the double click comes while
  // the first request is still open. The single PUT counted below shows that it sent nothing more.
  await bank.answerNext({ method: 'PUT', path: '/v4/card-controls/card/:id/cancel', held: true });
  await drawer.getByRole('button', { name: 'Cancel this card' }).dblclick();
  await bank.answerNow();
  await drawer.getByText('Card *4425 is canceled.').waitFor();
  await expect.poll(() => page.locator('.card-account').count()).toBe(5);
  expect(await drawer.getByText('Card *4425 is canceled.').isVisible()).toBe(true);
  expect((await bank.requests('PUT')).map(({ path }) => path.split('/').at(-1))).toEqual(['cancel']);
  await drawer.getByRole('button', { name: 'Done' }).click();
  await drawer.waitFor({ state: 'detached' });
  // The drawer must start afresh when it is opened again: Next without a choice asks for a card,
  // so the canceled one is no longer selected.
  await page.locator('.card-replacement-widget').click();
  await drawer.getByRole('button', { name: 'Next' }).click();
  await drawer.getByText('Choose a card.').waitFor();
});

const orderCard = async (page: Page) => {
  const drawer = await chooseCard(page, 'No, I just need');
  await drawer.getByRole('button', { name: /^Reason/ }).click();
  await page.getByRole('option', { name: 'I lost it' }).click();
  await drawer.getByRole('button', { name: /^Delivery/ }).click();
  await page.getByRole('option', { name: 'Mail it to my home' }).click();
  await drawer.getByText('This address is correct').click();
};

badDay(open, 'a canceled card', {
  at: CARDS,
  device: 'desktop',
  fill: (page) => chooseCard(page, 'Yes, there are payments'),
  send: 'Cancel this card',
  done: 'Card *4425 is canceled.',
  movesMoney: true,
});

// A second order would bring a second card.
badDay(open, 'a new card', {
  at: CARDS,
  device: 'desktop',
  fill: orderCard,
  send: 'Order new card',
  done: 'is ordered',
  movesMoney: true,
});

test('a card that is being replaced says so in the list', async () => {
  const { page } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  await orderCard(page);
  await page.getByRole('button', { name: 'Order new card' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.locator('.card-account', { hasText: 'O\'Brien' }).getByText('We’re replacing this card.').waitFor();
  // The line before looks only at rows with the matching name; this count makes sure that no other
  // card carries the note.
  expect(await page.getByText('We’re replacing this card.').count()).toBe(1);
});

test('the page of an account opens the controls of its own cards, and stays', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/1001/manage', device: 'desktop' });
  await page.locator('.account-action-btn.card-controls').click();
  const drawer = page.getByRole('dialog', { name: 'Card controls' });
  await expect.poll(() => drawer.locator('.card-account').count()).toBe(2);
  expect(page.url()).toContain('accounts/1001/manage');
  await drawer.getByRole('button', { name: 'View transactions' }).first().click();
  await drawer.waitFor({ state: 'detached' });
  // The anchor at the end matters: the address the test started from has the same beginning but
  // goes on with /manage, and would not match.
  expect(page.url()).toMatch(/accounts\/1001$/);
});
