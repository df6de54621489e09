import { useCallback, useEffect, useRef, useState } from 'react';

interface PromiseStatus {
  isLoading: boolean;
  loading: boolean;
  error: unknown;
}

const statusOf = (isLoading: boolean, error?: unknown): PromiseStatus => ({ isLoading, loading: isLoading, error });

/**
 * Runs the function when the screen appears and again whenever a dependency
 * changes. Only the latest run's outcome is kept; its value stays while the next
 * run is under way, and after a failure.
 */
export function usePromise<Value>(run: () => Promise<Value>, dependencies: readonly unknown[] = []) {
  const [value, setValue] = useState<Value>();
  const [status, setStatus] = useState(() => statusOf(true));
  const latestRun = useRef<Promise<unknown>>(undefined);
  const currentFunction = useRef(run);
  useEffect(() => {
    currentFunction.current = run;
  });

  const refetch = useCallback((): Promise<Value | undefined> => {
    // The function may throw before it returns a promise.
    const running = (async () => currentFunction.current())();
    latestRun.current = running;
    setStatus(statusOf(true));
    return running.then(
      (result) => {
        if (latestRun.current === running) {
          setValue(() => result);
          setStatus(statusOf(false));
        }
        return result;
      },
      (error: unknown) => {
        if (latestRun.current === running) setStatus(statusOf(false, error));
        return undefined;
      },
    );
  }, []);

  useEffect(() => {
    // Each run begins with the loading state.
    // oxlint-disable-next-line react/set-state-in-effect
    void refetch();
    return () => {
      latestRun.current = undefined;
    };
    // The caller names what the function depends on.
    // oxlint-disable-next-line react/exhaustive-deps
  }, dependencies);

  return [value, status, refetch] as const;
}
