/*
 * Pays several bills at once, on desktop and phone, and compares what the customer reads with the
 * batches the bank has received. enter and pickAndEnter fill in amounts and stop at the review, so
 * sending is left to each test. From there the tests bring in what can upset a batch: a refused
 * payment, a lost answer, a colleague's change, an amount altered during the check for duplicates,
 * a new day. Tests that name no device get the phone's way through the pages, where payees come
 * before amounts. In the company tests a waiting batch is changed in place with PUT, whereas new
 * payments go out with POST.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { badDay } from './support/badDay';
import { useBrowser } from './support/browser';

const open = useBrowser();
const PAGE = '#money-movement/multiple';

/**
 * The amount fields share one label, so the payee's group tells them apart.
 */
const amountOf = (page: Page, payee: string) => page.getByRole('group', { name: payee }).getByLabel('Amount');

/**
 * Ends at the review, with nothing submitted. The name "Pay" has to match exactly, since a loose
 * match ignores case and would also take buttons such as "pay Beacon Mobile".
 */
async function enter(page: Page, amounts: Record<string, string>) {
  for (const [payee, amount] of Object.entries(amounts)) await amountOf(page, payee).fill(amount);
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByRole('button', { name: 'Submit payments' }).waitFor();
}

/** On phones payees are picked first, and the amounts come on a page of their own. */
async function pickAndEnter(page: Page, amounts: Record<string, string>) {
  // Picks the payees in the same record that enter fills in afterwards, so each one picked gets an
  // amount.
  for (const payee of Object.keys(amounts)) await page.getByRole('switch', { name: payee }).check();
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  await enter(page, amounts);
}

badDay(open, 'paying several bills', {
  at: PAGE,
  device: 'desktop',
  fill: (page) => enter(page, { 'Northern Grid': '10.10', 'City Library': '0.10' }),
  send: 'Submit payments',
  // Where the result can't be read, the customer reads that the bank is still at work.
  done: 'Your payments are submitted',
  movesMoney: true,
});

badDay(open, 'paying several bills on the phone', {
  at: PAGE,
  fill: (page) => pickAndEnter(page, { 'Northern Grid': '10.10', 'City Library': '0.10' }),
  send: 'Submit payments',
  // Where the result can't be read, the customer reads that the bank is still at work.
  done: 'Your payments are submitted',
  movesMoney: true,
});

test('bills go out once, and of a batch with a refused one only that goes out again', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  // The pattern ends at "worksheets", which leaves out the requests to validate. Amounts are
  // sorted because the order of lines within a batch doesn't matter here.
  const sent = async () =>
    (await bank.requests('POST', /mm\/worksheets$/)).map(({ body }) => body.items.map((line: { amount: number }) => line.amount).sort());
  const grid = page.getByRole('group', { name: 'Northern Grid' });
  await grid.getByRole('button', { name: 'Add a memo' }).click();
  await grid.getByLabel('Memo').fill('Meter 7');
  // 10 + 66.66 + 20 makes the 96.66 of the review. The payment of 66.66 is the one the bank
  // refuses for lack of money.
  await enter(page, { 'Northern Grid': '10', 'City Library': '66.66', 'Harborlight Internet': '20' });
  await page.getByText('3 payments, $96.66 in total').waitFor();
  await page.getByRole('dialog').getByText('Meter 7').waitFor();
  await page.getByRole('button', { name: 'Submit payments' }).click();
  // Escape right after submitting must not take the result away, or the button on the next line
  // would not be found.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Edit what isn’t paid' }).click();
  await page.getByText('Not paid: There wasn’t enough money in the account').waitFor();
  // The refused amount can't simply be sent again as it stands. enter then puts 60 in its place,
  // and Pay can be pressed.
  expect(await page.getByRole('button', { name: 'Pay', exact: true }).isDisabled()).toBe(true);
  await enter(page, { 'City Library': '60' });
  await page.getByRole('button', { name: 'Submit payments' }).click();
  await page.getByRole('dialog').getByText('Download as PDF').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.poll(() => amountOf(page, 'City Library').inputValue()).toBe('');
  // The first batch had all three, the second just the corrected one, so 10 and 20 were not paid
  // twice.
  expect(await sent()).toEqual([[10, 20, 66.66], [60]]);
});

test('on the phone, no way back leads to a refused payment that has been put right', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await pickAndEnter(page, { 'Juniper Gas': '66.66' });
  await press('Submit payments');
  await press('Edit what isn’t paid');
  await enter(page, { 'Juniper Gas': '60' });
  await press('Submit payments');
  await page.getByText('Your payments are submitted').waitFor();
  // One step back from the result has to pass over the refused batch and both reviews, and end
  // where payees are picked.
  await page.goBack();
  await page.getByRole('switch', { name: 'Juniper Gas' }).waitFor();
  // The page it began with, and not the same once more.
  await expect.poll(() => page.evaluate(() => history.state.behind ?? [])).toEqual([]);
  // The first batch the page asked for by number is the refused one, and its path gives the number
  // for the address below.
  const [refused] = await bank.requests('GET', /worksheets\/\d+$/);
  // Going from the same page to another hash would not reload it. By way of a blank page, the old
  // batch's address is opened from scratch.
  await page.goto('about:blank');
  await page.goto(`/${PAGE}/${refused!.path.split('/').pop()}`);
  await page.getByRole('switch', { name: 'Juniper Gas' }).waitFor();
});

test('an amount that is changed while the bank looks for duplicates is reviewed as it is now', async () => {
  const { page, bank } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  // Holding the check for duplicates opens a gap in which 10 becomes 12. The review must then show
  // 12.00, although 10.00 was what the bank was asked about.
  await bank.answerNext({ method: 'POST', path: '/v4/mm/worksheets/validate', held: true });
  await amountOf(page, 'Northern Grid').fill('10');
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await amountOf(page, 'Northern Grid').fill('12');
  await bank.answerNow();
  await page.getByText('1 payment, $12.00 in total').waitFor();
  expect(await page.getByText('1 payment, $10.00 in total').count()).toBe(0);

  await page.keyboard.press('Escape');
  const pay = page.getByRole('button', { name: 'Pay', exact: true });
  // Reached by keyboard this time, so that closing the review has a button to give the focus back
  // to.
  await pay.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  // The button was disabled, and without the focus, while the bank was asked.
  await expect.poll(() => pay.evaluate((button) => button === document.activeElement)).toBe(true);
});

test('after a lost answer nobody pays again before the bank has told what it has already', async () => {
  const { page } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  const confirm = page.getByRole('button', { name: 'Submit payments' });
  // The request is passed on, so the bank has the payment, and then the connection breaks before
  // the page learns of it.
  await page.route(/\/worksheets\?submit=true$/, async (route) => {
    await route.fetch();
    await route.abort('connectionreset');
  });
  await enter(page, { 'Northern Grid': '10.10' });
  await confirm.click();
  await page.getByRole('button', { name: 'Done' }).click();
  // Fails once. The first press of Pay therefore gets no word on duplicates and no way to submit;
  // the second reaches the bank, which finds the payment already made.
  await page.route('**/worksheets/validate', (route) => route.fulfill({ status: 500, json: { message: 'Not now.' } }), { times: 1 });
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('Not now.').waitFor();
  expect(await confirm.count()).toBe(0);
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('You’ve already scheduled the same payment.').waitFor();
});

test('a payee who is added beside typed amounts joins the payments, and a bill settled there takes no amount away', async () => {
  const { page } = await open({ as: 'customer', at: PAGE, device: 'desktop' });
  // The payee is added in a drawer over the page, and the typed amounts have to live through it.
  const drawer = page.locator('.velto-drawer');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const choose = async (label: string, option: string) => {
    await drawer.getByLabel(label).first().click();
    await page.getByRole('option', { name: option }).first().click();
  };
  await amountOf(page, 'Northern Grid').fill('10.10');
  await amountOf(page, 'City Library').fill('20.20');
  await page.locator('.add-recipient-widget').click();
  await choose('Who gets the money', 'A company');
  await choose('How to pay', 'Bill pay, if you have a bill');
  await press('Next');
  await drawer.getByPlaceholder('Company name').fill('ac');
  await press('Search');
  await drawer.getByRole('button', { name: 'Acacia Pharmacy' }).click();
  await drawer.getByLabel('Account number').fill('4711');
  await press('Save');
  await amountOf(page, 'Acacia Pharmacy').fill('0.10');
  // 10.10 + 20.20 typed before the payee was added, and 0.10 after, come to 30.40. A lost amount
  // would show in this total.
  await page.getByText('Total $30.40').first().waitFor();

  const due = page.getByRole('group', { name: 'Beacon Mobile' }).getByText(/\$10\.10 bill/);
  await due.waitFor();
  await page.getByRole('button', { name: /^dismiss Beacon Mobile/ }).click();
  await page.getByRole('button', { name: /^Why are you dismissing it/ }).click();
  await page.getByRole('option', { name: 'Paid by check' }).click();
  await press('Dismiss bill');
  await due.waitFor({ state: 'detached' });
  // The bill of 10.10 was never typed in as an amount, so dismissing it leaves the total at 30.40.
  await page.getByText('Total $30.40').first().waitFor();
});

test('a company changes a batch that still waits, and no second one goes out', async () => {
  const { page, bank } = await open({ as: 'business', profile: 1, at: '#money-movement/transfers/direct-deposit', device: 'desktop' });
  await page.getByText('Wages').first().click();
  const total = page.getByRole('group', { name: 'Mei Tanaka' }).getByLabel('Total');
  await total.fill('100');
  await page.getByRole('button', { name: 'Review changes' }).click();
  await page.getByRole('button', { name: 'Save changes' }).click();
  // The three untouched payments are 2,105 apiece, so with the new 100 the batch comes to 6,315 +
  // 100 = 6,415.
  await page.getByText('Your changes are saved. These payments now come to $6,415.00 in total.').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect.poll(() => total.inputValue()).toBe('$100.00');
  const [changed] = await bank.requests('PUT', /worksheets\/701$/);
  // The whole batch goes back with its lines and their ids, not just the changed one.
  // toMatchObject looks at no more than the fields named here.
  expect(changed?.body.items).toMatchObject([{ id: 1 }, { id: 2 }, { id: 3, amount: 100 }, { id: 4 }]);
  expect(await bank.requests('POST', /mm\/worksheets$/)).toEqual([]);
});

test('a colleague’s correction in a batch that waits is seen in the review, and outlives it', async () => {
  const { page, bank } = await open({ as: 'business', profile: 1, at: '#money-movement/multiple/701', device: 'desktop' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  // Plays the colleague: reads the batch as the bank has it now, changes the line for EXTERNAL:32
  // and writes the rest back as it was. The open page isn't told.
  const correct = async (amount: number) => {
    const { items, ...batch } = await page.request.get('/veltorest/v3/mm/worksheets/701').then((answer) => answer.json());
    const corrected = items.map((item: any) => (item.destination.id === 'EXTERNAL:32' ? { ...item, amount } : item));
    await bank.writeElsewhere('PUT', '/v3/mm/worksheets/701?submit=true', { ...batch, items: corrected });
  };
  await page.getByRole('group', { name: 'Mei Tanaka' }).getByLabel('Total').fill('100');
  await correct(1);
  await press('Review changes');
  // The customer's 100, the colleague's 1 and twice 2,105 make 4,311, so the review has taken in
  // the correction made since the page was loaded.
  await page.getByText('4 payments, $4,311.00 in total').waitFor();
  // Comes between review and saving. The save must be turned back, because the customer has agreed
  // to 4,311 and the batch now comes to 4,312.
  await correct(2);
  await press('Save changes');
  await page.getByText('Someone has changed these payments').waitFor();
  await press('Back');
  await press('Review changes');
  await page.getByText('4 payments, $4,312.00 in total').waitFor();
  await press('Save changes');
  await page.getByText('These payments now come to $4,312.00 in total.').waitFor();
  // The warning from the save that was turned back must be gone once the next one has gone
  // through.
  expect(await page.getByText('Go back, and look at them again').count()).toBe(0);
  const changes = await bank.requests('PUT', /worksheets\/701$/);
  expect(changes).toHaveLength(3);
  // Both changes are in the last save, the customer's 100 and the colleague's 2. Without a compare
  // function, sort goes by text, which is why 100 stands before 2.
  expect(changes[2]?.body.items.map(({ amount }: { amount: number }) => amount).sort()).toEqual([100, 2, 2105, 2105]);
});

test('on the phone amounts outlive the way between the pages, and the native app keeps its tabs shut over them', async () => {
  const { page } = await open({ as: 'customer', at: `/native/${PAGE}` });
  // The shell is told anew as things change, so the latest message is the one that counts.
  const lastLock = () =>
    page.evaluate(() => (window as any).shell.calls.findLast(({ type }: { type: string }) => type === 'allowTabSwitch')?.data);
  await page.getByRole('switch', { name: 'Northern Grid' }).check();
  await page.getByRole('button', { name: 'Next', exact: true }).click();
  // Picking a payee is not yet worth a warning. Once an amount is typed, the tabs lock and the
  // shell gets the words for its question.
  await expect.poll(lastLock).toMatchObject({ isTabSwitchingAllowed: true });
  await amountOf(page, 'Northern Grid').fill('10.00');
  await expect.poll(lastLock).toMatchObject({ isTabSwitchingAllowed: false, confirmation: { title: 'Leave without paying?', confirmTitle: 'Leave page' } });
  await page.getByRole('heading', { name: 'Payment activity' }).waitFor();
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByRole('heading', { name: 'Payment activity' }).waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect.poll(() => amountOf(page, 'Northern Grid').inputValue()).toBe('$10.00');
  // Leaving by the address asks the same question inside the page, and agreeing to it opens the
  // tabs again.
  await page.evaluate(() => (location.hash = '#accounts/overview'));
  await page.getByRole('button', { name: 'Leave page' }).click();
  await expect.poll(lastLock).toMatchObject({ isTabSwitchingAllowed: true });
});

test('a bill that is paid below the last look is no longer paid with the others unwarned', async () => {
  const { page } = await open({ as: 'customer', at: PAGE });
  await pickAndEnter(page, { 'Beacon Mobile': '10.10' });
  // Pays the bill by itself while the review of the batch is open. The review was made before that
  // payment, so it has to warn of a duplicate afterwards.
  await page.getByRole('button', { name: /^pay Beacon Mobile/ }).click();
  const drawer = page.locator('.velto-drawer');
  await drawer.getByRole('button', { name: 'Next', exact: true }).click();
  await drawer.getByRole('button', { name: 'Submit payment' }).click();
  await drawer.getByRole('button', { name: 'Done' }).click();
  await page.getByText('You’ve already scheduled the same payment.').waitFor();
});

test('bills for today that are submitted after midnight come back with the next day', async () => {
  // Starts away from the payments, so that the clocks and the changed answer are in place when
  // that page first loads.
  const { page, bank } = await open({ as: 'customer', at: '/_control/session', device: 'desktop' });
  let today = '2024-03-06';
  // The bank and the browser have to agree on the time, or the change of day would come to one of
  // them alone.
  const setClock = async (now: string) => {
    await bank.setClock(now);
    await page.clock.setSystemTime(new Date(now));
  };
  await setClock('2024-03-06T23:59:00-05:00');
  // A bank that pays on the same day.
  await page.route('**/mm/worksheets/default*', async (route) => {
    const response = await route.fetch();
    const { items, ...batch } = await response.json();
    // today is read when a request comes in, so moving it on below changes the answer to later
    // requests and not the one already given.
    await route.fulfill({ response, json: { ...batch, items: items.map((item: object) => ({ ...item, earliestScheduleDate: today })) } });
  });
  await page.goto(`/${PAGE}`);
  await enter(page, { 'Northern Grid': '10.10' });
  // Moved on before submitting, so that whatever the page asks for after the refusal already
  // carries the new day.
  today = '2024-03-07';
  await setClock('2024-03-07T00:01:00-05:00');
  await page.getByRole('button', { name: 'Submit payments' }).click();
  await page.getByText('It’s too late for 03/06/2024.').waitFor();
  // Waits for handlers still at work, so none is cut off halfway through its answer.
  await page.unrouteAll({ behavior: 'wait' });
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByRole('dialog').getByText('03/07/2024').waitFor();
  await page.getByRole('button', { name: 'Submit payments' }).click();
  await page.getByText('Your payments are submitted').waitFor();
  const sent = await bank.requests('POST', /mm\/worksheets$/);
  // A single batch was posted, dated the 7th. The attempt dated the 6th was stopped before it was
  // sent as a payment.
  expect(sent.map(({ body }) => body.items[0].scheduledDate)).toEqual(['2024-03-07']);
});
