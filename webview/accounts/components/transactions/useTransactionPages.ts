import { useCallback, useEffect, useRef, useState } from 'react';
import type { AccountId } from '../../state/accountRequests';
import type { TransactionRecord } from '../../state/transactionRecords';
import {
  findNextLink,
  loadTransactions,
  type TransactionFilter,
  type TransactionList,
  type TransactionPage,
} from '../../state/transactionRequests';
import { updateTransactionInList } from './updateTransactionInList';

interface Pages {
  /** Everything loaded so far; nothing until a search has succeeded. */
  list?: TransactionList;
  next?: TransactionPage['next'];
  status: 'searching' | 'ready' | 'failed' | 'loadingMore';
  /** Once the user has asked for more, further pages come by themselves. */
  loadsByItself: boolean;
}

const hasNext = (list: TransactionList | undefined) => findNextLink(list?.links) !== undefined;

/** The transactions of one search, page after page. */
export function useTransactionPages(accountId: AccountId) {
  const [pages, setPages] = useState<Pages>({ status: 'searching', loadsByItself: false });
  const { list, next, status } = pages;
  // Answers to an earlier search, or for a screen that is gone, come too late.
  const run = useRef(0);
  useEffect(
    () => () => {
      run.current += 1;
    },
    [],
  );
  const isLoading = useRef(false);

  const search = useCallback(
    async (query: TransactionFilter) => {
      run.current += 1;
      const own = run.current;
      isLoading.current = false;
      setPages((held) => ({ ...held, status: 'searching' }));
      const page = await loadTransactions(accountId, query);
      if (own !== run.current) return;
      setPages({
        list: page.transactions,
        next: page.next,
        status: page.transactions ? 'ready' : 'failed',
        loadsByItself: false,
      });
    },
    [accountId],
  );

  const loadMore = useCallback(async () => {
    if (isLoading.current || !next) return;
    isLoading.current = true;
    const own = run.current;
    setPages((held) => ({ ...held, status: 'loadingMore' }));
    const page = await next();
    if (own !== run.current) return;
    isLoading.current = false;
    setPages((held) => {
      // The rows stay, and the next try is the user's.
      if (!page.transactions || !held.list) return { ...held, status: 'ready', loadsByItself: false };
      const { results, links } = page.transactions;
      return {
        list: { ...held.list, links, results: [...held.list.results, ...results] },
        next: page.next,
        status: 'ready',
        loadsByItself: hasNext(page.transactions),
      };
    });
  }, [next]);

  const update = useCallback((saved: TransactionRecord) => {
    setPages((held) =>
      held.list ? { ...held, list: { ...held.list, results: updateTransactionInList(held.list.results, saved) } } : held,
    );
  }, []);

  return {
    list,
    status,
    hasMore: hasNext(list),
    /** Whether scrolling down is enough to get more. */
    loadsByItself: pages.loadsByItself,
    search,
    loadMore,
    update,
  };
}
