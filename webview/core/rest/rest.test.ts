/*
 * Tests the REST layer from the call down to the adapter, which a mock server replaces, so that
 * interceptors and serializing run as usual and nothing reaches the network. A test sets answer
 * and state, usually calls configureRestClient, sends something through httpClient or httpAdapter,
 * and then looks at sent, at the outcome or at the mocked ways of leaving the page. Client, velto
 * and state are shared by the tests, so they are set up before each one and cleared after it.
 * Addresses, date formatting, logout and the judgement whether a write may have been carried out
 * are tested here as well.
 */
import type { AxiosRequestConfig } from 'axios';
import { afterEach, beforeEach, describe, expect, it, type MockInstance, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { history } from '@/core/router/history';
import { buildUrl } from './buildUrl';
import { formatDisplayDateTime } from './dates';
import { formatApiUrl } from './formatApiUrl';
import { createApiClient, httpAdapter, type RequestAdapter } from './httpAdapter';
import { configureRestClient, httpClient } from './httpClient';
import { buildLogoutUrl, handleLogout } from './logout';
import { mayHaveActed } from './mayHaveActed';
import { queryStringCodec } from './queryString';
import { isSameOriginUrl } from './requestHeaders';

type Answer = { status?: number; data?: unknown };

/**
 * One entry for each request that got as far as the adapter, in the order of sending.
 */
let sent: { method?: string; url?: string; headers: Record<string, unknown>; query: string }[];
let answer: Answer;
let state: Record<string, unknown>;
let leave: MockInstance<Location['assign']>;

/** Plays the server: keeps what was sent, and answers with `answer`. */
const server = vi.fn(async (config: any) => {
  const { status = 200, data } = answer;
  // At the adapter the params are still an object. The client's own getUri writes them out with
  // the serializer of the request, so tests can compare the text of the query.
  const query = httpClient.getUri({ url: '/', params: config.params, paramsSerializer: config.paramsSerializer });
  sent.push({
    method: config.method,
    url: config.url,
    headers: config.headers.toJSON(),
    query: query.split('?')[1] ?? '',
  });
  const response = { status, data, config, headers: {}, statusText: '' };
  // A custom adapter has to reject by itself, since axios leaves the judging of the status to the
  // adapter. Config and response hang on the error because the failure handlers read both.
  if (status >= 400) throw Object.assign(new Error('refused'), { config, response });
  return response;
});

/**
 * The interceptors sit on the one shared client: those of an earlier test would otherwise run
 * again in the next.
 */
const clearInterceptors = () => {
  httpClient.interceptors.request.clear();
  httpClient.interceptors.response.clear();
};

beforeEach(() => {
  sent = [];
  answer = {};
  state = {};
  // A function is handed over rather than the object, because tests assign a new object to state
  // later on, one of them even while a request is under way.
  givenState(() => state);
  // A lost session without a usable redirect ends in this call, so the mock shows whether and why
  // the user was logged out.
  velto.handleLogout = vi.fn();
  httpClient.defaults.adapter = server;
  // Keeps the page where it is and records the address that it would have gone to.
  leave = vi.spyOn(window.location, 'assign').mockImplementation(() => {});
});

// What a test put on velto would change the next one: a base URL left behind, for instance,
// decides which requests count as the application's own.
afterEach(() => {
  clearInterceptors();
  delete velto.mobile;
  delete velto.store;
  delete velto.handleLogout;
  delete velto.ApiConfig;
  delete velto.loggingOut;
  window.location.hash = '';
});

describe('request headers', () => {
  const own = { 'X-Velto-Csrf': 'token', 'x-velto-sid': 'sid' };

  // Addresses are compared after they have been resolved. So "/veltorest/../other" becomes
  // "/other" and falls outside the root, and a host that merely begins with the bank's name is
  // another origin.
  it.each<[string, string, boolean]>([
    ['a path below the REST root', '/v4/accounts', true],
    ['the same address in full', 'https://bank.example/veltorest/v4/accounts', true],
    ['another path of the bank', 'https://bank.example/other', false],
    ['a way out of the REST root', 'https://bank.example/veltorest/../other', false],
    ['another host', 'https://insight.example/veltorest/v4/accounts', false],
    ['another host without a scheme', '//insight.example/veltorest', false],
    ['a host that only begins like the bank', 'https://bank.example.evil.example/veltorest/x', false],
  ])('the session goes with %s: %s', async (_, url, isOwn) => {
    configureRestClient('https://bank.example', { csrfToken: 'token', authToken: 'sid' });
    await httpClient.get(url);
    const { headers } = sent[0]!;
    // Both headers are set or left out together; the order here is that of the fields in own.
    expect([headers['X-Velto-Csrf'], headers['x-velto-sid']]).toEqual(
      isOwn ? Object.values(own) : [undefined, undefined],
    );
  });

  it('takes what the bank writes as null for absent, at every depth; lists and what goes back to the bank stay as they are', async () => {
    configureRestClient('');
    // Three things that stay: null as an item of a list, a text, and whatever stands under the
    // name "data", which isn't searched any deeper.
    const kept = { days: [null, 0], note: '', data: { opaque: null } };
    answer = { data: { accounts: [{ id: 1, nickname: null, links: { next: null } }], ...kept } };
    const { data } = await httpClient.get('/v4/accounts');
    // The strict comparison tells a field that is undefined from one that is missing. The field
    // has to be there, so that it replaces an older value when records are merged.
    expect(data).toStrictEqual({ accounts: [{ id: 1, nickname: undefined, links: { next: undefined } }], ...kept });
  });

  it('uses the newest token the bank has sent, and none from elsewhere', async () => {
    configureRestClient('https://bank.example', { csrfToken: 'first' });
    answer = { data: { csrfToken: 'second' } };
    await httpClient.get('/v4/accounts');
    // The request to the other host carries no token, and the token in its answer isn't stored, so
    // the third request still sends "second".
    answer = { data: { csrfToken: 'foreign' } };
    await httpClient.get('https://insight.example/v1');
    // An answer without a token leaves the stored one in place, as the fourth request shows.
    answer = { data: '' };
    await httpClient.get('/v4/accounts');
    await httpClient.get('/v4/accounts');
    expect(sent.map(({ headers }) => headers['X-Velto-Csrf'])).toEqual(['first', undefined, 'second', 'second']);
  });

  it('gives each write a name of its own, by which the bank knows what the browser repeats', async () => {
    configureRestClient('');
    for (const url of ['/v3/mm/transfers', '/v3/mm/transfers', 'https://insight.example/v1']) await httpClient.post(url);
    await httpClient.get('/v4/accounts');
    // The third write goes to another origin and the fourth request is a read; neither gets the
    // header. The first two are the same call made twice and still get different keys, since each
    // call counts as a write of its own.
    const [first, second, ...others] = sent.map(({ headers }) => headers['Idempotency-Key'] as string | undefined);
    // Sixteen random bytes, each written as two hexadecimal digits, give 32 characters.
    expect(first).toMatch(/^[0-9a-f]{32}$/);
    expect(second).toMatch(/^[0-9a-f]{32}$/);
    expect(second).not.toBe(first);
    expect(others).toEqual([undefined, undefined]);
  });

  // A browser sends the fingerprint and holds back the uuid, while the native app does the
  // opposite. A value that is missing sends no header at all.
  it.each<[string, object, string | undefined, Record<string, string>]>([
    ['a browser', { fingerprint: 'f', uuid: 'u' }, undefined, { 'velto-device-fingerprint': 'f' }],
    ['the native app', { fingerprint: 'f', uuid: 'u' }, 'android', { 'velto-device-uuid': 'u' }],
    ['the native app without a device id', {}, 'ios', {}],
  ])('tells the device in %s', async (_, device, mobile, expected) => {
    state = { device };
    velto.mobile = mobile;
    configureRestClient('');
    window.location.hash = '#accounts/overview';
    await httpClient.get('/v4/accounts');
    expect(sent[0]!.headers).toMatchObject({ ...expected, 'X-Velto-Hash': '#accounts/overview' });
    // The match above lets further headers pass, so the names are compared as well: a uuid sent by
    // a browser would fail here.
    expect(Object.keys(sent[0]!.headers).filter((name) => name.startsWith('velto-device'))).toEqual(
      Object.keys(expected),
    );
  });

  // The page's host is passed in, so that hosts other than the test's own can be tried. A page on
  // localhost or without a host counts each address as its own, while elsewhere the scheme and the
  // whole host have to match.
  it.each<[string, string, boolean]>([
    ['bank.example', '/v4/accounts', true],
    ['bank.example', 'https://bank.example', true],
    ['bank.example', '//bank.example/x', true],
    ['bank.example', 'https://bank.example.evil.example/x', false],
    ['bank.example', '//evil.example', false],
    ['localhost:4300', 'https://evil.example', true],
    ['', 'https://bank.example/x', true],
  ])('a page of "%s" shares its origin with %s: %s', (host, url, expected) => {
    expect(isSameOriginUrl(url, { protocol: 'https:', host })).toBe(expected);
  });
});

describe('refused requests', () => {
  // The fragment shows where the message goes: into the query, ahead of "#a".
  const elsewhere = 'https://bank.example/sign-in#a';
  type Outcome = { left?: string; loggedOut?: string; maintenance?: boolean };

  // Each row holds the answer, the settings of the request and what should follow. The fields app
  // and signedOut are for the test itself and are taken out before the rest goes to the client.
  it.each<[string, Answer, AxiosRequestConfig & { app?: boolean; signedOut?: boolean }, Outcome]>([
    [
      '401 with a redirect',
      { status: 401, data: { redirect: elsewhere, message: 'Too late' } },
      {},
      { left: 'https://bank.example/sign-in?errorMessage=Too%20late#a' },
    ],
    [
      '401 with a redirect in the app',
      { status: 401, data: { redirect: elsewhere, message: 'Too late' } },
      { app: true },
      { left: '/velto:returnToNativeLogin?errorMessage=Too late' },
    ],
    [
      '401 with a redirect that is a script',
      { status: 401, data: { redirect: 'javascript:alert(1)' } },
      {},
      { loggedOut: 'session-expired' },
    ],
    [
      '401 that leads to this very page',
      { status: 401, data: { redirect: 'PAGE' } },
      {},
      { loggedOut: 'session-expired' },
    ],
    [
      '401 that leads to another place within this page',
      { status: 401, data: { redirect: `${window.location.pathname}#pre-auth/login` } },
      {},
      { loggedOut: 'session-expired' },
    ],
    ['401 that leads to "/"', { status: 401, data: { redirect: '/' } }, {}, { loggedOut: 'session-expired' }],
    ['401 without a body', { status: 401 }, {}, { loggedOut: 'session-expired' }],
    ['401 while signed out', { status: 401 }, { signedOut: true }, {}],
    ['401 of a sign-in request', { status: 401, data: { redirect: elsewhere } }, { isAuthRequest: true }, {}],
    ['401 of another host', { status: 401, data: { redirect: elsewhere } }, { url: 'https://insight.example/v1' }, {}],
    ['412', { status: 412 }, {}, {}],
    [
      'maintenance in the app',
      { status: 503, data: { code: 'banking.system.maintenance' } },
      { app: true },
      { maintenance: true },
    ],
    ['maintenance in a browser', { status: 503, data: { code: 'banking.system.maintenance' } }, {}, {}],
    ['another 503 in the app', { status: 503, data: { code: 'busy' } }, { app: true }, {}],
  ])('%s', async (_, reply, { app, signedOut, ...config }, outcome) => {
    const page = window.location.href;
    // PAGE stands for the address of the test page, which the redirect has to equal exactly. The
    // copy also keeps the rows of the table unchanged.
    answer = JSON.parse(JSON.stringify(reply).replace('PAGE', page));
    // Signed in unless the row says otherwise, because a 401 without a usable redirect logs out
    // only a session that is authenticated.
    state = { session: { authenticated: !signedOut } };
    const maintenance = vi.fn();
    // Plays the native side of the app, so that a message about maintenance can be seen to arrive.
    vi.stubGlobal('Android', { maintenance });
    if (app) velto.mobile = 'android';
    configureRestClient('');

    // Whatever else happens, the caller must get the failure with its response.
    await expect(httpClient.request({ url: '/v4/accounts', ...config })).rejects.toMatchObject({
      response: { status: reply.status },
    });

    const left = leave.mock.calls[0]?.[0];
    const loggedOut = vi.mocked(velto.handleLogout!).mock.calls[0]?.[0];
    // The defaults stand for nothing happening, so a row names just its effects, and an unexpected
    // logout or redirect fails the test too.
    expect({ left, loggedOut, maintenance: maintenance.mock.calls.length > 0 }).toEqual({
      left: undefined,
      loggedOut: undefined,
      maintenance: false,
      ...outcome,
    });
  });
});

describe('addresses', () => {
  // Names come out sorted, a list repeats its name, null gives the bare name, and false and 0 are
  // kept as values. New parameters join a query that is there and stay ahead of the fragment: in
  // "/#login?y=1" the "y=1" belongs to the fragment, so "?a=0" goes before the "#".
  it.each<[string | undefined, Record<string, any>, string]>([
    ['', { a: 1 }, ''],
    [undefined, { a: 1 }, ''],
    ['/x', {}, '/x'],
    ['/x#top', { b: "o'neil & co", a: [1, 2], c: '', d: undefined, e: null }, '/x?a=1&a=2&b=o%27neil%20%26%20co&e#top'],
    ['/x?y=1', { a: false }, '/x?y=1&a=false'],
    ['/#login?y=1', { a: 0 }, '/?a=0#login?y=1'],
    ['http://bank.example/x', { a: 1 }, 'https://bank.example/x?a=1'],
  ])('buildUrl %s %j', (address, params, expected) => {
    expect(buildUrl(address, params)).toBe(expected);
  });

  // Reading forgives what strict decoding would throw on: the lone percent sign in "5%" stays as
  // it is, and a plus is read as a space. A name without "=" gives null.
  it.each([
    ['?a=1&a=2&b=o%27neil%20%26%20co&c=&d', { a: ['1', '2'], b: "o'neil & co", c: '', d: null }],
    ['', {}],
    ['rate=5%&x=a+b', { rate: '5%', x: 'a b' }],
  ])('the query "%s" is read back', (query, expected) => {
    expect(queryStringCodec.parse(query)).toEqual(expected);
  });

  it('formatApiUrl gives one address for every way of writing a path', () => {
    configureRestClient('https://bank.example');
    const warning = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const full = 'https://bank.example/veltorest/v3/accounts';
    for (const path of ['/v3/accounts', 'v3/accounts', '/veltorest/v3/accounts', full]) {
      expect(formatApiUrl(path, false)).toBe(full);
    }
    expect(warning).not.toHaveBeenCalled();
    // A path without a version ends up below /v3 as well, but with a warning on the console.
    expect(formatApiUrl('/accounts')).toBe(full);
    expect(warning).toHaveBeenCalledOnce();
  });

  // The reason and the message can be a click event when the function serves directly as a
  // listener, and anything of that kind is left out of the address. A configured address gets the
  // reason twice, in place of its marker and as a parameter.
  it.each<[string | undefined, unknown, unknown, string]>([
    [undefined, 'session-expired', undefined, '/veltorest/v3/auth/logout?reason=session-expired'],
    [undefined, undefined, 'See you', '/veltorest/v3/auth/logout?errorMessage=See%20you'],
    [undefined, { type: 'click' }, { type: 'click' }, '/veltorest/v3/auth/logout'],
    [
      'https://bank.example/bye?why=:veltoLogoutReason',
      'session-expired',
      '',
      'https://bank.example/bye?why=session-expired&reason=session-expired',
    ],
  ])('logout with %s, %j, %j', (configured, reason, message, expected) => {
    state = { systemSettings: { 'consumerAuthentication.logout.url': configured } };
    expect(buildLogoutUrl(reason, message)).toBe(expected);
  });
});

it('a browser logout forgets the session and leaves the page', () => {
  window.sessionStorage.setItem('draft', 'x');
  window.localStorage.setItem('veltoWebToken', 'x');
  // Called without velto.mobile, which makes this the logout of a browser. The reason is kept in
  // velto.loggingOut, where other code can see that a logout is under way.
  handleLogout('session-expired');
  expect([window.sessionStorage.length, window.localStorage.getItem('veltoWebToken'), velto.loggingOut]).toEqual([
    0,
    null,
    'session-expired',
  ]);
  expect(leave).toHaveBeenCalledWith('/veltorest/v3/auth/logout?reason=session-expired');
  // Whoever reloads it meanwhile begins with its address.
  history.push('/accounts/7');
  // The push must not show in the address once the logout has begun.
  expect(window.location.hash).toBe('');
});

it('a service class sends method, path, query, body and options', async () => {
  class ThingsApi {
    constructor(private readonly adapter: RequestAdapter) {}
    /**
     * An arrow function as a field keeps its this, so it can be handed on without the object.
     */
    change = () =>
      this.adapter.request({
        method: 'PUT',
        url: '/v4/things/7',
        queryParams: { b: [1, 2], a: 'x y' },
        data: { name: 'n' },
        options: { headers: { extra: 'e' } },
      });
  }
  configureRestClient('');
  await createApiClient(ThingsApi).change();
  // The method arrives in lower case, as axios writes it, and the query is sorted by name although
  // b was given first.
  expect(sent[0]).toMatchObject({
    method: 'put',
    url: '/v4/things/7',
    query: 'a=x%20y&b=1&b=2',
    headers: { extra: 'e' },
  });
  // The body has already been turned into JSON when it reaches the adapter, hence the comparison
  // with a text.
  expect(server.mock.lastCall![0].data).toBe('{"name":"n"}');
});

// Only a reading is bound to its profile: asked in 0 and answered in 1, it fails. Going from no
// profile to the first one doesn't count as a switch.
it.each([
  ['GET', 0, 1, false],
  ['GET', undefined, 0, true],
  // What has been carried out is told, whoever is in use by now.
  ['PUT', 0, 1, true],
])('a %s for profile %s that is answered in profile %s arrives: %s', async (method, asked, now, isTaken) => {
  state = { user: { activeProfileId: asked } };
  // The usual server is fetched beforehand, so that the one-time replacement can pass the request
  // on to it.
  const answer = server.getMockImplementation()!;
  server.mockImplementationOnce((config) => {
    // Changes the profile between sending and answering, after the reading has noted which one it
    // started in.
    state = { user: { activeProfileId: now } };
    return answer(config);
  });
  const payee = httpAdapter.request({ method, url: '/v3/mm/endpoints/7' });
  // Turns both outcomes into a boolean, so that a rejection can be compared with the table.
  expect(await payee.then(() => true, () => false)).toBe(isTaken);
});

// The first two rows name the same moment, since 10:30 at five hours behind UTC is 15:30 UTC. Text
// that isn't such a moment comes back unchanged, even when it looks like a date.
it.each([
  ['2024-03-05T15:30:00.000Z', true],
  ['2024-03-05T10:30:00.000-0500', true],
  ['03/05/2024 03:30 PM', false],
  ['02/30/2024 03:30 PM', false],
  ['soon', false],
  ['', false],
])('shows the date-time "%s"', (text, isMoment) => {
  // The expected text is worked out in the time zone of the machine that runs the test, as the
  // display uses local time.
  const local = new Date('2024-03-05T15:30:00Z');
  // On the twelve-hour clock 15 becomes 3 and is padded to "03", while 0 and 12 both leave no
  // remainder and are shown as 12.
  const hour = String(local.getHours() % 12 || 12).padStart(2, '0');
  const expected = `03/0${local.getDate()}/2024 ${hour}:30 ${local.getHours() < 12 ? 'AM' : 'PM'}`;
  expect(formatDisplayDateTime(text)).toBe(isMoment ? expected : text);
});

// What matters is whether the bank itself replied. No response, or a 504 from a gateway, leaves
// the outcome open, but a 400 or a 500 settles it. An error that isn't from axios means that
// nothing was sent.
it.each([
  ['no answer at all', { isAxiosError: true }, true],
  ['a gateway that gave up', { isAxiosError: true, response: { status: 504 } }, true],
  ['a refusal', { isAxiosError: true, response: { status: 400 } }, false],
  ['a fault of the bank, which answered', { isAxiosError: true, response: { status: 500 } }, false],
  ['a fault in the page, before anything was sent', new TypeError('x'), false],
])('%s: the bank may have acted is %j → %j', (_name, failure, expected) => {
  expect(mayHaveActed(failure)).toBe(expected);
});

// Only text that begins with a doctype or an html tag counts as a foreign page, so the harmless
// fragment "<p>" passes as an answer. The status is 200 in each row.
it.each<[string, string | object, boolean]>([
  ['post', '<!DOCTYPE html><title>Request blocked</title>', false],
  ['post', { id: 7 }, true],
  ['post', '<p>Kind regards</p>', true],
  ['get', '<html>Down for maintenance</html>', false],
])('%s answered with %o is an answer of the bank’s: %s', async (method, data, expected) => {
  configureRestClient('');
  answer = { data };
  // The failure is caught and kept as a value, so that one variable holds either outcome for the
  // checks below.
  const outcome = await httpClient.request({ method, url: '/v3/mm/transfers' }).catch((failure: unknown) => failure);
  expect(outcome instanceof Error).toBe(!expected);
  // The error for a foreign page carries no response, so after a post nobody knows what became of
  // it, whereas a get has changed nothing.
  expect(mayHaveActed(outcome)).toBe(!expected && method === 'post');
});
