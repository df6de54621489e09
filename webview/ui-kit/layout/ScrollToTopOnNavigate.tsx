/*
 * Scrolls the window to the top when the location object changes, but not on first showing, as the
 * ref already holds that location.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import type { Location } from '@/core/router';

export function ScrollToTopOnNavigate({ location, children }: { location: Location; children?: ReactNode }) {
  const shown = useRef(location);
  useEffect(() => {
    if (location === shown.current) return;
    shown.current = location;
    window.scrollTo(0, 0);
  }, [location]);
  return <>{children}</>;
}
