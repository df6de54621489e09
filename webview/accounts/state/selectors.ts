/*
 * Gives the screens their view of the accounts, categories and transactions in the store. The
 * selectors read one of three slices and return what it holds, without copying. The categories of
 * a profile join two slices: the list is filtered by the profile type of the account in view, and
 * the result is remembered for the next call.
 */
import type { RootState } from '@/core/global';
import type { AccountsState } from './accountsSlice';
import type { Category } from './categories';
import type { CategoriesState } from './categoriesSlice';
import type { TransactionsState } from './transactionsSlice';

const getAccountsState = (state: RootState) => state.accounts as AccountsState;
const getCategoriesState = (state: RootState) => state.categories as CategoriesState;
const getTransactionsState = (state: RootState) => state.transactions as TransactionsState;

const getAccountDetails = (state: RootState) => getAccountsState(state).details;
const getCategories = (state: RootState) => getCategoriesState(state).categories;

/**
 * One choice is remembered for the whole module. Calls that alternate between two lists or profile
 * types would filter anew each time.
 */
let lastChoice: { categories?: Category[]; profileType?: string; chosen?: Category[] } = {};

/** The same list for as long as its sources stay, so that screens don't draw anew. */
function chooseCategories(categories: Category[] | undefined, profileType: string | undefined) {
  // Lists are compared by identity, so a new array counts as a change even with equal contents,
  // and one changed in place would go unnoticed.
  if (lastChoice.categories !== categories || lastChoice.profileType !== profileType) {
    // Without a profile type, as before an account is opened, the full list is returned. With
    // 'BUSINESS', categories of other types or of none drop out.
    const chosen = profileType ? categories?.filter((category) => category.profileType === profileType) : categories;
    lastChoice = { categories, profileType, chosen };
  }
  return lastChoice.chosen;
}

/** Each takes the whole store's state. */
export const accountsSelectors = {
  getAccountsState,
  getCategoriesState,
  getTransactionsState,
  getAccounts: (state: RootState) => getAccountsState(state).accounts,
  getAccountsLinks: (state: RootState) => getAccountsState(state).links,
  getAccountDetails,
  getAccountAttributes: (state: RootState) => getAccountsState(state).attributes,
  // Undefined as long as no account is in view.
  getAccountId: (state: RootState) => getAccountDetails(state)?.id,
  getTransaction: (state: RootState) => getTransactionsState(state).transaction,
  getSimilarNameTransactions: (state: RootState) => getTransactionsState(state).similarNameTransactions,
  getSimilarCategoryTransactions: (state: RootState) => getTransactionsState(state).similarCategoryTransactions,
  getCategories,
  /** Those of the profile that the account in view belongs to. */
  getProfileCategories: (state: RootState) =>
    chooseCategories(getCategories(state), getAccountDetails(state)?.profileType),
};
