import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const userManagementModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/user-management', permission: 'settings.usermanagement.read', component: ComingSoonNotice }],
};

export default userManagementModule;
