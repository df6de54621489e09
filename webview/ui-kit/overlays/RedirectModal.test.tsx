/*
 * Drives RedirectModal through its countdown with fake timers and a stubbed `window.open`, whose
 * result decides whether a window counts as opened or blocked. The cases follow the ways a
 * countdown can end: leaving, staying, being blocked, or posting a form. The last case checks the
 * posting page made for the native app without drawing the dialog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { destroyNotifications } from '@/ui-kit/notifications';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { createPostingPage } from './redirectForm';
import { RedirectModal, type RedirectModalProps } from './RedirectModal';

const site = 'https://partner.example/';
const texts = {
  title: 'You are leaving us',
  confirmText: 'Continue',
  cancelText: 'Stay',
  errorTitle: 'Window blocked',
  errorText: 'Your browser blocked the window.',
};
/**
 * One tick of the countdown's interval; act applies the state it sets before the next check.
 */
const second = () => act(() => void vi.advanceTimersByTime(1000));
const timer = () => document.querySelector('.redirect-timer')?.textContent;

let open: ReturnType<typeof vi.fn>;
const onClose = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  // An object stands for a window that opened; tests return null for a blocked one.
  open = vi.fn(() => ({}));
  vi.stubGlobal('open', open);
  onClose.mockReset();
});
afterEach(() => {
  destroyNotifications();
  vi.useRealTimers();
});

const show = (props: Partial<RedirectModalProps> = {}) =>
  render(<RedirectModal {...texts} redirectUrl={site} timerInSeconds={2} onClose={onClose} {...props} />);

it('counts down and leaves at zero', () => {
  show();
  expect(screen.queryByRole('dialog')).toBeNull();
  // The first tick shows the full 2 seconds and stores 1, the second shows 1 and stores 0. The
  // third finds 0 and opens the site, so leaving takes three ticks.
  const seen = [1, 2].map(() => (second(), timer()));
  expect(seen).toEqual(['00:02', '00:01']);
  expect(open).not.toHaveBeenCalled();
  second();
  expect(open).toHaveBeenCalledExactlyOnceWith(site, '_blank');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('stays when asked to', () => {
  show();
  second();
  fireEvent.click(screen.getByRole('button', { name: 'Stay' }));
  // Far longer than the countdown, to show that closing has cleared the interval.
  act(() => void vi.advanceTimersByTime(10_000));
  expect(open).not.toHaveBeenCalled();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('offers a blocked window again, warns once, and starts afresh for a new target', () => {
  open.mockReturnValue(null);
  const onBlocked = vi.fn();
  const { rerender } = show({ timerInSeconds: 0, onBlocked });
  second();
  // The first tick already found 0 and was blocked. Ten more seconds must not try again, since the
  // countdown is over.
  act(() => void vi.advanceTimersByTime(10_000));
  expect(open).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  expect(onBlocked).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('alert').textContent).toContain('Your browser blocked the window.');

  // From here windows open, so pressing the notice's button succeeds and the notice goes away.
  open.mockReturnValue({});
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  expect(open).toHaveBeenLastCalledWith(site, '_blank');
  expect(screen.queryByRole('alert')).toBeNull();

  // A new address changes the key, so a fresh countdown mounts and begins at 9 instead of staying
  // over.
  rerender(<RedirectModal {...texts} redirectUrl="https://other.example/" timerInSeconds={9} />);
  second();
  expect(timer()).toBe('00:09');
});

it('no longer speaks of a blocked window once the next one has opened', () => {
  // Only the first window is blocked; later calls get the object from beforeEach.
  open.mockReturnValueOnce(null);
  const { rerender } = show({ timerInSeconds: 0 });
  second();
  // Adds a second, separate notice. The success reported next removes that one and leaves the
  // redirect's own.
  tellIfBlocked(false);
  expect(screen.getAllByRole('alert')).toHaveLength(2);
  tellIfBlocked(true);
  expect(screen.getByRole('alert').textContent).toContain('Your browser blocked the window.');
  // Without a timer the countdown is 0, so the first tick opens the new address and clears the
  // remaining notice.
  rerender(<RedirectModal {...texts} redirectUrl="https://other.example/" />);
  second();
  expect(screen.queryByRole('alert')).toBeNull();
});

it('posts a form whose fields are named like the form’s own members', () => {
  const posted: Record<string, string>[] = [];
  // The field named "submit" hides the form's method, so a post is recorded only if the
  // prototype's method is called. Reading attributes avoids the same clash for the other names.
  vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function submit(this: HTMLFormElement) {
    const attributes = ['action', 'method', 'target'].map((name) => [name, this.getAttribute(name) ?? '']);
    posted.push(Object.fromEntries([...attributes, ...new FormData(this)] as [string, string][]));
  });
  const fields = { submit: 'Go', token: '"><script>' };
  show({ redirectUrl: { url: site, method: 'post', fields, timer: 0 } });
  second();
  expect(posted).toEqual([{ action: site, method: 'post', target: 'redirectFormWindow', ...fields }]);

  // An address that runs a script must not be posted to, so the count stays at 1.
  show({ redirectUrl: { url: 'javascript:alert(1)', method: 'post', fields, timer: 0 } });
  second();
  expect(posted).toHaveLength(1);
});

it('makes a page for the native app that posts the form by itself', () => {
  const fields = { token: '"><script>' };
  const html = createPostingPage({ url: site, method: 'post', fields }, 'To <our> partner');
  const page = new DOMParser().parseFromString(html, 'text/html');
  expect(page.querySelector('.loading-text')?.textContent).toBe('To <our> partner');
  expect(page.querySelector('#postRedirectForm input')?.getAttribute('value')).toBe(fields.token);
  // Only the page's own script may exist; a second would mean that the token had broken out of its
  // attribute.
  expect(page.querySelectorAll('script')).toHaveLength(1);
});
