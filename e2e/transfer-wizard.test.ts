/*
 * Drives transfers, bill payments and wires from an empty form to the bank's confirmation, in the
 * full wizard, in the quick payment card and in drawers. Helpers fill a form or bring it to its
 * review, and each journey then decides how the bank answers: held, refused, lost, or with a
 * demand for a code. What counts in the end is the list of save requests that the bank has
 * recorded, beside what the customer sees. Held and prepared answers must be queued before the
 * step that sends the request. Bank and browser share one fixed time, so dates can be compared as
 * plain text.
 */
import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser, type BankControl } from './support/browser';

const open = useBrowser();

/**
 * An evening on purpose: 21:30 in New York is 02:30 of 7 March in UTC, so a date wrongly taken
 * from UTC would show as 2024-03-07.
 */
const NOW = '2024-03-06T21:30:00-05:00';
/**
 * Method and path of every save of something new. A tuple, so that it can be spread into
 * bank.requests; the path is compared without its query, and so leaves out /validate and single
 * transfers.
 */
const SAVE = ['POST', '/v3/mm/transfers'] as const;

/** Wednesday evening, at the bank and in the browser. */
async function openAt(at: string, before?: (bank: BankControl) => Promise<unknown>, now = NOW) {
  // The first address is one of the bank's controls and not the app, so the page exists and its
  // clock can be set before the app starts.
  const visit = await open({
    as: 'customer',
    at: '/_control/session',
    device: 'desktop',
    // The bank's clock comes first, so whatever a journey prepares already happens at that time.
    async before(bank) {
      await bank.setClock(now);
      await before?.(bank);
    },
  });
  // Sets the date only; timers run on, so the waits of the page still end.
  await visit.page.clock.setSystemTime(new Date(now));
  await visit.page.goto(`/${at}`);
  return visit;
}

/**
 * Finds the first part of a label that may go on; a journey with two open forms has to search
 * inside its drawer instead.
 */
const amountField = (page: Page) => page.getByRole('textbox', { name: /^Amount/ });

/**
 * Without "exact", a name would match any button that contains it, in upper or lower case.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * The anchors in the patterns matter: /^To/ passes over a field called "Pay to". The first match
 * is taken, as an option may be listed more than once.
 */
async function choose(page: Page, field: RegExp, option: RegExp) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).first().click();
}

/** Phones have the system's own list. */
async function select(page: Page, field: string, option: string) {
  const control = page.getByLabel(field, { exact: false }).first();
  // Asks the element itself: a real select takes its option by label, while anything else is
  // opened and clicked.
  if (await control.evaluate((element) => element.tagName === 'SELECT')) await control.selectOption({ label: option });
  else {
    await control.click();
    await page.getByRole('option', { name: option }).click();
  }
}

async function fillOwnTransfer(page: Page, amount = '12.34') {
  await choose(page, /^From/, /Everyday/);
  await choose(page, /^To/, /Rent/);
  await amountField(page).fill(amount);
}

/**
 * Ends on the review, with the submit button showing and nothing saved.
 */
async function reviewOwnTransfer(page: Page) {
  await fillOwnTransfer(page);
  await press(page, 'Next');
  await page.getByRole('button', { name: 'Submit transfer' }).waitFor();
}

/**
 * For forms where the account to pay from is filled in by itself; a payee without a usual account
 * needs a choice of "Pay from" as well.
 */
async function fillPayment(page: Page) {
  await choose(page, /^Pay to/, /Northern Grid/);
  // It waits for the account that is filled in.
  await page.getByRole('textbox', { name: /^Pay on/ }).click();
  await amountField(page).fill('25.00');
}

/**
 * Fields are looked up in the drawer, because the form behind it has a From, a To and an Amount,
 * too. Options are looked up on the whole page, so it doesn't matter where their list is drawn.
 */
async function fillWire(drawer: Locator) {
  const page = drawer.page();
  await drawer.getByRole('combobox', { name: /^From/ }).click();
  await page.getByRole('option', { name: /Everyday/ }).first().click();
  await drawer.getByRole('combobox', { name: /^To/ }).click();
  await page.getByRole('option', { name: /Larkspur/ }).first().click();
  await drawer.getByLabel(/^Amount/).fill('200.00');
  await drawer.getByRole('button', { name: 'Next', exact: true }).click();
}

/**
 * The terms are waited for as well as the button, so the review is complete before anything is
 * pressed.
 */
async function reviewPayment(page: Page) {
  await press(page, 'Next');
  await page.getByRole('button', { name: 'Submit payment' }).waitFor();
  await page.getByText('View terms').waitFor();
}

badDay(open, 'an own transfer', {
  at: '#transfers/schedule',
  fill: reviewOwnTransfer,
  send: 'Submit transfer',
  done: 'Confirmation number',
  movesMoney: true,
});

badDay(open, 'a series', {
  at: '#mobile-mm/payments',
  device: 'phone',
  // The series differs from a single payment by one click, which has to come before the review.
  async fill(page) {
    await fillPayment(page);
    await page.getByText('Repeat this payment', { exact: true }).click();
    await reviewPayment(page);
  },
  send: 'Submit payment',
  done: 'Confirmation number',
  movesMoney: true,
});

badDay(open, 'a payment that asks for a code', {
  at: '#mobile-mm/payments',
  async fill(page) {
    await fillPayment(page);
    await reviewPayment(page);
    // Only the page is at hand here, so the answer is queued by a plain request. It shares the
    // cookies of the page and so reaches the same world of the bank. The 412 makes the save ask
    // for a code, which is why "done" names that question.
    await page.request.post('/_control/answers', { data: { method: SAVE[0], path: SAVE[1], status: 412, body: {} } });
  },
  send: 'Submit payment',
  done: 'Confirm it’s you',
  movesMoney: true,
});

badDay(open, 'a payment from the card on a page', {
  at: '#money-movement/transfers',
  device: 'desktop',
  async fill(page) {
    await press(page, 'Make a quick payment');
    await fillPayment(page);
    await reviewPayment(page);
  },
  send: 'Submit payment',
  done: 'Your payment is submitted',
  movesMoney: true,
});

badDay(open, 'a wire', {
  at: '#transfers/schedule',
  device: 'desktop',
  async fill(page) {
    // The wire opens in a drawer above the transfer form, and the button to submit it is then the
    // only one of its name.
    await press(page, 'Send a wire');
    await fillWire(page.getByRole('dialog'));
    await page.getByRole('button', { name: 'Submit transfer' }).waitFor();
  },
  send: 'Submit transfer',
  done: 'Confirmation number',
  movesMoney: true,
});

test('money moves between own accounts in one request', async () => {
  const { page, bank } = await openAt('#transfers/schedule');
  await fillOwnTransfer(page, '1234.5');
  await press(page, 'Next');
  await page.getByText('$1,234.50').waitFor();
  await page.getByText('03/06/2024').waitFor();
  // The check is sent before the review appears: 1234.5 goes out as a number, shown as $1,234.50,
  // and the day is that of New York.
  const [check] = await bank.requests('POST', '/v4/mm/transfers/validate');
  expect(check!.body).toMatchObject({ amount: 1234.5, scheduledDate: '2024-03-06' });

  // The bank takes its time, and the customer presses whatever is there.
  await bank.answerNext({ method: SAVE[0], path: SAVE[1], held: true });
  await press(page, 'Submit transfer');
  for (const name of ['Back', 'Cancel', 'Submit transfer']) {
    // A click from within the page skips the wait for a button that is disabled or covered, which
    // is just the state these may be in while the save is on its way.
    await page.getByRole('button', { name, exact: true }).evaluate((button: HTMLElement) => button.click());
  }
  // Outside the bank, nobody would tell what became of it.
  await page.goBack();
  await bank.answerNow();
  await page.getByText('Confirmation number').waitFor();
  const saves = await bank.requests(...SAVE);
  // One entry, though Submit was pressed twice and Back and Cancel in between. CURRENT is the
  // scope of a single transfer; a series sends ALL.
  expect(saves.map(({ query }) => query.scope)).toEqual(['CURRENT']);
  await press(page, 'Done');
  await expect.poll(() => page.url()).toContain('#transfers/history');
});

test('an account elsewhere is not paid before the bank has said how fast it can be reached', async () => {
  // Held before the app opens, so that its first request for these details is already caught.
  const { page, bank } = await openAt('#transfers/schedule', (control) =>
    control.answerNext({ method: 'GET', path: '/v4/mm/transfers/third-party-meta', held: true }),
  );
  await fillOwnTransfer(page, '600');
  // Replaces the own account that was chosen a line earlier by one at another bank.
  await choose(page, /^To/, /Ferry Savings/);
  // The press waits, and goes on by itself.
  await amountField(page).press('Enter');
  // Let go only after Enter, so the form has to remember the press; nothing here presses Next
  // again.
  await bank.answerNow();
  await press(page, 'Submit transfer');
  await page.getByText('Confirmation number').waitFor();
  // The first way is the fastest, and takes no more than $500.
  expect((await bank.requests(...SAVE)).map(({ body }) => body.providerOption)).toEqual([{ id: 42 }]);
});

test('a lost answer is no failure, and the same payment again is stopped', async () => {
  const { page, bank } = await openAt('#transfers/schedule', (control) =>
    control.setSetting('moneyMovement.billPay.checkFreeAdapter.duplicatePaymentOverride.enabled', false),
  );
  await reviewOwnTransfer(page);
  // The transfer is made at the bank first, and the connection is cut afterwards: the page can't
  // know whether it went through.
  await page.route('**/v3/mm/transfers?*', async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await press(page, 'Submit transfer');
  await page.getByText('may have gone through').waitFor();
  // Back on the form with what was typed, so that the same payment can be tried at once.
  expect(await amountField(page).inputValue()).toBe('$12.34');
  await press(page, 'Next');
  await page.getByRole('alert').filter({ hasText: /already|same/i }).first().waitFor();
  // The second try is stopped at the check, before a save is sent; the one save is the one whose
  // answer was lost.
  expect(await bank.requests(...SAVE)).toHaveLength(1);
});

test('a note stays as it was sent, and after a refusal, which stays on its page, it can be typed on', async () => {
  const { page, bank } = await openAt('#transfers/schedule');
  await reviewOwnTransfer(page);
  const note = page.getByRole('textbox', { name: 'Note' });
  await note.fill('Rent');
  // Refusal and delay in one: the bank has the request, and says no when answerNow lets it.
  await bank.answerNext({ method: SAVE[0], path: SAVE[1], status: 400, body: { message: 'Not now' }, held: true });
  await note.press('Enter');
  // Only once the save has arrived is the typing below sure to fall into the time of sending.
  await expect.poll(async () => (await bank.requests(...SAVE)).length).toBe(1);
  await page.keyboard.type(' for May');
  expect(await note.inputValue()).toBe('Rent');
  await bank.answerNow();
  await page.getByText('Not now').waitFor();
  // The keyboard types into whatever has the focus, so the note must have it back before the same
  // words can be added.
  await expect.poll(() => note.evaluate((field) => field === document.activeElement)).toBe(true);
  await page.keyboard.type(' for May');
  expect(await note.inputValue()).toBe('Rent for May');
  // Above the balances it would speak of another account.
  await page.getByRole('link', { name: 'Accounts', exact: true }).first().click();
  // The refused transfer is still unsent, so leaving asks first. The balance below is the full
  // $4,218.37, as nothing was taken.
  await page.getByRole('button', { name: /^Leave/ }).click();
  await page.getByText('$4,218.37').first().waitFor();
  expect(await page.getByText('Not now').count()).toBe(0);
});

test('who is back at the accounts before the bank has acted sees the new balance all the same', async () => {
  const { page } = await openAt('#transfers/schedule');
  await reviewOwnTransfer(page);
  // The function given to a promise runs at once, so "release" is set before anything can call it.
  let release!: () => void;
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(/\/v3\/mm\/transfers\b/, async (route, request) => {
    // Only the save waits; readings of the same path pass, or the page of accounts could be held
    // up with it.
    if (request.method() === SAVE[0]) await isReleased;
    await route.continue();
  });
  await press(page, 'Submit transfer');
  await page.getByRole('link', { name: 'Accounts', exact: true }).first().click();
  await page.getByText('$4,218.37').first().waitFor();
  release();
  // $4,218.37 less $12.34. The old balance was on the screen first, so it has to be replaced
  // without a reload.
  await page.getByText('$4,206.03').first().waitFor();
});

test('a payment that the bank cannot carry out is no success', async () => {
  const { page } = await openAt('#transfers/schedule');
  // The account holds $4,218.37 and could cover this, so the refusal below hangs on this amount:
  // keep it when changing the journey.
  await fillOwnTransfer(page, '66.66');
  await press(page, 'Next');
  await press(page, 'Submit transfer');
  await page.getByText(/: There wasn’t enough money in the account/).waitFor();
  // The button is still there, so the customer remains on the review and sees no confirmation.
  expect(await page.getByRole('button', { name: 'Submit transfer' }).isVisible()).toBe(true);
});

async function enterCode(page: Page) {
  // "force" ticks the choice without waiting for it to be visible or uncovered.
  await page.getByRole('radio', { disabled: false }).first().check({ force: true });
  await press(page, 'Send code');
  await page.getByRole('textbox', { name: /code/i }).fill('123456');
  await press(page, 'Verify code');
}

test('a quick payment is confirmed by a code, and nothing typed is lost to the page around it', async () => {
  // The page around the card starts without its list, which arrives in the middle of the typing.
  const { page, bank } = await openAt('#money-movement/transfers', (control) =>
    control.answerNext({ method: 'GET', path: '/v4/mm/transfers', held: true }),
  );
  await page.getByRole('button', { name: 'Make a quick payment' }).click();
  await fillPayment(page);
  // On a slow machine the list may be asked for only now: an answer that nobody awaits yet can't be let go.
  await expect.poll(async () => (await bank.requests('GET', '/v4/mm/transfers')).length).toBeGreaterThan(0);
  await bank.answerNow();
  await page.getByText('scheduled payments').waitFor();
  // The list has just been drawn around the card; the amount must have outlived that.
  expect(await amountField(page).inputValue()).toBe('$25.00');
  await reviewPayment(page);

  // The save that follows the first code fails: back to the details, as they were typed.
  await bank.answerNext({ method: SAVE[0], path: SAVE[1], status: 412, body: {} });
  await press(page, 'Submit payment');
  await page.getByText('Confirm it’s you').waitFor();
  // Queued after the 412 has been used up, so it meets the second save, the one that follows the
  // code.
  await bank.answerNext({ method: SAVE[0], path: SAVE[1], status: 400, body: { message: 'Not now' } });
  await enterCode(page);
  await page.getByText('Not now').waitFor();
  expect(await amountField(page).inputValue()).toBe('$25.00');

  await reviewPayment(page);
  await bank.answerNext({ method: SAVE[0], path: SAVE[1], status: 412, body: {} });
  await press(page, 'Submit payment');
  await page.getByText('Confirm it’s you').waitFor();
  await enterCode(page);
  await page.getByText('Your payment is submitted').waitFor();
  // Four saves were sent in all, two for each round; the last one must carry the proof that the
  // code was entered.
  const last = (await bank.requests(...SAVE)).at(-1)!;
  expect(last.headers['velto-otp-feature-token']).toBeTruthy();
  // Waiting for this figure gives the next line its meaning: the success message still stands once
  // the page around it shows $159.10.
  await page.getByText('$159.10').waitFor();
  expect(await page.getByText('Your payment is submitted').isVisible()).toBe(true);

  await press(page, 'Done');
  await page.getByRole('button', { name: 'Make a quick payment' }).click();
  await amountField(page).waitFor();
  // After Done the card has to open empty, unlike after the failure, where $25.00 was kept.
  expect(await amountField(page).inputValue()).toBe('');
});

test('what was typed in the card outlasts a turned tablet, goes on into the whole wizard, and is gone once it is sent', async () => {
  const { page } = await openAt('#money-movement/transfers');
  await page.getByRole('button', { name: 'Make a quick payment' }).click();
  await fillPayment(page);
  // Narrow enough to change the layout under an open form.
  await page.setViewportSize({ width: 600, height: 900 });
  expect(await amountField(page).inputValue()).toBe('$25.00');
  await press(page, 'More options');
  // Looked up anew at each use, so it also stands for the wizard that opens after the second
  // payment.
  const wizard = page.getByRole('dialog').first();
  // Something is typed, so closing asks. At the end of this journey the form is empty, and the
  // same press closes it at once.
  await wizard.getByRole('button', { name: 'Close' }).click();
  await press(page, 'Stay here');

  await press(page, 'Clear');
  await fillPayment(page);
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await press(page, 'Make another payment');
  await page.getByRole('button', { name: 'Next', exact: true }).waitFor();
  // A sent payment must leave nothing behind, neither in the card nor in the wizard that follows
  // it.
  expect(await amountField(page).inputValue()).toBe('');
  await wizard.getByRole('button', { name: 'Close' }).click();
  await wizard.waitFor({ state: 'detached' });
});

test('a series is made, and opens for a change with all that it holds', async () => {
  const { page, bank } = await openAt('#mobile-mm/payments');
  await fillPayment(page);
  await page.getByText('Repeat this payment', { exact: true }).click();
  await select(page, 'Ends', 'On a date');
  await page.getByRole('textbox', { name: /^Last date/ }).fill('03/11/2024');
  // Moves the start past the last date, 12 March after 11 March, so the last date no longer fits
  // and has to be emptied.
  await page.getByRole('textbox', { name: /^Pay on/ }).fill('03/12/2024');
  // Takes the focus out of the date field, so that the new date is settled before the check.
  await amountField(page).click();
  expect(await page.getByRole('textbox', { name: /^Last date/ }).inputValue()).toBe('');
  await select(page, 'Ends', 'After a number of times');
  // Once is no series: the range starts at 2, and the form says so without going on.
  await page.getByLabel('How many times').fill('1');
  await press(page, 'Next');
  await page.getByText('Enter a number from 2 to 9999.').waitFor();
  await page.getByLabel('How many times').fill('12');
  await page.getByLabel('First amount').fill('10.00');
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await page.getByText('Confirmation number').waitFor();
  const [made] = await bank.requests(...SAVE);
  // A series is saved with the scope ALL, and its first amount, 10, stands beside the usual 25.
  expect(made).toMatchObject({ query: { scope: 'ALL' }, body: { recurringModel: { maxOccurrences: 12, firstAmount: 10 } } });

  await page.goto('/#money-movement/transfers');
  await page.getByText('Northern Grid').last().waitFor();
  // The payment may be drawn as a link or as plain text; either opens it.
  await page.getByRole('link', { name: /\$10\.00/ }).or(page.getByText('$10.00')).first().click();
  await press(page, 'Edit all');
  // The field is there before the stored series has been read into it, hence the poll.
  await expect.poll(() => page.getByLabel('How many times').inputValue()).toBe('12');
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await page.getByText('Your changes are saved').waitFor();
  // The digits at the end tell the change of one payment from other requests below the same path.
  const [changed] = await bank.requests('PUT', /^\/v3\/mm\/transfers\/\d+$/);
  const { frequency, endOption, maxOccurrences, firstAmount, startDate } = made!.body.recurringModel;
  // Nothing was edited, so the change must send back the same values; one that the form failed to
  // read would be lost at the bank.
  expect(changed!.body.recurringModel).toMatchObject({ frequency, endOption, maxOccurrences, firstAmount, startDate });
});

test('a payee is paid from his own page, from the usual account', async () => {
  const { page, bank } = await openAt('#money-movement/payees/EXTERNAL:7');
  await page.getByRole('button', { name: 'Make a quick payment' }).click();
  await page.getByRole('textbox', { name: /^Pay on/ }).click();
  await amountField(page).fill('21.00');
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await page.getByText('Your payment is submitted').waitFor();
  const [save] = await bank.requests(...SAVE);
  // No payee and no account were chosen here: the one comes from the address, the other from what
  // is usual for that payee.
  expect(save!.body).toMatchObject({ source: { id: 'INTERNAL:1001' }, destination: { id: 'EXTERNAL:7' }, amount: 21 });
});

test('a payment settles the bill that is shown with it, and never that of a payee chosen before', async () => {
  const { page, bank } = await openAt('#money-movement/ebills');
  await page.getByText('E-bills to pay: 3').waitFor();
  await page.getByText('Make a quick payment').click();
  await press(page, 'More options');
  await page.getByRole('dialog').waitFor();
  // Counted first, because the page has already asked for its bills; the poll below waits for
  // exactly one more.
  const before = (await bank.requests('GET', '/v3/mm/ebills')).length;
  await bank.answerNext({ method: 'GET', path: '/v3/mm/ebills', held: true });
  await choose(page, /^Pay to/, /City Library/);
  await expect.poll(() => bank.requests('GET', '/v3/mm/ebills')).toHaveLength(before + 1);
  // Changes to Northern Grid while the bills asked for on account of City Library are still held.
  // Their late answer must not attach a bill to the new payee.
  await fillPayment(page);
  await bank.answerNow();
  // A count does not wait, so a zero is worth something only after the late answer has been dealt
  // with.
  await isQuiet(page);
  expect(await page.getByRole('button', { name: 'E-bill', exact: true }).count()).toBe(0);
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await page.getByText('Confirmation number').waitFor();

  await page.goto('/#mobile-mm/payments');
  await choose(page, /^Pay to/, /City Library/);
  // Taking the amount due fills in $0.10 and ties the payment to that bill.
  await page.locator('label', { hasText: /^Amount due/ }).click();
  expect(await amountField(page).inputValue()).toBe('$0.10');
  await reviewPayment(page);
  await press(page, 'Submit payment');
  await page.getByText('Confirmation number').waitFor();
  const [first, second] = await bank.requests(...SAVE);
  expect(first!.body).toMatchObject({ amount: 25, destination: { id: 'EXTERNAL:7' } });
  // The field may be missing or null; both mean that no bill is settled.
  expect(first!.body.eBillId ?? null).toBeNull();
  expect(second!.body).toMatchObject({ amount: 0.1, eBillId: 503 });
});

test('nothing that was typed for one payee, or is still asked about him, goes to the next', async () => {
  const { page, bank } = await openAt('#mobile-mm/payments');
  await fillPayment(page);
  const repeat = page.getByText('Repeat this payment', { exact: true });
  await repeat.click();
  await page.getByLabel('First amount').fill('999.00');
  await reviewPayment(page);
  await page.getByText('$999.00').waitFor();
  await page.getByLabel('Memo').fill('Account 8820');
  await press(page, 'Back');
  // The second click turns the repetition off again, leaving a single payment.
  await repeat.click();

  // The bank is slow to tell what it costs to pay him faster.
  await page.route('**/source-options/*/details', async (route) => {
    // The real answer is fetched at once but handed over only when the next payee is on the
    // screen, so it arrives for someone who is no longer chosen.
    const response = await route.fetch();
    await page.getByText('Jonas Weber').first().waitFor();
    return route.fulfill({ response });
  });
  await page.getByText('Pay it faster').click();
  await choose(page, /^Pay to/, /Jonas Weber/);
  // This payee has no account filled in, unlike the one before.
  await choose(page, /^Pay from/, /Everyday/);
  await press(page, 'Next');
  await press(page, 'Submit payment');
  await page.getByText('Confirmation number').waitFor();
  const [save] = await bank.requests(...SAVE);
  // The amount of 25 may stay, while the faster way and the memo belonged to the first payee: not
  // expedited, and no memo at all.
  expect(save!.body).toMatchObject({ amount: 25, destination: { id: 'EXTERNAL:8' }, providerOption: { id: 21 }, expedited: false });
  expect(save!.body.memo).toBeUndefined();
});

test('a bill that is read slowly is paid all the same', async () => {
  const { page, bank } = await openAt('#money-movement/ebills');
  await page.getByText('E-bills to pay: 3').waitFor();
  await page.getByText('Make a quick payment').click();
  // Held after the overview has counted its bills, so only the reading for the chosen payee is
  // late.
  await bank.answerNext({ method: 'GET', path: '/v3/mm/ebills', held: true });
  await choose(page, /^Pay to/, /City Library/);
  await amountField(page).fill('0.10');
  // Pressed while the bill is still unread; the answer comes after, and the form has to go on from
  // there.
  await press(page, 'Next');
  await bank.answerNow();
  await press(page, 'Submit payment');
  // Three bills have become two, so the payment has settled the bill and was not sent as an
  // ordinary one.
  await page.getByText('E-bills to pay: 2').waitFor();
});

test('the same payment from a second window is refused, until its customer has read that it is the same', async () => {
  const { page, bank } = await openAt('#transfers/schedule');
  // A page of the same context shares its cookies, so both windows are one customer in one world
  // of the bank.
  const second = await page.context().newPage();
  await second.clock.setSystemTime(new Date(NOW));
  await second.goto('/#transfers/schedule');
  // Both reach the review before either submits, so neither check can know of the other payment.
  for (const window of [second, page]) {
    await window.bringToFront();
    await reviewOwnTransfer(window);
  }
  await press(page, 'Submit transfer');
  await page.getByText('Confirmation number').waitFor();

  await second.bringToFront();
  await press(second, 'Submit transfer');
  await second.getByText('You’ve already scheduled the same payment').first().waitFor();
  const warning = second.locator('.duplicate-payment-warning');
  await warning.waitFor();
  // Going back and on again repeats the check; the warning has to be there again before the
  // customer may insist.
  await press(second, 'Back');
  await press(second, 'Next');
  await warning.waitFor();
  await press(second, 'Submit transfer');
  await second.getByText('Confirmation number').waitFor();
  // The first window's save, the second's that was refused, and the second's after the warning was
  // read: only the last one allows a duplicate.
  expect((await bank.requests(...SAVE)).map(({ body }) => body.allowDuplicatePayments)).toEqual([false, false, true]);
});

test('a wire that opens above the transfer form has fields of its own, and leaves the new balance behind it', async () => {
  // Wires leave until the afternoon.
  const { page, bank } = await openAt('#transfers/schedule', undefined, '2024-03-06T12:00:00-05:00');
  await choose(page, /^From/, /Everyday/);
  await amountField(page).fill('5.00');
  await press(page, 'Send a wire');
  const drawer = page.getByRole('dialog');
  // A click on a label goes to the field that it names. If drawer and form shared a name for
  // theirs, the digits would end up in the form behind.
  await drawer.locator('label', { hasText: 'Amount' }).click();
  await page.keyboard.type('200');
  expect(await drawer.getByLabel(/^Amount/).inputValue()).toContain('200');
  await fillWire(drawer);
  await drawer.getByLabel('Memo line 1').fill('ABC');
  await drawer.getByLabel('Memo line 3').fill('DEF');
  await press(page, 'Submit transfer');
  await drawer.getByText('Fill in the lines above first.').waitFor();
  await drawer.getByLabel('Memo line 3').fill('');
  await drawer.getByLabel('Memo line 2').fill('DEF');
  await press(page, 'Submit transfer');
  await drawer.getByText('Confirmation number').waitFor();
  const [save] = await bank.requests(...SAVE);
  // Each line is filled up with spaces to 35 characters, so DEF starts at the 36th; the empty
  // third line adds nothing.
  expect(save!.body.memo).toBe(`${'ABC'.padEnd(35)}${'DEF'.padEnd(35)}`);
  await press(page, 'Done');
  await drawer.waitFor({ state: 'detached' });
  // $4,218.37 less the $200.00 of the wire, shown in the form behind without choosing the account
  // again; the $5.00 typed there is untouched.
  await expect.poll(() => page.getByRole('combobox', { name: /^From/ }).inputValue()).toContain('$4,018.37');
  expect(await amountField(page).inputValue()).toBe('$5.00');
});

test('who adds somebody in the middle of a transfer comes back to it, and finds the person there', async () => {
  const { page } = await openAt('#transfers/schedule');
  await choose(page, /^From/, /Everyday/);
  await amountField(page).fill('5.00');
  await choose(page, /^To/, /^Add someone/);
  const drawer = page.getByRole('dialog');
  await drawer.getByLabel(/^Name/).fill('Nora Vale');
  await drawer.getByLabel(/^Routing number/).fill('110000000');
  await drawer.getByLabel(/^Account number/).fill('55501234');
  await drawer.getByRole('button', { name: 'Save' }).click();
  await drawer.waitFor({ state: 'detached' });
  // The detour through the drawer must not count as leaving the field empty, so no complaint may
  // be waiting here.
  expect(await page.getByText('Choose who gets the money.').count()).toBe(0);
  expect(await amountField(page).inputValue()).toBe('$5.00');
  await choose(page, /^To/, /Nora Vale/);
  await press(page, 'Next');
  await page.getByRole('button', { name: 'Submit transfer' }).waitFor();
});

test('the card shares a payment as the payee has it, and asks when that does not fit', async () => {
  const { page, bank } = await openAt('#money-movement/transfers');
  // The payee's own share for the second account is 20, more than the payment of 10 below, so the
  // card has to ask.
  const split = { splitType: 'AMOUNT', splitAmount: 20 };
  await page.route('**/v3/mm/endpoints?*', async (route) => {
    const response = await route.fetch();
    const recipients = (await response.json()) as { id: string; providers: object[] }[];
    // Adds the share to one payee's providers and passes the others on as the bank sent them.
    const withSplit = recipients.map((one) =>
      one.id === 'EXTERNAL:8' ? { ...one, providers: one.providers.map((provider) => ({ ...provider, ...split })) } : one,
    );
    await route.fulfill({ response, json: withSplit });
  });
  await press(page, 'Make a quick payment');
  await choose(page, /^Pay to/, /Jonas Weber/);
  await choose(page, /^Pay from/, /Everyday/);
  await amountField(page).fill('10.00');
  await press(page, 'Next');
  await page.getByLabel('Second account').fill('4.00');
  // What is left for the first account: 10.00 less 4.00.
  await page.getByText('$6.00').waitFor();
  await press(page, 'Next');
  await press(page, 'Submit payment');
  await page.getByText('Your payment is submitted').waitFor();
  const [save] = await bank.requests(...SAVE);
  expect(save!.body).toMatchObject({ amount: 10, secondarySplitAmount: 4 });
});

test('whoever has nobody to pay yet adds a payee from the payment', async () => {
  // An empty list in place of the bank's own payees, for the next such request only. It is queued
  // before the first page opens, so that the form starts with nobody to choose.
  const nobody = { method: 'GET', path: '/v3/mm/endpoints', body: [] };
  const { page } = await open({ as: 'customer', at: '#mobile-mm/payments', before: (bank) => bank.answerNext(nobody) });
  await page.getByText('You have no payees yet.').waitFor();
  await page.getByRole('button', { name: 'Add a payee' }).click();
  await page.getByText('Who would you like to pay?').waitFor();
});
