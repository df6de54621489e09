import { lazy } from 'react';

/** What other feature modules may use of the accounts. */
export const AddAccountDrawer = lazy(() => import('./components/add-account/AddAccountDrawer'));
export const CardControlsDrawer = lazy(() => import('./components/cards/CardControlsDrawer'));
/** Turns on the electronic delivery of documents. */
export const DocumentsEnrollment = lazy(() =>
  import('./documents/enrollment/DocumentsEnrollment').then(({ DocumentsEnrollment: component }) => ({ default: component })),
);
export { AccountGroupKind, type AccountGroupRecord, groupAccounts } from './components/list/accountGroups';
export { CreditScoreWidget, isCreditScoreEnabled } from './components/widgets/CreditScoreWidget';
export { ExportTransactionsDrawer } from './components/export/ExportTransactionsDrawer';
export { AdvancedDateRange } from './components/search/AdvancedDateRange';
export { AdvancedSearch } from './components/search/AdvancedSearch';
export { FormattedSearchTerm } from '@/ui-kit/lists/FormattedSearchTerm';
export { SearchColumn } from './components/search/SearchColumn';
export * from './components/search/searchVocabulary';
export { readNumericTerm } from './components/search/transactionSearchValues';
export * from './services/accountPreferenceServices';
export * from './services/accountServices';
export * from './services/appointmentServices';
export { accountsActions } from './state/accountsActions';
export { categoryDisplayName, markChildCategories, sortCategories, type Category } from './state/categories';
export { categoriesActions } from './state/categoriesSlice';
export { accountsSelectors } from './state/selectors';
export { transactionsActions } from './state/transactionsSlice';
export { appointmentSchedulingL10n } from './transactionTexts';
export { QuickActions } from './tools/QuickActions';
export { QuickActionsPage } from './tools/quickActionsTexts';
export * from './tools/toolWidgets';
