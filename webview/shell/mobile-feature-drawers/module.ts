/*
 * Declares the routes under `/mobile-mm` and `/mobile-accounts` that show single features. The
 * code of a lazy page is fetched when it first renders, whereas `CryptoJoinPage` comes in with
 * this module.
 */
import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';
import { CryptoJoinPage } from '@/crypto/public';

// Each opens one feature alone, for the native app.
const MobilePaymentDrawerPage = lazy(() => import('./MobilePaymentDrawerPage'));
/**
 * `lazy` renders the default export of the imported module, so the page files must keep theirs.
 */
const MobileTransferDrawerPage = lazy(() => import('./MobileTransferDrawerPage'));
const MobileAddAccountPage = lazy(() => import('./MobileAddAccountPage'));
const MobileExportTransactionsPage = lazy(() => import('./MobileExportTransactionsPage'));
const MobileManageCardsPage = lazy(() => import('./MobileManageCardsPage'));

const mobileFeatureDrawersFeature: FeatureModule = {
  // Payments and transfers each ask for a narrower permission than their parent route; the four
  // account pages repeat the parent's `accounts.read`.
  getRouteConfig: () => [
    {
      path: '/mobile-mm',
      permission: 'money-movement.read',
      childRoutes: [
        { path: '/payments', permission: 'money-movement.payments.read', component: MobilePaymentDrawerPage },
        { path: '/transfers', permission: 'money-movement.transfers.read', component: MobileTransferDrawerPage },
      ],
    },
    {
      path: '/mobile-accounts',
      permission: 'accounts.read',
      childRoutes: [
        { path: '/add-account', permission: 'accounts.read', component: MobileAddAccountPage },
        { path: '/crypto-enroll', permission: 'accounts.read', component: CryptoJoinPage },
        { path: '/export-transactions', permission: 'accounts.read', component: MobileExportTransactionsPage },
        { path: '/manage-your-cards', permission: 'accounts.read', component: MobileManageCardsPage },
      ],
    },
  ],
};

export default mobileFeatureDrawersFeature;
