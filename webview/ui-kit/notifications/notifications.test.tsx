/*
 * Runs the notification functions against a real DOM and reads the outcome from elements with the
 * role `alert`. The service and the router history outlive a single test, so toasts are cleared
 * after each one, and tests that depend on the page first push their own address. Time is faked,
 * except in the last test. A click on the body stands for the customer's next press, which decides
 * whether an earlier refusal counts as over.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { writeFailureMessage } from '@/core/rest';
import { history } from '@/core/router';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { Drawer } from '@/ui-kit/overlays/Drawer';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import {
  configureNotifications,
  destroyNotifications,
  notifyError,
  notifyInfo,
  notifySuccess,
  notifyWarning,
  useNotify,
  type ToastConfig,
} from '.';

/**
 * A `br` has empty text, so two lines read as ['One', '', 'Two'].
 */
const lines = (toast: Element) => [...toast.querySelector('.toast-message')!.childNodes].map((node) => node.textContent);
/**
 * The error's own text differs from the reason in the answer, so a test can tell which of the two
 * reached the toast.
 */
const refusal = (message?: string) =>
  Object.assign(new Error('Request failed with status code 400'), { response: { data: { message } } });
/**
 * Without `response` the request got no answer. `options` end up in the request's `config`, beside
 * the method.
 */
const failedRequest = (method: string, response?: object, options?: object) =>
  Object.assign(new Error('Network Error'), { isAxiosError: true, config: { method, ...options }, response });

beforeEach(() => {
  vi.useFakeTimers();
  // The tests of timing count on these 5000 ms.
  configureNotifications({ defaultText: 'Something went wrong', defaultSuccessTimeout: 5000 });
});
afterEach(() => {
  // Toasts left standing would be counted by the next test, as the service is shared.
  destroyNotifications();
  vi.useRealTimers();
});

describe('the message of a toast', () => {
  // Each row holds a name, what `notifyError` is given, and the child texts expected in the
  // message. Translated texts appear as their keys.
  it.each<[string, ToastConfig | undefined, string[]]>([
    ['a text, character by character', "Joe's <b>Diner</b> & Co", ["Joe's <b>Diner</b> & Co"]],
    ['the reason the bank gave', refusal('Daily limit exceeded'), ['Daily limit exceeded']],
    ['the reason inside a record', { message: refusal('Daily limit exceeded') }, ['Daily limit exceeded']],
    ['an answer without its error', { response: { data: { message: 'Closed' } } }, ['Closed']],
    ['an error without an answer', new Error('No room'), ['No room']],
    ['what failed, for a reading without a reason', failedRequest('get', { data: '' }), ['common.load-failure.text']],
    ['the same for one without an answer', failedRequest('get'), ['common.load-failure.text']],
    ['the same for a POST that only reads', failedRequest('post', { data: '' }, { isForNoProfile: true }), ['common.load-failure.text']],
    ['the reason for a reading that has one', failedRequest('get', { data: { message: 'Closed' } }), ['Closed']],
    ['its own words for a reading', { message: failedRequest('get'), defaultText: 'No accounts' }, ['No accounts']],
    ['no word of loading, where something was sent', failedRequest('post', { data: '' }), ['Something went wrong']],
    ['a text of the bank', { message: { name: 'no.such.text', bundle: 'ui' } }, ['ui:no.such.text']],
    ['several lines', { message: ['One', 'Two'], msgArray: ['Three'] }, ['One', '', 'Two', '', 'Three']],
    ['its own default', { defaultText: 'Not saved' }, ['Not saved']],
    ['the default, where nothing was given', undefined, ['Something went wrong']],
    ['the default, for an empty text', '', ['Something went wrong']],
  ])('is %s', (_name, config, expected) => {
    notifyError(config);
    expect(lines(screen.getByRole('alert'))).toEqual(expected);
  });

  it('shows a long text in part until more is asked for', () => {
    notifyInfo('x'.repeat(280));
    // 280 characters are still shown whole; the 281st brings the button.
    expect(screen.queryByRole('button', { name: 'Read More' })).toBeNull();
    notifyInfo('x'.repeat(281));
    // The first toast is still there, so the long one is the last.
    const toast = screen.getAllByRole('alert').at(-1)!;
    expect(toast).toHaveProperty('className', expect.stringContaining('read-more'));

    fireEvent.click(screen.getByRole('button', { name: 'Read More' }));
    expect(toast.className).not.toContain('read-more');
    // The focus has to land on the toast itself once the rest of the text is shown.
    expect(document.activeElement).toBe(toast);
  });
});

describe('the life of a toast', () => {
  it('ends with a later try that worked, and an equal refusal takes its place', () => {
    notifyError('Not saved');
    notifyError({ title: 'Card', message: 'Not saved' });
    // Equal to the first toast, which goes, while the one with a title stays. The new one is
    // appended, hence the order Card, then Not saved.
    notifyError('Not saved');
    expect(screen.getAllByRole('alert').map((toast) => toast.textContent)).toEqual(['CardNot saved', 'Not saved']);
    // Of several things saved by one press, one may be refused.
    notifySuccess('Saved');
    // Two errors and one success: without a press in between, the success ends nothing.
    expect(screen.getAllByRole('alert')).toHaveLength(3);
    fireEvent.click(document.body);
    notifySuccess('Saved');
    // After the press, the next success takes both errors away. Equal successes don't replace each
    // other, so two remain.
    expect(screen.getAllByRole('alert').map((toast) => toast.textContent)).toEqual(['Saved', 'Saved']);
  });

  it('ends after its time, which stands still while someone reads', () => {
    notifySuccess('Saved');
    notifyWarning('Take care');
    const toast = screen.getByText('Saved').closest('[role="alert"]')!;
    // It opened under a pointer at rest.
    fireEvent.mouseEnter(toast);
    // Entering alone doesn't pause, so 4000 of the 5000 ms run off and 1000 are left.
    vi.advanceTimersByTime(4000);
    fireEvent.mouseMove(toast);
    // The move has paused the countdown, so this minute takes nothing from it.
    vi.advanceTimersByTime(60_000);
    fireEvent.mouseLeave(toast);
    // Leaving resumes the countdown with 1000 ms; after 999 of them the toast still counts.
    vi.advanceTimersByTime(999);
    expect(velto.NotificationService!.count).toBe(2);

    vi.advanceTimersByTime(1);
    // The count drops as soon as the closing starts; the element itself goes 200 ms later.
    expect(velto.NotificationService!.count).toBe(1);
    vi.advanceTimersByTime(1000);
    expect(screen.queryByText('Saved')).toBeNull();
    // The warning outlasts all of this, because the success timeout doesn't apply to it.
    expect(screen.getByText('Take care')).toBeTruthy();
  });

  it('ends by kind, and for the next one with the same id', () => {
    notifyError({ message: 'First', id: 'transfer' });
    // The texts differ, so it is the shared id alone that removes the first toast.
    notifyError({ message: 'Second', id: 'transfer' });
    notifyInfo('Note');
    expect(screen.queryByText('First')).toBeNull();
    destroyNotifications('error');
    expect(screen.getAllByRole('alert')).toHaveLength(1);
    expect(screen.getByText('Note')).toBeTruthy();
  });
});

describe('what could not be read', () => {
  // The method doubles as the reason, so a toast reads `get` or `put`. The default hash is taken
  // at each call and ties the failure to the page open at that moment.
  const failed = (method: string, hash = window.location.hash) =>
    Object.assign(refusal(method), { isAxiosError: true, config: { method, headers: { 'X-Velto-Hash': hash } } });
  const told = () => screen.queryAllByRole('alert').map((toast) => toast.textContent);

  it('is told until the customer leaves the page, and not to those who have left', () => {
    history.push('/payees');
    // Fails on this page, but is only told after the customer has left it.
    const late = failed('get');
    notifyError(failed('get'));
    notifyError({ message: failed('put') });
    // Its message is plain text; the reading is recognised by `failure`.
    notifyError({ message: 'No picture', failure: failed('get') });
    // A replaced address counts as the same page led on, so its toasts stay. The push after it
    // changes only the query, not the pathname, and ends nothing either.
    history.replace('/payees/all');
    history.push('/payees/all?order=name');
    expect(told()).toEqual(['get', 'put', 'No picture']);

    // A push to another pathname ends both readings. The `put` is no reading and stays.
    history.push('/profile');
    // The address in its header is no longer among those of the page on show, so no toast appears.
    notifyError({ message: late });
    expect(told()).toEqual(['put']);
  });

  // With `after`, a toast already on show has to go; with `before`, a new one must not appear. The
  // failures have no url, so their subjects are equal. The one alert left is that of the place
  // itself.
  it.each(['before', 'after'])('is told by its own place alone, which stands there %s the toast', (order) => {
    const failure = failed('get');
    if (order === 'after') notifyError(failure);
    render(<LoadFailure error={failure} onRetry={() => {}} />);
    if (order === 'before') notifyError({ message: failure });
    expect(told()).toHaveLength(1);
  });
});

describe('what was refused', () => {
  const told = () => screen.queryAllByRole('alert').map((toast) => toast.textContent);

  it('is left behind with its page, unless it is still to be read or says what it is about', () => {
    history.push('/transfers');
    notifyError('Not enough money');
    notifyError({ title: 'Your card', message: 'Not locked' });
    notifyError({ message: writeFailureMessage(failedRequest('post'), 'your payments') });
    notifyError({ message: 'Your password may be new', failure: failedRequest('post') });
    notifyWarning('Closed');
    // Makes the toasts so far older than the last press. Of these, only the plain refusal goes
    // with the page: the others have a title, may have acted, or are a warning.
    fireEvent.click(document.body);
    // Told after the press, so leaving the page doesn't end it yet.
    notifyError('This led away');
    history.push('/accounts');
    const kept = ['Your cardNot locked', 'common.may-have-acted.text', 'Your password may be new', 'Closed'];
    expect(told()).toEqual([...kept, 'This led away']);
    // Nobody presses anything in the page for the browser's own way back.
    window.history.pushState(null, '', '#/transfers');
    // `pushState` fires no event by itself, so the router learns of the move only from this one.
    window.dispatchEvent(new PopStateEvent('popstate'));
    expect(told()).toEqual(kept);
  });

  it('is left behind with its drawer', () => {
    const drawer = (isOpen: boolean) => <Drawer isOpen={isOpen}>Transfer</Drawer>;
    const { rerender } = render(drawer(true));
    notifyError('Not enough money');
    // The press separates the two refusals: closing the drawer ends the one before it and spares
    // the one after.
    fireEvent.click(document.body);
    notifyError('This closed it');
    rerender(drawer(false));
    expect(told()).toEqual(['This closed it']);
  });
});

describe('the place of a toast', () => {
  it('is inside the open dialog when asked for, and the corner without one', () => {
    // No dialog is open yet, so this toast falls back to the corner and stays there when one
    // opens.
    notifyError({ message: 'Outside', onModalDialog: true });
    render(<ConfirmModal isOpen onClose={() => {}} title="Delete the file?" />);
    notifyError({ message: 'Old', onModalDialog: true });
    notifyError({ message: 'New', onModalDialog: true });
    const dialog = screen.getByRole('dialog');
    expect(dialog.contains(screen.getByText('Outside'))).toBe(false);
    // Inside the dialog the newer toast replaces the older one, though their texts differ.
    expect(screen.queryByText('Old')).toBeNull();
    expect(dialog.contains(screen.getByText('New'))).toBe(true);
  });

  it('is the corner when its target is gone', () => {
    notifyError({ message: 'Refused', target: '#closed-panel' });
    // The selector matches nothing, so the host falls back to the body and its default position,
    // `topRight`.
    expect(screen.getByText('Refused').closest('.toast-position-topRight')).toBeTruthy();
  });
});

it('shows a status alert as a toast, and takes it off again', async () => {
  // `findByText` waits on timers, and nothing here advances the fake clock.
  vi.useRealTimers();
  // `useNotify` is a hook and needs a component to run in.
  function Screen() {
    const notify = useNotify();
    return <button onClick={() => notify({ status: 'error', message: refusal('Daily limit exceeded') })}>Pay</button>;
  }
  render(<Screen />);
  fireEvent.click(screen.getByText('Pay'));
  await screen.findByText('Daily limit exceeded');
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  // The closing motion takes real time, so the check repeats until the toast is gone.
  await vi.waitFor(() => expect(screen.queryByText('Daily limit exceeded')).toBeNull());
});
