/*
 * Drives the shared `history` through the environment's own `window.history` and checks the page
 * on show, the address and the stored entries. That history is one object for all tests, so its
 * entries and blockers outlive a test: two pages are pushed before each, and blockers come off
 * afterwards. Outcomes are read right after a move, which needs an environment that goes back
 * synchronously. Only a held page returns by timer, and there fake timers step over the delays.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { endPage } from './goBackOr';
import { history, type Confirmation } from './history';

/**
 * Does nothing until a test sets a blocker, so the clean-up can call it regardless, even a second
 * time.
 */
let unblock: () => void = () => undefined;

/** The page left behind, then the page with unsaved work. */
beforeEach(() => {
  history.push('/accounts/overview');
  history.push('/transfers');
});

afterEach(() => {
  unblock();
  vi.useRealTimers();
});

function holdUp(confirmation: Confirmation) {
  // Both are needed: with a blocker but no confirmation, a question counts as agreed at once.
  const removeBlocker = history.block(() => 'Leave?');
  const removeConfirmation = history.confirmWith(confirmation);
  unblock = () => {
    removeBlocker();
    removeConfirmation();
  };
}

test('the address has no slash and the location keeps the navigation state', () => {
  history.push({ pathname: '/alerts', search: 'unread=1', state: { returnToAlerts: true } });
  expect(window.location.hash).toBe('#alerts?unread=1');
  expect(history.location).toMatchObject({ pathname: '/alerts', search: '?unread=1', state: { returnToAlerts: true } });

  history.push('/profile');
  history.goBack();
  expect(history.location.state).toEqual({ returnToAlerts: true });
  expect(history.createHref('accounts/12')).toBe('#accounts/12');
});

test('nobody gets by "Back" what was handed over before a sign-out', () => {
  history.push('/zelle/recipient', { name: 'Ann Lee' });
  history.push('/profile');
  window.sessionStorage.clear();
  history.goBack();
  expect(history.location).toMatchObject({ pathname: '/zelle/recipient', state: undefined });
});

test('the way up makes no second entry of the page behind', () => {
  const list = window.history.state;
  history.push('/transfers/7');
  history.push('/transfers/7/memo');
  // The pages behind still end in /transfers and /transfers/7. Only the latter lies below the
  // list, so the way up is -2 steps, to the list's own entry with its old key.
  history.replace('/transfers/8');
  // Asked before it leaves: after a save the form is typed again on arrival.
  let isSaving = true;
  unblock = history.block(() => (isSaving ? undefined : 'Leave?'));
  history.goUpTo('/transfers');
  isSaving = false;
  expect(window.history.state).toEqual(list);
  unblock();

  // Another page between is still wanted.
  history.push('/alerts');
  history.push('/transfers/7');
  // The page directly behind is /alerts, which isn't below the list. That leaves no steps to go,
  // and the list replaces /transfers/7 in place.
  history.goUpTo('/transfers');
  expect(history.location.pathname).toBe('/transfers');
  history.goBack();
  expect(history.location.pathname).toBe('/alerts');

  // Whoever came by the address of a page below the list finds the list in its place, and not the page again.
  history.push('/transfers/7');
  history.push('/transfers/7/memo');
  // Now /transfers/7 stands between this page and /alerts: one step back lands on its entry, which
  // is rewritten as the list.
  history.goUpTo('/transfers');
  expect([history.location.pathname, window.location.hash]).toEqual(['/transfers', '#transfers']);
  history.goBack();
  expect(history.location.pathname).toBe('/alerts');

  // What has ended may stand elsewhere, and its pages are left all the same.
  history.push('/transfers');
  history.push('/batches/7');
  history.push('/batches/7/memo');
  // Without the second argument /batches/7 would count as a page to keep, and the list would only
  // take the memo's place.
  history.goUpTo('/transfers', '/batches/7');
  history.goBack();
  expect(history.location.pathname).toBe('/alerts');
});

test('a page above that leads on at once does so in its own place', () => {
  history.push('/alerts');
  history.push('/transfers/7');
  history.push('/batches/7');
  const { go } = window.history;
  // Browsers take their time.
  vi.spyOn(window.history, 'go').mockImplementationOnce((steps) => {
    // Fits a redirect in between the call and the move. The real `go`, saved before the spy, then
    // runs with the receiver it needs.
    history.replace('/transfers/upcoming');
    go.call(window.history, steps);
  });
  endPage('/transfers');
  expect(window.location.hash).toBe('#transfers/upcoming');
  history.goBack();
  expect(history.location.pathname).toBe('/alerts');
});

test('going back leaves the field first, which may save only then', () => {
  const field = document.body.appendChild(document.createElement('input'));
  const shown: string[] = [];
  field.addEventListener('blur', () => shown.push(history.location.pathname));
  field.focus();
  window.history.back();
  field.remove();
  expect(shown).toEqual(['/transfers']);
});

test('a plain link or a typed address becomes an entry like any other', () => {
  const listener = vi.fn();
  const stop = history.listen(listener);
  // What a browser does for a fragment link.
  window.history.pushState(null, '', '#/messages');
  // The first event gets the entry numbered and the listener told. By the second the entry is
  // known, so nobody is told twice.
  window.dispatchEvent(new PopStateEvent('popstate'));
  window.dispatchEvent(new HashChangeEvent('hashchange'));
  stop();
  expect(listener).toHaveBeenCalledTimes(1);
  expect(window.location.hash).toBe('#messages');
  history.goBack();
  expect(history.location.pathname).toBe('/transfers');
});

test('a plain link to the page on show keeps its entry’s place, though some browsers empty it without a word', () => {
  const shown = window.history.state;
  window.history.replaceState(null, '');
  // Pushing refills the emptied entry before adding the next. Otherwise going back would meet an
  // entry without a number and adopt it as new.
  history.push('/alerts');
  history.goBack();
  expect(window.history.state).toEqual(shown);
});

test('the page on show gets no second entry, unless it carries navigation state', () => {
  const before = window.history.length;
  history.push('/transfers');
  expect(window.history.length).toBe(before);
  history.push('/transfers', { step: 2 });
  expect(window.history.length).toBe(before + 1);
});

test.each([true, false])('a link waits for the answer (%s)', (answer) => {
  let proceed!: (agreed: boolean) => void;
  holdUp((_message, next) => (proceed = next));
  history.push('/alerts');
  expect(history.location.pathname).toBe('/transfers');
  proceed(answer);
  expect(history.location.pathname).toBe(answer ? '/alerts' : '/transfers');
});

test.each([
  { answer: true, shown: '/accounts/overview', isEmptied: false },
  { answer: false, shown: '/transfers', isEmptied: false },
  { answer: true, shown: '/accounts/overview', isEmptied: true },
])('several quick backs ask once, with the page still on show (answer $answer, entry emptied: $isEmptied)', ({ answer, shown, isEmptied }) => {
  vi.useFakeTimers();
  if (isEmptied) window.history.replaceState(null, '');
  let proceed!: (agreed: boolean) => void;
  const confirmation = vi.fn<Confirmation>((_message, next) => (proceed = next));
  holdUp(confirmation);

  window.history.back();
  // This press comes while the question is open, so it asks nothing and only restarts the way
  // back: one step forward after 20 ms, another 20 ms later.
  window.history.back();
  vi.advanceTimersByTime(100);
  expect(confirmation).toHaveBeenCalledTimes(1);
  expect(window.location.hash).toBe('#transfers');
  expect(history.location.pathname).toBe('/transfers');

  // Agreeing leads to where the first press went, one page back, although there were two presses.
  proceed(answer);
  expect(history.location.pathname).toBe(shown);
  expect(window.location.hash).toBe(`#${shown.slice(1)}`);
});

test('an answer that comes before the address is back still counts', () => {
  vi.useFakeTimers();
  // Answers while the address is still that of the other page, so leaving has to wait until the
  // browser has returned.
  holdUp((_message, proceed) => proceed(true));
  window.history.back();
  vi.advanceTimersByTime(100);
  expect(history.location.pathname).toBe('/accounts/overview');
});

test('who stays keeps the page, though a quick second "Back" has called the browser off its return', () => {
  vi.useFakeTimers();
  holdUp((_message, proceed) => proceed(false));
  window.history.back();
  // Swallows the first attempt, made after 20 ms. The next one follows 500 ms later, well within
  // the time that passes below.
  vi.spyOn(window.history, 'go').mockImplementationOnce(() => undefined);
  vi.advanceTimersByTime(3000);
  expect([history.location.pathname, window.location.hash]).toEqual(['/transfers', '#transfers']);
});

test.each([
  { isSafe: false, asked: 1 },
  { isSafe: true, asked: 0 },
])('going back leaves what stands above the page first (safe: $isSafe)', ({ isSafe, asked }) => {
  vi.useFakeTimers();
  const confirmation = vi.fn<Confirmation>((_message, proceed) => proceed(true));
  holdUp(confirmation);
  let isOpen = true;
  // Once taken, it finds nothing open any more. `isSafe` decides whether the blocker is consulted
  // before the closing.
  const stop = history.backThrough(() => (isOpen ? { take: () => (isOpen = false), isSafe } : undefined));

  window.history.back();
  vi.advanceTimersByTime(100);
  expect(isOpen).toBe(false);
  expect(confirmation).toHaveBeenCalledTimes(asked);
  expect(history.location.pathname).toBe('/transfers');

  unblock();
  isOpen = true;
  // The application's own way back doesn't look for anything open above the page, so `isOpen`
  // stays true and the page is left.
  history.goBack();
  vi.advanceTimersByTime(100);
  expect(isOpen).toBe(true);
  stop();
  expect(history.location.pathname).toBe('/accounts/overview');
});

test('an answer to a question that another navigation has overtaken does nothing', () => {
  let proceed!: (agreed: boolean) => void;
  holdUp((_message, next) => (proceed = next));
  history.push('/alerts');
  unblock();
  history.push('/profile');
  // Showing /profile has raised the question number, so this late answer is dropped instead of
  // pushing /alerts on top.
  proceed(true);
  expect(history.location.pathname).toBe('/profile');
});
