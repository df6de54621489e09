import { useCallback, useEffect, useRef, useState } from 'react';

interface PromiseStatus {
  isLoading: boolean;
  loading: boolean;
  error: unknown;
  /** Why the last `reread` failed. What was read before is still there, and may be old. */
  rereadError?: unknown;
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

  const finish = useCallback((running: Promise<Value>, onFailure: (error: unknown) => void): Promise<Value | undefined> => {
    latestRun.current = running;
    return running.then(
      (result) => {
        if (latestRun.current === running) {
          setValue(() => result);
          setStatus(statusOf(false));
        }
        return result;
      },
      (error: unknown) => {
        if (latestRun.current === running) onFailure(error);
        return undefined;
      },
    );
  }, []);

  const refetch = useCallback((): Promise<Value | undefined> => {
    setStatus(statusOf(true));
    // The function may throw before it returns a promise.
    return finish((async () => currentFunction.current())(), (error) => setStatus(statusOf(false, error)));
  }, [finish]);

  /** Brings what is there up to date, unseen, with one more try. What was still on its way, or has failed, is loaded as ever. */
  const reread = useCallback(() => {
    const run = async () => currentFunction.current();
    void finish(run().catch(run), (error) =>
      setStatus((held) => (held.isLoading || held.error !== undefined ? statusOf(false, error) : { ...held, rereadError: error })),
    );
  }, [finish]);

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

  return [value, status, refetch, reread] as const;
}
