/*
 * Brings an extension's route, and its child routes by recursion, into the shape of the app's own
 * route configuration.
 */
import type { RouteConfig } from '@/core/featureModule';
import type { ExtensionRoute } from './types';

export function normalizeRoute(route: ExtensionRoute): RouteConfig {
  const { path, href, permission, profileType, component, childRoutes } = route;
  if (href !== undefined) {
    console.warn(
      'The property "href" is deprecated and will be removed in the future. Please use "path" instead.',
    );
  }
  // `path` wins when both are given, even as empty text; with neither, the path is empty.
  return {
    path: path ?? href ?? '',
    permission,
    profileType,
    component,
    childRoutes: childRoutes?.map(normalizeRoute),
  };
}
