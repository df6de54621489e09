/*
 * Checks how orders end and what is remembered of those without an answer. The first tests use one
 * copy of the module: they make an order with `useOrder`, pass it to `sendOrder` with a made-up
 * request, and look at the outcome. The later ones load the module afresh for each page, so that
 * pages share only what the browser stores, and leave a first order unanswered to see how the next
 * page deals with it. The signed-in user and the faked clock are set before each test, since notes
 * depend on both.
 */
import { renderHook } from '@testing-library/react';
import { createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto, type AppStore } from '@/core/global';
import { sendOrder, takeUnanswered, useOrder, type SendingConditions } from '.';

const place = 'your payments';
/**
 * A post without a response: the bank may have acted, so the order ends as 'unknown'. With the
 * response of `refusal` it is known that nothing happened.
 */
const lost = { isAxiosError: true, config: { method: 'post' } };
const refusal = { isAxiosError: true, config: { method: 'post' }, response: { status: 400 } };

const signIn = (loginId = 'maya', activeProfileId = 0) =>
  givenState(() => ({ user: { activeProfile: { loginId }, activeProfileId } }));

beforeEach(() => {
  // `setTimeout` stays real, because `sendOrder` itself waits for one after a switch of profile
  // and a test below waits 20 ms.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  signIn();
});
afterEach(() => void vi.useRealTimers());

/**
 * `now` is what the page holds at present, `reading` the number of the review; rerendering with
 * other props plays a change of either.
 */
const read = <Draft,>(draft: Draft) => renderHook(({ now, reading }) => useOrder(now, reading), { initialProps: { now: draft, reading: 1 } });

test('a review holds what was read, and another reading is another order', () => {
  const { result, rerender } = read({ payee: 'Ann' });
  const first = result.current;
  rerender({ now: { payee: 'Dan' }, reading: 1 });
  // The draft has changed to Dan, but the reading is still 1, so the customer has only read Ann
  // and only Ann can be sent.
  expect(result.current).toBe(first);
  expect(first.draft).toEqual({ payee: 'Ann' });
  rerender({ now: { payee: 'Dan' }, reading: 2 });
  expect(result.current.draft).toEqual({ payee: 'Dan' });
});

test.each<[string, () => Promise<unknown>, Partial<SendingConditions>, string, string]>([
  ['taken', async () => 7, {}, 'done', 'stopped'],
  ['refused', () => Promise.reject(refusal), {}, 'refused', 'refused'],
  ['not answered', () => Promise.reject(lost), {}, 'unknown', 'stopped'],
  ['without agreement', async () => 7, { agree: async () => false }, 'stopped', 'stopped'],
  ['with an agreement that failed', async () => 7, { agree: () => Promise.reject(lost) }, 'refused', 'refused'],
  ['given up at its code', async () => 7, { guard: async () => undefined }, 'stopped', 'stopped'],
])('an order that is %s', async (_title, request, conditions, first, second) => {
  const order = read({ amount: 5 }).result.current;
  expect(await sendOrder(order, request, { place, ...conditions })).toMatchObject({ end: first });
  // The same order again: once it is done or unknown it is spent and stops without a request,
  // while after a refusal or a stop it may be tried anew. An agreement that fails is a refusal
  // even with the error `lost`, as no request had gone out yet.
  expect(await sendOrder(order, request, { place, ...conditions })).toMatchObject({ end: second });
  // Also after a lost answer: the customer has just heard 'unknown' on this page, so no later one
  // needs to tell it.
  expect(takeUnanswered()).toEqual([]);
});

test('an order that was agreed to in another profile stays here', async () => {
  let activeProfileId = 0;
  givenState(() => ({ user: { activeProfileId } }));
  const request = vi.fn(async () => 7);
  // Switches the profile while the question is open and still agrees, as Boolean(1) is true. What
  // stops the order is therefore the switch and not the answer.
  const agree = async () => Boolean((activeProfileId = 1));
  expect(await sendOrder(read({ amount: 5 }).result.current, request, { place, agree })).toEqual({ end: 'stopped' });
  expect(request).not.toHaveBeenCalled();
});

test('one at a time on the whole page: the same press again does nothing, another order hears why it can’t go', async () => {
  let arrive!: () => void;
  // The first call is refused, as if a code were missing, and the second hangs until `arrive` is
  // called.
  const request = vi.fn(() => new Promise<void>((resolve) => (arrive = resolve))).mockRejectedValueOnce(refusal);
  const order = read({ amount: 5 }).result.current;
  const guard: SendingConditions['guard'] = async (send) => send().catch(() => send({ headers: { 'velto-otp-token': 'x' } }));
  const sending = sendOrder(order, request, { place, guard });
  // `arrive` exists in its final form only once the second call is made, so the test has to wait
  // for that.
  await vi.waitFor(() => expect(request).toHaveBeenCalledTimes(2));
  // The retry with a code belongs to the same sending, so the order is still held: it stops itself
  // and refuses any other.
  expect(await sendOrder(order, request, { place })).toEqual({ end: 'stopped' });
  expect(await sendOrder(read({ amount: 6 }).result.current, request, { place })).toMatchObject({ end: 'refused' });
  arrive();
  expect(await sending).toMatchObject({ end: 'done' });
  expect(request).toHaveBeenLastCalledWith({ amount: 5 }, { headers: { 'velto-otp-token': 'x' } });
});

test('an order that ends while the profile is switched, behind a cover, tells so once that is over', async () => {
  const covered = { user: { activeProfileId: 0, isSwitching: true } };
  // The store begins in the middle of a switch and leaves it at 'switched'. The changed profile
  // doesn't stop the order, since that is asked only after an `agree`.
  velto.store = createStore((state: object = covered, { type }) =>
    type === 'switched' ? { user: { activeProfileId: 1 } } : state,
  ) as unknown as AppStore;
  const told = vi.fn();
  const sending = sendOrder(read({ amount: 5 }).result.current, async () => 7, { place }).then(told);
  // Time enough for the answer to arrive, so it is the cover that holds the outcome back.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(told).not.toHaveBeenCalled();
  velto.store.dispatch({ type: 'switched' });
  await sending;
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ end: 'done' }));
});

const subject = 'Ann Lee, $12';

/** Another window, or the same after its page was closed. */
async function openPage() {
  // Without this the import would give the same module again, with its held, spent and asked
  // orders; now only the browser's storage links the pages.
  vi.resetModules();
  return import('.');
}

/** Sends the same from a page of its own; without an answer it stays on its way. */
const asking: Partial<SendingConditions> = { subject, agree: async () => true };

/**
 * Waits for the page to load, not for the order to end: `sending` comes back inside an object, so
 * the caller can await it or leave it open.
 */
async function send(answer: Promise<unknown> = new Promise(() => {}), conditions = asking) {
  const page = await openPage();
  const order = renderHook(() => page.useOrder({})).result.current;
  // `conditions` come last and can name another place. Each press sends the same order, as a
  // second click would.
  const press = () => page.sendOrder(order, () => answer, { place, ...conditions });
  return { ...page, press, sending: press() };
}

test('who closes the page before the answer reads it in the next one, and is asked before the same goes out again', async () => {
  await send();
  // No character may begin the login id or the payee's name, so neither can be read from the
  // storage. The + also demands that something was stored.
  expect(Object.values(window.localStorage).join()).toMatch(/^((?!maya|Ann).)+$/);
  const next = await openPage();
  expect([next.isUnanswered(subject), next.isUnanswered('Ann Lee, $13')]).toEqual([true, false]);
  // Another login, or another profile of the same one, neither learns of the order nor is asked
  // about it.
  for (const [loginId, profile] of [['sean', 0], ['maya', 1]] as const) {
    signIn(loginId, profile);
    expect([next.isUnanswered(subject), next.takeUnanswered()]).toEqual([false, []]);
  }
  signIn();
  // Within one page the place is told once.
  expect([next.takeUnanswered(), next.takeUnanswered()]).toEqual([[place], []]);
  // Closed at once, it has told nobody.
  expect((await openPage()).takeUnanswered()).toEqual([place]);
  vi.advanceTimersByTime(10_000);
  const later = await openPage();
  // Ten seconds on, the telling counts and isn't repeated, but the question about the same order
  // remains.
  expect([later.takeUnanswered(), later.isUnanswered(subject)]).toEqual([[], true]);
  // A day later the note no longer counts.
  vi.setSystemTime(Date.now() + 86_400_000);
  expect(later.isUnanswered(subject)).toBe(false);
});

test.each<[string, () => Promise<unknown>, boolean]>([
  ['taken', async () => 7, false],
  ['refused', () => Promise.reject(refusal), true],
  ['not answered either', () => Promise.reject(lost), true],
])('sent again and %s, it is still asked about: %s', async (_title, answer, isAsked) => {
  await send();
  const { sending, isUnanswered } = await send(answer());
  await sending;
  // Only an order that was taken settles the matter. A refusal of the second says nothing about
  // the first, which is still without an answer.
  expect(isUnanswered(subject)).toBe(isAsked);
});

test('where nobody asks about the same order, the first press of a later page tells of it', async () => {
  await send(undefined, { subject });
  // There is a subject but no `agree`, so `sendOrder` itself has to hold the first press back.
  const { sending, press } = await send(Promise.resolve(7), { subject });
  expect(await sending).toMatchObject({ end: 'refused' });
  // The press that was held back didn't spend the order, and the subject is now marked as asked,
  // so the same order goes out.
  expect(await press()).toMatchObject({ end: 'done' });
  // A third page has no such mark of its own and still sends at once: the success before it has
  // settled the subject.
  expect(await (await send(Promise.resolve(7), { subject })).sending).toMatchObject({ end: 'done' });
});

test('where nobody knows the same order, a window that was open before tells at the first press', async () => {
  await send();
  // Without a subject only the place is compared, and nothing is open for 'your cards'. This
  // success leaves the note about 'your payments' alone.
  const elsewhere = await send(Promise.resolve(7), { place: 'your cards' });
  expect(await elsewhere.sending).toMatchObject({ end: 'done' });
  const { sending, press } = await send(Promise.resolve(7), {});
  expect(await sending).toMatchObject({ end: 'refused' });
  // The first press has taken the note about this place, so nothing holds the second one back.
  expect(await press()).toMatchObject({ end: 'done' });
});

test('a browser that keeps nothing still asks on the same page', async () => {
  // In place before the page is loaded, so the module meets the failing storage from its start.
  const storage = vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('SecurityError');
  });
  const { sending, isUnanswered } = await send(Promise.reject(lost));
  expect(await sending).toEqual({ end: 'unknown' });
  // With no storage to read from, the answer comes from what the page itself remembers.
  expect(isUnanswered(subject)).toBe(true);
  storage.mockRestore();
});
