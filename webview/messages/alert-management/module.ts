/*
 * Offers the alert management page to the app under its path and read permission, loading it
 * through a dynamic import.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const AlertManagementPage = lazyPage(() => import('./AlertManagementPage'));

const alertManagementFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: '/alert-management', permission: 'settings.alerts.read', component: AlertManagementPage },
  ],
};

export default alertManagementFeature;
