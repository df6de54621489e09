import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const alertManagementModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/alert-management', permission: 'settings.alerts.read', component: ComingSoonNotice }],
};

export default alertManagementModule;
