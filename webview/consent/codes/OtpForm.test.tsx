/*
 * Runs the form and the dialog as a user would, with the HTTP adapter replaced so that no request
 * leaves the process. Each request is reduced to a short name and logged in `sent`, which lets a
 * test check the exact order of traffic. Replies come from `usual` unless a test puts a function
 * under the same name in `special`. Buttons and messages are looked up by their translation keys.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { httpClient } from '@/core/rest';
import { destroyNotifications } from '@/ui-kit/notifications';
import { OtpForm } from './OtpForm';
import { OtpModal } from './OtpModal';

const CONTEXT = 'TRANSFER';
const email = { id: 1, type: 'EMAIL', value: 'm•••@example.com' };

let sent: string[];
/** Replies that differ from the usual ones, by the request's name. */
let special: Record<string, () => unknown>;

/**
 * Cancelling has its own URL, but sending and validating share method and path, so the items in
 * the body tell them apart: the answer to `usual.start` holds just the EMAIL item and is 'send',
 * while the answer to `usual.send` also holds a TOKEN item and is 'validate'.
 */
function nameOf(method: string | undefined, url: string | undefined, items: { type: string }[] = []) {
  if (url?.endsWith('/cancel')) return 'cancel';
  if (method === 'get') return 'start';
  return items.some(({ type }) => type === 'TOKEN') ? 'validate' : 'send';
}

/**
 * Each token differs, so a logged cancel shows which reply it refers to. Cancel has no entry and
 * is answered with an empty object.
 */
const usual: Record<string, object> = {
  start: { challenge: { type: 'SELECT_MFA', items: [email] }, token: 'first' },
  send: { challenge: { type: 'MFA', items: [email, { id: 2, type: 'TOKEN' }] }, token: 'second' },
  validate: { challenge: { type: 'MFA', items: [{ type: 'TOKEN', value: 'key' }] } },
};

/**
 * Has the shape of an axios error with a server reply. A plain Error without `response` stands for
 * a lost connection instead.
 */
const failure = (status: number, message: string) =>
  Object.assign(new Error('Request failed'), { response: { status, data: { message } } });

beforeEach(() => {
  sent = [];
  special = {};
  httpClient.defaults.adapter = async (config) => {
    // The adapter receives the body already serialized, and a GET has none, so parsing is skipped
    // there.
    const body = config.data && JSON.parse(config.data);
    const name = nameOf(config.method, config.url, body?.challenge?.items);
    // Logged before the reply is made, so requests that fail or stay pending are counted too.
    sent.push(name === 'cancel' ? `cancel ${body.token}` : name);
    // Looked up at the time of the request, which lets a test swap a reply halfway through an
    // exchange.
    const data = special[name] ? await special[name]() : (usual[name] ?? {});
    return { data, status: 200, statusText: '', headers: {}, config };
  };
});
// Keeps a message raised in one test from satisfying a text search in the next.
afterEach(() => destroyNotifications());

const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
const next = () => press('otp.btn.next');

/**
 * Goes through 'start' and 'send' and stops with the code typed but not submitted, so a test can
 * still change the validation reply.
 */
async function enterCode(code = '123456') {
  await userEvent.click(await screen.findByRole('radio', { name: /m•••/ }));
  await next();
  await userEvent.type(await screen.findByRole('textbox'), code);
}

it('sends nothing while it isn’t required', () => {
  const { container } = render(<OtpForm otpContext={CONTEXT} required={false} onComplete={() => {}} />);
  expect(container.innerHTML).toBe('');
  expect(sent).toEqual([]);
});

it('asks for a destination before anything is sent', async () => {
  render(<OtpForm otpContext={CONTEXT} onComplete={() => {}} />);
  await screen.findByRole('radio', { name: /m•••/ });
  await next();
  await screen.findByText('otp.destinations.error');
  expect(sent).toEqual(['start']);
});

it('hands over the token and leaves without a cancel', async () => {
  const onComplete = vi.fn();
  const { unmount } = render(<OtpForm otpContext={CONTEXT} onComplete={onComplete} />);
  // Enter submits the form here, so no press of the button follows; the space after the code must
  // not prevent completion.
  await enterCode('123456 {Enter}');
  await vi.waitFor(() => expect(onComplete).toHaveBeenCalledExactlyOnceWith('key'));
  unmount();
  expect(sent).toEqual(['start', 'send', 'validate']);
});

it('completes also when the server gives no token', async () => {
  special.validate = () => ({ challenge: { type: 'MFA', items: [] } });
  const onComplete = vi.fn();
  render(<OtpForm otpContext={CONTEXT} onComplete={onComplete} />);
  await enterCode();
  await next();
  await vi.waitFor(() => expect(onComplete).toHaveBeenCalledExactlyOnceWith(''));
});

it('cancels once when it goes, and drops a code that is accepted afterwards', async () => {
  // Replaced by the real resolver once the validation request is made; until then it does nothing.
  let accept = (_reply: unknown) => {};
  special.validate = () => new Promise((resolve) => (accept = resolve));
  const onComplete = vi.fn();
  const { unmount } = render(<OtpForm otpContext={CONTEXT} onComplete={onComplete} />);
  await enterCode();
  await next();
  // Unmounting has to wait for this, since before the request `accept` would still be the empty
  // function and the late reply would never arrive.
  await vi.waitFor(() => expect(sent).toContain('validate'));
  unmount();
  await act(async () => accept(usual.validate));
  expect(onComplete).not.toHaveBeenCalled();
  // The cancel carries the token of the start reply, 'first', although the send reply has brought
  // 'second' by then.
  expect(sent).toEqual(['start', 'send', 'validate', 'cancel first']);
});

// The last column is the whole expected traffic. After a failed start there is no token to cancel
// with, so no cancel is sent; a cancel that fails still leads out, and the unmount afterwards
// doesn't send it again.
it.each([
  ['when the start failed', 'start', ['start']],
  ['when cancelling fails', 'cancel', ['start', 'cancel first']],
])('the cancel button leads out %s', async (_when, failing, requests) => {
  special[failing] = () => Promise.reject(failure(500, 'Out of order'));
  const onCancel = vi.fn();
  const { unmount } = render(<OtpForm otpContext={CONTEXT} onComplete={() => {}} onCancel={onCancel} />);
  await (failing === 'start' ? screen.findByText('Out of order') : screen.findByRole('radio', { name: /m•••/ }));
  await press('otp.btn.cancel');
  await vi.waitFor(() => expect(onCancel).toHaveBeenCalledTimes(1));
  unmount();
  expect(sent).toEqual(requests);
});

it('loads the destinations again after a failure', async () => {
  special.start = () => Promise.reject(failure(500, 'Out of order'));
  render(<OtpForm otpContext={CONTEXT} onComplete={() => {}} />);
  const retry = await screen.findByRole('button', { name: 'common.loading-failed.btn.retry' });
  // Removed before the click, so the second load gets the usual reply.
  delete special.start;
  await userEvent.click(retry);
  await screen.findByRole('radio', { name: /m•••/ });
});

it('begins anew inside the dialog when the repeated request wants another code', async () => {
  const onClose = vi.fn();
  // Rejects the first call alone. The second resolves, and that is what lets the dialog close.
  const repeat = vi.fn().mockRejectedValueOnce(failure(412, 'Confirm again'));
  render(<OtpModal otpContext={CONTEXT} isOpen onComplete={repeat} onClose={onClose} />);
  await enterCode();
  await next();
  // The message has to appear within the dialog, which proves that the form restarted there and
  // the dialog wasn't closed and replaced by a notice outside it.
  expect((await screen.findByText('Confirm again')).closest('[role="dialog"]')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  await enterCode();
  await next();
  await vi.waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(repeat).toHaveBeenCalledTimes(2);
});

it('begins anew once the bank has taken a code whose reply got lost', async () => {
  const onComplete = vi.fn();
  render(<OtpForm otpContext={CONTEXT} onComplete={onComplete} />);
  await enterCode();
  // Without a response the outcome is unknown, so the form stays at the code step and the same
  // code can be submitted again.
  special.validate = () => Promise.reject(new Error('Network Error'));
  await next();
  await vi.waitFor(() => expect(sent).toEqual(['start', 'send', 'validate']));
  // A reply with status 400 ends this exchange. The second 'start' in the final list is the new
  // round, and no cancel precedes it.
  special.validate = () => Promise.reject(failure(400, 'This has ended'));
  await next();
  await screen.findByText('This has ended');
  delete special.validate;
  await enterCode();
  await next();
  await vi.waitFor(() => expect(onComplete).toHaveBeenCalledExactlyOnceWith('key'));
  expect(sent).toEqual(['start', 'send', 'validate', 'validate', 'start', 'send', 'validate']);
});

it('stays open for a request that the caller opened the dialog for again', async () => {
  const onClose = vi.fn();
  // Names `onComplete` and, through it, `rerender` before they are declared; this works because
  // neither is read until the first render below.
  const draw = (isOpen: boolean) => <OtpModal otpContext={CONTEXT} {...{ isOpen, onComplete, onClose }} />;
  const onComplete = async () => {
    // Closing unmounts the dialog whose completion is still running, and reopening mounts another.
    // The first one must then notice that it is gone and not call `onClose`, which would close its
    // successor.
    rerender(draw(false));
    await Promise.resolve();
    rerender(draw(true));
  };
  const { rerender } = render(draw(true));
  await enterCode();
  await next();
  await vi.waitFor(() => expect(sent).toEqual(['start', 'send', 'validate', 'start']));
  await screen.findByRole('radio', { name: /m•••/ });
  expect(onClose).not.toHaveBeenCalled();
});
