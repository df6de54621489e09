/** What other feature modules may use of the accounts. */
export * from './services/accountServices';
export { accountsActions } from './state/accountsActions';
export { categoryDisplayName, markChildCategories, sortCategories, type Category } from './state/categories';
export { categoriesActions } from './state/categoriesSlice';
export { accountsSelectors } from './state/selectors';
export { transactionsActions } from './state/transactionsSlice';
