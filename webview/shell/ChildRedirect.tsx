import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RouteConfig } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { Redirect } from '@/core/router';
import { hasPermission } from '@/core/settings';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';

interface ChildRedirectProps {
  parentPath: string;
  childRoutes: RouteConfig[];
}

/** Leads from an area's own address to the first of its pages that the user may see. */
export function ChildRedirect({ parentPath, childRoutes }: ChildRedirectProps) {
  const child = useSelector((state: RootState) =>
    childRoutes.find(({ permission }) => hasPermission(permission, state)),
  );
  useEffect(() => {
    if (!child) console.error('No child route with permission found.');
  }, [child]);
  return child ? <Redirect to={parentPath + child.path} /> : <PageNotFound />;
}
