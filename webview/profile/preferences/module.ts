/*
 * Puts the page at `/preferences` behind the `settings.read` permission, and imports it
 * dynamically to keep its code out of this module.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const PreferencesPage = lazyPage(() => import('./PreferencesPage'));

const preferencesFeature: FeatureModule = {
  getRouteConfig: () => [{ path: '/preferences', permission: 'settings.read', component: PreferencesPage }],
};

export default preferencesFeature;
