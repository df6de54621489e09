import { lazy, Suspense, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { isMobileBuild } from '@/core/rest';
import { getActiveProfile, getSession, isSwitchingProfile } from '@/core/session';
import { getBootstrap } from '@/core/store';
import { ThemeProvider } from '@/core/theme';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { L10nProvider } from '@/ui-kit/text/L10nProvider';
import { Drawers } from './Drawers';
import { FeatureRoutes } from './FeatureRoutes';
import { GuardedRouter } from './GuardedRouter';
import { HeaderSpace } from './header/HeaderSpace';
import { LinkInterceptor } from './LinkInterceptor';
import { LostFocusWatcher } from './LostFocusWatcher';
import { MainContent } from './MainContent';
import { NoProfileNotice } from './NoProfileNotice';
import { PageAnnouncer } from './PageAnnouncer';
import { PreAuthRoutes } from './PreAuthRoutes';
import { ProfileSwitchCover } from './ProfileSwitchCover';
import { RouteWatcher } from './RouteWatcher';
import { useClickFocus } from './useClickFocus';
import { useHeldEnter } from './useHeldEnter';
import { useUnansweredOrder } from './useUnansweredOrder';

const BrowserLayout = lazyPage(() => import('./BrowserLayout'), <HeaderSpace />);

/** It comes with the first page of who is signed in: where that is lost, the page says so. */
const SessionInactivityTimer = lazyPage(() => import('./SessionInactivityTimer'), null);

const untilIdle = () =>
  new Promise<unknown>((resolve) => {
    if ('requestIdleCallback' in window) requestIdleCallback(resolve, { timeout: 1_000 });
    else setTimeout(resolve, 200);
  });

/** It comes after the page itself, and nobody misses it where a lost connection keeps it away. */
const InsightServices = lazy<ComponentType>(() =>
  untilIdle()
    .then(() => import('./insight/InsightServices'))
    .catch(() => ({ default: () => null })),
);

/** Every page. The sign-in shows before the start-up is complete. */
export function Application() {
  useClickFocus();
  useHeldEnter();
  const isSignedIn = useSelector((state: RootState) => Boolean(getActiveProfile(state)));
  const isWithoutProfile = useSelector((state: RootState) => Boolean(getSession(state)?.authenticated)) && !isSignedIn;
  useUnansweredOrder();
  const isSwitching = useSelector(isSwitchingProfile);
  const isStarted = useSelector(getBootstrap).status === 'COMPLETE';
  return (
    <L10nProvider>
      <ThemeProvider>
        <GuardedRouter>
          {isSignedIn && !isMobileBuild() && (
            <ErrorBoundary>
              <BrowserLayout />
            </ErrorBoundary>
          )}
          <LinkInterceptor />
          <RouteWatcher />
          {/* Another page than the sign-in: it takes its place below the header and doesn't move there. */}
          <MainContent
            key={isSignedIn ? 'signed-in' : 'signed-out'}
            awaitsLetters={isSignedIn}
            awaitsExtensions={isSignedIn && !isStarted}
          >
            {isWithoutProfile ? <NoProfileNotice /> : isSignedIn ? <FeatureRoutes /> : <PreAuthRoutes />}
          </MainContent>
          <LostFocusWatcher />
          <PageAnnouncer />
          {/* Its records name the browser by the fingerprint, which a new one may not have yet. */}
          <Suspense>{isStarted && <InsightServices />}</Suspense>
          {(isSignedIn || isWithoutProfile) && (
            <ErrorBoundary fallback={null}>
              <SessionInactivityTimer />
            </ErrorBoundary>
          )}
          <Drawers />
          {isSwitching && <ProfileSwitchCover />}
        </GuardedRouter>
      </ThemeProvider>
    </L10nProvider>
  );
}
