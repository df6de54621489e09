/*
 * Checks that `AsyncButton` takes one press at a time and announces long work, and that the types
 * keep async handlers off the plain `Button`.
 */
import { act, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { AsyncButton } from './AsyncButton';
import { Button } from './Button';

it('runs its handler once for two quick presses, and again when the first run has ended', async () => {
  // Each call of `send` puts the resolver of its own promise here, so the test decides when a run
  // ends.
  let end = () => {};
  const send = vi.fn(() => new Promise<void>((resolve) => (end = resolve)));
  render(<AsyncButton onClick={send}>Pay</AsyncButton>);
  const button = screen.getByRole<HTMLButtonElement>('button', { name: 'Pay' });
  // Both come before anything is drawn again.
  act(() => {
    button.click();
    button.click();
  });
  expect(send).toHaveBeenCalledTimes(1);
  expect([button.disabled, button.getAttribute('aria-busy')]).toEqual([true, 'true']);
  // The async `act` also waits for what follows the promise, so the button is free again before
  // the next check.
  await act(async () => end());
  expect(button.disabled).toBe(false);
  act(() => button.click());
  expect(send).toHaveBeenCalledTimes(2);
});

it('says after a while that it is still at work', async () => {
  vi.useFakeTimers();
  render(<AsyncButton isLoading>Pay</AsyncButton>);
  expect(screen.queryByText('Content Loading...')).toBeNull();
  // Just the delay that `BusyNotice` waits; a shorter step would leave its text empty.
  act(() => void vi.advanceTimersByTime(1_000));
  expect(screen.getByText('Content Loading...').getAttribute('aria-live')).toBe('polite');
  expect(screen.getByRole('button', { name: 'Pay' })).toBeTruthy();
  vi.useRealTimers();
});

it('the compiler refuses an async handler on a plain button', () => {
  const send = async () => {};
  // @ts-expect-error -- it would send twice on a double press
  expect(<Button onClick={send}>Pay</Button>).toBeTruthy();
});
