import { mkdirSync } from 'node:fs';
import { chromium, type Browser, type BrowserContext, type BrowserContextOptions, type Locator, type Page, type Request } from 'playwright-core';
import { afterEach, beforeEach, inject } from 'vitest';
import type { QueuedAnswer, SeenRequest as RecordedRequest } from '../../sandbox/controlState';

export const bankUrl = inject('bankUrl');
export const outsideUrl = inject('outsideUrl');

const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  deviceScaleFactor: 2,
  userAgent:
    'Mozilla/5.0 (Linux; Android 15; Pixel 9) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/156.0.0.0 Mobile Safari/537.36',
};

const DESKTOP: BrowserContextOptions = { viewport: { width: 1280, height: 900 } };

/**
 * Apple's browsers give the focus to the nearest element around a pressed button, or to none, and have no idle time.
 * What works so works in the others, too.
 */
function behaveLikeSafari() {
  Reflect.deleteProperty(window, 'requestIdleCallback');
  window.addEventListener('mousedown', (event) => {
    const pressed = (event.target as Element).closest('button, a, summary, [type="checkbox"], [type="radio"]');
    if (!pressed || event.defaultPrevented) return;
    event.preventDefault();
    const around = pressed.parentElement?.closest<HTMLElement>('[tabindex]');
    if (around) around.focus({ preventScroll: true });
    else (document.activeElement as HTMLElement | null)?.blur();
  });
}

interface OpenOptions extends BrowserContextOptions {
  device?: 'phone' | 'desktop';
  /** Signs in at once as this customer, without the sign-in screens. */
  as?: string;
  /** The place of the profile to begin with, for who has several. */
  profile?: number;
  /** Where to begin: "#accounts/overview", "/native/", a whole address. */
  at?: string;
  /** Acts on the bank before the first page opens. */
  before?: (bank: BankControl) => Promise<unknown>;
  /** Console errors that this journey provokes on purpose. */
  expectErrors?: RegExp[];
}

/** Journeys know what they sent. */
export type SeenRequest = Omit<RecordedRequest, 'body'> & { body: any };

/** What a journey may do to its own world of the stand-in bank. */
export interface BankControl {
  answerNext(answer: QueuedAnswer): Promise<void>;
  /** Lets go of all answers that are held or late. */
  answerNow(): Promise<void>;
  requests(method?: string, path?: string | RegExp): Promise<SeenRequest[]>;
  /** What the customer, or a colleague, does on another device: nothing tells this window. */
  writeElsewhere(method: string, path: string, data?: unknown): Promise<any>;
  signIn(customer: string, profile?: number): Promise<void>;
  setClock(now: string): Promise<void>;
  setSetting(key: string, value: unknown): Promise<void>;
}

export interface Visit {
  page: Page;
  bank: BankControl;
}

/** What each page has asked the bank and not yet heard, and when that last changed. */
const traffic = new WeakMap<Page, { open: Set<Request>; changedAt: number }>();

function watchTraffic(page: Page) {
  const seen = { open: new Set<Request>(), changedAt: Date.now() };
  traffic.set(page, seen);
  const note = (change: (request: Request) => unknown) => (request: Request) => {
    if (!request.url().startsWith(bankUrl)) return;
    change(request);
    seen.changedAt = Date.now();
  };
  const begin = note((request) => seen.open.add(request));
  const end = note((request) => seen.open.delete(request));
  page.on('request', begin).on('requestfinished', end).on('requestfailed', end);
}

const QUIET = 300;

/** The page stands, has heard all that it asked the bank, and has asked nothing more for a moment. */
export async function isQuiet(page: Page): Promise<void> {
  const seen = traffic.get(page)!;
  const since = Date.now();
  await page.getByRole('heading').first().waitFor({ timeout: 30_000 });
  while (seen.open.size || Date.now() < Math.max(since, seen.changedAt) + QUIET) await page.waitForTimeout(50);
}

/** Does something, unless what it is for shows by itself before. */
export const actUnless = (shown: Locator, act: () => Promise<unknown>) =>
  act().catch(async (error) => {
    if (!(await shown.isVisible())) throw error;
  });

/** Does something again until it has led there: on a bad day the first reading fails. */
export async function insist(shown: Locator, act: () => Promise<unknown>): Promise<void> {
  for (let tries = 0; tries < 3; tries++) {
    await actUnless(shown, act);
    await isQuiet(shown.page());
    if (await shown.isVisible()) return;
  }
  await shown.waitFor();
}

/** One serves all journeys of a worker, and ends with its process. */
let browser: Browser | undefined;
let problems: string[] = [];

/** Call once at the top of a journey file; returns the way to open a page in a fresh session. */
export function useBrowser() {
  const contexts: BrowserContext[] = [];

  beforeEach(async () => {
    // After a crash the next journey begins with a new one.
    if (browser?.isConnected()) return;
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      args: ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update', '--disable-sync'],
    });
  });

  afterEach(async () => {
    await Promise.all(
      contexts.splice(0).map(async (context) => {
        const unserved = (await (await context.request.get('/_control/unserved')).json()) as string[];
        problems.push(...unserved.map((request) => `The stand-in bank has no answer to ${request}`));
        await context.close();
      }),
    );
    const found = problems;
    problems = [];
    if (found.length) throw new Error(`The browser reported:\n${found.join('\n')}`);
  });

  return async function open(options: OpenOptions = {}): Promise<Visit> {
    const { device = 'phone', as, profile, at = '', before, expectErrors = [], ...contextOptions } = options;
    const context = await browser!.newContext({
      baseURL: bankUrl,
      ignoreHTTPSErrors: true,
      reducedMotion: 'reduce',
      locale: 'en-US',
      timezoneId: 'America/New_York',
      ...(device === 'phone' ? PHONE : DESKTOP),
      ...contextOptions,
    });
    contexts.push(context);
    context.setDefaultTimeout(15_000);
    await context.addInitScript(behaveLikeSafari);
    const expected = [/Failed to load resource/, ...expectErrors];
    context.on('console', (message) => {
      // What a partner's framed page does wrong is the frame's to stop, and the browser reports that it did.
      if (message.location().url === 'about:srcdoc') return;
      if (message.type() === 'error' && !expected.some((pattern) => pattern.test(message.text()))) {
        problems.push(`console: ${message.text()}`);
      }
    });
    context.on('weberror', (error) => {
      if (!expected.some((pattern) => pattern.test(error.error().message))) problems.push(`page: ${error.error().stack}`);
    });

    const control = async (path: string, data?: unknown) => {
      const response = await (data === undefined
        ? context.request.get(`/_control/${path}`)
        : context.request.post(`/_control/${path}`, { data }));
      if (!response.ok()) throw new Error(`/_control/${path}: ${response.status()} ${await response.text()}`);
      return response.json();
    };
    const bank: BankControl = {
      answerNext: (answer) => control('answers', answer),
      answerNow: () => control('answers/now', {}),
      requests: async (method, path) =>
        ((await control('requests')) as SeenRequest[]).filter(
          (request) =>
            (!method || request.method === method) &&
            (!path || (typeof path === 'string' ? request.path === path : path.test(request.path))),
        ),
      writeElsewhere: async (method, path, data) => {
        const { csrfToken } = await control('session');
        const response = await context.request.fetch(`/veltorest${path}`, { method, data, headers: { 'X-Velto-Csrf': csrfToken } });
        if (!response.ok()) throw new Error(`${method} ${path}: ${response.status()} ${await response.text()}`);
        return response.json().catch(() => undefined);
      },
      signIn: (customer, profile) => control('sign-in', { customer, profile }),
      setClock: (now) => control('clock', { now }),
      setSetting: (key, value) => control('settings', { [key]: value }),
    };

    if (as) {
      await bank.signIn(as, profile);
      // Who is signed in has been here before: a new browser would have to take its fingerprint first.
      await context.addInitScript(() => {
        // A window that is closed already has no storage.
        if (location.protocol.startsWith('http') && window.origin !== 'null' && localStorage) localStorage.veltoDeviceFingerprint ??= 'known';
      });
    }
    await before?.(bank);
    const page = await context.newPage();
    watchTraffic(page);
    await page.goto(at.startsWith('#') ? `/${at}` : at || '/');
    return { page, bank };
  };
}

/** The sign-in form shows while the page is still starting; from here on the bank has put its question. */
export async function signInBegun(page: Page): Promise<void> {
  await page.waitForFunction(() => performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/auth/challenge')));
}

/** For looking at a screen while working on it: e2e/results/<name>.png */
export async function picture(page: Page, name: string): Promise<void> {
  mkdirSync('e2e/results', { recursive: true });
  await page.screenshot({ path: `e2e/results/${name}.png`, fullPage: true });
}
