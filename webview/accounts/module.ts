import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const accountsModule: FeatureModule = {
  getRouteConfig: () => [
    {
      path: '/accounts',
      permission: 'accounts.read',
      childRoutes: [
        { path: '/overview', permission: 'accounts.read', component: ComingSoonNotice },
        { path: '/documents', permission: 'accounts.documents.read', component: ComingSoonNotice },
        { path: '/:id', permission: 'accounts.read', component: ComingSoonNotice },
      ],
    },
  ],
  getNavConfig: () => [
    {
      title: 'nav.accounts',
      href: 'accounts',
      role: 'accounts.read',
      position: 1,
      subitems: [
        { title: 'nav.accounts.overview', href: 'accounts/overview', role: 'accounts.documents.read', position: 1 },
        { title: 'nav.accounts.documents', href: 'accounts/documents', role: 'accounts.documents.read', position: 2 },
      ],
    },
  ],
};

export default accountsModule;
