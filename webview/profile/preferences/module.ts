import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const preferencesModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/preferences', permission: 'settings.read', component: ComingSoonNotice }],
};

export default preferencesModule;
