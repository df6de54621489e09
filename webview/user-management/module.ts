/*
 * Registers the user management route with the permission it requires, and loads its page lazily
 * through a dynamic import.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const UserManagement = lazyPage(() => import('./users/UserManagement'));

const userManagementFeature: FeatureModule = {
  getRouteConfig: () => [{ path: '/user-management', permission: 'settings.usermanagement.read', component: UserManagement }],
};

export default userManagementFeature;
