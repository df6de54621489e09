/*
 * Checks the confirm dialog as a user meets it: pressing, leaving by Escape, closing in
 * mid-motion, and what a screen reader is told. Buttons are found by their accessible names. Where
 * timing or the kind of press matters, the tests send raw events or use fake timers, because
 * simulated user clicks would bring a complete and well-behaved sequence of their own.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useLayoutEffect } from 'react';
import { expect, it, vi } from 'vitest';
import { ConfirmModal } from './ConfirmModal';

const button = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name });

it('sends once however often it is pressed, and stays usable after a failure', async () => {
  // The failure stays a rejection of the press, for the page's own error handling.
  const others = process.listeners('unhandledRejection');
  // Vitest listens here as well and would fail the run for the rejection this test provokes, so
  // its listeners step aside until the end.
  process.removeAllListeners('unhandledRejection');
  const rejected = vi.fn();
  process.on('unhandledRejection', rejected);

  // Each call of `send` puts the reject function of its new promise here, so the test decides when
  // the request fails.
  let fail = (_reason: Error) => {};
  const send = vi.fn(() => new Promise((_resolve, reject) => (fail = reject)));
  render(
    <ConfirmModal isOpen onClose={() => {}} title="Pay?" confirmText="Pay" onConfirm={send} cancelText="Not now" />,
  );
  // Two clicks before anything is drawn again.
  act(() => {
    // Both clicks fall into one act, so the button is not yet drawn as disabled at the second:
    // something other than the disabled attribute has to stop it.
    button('Pay').click();
    button('Pay').click();
  });
  expect(send).toHaveBeenCalledTimes(1);
  expect(button('Pay').disabled).toBe(true);
  expect(button('Not now').disabled).toBe(true);

  await act(async () => fail(new Error('refused')));
  await vi.waitFor(() => expect(rejected).toHaveBeenCalled());
  expect(screen.getByRole('dialog')).toBeTruthy();
  expect(button('Not now').disabled).toBe(false);
  // This second request is never settled; the test only needs to see that the press got through
  // again.
  await userEvent.click(button('Pay'));
  expect(send).toHaveBeenCalledTimes(2);

  process.removeAllListeners('unhandledRejection');
  for (const listener of others) process.on('unhandledRejection', listener);
});

// The last column is the number of `onClose` calls. In the third row `closeOnEsc` wins because the
// modal spreads the dialog options after its own default taken from `allowClose`.
it.each([
  ['closes by Escape', {}, 1],
  ['stays when closing is not allowed', { allowClose: false }, 0],
  ['closes by Escape when the caller asks for it all the same', { allowClose: false, closeOnEsc: true }, 1],
])('%s', async (_name, props, closed) => {
  const onClose = vi.fn();
  render(<ConfirmModal isOpen onClose={onClose} title="Pay?" {...props} />);
  await userEvent.keyboard('{Escape}');
  expect(onClose).toHaveBeenCalledTimes(closed);
});

it('goes, too, when it is answered at the very end of its way in', () => {
  vi.useFakeTimers();
  function Question({ isOpen }: { isOpen: boolean }) {
    // A parent's layout effect runs after those of its children in the same commit. The 200 ms of
    // the way in therefore run out just when the dialog has been told to close, before React draws
    // again.
    useLayoutEffect(() => {
      if (!isOpen) vi.advanceTimersByTime(200);
    }, [isOpen]);
    return <ConfirmModal isOpen={isOpen} onClose={() => {}} title="Pay?" />;
  }
  const { rerender } = render(<Question isOpen={false} />);
  rerender(<Question isOpen />);
  rerender(<Question isOpen={false} />);
  // Now the way out gets its own 200 ms, after which nothing of the dialog may be left.
  act(() => void vi.advanceTimersByTime(200));
  vi.useRealTimers();
  expect(screen.queryByText('Pay?')).toBeNull();
});

it('offers only the buttons that do something', async () => {
  const onClose = vi.fn();
  // A confirm text without `onConfirm` gives no button, and `allowClose` false takes the close
  // button away, so none remains.
  const { rerender } = render(<ConfirmModal isOpen onClose={onClose} allowClose={false} confirmText="Pay" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<ConfirmModal isOpen onClose={onClose} allowClose={false} cancelText="Not now" />);
  // Without `onCancel` the cancel button falls back to `onClose`, even where `allowClose` is
  // false.
  await userEvent.click(button('Not now'));
  expect(onClose).toHaveBeenCalled();
});

it('names itself by its title, character by character, and is read out with its question', () => {
  render(<ConfirmModal isOpen onClose={() => {}} title="Pay Joe's <b>Diner</b> & Co?" text="It gets $5.00." />);
  const dialog = screen.getByRole('dialog', { name: "Pay Joe's <b>Diner</b> & Co?", description: 'It gets $5.00.' });
  // Markup in a title must appear as typed characters, and "$5.00" must come through the text
  // lookup unchanged.
  expect(dialog.textContent).toBe("Pay Joe's <b>Diner</b> & Co?It gets $5.00.");
});

// A mouse counts the second click as detail 2, but a tap can arrive with detail 1. The last row
// has no `pointerType` on the click either, so only the pointerdown before it tells that it was a
// touch.
it.each([
  ['click', 'mouse', new MouseEvent('click', { bubbles: true, detail: 2 })],
  ['tap', 'touch', new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch' })],
  ['tap on an older phone', 'touch', new MouseEvent('click', { bubbles: true, detail: 1 })],
])('is not confirmed by the second half of the double %s that opened it', (_, pointerType, second) => {
  const send = vi.fn();
  render(<ConfirmModal isOpen onClose={() => {}} title="Pay?" confirmText="Pay" onConfirm={send} />);
  fireEvent(button('Pay'), new PointerEvent('pointerdown', { bubbles: true, pointerType }));
  fireEvent(button('Pay'), second);
  expect(send).not.toHaveBeenCalled();
  // A press that begins anew inside the dialog, with detail 1, is a real answer and must get
  // through.
  fireEvent(button('Pay'), new PointerEvent('pointerdown', { bubbles: true, pointerType: 'mouse' }));
  fireEvent.click(button('Pay'), { detail: 1 });
  expect(send).toHaveBeenCalledTimes(1);
});

it('is confirmed by a key of an older phone, too, which has no touch of its own', () => {
  const send = vi.fn();
  fireEvent(document.body, new PointerEvent('pointerdown', { bubbles: true, pointerType: 'touch' }));
  render(<ConfirmModal isOpen onClose={() => {}} title="Pay?" confirmText="Pay" onConfirm={send} />);
  // Detail 0 marks a click without a pointer, such as one from a key. The touch before the dialog
  // opened must not make it pass for a second tap.
  fireEvent(button('Pay'), new MouseEvent('click', { bubbles: true, detail: 0 }));
  expect(send).toHaveBeenCalledTimes(1);
});
