import { useEffect, useRef } from 'react';
import { useLocation } from '@/core/router';
import { isMobileBuild } from '@/core/rest';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';

/**
 * Screen readers notice a new document, but not a new page of the application: without this, a press
 * on a menu entry stays silent. Where the page has placed the focus itself, that has been read already.
 */
export function PageAnnouncer() {
  const { pathname } = useLocation();
  const shown = useRef(pathname);
  const region = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    if (shown.current === pathname) return;
    shown.current = pathname;
    const say = (text: string) => {
      region.current!.textContent = text;
    };
    say('');
    // The heading comes with the page's code; some pages need a moment for both. Framed pages have none,
    // and in the native app it stands in the app's own header.
    let tries = isMobileBuild() ? 2 : 10;
    let timer = setInterval(() => {
      const heading = document.querySelector('#main h1');
      tries -= 1;
      if (!heading && tries > 0) return;
      clearInterval(timer);
      const isInside = document.activeElement?.parentElement?.closest('#main');
      if (isInside) return;
      say(heading?.textContent ?? document.title);
      // Who reads the page to its end doesn't find it there once more.
      timer = setTimeout(() => say(''), 3_000);
    }, 500);
    return () => clearTimeout(timer);
  }, [pathname]);

  return <VisuallyHiddenText ref={region} aria-live="polite" className="page-announcer" />;
}
