import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/core/shell/lazyPage';

const AlertManagementPage = lazyPage(() => import('./AlertManagementPage'));

const alertManagementFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: '/alert-management', permission: 'settings.alerts.read', component: AlertManagementPage },
  ],
};

export default alertManagementFeature;
