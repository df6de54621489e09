import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const profileModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/profile', permission: 'settings.profile.read', component: ComingSoonNotice }],
};

export default profileModule;
