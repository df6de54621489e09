/** What other feature modules may use of the accounts. */
export { AddAccountDrawer, CardControlsDrawer, DocumentsEnrollment } from './lentScreens';
export { AccountGroupKind, type AccountGroupRecord, groupAccounts } from './components/list/accountGroups';
export { ExportTransactionsDrawer } from './components/export/ExportTransactionsDrawer';
export {
  getAccountPreferences,
  getAccountsIncludingHidden,
  updateAccountPreferences,
} from './services/accountPreferenceServices';
export { loadTransactionAccounts, loadUserAccounts, loadUserCategories } from './services/accountServices';
export { accountsActions } from './state/accountsActions';
export { categoryDisplayName } from './state/categories';
export { categoriesActions } from './state/categoriesSlice';
export { accountsSelectors } from './state/selectors';
