import { useSyncExternalStore } from 'react';

let isHeld = false;
const listeners = new Set<() => void>();

function set(held: boolean): void {
  isHeld = held;
  for (const listener of listeners) listener();
}

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * One thing that moves money at a time, on the whole page: whoever leaves the area and comes back while an answer is
 * still awaited finds it held.
 */
export async function withLock(run: () => Promise<void>): Promise<void> {
  if (isHeld) return;
  set(true);
  try {
    await run();
  } finally {
    set(false);
  }
}

export const useIsLocked = (): boolean => useSyncExternalStore(listen, () => isHeld);
