import { useCallback, useRef, useState } from 'react';

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | null | undefined)?.then === 'function';

/**
 * Runs one thing at a time: until the promise of the last one settles, a further call does nothing.
 * A failure stays an unhandled rejection, for the page's own error handling.
 */
export function useSingleRun(): [isRunning: boolean, run: (start: () => unknown) => void] {
  const [isRunning, setRunning] = useState(false);
  // The second of two quick presses comes before anything is drawn again.
  const running = useRef(false);
  const run = useCallback((start: () => unknown) => {
    if (running.current) return;
    const result = start();
    if (!isPromise(result)) return;
    running.current = true;
    setRunning(true);
    void Promise.resolve(result).finally(() => {
      running.current = false;
      setRunning(false);
    });
  }, []);
  return [isRunning, run];
}
