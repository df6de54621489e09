/*
 * Follows the application from the first request to a usable page, and disturbs it on the way.
 * Routes of the page hold, delay or break off requests inside the browser, while `bank.answerNext`
 * decides what the bank itself replies. Several tests open a page first, then set up the
 * disturbance and load again, so that the start under test is the second one. What is held has to
 * be released by the test, or the page never gets any further.
 */
import { expect, test } from 'vitest';
import { isQuiet, signInBegun, useBrowser } from './support/browser';

const open = useBrowser();
const LIBRARY = 'node_modules/@fingerprintjs/fingerprintjs/dist/fp.esm.js';
/**
 * What may be asked for before the fingerprint is known. The first test takes every other request
 * for one of the customer’s, which has to carry the header.
 */
const startupPaths = /\/v3\/startup\/ui|\/v3\/extensions\/assets|\/v4\/themes\/WEB/;

test('the bank is asked before any code is there; what belongs to a customer waits for the fingerprint', async () => {
  const { page, bank } = await open();
  await signInBegun(page);
  const later = /assets\/(index|shell)-/;
  const held: (() => void)[] = [];
  // Each request that matches adds its own release to `held` and stays pending until that is
  // called.
  await page.route(later, (route) => new Promise<void>((resolve) => held.push(() => resolve(route.continue()))));
  // Marks where the reload begins: `slice(seen)` drops the requests of the first load.
  const seen = (await bank.requests()).length;
  const asked = async () => (await bank.requests()).slice(seen);
  // Returns as soon as the new document begins to arrive. The default waits for the load event,
  // which the scripts held here could put off for ever, as they are released only further down.
  await page.reload({ waitUntil: 'commit' });
  await expect.poll(async () => (await asked()).filter(({ path }) => startupPaths.test(path)).length).toBe(3);
  // Shows that the three readings went out while code was really being held. With nothing held,
  // the order would be unproven.
  expect(held).not.toHaveLength(0);
  // The bank's logo stands where the sign-in will have it.
  const logo = page.locator('#welcome img');
  // Measured before any held code has run, and compared below with the logo that the sign-in draws
  // for itself.
  const place = await logo.boundingBox();
  expect((await asked()).map(({ path }) => path)).not.toContain('/v3/auth/session');
  for (const release of held) release();
  await signInBegun(page);
  await logo.waitFor({ state: 'detached' });
  expect(await page.locator('.main-logo').boundingBox()).toEqual(place);
  // The page before the reload may have sent a last request of its own.
  const ofCustomer = (await asked()).filter(({ path }) => !startupPaths.test(path));
  expect(ofCustomer.map(({ path }) => path)).toContain('/v3/auth/session');
  for (const { headers } of ofCustomer) expect(headers['velto-device-fingerprint']).toMatch(/\w/);
});

test('the fingerprint taken bit by bit is the one that the library takes in one go', async () => {
  // Importing a script that is not the application’s own must not depend on the page’s content
  // security policy.
  const { page, bank } = await open({ bypassCSP: true });
  await signInBegun(page);
  await page.route('**/library.js', (route) => route.fulfill({ path: LIBRARY, contentType: 'text/javascript' }));
  // As a text, since the test runner would put a function of its own in the place of the import.
  const whole = await page.evaluate(`import('/library.js')
    .then(({ load }) => load({ monitoring: false }))
    .then((library) => library.get())
    .then(({ visitorId }) => visitorId)`);
  const [request] = await bank.requests('GET', '/v3/auth/challenge');
  expect(request!.headers['velto-device-fingerprint']).toBe(whole);
});

test.each(['**/v4/themes/WEB', '**/computeFingerprint-*.js'])('where %s gets lost on the way, the application asks again', async (address) => {
  const { page } = await open({ at: '/featuretour/' });
  let lost = 0;
  // `lost++` gives the old value: 0 breaks off the first request, 1 lets the second through, and
  // `lost` ends at 2. A third request would make it 3 and fail the test.
  await page.route(address, (route) => (lost++ ? route.continue() : route.abort('connectionreset')));
  await page.goto('/');
  await signInBegun(page);
  expect(lost).toBe(2);
});

test('who is signed in sees no sign-in form on the way to the accounts', async () => {
  const { page } = await open({ as: 'customer', device: 'desktop' });
  const accounts = page.getByRole('heading', { name: 'Accounts', level: 1 });
  await accounts.waitFor();
  // The empty function is there for the type checker. A promise runs its executor at once, so
  // `goOn` is the real release by the next line.
  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  const asked = page.waitForRequest('**/v3/auth/session');
  await page.route('**/v3/auth/session', (route) => held.then(() => route.continue()), { times: 1 });
  // A different query makes the browser load the document anew, which a different hash alone would
  // not.
  await page.goto('/?again');
  await asked;
  // Asked while the answer about the session is still held: this is when a form drawn too early
  // would show.
  expect(await page.getByLabel('User name').count()).toBe(0);
  goOn();
  await accounts.waitFor();
});

test('a reload stays signed in', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/overview', device: 'desktop' });
  await page.getByRole('main').waitFor();
  await page.reload();
  await page.getByRole('main').waitFor();
  expect(page.url()).toMatch(/#accounts\/overview$/);
});

test('letters that come late leave the page as it is, and show with the next one', async () => {
  const { page } = await open({ as: 'customer', at: '#accounts/1001' });
  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  await page.route('**/fonts/files/**', (route) => held.then(() => route.continue()));
  await page.reload();
  const name = page.getByRole('heading', { name: 'Everyday' });
  await name.waitFor();
  // The fonts are still held at this point, so the page has to stop waiting for them by itself.
  await page.waitForFunction(() => !document.querySelector('.awaits-letters'));
  // Measures the text and not the heading’s box. A block is as wide as its container whatever the
  // font, while the rectangle around its contents follows the letters.
  const widthOf = (element: Element) => {
    const range = document.createRange();
    range.selectNodeContents(element);
    return range.getBoundingClientRect().width;
  };
  const width = await name.evaluate(widthOf);
  goOn();
  await page.waitForFunction(() => document.fonts.check('bold 1em Roboto'));
  expect(await name.evaluate(widthOf)).toBe(width);

  await page.evaluate(() => location.assign('#accounts/1002'));
  await page.getByRole('heading', { name: 'Rent & Utilities' }).waitFor();
  await page.evaluate(() => location.assign('#accounts/1001'));
  // The locator looks the heading up at each call, so after the detour it measures the one now on
  // the page. A changed width shows that the late font is in use.
  await expect.poll(() => name.evaluate(widthOf)).not.toBe(width);
});

test('a start with late and lost answers leads to the same words as any other', async () => {
  const { page, bank } = await open({ as: 'customer', at: '#accounts/overview' });
  await page.getByRole('button', { name: 'Add an account' }).waitFor();
  await page.route('**/v3/startup/ui', async (route) => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  await bank.answerNext({ method: 'GET', path: '/v4/l10n/bundle/:name', status: 500 });
  await page.route('**/v3/mm/meta', (route) => route.abort('timedout'), { times: 1 });
  await page.reload();
  await page.getByRole('button', { name: 'Add an account' }).waitFor();
  // Finds message keys that stand where words should be: a lower-case beginning and at least three
  // parts joined by dots, such as “accounts.list.title”. The lookbehind keeps a match from
  // beginning inside a word or right after “@” or a dot. Without any match the result is null.
  const keys = async () => (await page.locator('body').innerText()).match(/(?<![\w@.])[a-z][\w-]*(\.[\w-]+){2,}/g);
  expect(await keys()).toBeNull();
  for (const [address, word] of [
    ['#accounts/1001', 'Export'],
    ['#money-movement/transfers/4', 'Cancel all'],
    ['#money-movement/payees', 'Northern Grid'],
  ] as const) {
    await page.evaluate((hash) => location.assign(hash), address);
    await page.getByRole('main').getByText(word).first().waitFor();
    await isQuiet(page);
    // The address stands on both sides only so that a failure names the page it happened on.
    expect([address, await keys()]).toEqual([address, null]);
  }
});

test('a start-up datum that cannot be had shows the error, and nothing half-drawn', async () => {
  const { page } = await open({
    // Two failing answers, so that a repeated request meets the error as well.
    before: (bank) => bank.answerNext({ method: 'GET', path: '/v3/startup/ui', status: 500, times: 2 }),
  });
  await page.getByRole('heading', { name: 'Error during app initialization.' }).waitFor();
  expect(await page.locator('#root').innerText()).toMatch(/^Error during app initialization\.\s+Try again$/);
});

test.each([
  ['/', 503],
  ['/native/', 404],
])('where the very first file gets lost at %s, the page says so by itself, and the next try works', async (at, status) => {
  const { page } = await open({ as: 'customer', at: '/featuretour/' });
  await page.route('**/assets/index-*.js', (route) => route.fulfill({ status }), { times: 1 });
  await page.goto(at);
  await page.getByRole('heading', { name: 'Error during app initialization.' }).waitFor();
  expect(await page.locator('body').innerText()).toMatch(/^Error during app initialization\.\s+Try again$/);
  // The first Tab has to land on “Try again”, since Enter alone must then bring the accounts.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
});

test('without a connection, “Try again” waits for it, and the bank stays', async () => {
  const { page } = await open({ as: 'customer', at: '/native/', expectErrors: [/dynamically imported/] });
  await page.getByRole('heading', { name: 'Accounts', level: 1 }).waitFor();
  // Presses once while offline and never again: the button has to stay disabled, and the return of
  // the connection has to set the pending try going. The 300 ms leave time for a try that does not
  // wait to show itself.
  const tryOffline = async (failure: string) => {
    const retry = page.getByRole('button', { name: 'Try again' });
    await page.getByRole('heading', { name: failure }).waitFor();
    await page.context().setOffline(true);
    await retry.click();
    await page.waitForTimeout(300);
    expect(await retry.isDisabled()).toBe(true);
    await page.context().setOffline(false);
  };
  // A page's code, and with the next try that of the start.
  for (const file of ['ProfilePage', 'index']) await page.route(`**/assets/${file}-*.js`, (route) => route.abort(), { times: 1 });
  await page.evaluate(() => location.assign('#profile'));
  await tryOffline('This page didn’t load');
  // The first retry meets the start file, which is broken off once, and so ends in this second
  // failure. By the next retry both routes are used up.
  await tryOffline('Error during app initialization.');
  await page.getByRole('heading', { name: 'My profile' }).waitFor();
});

test.each(['/', '/native/'])('a browser that is too old for the code reads so at %s', async (at) => {
  const { page } = await open();
  // Runs before the page’s own scripts at each later navigation, so the `goto` below starts in a
  // browser that lacks this method.
  await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'toSorted'));
  await page.goto(at);
  await page.getByText('This browser is too old for secure banking.').waitFor();
  // Code that arrives late could still add to the page, so the text is compared once the network
  // has fallen silent.
  await page.waitForLoadState('networkidle');
  expect(await page.locator('body').innerText()).toBe('This browser is too old for secure banking. Please update it, or use another one.');
});
