/*
 * Splits the area by address between joining, the activity and all other steps, and remembers
 * where leaving it leads to for the two routers that need it.
 */
import { useState } from 'react';
import { isMobileApp } from '@/core/bridge';
import { useLocation } from '@/core/router';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { CLOSE_ZELLE_MODAL, readEntryPoint } from './frame/leave';
import { ZellePaths } from './paths';
import { ZelleRouter } from './ZelleRouter';

const ZelleEnrollmentRouter = lazyPage(() => import('./enrolment/ZelleEnrollmentRouter'));
const ZelleActivityRoutes = lazyPage(() => import('./activity/ZelleActivityRoutes'));

/**
 * The added slash keeps out paths that merely begin alike: '/a/bc' isn't below '/a/b', but
 * '/a/b/c' is.
 */
const isBelow = (pathname: string, path: string) => pathname === path || pathname.startsWith(`${path}/`);

/**
 * Where leaving the area leads to: what the address last named, though it has long dropped it. The native app closes
 * its window instead.
 */
function useEntryPoint(): string {
  const { search } = useLocation();
  const goBack = new URLSearchParams(search).get('goBack');
  const named = goBack ? readEntryPoint(goBack) : undefined;
  const [entryPoint, setEntryPoint] = useState(named ?? (isMobileApp() ? CLOSE_ZELLE_MODAL : '/'));
  // Setting the state while rendering keeps the newest name for later addresses without goBack;
  // the comparison ends the repetition once both agree.
  if (named && named !== entryPoint) setEntryPoint(named);
  return named ?? entryPoint;
}

export function ZelleRootRoutes() {
  const { pathname } = useLocation();
  const zelleEntryPointUrl = useEntryPoint();
  if (isBelow(pathname, ZellePaths.Enroll)) return <ZelleEnrollmentRouter zelleEntryPointUrl={zelleEntryPointUrl} />;
  if (isBelow(pathname, ZellePaths.Activity)) return <ZelleActivityRoutes />;
  return <ZelleRouter zelleEntryPointUrl={zelleEntryPointUrl} />;
}
