/*
 * Declares the routes that open a single feature each, grouped under `/mobile-mm` and
 * `/mobile-accounts`. Pages are loaded lazily, so registering the module fetches none of their
 * code.
 */
import { lazy } from 'react';
import type { FeatureModule } from '@/core/featureModule';

/**
 * Also stands in for the crypto page below, so `/crypto-enroll` shows this notice and not the page
 * component in this folder.
 */
const ComingSoonNotice = lazy(() => import('@/core/shell/ComingSoonNotice'));

const MobilePaymentDrawerPage = lazy(() => import('./MobilePaymentDrawerPage'));
const MobileTransferDrawerPage = lazy(() => import('./MobileTransferDrawerPage'));
const MobileAddAccountPage = lazy(() => import('./MobileAddAccountPage'));
const MobileExportTransactionsPage = lazy(() => import('./MobileExportTransactionsPage'));
const MobileManageCardsPage = lazy(() => import('./MobileManageCardsPage'));

// Each opens one feature alone, for the native app. A page stands here once its feature is built.
const MobileCryptoEnrollPage = ComingSoonNotice;

const mobileFeatureDrawersModule: FeatureModule = {
  // Payments and transfers each ask for a narrower permission than their parent route, while the
  // account pages repeat the parent's `accounts.read`. A new child should name its permission as
  // well.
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
        { path: '/crypto-enroll', permission: 'accounts.read', component: MobileCryptoEnrollPage },
        { path: '/export-transactions', permission: 'accounts.read', component: MobileExportTransactionsPage },
        { path: '/manage-your-cards', permission: 'accounts.read', component: MobileManageCardsPage },
      ],
    },
  ],
};

export default mobileFeatureDrawersModule;
