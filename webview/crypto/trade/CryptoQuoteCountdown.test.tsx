import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CryptoQuoteCountdown } from './CryptoQuoteCountdown';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// A press by key counts as no click, the second half of a double click as two.
test.each([0, 2])('a second quick press (%d) on the form’s button buys nothing; one that follows reading does', async (detail) => {
  const submit = vi.fn(async () => {});
  render(<CryptoQuoteCountdown submitLabel="Buy now" submit={submit} requestNewQuote={submit} onUncertain={() => {}} />);
  const press = () => fireEvent.click(screen.getByRole('button'), { detail });
  press();
  expect(submit).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  press();
  expect(submit).toHaveBeenCalledOnce();
});
