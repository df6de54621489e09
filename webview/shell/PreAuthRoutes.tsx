import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isMobileApp } from '@/core/bridge';
import { extensionRegistry } from '@/core/extensions';
import { Redirect, Route, Switch, useLocation } from '@/core/router';
import { getBootstrap } from '@/core/store';
import login from '@/login/module';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { buildRoutes } from './buildRoutes';
import { fetchOverviewAhead } from './loadFeatureModules';

/** Navigation state of the sign-in page. */
export interface SignInState {
  wantedPage: string;
}

/** Sign-in belongs to the native app where there is one. */
function ToSignIn() {
  const isNative = isMobileApp();
  const { pathname, search } = useLocation();
  useEffect(() => {
    if (isNative) window.location.assign('/velto:returnToNativeLogin');
  }, [isNative]);
  if (isNative) return null;
  const state: SignInState = { wantedPage: pathname + search };
  return <Redirect to={{ pathname: '/pre-auth/login', state }} />;
}

/** The pages that show while nobody is signed in. */
export function PreAuthRoutes() {
  const isStarted = useSelector(getBootstrap).status === 'COMPLETE';
  useEffect(() => {
    // Not sooner, or it would hold up the sign-in page itself. A password manager's entry counts like a typed one.
    window.addEventListener('input', fetchOverviewAhead, { once: true });
    return () => window.removeEventListener('input', fetchOverviewAhead);
  }, []);
  // Read anew at each address: an extension may have come late.
  useLocation();
  const { extensionPreventRoutes, extensionAnonymousRoutes } = extensionRegistry;
  const routes = [...login.getRouteConfig(), ...extensionPreventRoutes, ...extensionAnonymousRoutes];
  return (
    <Switch>
      {routes.flatMap((route) => buildRoutes(route, '/pre-auth'))}
      {/* The bank's extensions may still bring the page. */}
      {!isStarted && <Route path="/pre-auth" component={ScreenLoading} />}
      <Route component={ToSignIn} />
    </Switch>
  );
}
