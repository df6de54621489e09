import { useSyncExternalStore } from 'react';
import { mediaQueryConditions } from '@/core/theme/breakpoints';

const query = () => window.matchMedia(mediaQueryConditions.md.max);
const listeners = new Set<() => void>();
let holds = 0;
let held = false;

/**
 * Keeps the layout of the page until the returned function is called. Whoever turns the phone while a drawer is open
 * would otherwise lose it, and what was typed there, with the part of the page that it belongs to.
 */
export function holdLayout(): () => void {
  if (!holds) held = query().matches;
  holds += 1;
  return () => {
    holds -= 1;
    if (!holds) for (const listener of listeners) listener();
  };
}

function subscribe(onChange: () => void) {
  const width = query();
  width.addEventListener('change', onChange);
  listeners.add(onChange);
  return () => {
    width.removeEventListener('change', onChange);
    listeners.delete(onChange);
  };
}

/** Phone width, not the native app: that is `isMobileApp`. */
export const useIsMobile = (): boolean => useSyncExternalStore(subscribe, () => (holds ? held : query().matches));
