/*
 * Turns a route configuration into a flat list of elements for a `Switch`, parents before
 * children. A route with a component becomes a guarded page, and one with only children becomes a
 * redirect to one of them.
 */
import type { ReactElement } from 'react';
import type { RouteConfig } from '@/core/featureModule';
import { fitsProfileType } from '@/core/navigation';
import { Route } from '@/core/router';
import { ChildRedirect } from './ChildRedirect';
import { PermissionRoute } from './PermissionRoute';

function buildEntry(route: RouteConfig, path: string, profileType: string | undefined): ReactElement[] {
  const { component, permission, childRoutes } = route;
  if (!fitsProfileType(route, profileType)) return [];
  // Not `exact`, so the page also takes the addresses below it, ahead of its children's entries.
  if (component) return [<PermissionRoute key={path} path={path} strict permission={permission} component={component} />];
  if (!childRoutes) return [];
  // Keeps the redirect from choosing a page of another profile type.
  const children = childRoutes.filter((child) => fitsProfileType(child, profileType));
  return [
    <Route key={path} path={path} exact>
      <ChildRedirect parentPath={path} childRoutes={children} />
    </Route>,
  ];
}

/** The route's own entry for a `Switch`, then those of everything below it. */
export function buildRoutes(route: RouteConfig, basePath: string, profileType?: string): ReactElement[] {
  // A base of `/` would otherwise give `//accounts`.
  const path = basePath.replace(/\/$/, '') + route.path;
  // Built even if the parent doesn't fit the profile type, as that drops only the parent's own
  // entry.
  const children = route.childRoutes?.flatMap((child) => buildRoutes(child, path, profileType)) ?? [];
  return [...buildEntry(route, path, profileType), ...children];
}
