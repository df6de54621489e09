import { useEffect, useRef } from 'react';
import { useLocation } from '@/core/router';
import { quietFocus } from '@/ui-kit/style';

/** Whatever places the focus itself comes first. */
const PATIENCE = 300;

/**
 * A press may take away the button that was pressed, and the focus with it: a step that is done, a row that
 * is deleted, a page that is left. Keyboard and screen reader then go on in its place rather than nowhere.
 * Stands after the content: pages that place the focus themselves come first.
 */
export function LostFocusWatcher() {
  const { pathname } = useLocation();
  /** The element that had the focus last, and all it stood in. */
  const place = useRef<HTMLElement[]>([]);

  const isLost = () => document.activeElement === document.body && place.current[0]?.isConnected === false;

  useEffect(() => {
    const remember = ({ target }: FocusEvent) => {
      place.current = [];
      for (let element = target as HTMLElement | null; element; element = element.parentElement) place.current.push(element);
    };
    // Who has left a field on purpose is not taken back to where it stood. A button that waits was not left.
    const forget = ({ target }: FocusEvent) =>
      setTimeout(() => {
        const isLeft = target === place.current[0] && !place.current[0].matches(':disabled');
        if (isLeft && document.activeElement === document.body && !isLost()) place.current = [];
      });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const observer = new MutationObserver(() => {
      if (timer !== undefined || !isLost()) return;
      timer = setTimeout(() => {
        timer = undefined;
        if (!isLost()) return;
        const isLeft = (element: Element) =>
          element.isConnected && element.textContent && element.closest('#main, [role="dialog"]');
        const rest = place.current.find(isLeft) ?? document.getElementById('main');
        if (!rest) return;
        if (!rest.hasAttribute('tabindex')) rest.tabIndex = -1;
        rest.classList.add(quietFocus);
        rest.focus({ preventScroll: true });
      }, PATIENCE);
    });
    document.addEventListener('focusin', remember);
    document.addEventListener('focusout', forget);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      document.removeEventListener('focusin', remember);
      document.removeEventListener('focusout', forget);
      observer.disconnect();
      clearTimeout(timer);
    };
  }, []);

  useEffect(() => {
    if (isLost()) document.getElementById('main')?.focus({ preventScroll: true });
  }, [pathname]);

  return null;
}
