/*
 * Turns routes as extensions give them into the application's own shape, level by level. Each
 * route yields a list of one or none, and flattening joins them, so a route that is left out takes
 * its children with it.
 */
import type { RouteConfig } from '@/core/featureModule';
import type { ExtensionRoute } from './types';

function normalizeRoute(route: ExtensionRoute): RouteConfig[] {
  const { path, href, permission, profileType, component, childRoutes } = route;
  if (href !== undefined) {
    console.warn(
      'The property "href" is deprecated and will be removed in the future. Please use "path" instead.',
    );
  }
  // `path` wins where both are given.
  const address = path ?? href;
  if (!address) {
    // Such a route would match every address and cover the application's own pages.
    console.error('A route without "path" is left out.');
    return [];
  }
  return [
    {
      path: address,
      permission,
      profileType,
      component,
      childRoutes: childRoutes && normalizeRoutes(childRoutes),
    },
  ];
}

export const normalizeRoutes = (routes: ExtensionRoute[]): RouteConfig[] => routes.flatMap(normalizeRoute);
