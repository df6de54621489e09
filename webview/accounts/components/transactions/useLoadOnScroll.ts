import { useEffect, useEffectEvent } from 'react';

/** How far above the end of the page the next rows are asked for, in pixels. */
const AHEAD = 300;

/** Calls `onNearEnd` while the user scrolls near the end of the page. */
export function useLoadOnScroll(isEnabled: boolean, onNearEnd: () => void): void {
  const onScroll = useEffectEvent(() => {
    if (window.innerHeight + window.scrollY >= document.body.scrollHeight - AHEAD) onNearEnd();
  });
  useEffect(() => {
    if (!isEnabled) return undefined;
    const listener = () => onScroll();
    window.addEventListener('scroll', listener, { passive: true });
    window.addEventListener('touchmove', listener, { passive: true });
    return () => {
      window.removeEventListener('scroll', listener);
      window.removeEventListener('touchmove', listener);
    };
  }, [isEnabled]);
}
