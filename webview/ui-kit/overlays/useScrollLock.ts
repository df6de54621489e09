import { useLayoutEffect } from 'react';
import { holdLayout } from '@/ui-kit/hooks/useIsMobile';

let locks = 0;

/** The page scrolls again when the last of all open drawers and dialogs is gone. */
export function useScrollLock(active: boolean): void {
  useLayoutEffect(() => {
    if (!active) return undefined;
    const releaseLayout = holdLayout();
    locks += 1;
    document.body.style.overflow = 'hidden';
    return () => {
      locks -= 1;
      if (!locks) document.body.style.overflow = '';
      releaseLayout();
    };
  }, [active]);
}
