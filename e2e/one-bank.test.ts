/*
 * Checks that the application keeps one consistent picture of the bank while the user moves about.
 * The tests load data on one page, change something on another and go back by the hash, so that
 * old data kept in memory would show. Some hold back answers to bring them in late, and the last
 * one switches the profile from a second window. Loading the page anew would hide such mistakes,
 * which is why it is avoided except where a new person signs in.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

/**
 * A plain string has to match the whole name, so 'Next' doesn't find a longer label; a pattern may
 * match a part.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).first().click();

/** As links do it: what the page holds stays. */
const goTo = (page: Page, hash: string) => page.evaluate((next) => void (window.location.hash = next), hash);

async function choose(page: Page, field: RegExp, option: RegExp) {
  await page.getByRole('combobox', { name: field }).first().click();
  await page.getByRole('option', { name: option }).first().click();
}

// One payment of $3,800.00 is followed through every place that shows it. The account page is
// opened before paying so that its old figures are already loaded when it is visited again.
test('a loan paid from the overview changes both balances there, then the account, the activity and the alerts', async () => {
  const now = '2026-03-05T12:00:00-05:00';
  const { page } = await open({ as: 'customer', at: '/_control/session', device: 'desktop', before: (bank) => bank.setClock(now) });
  // Both clocks get the same moment before the application loads, so that the date typed below is
  // today for the page and for the bank.
  await page.clock.setSystemTime(new Date(now));
  await page.goto('/#accounts/1001');
  await page.getByText('$4,218.37').waitFor();
  await goTo(page, '#accounts/overview');
  await press(page, /^Pay.*Auto Loan/);
  const drawer = page.getByRole('dialog');
  await choose(page, /^From/, /Everyday/);
  await drawer.getByText(/^Pay the minimum/).click();
  await drawer.getByRole('textbox', { name: /^Transfer on/ }).fill('03/05/2026');
  await drawer.getByRole('textbox', { name: /^Amount/ }).fill('3800');
  await press(page, 'Next');
  await press(page, 'Submit transfer');
  await drawer.getByText('Confirmation number').waitFor();
  await press(page, 'Done');
  // 4,218.37 - 3,800.00 = 418.37. That is also below 500, which brings the alert at the end.
  await page.getByRole('link', { name: /Everyday/ }).getByText('$418.37').waitFor();
  await page.getByRole('link', { name: /Auto Loan/ }).getByText('$8,680.55').waitFor();

  await goTo(page, '#accounts/1001');
  await page.getByRole('button', { name: /Transfer to Auto Loan.*-\$3,800\.00 Balance \$556\.12/ }).waitFor();
  await goTo(page, '#transfers/history');
  await page.getByText('$3,800.00').first().waitFor();
  await goTo(page, '#alerts');
  await page.getByText('Everyday is below $500.00').first().waitFor();
});

// The columns are the device's time zone, the bank's moment, how far the device runs ahead in
// milliseconds, and the bank's day. At 22:30 on 6 March in Los Angeles the bank has 7 March
// already; at 09:00 on 7 March in Tokyo it still has 6 March.
test.each([
  ['Los Angeles at 22:30', 'America/Los_Angeles', '2024-03-07T01:30:00-05:00', 0, '2024-03-07'],
  ['Tokyo at 09:00', 'Asia/Tokyo', '2024-03-06T19:00:00-05:00', 0, '2024-03-06'],
  ['New York, a year ahead', 'America/New_York', '2024-03-06T12:00:00-05:00', 365 * 86_400_000, '2024-03-06'],
])('payments and bills keep to the bank’s day on a device in %s', async (_where, timezoneId, now, ahead, today) => {
  const { page, bank } = await open({
    as: 'customer',
    at: '/_control/session',
    device: 'desktop',
    timezoneId,
    before: (control) => control.setClock(now),
  });
  // Sets the device's clock apart from the bank's. In the third case the zone is the same but the
  // device is 365 days ahead, so no conversion of zones could give the right day.
  await page.clock.setSystemTime(Date.parse(now) + ahead);
  await page.goto('/#transfers/schedule');
  await choose(page, /^From/, /Everyday/);
  await choose(page, /^To/, /Rent/);
  await page.getByRole('textbox', { name: /^Amount/ }).fill('12.34');
  await page.getByText('submit it by 11:00 PM ET').waitFor();
  await press(page, 'Next');
  await press(page, 'Submit transfer');
  await page.getByText('Confirmation number').waitFor();
  // The day in the request is what counts, since a date on the screen could look right and still
  // be sent wrongly.
  expect((await bank.requests('POST', '/v3/mm/transfers'))[0]!.body.scheduledDate).toBe(today);

  // The last three months.
  await goTo(page, '#transfers/history');
  // Takes the day from the bank's date, so 2024-03-07 gives 12/07/2023. The device a year ahead
  // would come to a different year.
  await page.getByText(`From 12/${today.slice(-2)}/2023`).waitFor();
  await goTo(page, '#money-movement/ebills');
  await page.getByText('E-bills to pay: 3').click();
  await page.getByText('Past due').waitFor();
  // Three bills are to be paid and one is past due by the bank's day, whatever the device says.
  expect(await page.getByText('Past due').count()).toBe(1);
});

// The payment is submitted and its page left before any answer. In both cases the bank carries it
// out; in one of them the browser gets a broken connection instead of the answer, and the payment
// must show up all the same.
test.each(['answered', 'lost'])('a payment that was on its way when its page was left stands among those to come, and goes with its payee: %s', async (answer) => {
  const { page, bank } = await open({ as: 'customer', at: '#money-movement/payees/EXTERNAL:7', device: 'desktop' });
  await press(page, 'Make a quick payment');
  await page.getByRole('textbox', { name: /^Amount/ }).fill('21.35');
  await press(page, 'Next');
  let release!: () => void;
  // The function given to a promise runs at once, so release is set before anything can call it.
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/v3/mm/transfers?*', async (route) => {
    await isReleased;
    // The bank is asked only after the release, and before the choice between answering and
    // breaking off. A lost answer therefore still stands for a payment that was made.
    const response = await route.fetch();
    return answer === 'lost' ? route.abort('connectionreset') : route.fulfill({ response });
  });
  await press(page, 'Submit payment');

  await goTo(page, '#money-movement/transfers');
  await press(page, 'Make a quick payment');
  await choose(page, /^Pay to/, /Northern Grid/);
  const source = page.getByRole('combobox', { name: /^Pay from/ });
  // Makes sure that the balance and the scheduled payments have been loaded without the new
  // payment. What appears after the release then has to come from a fresh read.
  await expect.poll(() => source.inputValue()).toContain('$4,218.37');
  await page.getByText('scheduled payments').waitFor();
  expect(await page.getByText('$21.35').count()).toBe(0);
  release();
  await page.getByText('$21.35').waitFor();

  await goTo(page, '#money-movement/payees/EXTERNAL:7');
  await press(page, 'Delete');
  // Holding the deletion shows that the payment stays in the list until the bank has confirmed,
  // and goes only then.
  await bank.answerNext({ method: 'DELETE', path: '/v3/mm/endpoints/:id', held: true });
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await goTo(page, '#money-movement/transfers');
  await page.getByText('$21.35').waitFor();
  await bank.answerNow();
  await page.getByText('$21.35').waitFor({ state: 'detached' });
});

test('forms that were open before offer a new payee', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  // Waits for a payee that is known to be there before reading the options, so that the missing
  // one is not missing merely because the list was still loading.
  const payees = async () => {
    await press(page, 'Make a quick payment');
    await page.getByRole('combobox', { name: /^Pay to/ }).click();
    await page.getByRole('option', { name: /Northern Grid/ }).waitFor();
    return page.getByRole('option').allInnerTexts();
  };
  expect((await payees()).join()).not.toContain('Acacia');
  await goTo(page, '#money-movement/payees');
  await press(page, /Add a payee/);
  const drawer = page.locator('.velto-drawer');
  for (const [field, option] of [['Who gets the money', 'A company'], ['How to pay', 'Bill pay, if you have a bill']] as const) {
    await drawer.getByLabel(field).first().click();
    await page.getByRole('option', { name: option }).click();
  }
  await press(page, 'Next');
  await drawer.getByPlaceholder('Company name').fill('ac');
  await press(page, 'Search');
  await press(page, /Acacia Pharmacy/);
  await drawer.getByLabel('Account number').fill('47110815');
  await press(page, 'Save');
  await page.getByText('The payee is added.').waitFor();

  // Opens the same form as before. The payees it loaded the first time would still be offered if
  // adding one didn't make them outdated.
  await goTo(page, '#accounts/overview');
  expect((await payees()).join()).toContain('Acacia');
  await goTo(page, '#money-movement/multiple');
  await page.getByText('Acacia Pharmacy').first().waitFor();
});

test('an account’s new name stands wherever the old one was read before', async () => {
  const { page } = await open({ as: 'customer', at: '#money-movement/transfers', device: 'desktop' });
  // The old name has to be on the page once, so that it is in memory when the account is renamed
  // elsewhere.
  await page.getByText('From: Everyday').first().waitFor();
  await goTo(page, '#accounts/1001/manage');
  await press(page, 'Edit');
  const nickname = page.getByRole('textbox', { name: 'Nickname' });
  await nickname.fill('Daily life');
  await nickname.press('Enter');
  await page.getByRole('heading', { name: 'Daily life' }).waitFor();
  await goTo(page, '#money-movement/transfers');
  await page.getByText('From: Daily life').first().waitFor();
  await press(page, 'Make a quick payment');
  await choose(page, /^Pay to/, /Northern Grid/);
  await expect.poll(() => page.getByRole('combobox', { name: /^Pay from/ }).inputValue()).toContain('Daily life');
  // Finding the new name is not enough: the old one might still stand in another place on the same
  // page.
  expect(await page.getByText('Everyday').count()).toBe(0);
});

// Two people act for the same company in one browser, one after the other. The clerk's payment
// first waits, adds one to the owner's approvals, and turns into a scheduled one when she agrees.
test('what a clerk pays waits for the owner, and is scheduled as soon as she approves it', async () => {
  const { page, bank } = await open({ as: 'code', profile: 1, at: '#money-movement/payees/EXTERNAL:7', device: 'desktop' });
  // The link's text runs over several lines, and the s flag lets the pattern reach from the name
  // to the amount.
  const payment = page.getByRole('link', { name: /Northern Grid.*\$21\.35/s });
  await press(page, 'Make a quick payment');
  await page.getByRole('textbox', { name: /^Pay on/ }).click();
  await page.getByRole('textbox', { name: /^Amount/ }).fill('21.35');
  await press(page, 'Next');
  await press(page, 'Submit payment');
  await page.getByText('Confirmation number').waitFor();

  await bank.signIn('business', 1);
  await page.goto('/#money-movement/transfers/my-payments');
  // The address differs from the last one only after the hash, so going there doesn't load the
  // page again. The reload is what makes the application start with the new session.
  await page.reload();
  await payment.getByText(/waiting for approval/i).waitFor();
  await page.getByRole('link', { name: /^Approvals/ }).getByText('4').waitFor();
  await goTo(page, '#approvals/payments-transfers');
  await page.locator('.approval-card', { hasText: '$21.35' }).getByRole('button', { name: 'Details' }).click();
  await press(page, 'Approve');
  await page.getByRole('dialog').getByRole('button', { name: 'Approve' }).click();
  await page.getByText('Approved.', { exact: true }).waitFor();
  // The count falls from 4 to 3 without another reload, which shows that it is read again after
  // the approval.
  await page.getByRole('link', { name: /^Approvals/ }).getByText('3').waitFor();
  await goTo(page, '#money-movement/transfers/my-payments');
  await payment.getByText(/scheduled/i).waitFor();
});

/** What belongs to the person alone, and no company may see. */
const PERSONAL = /4821|INTERNAL:10|Rainy Day/;
/**
 * Each of these is opened as the person and left as the company, one round after another.
 */
const AREAS = [
  '#accounts/1001',
  '#preferences',
  '#alerts',
  '#financial-wellness/dashboard',
  '#money-movement/multiple',
  '#money-movement/payees',
  '#transfers/schedule',
  '#zelle',
];

/**
 * Acts on the store of the window it is given. The tests use it on the second window and watch
 * what the first one makes of it.
 */
const switchTo = (page: Page, id: number) =>
  page.evaluate((next) => void window.velto.store!.dispatch({ type: 'SELECT_PROFILE', id: next }), id);

const profileOf = (page: Page) =>
  page.evaluate(() => (window.velto.store!.getState().user as { activeProfileId: number }).activeProfileId);

// Each round loads something as the person, switches to the company in the other window, lets the
// person's late answers arrive and then searches the first window for personal data. Afterwards it
// switches back for the next round.
test('whatever a page or a drawer has loaded is gone when another window goes on as the company', { timeout: 90_000 }, async () => {
  const { page } = await open({ as: 'business', at: '#accounts/overview', device: 'desktop' });
  const everyday = page.getByRole('link', { name: /Everyday/ });
  await everyday.waitFor();
  // A page from the same context shares the session and the storage with the first, as two windows
  // of one browser do.
  const other = await page.context().newPage();
  await other.goto('/#accounts/overview');
  await other.getByRole('link', { name: /Everyday/ }).waitFor();
  await page.bringToFront();

  // Works as the switch for holding answers: undefined lets requests through, a list makes GET
  // requests wait and collects what sets them free.
  let late: (() => void)[] | undefined;
  await page.route('**/veltorest/**', async (route, request) => {
    if (!late || request.method() !== 'GET') return route.continue();
    const response = await route.fetch();
    // The list is looked at again because the fetch took time. If it has been taken away
    // meanwhile, the answer goes on at once; otherwise it would wait for a release that is already
    // over.
    await new Promise<void>((resolve) => (late ? late.push(resolve) : resolve()));
    return route.fulfill({ response });
  });
  const held = () =>
    page.evaluate(() => {
      // Texts and theme are left out, and everything else in the store is searched along with the
      // visible text. Data that is merely kept and not drawn would be found too.
      const { l10n: _texts, theme: _theme, ...state } = window.velto.store!.getState();
      return document.body.innerText + JSON.stringify(state);
    });

  await press(page, /^Pay.*Auto Loan/);
  await page.getByRole('dialog').waitFor();
  // The empty entry stands for the drawer opened just above, where nothing is held back. The areas
  // follow.
  for (const area of ['', ...AREAS]) {
    if (area) {
      late = [];
      await goTo(page, area);
      // At least one answer must be waiting, or the round would check nothing about late ones.
      await expect.poll(() => late!.length, { message: `${area} asks for nothing` }).toBeGreaterThan(0);
    }
    await switchTo(other, 1);
    // The company's own answers are held as well at this point, so its account may not be there
    // yet and a sign of loading is accepted instead.
    await page.getByRole('link', { name: /Payroll/ }).or(page.locator('[aria-busy]')).first().waitFor();
    await expect.poll(() => profileOf(page)).toBe(1);
    // The list is kept aside and late is cleared before anything is released. Requests that follow
    // then pass freely, and the person's old answers arrive when the company is already active.
    const answers = late ?? [];
    late = undefined;
    for (const answer of answers) answer();
    await page.getByRole('link', { name: /Payroll/ }).waitFor();
    expect(await page.getByRole('dialog').count(), area).toBe(0);
    if (!area) await page.getByText('You switched the profile in another window.').waitFor();
    // The text found is compared instead of a yes or no, so a failure shows which personal detail
    // was left and in which area.
    expect((await held()).match(PERSONAL)?.[0], area).toBeUndefined();
    // Back to the person, and the wait for the account makes sure that the next round starts with
    // personal data loaded again.
    await switchTo(other, 0);
    await everyday.waitFor();
  }
});
