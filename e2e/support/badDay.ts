/*
 * One bad day for every road. A road is a way through the application that ends in a press that sends something:
 *
 *   badDay(open, 'a split', { at: '#accounts/1001', fill: splitWithdrawal, send: 'Save', done: 'Your changes are saved.' });
 *
 * It is walked four times: each reading fails once; each sending fails, is refused, and is slow while the customer
 * presses again; the answer is lost after the bank has acted. Each time the customer needs a truthful message and a way
 * on, nothing typed may be lost and nothing may be sent twice. A fourth time the customer goes on to a transfer while the
 * bank is at work, and types there. Where money moves, add `movesMoney: true`: after a lost answer the customer must read
 * that it may have gone out, and who has gone elsewhere hears there what became of it. A wizard that sends at several
 * steps is several roads.
 */
import type { Locator, Page, Request } from 'playwright-core';
import { expect, test } from 'vitest';
import { actUnless, isQuiet, type useBrowser } from './browser';

interface Road {
  /** Where it begins: "#accounts/1001". */
  at: string;
  /** Who goes it; `customer` may do everything. */
  as?: string;
  profile?: number;
  device?: 'phone' | 'desktop';
  /** All steps before the press that sends. */
  fill?: (page: Page) => Promise<unknown>;
  /** The name of the button that sends, or the way to it. */
  send: string | ((page: Page) => Locator);
  /** What the customer reads when it is done, or the way to it. */
  done: string | ((page: Page) => Locator);
  movesMoney?: boolean;
  /** What the application sends for its own convenience, such as a choice to remember: it may get lost without a word. */
  aside?: RegExp;
}

type Fault = 'fails' | 'is refused' | 'is slow' | 'loses its answer';

const REASON = 'The bank’s computer says no today.';
const TECHNICAL = /<html|<h1|status code|Network Error|undefined|NaN|\[object /;
const ELSEWHERE = 'transfers/schedule';

/** What the application notes for the next time may fail unseen. */
const ASIDE = /\/preferences\/groups\/(paymentAccounts|messages)$/;

const isReading = (request: Request) => ['GET', 'HEAD'].includes(request.method());

const nameOf = (request: Request) => `${request.method()} ${new URL(request.url()).pathname.replace('/veltorest', '')}`;

const isAside = (request: Request, { aside }: Road) =>
  !isReading(request) && [ASIDE, aside].some((pattern) => pattern?.test(nameOf(request)));

const readMessages = async (page: Page) => {
  const texts = await page.locator('[role=alert], [role=alertdialog], [role=status]').allInnerTexts();
  return texts.map((text) => text.trim()).filter(Boolean);
};

/** Gives the way to read what was told since. */
async function listen(page: Page) {
  const before = await readMessages(page);
  return async () => (await readMessages(page)).filter((text) => !before.includes(text)).join('\n');
}

const buttonOf = (page: Page, { send }: Road) =>
  typeof send === 'string' ? page.getByRole('button', { name: send, exact: true }) : send(page);

const successOf = (page: Page, { done }: Road) => (typeof done === 'string' ? page.getByText(done) : done(page)).first();

/** Goes on to a transfer while the answer is awaited, and types there: what comes late may neither take it nor lead away. */
async function walkAway(page: Page, road: Road) {
  await isQuiet(page);
  await road.fill?.(page);
  const told = await listen(page);
  let isSent = false;
  let release!: () => void;
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/veltorest/**', async (route, request) => {
    if (isReading(request) || isAside(request, road)) return route.continue();
    isSent = true;
    const response = await route.fetch();
    await isReleased;
    return route.fulfill({ response });
  });
  await buttonOf(page, road).click();
  await expect.poll(() => isSent).toBe(true);

  const amount = page.getByRole('textbox', { name: 'Amount' }).first();
  const leave = page.getByRole('button', { name: /^(Leave|Discard)/ });
  // The road may have begun there: then it is another transfer.
  for (const address of ['accounts/overview', ELSEWHERE]) {
    await page.evaluate((hash) => void (window.location.hash = hash), address);
    const hasArrived = () => new URL(page.url()).hash === `#${address}`;
    await expect.poll(async () => hasArrived() || (await leave.isVisible())).toBe(true);
    if (await leave.isVisible()) await leave.click();
    await expect.poll(hasArrived).toBe(true);
  }
  await amount.fill('12.34');
  const isTold = async () => (await told()) !== '' || (await successOf(page, road).isVisible());
  release();
  if (road.movesMoney) await expect.poll(isTold, { message: 'nobody says what became of it' }).toBe(true);
  await isQuiet(page);

  expect(new URL(page.url()).hash, 'led away').toBe(`#${ELSEWHERE}`);
  expect(await amount.inputValue(), 'typed elsewhere, and lost').toContain('12.34');
  expect(await page.locator('[role=dialog], [role=alertdialog]').count(), 'a dialog out of nothing').toBe(0);
  await page.evaluate(() => void (window.location.hash = 'accounts/overview'));
  await expect.poll(() => leave.isVisible(), { message: 'the question that guards what is typed is gone' }).toBe(true);
}

async function walk(page: Page, road: Road, readings: Fault[], sendings: Fault[]) {
  const { fill, movesMoney } = road;
  const button = buttonOf(page, road);
  const success = successOf(page, road);
  /** What each request has yet to meet. */
  const ahead = new Map<string, Fault[]>();
  const met: { name: string; fault: Fault; answer: () => void }[] = [];
  const sent: { what: string; hasArrived: boolean }[] = [];
  let isSending = false;

  await isQuiet(page);
  await page.route('**/veltorest/**', async (route, request) => {
    if (isAside(request, road)) return route.continue();
    const name = nameOf(request);
    const faults = isReading(request) ? readings : isSending ? sendings : [];
    if (!ahead.has(name)) ahead.set(name, [...faults]);
    const fault = ahead.get(name)!.shift();
    if (isSending && !isReading(request)) {
      sent.push({ what: `${name} ${request.postData() ?? ''}`, hasArrived: fault !== 'fails' && fault !== 'is refused' });
    }
    if (!fault) return route.continue();
    const isAwaited = new Promise<void>((answer) => {
      if (!isReading(request)) met.push({ name, fault, answer });
    });
    if (fault === 'fails') return route.fulfill({ status: 500, contentType: 'text/html', body: '<html><h1>Oops</h1></html>' });
    if (fault === 'is refused') return route.fulfill({ status: 400, json: { code: 'refused', message: REASON } });
    const response = await route.fetch();
    if (fault === 'loses its answer') return route.abort('connectionreset');
    await isAwaited;
    return route.fulfill({ response });
  });
  // Where a reading fails, the customer takes the offer to try again, and goes on.
  const tryAgain = page.getByRole('button', { name: /try again/i }).first();
  // One that a drawer covers waits until the customer is back there.
  const take = () => tryAgain.click({ timeout: 500 }).catch(() => undefined);
  await page.addLocatorHandler(tryAgain, take, { noWaitAfter: true });

  await fill?.(page);
  const told = await listen(page);

  isSending = true;
  for (let seen = 0, pressedAt = 0; ; ) {
    const isAnswered = async () => {
      // The page that follows may have failed to read its own.
      if (readings.length && (await tryAgain.isVisible())) await tryAgain.click({ timeout: 1000 }).catch(() => {});
      // Nor may the press have got to its sending: the customer reads so, and presses again.
      else if (readings.length && sent.length === pressedAt && (await told()) && (await button.isEnabled({ timeout: 100 }).catch(() => false))) {
        await button.click();
      }
      return met.length > seen || (await success.isVisible());
    };
    if (met.length === seen) {
      pressedAt = sent.length;
      // After a lost answer the page may find out by itself, and take the button away.
      await actUnless(success, () => button.click());
      await expect.poll(isAnswered, { message: 'neither sent nor done' }).toBe(true);
      if (met.length === seen) break;
    }
    const { name, fault, answer } = met[seen++]!;
    const title = `${name} ${fault}`;
    if (fault === 'is slow') {
      // By now the button may be disabled, or gone.
      for (let press = 0; press < 2; press++) await button.evaluateAll((found: HTMLElement[]) => found[0]?.click());
      answer();
      await expect.poll(isAnswered, { message: `${title}: no end` }).toBe(true);
      if (met.length === seen) break;
      continue;
    }
    // Where no money moves, the application may look for itself and show that all is done, at once or after its message.
    const mayBeDone = fault === 'loses its answer' && !movesMoney;
    if (mayBeDone) {
      const isSettled = async () => (await success.isVisible()) || (await told()) !== '';
      await expect.poll(isSettled, { message: `${title}: no end` }).toBe(true);
      if (await success.isVisible()) break;
    }
    const expected = fault === 'is refused' ? REASON : fault === 'loses its answer' && movesMoney ? 'may have' : '';
    const isTold = expect.poll(told, { message: `${title}: the customer needs a truthful message` });
    await (expected ? isTold.toContain(expected) : isTold.not.toBe(''));
    expect(await told(), `${title}: the message is for customers`).not.toMatch(TECHNICAL);
    const untrue = fault === 'loses its answer' ? /\b(was|were)n’t\b/ : /may have/;
    expect(await told(), `${title}: the message says more than anybody knows`).not.toMatch(untrue);
    const ofThisPress = sent.slice(pressedAt).map(({ what }) => what);
    expect(ofThisPress, `${title}: sent again without being asked`).toEqual([...new Set(ofThisPress)]);
    if (mayBeDone) {
      await isQuiet(page);
      if (await success.isVisible()) break;
      sent.length = 0;
      continue;
    }
    expect(await success.isVisible(), `${title}: shown as a success`).toBe(false);
    if (fault === 'loses its answer') return;
  }
  await success.waitFor();
  const arrived = sent.filter(({ hasArrived }) => hasArrived).map(({ what }) => what);
  expect(arrived, 'sent twice').toEqual([...new Set(arrived)]);
  expect(sent.map(({ what }) => what).filter((what) => !arrived.includes(what)), 'typed, and lost after a failure').toEqual([]);
  // After a lost answer the application may have seen for itself that all is done.
  if (!sendings.includes('loses its answer')) expect(arrived, 'this road sends nothing').not.toEqual([]);
}

export function badDay(open: ReturnType<typeof useBrowser>, name: string, road: Road): void {
  const begin = async () => {
    const { at, as = 'customer', profile, device } = road;
    return (await open({ at, as, profile, device })).page;
  };
  test.each<[string, Fault[], Fault[]]>([
    ['each reading fails once', ['fails'], []],
    ['sending fails, is refused, and is slow', [], ['fails', 'is refused', 'is slow']],
    ['the answer gets lost', [], ['loses its answer']],
  ])(`${name}, on a bad day: %s`, { timeout: 90_000 }, async (_title, readings, sendings) => {
    await walk(await begin(), road, readings, sendings);
  });
  test(`${name}, on a bad day: the customer goes elsewhere meanwhile`, { timeout: 60_000 }, async () => walkAway(await begin(), road));
}
