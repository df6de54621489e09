import { useEffect, useEffectEvent, useRef } from 'react';
import { usePromise } from '@/core/browser/usePromise';

export interface AsyncOptions {
  /** A change of any of these loads again. */
  watchers?: readonly unknown[];
  onError?: (error: unknown) => void;
  /** A change brings the value up to date without a word: it stays in view meanwhile, and when that fails. */
  news?: unknown;
  /** That has failed. */
  onOld?: (error: unknown) => void;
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
  const { watchers = [], onError, news, onOld }: AsyncOptions = isList(options) ? { watchers: options } : options;
  const [value, progress, reload, reread] = usePromise(loader, watchers);

  const heard = useRef(news);
  useEffect(() => {
    if (heard.current === news) return;
    heard.current = news;
    reread();
  }, [news, reread]);

  // Every outcome brings a record of its own.
  const report = useEffectEvent(() => {
    if (progress.rereadError !== undefined) onOld?.(progress.rereadError);
    else if (progress.error !== undefined) onError?.(progress.error);
    else if (!progress.isLoading) onLoad?.(value as Value);
  });
  useEffect(() => report(), [progress]);

  return [value, progress, reload];
}

export const isList = (options: readonly unknown[] | AsyncOptions): options is readonly unknown[] => Array.isArray(options);
