/*
 * Follows a media condition and renders the component again when its result changes.
 */
import { useCallback, useSyncExternalStore } from 'react';

/** True while the window matches the media condition. */
export function useMediaQuery(condition: string): boolean {
  // Stays the same function per condition; otherwise React would subscribe anew after every
  // render.
  const subscribe = useCallback(
    (onChange: () => void) => {
      const list = window.matchMedia(condition);
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    [condition],
  );
  return useSyncExternalStore(subscribe, () => window.matchMedia(condition).matches);
}
