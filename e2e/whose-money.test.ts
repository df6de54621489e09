/*
 * Checks in a real browser whose accounts a window shows after sign-ins, sign-outs, ended sessions
 * and profile switches, often with two windows at once. Windows made with
 * `page.context().newPage()` share cookies and storage with the first, so what happens to the
 * session in one concerns the other. `bank` scripts the server: `answerNext` queues an answer,
 * `held` keeps it back until `answerNow`, and `requests` tells what has arrived. An answer has to
 * be queued before the step that sends its request, and a visible sign of the new state has to be
 * awaited before the next step.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { isQuiet, outsideUrl, useBrowser } from './support/browser';

const open = useBrowser();

/**
 * Spread first into a test's options, so that an `at` written after it wins, as `#accounts/1001`
 * does in the first test.
 */
const overview = { at: '#accounts/overview', device: 'desktop' } as const;
/** Only who has several profiles is named in the header. */
const rosalind = (page: Page) => page.getByRole('button', { name: 'Rosalind' });
/**
 * Doubles as the sign that somebody is signed in: tests wait for it before they act, and count it
 * to show that a window is in or out.
 */
const signOut = (page: Page) => page.getByRole('button', { name: 'Sign out' });
/**
 * Tests wait for this link as the sign that the business profile has come into view.
 */
const payroll = (page: Page) => page.getByRole('link', { name: /Payroll/ });

/**
 * Resolves only when the header names the customer, so callers can act on the signed-in page right
 * away. Filling waits for the form, which is why no caller has to await the sign-in page first.
 */
async function enterAsRosalind(page: Page) {
  await page.getByLabel('User name').fill('business');
  await page.getByLabel('Password').fill('demo');
  await page.getByLabel('Password').press('Enter');
  await rosalind(page).waitFor();
}

/**
 * Plays the part of unsaved work: its guard objects to every navigation. The object is built
 * inside the page because a function can't be handed over as an argument of `evaluate`.
 */
const guard = (page: Page) =>
  page.evaluate(() =>
    window.velto.addNavGuard!({ title: 'Leave?', text: 'Not saved.', preventNavigation: () => true }),
  );

test('a window left open makes way for whoever signs in elsewhere, unsaved work or not', async () => {
  const { page, bank } = await open({ ...overview, as: 'customer', at: '#accounts/1001' });
  await signOut(page).waitFor();
  await guard(page);
  await bank.signIn('business');
  // The newcomer fills in no form: the session begun by `bank.signIn` already holds for the whole
  // browser context, and so for the window left open, too.
  const newcomer = await page.context().newPage();
  await newcomer.goto('/#accounts/overview');
  await rosalind(newcomer).waitFor();
  await page.bringToFront();
  await rosalind(page).waitFor();
  // The former customer's account number must not stay in the address, or the next one would be
  // led to an account of somebody else.
  expect(page.url()).not.toContain('1001');
});

test('who signs out with unsaved work and stays keeps the session, here and in the other window', async () => {
  const { page, bank } = await open({ ...overview, as: 'customer' });
  await signOut(page).waitFor();
  const other = await page.context().newPage();
  await other.goto('/#accounts/overview');
  await signOut(other).waitFor();
  await guard(other);
  await page.bringToFront();
  await guard(page);

  await signOut(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Stay' }).click();
  // A request that should not come can't be awaited, so it gets 300 ms to turn up before the count
  // is taken.
  await page.waitForTimeout(300);
  expect(await bank.requests('GET', '/v3/auth/logout')).toHaveLength(0);
  expect(await signOut(other).count()).toBe(1);

  // With the answer held, the sign-out stays unfinished while the next customer signs in, which is
  // the overlap that this half of the test is about.
  await bank.answerNext({ method: 'GET', path: '/v3/auth/logout', held: true });
  await signOut(page).click();
  // `noWaitAfter` keeps the click from waiting for the navigation it sets off, so the test can go
  // on while the sign-out is unanswered.
  await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click({ noWaitAfter: true });
  // Whoever reloads the blank page meanwhile doesn't lead the next customer to what this one had open.
  await expect.poll(() => new URL(page.url()).hash).toBe('');
  // This window has a guard of its own, which must not keep the sign-in form from coming up here.
  await other.bringToFront();
  // The next customer needn't wait for the former one's sign-out, and stays when it is carried out at last.
  await enterAsRosalind(other);
  // The former customer's sign-out is answered only now, after the new session has begun; both
  // windows have to end up with the new customer.
  await bank.answerNow();
  await page.bringToFront();
  await rosalind(page).waitFor();
});

// A row without an address ends the session through a refused request whose body names another
// site to go to.
test.each([
  ['the address of the sign-out', '/veltorest/v3/auth/logout'],
  ['a refusal that leads to another site', undefined],
])('a session that ends by %s closes the accounts in the other window, too', async (_, address) => {
  const { page, bank } = await open({
    ...overview,
    as: 'business',
    // The accounts would find out by themselves that the session is over.
    before: (control) => control.setSetting('sync.retry.secs', 600),
    ignoreHTTPSErrors: true,
  });
  const other = await page.context().newPage();
  await other.goto('/#accounts/overview');
  await signOut(other).waitFor();
  await signOut(page).waitFor();
  await isQuiet(page);
  if (address) await other.goto(address);
  else {
    await bank.answerNext({ method: 'GET', path: '/v4/ended', status: 401, body: { redirect: `${outsideUrl}/ended` } });
    // Whatever else either window reads meanwhile must not be the one that is refused: the session ends last.
    await bank.answerNext({ method: 'GET', path: '/v3/auth/session', status: 401, held: true });
    // The timer lets `evaluate` return before the request leads the window away; a navigation in
    // the middle would destroy the context that the call still runs in.
    await other.evaluate(() => void setTimeout(() => void window.velto.lib!.axios!.get('/v4/ended').catch(() => {})));
    await other.getByRole('heading', { name: 'Another site' }).waitFor();
    // The session is ended at the server before the held refusal goes out, so that a window that
    // asks once more hears the same.
    await page.request.post('/_control/sign-out', { data: {} });
    await bank.answerNow();
  }
  // `page` is neither reloaded nor brought to the front before this: it has to reach the sign-in
  // by itself.
  await page.getByLabel('Password').waitFor();
});

test('a window whose session goes on keeps what was typed, also when the bank’s word for it gets lost or hangs', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#transfers/schedule', device: 'desktop', ignoreHTTPSErrors: true });
  const amount = page.getByRole('textbox', { name: 'Amount' });
  await amount.fill('12.34');
  const other = await page.context().newPage();
  await other.goto('/#accounts/overview');
  await signOut(other).waitFor();
  const countChecks = async () => (await bank.requests('GET', '/v3/auth/session')).length;
  const before = await countChecks();
  // Three checks of the session are expected: the first gets this 503, the second hangs, and the
  // third finds nothing queued and gets the bank's real answer. Hence `before + 3` below.
  await bank.answerNext({ method: 'GET', path: '/v3/auth/session', status: 503 });
  await bank.answerNext({ method: 'GET', path: '/v3/auth/session', held: true });
  await bank.answerNext({ method: 'GET', path: '/v4/ended', status: 401, body: { redirect: `${outsideUrl}/ended` } });
  await other.evaluate(() => void window.velto.lib!.axios!.get('/v4/ended').catch(() => {}));
  // The hanging answer is not released in this test, so the 20 seconds leave room for that check
  // to be given up and the third one sent.
  await expect.poll(countChecks, { timeout: 20_000 }).toBe(before + 3);
  await page.bringToFront();
  await amount.waitFor();
  expect(await amount.inputValue()).toContain('12.34');
});

test('a sign-out that the bank refuses is made good at the next start', async () => {
  const { page, bank } = await open({ ...overview, as: 'customer' });
  await signOut(page).waitFor();
  // Three refusals cover the click and the tries after it, up to the count of 3 below. The reload
  // then finds none left, and the sign-out goes through.
  await bank.answerNext({ method: 'GET', path: '/v3/auth/logout', status: 500, times: 3 });
  await signOut(page).click();
  await expect.poll(() => page.url()).not.toContain('#accounts');

  await page.goto('/#accounts/overview');
  await page.getByText(/couldn’t sign you out/).waitFor();
  // The sign-in page learns that a session is still open, and must not lead back into it.
  await expect.poll(async () => (await bank.requests('GET', '/v3/auth/logout')).length).toBe(3);
  // Gives the page time to slip back into the open session before the count shows that it hasn't.
  await page.waitForTimeout(300);
  expect(await signOut(page).count()).toBe(0);
  await page.reload();
  await page.getByLabel('Password').waitFor();
  // The note of the sign-out still owed has to be gone once it succeeded. Read as a property, a
  // missing key gives `undefined`, where `getItem` would give `null`.
  await expect.poll(() => page.evaluate(() => localStorage.veltoEndedSession)).toBeUndefined();
  expect(await page.getByText(/couldn’t sign you out/).count()).toBe(0);
  expect((await bank.requests('GET', '/v3/auth/session')).length).toBeGreaterThan(0);
});

// With `false` the bank answers the sign-out with a 500; with `true` the network is off, so the
// request doesn't reach it at all.
test.each([false, true])('a sign-out that the bank refused (or never got: %s) does not end the session that somebody begins elsewhere', async (isOffline) => {
  const { page, bank } = await open({ ...overview, as: 'customer' });
  await signOut(page).waitFor();
  if (!isOffline) await bank.answerNext({ method: 'GET', path: '/v3/auth/logout', status: 500 });
  await page.context().setOffline(isOffline);
  await signOut(page).click();
  await expect.poll(() => page.url()).not.toContain('#accounts');
  await bank.signIn('business');
  await page.context().setOffline(false);
  // An error page has its address, and loads it again.
  if (isOffline) await page.reload();
  await page.goto('/#accounts/overview');
  await rosalind(page).waitFor();
  // One start isn't enough: the owed sign-out must not be made good against the new session at the
  // following one, either.
  await page.reload();
  await rosalind(page).waitFor();
});

test('a profile that is not on offer gives way to the first that is', async () => {
  // Opens a control address instead of the application, so that the session can be read and its
  // altered copy queued before the application first asks for it.
  const { page, bank } = await open({ at: '/_control/session', as: 'business', device: 'desktop' });
  const session = await page.request.get('/veltorest/v3/auth/session').then((answer) => answer.json());
  await bank.answerNext({
    method: 'GET',
    path: '/v3/auth/session',
    body: { ...session, validProfileTypes: ['BUSINESS'], selectedProfileIndex: 0 },
  });
  await page.goto('/#accounts/overview');
  await payroll(page).waitFor();
  // The altered session selects index 0 but allows only `BUSINESS`, so the application has to move
  // to index 1. Comparing the whole list also shows that it asked for this just once.
  expect((await bank.requests('PUT', '/v3/auth/session/profile')).map(({ body }) => body)).toEqual([
    { selectedProfileIndex: 1 },
  ]);

  // With neither profiles nor types there is nothing to move to; the page must say so and still
  // let the customer sign out.
  await bank.answerNext({ method: 'GET', path: '/v3/auth/session', body: { ...session, validProfileTypes: [] , profiles: [] } });
  await page.reload();
  await page.getByRole('heading', { name: 'There is nothing to show for you yet' }).waitFor();
  await signOut(page).click();
  await page.getByLabel('Password').waitFor();
});

// The last column is the number of wrong answers queued. The first try has to use them all up, or
// "Try again" would meet another one instead of the bank's real answer.
test.each([
  ['/v3/startup/ui', '<h1>Welcome to our hotel</h1>', 2],
  ['/v3/startup/ui', {}, 2],
  ['/v3/auth/session', {}, 1],
])('an answer that is no bank’s (%s: %j) shows an error, and the next try works', async (path, body, times) => {
  const { page } = await open({
    ...overview,
    as: 'customer',
    // Queued in `before` because these requests belong to the application's start, which is over
    // by the time `open` returns.
    before: (bank) => bank.answerNext({ method: 'GET', path, body, times }),
  });
  await page.getByRole('heading', { name: 'Error during app initialization.' }).waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  await signOut(page).waitFor();
});

test('until the bank has answered a switch, nothing can be seen or pressed under the former name, in no window', async () => {
  const { page, bank } = await open({ ...overview, as: 'business' });
  const other = await page.context().newPage();
  await other.goto('/#transfers/schedule');
  const amount = other.getByRole('textbox', { name: 'Amount' });
  await amount.fill('12.34');
  // Starts a switch, checks that both windows hide their content while the answer is held, and
  // only then releases it. `answer` decides the outcome: a 400 refuses the switch, and `{}` lets
  // it succeed.
  const choose = async (path: string, answer: object) => {
    await bank.answerNext({ method: 'PUT', path, held: true, ...answer });
    await page.bringToFront();
    await rosalind(page).click();
    await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
    await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
    await expect.poll(() => page.getByRole('heading').first().isVisible()).toBe(false);
    await other.bringToFront();
    await expect.poll(() => amount.isVisible()).toBe(false);
    await bank.answerNow();
  };
  await choose('/v3/auth/session/profile', { status: 400, body: { message: 'Not now.' } });
  await amount.waitFor();
  // After a refusal the typed amount is still there, so the window may only have been covered in
  // the meantime, not loaded anew.
  expect(await amount.inputValue()).toContain('12.34');
  await choose('/v3/auth/session/profile', {});
  await payroll(other).waitFor();
  await page.bringToFront();
  await payroll(page).waitFor();
});

/** Its session is read in time, and told when another window has gone on. */
async function openLate(page: Page) {
  // The route is set before `goto`, so that it catches the first reading of the session. With
  // `times: 1` later readings pass and get the bank's current answer.
  const late = await page.context().newPage();
  let letGo!: () => void;
  const isRead = new Promise<void>((resolve) => {
    void late.route('**/v3/auth/session', async (route) => {
      // Fetched at once but delivered only after `letGo`, so what the window learns is as old as
      // this moment. `letGo` is set before `resolve()`, so callers can rely on it.
      const response = await route.fetch();
      const isLetGo = new Promise<void>((release) => (letGo = release));
      resolve();
      await isLetGo;
      await route.fulfill({ response });
    }, { times: 1 });
  });
  await late.goto('/#accounts/overview');
  await isRead;
  await page.bringToFront();
  return { late, letGo };
}

test('a window that was still opening during a switch shows the new profile’s money under its own name', async () => {
  const { page } = await open({ ...overview, as: 'business' });
  await rosalind(page).waitFor();
  const { late, letGo } = await openLate(page);
  await rosalind(page).click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  await payroll(page).waitFor();
  await late.bringToFront();
  // The answer let go here still describes the former profile, while the bank has already
  // switched; name and accounts must both be the new ones.
  letGo();
  await late.getByRole('button', { name: /Harbor & Pine/ }).waitFor();
  await payroll(late).waitFor();
});

test('a window that was still opening during a sign-out leaves the next customer’s page alone', async () => {
  const { page } = await open({ ...overview, as: 'customer' });
  await signOut(page).waitFor();
  const { late, letGo } = await openLate(page);
  await signOut(page).click();
  await enterAsRosalind(page);
  // Marks the page with an address that a restart or a redirect caused by the late window would
  // replace.
  await page.evaluate(() => void (location.hash = '#messages/new'));
  await late.bringToFront();
  letGo();
  // It may have begun anew before or after the next customer was signed in.
  await late.getByLabel('Password').or(rosalind(late)).waitFor();
  expect(page.url()).toContain('#messages/new');
});

test('what one company saves never lands in the next: a switch waits for it, in the other window, too', async () => {
  const { page, bank } = await open({ at: '#user-management', device: 'desktop', as: 'business', profile: 2 });
  // Asks the bank directly, so the answer is for the profile that its session has selected at that
  // moment. `company` is only a label in front, as in `Seaglass ACH FEDWIRE`.
  const requiredBy = async (company: string) => {
    const answer = await page.request.get('/veltorest/v3/approval/authorizations/consumer/config');
    const settings = (await answer.json()) as { approvalTypeName: string; required: boolean }[];
    return [company, ...settings.filter(({ required }) => required).map(({ approvalTypeName }) => approvalTypeName)].join(' ');
  };
  const other = await page.context().newPage();
  await other.goto('/#accounts/overview');
  const seaglass = other.getByRole('button', { name: /Seaglass/ });
  await seaglass.waitFor();

  await page.bringToFront();
  let send!: () => void;
  const isHeldBack = new Promise<void>((resolve) => {
    // Reading the settings passes; saving them stops here until `send` is called.
    void page.route('**/authorizations/consumer/config', async (route, request) => {
      if (request.method() === 'GET') return route.continue();
      resolve();
      // The promise's function runs in the same turn as `resolve()`, so `send` is set before the
      // test goes on after `isHeldBack`.
      await new Promise<void>((release) => (send = release));
      return route.continue();
    });
  });
  await page.getByText('What needs approval').click();
  await page.getByRole('switch', { name: 'Changes to users' }).click();
  await isHeldBack;

  await other.bringToFront();
  await seaglass.click();
  await other.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  await other.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  await expect.poll(() => other.getByRole('heading').first().isVisible()).toBe(false);
  // Neither has happened yet: the bank still has Seaglass selected, and its settings are without
  // the change that is held back.
  expect(await requiredBy('Seaglass')).toBe('Seaglass ACH FEDWIRE');
  send();
  await payroll(other).waitFor();
  expect(await requiredBy('Harbor & Pine')).toBe('Harbor & Pine BILL_PAY ACH USER_MANAGEMENT');
  // Goes back to the first company to see that the change landed there: `USER_MANAGEMENT` has
  // joined `ACH FEDWIRE`.
  await bank.signIn('business', 2);
  expect(await requiredBy('Seaglass')).toBe('Seaglass ACH FEDWIRE USER_MANAGEMENT');
});

test('a bank that keeps silent during a switch holds up nothing, and shows its profile once it has switched', async () => {
  const { page, bank } = await open({ ...overview, as: 'business' });
  await rosalind(page).click();
  await page.getByRole('menuitem', { name: 'Harbor & Pine Joinery LLC' }).click();
  await page.clock.install();
  await bank.answerNext({ method: 'PUT', path: '/v3/auth/session/profile', held: true });
  await page.getByRole('dialog', { name: 'Switch profile?' }).getByRole('button', { name: 'Switch' }).click();
  // The request has to be on its way before the clock jumps, since the test is about a bank that
  // was asked and keeps silent.
  await expect.poll(async () => (await bank.requests('PUT', '/v3/auth/session/profile')).length).toBe(1);
  await page.clock.fastForward(20_000);
  await page.getByRole('alert').getByText('We couldn’t switch the profile.').waitFor();
  expect(await payroll(page).count()).toBe(0);
  await bank.answerNow();
  await page.getByText('Your profile was switched after all.').waitFor();
  await payroll(page).waitFor();
});

test('inside the native app, an account open during a switch gives way to the new profile’s accounts', async () => {
  const { page } = await open({ as: 'business', at: '/native/#accounts/1001' });
  await page.getByRole('heading', { name: 'Everyday' }).waitFor();
  await page.evaluate(() => window.velto.sendMessage!(JSON.stringify({ type: 'selectProfile', index: 1 })));
  // The end of the pattern matters: the address must hold the overview alone, with nothing left of
  // account 1001.
  await page.waitForURL(/#accounts\/overview$/);
});

test('a partner’s frame gets the sign-in, and no address opens the application there', async () => {
  const { page } = await open({ as: 'customer', at: `${outsideUrl}/partner`, expectErrors: [/frame|parent/i] });
  const frame = page.frameLocator('#bank');
  await frame.getByLabel('Password').waitFor();
  await page.locator('#bank').evaluate((element: HTMLIFrameElement) => {
    element.src += '&mode=x';
  });
  // The first entry of `frames()` is the page itself, so index 1 is the partner's frame.
  await expect.poll(() => page.frames()[1]?.url()).toContain('mode=x');
  await page.waitForTimeout(500);
  expect(await frame.locator('body').innerText()).toBe('');
});
