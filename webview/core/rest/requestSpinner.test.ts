/*
 * Checks with fake timers that overlapping requests share one progress bar.
 */
import { expect, it, vi } from 'vitest';
import { progressBar } from './progressBar';
import { RequestSpinner } from './requestSpinner';

it('starts once for a burst of requests and finishes a second after the last one', () => {
  vi.useFakeTimers();
  const start = vi.spyOn(progressBar, 'start');
  const done = vi.spyOn(progressBar, 'done');
  const spinner = new RequestSpinner();

  spinner.stopSpinner();
  spinner.startSpinner();
  spinner.startSpinner();
  vi.advanceTimersByTime(5000);
  spinner.stopSpinner();
  vi.advanceTimersByTime(200);
  // This stop, at 5200 ms, sets the one-second delay anew, so the bar ends at 6200 ms and not at
  // 6000.
  spinner.stopSpinner();
  vi.advanceTimersByTime(999);
  expect([start.mock.calls.length, done.mock.calls.length]).toEqual([1, 0]);
  vi.advanceTimersByTime(1);
  expect(done).toHaveBeenCalledOnce();
  vi.useRealTimers();
});
