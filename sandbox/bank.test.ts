// @vitest-environment node
import { request as secureRequest } from 'node:https';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Bank } from './bank';
import { startSandbox, visitBank } from './testClient';

/**
 * One bank serves all the tests, so those that change state open a visitor of their own.
 */
let bank: Bank;
beforeAll(async () => {
  bank = await startSandbox();
});
afterAll(() => bank.close());

/**
 * Resolves with the status alone and accepts a certificate that Node can't verify.
 */
const securely = (path: string) =>
  new Promise<number | undefined>((resolve, reject) => {
    secureRequest(bank.url.replace('http:', 'https:') + path, { rejectUnauthorized: false }, (answer) => {
      // Drains the unread body; otherwise the response would never end and would hold its socket.
      answer.resume();
      resolve(answer.statusCode);
    })
      .on('error', reject)
      .end();
  });

test('one port answers plain HTTP and TLS, also side by side', async () => {
  const plainly = async (path: string) => (await fetch(bank.url + path)).status;
  const path = '/veltorest/v3/startup/ui';
  // The four requests run at once, so TLS and plain connections overlap on the same port.
  expect(await Promise.all([plainly(path), securely(path), plainly(path), securely(path)])).toEqual([200, 200, 200, 200]);
});

test('two browser sessions do not disturb each other', async () => {
  const [one, other] = await Promise.all([visitBank(bank.url, 'customer'), visitBank(bank.url, 'business')]);
  const group = '/v4/users/profiles/preferences/groups/messages';
  await one.put(group, { folder: '"inbox"' });
  expect((await one.get(group)).body).toEqual({ folder: '"inbox"' });
  expect((await other.get(group)).body).toEqual({});
  // Only the second visitor's own GET is listed; if the worlds were shared, the first visitor's
  // PUT and GET would make it three.
  expect((await other.control('requests')).body).toHaveLength(1);
});

test('a session ends with the sign-out, and the next customer sees nothing of it', async () => {
  const visitor = await visitBank(bank.url);
  expect((await visitor.get('/v3/auth/session')).status).toBe(401);

  await visitor.control('sign-in', { customer: 'business' });
  // Moves the session off its default profile, so that the index of 0 after the next sign-in shows
  // a fresh start.
  await visitor.put('/v3/auth/session/profile', { selectedProfileIndex: 1 });
  const session = (await visitor.get('/v3/auth/session')).body;
  expect(session).toMatchObject({ selectedProfileIndex: 1, activeProfileType: 'BUSINESS' });

  const left = await visitor.get('/v3/auth/logout?reason=session-expired');
  // The test client has to leave redirects alone, or neither this status nor the location header
  // could be read.
  expect(left.status).toBe(302);
  // The message has to stand in the query, ahead of the hash that names the sign-in route.
  expect(left.headers.get('location')).toMatch(/^\/\?errorMessage=[^#]+#pre-auth\/login$/);
  expect((await visitor.get('/v3/auth/session')).status).toBe(401);

  await visitor.control('sign-in', { customer: 'customer' });
  const next = (await visitor.get('/v3/auth/session')).body;
  expect(next).toMatchObject({ selectedProfileIndex: 0, profiles: [{ loginId: 'customer' }] });
  // The same visitor signs in again, so a differing token shows that it belongs to the session and
  // not to the browser.
  expect(next.csrfToken).not.toBe(session.csrfToken);
});

test('a write without the token of its session changes nothing', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  const group = '/v4/users/profiles/preferences/groups/messages';
  expect((await visitor.put(group, { folder: '1' }, { 'x-velto-csrf': 'of an older session' })).status).toBe(403);
  // The 403 alone wouldn't show that the write was dropped; reading the group back does.
  expect((await visitor.get(group)).body).toEqual({});
});

test('what nobody answers is kept for the journey that asked for it', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  expect((await visitor.get('/v4/accounts/1001/horoscope')).status).toBe(404);
  expect((await visitor.control('unserved')).body).toEqual(['GET /v4/accounts/1001/horoscope']);
});

test('an answer that cannot be sent ends one request and not the bank', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  // A status of 99,999 is outside what Node will write, so the failure comes while sending, after
  // the answer was already made.
  await visitor.control('answers', { method: 'GET', path: '/v4/accounts', status: 99_999, body: {} });
  expect((await visitor.get('/v4/accounts')).status).toBe(500);
  // Every plain object inherits a "constructor", so a group of that name would come back filled if
  // the lookup followed the prototype.
  expect((await visitor.get('/v4/users/profiles/preferences/groups/constructor')).body).toEqual({});
  // 200,000 nested arrays strain any recursive step on the body; the test asks only for an error
  // status, not for a particular one.
  const deep = `${'['.repeat(200_000)}${']'.repeat(200_000)}`;
  const answer = await fetch(`${bank.url}/veltorest/v3/login/ping`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: deep,
  });
  expect(answer.status).toBeGreaterThanOrEqual(400);
  // Shows both that the bank still runs and that the queued answer was used up by its single
  // request.
  expect((await visitor.get('/v4/accounts')).status).toBe(200);
});

test('queued answers come as often as asked, then the real one again', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  // The method is given in lower case and the path as a pattern, so this also covers matching
  // "GET" and "groups/accounts".
  await visitor.control('answers', {
    method: 'get',
    path: '/v4/users/profiles/preferences/groups/:group',
    status: 503,
    body: { code: 'banking.system.maintenance' },
    times: 2,
  });
  const statuses = [];
  // The requests run one after another, because the order of the statuses is what is checked: two
  // queued ones, then the real one.
  for (let i = 0; i < 3; i++) statuses.push((await visitor.get('/v4/users/profiles/preferences/groups/accounts')).status);
  expect(statuses).toEqual([503, 503, 200]);

  // A delay without a status keeps the real answer and only holds it back; the bound of 50 leaves
  // ten milliseconds of slack.
  await visitor.control('answers', { method: 'POST', path: '/v3/login/ping', delay: 60 });
  const begin = performance.now();
  expect((await visitor.post('/v3/login/ping')).status).toBe(200);
  expect(performance.now() - begin).toBeGreaterThan(50);
});

test('the request list holds what the page sent, and nothing of the native app', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  await visitor.post('/v4/feature-tour/activity-records/create/7?page=1&page=2', { demoId: 'welcome' }, { 'x-velto-hash': '#' });
  // This call goes through the native prefix. toMatchObject compares array lengths, so a second
  // entry in the list would fail the test.
  await visitor.send('GET', '/native/api/v3/startup/ui');
  expect((await visitor.control('requests')).body).toMatchObject([
    {
      method: 'POST',
      path: '/v4/feature-tour/activity-records/create/7',
      query: { page: ['1', '2'] },
      headers: { 'x-velto-hash': '#' },
      body: { demoId: 'welcome' },
    },
  ]);
});

test('the clock, the settings and the theme of a world can be set, and reset', async () => {
  const visitor = await visitBank(bank.url, 'customer');
  await visitor.control('clock', { now: '2031-07-04T12:00:00-04:00' });
  await visitor.control('settings', { 'moneyMovement.enabled': false });
  // The clock runs on from the time it was set to, hence the pattern that allows up to ten seconds
  // and any milliseconds.
  expect((await visitor.get('/v3/auth/session')).body.serverTime).toMatch(/^2031-07-04T12:00:0\d\.\d{3}-04:00$/);
  expect((await visitor.get('/v3/startup/ui')).body.settings['moneyMovement.enabled']).toBe(false);
  const look = (await visitor.get('/v4/themes/WEB')).body;
  await visitor.control('theme', { theme: 'orchard' });
  expect((await visitor.get('/v4/themes/WEB')).body).not.toEqual(look);
  // A reset also ends the sign-in, which is why the last check expects 401 while theme and
  // settings are back at their defaults.
  await visitor.control('reset', {});
  expect((await visitor.get('/v4/themes/WEB')).body).toEqual(look);
  expect((await visitor.get('/v3/startup/ui')).body.settings['moneyMovement.enabled']).toBe(true);
  expect((await visitor.get('/v3/auth/session')).status).toBe(401);
});

test('no file outside the served folders can be read', async () => {
  const visitor = await visitBank(bank.url);
  // URL parsing resolves "%2e%2e" as a parent folder but leaves "..%2f" in the path, so the two
  // forms reach the file lookup differently.
  for (const path of ['/assets/%2e%2e/customers.ts', '/assets/..%2fcustomers.ts', '/native/%2e%2e%2fserver.ts', '/fonts/files/roboto/..%2fpackage.json']) {
    expect((await visitor.send('GET', path)).status, path).toBe(404);
  }
});

test('the second port lists the fields posted to it, as text', async () => {
  const answer = await fetch(`${bank.outsideUrl}/sso/cards`, {
    method: 'POST',
    body: new URLSearchParams({ SAMLResponse: '<b>token</b>' }),
  });
  const page = await answer.text();
  expect(page).toContain('SAMLResponse');
  // The posted markup has to come out escaped, not as an element of the page.
  expect(page).not.toContain('<b>token');
});
