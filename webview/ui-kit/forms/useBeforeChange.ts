import { useCallback, useEffect, useRef } from 'react';

/**
 * Holds a choice back until `beforeChange` agrees. Only the latest choice counts:
 * an earlier one whose answer comes late is dropped.
 */
export function useBeforeChange<T>(
  beforeChange: ((option: T) => PromiseLike<unknown>) | undefined,
  change: (option: T | null | undefined) => void,
): (option: T | null | undefined) => void {
  const latest = useRef({ beforeChange, change });
  const lastRun = useRef(0);

  useEffect(() => {
    latest.current = { beforeChange, change };
  });

  return useCallback((option) => {
    lastRun.current += 1;
    const run = lastRun.current;
    const ask = latest.current.beforeChange;
    if (!ask || option === null || option === undefined) {
      latest.current.change(option);
      return;
    }
    ask(option).then(
      () => {
        if (run === lastRun.current) latest.current.change(option);
      },
      () => undefined,
    );
  }, []);
}
