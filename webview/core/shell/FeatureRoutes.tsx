/*
 * Loads the feature modules, then draws their pages together with those of the extensions. Until
 * the modules arrive a progress sign shows, or a failure notice if loading failed. Addresses left
 * over under /pre-auth lead to the page wanted before sign-in, and whatever matches nothing ends
 * at the not-found page.
 */
import { useSelector } from 'react-redux';
import { extensionRegistry } from '@/core/extension-host';
import { Redirect, Route, Switch, useLocation } from '@/core/router';
import { getActiveProfileType } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { buildRoutes } from './buildRoutes';
import { HOME } from './home';
import { LoadingFailed } from './LoadingFailed';
import { loadFeatureModules } from './loadFeatureModules';
import { PageNotFound } from './PageNotFound';
import type { SignInState } from './PreAuthRoutes';
import { ScreenLoading } from './ScreenLoading';
import { useOwnPages } from './useOwnPages';

/** Leaves the sign-in for the page that was asked for before it. */
function ToWantedPage() {
  const { state } = useLocation<SignInState | undefined>();
  return <Redirect to={state?.wantedPage ?? HOME} />;
}

/** The pages of the signed-in application. */
export function FeatureRoutes() {
  const profileType = useSelector(getActiveProfileType);
  useOwnPages();
  // The modules start once for the life of the page, so the profile type of the first call is the
  // one their navigation is set up with.
  const [modules, { error }] = useAsync(() => loadFeatureModules(profileType));
  if (!modules) return error ? <LoadingFailed /> : <ScreenLoading />;

  // Extension routes stand first, so that they win over a feature page with the same path.
  const routes = [...extensionRegistry.extensionAuthRoutes, ...modules.flatMap((module) => module.getRouteConfig())];
  return (
    <Switch>
      <Redirect from="/" exact to={HOME} />
      {routes.flatMap((route) => buildRoutes(route, '/', profileType))}
      {extensionRegistry.extensionAnonymousRoutes.flatMap((route) => buildRoutes(route, '/pre-auth', profileType))}
      <Route path="/pre-auth" component={ToWantedPage} />
      <Route component={PageNotFound} />
    </Switch>
  );
}
