import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const transactionDisputesModule: FeatureModule = {
  getRouteConfig: () => [{ path: '/transaction-disputes', permission: 'transactions.read', component: ComingSoonNotice }],
};

export default transactionDisputesModule;
