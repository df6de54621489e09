/*
 * Registers the dispute pages under their path for users with the permission transactions.read,
 * and imports their code lazily.
 */
import type { FeatureModule } from '@/core/featureModule';
import { lazyPage } from '@/ui-kit/pages/lazyPage';

const TransactionDisputeRoutes = lazyPage(() => import('./TransactionDisputeRoutes'));

const transactionDisputesFeature: FeatureModule = {
  getRouteConfig: () => [
    { path: '/transaction-disputes', permission: 'transactions.read', component: TransactionDisputeRoutes },
  ],
};

export default transactionDisputesFeature;
