import { createAppContext } from '@/core/browser';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import type { TransactionSearchValues } from './transactionSearchValues';

interface SavedSearch {
  savedSearch: TransactionSearchValues | undefined;
  setSavedSearch(search: TransactionSearchValues | undefined): void;
}

let kept: { search?: TransactionSearchValues; profileId?: number } = {};

/**
 * The last search, for whoever comes back to the transactions of any account. It
 * outlives the account page, but not a change of the profile.
 */
export const SavedSearchContext = createAppContext<SavedSearch>({
  get savedSearch() {
    return kept.profileId === getActiveProfileId(getState()) ? kept.search : undefined;
  },
  setSavedSearch(search) {
    kept = { search, profileId: getActiveProfileId(getState()) };
  },
});
