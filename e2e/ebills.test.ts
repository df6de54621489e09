/*
 * Covers the life of an e-bill: paying or dismissing it, setting up and stopping autopay, stopping
 * e-bills altogether, and looking through past bills. The helpers bring the page to the point just
 * before the final button, and both `badDay` and the longer tests go on from there. Those tests
 * compare what the page shows with the requests `bank` recorded, and use `writeElsewhere` to
 * change things behind the back of a form that is already open.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const UPCOMING = '#money-movement/transfers';

/**
 * Presses the button whose name starts with the action and the payee, such as "pay Beacon…", in
 * capitals or not. The payee becomes part of a regular expression, so signs like a dot or a
 * bracket would have a special meaning.
 */
async function pressOfBill(page: Page, action: string, payee: string) {
  const button = page.getByRole('button', { name: new RegExp(`^${action} ${payee}`, 'i') });
  // `isVisible` answers at once. If the bills are folded away or not loaded yet, the click on the
  // summary line waits for it and unfolds them.
  if (!(await button.isVisible())) await page.getByText(/^E-bills to pay: /).click();
  await button.click();
}

async function dismissBill(page: Page) {
  await pressOfBill(page, 'dismiss', 'Harborlight');
  await page.getByLabel(/Why are you dismissing it/).first().click();
  await page.getByRole('option', { name: 'Paid in cash' }).click();
  await page.getByRole('textbox', { name: 'Note' }).fill('At the counter');
}

/**
 * Goes as far as the review without submitting. The amount is only clicked, never typed, so the
 * one sent is the one the form took from the bill.
 */
async function reviewBill(page: Page) {
  await pressOfBill(page, 'pay', 'Beacon');
  // It waits for the account that is filled in.
  await page.getByRole('textbox', { name: /^Pay on/ }).click();
  await page.getByRole('textbox', { name: /^Amount/ }).click();
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await page.getByRole('button', { name: 'Submit payment' }).waitFor();
  // The review counts as ready only when its terms are there as well as its button.
  await page.getByText('View terms').waitFor();
}

badDay(open, 'dismissing an e-bill', {
  at: UPCOMING,
  device: 'desktop',
  fill: dismissBill,
  send: 'Dismiss bill',
  done: 'The bill is dismissed.',
});

badDay(open, 'paying an e-bill', {
  at: UPCOMING,
  device: 'desktop',
  fill: reviewBill,
  send: 'Submit payment',
  done: 'Confirmation number',
  movesMoney: true,
});

test('a bill that was paid or dismissed is no longer due, nor offered for the next payment', async () => {
  const { page, bank } = await open({ as: 'customer', at: UPCOMING, device: 'desktop' });
  await page.getByText('E-bills to pay: 3').waitFor();
  await page.getByText('$30.40 in total').waitFor();
  await reviewBill(page);
  expect(await page.getByText(/^Past due: /).count()).toBe(1);
  await page.getByRole('button', { name: 'Submit payment' }).click();
  await page.getByText('Confirmation number').waitFor();
  // The next payment begins without the bill that has just been paid.
  await page.getByRole('button', { name: 'Make another payment' }).click();
  // Searched in the drawer only. An empty field shows that neither the paid bill nor its amount
  // was carried over.
  const amount = page.locator('.transfer-drawer').getByRole('textbox', { name: /^Amount/ });
  expect(await amount.inputValue()).toBe('');
  await page.getByRole('button', { name: /^close/i }).first().click();
  await page.getByText('E-bills to pay: 2').waitFor();
  await page.getByText('Beacon Mobile').first().waitFor();

  await dismissBill(page);
  // What was written into the dialog isn't lost unasked.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Stay here' }).click();
  // The reason and the note aren't entered again, so the request checked at the end proves that
  // they survived Escape.
  await page.getByRole('button', { name: 'Dismiss bill', exact: true }).click();
  await page.getByText('E-bills to pay: 1').waitFor();
  const [payment] = await bank.requests('POST', '/v3/mm/transfers');
  expect(payment?.body).toMatchObject({ eBillId: 501, amount: 10.1 });
  const [filing] = await bank.requests('POST', '/v3/mm/ebills/502/file');
  expect(filing?.body).toEqual({ reason: 'CASH', note: 'At the counter' });
});

test('a bill that was dismissed on another device meanwhile goes from the form with its amount', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:12' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Make a quick payment');
  await page.locator('label', { hasText: /^Amount due/ }).click();
  await press('Next');
  await page.getByRole('button', { name: 'Submit payment' }).waitFor();
  // Has to happen after the review has opened: the form still holds bill 502, and the bank refuses
  // it on submitting.
  await bank.writeElsewhere('POST', '/v3/mm/ebills/502/file', { reason: 'CASH' });
  await press('Submit payment');
  // The next press would be refused as well: the form is back, and knows what is still open.
  await page.getByText('Enter an amount only if you want to pay something else.').waitFor();
  await expect.poll(() => page.getByRole('textbox', { name: /^Amount/ }).inputValue()).toBe('');
  await expect.poll(() => page.getByRole('button', { name: 'E-bill', exact: true }).count()).toBe(0);
  // The next payee has a bill that is open.
  await page.evaluate(() => void (window.location.hash = 'money-movement/payees/EXTERNAL:11'));
  await page.getByRole('heading', { name: 'Beacon Mobile' }).first().waitFor();
  expect(await page.getByText('This bill is no longer open').count()).toBe(0);
});

/**
 * Opens the drawer if necessary and makes the four choices, leaving Save to the caller.
 */
async function fillAutoPay(page: Page) {
  const drawer = page.getByRole('dialog');
  const from = drawer.getByRole('button', { name: /^Pay from/ });
  // Without the accounts the drawer closes with a word.
  await expect
    .poll(async () => {
      // Each round opens the drawer again if it has closed, then looks for the first field. Half a
      // second between rounds gives the accounts time to arrive.
      if (!(await drawer.isVisible())) await page.getByRole('button', { name: 'Set up autopay' }).click();
      return from.isVisible();
    }, { interval: 500 })
    .toBe(true);
  // Pairs of a field and the option to take in it. `as const` keeps them as pairs for the type
  // checker. The options are looked up on the whole page, not inside the drawer.
  for (const [field, option] of [[/^Pay from/, /Everyday/], [/^What to pay/, /Amount due/], [/^When to pay/, /Days before/], [/^How long/, /2 days/]] as const) {
    await drawer.getByRole('button', { name: field }).click();
    await page.getByRole('option', { name: option }).click();
  }
}

badDay(open, 'autopay', {
  at: '#money-movement/payees/EXTERNAL:13',
  device: 'desktop',
  fill: fillAutoPay,
  send: 'Save',
  done: 'Autopay is saved.',
  movesMoney: true,
});

badDay(open, 'stopping e-bills', {
  at: '#money-movement/payees/EXTERNAL:17',
  device: 'desktop',
  async fill(page) {
    // After a refusal the question is gone.
    const stop = page
      .locator('body:not(:has([role=dialog]))')
      .filter({ hasNotText: 'E-bills are stopped.' })
      .getByRole('button', { name: 'Stop e-bills' });
    // The locator matches only while no dialog is open and the final text isn't shown. The first
    // click therefore opens the question, and after success there is nothing left to match.
    await stop.click();
    await page.getByRole('button', { name: 'Yes, stop them' }).waitFor();
    // The page may close meanwhile, once it has seen enough.
    await page.addLocatorHandler(stop, () => stop.click().catch(() => undefined));
  },
  send: 'Yes, stop them',
  done: 'E-bills are stopped.',
  movesMoney: true,
});

test('whoever stops autopay or e-bills is told when that failed, and finds the page as things stand', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:17', device: 'desktop' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Edit autopay');
  // Only the first attempt is refused. The same two presses then have to succeed, which shows that
  // the page stayed usable and autopay was still on.
  await bank.answerNext({ method: 'DELETE', path: '/v3/mm/ebills/providers/1017/autopay', status: 400, body: {} });
  await press('Stop autopay');
  await press('Yes, stop it');
  await page.getByText('Autopay is still on').waitFor();
  await press('Stop autopay');
  await press('Yes, stop it');
  await page.getByRole('button', { name: 'Set up autopay' }).waitFor();

  await press('Stop e-bills');
  await press('Yes, stop them');
  await page.getByText('E-bills are stopped.').waitFor();
  await page.locator('.action-tile', { hasText: 'Get e-bills' }).waitFor();
  // With e-bills gone, autopay has to be gone too, including the offer to set it up.
  expect(await page.getByRole('button', { name: /autopay|Stop e-bills/ }).count()).toBe(0);
});

test('autopay that was stopped on another device doesn’t start again by a change, only when it is set up anew', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:17', device: 'desktop' });
  const save = page.getByRole('button', { name: 'Save', exact: true });
  await page.getByRole('button', { name: 'Edit autopay' }).click();
  await page.getByLabel(/^Never pay more than/).fill('12.00');
  // The drawer is already open with a changed limit when autopay ends elsewhere.
  await bank.writeElsewhere('DELETE', '/v3/mm/ebills/providers/1017/autopay');
  await save.click();
  // The first Save must not bring autopay back. The drawer turns into one for setting it up, and
  // only the second Save does so.
  await page.getByRole('dialog').getByText('Set up autopay').waitFor();
  await save.click();
  await page.getByText('Autopay is saved.').waitFor();
});

test('past bills stand under the month in which they were due, and none opens anything but a page', async () => {
  const bill = (id: number, dueDate: string) => ({ id, dueDate, status: 'PAID', billerName: `Bill ${id}`, amountDue: 5, endpointProvider: { endpointId: 'EXTERNAL:11' } });
  // The due dates lie on both sides of a month's end. Read as midnight UTC, 2024-03-01 would be
  // the afternoon of 29 February in Los Angeles, and bill 902 would slip into the wrong month.
  const bills = [bill(901, '2024-02-29'), bill(902, '2024-03-01')];
  const { page, bank } = await open({
    as: 'customer',
    at: '#money-movement/ebills',
    device: 'desktop',
    timezoneId: 'America/Los_Angeles',
    async before(bank) {
      // Queued for several answers, because the list is requested again when the filter is
      // applied.
      await bank.answerNext({ method: 'GET', path: '/v3/mm/ebills', body: bills, times: 10 });
      // This address would run a script instead of opening a page, so the link to the company's
      // website must not be offered for it.
      await bank.answerNext({ method: 'GET', path: '/v3/mm/ebills/902', body: { ...bills[1], detailUrl: 'javascript:alert(1)' } });
    },
  });
  await page.getByText('Bill 902').waitFor();
  const text = await page.locator('.ebills-page').innerText();
  // Positions in the visible text. Rising numbers mean that each month stands above its own bill,
  // and March above February.
  const places = ['March 2024', 'Bill 902', 'February 2024', 'Bill 901'].map((part) => text.indexOf(part));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
  // A text that isn't found gives -1, which could still pass as rising if it came first.
  expect(places).not.toContain(-1);

  await page.getByRole('button', { name: 'Filter' }).click();
  const panel = page.getByRole('dialog');
  const today = new Date().toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' });
  await panel.getByRole('textbox', { name: 'To' }).fill(today);
  await panel.getByRole('button', { name: 'Show results' }).click();
  // With only the end filled in, the request has to carry an end date and no start date.
  await expect.poll(async () => (await bank.requests('GET', '/v3/mm/ebills')).some(({ query }) => query.endDate && !query.startDate)).toBe(true);

  await page.getByText('Bill 902').click();
  await page.getByText('03/01/2024').waitFor();
  expect(await page.getByText('See the bill on the company’s website').count()).toBe(0);
  // One look at a bill is one request for its details.
  expect(await bank.requests('GET', '/v3/mm/ebills/902')).toHaveLength(1);
});
