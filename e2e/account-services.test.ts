/*
 * Tests the services around an account in the browser: renaming in bulk, stopping checks,
 * overdraft choices, card locks, accounts kept by hand, partner pages and campaigns. Steps that
 * fill in a form are functions of their own, since a written-out test and a `badDay` call often
 * share them; `badDay` gets an address, the filling, the control that sends and the sign of
 * success. Answers are prepared at the bank before the step that asks for them. Where an answer
 * must get lost on its way, the test steps in with `page.route`, so that the bank acts but the
 * page doesn't hear of it.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { isQuiet, useBrowser } from './support/browser';

const open = useBrowser();

test('similar transactions take the new name, but for the one that was spared', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001' });
  const search = page.getByRole('combobox', { name: 'Search transactions' });
  await search.fill('Tidewater');
  await search.press('Enter');
  await page.getByText('Tidewater in everything').waitFor();
  // Until the bank has answered, the list of before can still be pressed.
  const names = page.locator('.transaction-item .name');
  // Waits for four names that all match, which the list from before the search does not show.
  await expect.poll(() => names.allInnerTexts()).toEqual(Array(4).fill('Tidewater Coffee'));
  await page.locator('.posted-transactions-list .transaction-item').first().click();
  const drawer = page.getByRole('dialog', { name: 'Transaction' });
  await drawer.getByLabel('Name').first().fill('Coffee & more');
  await drawer.getByRole('button', { name: 'Save' }).click();
  // Read now, while the offer is open, and compared later with the boxes it leads to.
  const offer = await page.getByText(/^We found \d+ similar/).innerText();
  await page.getByRole('button', { name: 'Show them' }).click();
  await page.getByRole('heading', { name: 'Rename to Coffee & more' }).waitFor();

  const boxes = page.getByRole('checkbox', { name: 'Tidewater Coffee' });
  // The space after the number keeps a count of 2 from passing for 20.
  expect(offer).toContain(`found ${await boxes.count()} `);
  await page.getByLabel(/^Select all/).check();
  // Everything is chosen and one taken back. This is the transaction that has to keep its old
  // name.
  await boxes.first().uncheck();
  // `:id` stands for the number of the rename rule, which the test doesn't know beforehand.
  const apply = '/v4/transactions/rules/rename/:id/apply';
  await bank.answerNext({ method: 'POST', path: apply, status: 500, body: { message: 'Not today.' } });
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Not today.').waitFor();
  await page.getByRole('button', { name: 'Save' }).click();
  // Two of four are renamed: the one edited by hand and the one applied through the rule. The
  // spared one keeps its name, and so does the one that was not offered.
  await expect.poll(() => names.allInnerTexts()).toEqual([
    'Tidewater Coffee',
    'Coffee & more',
    'Tidewater Coffee',
    'Coffee & more',
  ]);
  const sent = await bank.requests('POST', /rename\/\d+\/apply$/);
  // One id is left of the two offered. The second body is compared with the first, so the refusal
  // must not have changed the selection.
  expect(sent.map(({ body }) => body)).toEqual([{ transactionIds: [expect.any(Number)] }, sent[0]?.body]);
});

/**
 * Fills the form but doesn't send it, as the callers press the button themselves or leave it to
 * `badDay`.
 */
async function writeDown(page: Page) {
  await page.getByRole('textbox', { name: 'Date' }).fill('12/21/2026');
  await page.getByLabel('Description').fill('Piano tuning');
  await page.getByLabel('Amount').pressSequentially('12050');
  await page.getByRole('combobox', { name: 'Category' }).fill('Groceries');
  await page.getByRole('option', { name: 'Groceries' }).click();
}

badDay(open, 'a transaction written down', {
  at: '#accounts/1010/transactions/add-transaction',
  fill: writeDown,
  send: 'Save transaction',
  // Success is told by the list of transactions here, not by the words of a notice.
  done: (page) => page.locator('.transactions-container'),
});

test('a transaction can be written down although the categories didn’t come at first', async () => {
  const { page } = await open({
    as: 'customer',
    at: '#accounts/1010',
    // Fails one request for the categories. A later one gets the ordinary answer.
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v3/categories', status: 500 }),
  });
  // Lets the failure be used up before going on, so that it can't fall on the form instead.
  await isQuiet(page);
  // Moves on within the running app, without a reload. Groceries can be picked below only if the
  // app asks for the categories again after their failure.
  await page.evaluate(() => location.assign('#accounts/1010/transactions/add-transaction'));
  await writeDown(page);
  await page.getByRole('button', { name: 'Save transaction' }).click();
  await page.getByRole('button', { name: /Piano tuning/ }).waitFor();
});

/**
 * The last click just opens the question. Nothing is ordered until the button in the dialog is
 * pressed, which has the same name.
 */
async function fillStopPayment(page: Page) {
  await page.getByLabel('Amount').fill('250');
  await page.getByLabel('Check number').fill('1043');
  await page.getByLabel('Payee').fill('Smith & Sons');
  await page.getByRole('button', { name: 'Stop payment' }).click();
}

test('a check is stopped once, however often it is confirmed, and can be released again', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001/stop-payment', device: 'desktop' });
  await fillStopPayment(page);
  // Closed again, the question gives the keyboard back to the field that asked it.
  const payee = page.getByLabel('Payee');
  const question = page.getByRole('dialog');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  // Enter in the field asks the question too, so this time the focus has to return to the field
  // and not to the button.
  await payee.press('Enter');
  await question.waitFor();
  await page.keyboard.press('Escape');
  // Polled, because the focus may move a moment after the dialog has begun to close.
  await expect.poll(() => payee.evaluate((input) => input === document.activeElement)).toBe(true);
  // Relies on the focus checked just before: the key goes to the payee field and opens the
  // question a third time.
  await page.keyboard.press('Enter');
  // The page has led on to its first tab, whose address the menu knows as one of the accounts.
  expect(await page.title()).toMatch('Stop a payment');
  // Held, so that the second of the two clicks falls while the order is still under way.
  await bank.answerNext({ method: 'POST', path: '/v4/accounts/:id/stop-payments/single', held: true });
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Stop payment' });
  await confirm.dblclick();
  // An answer that nobody awaits yet can't be let go.
  await expect.poll(async () => (await bank.requests('POST', /stop-payments/)).length).toBe(1);
  await bank.answerNow();
  await page.getByText('Submitted: check 1043 to Smith & Sons, $250.00.').waitFor();
  await page.waitForURL(/accounts\/1001\/manage/);
  // One body in the list means one order despite the double click. It also fixes the form of the
  // data: the amount is a number, the check number is text, and a reason left open is sent as
  // words.
  expect((await bank.requests('POST', /stop-payments/)).map(({ body }) => body)).toEqual([
    { amount: 250, checkNumber: '1043', payee: 'Smith & Sons', reason: 'No reason given' },
  ]);

  await page.goto('/#accounts/1001/stop-payment/history');
  // Looked up anew at each use, so it stands for whatever is on top of the list at that time.
  const newest = page.locator('.stop-payment-history-item').first();
  await newest.getByText('1043').waitFor();
  await newest.getByRole('button', { name: 'Cancel this stop' }).click();
  await page.getByRole('button', { name: 'Cancel stop payment' }).click();
  await newest.getByText('Canceled').waitFor();
  // A canceled stop offers no further action, so it can't be canceled twice.
  expect(await newest.getByRole('button').count()).toBe(0);
});

test('a stop payment without an answer isn’t ordered again unasked, not by a later page either', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/1001/stop-payment' });
  // A function, because the question is confirmed twice, once before the reload and once after it.
  const confirm = () => page.getByRole('dialog').getByRole('button', { name: 'Stop payment' }).click();
  // `fetch` lets the order reach the bank, then `abort` drops the answer. The page can't tell this
  // from an order that never arrived. With `times: 1` a second order would go through, so it is
  // the page that has to hold it back.
  await page.route('**/stop-payments/single*', (route) => route.fetch().then(() => route.abort('connectionreset')), { times: 1 });
  await fillStopPayment(page);
  await confirm();
  await page.getByText('may have been ordered').waitFor();
  // Clears what the page has in memory. The knowledge of the open order has to outlast that.
  await page.reload();
  await fillStopPayment(page);
  await confirm();
  await page.getByText('This hasn’t been sent yet').waitFor();
  expect(await page.getByText('wasn’t ordered').count()).toBe(0);
  // Confirming the second time sent nothing: the bank still knows of the first order alone.
  expect(await bank.requests('POST', /stop-payments/)).toHaveLength(1);
});

badDay(open, 'an order to stop several checks', {
  at: '#accounts/1001/stop-payment/range',
  // The filling goes as far as the open question, because the order itself is sent from the
  // dialog.
  fill: async (page) => {
    await page.getByLabel('First check number').fill('1050');
    await page.getByLabel('Last check number').fill('1052');
    await page.getByRole('button', { name: 'Stop payment' }).click();
  },
  // Given as a function, since the name alone would also fit the button on the page beneath.
  send: (page) => page.getByRole('dialog').getByRole('button', { name: 'Stop payment' }),
  done: 'Submitted: checks 1050 to 1052',
  movesMoney: true,
});

/** Opens the terms, accepts them, and says yes to one question and no to the other. */
async function decideOnOverdrafts(page: Page) {
  // Listening starts together with the click. If it came after, the window could open before
  // anyone waits for it.
  const [terms] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: 'Open the terms' }).click(),
  ]);
  await terms.close();
  // The terms opened in front of the form, which needs to be the active page again for what
  // follows.
  await page.bringToFront();
  await page.getByLabel('I have read and accept the terms.').check();
  // As the bank's extensions choose an answer.
  await page.locator('label[for=ATM_DEBIT_CARD_TRANSACTIONS_OPTED_IN] span').first().click();
  await page.locator('label[for=CHECK_ELECTRONIC_TRANSACTIONS_OPTED_OUT] span').first().click();
}

test('a decision on overdrafts is saved once the terms were opened and their code is right', async () => {
  const { page, bank } = await open({
    as: 'customer',
    at: '#accounts/1001/overdraft-protection',
    device: 'desktop',
    // Switches on the check of the code. The `badDay` run below goes without this setting and
    // types no code.
    before: (control) => control.setSetting('overdraft.protection.pdf.verification.enabled', true),
  });
  const save = page.getByRole('button', { name: 'Save' });
  await save.waitFor();
  // Nothing has been opened, accepted or chosen yet, so saving must not be possible.
  expect(await save.isDisabled()).toBe(true);
  await decideOnOverdrafts(page);
  // Differs from the right code in its last letter alone. The page has to refuse it without
  // sending anything.
  await page.getByPlaceholder('Code at the end of the terms').fill('Ab12D');
  await save.click();
  await page.getByText('This isn’t the code').waitFor();
  const sent = () => bank.requests('POST', /overdraft-preferences$/);
  expect(await sent()).toEqual([]);
  await page.getByPlaceholder('Code at the end of the terms').fill('Ab12C');
  await save.click();
  await page.getByText('We may pay ATM withdrawals').waitFor();
  await page.getByText('We return checks').waitFor();
  // The form is gone from the way back.
  expect(await page.evaluate(() => window.history.state.behind ?? [])).toEqual([]);
  expect((await sent())[0]?.body.preferences).toEqual([
    { overdraftType: 'ATM_DEBIT_CARD_TRANSACTIONS', status: 'OPTED_IN' },
    { overdraftType: 'CHECK_ELECTRONIC_TRANSACTIONS', status: 'OPTED_OUT' },
  ]);
});

badDay(open, 'a decision on overdrafts', {
  at: '#accounts/1001/overdraft-protection',
  fill: decideOnOverdrafts,
  send: 'Save',
  done: 'Overdraft protection is on',
});

test('a lock moves when the bank has agreed, and holds on every page', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#mobile-accounts/manage-your-cards' });
  // Found by the holder's name, so it stays the same card however the list is ordered.
  const lock = page.locator('.advanced-card-controls-item', { hasText: "O'Brien" }).getByRole('switch');
  await lock.click();
  await page.getByText("Sean O'Brien’s card *4425 is locked.").waitFor();
  await bank.answerNext({ method: 'PUT', path: '/v4/card-controls/card/:id/unlock', status: 500, body: { message: 'Not today.' } });
  await lock.click();
  await page.getByText('Not today.').waitFor();
  // On this page a checked switch means locked. The refused unlocking has to leave it so.
  expect(await lock.isChecked()).toBe(true);
  // Counts what is visible, as further cards could be in the page without being shown. Five are in
  // view at first, six after the button.
  expect(await page.locator('.advanced-card-controls-item:visible').count()).toBe(5);
  await page.getByRole('button', { name: 'Show more cards' }).click();
  await expect.poll(() => page.locator('.advanced-card-controls-item:visible').count()).toBe(6);

  await page.goto('/#accounts/1001/cards');
  const switches = page.getByRole('switch', { name: 'Card can be used' });
  await switches.first().waitFor();
  // Here the switch counts the other way round: checked means that the card can be used. The
  // second card, being off, is the locked one.
  expect([await switches.nth(0).isChecked(), await switches.nth(1).isChecked()]).toEqual([true, false]);

  // An answer with status 200 that still calls the card active. The page must go by the body, not
  // by the status, and treat this as a failed lock.
  await bank.answerNext({ method: 'POST', path: '/v3/card-accounts/:id/cards/:cardId/deactivate', status: 200, body: { activated: true } });
  await switches.first().click();
  await page.getByText('We couldn’t lock the card').waitFor();
  expect(await switches.first().isChecked()).toBe(true);
});

test('a lock whose answer came late or got lost shows as it is by now', async () => {
  const at = '#accounts/1001/cards';
  const { page } = await open({ as: 'customer', at });
  const lock = page.getByRole('switch', { name: 'Card can be used' }).first();
  const state = () => lock.isChecked();
  const sending = '**/deactivate';
  await page.route(sending, async (route) => {
    // The bank carries out the lock, and then its answer is thrown away. The page has to ask how
    // the card stands instead of assuming a failure.
    await route.fetch();
    return route.abort();
  });
  await lock.click();
  await page.getByText('this may have gone through').waitFor();
  await expect.poll(state).toBe(false);

  // The bank acts only after the customer has left and come back.
  let letGo!: () => void;
  // The executor runs at once, so `letGo` is set before anyone can call it.
  const isHeld = new Promise<void>((resolve) => (letGo = resolve));
  // The slash before the word keeps this from catching `/deactivate` as well.
  await page.route('**/activate', async (route) => {
    await isHeld;
    return route.continue();
  });
  await lock.click();
  for (const hash of ['#accounts/1001/manage', at]) {
    // The address goes in as an argument, because the function runs in the browser and can't see
    // the variables of the test.
    await page.evaluate((next) => void (window.location.hash = next), hash);
    await page.getByRole('heading', { name: hash === at ? 'Cards for Everyday' : 'Everyday' }).waitFor();
  }
  // The bank has not acted yet, so coming back must show the card as still locked.
  expect(await state()).toBe(false);
  letGo();
  // No further click: the page has to notice by itself that the request sent before leaving went
  // through.
  await expect.poll(state).toBe(true);
});

badDay(open, 'a locked card', {
  at: '#mobile-accounts/manage-your-cards',
  // There is nothing to fill in, as pressing the switch is already the sending.
  send: (page) => page.locator('.advanced-card-controls-item', { hasText: "O'Brien" }).getByRole('switch'),
  done: 'is locked.',
});

/** On the phone's own list of choices. */
async function describeCash(page: Page) {
  await page.getByRole('button', { name: 'One I update myself' }).click();
  await page.getByLabel('Account type').selectOption({ label: 'Cash' });
  await page.getByLabel('Nickname').fill('Cash');
  // Typed key by key without a decimal point, so the last two digits become cents: 5000 shows as
  // $50.00 in the test below. The amount of a stop payment works differently, where 250 means
  // $250.00.
  await page.getByLabel('Balance').pressSequentially('5000');
}

test('an account kept by hand stands on the overview as soon as it was added', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  await page.getByRole('button', { name: 'Account options' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Add account' }).click();
  await describeCash(page);
  // Back to the choice, and on again: what was typed is still there.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'One I update myself' }).click();
  await page.locator('.add-offline-btn').click();
  await page.locator('.account-item', { hasText: 'Cash' }).getByText('$50.00').waitFor();
});

badDay(open, 'an account kept by hand', {
  at: '#mobile-accounts/add-account',
  fill: describeCash,
  send: 'Add account',
  done: 'Your account was added.',
});

test('phones gather the tools in one sheet, and a tool opens above it', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  await page.getByRole('button', { name: 'Quick actions' }).click();
  const sheet = page.getByRole('dialog', { name: 'Quick actions' });
  await sheet.getByText('Choose an action').waitFor();
  await sheet.getByRole('button', { name: 'Manage your cards' }).click();
  const cards = page.getByRole('dialog', { name: 'Manage your cards' });
  await cards.getByText("Sean O'Brien").waitFor();
  await cards.getByRole('button', { name: 'Close' }).first().click();
  await cards.waitFor({ state: 'detached' });
  // Elements hidden from assistive technology aren't found by role, so this also shows that the
  // sheet can be used again once the tool above it is gone.
  await sheet.getByRole('button', { name: 'Make an appointment' }).waitFor();
});

test('a company chooses who pays, and the partner’s page opens inside the bank’s', async () => {
  const { page, bank } = await open({ as: 'business', at: '#accounts/overview', device: 'desktop' });
  // Opened on purpose under the first profile, to see whether it survives the switch.
  await page.getByRole('button', { name: 'Manage your cards' }).click();
  await page.getByText("Sean O'Brien").waitFor();
  await page.locator('.switch-profile').getByRole('button').click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine' }).click();
  // `exact` keeps longer names that contain the word from matching.
  await page.getByRole('button', { name: 'Switch', exact: true }).click();
  const tile = page.locator('.p2p-transfer-widget', { hasText: 'Pay people' });
  // The new profile's accounts have to be there first. Checked earlier, the open cards could still
  // belong to the moment before the switch.
  await page.locator('.account-item', { hasText: 'Payroll' }).waitFor();
  // What was open for the other profile is closed.
  expect(await page.getByText("Sean O'Brien").count()).toBe(0);
  await tile.click();
  await page.getByRole('dialog').getByRole('button', { name: /^Company/ }).click();
  await page.getByRole('option', { name: 'Seaglass Bakery' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.frameLocator('.p2p-transfer-drawer iframe').getByText('Who would you like to pay?').waitFor();
  // The choice of a company reaches the bank as its id, in a single request.
  expect((await bank.requests('POST', /p2p\/redirect\/options$/)).map(({ body }) => body)).toEqual([{ companyId: 2 }]);
});

test('a campaign shows above its page alone, until the customer has had enough of it', async () => {
  const { page, bank } = await open({ as: 'questions', at: '#self-service/faq' });
  const campaign = page.getByRole('dialog', { name: 'A savings plan that runs by itself' });
  await campaign.getByRole('button', { name: 'Don’t show this again' }).click();
  await campaign.waitFor({ state: 'detached' });
  const asked = () => bank.requests('POST', /interstitial\/page$/);
  await page.goto('/#accounts/overview');
  await page.locator('.account-item').first().waitFor();
  // Still one request after the overview has loaded, so the bank was asked about the first page
  // and not about this one.
  expect((await asked()).map(({ body }) => body.campaignId)).toEqual([31]);
  // The answer for a page that was left opens nothing on the next one.
  const { path } = (await asked())[0]!;
  await bank.answerNext({ method: 'POST', path, body: { title: 'Too late' }, held: true });
  await page.goto('/#self-service/faq');
  // Leaving before the request has arrived would make `answerNow` release nothing, and the late
  // answer would not be tested.
  await expect.poll(async () => (await asked()).length).toBe(2);
  await page.goto('/#accounts/overview');
  await bank.answerNow();
  await isQuiet(page);
  expect(await page.getByText('Too late').count()).toBe(0);
  // One that has to be seen locks nobody in.
  await bank.answerNext({ method: 'POST', path, body: { title: 'For everybody', mandatory: true } });
  await page.goto('/#self-service/faq');
  const mandatory = page.getByRole('dialog', { name: 'For everybody' });
  // Even a campaign marked as mandatory must have a way out.
  await mandatory.getByRole('button', { name: 'Close' }).click();
  await mandatory.waitFor({ state: 'detached' });
});
