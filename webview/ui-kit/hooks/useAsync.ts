import { useEffect, useEffectEvent } from 'react';
import { usePromise } from '@/core/browser/usePromise';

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
 * What other screens need as well is handed to `onLoad`, never written by the loader: a value that comes too late, or
 * after the screen is gone, doesn't get there.
 */
export function useAsync<Value>(
  loader: () => Promise<Value>,
  options: readonly unknown[] | AsyncOptions = [],
  onLoad?: (value: NoInfer<Value>) => void,
): readonly [Value | undefined, AsyncProgress, () => Promise<unknown>] {
  const { watchers = [], onError }: AsyncOptions = isList(options) ? { watchers: options } : options;
  const [value, progress, reload] = usePromise(loader, watchers);

  // Every outcome brings a record of its own.
  const report = useEffectEvent(() => {
    if (progress.error !== undefined) onError?.(progress.error);
    else if (!progress.isLoading) onLoad?.(value as Value);
  });
  useEffect(() => report(), [progress]);

  return [value, progress, reload];
}

const isList = (options: readonly unknown[] | AsyncOptions): options is readonly unknown[] => Array.isArray(options);
