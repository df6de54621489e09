import { useState } from 'react';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import type { TransactionRecord } from '../../state/transactionRecords';
import { loadTransactionsByUrl, type TransactionList } from '../../state/transactionRequests';
import { findChangedLinks } from './findChangedLinks';

export interface SimilarTransactions {
  similarNameTransactions?: TransactionList;
  similarCategoryTransactions?: TransactionList;
  updateSimilarNames(transactions?: TransactionList): void;
  updateSimilarCategories(transactions?: TransactionList): void;
}

/** What an ignored offer leaves: a result without matches. */
const NONE: TransactionList = { results: [], total: 0 };

const hasMatches = (list?: TransactionList) => (list?.total ?? 0) > 0;

/** After a change of name or category: offers to change the similar transactions as well. */
export function useSimilarOffer(similar: SimilarTransactions, onClose: () => void) {
  const [isOpen, setOpen] = useState(false);
  const isShown = useIsShown();
  // The drawer may have been closed and opened anew meanwhile.
  const close = () => isShown() && onClose();
  const { similarNameTransactions, similarCategoryTransactions, updateSimilarNames, updateSimilarCategories } = similar;

  /** True when there was something to offer. */
  const lookUp = async (address: string | undefined, keep: (found: TransactionList) => void): Promise<boolean> => {
    if (!address) return false;
    // The change itself is saved: a failure here only means that there is nothing to offer.
    const found = await loadTransactionsByUrl(address).catch(() => undefined);
    // Another transaction may be in view by now.
    if (!found || !isShown() || !hasMatches(found.transactions)) return false;
    keep(found.transactions);
    setOpen(true);
    return true;
  };

  const offerAfterSave = async (original: TransactionRecord, saved: TransactionRecord) => {
    const change = findChangedLinks(original, saved);
    if (!change.isChanged) return close();
    // Without a link there is nothing to offer, and the saved values stay on show.
    if (!change.rename && !change.recategorise) return undefined;
    const isOffered =
      (await lookUp(change.rename, updateSimilarNames)) || (await lookUp(change.recategorise, updateSimilarCategories));
    if (!isOffered) close();
    return undefined;
  };

  const isRenameOffer = hasMatches(similarNameTransactions);
  const ignore = () => {
    if (isRenameOffer) {
      updateSimilarNames(NONE);
      if (hasMatches(similarCategoryTransactions)) return;
    } else {
      updateSimilarCategories(NONE);
    }
    setOpen(false);
    onClose();
  };

  const offered = isRenameOffer ? similarNameTransactions : similarCategoryTransactions;
  return { isOpen: isOpen && hasMatches(offered), isRenameOffer, matchCount: offered?.total ?? 0, offerAfterSave, ignore };
}
