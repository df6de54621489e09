/*
 * Exercises the drawers for card alerts and card blocks, the lock switch in the card list and the
 * regions on the map. openSettings and chooseAlerts open a drawer and return its locator, which a
 * test can go on using after the drawer was closed and opened again. They press the first matching
 * button, so the tests work on the first card listed. What the page shows is compared with the
 * requests the bank received, and some tests make requests fail, through answerNext or through
 * routes in the browser.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const CARDS = '#self-service/card-controls';

/**
 * The button and the dialog it opens share one name, so the same string finds both.
 */
async function openSettings(page: Page, name: string) {
  await page.getByRole('button', { name }).first().click();
  return page.getByRole('dialog', { name });
}

async function chooseAlerts(page: Page, option: string) {
  const drawer = await openSettings(page, 'Manage alerts');
  await drawer.getByRole('button', { name: /^Alert me about/ }).click();
  await page.getByRole('option', { name: option }).click();
  return drawer;
}

badDay(open, 'card alerts', {
  at: CARDS,
  device: 'desktop',
  fill: (page) => chooseAlerts(page, 'Everything'),
  send: 'Save',
  done: 'Your card alerts are saved.',
});

test('alerts want something to watch for, and are dropped only when the customer agrees', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const drawer = await chooseAlerts(page, 'What I choose');
  await drawer.getByText('Certain types of businesses').click();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Choose at least one type of business.').waitFor();
  await drawer.getByText('Groceries').click();
  // Cancel with unsaved edits asks first, and Keep editing must leave the choice of Groceries in
  // place. Only Discard, reached through Close this time, shuts the drawer.
  await drawer.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Keep editing' }).click();
  expect(await drawer.getByLabel('Groceries').isChecked()).toBe(true);
  await drawer.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await drawer.waitFor({ state: 'detached' });
  await openSettings(page, 'Manage alerts');
  await drawer.getByText('You won’t get alerts about this card.').waitFor();
  // Nothing was changed: nobody asks.
  await drawer.getByRole('button', { name: 'Cancel' }).click();
  await drawer.waitFor({ state: 'detached' });
  expect(await bank.requests('PUT')).toEqual([]);
});

test('the browser’s back button asks before it drops edits, and only then', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  // Moves on by the hash, so the overview stays one step back in the history and the last goBack
  // can land there.
  await page.evaluate((cards) => void (location.hash = cards), CARDS);
  const drawer = await chooseAlerts(page, 'Everything');
  await page.goBack();
  const question = page.getByRole('button', { name: 'Keep editing' });
  await question.waitFor();
  // Whoever goes back from the question itself keeps editing, and is asked nothing else.
  await page.goBack();
  await question.waitFor({ state: 'detached' });
  // The one dialog left is the settings drawer: the question has gone, and the step back has not
  // raised another.
  expect(await page.getByRole('dialog').count()).toBe(1);
  await drawer.getByText('You’ll get an alert').waitFor();
  await drawer.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Your card alerts are saved.').waitFor();
  await page.goBack();
  await page.waitForURL(/#\/?accounts\/overview/);
});

test('settings that did not load are asked for again by their button', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: CARDS,
    device: 'desktop',
    // The failures are prepared before the page opens, because it asks for the alerts without any
    // click. times: 5 covers the five requests awaited below, so the one that the button sets off
    // later gets a proper answer.
    before: (control) =>
      control.answerNext({ method: 'GET', path: '/v4/card-controls/card/:id/alerts', status: 500, body: {}, times: 5 }),
  });
  await expect.poll(async () => (await bank.requests('GET', /\/alerts$/)).length).toBe(5);
  await page.waitForLoadState('networkidle');
  const drawer = await openSettings(page, 'Manage alerts');
  await drawer.getByText('You won’t get alerts about this card.').waitFor();
});

badDay(open, 'card blocks', {
  at: CARDS,
  device: 'desktop',
  fill: async (page) => {
    const drawer = await openSettings(page, 'Manage blocks');
    await drawer.getByText('Block payments over an amount').click();
    await drawer.getByRole('textbox', { name: 'Amount' }).fill('500');
  },
  send: 'Save',
  done: 'Your card blocks are saved.',
});

test('with large text on a phone, the tab in use shows its whole name', async () => {
  const { page } = await open({ as: 'customer', at: CARDS });
  await page.getByText('Manage blocks').first().waitFor();
  await page.evaluate(() => (document.documentElement.style.fontSize = '200%'));
  const drawer = await openSettings(page, 'Manage blocks');
  // Gives the pixels by which the name sticks out of the strip, on whichever side is worse; 0 or
  // less means that all of it shows. With a strip from 0 to 300 and a name from 250 to 320 it is
  // max(-250, 20) = 20, and the poll goes on. The limit of 1 allows for fractions of a pixel.
  const hidden = () =>
    drawer.getByRole('tab', { selected: true }).evaluate((tab) => {
      const strip = tab.closest('.tabs-scroller')!.getBoundingClientRect();
      const name = tab.firstElementChild!.getBoundingClientRect();
      return Math.max(strip.left - name.left, name.right - strip.right);
    });
  // Payments comes twice, so the strip has to scroll back as well as forward.
  for (const name of ['Payments', 'Regions', 'Payments']) {
    await drawer.getByRole('tab', { name }).press('Enter');
    await expect.poll(hidden, { message: name }).toBeLessThan(1);
  }
});

test('a locked card stays locked when its blocks are saved', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const lock = page.getByRole('switch', { name: 'Lock' }).first();
  await lock.press(' ');
  await page.getByText('card *4417 is locked').waitFor();
  // The switch rests while the bank answers, which takes the focus off it.
  await expect.poll(() => lock.evaluate((box) => box === document.activeElement)).toBe(true);
  const drawer = await openSettings(page, 'Manage blocks');
  await drawer.getByText('Block payments over an amount').click();
  // 0 lies below the least amount of $1, so the form must hold this save back. The first PUT read
  // below is expected to carry 500 already.
  await drawer.getByRole('textbox', { name: 'Amount' }).fill('0');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Enter an amount from $1 to $100,000.').waitFor();
  await drawer.getByRole('textbox', { name: 'Amount' }).fill('500');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Your card blocks are saved.').waitFor();
  const [sent] = await bank.requests('PUT', /settings$/);
  expect(sent!.body).toMatchObject({ cardControlsEnabled: true, transactionThreshold: { spendAmountThreshold: 500 } });

  // After a reload the switch no longer shows what the page remembered, so this proves that saving
  // the blocks did not undo the lock.
  await page.reload();
  await expect.poll(() => lock.isChecked()).toBe(true);
  const refusal = { code: 'blocked', message: 'Card is blocked' };
  await bank.answerNext({ method: 'PUT', path: '/v4/card-controls/card/:id/unlock', status: 400, body: refusal });
  await lock.click();
  await page.getByText('Card is blocked').waitFor();
  expect(await lock.isChecked()).toBe(true);
});

test('a lock whose answer got lost shows what the bank has done', async () => {
  const { page } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  await page.route('**/lock', async (route) => {
    // fetch lets the request reach the bank and take effect, and abort then loses the answer. The
    // page sees an error for a lock that did happen, and must still end up showing it.
    await route.fetch();
    await route.abort('connectionreset');
  });
  const lock = page.getByRole('switch', { name: 'Lock' }).first();
  await lock.click();
  await expect.poll(() => lock.isChecked()).toBe(true);
});

test('a region is found by its address and drawn, and does not grow from save to save', async () => {
  const { page, bank } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const drawer = await openSettings(page, 'Manage blocks');
  await drawer.getByRole('tab', { name: 'Regions' }).click();
  await drawer.getByText('Block payments in certain regions').click();
  await drawer.getByRole('button', { name: 'Add region' }).click();
  const address = drawer.getByRole('combobox', { name: 'Address or city' });
  await address.fill('Atlantis');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Type an address and choose it from the list.').waitFor();
  // Text that was not chosen from the list is cleared, so it can't pass for an address whose place
  // is known.
  expect(await address.inputValue()).toBe('');
  await address.fill('reno');
  await page.getByRole('option', { name: 'Reno' }).click();
  await expect.poll(() => address.inputValue()).toBe('Reno, NV, USA');
  const miles = drawer.getByLabel('Miles');
  await miles.fill('12');
  const circles = () => drawer.locator('#map').getAttribute('data-circles');
  // The radius is in meters. 12 miles of 1609.344 m make 19312.128, which is 0.042 away from the
  // number here and within the 0.05 that one digit of precision allows. While no circle is drawn,
  // [0]?.radius is undefined and the poll tries again.
  await expect.poll(async () => JSON.parse((await circles())!)[0]?.radius).toBeCloseTo(19312.17, 1);
  // count is the running number of saves, not how many to add. The settings were read 5 times to
  // begin with and twice more for each save, so save(2) waits for 5 + 2 * 2 = 9. Waiting for these
  // reads keeps the next save from starting on old values.
  const save = async (count: number) => {
    await drawer.getByRole('button', { name: 'Save' }).click();
    await expect.poll(async () => (await bank.requests('GET', /settings$/)).length).toBe(5 + 2 * count);
  };
  await save(1);
  const [sent] = await bank.requests('PUT', /settings$/);
  expect(sent!.body.regionControls.regions[0]).toMatchObject({ latitude: 39.5296, longitude: -119.8138 });
  expect(sent!.body.regionControls.regions[0].radius).toBeCloseTo(19312.17, 1);
  await save(2);
  await save(3);
  // The miles must come back as exactly 12 after three saves; a rounding error that adds up would
  // show here.
  expect(await miles.inputValue()).toBe('12');
  await drawer.getByRole('button', { name: 'Remove' }).click();
  expect(await circles()).toBe('[]');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.getByText('Add at least one region.').waitFor();
});

test('regions that move up after another was removed keep their addresses', async () => {
  const { page } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  const drawer = await openSettings(page, 'Manage blocks');
  await drawer.getByRole('tab', { name: 'Regions' }).click();
  await drawer.getByText('Block payments in certain regions').click();
  const address = drawer.getByRole('combobox', { name: 'Address or city' });
  for (const [index, place] of ['Reno', 'Portland', 'Port Townsend'].entries()) {
    await drawer.getByRole('button', { name: 'Add region' }).click();
    await address.nth(index).fill(place);
    await page.getByRole('option', { name: place }).click();
    await expect.poll(() => address.nth(index).inputValue()).toContain('USA');
  }
  await drawer.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Your card blocks are saved.').waitFor();
  await drawer.getByRole('button', { name: 'Remove' }).first().click();
  // Removing the first region leaves the headings at 2 and 3. Saving moves the rest up: Port
  // Townsend goes from index 2 to index 1, the place that Portland had.
  await expect.poll(() => drawer.locator('h2').filter({ hasText: /^Region/ }).allInnerTexts()).toEqual(['Region 2', 'Region 3']);
  await drawer.getByRole('button', { name: 'Save' }).click();
  // An attribute selector takes the id as it is, while the dots and brackets would need escaping
  // after a #.
  const second = drawer.locator('[id="regionControls.regions[1].address"]');
  await expect.poll(() => second.inputValue()).toBe('Port Townsend, WA, USA');
});

test('without the map there are no regions to add; the page says why and asks for it again', async () => {
  const { page } = await open({ as: 'customer', at: CARDS, device: 'desktop' });
  // The route stops after two aborted loads, so a later one gets through and Try again can
  // succeed.
  await page.route('**/maps.js*', (route) => route.abort(), { times: 2 });
  const drawer = await openSettings(page, 'Manage blocks');
  await drawer.getByRole('tab', { name: 'Regions' }).click();
  await drawer.getByText('Block payments in certain regions').click();
  await drawer.getByText('We can’t load the map right now').waitFor();
  expect(await drawer.getByRole('button', { name: 'Add region' }).count()).toBe(0);
  await drawer.getByRole('button', { name: 'Try again' }).click();
  await drawer.getByRole('button', { name: 'Add region' }).waitFor();
});
