/*
 * Drives the frame around the pages: questions about unsaved work, the browser’s back button,
 * drawers, idle sign-out, signing in and switching profiles. Each test opens the application for
 * itself and mostly checks the address along with what is shown. Where going back matters, the
 * test first moves on within the bank, so that the history has an entry to return to. Where a
 * moment matters, the test makes it last, with a held request, a held answer of the bank or an
 * installed clock.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useBrowser } from './support/browser';

const open = useBrowser();

const overview = { as: 'customer', at: '#accounts/overview', device: 'desktop' } as const;

test('unsaved work is asked about before a link, before the way back, and before closing', async () => {
  const { page } = await open(overview);
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
  const navigation = page.getByRole('navigation').first();
  await navigation.getByRole('link', { name: 'Documents' }).click();
  await page.waitForURL('**/#accounts/documents');
  // `preventNavigation` says true whenever it is asked, so the guard cannot lapse by itself, and
  // each way out has to raise the question.
  const beginWork = () =>
    page.evaluate(() =>
      window.velto.addNavGuard!({ title: 'Leave this page?', text: 'Your changes are not saved.', preventNavigation: () => true }),
    );
  await beginWork();

  const question = page.getByRole('dialog', { name: 'Leave this page?' });
  await navigation.getByRole('link', { name: 'Payments' }).click();
  await question.getByText('Your changes are not saved.').waitFor();
  await question.getByRole('button', { name: 'Stay' }).click();
  await question.waitFor({ state: 'hidden' });
  expect(page.url()).toContain('#accounts/documents');

  // The address may already have changed when the question appears. It is polled until it names
  // the documents again, while the question is still unanswered.
  await page.goBack();
  await question.waitFor();
  await expect.poll(() => page.url()).toContain('#accounts/documents');
  await question.getByRole('button', { name: 'Stay' }).click();

  const asked = page.waitForEvent('dialog');
  // By default Playwright closes a page without running its beforeunload handlers. With this
  // option it does not wait for the page to close either, so the dialog has to be caught and
  // answered here.
  void page.close({ runBeforeUnload: true });
  const dialog = await asked;
  expect(dialog.type()).toBe('beforeunload');
  // Dismissing means staying. The steps below go on with this same page, which an open dialog
  // would block.
  await dialog.dismiss();

  await page.goBack();
  await question.getByRole('button', { name: 'Leave' }).click();
  await page.waitForURL('**/#accounts/overview');

  // Out of the bank, and asked but once.
  await beginWork();
  // The entry before the overview is the blank tab, so this step leaves the application
  // altogether. A second question would keep the page from getting there.
  await page.goBack();
  await question.getByRole('button', { name: 'Leave' }).click();
  await page.waitForURL('about:blank');
});

// Each row holds a title, an address, the typing, and the value as the field shows it afterwards.
// The last is not always what was typed: “12.34” comes back as “$12.34”.
test.each<[string, string, (page: Page) => Promise<unknown>, string]>([
  [
    'a dispute',
    '#transaction-disputes/1001/10010007',
    async (page) => {
      await page.getByText('Yes, but something').click();
      await page.getByRole('button', { name: 'Continue' }).click();
      await page.getByRole('radio').first().check();
      await page.getByRole('textbox').fill('The receipt says 9.10');
    },
    'The receipt says 9.10',
  ],
  [
    'an address in a drawer',
    '#profile',
    async (page) => {
      await page.getByRole('button', { name: 'Change addresses' }).click();
      await page.getByLabel(/^Address/).first().fill('9 Marlborough Street');
    },
    '9 Marlborough Street',
  ],
  [
    'the amount of a transfer',
    '#transfers/schedule',
    (page) => page.getByRole('textbox', { name: /^Amount/ }).fill('12.34'),
    '$12.34',
  ],
])('%s survives the browser’s back button pressed by mistake', async (_title, at, type, typed) => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  await page.getByText('$4,218.37').first().waitFor();
  // Moving on by hash from the overview leaves an entry inside the bank behind this page. Opened
  // directly, it would have nothing of the bank to go back to.
  await page.evaluate((hash) => location.assign(hash), at);
  await type(page);
  await page.evaluate(() => history.back());
  await page.getByRole('button', { name: 'Stay here' }).click();
  // The rows fill different fields, so all text boxes are read and the expected value has to be
  // among them. Inputs and text areas both have a `value`, which is all that the cast is used for.
  await expect.poll(() => page.getByRole('textbox').evaluateAll((all) => all.map((one) => (one as HTMLInputElement).value))).toContain(typed);
});

test('the browser’s back button leads from the review of a payment to its form, and nothing is lost', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  await page.evaluate(() => location.assign('#money-movement/multiple'));
  await page.getByRole('button', { name: /^pay beacon mobile/i }).click();
  const next = page.locator('.transfer-drawer').getByRole('button', { name: 'Next', exact: true });
  await next.click();
  await page.getByLabel('Note to yourself').fill('for March');
  await page.goBack();
  // The note belongs to the step after “Next”, so it has to outlive that step: back to the form,
  // “Next” again, and “for March” must still be in its field.
  await next.click();
  await expect.poll(() => page.getByLabel('Note to yourself').inputValue()).toBe('for March');
});

test('a form that is slow to arrive opens once, however often it is asked for', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview', device: 'phone' });
  let arrive!: () => void;
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  // Keeps the drawer’s code on the way until `arrive()` is called. The promise stays resolved from
  // then on, so a later request for it would pass at once.
  await page.route(/\/DrawerStack-/, async (route) => {
    await arrival;
    await route.continue();
  });
  const pay = page.getByRole('button', { name: /^Pay/ }).first();
  await pay.click();
  await page.locator('.drawer-cover').waitFor();
  // Longer than a double press takes.
  await page.waitForTimeout(1100);
  // A click would wait until nothing lies over the button. `press` focuses it and sends the key
  // regardless, so the second request is made while the first is still pending.
  await pay.press('Enter');
  arrive();
  await page.getByRole('dialog').getByRole('button', { name: 'Next', exact: true }).waitFor();
  expect(await page.getByRole('dialog').count()).toBe(1);
});

test('on a phone, going back closes what is open before it leaves the page, on the first page of a visit, too', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview' });
  // Opens something by its button, goes back, and expects it closed with the address unchanged.
  // `inside` names a button that shows only while it is open. The address is read anew at each
  // call, since the helper serves on two pages.
  const openAndGoBack = async (opener: string, inside: string) => {
    const at = page.url();
    await page.getByRole('button', { name: opener }).first().click();
    const button = page.getByRole('button', { name: inside, exact: true });
    await button.waitFor();
    await page.goBack();
    await button.waitFor({ state: 'hidden' });
    expect(page.url()).toBe(at);
  };
  await page.getByText('$4,218.37').first().waitFor();
  await openAndGoBack('Menu', 'Sign out');
  await openAndGoBack('Pay', 'Next');
  await page.getByText('Everyday', { exact: true }).click();
  await page.getByText('O\'Brien & Sons Hardware').first().waitFor();
  await openAndGoBack('Menu', 'Sign out');
  await openAndGoBack('Filters', 'Show results');
  // What was opened and closed above may leave no entries behind: one step back leads from the
  // account to the overview, and the next one out of the bank.
  await page.goBack();
  await page.waitForURL(/#accounts\/overview$/);
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('what could not be read is told once, beside the way back, and stays behind on its page', async () => {
  const { page, bank } = await open({ as: 'customer', at: '/_control/session', device: 'phone', expectErrors: [/500/] });
  // Both failures have to be in place before the account page asks for its data, so that page is
  // opened only after them.
  await bank.answerNext({ method: 'GET', path: '/v4/accounts/1001/transactions', status: 500 });
  await bank.answerNext({ method: 'GET', path: '/v3/categories', status: 500, body: { message: 'No categories today' } });
  await page.goto('/#accounts/1001');
  await page.getByText('We couldn’t load your transactions').waitFor();
  await page.getByText('No categories today').waitFor();
  // Two readings have failed, yet one container has to hold what is told about them. After the way
  // back there must be none.
  expect(await page.locator('.toaster-container').count()).toBe(1);
  await page.locator('.page-header-back-btn').click();
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
  expect(await page.locator('.toaster-container').count()).toBe(0);
});

test('an idle session warns, stays alive on request, and ends', async () => {
  const { page, bank } = await open({ ...overview, at: '/_control/session' });
  // The clocks have just been set back: the hour comes for the second time.
  await page.clock.install({ time: '2026-11-01T06:05:00Z' });
  // Loaded only now that the clock is installed, so that the application sets its timers on that
  // clock and not on the real one.
  await page.goto('/#accounts/overview');
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();

  const warning = page.getByRole('dialog', { name: 'Are you still there?' });
  // The times are minutes and seconds. At 12:30 there is no warning, at 13:30 there is one, so it
  // has to begin between the two.
  await page.clock.runFor('12:30');
  expect(await warning.count()).toBe(0);
  await page.clock.runFor('01:00');
  await warning.getByText(/sign you out in 1 min/).waitFor();
  await warning.getByRole('button', { name: 'Stay signed in' }).click();
  await expect.poll(async () => (await bank.requests('POST', '/v3/login/ping')).length).toBe(1);
  await warning.waitFor({ state: 'hidden' });

  // The count starts again with “Stay signed in”. Had it run on from the beginning, 28 minutes
  // would have passed by the end of this step, and the session would be over instead of showing
  // the warning.
  await page.clock.runFor('14:30');
  await warning.waitFor();
  // Listens only from here, with the warning open. A logout sent within the 14:30 before would be
  // missed, and the test would fail for want of another. The 2:00 that follow bring the idle time
  // to 16:30.
  const left = page.waitForRequest((request) => request.url().includes('/v3/auth/logout'));
  await page.clock.runFor('02:00');
  expect(new URL((await left).url()).searchParams.get('reason')).toBe('session-expired');
  await page.waitForURL('**/#pre-auth/login*');
});

test('of two idle windows, both say why they were signed out', { timeout: 60_000 }, async () => {
  const { page } = await open({ ...overview, at: '/_control/session' });
  // The second page comes from the same browser context, so the two share cookies and local
  // storage like windows of one browser.
  const windows = [page, await page.context().newPage()];
  const begun = Date.now();
  for (const each of windows) {
    await each.clock.install({ time: begun });
    await each.goto('/#accounts/overview');
    await each.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
  }
  for (const each of windows) {
    // From here on the clocks stand, but for what they are told.
    await each.clock.pauseAt(begun + 600_000);
    // The last sign of life in each window, given while time stands still: the 15:01 run below are
    // idle from their first second.
    await each.keyboard.press('Shift');
  }
  // The time is run for both windows before either is looked at. The reason has to stand in each
  // of them, whichever was the first to sign out.
  for (const each of windows) await each.clock.runFor('15:01');
  for (const each of windows) await each.clock.resume();
  for (const each of windows) {
    await each.bringToFront();
    await each.getByText('You were signed out because there was no activity.').waitFor();
  }
});

test('whoever asks for a page while signed out gets it after signing in', async () => {
  // Without `as` the test starts signed out and goes through the form. The year is a part of what
  // has to survive that.
  const { page } = await open({ at: '#accounts/documents?year=2026' });
  await page.getByLabel('User name').fill('customer');
  await page.getByLabel('Password').fill('demo');
  await page.getByLabel('Password').press('Enter');
  await page.waitForURL('**/#accounts/documents?year=2026');
});

test('an account opened while the profile is being switched gives way to the accounts of the new one', async () => {
  const { page, bank } = await open({ ...overview, as: 'business' });
  await page.getByRole('button', { name: 'Rosalind Achterberg' }).click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  // Held from just before the confirmation, so that the switch stays under way until
  // `answerNow()`, and the account below is opened in between.
  await bank.answerNext({ method: 'PUT', path: '/v3/auth/session/profile', held: true });
  await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  await page.evaluate(() => void (window.location.hash = 'accounts/1001'));
  await bank.answerNow();
  await page.getByRole('link', { name: /Payroll/ }).waitFor();
  // The new profile’s accounts are on the page by now. The address has to have given up
  // accounts/1001 as well.
  expect(page.url()).toMatch(/#accounts\/overview$/);
});

test('switching to the business profile changes navigation, permissions and accounts without a reload', async () => {
  const { page, bank } = await open({ ...overview, as: 'business' });
  const navigation = page.getByRole('navigation').first();
  await navigation.getByRole('link', { name: 'Accounts' }).waitFor();
  // A mark on `window` lives as long as its document. A reload would wipe it out, so finding it at
  // the end shows that there was none.
  await page.evaluate(() => Object.assign(window, { stayed: true }));
  expect(await navigation.getByRole('link', { name: 'Approvals' }).count()).toBe(0);
  // Skips the first link and keeps the text of the second as a sample of the old profile’s
  // accounts.
  const [, firstAccount] = await page.getByRole('main').getByRole('link').allTextContents();

  await page.getByRole('button', { name: 'Rosalind Achterberg' }).click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  await navigation.getByRole('link', { name: 'Approvals' }).waitFor();
  // Polled, because the navigation may change before the accounts do.
  await expect.poll(() => page.getByRole('main').getByRole('link').allTextContents()).not.toContain(firstAccount);
  expect(await page.evaluate(() => 'stayed' in window)).toBe(true);
  // Once for each profile, and both times the list of those to export.
  expect(await bank.requests('GET', '/v4/accounts')).toHaveLength(4);
});
