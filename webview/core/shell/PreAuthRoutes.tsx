import { useEffect } from 'react';
import { isMobileApp } from '@/core/bridge';
import { extensionRegistry } from '@/core/extension-host';
import { Redirect, Route, Switch } from '@/core/router';
import login from '@/login/module';
import { buildRoutes } from './buildRoutes';

/** Sign-in belongs to the native app where there is one. */
function ToSignIn() {
  const isNative = isMobileApp();
  useEffect(() => {
    if (isNative) window.location.assign('/velto:returnToNativeLogin');
  }, [isNative]);
  return isNative ? null : <Redirect to="/pre-auth/login" />;
}

/** The pages that show while nobody is signed in. */
export function PreAuthRoutes() {
  const { extensionPreventRoutes, extensionAnonymousRoutes } = extensionRegistry;
  const routes = [...login.getRouteConfig(), ...extensionPreventRoutes, ...extensionAnonymousRoutes];
  return (
    <Switch>
      {routes.flatMap((route) => buildRoutes(route, '/pre-auth'))}
      <Route component={ToSignIn} />
    </Switch>
  );
}
