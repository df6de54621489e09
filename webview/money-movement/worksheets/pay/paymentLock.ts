import { useSyncExternalStore } from 'react';

let isHeld = false;
const listeners = new Set<() => void>();

function hold(value: boolean) {
  isHeld = value;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** True while a batch is on its way, also for who has left its page and come back. */
export const useIsPaying = (): boolean => useSyncExternalStore(subscribe, () => isHeld);

/** One batch at a time: while one is on its way, another is not even begun. */
export async function runAlone<Result>(pay: () => Promise<Result>): Promise<Result | undefined> {
  if (isHeld) return undefined;
  hold(true);
  try {
    return await pay();
  } finally {
    hold(false);
  }
}
