/** What other feature modules may use of the accounts. */
export { AddAccountDrawer, CardControlsDrawer, DocumentsEnrollment } from './lentScreens';
export { AccountGroupKind, type AccountGroupRecord, groupAccounts } from './components/list/accountGroups';
export { ExportTransactionsDrawer } from './components/export/ExportTransactionsDrawer';
export * from './services/accountPreferenceServices';
export * from './services/accountServices';
export * from './services/appointmentServices';
export { accountsActions } from './state/accountsActions';
export { categoryDisplayName, markChildCategories, sortCategories, type Category } from './state/categories';
export { categoriesActions } from './state/categoriesSlice';
export { accountsSelectors } from './state/selectors';
export { transactionsActions } from './state/transactionsSlice';
export { appointmentSchedulingL10n } from './transactionTexts';
