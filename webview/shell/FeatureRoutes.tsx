import { useState } from 'react';
import { useSelector } from 'react-redux';
import { extensionRegistry } from '@/core/extensions';
import { HOME, POST_AUTH } from '@/core/navigation/home';
import { Redirect, Route, Switch, useLocation } from '@/core/router';
import { getActiveProfileType, getPostAuthSteps } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { LoadingFailed } from '@/ui-kit/overlays/LoadingFailed';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';
import { buildRoutes } from './buildRoutes';
import { loadFeatureModules } from './loadFeatureModules';
import type { SignInState } from './PreAuthRoutes';
import { useOwnPages } from './useOwnPages';

/** Leaves the sign-in for the page that was asked for before it. */
function ToWantedPage() {
  const { state } = useLocation<SignInState | undefined>();
  return <Redirect to={state?.wantedPage ?? HOME} />;
}

/** Whoever signs in still owing the bank something comes to its pages first, and from there to the page in mind. */
function usePostAuth(): SignInState | undefined {
  const { pathname, search, state } = useLocation<SignInState | undefined>();
  const owesSteps = useSelector(getPostAuthSteps).length > 0;
  const [isDue, setDue] = useState(owesSteps);
  // Nobody is called away from a page because of what comes up later.
  if (isDue && !owesSteps) setDue(false);
  if (!isDue || !owesSteps || pathname === POST_AUTH) return undefined;
  return { wantedPage: state?.wantedPage ?? (pathname.startsWith('/pre-auth') ? HOME : pathname + search) };
}

/** The pages of the signed-in application. */
export function FeatureRoutes() {
  const postAuth = usePostAuth();
  const profileType = useSelector(getActiveProfileType);
  const areOwnPages = useOwnPages();
  const [modules, { error }] = useAsync(() => loadFeatureModules(profileType));
  if (!areOwnPages) return null;
  if (!modules) return error ? <LoadingFailed /> : <ScreenLoading />;

  if (postAuth) return <Redirect to={{ pathname: POST_AUTH, state: postAuth }} />;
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
