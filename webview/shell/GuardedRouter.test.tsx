/*
 * Runs the guarded router on the application's real store and history, and checks which moves a
 * question holds back. Each test starts on /transfers, adds guards, then moves on or closes the
 * page, and reads the outcome from the path and the question's buttons. Store, history and `velto`
 * are shared, so what one test leaves there can reach the next.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { addGuard, getNavGuards, removeGuardsAndRedirect } from '@/core/navigation';
import { history } from '@/core/router';
import { store } from '@/core/store';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { GuardedRouter } from './GuardedRouter';

const unsaved = { title: 'Unsaved payment', text: 'Leave without sending?', preventNavigation: () => true };

beforeEach(() => {
  history.push('/transfers');
  render(
    <Provider store={store}>
      <GuardedRouter>page</GuardedRouter>
    </Provider>,
  );
});

afterEach(() => {
  velto.loggingOut = undefined;
});

/**
 * The `void` gives act nothing to wait for, so it stays synchronous and the guard is in the store
 * by the next line.
 */
const guard = (extra = {}) => act(() => void store.dispatch(addGuard({ ...unsaved, ...extra })));
const go = (path: string) => act(() => history.push(path));
/**
 * dispatchEvent returns false once a listener has called preventDefault, so the negation means
 * that the page is held. Without `cancelable` that call would have no effect.
 */
const isPageHeld = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));

test('unsaved work is left only on purpose', async () => {
  guard();
  go('/alerts');
  expect(await screen.findByText('Leave without sending?')).toBeTruthy();
  await userEvent.click(screen.getByRole('button', { name: 'common.nav-prompt.btn.cancel' }));
  expect(history.location.pathname).toBe('/transfers');

  go('/alerts');
  await userEvent.click(await screen.findByRole('button', { name: 'common.nav-prompt.btn.continue' }));
  expect(history.location.pathname).toBe('/alerts');

  // The confirmed leave took the guard with it; the cancelled one before had to keep it.
  go('/profile');
  expect(history.location.pathname).toBe('/profile');
});

test('a guard that a page adds after a confirmed leave holds as well', async () => {
  guard();
  go('/alerts');
  await userEvent.click(await screen.findByRole('button', { name: 'common.nav-prompt.btn.continue' }));
  guard({ title: 'Unsaved alert' });
  go('/profile');
  expect(await screen.findByText('Unsaved alert')).toBeTruthy();
  expect(history.location.pathname).toBe('/alerts');
});

test('the browser asks before the page is closed, unless the session has expired', () => {
  expect(isPageHeld()).toBe(false);
  guard();
  expect(isPageHeld()).toBe(true);
  // Set with no render in between, so the value has to be read when the event comes. The guard is
  // still in the store.
  velto.loggingOut = 'session-expired';
  expect(isPageHeld()).toBe(false);
  go('/alerts');
  expect(history.location.pathname).toBe('/alerts');
});

test('a guard may object to some pages only', () => {
  guard({ preventNavigation: (next?: { pathname: string }) => next?.pathname === '/alerts' });
  expect(isPageHeld()).toBe(false);
  go('/transfers/step-2');
  expect(history.location.pathname).toBe('/transfers/step-2');
});

test('finished work leads on without a question, again and again', async () => {
  // If the first round left its guard behind, the second would be stuck at `go`. Both end at the
  // same address, so a repeated redirect has to work too.
  for (const from of ['/transfers', '/alerts']) {
    go(from);
    guard();
    act(() => void store.dispatch(removeGuardsAndRedirect('/accounts/overview')));
    await waitFor(() => expect(history.location.pathname).toBe('/accounts/overview'));
  }
});

test('a malformed question lets the user go', () => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  // This is valid JSON, so it is the missing text, not a parse error, that makes the router report
  // the message and proceed.
  const unblock = history.block(() => '{"title":"Only a title"}');
  go('/alerts');
  unblock();
  expect(history.location.pathname).toBe('/alerts');
  expect(report).toHaveBeenCalledOnce();
});

test('the same guard twice is one guard, another text is another guard', () => {
  guard();
  guard();
  guard({ text: 'Other' });
  expect(getNavGuards(store.getState()).map(({ text }) => text)).toEqual([unsaved.text, 'Other']);
});

test('a form in a drawer that closes leaves the page below it guarded', () => {
  function Form() {
    useTypedGuard(true);
    return null;
  }
  // Separate roots on one store let each form go alone. Both ask for the same guard, which must
  // outlast the first unmount and end with the second.
  const forms = ['page', 'drawer'].map((name) => render(<Provider store={store}>{name}<Form /></Provider>));
  forms[1]!.unmount();
  expect(isPageHeld()).toBe(true);
  forms[0]!.unmount();
  expect(isPageHeld()).toBe(false);
});

test.each([
  ['a choice', 0, ''],
  ['a form', 1, '<input>'],
])('going back from %s above unsaved work closes it (questions before: %i)', async (_kind, questions, fields) => {
  guard();
  const drawer = document.createElement('div');
  drawer.role = 'dialog';
  // With no .back-btn inside, the way back is the .close-btn. A drawer without fields matches SAFE
  // and closes at once; an input makes the router ask first.
  drawer.innerHTML = `${fields}<button class="close-btn"></button>`;
  drawer.querySelector('button')!.onclick = () => drawer.remove();
  document.body.append(drawer);
  window.history.back();
  if (questions) await userEvent.click(await screen.findByRole('button', { name: 'common.nav-prompt.btn.continue' }));
  await waitFor(() => expect(drawer.isConnected).toBe(false));
  expect(history.location.pathname).toBe('/transfers');
});
