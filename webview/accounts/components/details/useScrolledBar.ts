import { useEffect, useState } from 'react';
import { isIOS, isMobileDevice, isTablet } from '@/core/bridge';
import { mediaQueryConditions } from '@/core/theme';
import { triggerStickyUpdate } from '@/ui-kit/hooks/triggerStickyUpdate';

const PHONE_WIDTH = 768;
const WAIT_MS = 50;

const thresholdFor = (width: number) => (width <= PHONE_WIDTH ? 100 : 200);

/** How far down the page's own header reaches. */
function findTopOffset(): number {
  const isPhone = window.matchMedia(mediaQueryConditions.md.max).matches;
  const header = document.querySelector(isPhone ? '.page-header-non-desktop' : '.main-header');
  if (!header) return 0;
  return Math.max(0, header.getBoundingClientRect().bottom);
}

/** Runs at once, and once more after a burst of calls has ended. */
function throttle(run: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isCalledAgain = false;
  const call = () => {
    if (timer) {
      isCalledAgain = true;
      return;
    }
    run();
    timer = setTimeout(() => {
      timer = undefined;
      if (isCalledAgain) {
        isCalledAgain = false;
        call();
      }
    }, WAIT_MS);
  };
  return Object.assign(call, { cancel: () => clearTimeout(timer) });
}

/** Whether the page is scrolled so far that the account's header is out of sight. */
export function useScrolledBar() {
  const [shown, setShown] = useState(false);
  const [topOffset, setTopOffset] = useState(0);

  useEffect(() => {
    let width = window.innerWidth;
    const measure = () => setTopOffset(findTopOffset());
    const onScroll = throttle(() => {
      // A notice above the header scrolls away before it sticks.
      measure();
      setShown(window.scrollY >= thresholdFor(width));
    });
    const onResize = throttle(() => {
      // Its browser bars come and go while scrolling there.
      const isSameWidth = window.innerWidth === width;
      if (isSameWidth && isIOS() && (isMobileDevice() || isTablet())) return;
      width = window.innerWidth;
      onScroll();
      triggerStickyUpdate();
    });

    measure();
    window.addEventListener('scroll', onScroll, { passive: true });
    window.addEventListener('resize', onResize);
    return () => {
      window.removeEventListener('scroll', onScroll);
      window.removeEventListener('resize', onResize);
      onScroll.cancel();
      onResize.cancel();
    };
  }, []);

  return { shown, topOffset };
}
