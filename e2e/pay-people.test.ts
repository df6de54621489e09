/*
 * Browser tests for sending, requesting and splitting money between people, and for the activity
 * entries that result. Small steps build on each other: press and type are single actions,
 * toAmount gets from a chosen person to the keypad, and reviewPayment goes on to the button that
 * sends. The flows given to badDay say where to start, how to fill the page, what sends and what
 * shows success, while the longer tests drive the page themselves. Those that need a late, failed
 * or refused answer arrange it before the click that causes the request, and several read back the
 * requests the bank received to prove what was sent.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

/**
 * A string has to match the whole name, so “Send” doesn't hit “Send $12.00”; a pattern may match a
 * part. Where several buttons match, the first in the page is clicked instead of the locator
 * failing for being ambiguous.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first().click();

async function type(page: Page, amount: string) {
  // Each character is one click on the keypad on the page, so “30” clicks key-3 and then key-0.
  // The attribute selector also takes “<”, the key that deletes, which would need escaping in a
  // “#key-…” selector.
  for (const key of amount) await page.locator(`[id="key-${key}"]`).click();
}

/** Where the bank couldn't check the person, the customer chooses once more. */
async function toAmount(page: Page, name: string | RegExp) {
  const key = page.locator('#key-1');
  const refusal = page.getByRole('alert').first();
  await press(page, name);
  // Waits for whichever comes first, the keypad or the refusal. isVisible() on the next line
  // answers at once without waiting, so asking it any earlier would press a second time while the
  // bank is still checking.
  await key.or(refusal).first().waitFor();
  if (!(await key.isVisible())) await press(page, name);
  // There is only one second try: if the person is refused again, this wait runs out and the test
  // fails here.
  await key.waitFor();
}

/**
 * Ends on the review with nothing sent, so the caller decides when to press the button and which
 * questions to answer.
 */
async function reviewPayment(page: Page, amount = '12', person = /Dan Wu/) {
  await toAmount(page, person);
  await type(page, amount);
  // The second half falls on the button that sends, which stands in the same place.
  await page.getByRole('button', { name: 'Continue' }).dblclick({ delay: 50 });
  // The dollar sign in the pattern keeps a plain “Send” button from passing for the one on the
  // review.
  await page.getByRole('button', { name: /^(Send|Request) \$/ }).waitFor();
}

badDay(open, 'a payment to a person', {
  at: '#zelle/select-recipients?type=SEND',
  // Passes on the page alone, so the amount stays at its default of 12, which the label “Send
  // $12.00” below depends on.
  fill: (page) => reviewPayment(page),
  send: 'Send $12.00',
  done: 'Confirmation number',
  movesMoney: true,
});

badDay(open, 'a request for money', {
  at: '#zelle/select-recipients?type=REQUEST',
  device: 'desktop',
  fill: (page) => reviewPayment(page),
  send: 'Request $12.00',
  done: 'Request sent',
  movesMoney: true,
});

badDay(open, 'a split', {
  at: '#zelle/select-recipients?type=SPLIT',
  // With a split, choosing a person doesn't open the keypad, as more can be added. “Enter amount”
  // therefore takes the person's place in toAmount, and is what gets pressed again after a
  // refusal.
  async fill(page) {
    await press(page, /Ann Lee/);
    await press(page, /Dan Wu/);
    await toAmount(page, 'Enter amount');
    await type(page, '30');
    await press(page, 'Continue');
    await page.getByRole('button', { name: 'Split $30.00' }).waitFor();
  },
  send: 'Split $30.00',
  done: 'You asked for',
  movesMoney: true,
});

// Declining, cancelling and trying again share one way of sending, and each has its own request.
for (const [name, entry, send, done] of [
  ['declining a request', 'PAYMENT_REQUEST_RECEIVED/91', 'Decline', 'You declined the request.'],
  ['cancelling a request', 'PAYMENT_REQUEST_SENT/92', 'Cancel request', 'It’s canceled.'],
  ['a failed payment, tried again', 'PAYMENT_SENT/93', 'Send $40.00 again', 'The payment went out again.'],
] as const) {
  badDay(open, name, {
    at: `#zelle/activity/${entry}`,
    // There is nothing to fill in. Waiting for the button makes sure the entry has loaded before
    // it is used.
    fill: (page) => page.getByRole('button', { name: send, exact: true }).waitFor(),
    send,
    done,
    movesMoney: true,
  });
}

test('the amount shown is paid once, and the way back doesn’t lead to it again', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#zelle' });
  await press(page, 'Send');
  await press(page, /Ann Lee/);
  await page.locator('#key-1').waitFor();
  // $300 is not what was meant, and $1,900 is more than the account holds.
  for (const amount of ['3000', '1900']) {
    await type(page, amount);
    await page.getByText('Enter an amount from $1.00 to $1,860.05.').waitFor();
    // The field has to show all that was typed, without a thousands separator. An amount over the
    // limit must neither be cut to 300 nor put right silently.
    expect(await page.getByRole('textbox', { name: 'Amount' }).innerText()).toBe(`$${amount}`);
    expect(await page.getByRole('button', { name: 'Continue' }).isDisabled()).toBe(true);
    // Four deletions empty “3000” before the next round. The 1900 is left standing, because the
    // steps after the loop send it from another account.
    if (amount === '3000') await type(page, '<<<<');
  }
  await page.getByRole('combobox').selectOption({ index: 0 });
  await page.getByRole('textbox', { name: 'Amount' }).press('Enter');
  await page.getByRole('button', { name: 'Send $1,900.00' }).waitFor();
  // The page left behind took its focus along.
  await expect.poll(() => page.evaluate(() => document.activeElement?.id)).toBe('main');
  const refusal = { status: 400, json: { message: 'Not today' } };
  // This answers the first attempt in the browser, so it never reaches the bank and is missing
  // from the requests counted at the end. With times: 1 the second attempt goes through.
  await page.route('**/v3/mm/transfers', (route) => sleep(300).then(() => route.fulfill(refusal)), { times: 1 });
  await page.getByRole('button', { name: 'Send $1,900.00' }).press('Enter');
  await page.getByRole('button', { name: 'Send the money' }).press('Enter');
  await page.getByText('Not today').waitFor();
  // Whoever was asked in between is back on the button that began it.
  await expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toBe('Send $1,900.00');
  await bank.answerNext({ method: 'POST', path: '/v3/mm/transfers', held: true });
  // The key goes to whatever has the focus, so this works only because the focus has returned to
  // the send button.
  await page.keyboard.press('Enter');
  await press(page, 'Send the money');
  // Clicks inside the page, since Playwright's own click would wait for a button that is disabled
  // or covered. While the payment is on its way, neither giving up nor sending again may have an
  // effect.
  for (const name of ['Cancel', 'Send $1,900.00']) {
    await page.getByRole('button', { name, exact: true }).evaluate((button: HTMLElement) => button.click());
  }
  await bank.answerNow();
  await page.getByText('Confirmation number').waitFor();
  const sent = await bank.requests('POST', '/v3/mm/transfers');
  // One entry proves that the extra click sent nothing, and that the amount and the newly chosen
  // account are the ones that were shown.
  expect(sent.map(({ body }) => [body.amount, body.source.id])).toEqual([[1900, 'INTERNAL:1001']]);
  await page.goBack();
  await page.getByRole('button', { name: 'Split', exact: true }).waitFor();
});

test('a memo isn’t lost unasked, and once a payment was given up or made, “Back” leads out of it', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/1001', device: 'desktop' });
  const menu = page.getByRole('link', { name: 'Messages' }).first();
  await menu.waitFor();
  await page.goto('/#zelle');
  // Both rounds share one history. If either left a step of its payment behind, the single step
  // back after the loop wouldn't reach the account page.
  for (const ending of ['Cancel', 'Done']) {
    await press(page, 'Send');
    await reviewPayment(page);
    await press(page, 'Add a memo');
    await page.getByRole('textbox', { name: 'What is it for?' }).fill('Rent');
    await press(page, 'Save');
    await page.goBack();
    await page.locator('#key-1').waitFor();
    await page.goBack();
    await page.getByRole('button', { name: /Dan Wu/ }).waitFor();
    await menu.click();
    await press(page, 'Stay here');
    // Having gone back twice and stayed, the customer goes forward again and must still find the
    // memo on the review.
    await page.goForward();
    await page.locator('#key-1').waitFor();
    await menu.click();
    await press(page, 'Stay here');
    await press(page, 'Continue');
    await page.getByRole('button', { name: 'Edit the memo Rent' }).waitFor();
    if (ending === 'Done') await press(page, 'Send $12.00');
    await press(page, ending);
    if (ending === 'Cancel') await press(page, 'Leave page');
    await page.getByRole('button', { name: 'Split', exact: true }).waitFor();
  }
  await page.goBack();
  await page.waitForURL('**/#accounts/1001');
});

test('whoever closes the page while a payment is on its way reads so in the next one, and is asked before the same goes out again', async () => {
  const at = '#zelle/select-recipients?type=SEND';
  const { page, bank } = await open({ as: 'customer', at });
  await reviewPayment(page, '12', /Ann Lee/);
  // The answer is put off for ten minutes, far beyond what the steps up to the page's closing
  // take.
  await bank.answerNext({ method: 'POST', path: '/v3/mm/transfers', delay: 600_000 });
  // Listening starts before the click, or the request could be missed. Awaiting it below makes
  // sure that the payment has left before the page closes.
  const sent = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('/v3/mm/transfers'));
  await press(page, 'Send $12.00');
  await press(page, 'Send the money');
  await sent;
  const next = await page.context().newPage();
  await page.close();
  await next.goto(`/${at}`);
  await next.getByText('may have gone through. Check your activity').waitFor();
  await press(next, 'Close message');
  await reviewPayment(next, '12', /Ann Lee/);
  await press(next, 'Send $12.00');
  await press(next, 'Don’t send');
  // Declining the question must leave the count at the one request of the closed page.
  expect(await bank.requests('POST', '/v3/mm/transfers')).toHaveLength(1);
  await press(next, 'Send $12.00');
  await press(next, 'Send again');
  await press(next, 'Send the money');
  await next.getByText('Confirmation number').waitFor();
  await bank.answerNow();
});

test('a payment answers the request that was accepted, and the next one none', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#zelle/activity' });
  await page.getByText('Bob Ray').first().click();
  await press(page, 'Accept');
  expect(await page.getByLabel(/^Email address/).isDisabled()).toBe(true);
  await press(page, 'Continue');
  await press(page, 'Yes, continue');
  await page.locator('#key-1').waitFor();
  // Nothing is typed here: the $25.00 comes from the request itself.
  await press(page, 'Continue');
  await press(page, 'Send $25.00');
  await press(page, 'Send the money');
  await page.getByText('Confirmation number').waitFor();
  await press(page, 'Done');
  await press(page, 'Send');
  await reviewPayment(page);
  await press(page, 'Send $12.00');
  await page.getByText('Confirmation number').waitFor();
  const sent = await bank.requests('POST', '/v3/mm/transfers');
  // One inner list for each payment. The first carries the request's id, and the second must be
  // empty although it was made without reloading the page in between.
  expect(sent.map(({ body }) => body.attributes.map(({ value }: { value: string }) => value))).toEqual([['R-91'], []]);
  await page.goto('/#zelle/activity');
  await page.getByText('$25.00').waitFor();
});

test('of a split that is cancelled, what the bank has refused stays open, and can be cancelled again', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#zelle/select-recipients?type=SPLIT' });
  await press(page, /Ann Lee/);
  // “Enter” leads to whom the search has found, and goes on only once they are chosen.
  await page.getByRole('textbox', { name: /^Name, email/ }).fill('wu');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await toAmount(page, 'Enter amount');
  await type(page, '30');
  await press(page, 'Continue');
  await press(page, 'Split $30.00');
  await press(page, 'Done');
  await page.getByRole('link', { name: /^Activity/ }).click();
  await page.getByRole('link', { name: /\$30\.00/ }).click();
  await page.getByText('Pending (2)').waitFor();
  const cancel = { method: 'POST', path: '/v4/mm/activity/zelle/detail/:type/:id/:action' };
  // Only the next cancellation is refused. Of the two that are pending the other one succeeds, so
  // the count goes from 2 to 1.
  await bank.answerNext({ ...cancel, status: 400, body: { message: 'Not now' } });
  await press(page, /cancel all pending/i);
  await page.getByText('Not now').waitFor();
  await page.getByText('Pending (1)').waitFor();
  await page.getByRole('link', { name: /Request sent/ }).click();
  await press(page, /cancel request/i);
  await page.getByText('It’s canceled.').waitFor();
});

test('a new name for one person that is saved late leaves the payment to another as it is', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#zelle/select-recipients?type=SEND' });
  await page.getByRole('textbox', { name: /^Name, email/ }).fill('Annie');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: /^Email address/ }).fill('ann.lee@example.com');
  await press(page, 'Continue');
  await press(page, 'Yes, continue');
  // Holds the renaming back until answerNow, so that the customer can turn to someone else while
  // it is still being saved.
  await bank.answerNext({ method: 'PUT', path: '/v3/mm/endpoints/:id', held: true });
  await press(page, 'Rename and send');
  await page.getByRole('link', { name: 'Choose someone else' }).click();
  await reviewPayment(page, '200');
  // The late answer has to arrive while the other payment is under review, and sending waits for
  // it. Otherwise the test could pass without the two ever meeting.
  const saving = page.waitForResponse((response) => response.request().method() === 'PUT');
  await bank.answerNow();
  await saving;
  await press(page, 'Send $200.00');
  await page.getByText('to Dan Wu').waitFor();
  await page.getByText('Confirmation number').waitFor();
  const [sent] = await bank.requests('POST', '/v3/mm/transfers');
  expect(sent!.body).toMatchObject({ amount: 200, destination: { id: 'EXTERNAL:72' } });
});

test('whoever gives up answering a request can’t pay it unanswered by the way back', async () => {
  const { page } = await open({ as: 'customer', at: '#zelle/activity/PAYMENT_REQUEST_RECEIVED/91' });
  await press(page, 'Accept');
  await page.getByLabel(/^Email address/).waitFor();
  await page.goto('/#zelle');
  await page.getByRole('button', { name: 'Split', exact: true }).waitFor();
  await page.goBack();
  await page.getByRole('button', { name: 'Split', exact: true }).waitFor();
  expect(await page.getByLabel(/^Email address/).count()).toBe(0);
});

test.each([
  ['limits', 'Done', 'zelle'],
  ['create-recipient', 'Back', 'zelle'],
  ['settings/add-recipient', 'Back', 'zelle/settings/manage-recipients-search'],
] as const)('who has opened %s by its address stays in the bank after “%s”', async (address, button, above) => {
  const { page } = await open({ as: 'customer', at: `#zelle/${address}` });
  // Opened by its address, the page has no earlier page of the bank behind it, so the button has
  // to lead to a fixed place above it.
  await press(page, button);
  await page.waitForURL(`**/#${above}`);
});

test('after a lost answer a payment can’t be tried again before its entry was read anew', async () => {
  const { page } = await open({ as: 'customer', at: '#zelle/activity/PAYMENT_SENT/93' });
  const again = page.getByRole('button', { name: 'Send $40.00 again' });
  await again.waitFor();
  const entry = '**/activity/zelle/detail/**';
  await page.route(entry, async (route) => {
    // The bank receives and carries out the request, and only its answer is lost. The same pattern
    // also catches reading the entry anew, which is why “Try again” appears.
    await route.fetch();
    return route.abort();
  });
  await again.click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  expect(await again.count()).toBe(0);
  // Lifted before the retry, so that the entry can be read again and show that the payment had
  // gone out.
  await page.unroute(entry);
  await retry.click();
  await page.getByText(/Sent again/).waitFor();
});
