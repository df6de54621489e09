import { useEffect, useRef } from 'react';
import { useLocation } from '@/core/router';

/**
 * Leaving a page takes away the button that led on, and the focus with it. It goes to the
 * new page's content, so that keyboard and screen reader go on there rather than nowhere.
 * Stands after the content: pages that place the focus themselves come first.
 */
export function LostFocusWatcher() {
  const { pathname } = useLocation();
  const last = useRef<Element>(null);

  useEffect(() => {
    const remember = ({ target }: FocusEvent) => {
      last.current = target as Element;
    };
    document.addEventListener('focusin', remember);
    return () => document.removeEventListener('focusin', remember);
  }, []);

  useEffect(() => {
    const isLost = document.activeElement === document.body && last.current?.isConnected === false;
    if (isLost) document.getElementById('main')?.focus({ preventScroll: true });
  }, [pathname]);

  return null;
}
