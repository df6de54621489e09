import { useCallback, useEffect, useRef, useState } from 'react';
import { sameId } from '@/ui-kit/forms/sameId';
import { tellOldMoney } from '@/ui-kit/hooks/useMoneyAsync';
import type { AccountId } from '../../state/accountRequests';
import type { TransactionRecord } from '../../state/transactionRecords';
import {
  findNextLink,
  loadFirstTransactions,
  loadTransactions,
  type TransactionFilter,
  type TransactionId,
  type TransactionList,
  type TransactionPage,
} from '../../state/transactionRequests';
import { updateTransactionInList } from './updateTransactionInList';

interface Pages {
  /** Everything loaded so far; nothing until a search has succeeded. */
  list?: TransactionList;
  /** Loads what follows it; only while it has a "next" link. */
  next?: TransactionPage['next'];
  status: 'searching' | 'ready' | 'failed' | 'loadingMore';
  failure?: unknown;
  /** Once the user has asked for more, further pages come by themselves. */
  loadsByItself: boolean;
}

const hasNext = (list: TransactionList | undefined) => findNextLink(list?.links) !== undefined;

/** A transaction that arrives between two pages moves the last one of the first to the second. */
export function appendTransactions(held: TransactionRecord[], more: TransactionRecord[]): TransactionRecord[] {
  const known = new Set(held.map(({ id }) => id));
  return [...held, ...more.filter(({ id }) => !known.has(id))];
}

/** The first page, read again, before what was loaded after it. Where so much is new that the two don't meet, it stands alone. */
function renewFirst(held: Pages, { transactions: first, next }: TransactionPage): Pages {
  const { list } = held;
  if (!list) return held;
  const last = first.results.at(-1);
  const end = list.results.findIndex(({ id }) => sameId(id, last?.id));
  const older = list.results.slice(end + 1);
  const isContinued = end >= 0 && (older.length > 0 || hasNext(list));
  if (!isContinued) return { ...held, list: first, next };
  return { ...held, list: { ...list, results: appendTransactions(first.results, older) } };
}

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
  // So does a first page that has been asked for again since.
  const rereads = useRef(0);
  // Taken by whoever loads the page, so that none is loaded twice while the list is being drawn.
  const taken = useRef<TransactionPage['next']>(undefined);

  const asked = useRef<TransactionFilter>({});

  const search = useCallback(
    async (query: TransactionFilter) => {
      asked.current = query;
      run.current += 1;
      const own = run.current;
      setPages((held) => ({ ...held, status: 'searching' }));
      const page = await loadTransactions(accountId, query);
      if (own !== run.current) return;
      setPages({
        list: page.transactions,
        next: page.next,
        status: page.transactions ? 'ready' : 'failed',
        // A failed read resolves with its failure.
        failure: page.transactions ? undefined : page,
        loadsByItself: false,
      });
    },
    [accountId],
  );

  const loadMore = async () => {
    if (!next || !hasNext(list) || status === 'searching' || taken.current === next) return;
    taken.current = next;
    const own = run.current;
    setPages((held) => ({ ...held, status: 'loadingMore' }));
    const page = await next();
    if (own !== run.current) return;
    const loaded = page.transactions;
    if (!loaded) taken.current = undefined;
    setPages((held) => {
      // The rows stay, and the next try is the user's. So it is when the rows before these are gone.
      if (!loaded || !held.list || held.next !== next) return { ...held, status: 'ready', loadsByItself: false };
      const results = appendTransactions(held.list.results, loaded.results);
      return { list: { ...held.list, links: loaded.links, results }, next: page.next, status: 'ready', loadsByItself: hasNext(loaded) };
    });
  };

  /** After money has moved: the rows stay until the new ones are there. */
  const reread = async () => {
    if (!list || status === 'searching') {
      await search(asked.current);
      return;
    }
    const own = run.current;
    rereads.current += 1;
    const ownReread = rereads.current;
    const isWanted = () => own === run.current && ownReread === rereads.current;
    const read = () => loadFirstTransactions(String(accountId), asked.current);
    try {
      const page = await read().catch(read);
      if (isWanted()) setPages((held) => renewFirst(held, page));
    } catch (failure) {
      if (isWanted()) tellOldMoney(failure);
    }
  };

  const update = useCallback((saved: TransactionRecord) => {
    setPages((held) =>
      held.list
        ? { ...held, list: { ...held.list, results: updateTransactionInList(held.list.results, saved) } }
        : held,
    );
  }, []);

  const remove = useCallback((removedId: TransactionId) => {
    setPages((held) =>
      held.list
        ? { ...held, list: { ...held.list, results: held.list.results.filter(({ id }) => !sameId(id, removedId)) } }
        : held,
    );
  }, []);

  return {
    list,
    status,
    failure: pages.failure,
    hasMore: hasNext(list),
    /** Whether scrolling down is enough to get more. */
    loadsByItself: pages.loadsByItself,
    search,
    reread,
    loadMore,
    update,
    remove,
  };
}
