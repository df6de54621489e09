import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { closeAllDrawers } from '@/core/drawer';
import { eventService } from '@/core/events';
import { getNavItems } from '@/core/navigation';
import { useLocation } from '@/core/router';
import { getBootstrap } from '@/core/store';
import { showLateFonts } from '@/core/theme/webFonts';
import { setDocumentTitleFromNav } from '@/ui-kit/pages/documentTitle';
import { setRoute } from './setRoute';

let routeClass = '';

/** Styles and extensions address a page by the body's class: route__accounts-id. */
function setRouteClass(path: string): void {
  const segments = path.split('/').map((segment) => (segment.includes(':') || !Number.isNaN(Number(segment)) ? 'id' : segment));
  const next = `route__${segments.join('-')}`;
  const { classList } = document.body;
  if (routeClass) classList.remove(routeClass);
  // A typed address may hold what no class name can.
  routeClass = next.replace(/\s+/g, '-');
  classList.add(routeClass);
}

export function RouteWatcher() {
  const dispatch = useDispatch();
  const location = useLocation();
  const navItems = useSelector(getNavItems);
  const isStarted = useSelector(getBootstrap).status === 'COMPLETE';
  const path = location.pathname.slice(1);

  // Before the next page measures itself.
  useLayoutEffect(showLateFonts, [path]);

  useEffect(() => {
    setDocumentTitleFromNav(navItems, path);
    setRouteClass(path);
  }, [location, navItems, path]);

  useEffect(() => {
    // The sign-in shows before the bank's extensions are there to hear of it.
    if (!isStarted) return;
    eventService.dispatchEvent('navigation', path);
    const timer = setTimeout(() => eventService.executeRouteListeners(path));
    return () => clearTimeout(timer);
  }, [isStarted, location, path]);

  useEffect(() => {
    dispatch(setRoute(path));
    window.scrollTo(0, 0);
  }, [location, path, dispatch]);

  useEffect(() => {
    dispatch(closeAllDrawers());
  }, [path, dispatch]);

  return null;
}
