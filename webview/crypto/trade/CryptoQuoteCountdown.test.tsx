import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CryptoQuoteCountdown } from './CryptoQuoteCountdown';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// A press by key counts as no click, the second half of a double click as two, however slow the customer's own are.
test.each([
  [0, 100, 0],
  [2, 700, 1],
])('a second quick press (%d) on the form’s button buys nothing; one that follows reading does', async (second, after, later) => {
  const submit = vi.fn(async () => {});
  render(<CryptoQuoteCountdown submitLabel="Buy now" submit={submit} requestNewQuote={submit} />);
  const press = (detail: number) => fireEvent.click(screen.getByRole('button'), { detail });
  await act(() => vi.advanceTimersByTimeAsync(after));
  press(second);
  expect(submit).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  press(later);
  expect(submit).toHaveBeenCalledOnce();
});

test('after a refusal only a new price is on offer, also on a phone that draws slowly', async () => {
  const submit = vi.fn(() => Promise.reject(new Error('Refused')));
  render(<CryptoQuoteCountdown submitLabel="Buy now" submit={submit} requestNewQuote={submit} />);
  // Inside `act` nothing is drawn: the next second passes before the refusal shows.
  await act(async () => {
    fireEvent.click(screen.getByRole('button'), { detail: 1 });
    await vi.advanceTimersByTimeAsync(1500);
  });
  expect(submit).toHaveBeenCalledOnce();
  expect(screen.queryByRole('button', { name: 'Buy now' })).toBeNull();
});
