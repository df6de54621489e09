/*
 * Decides on waiting payments as a business user, alone, in bulk, from the queue or beside the
 * payment itself, and checks that a decision is sent once and that the list tells the truth
 * afterwards. A test opens a card, presses a button that raises a question, and answers it in the
 * dialog. Several tests step in between those two presses, with a change by a colleague, a held
 * answer or a cut connection. The three badDay calls use the same steps up to the question and
 * leave the answer to badDay.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();

const QUEUE = '#approvals/payments-transfers';
const harborAndPine = { as: 'business', profile: 1, at: QUEUE } as const;
const seaglass = { as: 'business', profile: 2, at: QUEUE } as const;

const pending = (page: Page) => page.locator('.pending-approvals');
/**
 * Gives the number of cards in the pending list, not their names. It reads the count at that
 * moment, so callers poll it after a decision.
 */
const names = (page: Page) => pending(page).locator('.approval-card').count();

async function openCard(page: Page, name: string): Promise<void> {
  // Everything is looked up within the pending list, because the same payment can also have a card
  // in the queues elsewhere on the page.
  await pending(page).locator('.approval-card', { hasText: name }).getByRole('button', { name: 'Details' }).click();
  await pending(page).getByRole('button', { name: 'Approve', exact: true }).waitFor();
}

/** In the question, since the button that asks it has the same name. */
const answer = (name: 'Approve' | 'Reject') => (page: Page) => page.getByRole('dialog').getByRole('button', { name });

badDay(open, 'approving a payment', {
  ...harborAndPine,
  fill: async (page) => {
    await openCard(page, 'Northern Grid');
    await page.getByRole('button', { name: 'Approve', exact: true }).click();
  },
  send: answer('Approve'),
  done: 'Approved.',
  movesMoney: true,
});

badDay(open, 'rejecting a payment', {
  ...harborAndPine,
  fill: async (page) => {
    await openCard(page, 'Northern Grid');
    await page.getByRole('button', { name: 'Reject', exact: true }).click();
    // The reason belongs to the filling, as a rejection without one is turned down with "Enter a
    // reason."
    await page.getByRole('textbox', { name: 'Why are you rejecting this?' }).fill('Paid twice');
  },
  send: answer('Reject'),
  done: 'Rejected.',
  movesMoney: true,
});

badDay(open, 'approving several payments', {
  ...harborAndPine,
  device: 'desktop',
  fill: async (page) => {
    await page.getByLabel('Select all').check();
    await page.getByRole('button', { name: 'Approve selected' }).click();
  },
  send: answer('Approve'),
  // The bank refuses one of them.
  done: 'Harborlight Internet: The account',
  movesMoney: true,
});

test('of several approved together, the one that the bank refuses is named, and stays', async () => {
  const { page, bank } = await open({ ...harborAndPine, device: 'desktop' });
  await page.getByLabel('Select all').check();
  await page.getByRole('button', { name: 'Approve selected' }).click();
  const dialog = page.getByRole('dialog');
  // One of them has no amount, so there is no sum to name.
  await dialog.getByText('Approve everything you selected?').waitFor();
  await answer('Approve')(page).click();
  await page.getByText('Harborlight Internet: The account that this payment comes from has been closed.').waitFor();
  // Three were selected and two approved, which leaves the refused one. The next check makes sure
  // that neither the message for full success nor the general error appears beside the named
  // refusal.
  await expect.poll(() => names(page)).toBe(1);
  expect(await page.getByText(/Everything you selected is approved|Something went wrong/).count()).toBe(0);
  const sent = await bank.requests('PUT', /approvals/);
  // One request with three ids, and not one request per payment.
  expect(sent.map(({ path, body }) => [path, body.approvalIds.length])).toEqual([['/v4/approvals/approve', 3]]);
  await expect.poll(() => page.locator('.approval-queues .approval-card').count()).toBe(3);
  await page.getByRole('link', { name: 'Payments and transfers, 1 waiting' }).waitFor();
});

test('what was ticked on another page stays out of a decision, and an emptied last page gives way', async () => {
  const { page } = await open({ ...seaglass, device: 'desktop' });
  const boxes = pending(page).locator('.approval-card input[type=checkbox]');
  await boxes.nth(0).check();
  await boxes.nth(1).check();
  await page.getByRole('button', { name: 'Approve selected' }).waitFor();
  await page.getByRole('button', { name: 'Move to page 2' }).click();
  // Page 2 holds a single payment. The two ticks from page 1 must not count here, so the button
  // for the selection is gone and "Select all" is clear.
  await expect.poll(() => names(page)).toBe(1);
  expect(await page.getByRole('button', { name: 'Approve selected' }).count()).toBe(0);
  expect(await page.getByLabel('Select all').isChecked()).toBe(false);
  await openCard(page, 'Larkspur Furniture');
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await answer('Approve')(page).click();
  // Approving the only payment on page 2 leaves that page without content, so the list falls back
  // to page 1 with its ten cards.
  await expect.poll(() => names(page)).toBe(10);
});

test('a decision is sent once, and the list shows what became of it when the answer got lost', async () => {
  const { page, bank } = await open({ ...harborAndPine, device: 'desktop' });
  await openCard(page, 'Northern Grid');
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await page.route('**/v4/approvals/1/approve', async (route) => {
    // The hold is set up only when the approval is on its way, so no earlier reading of the list
    // can use it up. It covers two readings, and the page keeps its old list until answerNow.
    await bank.answerNext({ method: 'GET', path: '/v4/approvals', held: true, times: 2 });
    await route.continue();
  });
  await answer('Approve')(page).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The question has closed but the old card is still there. Its button must be disabled, or the
  // same payment could be approved a second time.
  expect(await pending(page).getByRole('button', { name: 'Approve', exact: true }).isDisabled()).toBe(true);
  await bank.answerNow();
  await expect.poll(() => names(page)).toBe(2);
  expect(await bank.requests('PUT', /approvals/)).toHaveLength(1);
  // The button went with its payment: the keyboard goes on from the list.
  expect(await pending(page).evaluate((list) => document.activeElement === list)).toBe(true);

  await openCard(page, 'Travel expenses');
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await page.route('**/v4/approvals/702/approve', async (route) => {
    // The bank gets the decision and carries it out, and only the answer is lost. The page can't
    // know this, so it says that the decision may have gone through and the list, down from two to
    // one, settles it.
    await route.fetch();
    await route.abort('connectionreset');
  });
  await answer('Approve')(page).click();
  await page.getByText('your decision may have gone through').waitFor();
  await expect.poll(() => names(page)).toBe(1);
  await page.locator('.approval-queues').getByText('Travel expenses').waitFor();
});

/**
 * A named constant because the test below compares read with it to recognise the case of several
 * payments. An inline function in the table would never be equal.
 */
const tickAll = (page: Page) => page.getByLabel('Select all').check();

test.each<[string, string, (page: Page) => Promise<unknown>]>([
  ['in its card', QUEUE, (page) => openCard(page, 'Travel expenses')],
  ['among several', QUEUE, tickAll],
  ['beside its details', '#money-movement/multiple/702/details', (page) => page.locator('.approval-summary').waitFor()],
  ['beside its form', '#money-movement/multiple/702', (page) => page.locator('.approval-summary').waitFor()],
])('what a colleague has changed since it was read is shown again before it is approved: %s', async (_, at, read) => {
  const { page, bank } = await open({ ...harborAndPine, at, device: 'desktop' });
  await read(page);
  // The pattern fits both "Approve" and "Approve selected", so one line raises the question in all
  // four cases.
  await page.getByRole('button', { name: /^Approve( selected)?$/ }).click();
  const { items, ...batch } = await (await page.request.get('/veltorest/v3/mm/worksheets/702')).json();
  // The total stays: what has changed is who gets how much.
  const changed = { ...batch, items: [{ ...items[0], amount: 20.6 }, { ...items[1], amount: 0.1 }] };
  // Written after the question is open, so what the user has read is out of date by the time of
  // the answer.
  await bank.writeElsewhere('PUT', '/v3/mm/worksheets/702?submit=true', changed);

  const approve = answer('Approve')(page);
  await approve.click();
  await page.getByText('This has changed since you opened it').waitFor();
  expect(await bank.requests('PUT', /approvals/)).toEqual([]);
  // For a selection it ends with the refusal to send. The other cases go on to show the new amount
  // and approve it.
  if (read === tickAll) return;
  await page.getByText('$20.60').waitFor();
  await page.getByRole('button', { name: 'Approve', exact: true }).click();
  await approve.click();
  await page.getByText('Approved.').waitFor();
  expect(await page.getByText('we didn’t approve it').count()).toBe(0);
  // The form has no use for it anymore.
  if (at !== QUEUE) await expect.poll(() => page.url()).toMatch(/details$/);
});

test('a payment that a colleague has decided on meanwhile leaves the list with the question about it', async () => {
  const { page } = await open(harborAndPine);
  // A second tab in the same browser context, so it shares the session. Both tabs have their
  // question open before either answers; otherwise the second would not be out of date.
  const colleague = await page.context().newPage();
  await colleague.goto(`/${QUEUE}`);
  for (const each of [page, colleague]) {
    await each.bringToFront();
    await openCard(each, 'Travel expenses');
    await each.getByRole('button', { name: 'Reject', exact: true }).click();
    await each.getByRole('textbox', { name: 'Why are you rejecting this?' }).fill('Paid twice');
  }
  await answer('Reject')(colleague).click();
  await colleague.getByText('Rejected.').waitFor();
  await page.bringToFront();
  await answer('Reject')(page).click();
  await page.getByText('Someone has already decided on this.').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Go back' }).click();
  // Going back from the question also has to take the decided payment off the list, without a
  // reload by the user.
  await pending(page).getByText('Travel expenses').waitFor({ state: 'detached' });
});

test('whoever looks at a payment that waits can decide about it there, also when money moves meanwhile', async () => {
  const { page, bank } = await open({ as: 'business', profile: 1, at: '#transfers/schedule', device: 'desktop' });
  await page.getByRole('combobox', { name: /^From/ }).click();
  await page.getByRole('option', { name: /Workshop/ }).click();
  await page.getByRole('combobox', { name: /^To/ }).click();
  await page.getByRole('option', { name: /Payroll/ }).click();
  await page.getByRole('textbox', { name: /^Amount/ }).fill('12');
  await page.getByRole('button', { name: 'Next' }).click();
  // Keeps the transfer unanswered while the user moves on. Its answer arrives later, in the middle
  // of writing a reason for another payment.
  await bank.answerNext({ method: 'POST', path: '/v3/mm/transfers', held: true });
  await page.getByRole('button', { name: 'Submit transfer' }).click();
  // Only the part after the hash changes, so the browser keeps the page and the open request lives
  // on.
  await page.goto('/#money-movement/transfers/5');
  await page.locator('.approval-summary').getByRole('button', { name: 'Reject' }).click();
  await answer('Reject')(page).click();
  await page.getByText('Enter a reason.').waitFor();
  await page.getByRole('textbox', { name: 'Why are you rejecting this?' }).fill('Paid by <b>card</b>');
  // Starts listening before the held answer is released, or the renewed reading of the payment
  // could be over before anyone waits for it.
  const reading = page.waitForResponse('**/v3/mm/transfers/5');
  await bank.answerNow();
  await (await reading).finished();
  await page.keyboard.press('Escape');
  // Escape must not throw the typed reason away unasked. After staying, the rejection goes through
  // with the text entered before the payment was read again.
  await page.getByRole('button', { name: 'Stay here' }).click();
  await answer('Reject')(page).click();
  // Finding the tags as plain characters proves that the reason is shown as text and not turned
  // into bold print.
  await page.locator('.approval-summary').getByText('Paid by <b>card</b>').waitFor();
  expect(await page.locator('.approval-summary').getByRole('button').count()).toBe(0);
});

test('a payment that a second person has to approve is not confirmed as if it were on its way', async () => {
  const { page } = await open({ as: 'code', profile: 1, at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('button', { name: 'Make a quick payment' }).click();
  await page.getByRole('combobox', { name: /^Pay to/ }).click();
  await page.getByRole('option', { name: /Northern Grid/ }).click();
  await page.getByRole('textbox', { name: /^Amount/ }).fill('12.30');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Submit payment' }).click();
  const confirmation = page.getByRole('status').filter({ hasText: 'Your payment is submitted' });
  await confirmation.getByText('Waiting for approval').waitFor();
  // The distance from the upper edge of the window, negative when the confirmation has been
  // scrolled out above it. Polled, since scrolling may take a moment.
  const top = () => confirmation.evaluate((element) => element.getBoundingClientRect().top);
  await expect.poll(top, { message: 'It stands above the window.' }).toBeGreaterThan(0);
});
