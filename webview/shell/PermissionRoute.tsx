/*
 * Wraps the router's `Route` so that a page shows only with its permission. The permission is read
 * from the store through a selector, so a change replaces a page already open with the fallback. A
 * permitted component gets its own error boundary and loading screen.
 */
import { Suspense, useEffect, type ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { Route, type RouteComponentProps, type RouteProps } from '@/core/router';
import { hasPermission, type Permission } from '@/core/settings';
import { ErrorBoundary } from '@/ui-kit/overlays/ErrorBoundary';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { ScreenLoading } from '@/ui-kit/pages/ScreenLoading';

export interface PermissionRouteProps extends Omit<RouteProps, 'render' | 'children'> {
  /**
   * Must be passed even when it is undefined, so that a caller can't forget it unnoticed.
   */
  permission: Permission | undefined;
  /** Shown to those who may not see the component. */
  fallback?: ComponentType<any>;
}

export function PermissionRoute({
  component: Component,
  permission,
  fallback = PageNotFound,
  ...props
}: PermissionRouteProps) {
  const isAllowed = useSelector((state: RootState) => hasPermission(permission, state));
  useEffect(() => {
    if (!isAllowed) console.warn('User does not have permission to access this route.');
  }, [isAllowed]);

  if (!isAllowed) return <Route {...props} component={fallback} />;
  if (!Component) return <Route {...props} />;
  // The location's key resets the boundary, so a page that failed is tried again after the next
  // navigation.
  return (
    <Route
      {...props}
      render={(routing: RouteComponentProps) => (
        <ErrorBoundary resetKey={routing.location.key}>
          <Suspense fallback={<ScreenLoading />}>
            <Component {...routing} />
          </Suspense>
        </ErrorBoundary>
      )}
    />
  );
}
