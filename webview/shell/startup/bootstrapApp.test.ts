/*
 * Runs the real start-up saga on the shared store and checks its actions, requests and resulting
 * state. A fake axios adapter answers from `answers` and rejects other addresses with a 401, so by
 * default the session request ends signed out. A reducer records the actions, and `start` waits
 * until one of them reports success or failure. In the native half a fake `window.Android`
 * replaces all requests but the one for the session.
 */
import type { InternalAxiosRequestConfig } from 'axios';
import dayjs from 'dayjs';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { appBootstrap } from '@/core/actions';
import { velto } from '@/core/global';
import { httpClient } from '@/core/rest';
import { registerReducers, runWorkers, store } from '@/core/store';
import { configureNotifications } from '@/ui-kit/notifications';
import { watchAppBootstrap } from './bootstrapApp';
import { setDateLocale } from './dateLocale';
import { askEarly } from './startupAnswers';

vi.mock('@/ui-kit/notifications', () => ({ configureNotifications: vi.fn(), notifySuccess: vi.fn() }));
/**
 * `vi.mock` factories are moved above the imports, so a variable they use has to be hoisted with
 * them.
 */
const computeFingerprint = vi.hoisted(() => vi.fn());
// Leaves a single feature, `canvas`, whose loading calls `computeFingerprint`. The hash is just
// the `visitorId` it resolved to, so a test that sets `print-1` finds exactly `print-1` as the
// fingerprint.
vi.mock('@fingerprintjs/fingerprintjs', () => ({
  sources: { canvas: () => {} },
  loadSources: () => computeFingerprint,
  hashComponents: ({ visitorId }: { visitorId: string }) => visitorId,
}));

const startupData = {
  settings: { 'system.successFailureMessages.successTimeout.secs': '5', 'fonts.service.url': 'https://fonts.test' },
  resources: { 'launchPage.index.title': 'Quorvan', 'alert.error.default': 'Sorry' },
  ipAddr: '10.0.0.7',
  states: [{ name: 'Ohio', abbreviation: 'OH' }],
};
const theme = { typography: { fontFamily: 'Roboto, SourceSansProRegular' }, palette: { primary: { main: '#123456' } } };

let actions: any[] = [];
let requests: string[] = [];
let answers: Record<string, unknown> = {};
let stylesheets: string[] = [];

const types = () => actions.map(({ type }) => type);
/**
 * The prefix fits both `APP_INITIALIZED` and `APP_INITIALIZATION_ERROR`. The first match counts,
 * so a test that starts twice must empty `actions` in between, or the second `start` returns at
 * once.
 */
const outcome = () => actions.find(({ type }) => type.startsWith('APP_INIT'));

/** Starts the application and waits for the end of the start-up. */
async function start() {
  store.dispatch(appBootstrap());
  await vi.waitFor(() => expect(outcome()).toBeDefined());
}

async function answerRequest(config: InternalAxiosRequestConfig) {
  const url = config.url!;
  requests.push(url);
  const data = answers[url];
  if (data) return { data, status: 200, statusText: '', headers: {}, config };
  // The error carries a response, which sets it apart from a lost connection.
  throw Object.assign(new Error(`no ${url}`), { config, response: { status: 401, data: {}, config } });
}

// Once for the whole file: `takeEvery` keeps listening, and a second watcher would run the
// start-up twice for one dispatch.
beforeAll(() => runWorkers([watchAppBootstrap]));

beforeEach(() => {
  computeFingerprint.mockResolvedValue({ visitorId: 'print-1' });
  actions = [];
  requests = [];
  stylesheets = [];
  answers = {
    '/v3/startup/ui': startupData,
    '/v3/extensions/assets?enabled=true': { extensions: [] },
    '/v4/themes/WEB': theme,
  };
  httpClient.defaults.adapter = answerRequest;
  // This reducer only records and never changes its state. Types beginning with `@@` are left out,
  // as Redux uses them for its own internal actions.
  registerReducers({
    log: (state = 0, action) => {
      if (!action.type.startsWith('@@')) actions.push(action);
      return state;
    },
  });
  // Bound before the spy takes its place, so that the mock can still reach the real method.
  // Stylesheet links are noted but not attached, and so nothing is loaded from the test address.
  const append = document.head.append.bind(document.head);
  vi.spyOn(document.head, 'append').mockImplementation((...nodes) => {
    const links = nodes.filter((node) => node instanceof HTMLLinkElement);
    stylesheets.push(...links.map(({ href }) => href));
    if (links.length === 0) append(...nodes);
  });
  vi.spyOn(console, 'debug').mockImplementation(() => {});
});

afterEach(() => {
  delete velto.mobile;
  delete window.Android;
});

describe('in a browser', () => {
  it('runs every step in its order and ends signed out', async () => {
    await start();
    // The filter drops the start-up, extension and theme actions, so this list says nothing about
    // their order.
    expect(types().filter((type) => !/^(STARTUP|EXTENSIONS|SET_THEME)/.test(type))).toEqual([
      'appBootstrap',
      'INIT_DEVICE',
      'session/setIpAddress',
      'l10n/addBundle',
      // Again, now with the fingerprint of a new browser.
      'INIT_DEVICE',
      'GET_SESSION',
      'SESSION_PENDING',
      'SESSION_REJECTED',
      'APP_INITIALIZED',
    ]);
    // The session comes last because it waits for the page set-up and the fingerprint, while the
    // first three requests need neither.
    expect(requests).toEqual([
      '/v4/themes/WEB',
      '/v3/startup/ui',
      '/v3/extensions/assets?enabled=true',
      '/v3/auth/session',
    ]);
    expect(store.getState()).toMatchObject({
      bootstrap: { status: 'COMPLETE' },
      device: { fingerprint: 'print-1' },
      states: startupData.states,
    });
  });

  it('sets up the page from texts, settings and theme', async () => {
    await start();
    expect(document.querySelector<HTMLMetaElement>('meta[name="theme-color"]')?.content).toBe('#123456');
    expect(document.title).toBe('Quorvan');
    // The success setting `'5'` is in seconds and becomes 5 * 1000 = 5000. No failure setting
    // exists in the data, so its default 0 stays 0.
    expect(configureNotifications).toHaveBeenLastCalledWith(
      expect.objectContaining({ defaultText: 'Sorry', defaultSuccessTimeout: 5000, defaultErrorTimeout: 0 }),
    );
    expect(stylesheets).toEqual([
      'https://fonts.test/css?family=Source+Sans+Pro&display=swap',
      'https://fonts.test/css?family=Roboto:300,400,700&display=swap',
    ]);
    expect(velto.formats?.date).toEqual({ api: 'YYYY-MM-DD', ui: 'MM/DD/YYYY' });
    expect(velto.lib?.reactDom?.createRoot).toBeInstanceOf(Function);
  });

  it('uses the answers that were asked for before the screens had arrived', async () => {
    runWorkers([askEarly]);
    await vi.waitFor(() => expect(requests).toHaveLength(3));
    await start();
    expect(outcome().type).toBe('APP_INITIALIZED');
    // Three early requests plus the session make four; had the start-up asked again, there would
    // be seven.
    expect(requests).toHaveLength(4);
  });

  it('sets up the sign-in before a new browser has its fingerprint, and asks about a customer after it', async () => {
    let resolve = (_print: { visitorId: string }) => {};
    // The promise stays open until the test calls `resolve`, which holds the saga at the
    // fingerprint step. The executor runs at once, so `resolve` is already the real one below.
    computeFingerprint.mockReturnValue(new Promise((done) => (resolve = done)));
    store.dispatch(appBootstrap());
    await vi.waitFor(() => expect(types()).toContain('l10n/addBundle'));
    expect(store.getState()).toMatchObject({ l10n: { ui: startupData.resources }, device: {} });
    // Still without the session request, although the texts are in the store.
    expect(requests).toHaveLength(3);
    resolve({ visitorId: 'print-2' });
    await vi.waitFor(() => expect(outcome()).toBeDefined());
    expect(requests[3]).toBe('/v3/auth/session');
    expect(store.getState().device).toEqual({ fingerprint: 'print-2' });
  });

  it('knows who comes back by the fingerprint of the last visit, and renews it for the next one', async () => {
    await start();
    // Without this, `outcome()` would still find the end of the first start.
    actions = [];
    computeFingerprint.mockResolvedValue({ visitorId: 'after an update' });
    // Only `setTimeout` is faked, the timer behind the renewal, so the test can reach its 10,000
    // ms without waiting.
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    try {
      await start();
      // This visit keeps the stored value; the renewed one goes to local storage only.
      expect(store.getState().device).toEqual({ fingerprint: 'print-1' });
      await vi.advanceTimersByTimeAsync(10_000);
    } finally {
      vi.useRealTimers();
    }
    // The timer merely begins the renewal, which then goes on asynchronously, hence the wait.
    await vi.waitFor(() => expect(Object.values(window.localStorage)).toContain('after an update'));
  });

  it('does not start without a fingerprint', async () => {
    const error = new Error('no canvas');
    computeFingerprint.mockRejectedValue(error);
    await start();
    expect(outcome()).toEqual({ type: 'APP_INITIALIZATION_ERROR', error });
    // The session is never asked for, because the error leaves the saga before that step.
    expect(requests).toHaveLength(3);
  });

  // The error is a pair of the address and its cause, so that a report can tell which request
  // failed.
  it.each(['/v3/startup/ui', '/v3/extensions/assets?enabled=true'])('fails with the address of %s', async (url) => {
    delete answers[url];
    await start();
    expect(outcome()).toEqual({ type: 'APP_INITIALIZATION_ERROR', error: [url, expect.any(Error)] });
    expect(requests).not.toContain('/v3/auth/session');
  });

  it('asks again for an answer that got lost once', async () => {
    let isLost = false;
    httpClient.defaults.adapter = async (config) => {
      if (isLost || config.url !== '/v4/themes/WEB') return answerRequest(config);
      isLost = true;
      // No `response` here, as when the connection breaks; only the first theme request meets
      // this.
      throw Object.assign(new Error('lost'), { config });
    };
    await start();
    expect(outcome()).toEqual({ type: 'APP_INITIALIZED' });
  });

  it('reports an early failure when the screens start', async () => {
    delete answers['/v4/themes/WEB'];
    runWorkers([askEarly]);
    // Lets the early requests go out first, so the failure is already under way before `start`
    // dispatches anything.
    await vi.waitFor(() => expect(requests).toHaveLength(3));
    await start();
    expect(outcome().error).toMatchObject({ message: 'no /v4/themes/WEB' });
    expect(store.getState().bootstrap).toMatchObject({ status: 'ERROR' });
  });
});

describe('inside the native app', () => {
  // The keys serve as the method names of the fake `window.Android`, the values as their answers.
  const native: Record<string, unknown> = {
    device: { uuid: 'd-1' },
    csrf: 'token-1',
    url: 'https://bank.test',
    startup: startupData,
    extensions: { extensions: [] },
    theme,
    getLocalization: { 'launchPage.index.title': 'Native' },
  };
  let calls: string[];
  let refused: string | undefined;

  beforeEach(() => {
    calls = [];
    refused = undefined;
    velto.mobile = 'android';
    // The native side gets JSON text with a `promiseId` and answers later through
    // `velto.resolvePromise`, whose third argument marks a refusal. A refusal carries plain text
    // instead of JSON.
    const answer = (type: string) => (text: string) => {
      calls.push(type);
      const data = type === refused ? `no ${type}` : JSON.stringify(native[type]);
      queueMicrotask(() => velto.resolvePromise!(JSON.parse(text).promiseId, data, type === refused));
    };
    window.Android = Object.fromEntries(Object.keys(native).map((type) => [type, answer(type)]));
  });

  it('takes everything but the session from the app', async () => {
    await start();
    expect(outcome().type).toBe('APP_INITIALIZED');
    expect(calls).toEqual(['device', 'csrf', 'url', 'startup', 'extensions', 'theme', 'getLocalization']);
    expect(requests).toEqual(['/v3/auth/session']);
    // The app names only the host; the REST path is added to it.
    expect(httpClient.defaults.baseURL).toBe('https://bank.test/veltorest');
    // The texts are those of `getLocalization`, not the `resources` of the start-up data, whose
    // title differs.
    expect(store.getState()).toMatchObject({ device: { uuid: 'd-1' }, l10n: { ui: native.getLocalization } });
  });

  it.each(['device', 'theme', 'getLocalization'])('fails when the app refuses %s', async (type) => {
    refused = type;
    await start();
    expect(outcome()).toEqual({ type: 'APP_INITIALIZATION_ERROR', error: `no ${type}` });
  });
});

// `LL` stands for `MMMM D, YYYY`. The first call sets these formats itself under the given locale
// name; the second takes the other branch, dayjs's built-in `en`, and both must agree.
it('long dates keep their US form in every language', () => {
  setDateLocale('es-MX');
  expect(dayjs('2024-03-05').format('LL')).toBe('March 5, 2024');
  setDateLocale('en');
  expect(dayjs('2024-03-05').format('LL')).toBe('March 5, 2024');
});
