import { useSelector } from 'react-redux';
import { extensionRegistry } from '@/core/extension-host';
import { Redirect, Route, Switch } from '@/core/router';
import { getActiveProfileType } from '@/core/session';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { buildRoutes } from './buildRoutes';
import { LoadingFailed } from './LoadingFailed';
import { loadFeatureModules } from './loadFeatureModules';
import { PageNotFound } from './PageNotFound';

const HOME = '/accounts/overview';

/** The pages of the signed-in application. */
export function FeatureRoutes() {
  const profileType = useSelector(getActiveProfileType);
  const [modules, { error }] = useAsync(() => loadFeatureModules(profileType));
  if (!modules) return error ? <LoadingFailed /> : null;

  const routes = [...extensionRegistry.extensionAuthRoutes, ...modules.flatMap((module) => module.getRouteConfig())];
  return (
    <Switch>
      <Redirect from="/" exact to={HOME} />
      {routes.flatMap((route) => buildRoutes(route, '/', profileType))}
      {extensionRegistry.extensionAnonymousRoutes.flatMap((route) => buildRoutes(route, '/pre-auth', profileType))}
      <Redirect from="/pre-auth" to={HOME} />
      <Route component={PageNotFound} />
    </Switch>
  );
}
