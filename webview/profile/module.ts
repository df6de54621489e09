import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';
import { disclosureWorker } from './disclosures/disclosureWorker';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const profileModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/profile', permission: 'settings.profile.read', component: ComingSoonNotice }],
  getSagas: () => [disclosureWorker],
};

export default profileModule;
