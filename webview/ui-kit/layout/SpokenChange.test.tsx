/*
 * Renders SpokenChange under fake timers: a second change within a second restarts the wait, so
 * only $12.00 is spoken, and it is cleared again later.
 */
import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SpokenChange } from './SpokenChange';

it('says what an amount comes to, not every step on the way', () => {
  vi.useFakeTimers();
  const { container, rerender } = render(<SpokenChange text="Total $0.00" />);
  const after = (time: number) => {
    act(() => void vi.advanceTimersByTime(time));
    return container.textContent;
  };
  // The text present at mount counts as known, so no timer starts.
  expect(after(2000)).toBe('');
  rerender(<SpokenChange text="Total $1.00" />);
  expect(after(500)).toBe('');
  rerender(<SpokenChange text="Total $12.00" />);
  expect(after(500)).toBe('');
  expect(after(500)).toBe('Total $12.00');
  expect(after(5000)).toBe('');
  vi.useRealTimers();
});
