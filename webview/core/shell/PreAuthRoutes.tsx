import { useEffect } from 'react';
import { isMobileApp } from '@/core/bridge';
import { extensionRegistry } from '@/core/extension-host';
import type { RouteConfig } from '@/core/featureModule';
import { Redirect, Route, Switch } from '@/core/router';
import { buildRoutes } from './buildRoutes';
import { lazyPage } from './lazyPage';

const login: RouteConfig = {
  path: '/login',
  permission: 'anonymous:prevent',
  component: lazyPage(() => import('@/login/LoginPage')),
};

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
  const routes = [login, ...extensionPreventRoutes, ...extensionAnonymousRoutes];
  return (
    <Switch>
      {routes.flatMap((route) => buildRoutes(route, '/pre-auth'))}
      <Route component={ToSignIn} />
    </Switch>
  );
}
