import { useCallback, useEffect, useReducer, useRef } from 'react';
import { useIsShown } from './useIsShown';

export const AsyncStatus = { Pending: 'pending', Resolved: 'resolved', Rejected: 'rejected' } as const;
export type AsyncStatus = (typeof AsyncStatus)[keyof typeof AsyncStatus];

interface AsyncState<Value> {
  value: Value | undefined;
  isLoading: boolean;
  error: unknown;
}

type Step<Value> =
  | { status: typeof AsyncStatus.Pending }
  | { status: typeof AsyncStatus.Resolved; value: Value }
  | { status: typeof AsyncStatus.Rejected; error: unknown };

function reduce<Value>(state: AsyncState<Value>, step: Step<Value>): AsyncState<Value> {
  switch (step.status) {
    case AsyncStatus.Pending:
      return { value: state.value, isLoading: true, error: undefined };
    case AsyncStatus.Resolved:
      return { value: step.value, isLoading: false, error: undefined };
    case AsyncStatus.Rejected:
      return { value: state.value, isLoading: false, error: step.error };
  }
}

interface AsyncOptions {
  /** A change of any of these loads again. */
  watchers?: readonly unknown[];
  onError?: (error: unknown) => void;
}

interface AsyncProgress {
  error: any;
  isLoading: boolean;
  loading: boolean;
}

/**
 * Loads a value and keeps it while the next one is on its way:
 * `const [accounts, { isLoading, error }, reload] = useAsync(() => fetchAccounts(id), [id])`.
 */
export function useAsync<Value>(
  loader: () => Promise<Value>,
  options: readonly unknown[] | AsyncOptions = [],
): [Value | undefined, AsyncProgress, () => Promise<void>] {
  const { watchers = [], onError }: AsyncOptions = isList(options) ? { watchers: options } : options;
  const [state, dispatch] = useReducer(reduce<Value>, { value: undefined, isLoading: true, error: undefined });
  const latest = useRef({ loader, onError });
  useEffect(() => {
    latest.current = { loader, onError };
  });

  // Only the run started last may speak, and only while its screen is there.
  const run = useRef(0);
  const isShown = useIsShown();

  const load = useCallback(async () => {
    run.current += 1;
    const own = run.current;
    const isCurrent = () => isShown() && own === run.current;
    dispatch({ status: AsyncStatus.Pending });
    try {
      const value = await latest.current.loader();
      if (isCurrent()) dispatch({ status: AsyncStatus.Resolved, value });
    } catch (error) {
      if (!isCurrent()) return;
      dispatch({ status: AsyncStatus.Rejected, error });
      latest.current.onError?.(error);
    }
  }, [isShown]);

  useEffect(() => {
    void load();
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what to watch
  }, [load, ...watchers]);

  return [state.value, { error: state.error, isLoading: state.isLoading, loading: state.isLoading }, load];
}

const isList = (options: readonly unknown[] | AsyncOptions): options is readonly unknown[] => Array.isArray(options);
