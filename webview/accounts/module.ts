/*
 * Describes the accounts area as one feature object: its routes with their permissions, its
 * navigation entries, its sagas and its reducers. Everything is handed over through functions, so
 * the lists are built when they are asked for. The area's own pages are dynamic imports behind
 * lazyPage, which keeps their code out of this module, while reducers and sagas are imported
 * directly.
 */
import type { FeatureModule } from '@/core/featureModule';
import { CryptoTradeContainer } from '@/crypto/public';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { accountsReducer } from './state/accountsSlice';
import { categoriesReducer } from './state/categoriesSlice';
import { readAccountsAhead } from './state/readAhead';
import { transactionsReducer } from './state/transactionsSlice';
import { watchAccounts, watchCategories, watchTransactions } from './state/workers';

const AccountsDashboard = lazyPage(() => {
  // Not awaited: the read is under way before the page's code is requested, so the two waits
  // overlap instead of adding up.
  readAccountsAhead();
  return import('./AccountsDashboard');
});
const AccountPage = lazyPage(() => import('./AccountPage'));
const DocumentsPage = lazyPage(() => import('./documents/DocumentsPage'));

const accountsFeature: FeatureModule = {
  // Child paths continue the parent's, so '/overview' answers the navigation's
  // 'accounts/overview'. The ':id' route has to stay last, since it would take "overview" or
  // "documents" for an id as well.
  getRouteConfig: () => [
    {
      path: '/accounts',
      permission: 'accounts.read',
      childRoutes: [
        { path: '/overview', permission: 'accounts.read', component: AccountsDashboard },
        { path: '/documents', permission: 'accounts.documents.read', component: DocumentsPage },
        // Ahead of the accounts' own route, which would take "crypto" for an id.
        { path: '/crypto/:id', permission: 'crypto.read', component: CryptoTradeContainer },
        { path: '/:id', permission: 'accounts.read', component: AccountPage },
      ],
    },
  ],
  getNavConfig: () => [
    {
      title: 'nav.accounts',
      href: 'accounts',
      role: 'accounts.read',
      position: 1,
      subitems: [
        { title: 'nav.accounts.overview', href: 'accounts/overview', role: 'accounts.documents.read', position: 1 },
        { title: 'nav.accounts.documents', href: 'accounts/documents', role: 'accounts.documents.read', position: 2 },
      ],
    },
  ],
  getSagas: () => [watchAccounts, watchCategories, watchTransactions],
  getReducers: () => ({
    accounts: accountsReducer,
    categories: categoriesReducer,
    transactions: transactionsReducer,
  }),
};

export default accountsFeature;
