import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const zelleModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/zelle', permission: 'money-movement.zelle.create', component: ComingSoonNotice }],
};

export default zelleModule;
