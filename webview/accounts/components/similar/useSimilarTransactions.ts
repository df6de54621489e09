import { useState } from 'react';
import { useSingleRun } from '@/ui-kit/hooks/useSingleRun';
import { sameId } from '@/ui-kit/forms/sameId';
import { findNextLink, loadNextTransactions, type TransactionId, type TransactionList } from '../../state/transactionRequests';
import { useLoadOnScroll } from '../transactions/useLoadOnScroll';
import { appendTransactions } from '../transactions/useTransactionPages';

export interface SimilarChoice {
  /** All that the bank has found, also those that are not loaded yet. */
  isAll: boolean;
  /** The ticked ones while not all are. */
  ids: readonly TransactionId[];
}

export const isChosen = ({ isAll, ids }: SimilarChoice, id: TransactionId): boolean =>
  isAll || ids.some((one) => sameId(one, id));

/** Without one row, "all" becomes the rest of what is on the screen. */
export function toggleChoice({ isAll, ids }: SimilarChoice, id: TransactionId, listed: readonly TransactionId[]) {
  const chosen = isAll ? listed : ids;
  const others = chosen.filter((one) => !sameId(one, id));
  return { isAll: false, ids: others.length < chosen.length ? others : [...chosen, id] };
}

/** What the bank is told to change; nothing when nothing is chosen. */
export function describeChoice({ isAll, ids }: SimilarChoice) {
  if (isAll) return { applyAll: true };
  return ids.length > 0 ? { transactionIds: ids } : undefined;
}

/** The transactions that may take the same change, page after page, and which of them shall. */
export function useSimilarTransactions(first: TransactionList) {
  const [list, setList] = useState(first);
  const [loadsByItself, setLoadsByItself] = useState(false);
  const [choice, setChoice] = useState<SimilarChoice>({ isAll: false, ids: [] });
  const [isLoading, load] = useSingleRun();
  const ids = list.results.map(({ id }) => id!);

  const fetchRemainingTransactions = () =>
    load(async () => {
      const { transactions: more } = await loadNextTransactions(list.links);
      // The rows stay, and the next try is the user's.
      setLoadsByItself(more !== undefined);
      if (more) setList({ ...list, links: more.links, results: appendTransactions(list.results, more.results) });
    });
  const hasMore = findNextLink(list.links) !== undefined;
  useLoadOnScroll(hasMore && loadsByItself, fetchRemainingTransactions);

  return {
    transactions: list.results,
    choice,
    toggle: (id: TransactionId) => setChoice(toggleChoice(choice, id, ids)),
    toggleAll: () => setChoice({ isAll: !choice.isAll, ids: [] }),
    isLoading,
    fetchRemainingTransactions,
    /** Once the user has asked for more, further pages come by scrolling. */
    hasButton: hasMore && !loadsByItself,
  };
}
