import { useCallback, useEffect, useRef, useState } from 'react';
import type { CryptoLink, CryptoTransaction, CryptoTransactionPage } from '@/api/crypto';
import { notifyError } from '@/ui-kit/notifications';
import { getMoreOrders, getOrders } from '../cryptoRequests';

interface Loaded {
  transactions: CryptoTransaction[];
  next?: CryptoLink;
  /** Once the customer has asked for more, further pages come by themselves. */
  loadsByItself: boolean;
}

/** A trade made between two pages moves the last one of the first to the second. */
function joinTrades(held: CryptoTransaction[], more: CryptoTransaction[]): CryptoTransaction[] {
  const known = new Set(held.flatMap(({ transferId }) => transferId ?? []));
  return [...held, ...more.filter(({ transferId }) => transferId === undefined || !known.has(transferId))];
}

/** The account's trades, page after page. */
export function useCryptoTransactions(accountId: string) {
  const [loaded, setLoaded] = useState<Loaded>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  // Counts what was started: an answer for a list that is gone comes too late.
  const run = useRef(0);
  const isRunning = useRef(false);

  const load = useCallback(async (request: () => Promise<CryptoTransactionPage>, isFirst: boolean) => {
    if (isRunning.current) return;
    isRunning.current = true;
    const own = run.current;
    setLoading(true);
    try {
      const { transactions, links } = await request();
      if (own !== run.current) return;
      setFailed(false);
      setLoaded((held) => ({
        transactions: joinTrades(held?.transactions ?? [], transactions),
        next: links?.next,
        loadsByItself: !isFirst,
      }));
    } catch (failure) {
      if (own !== run.current) return;
      if (isFirst) setFailed(true);
      else notifyError({ message: failure });
      // The rows stay, and the next try is the customer's.
      setLoaded((held) => held && { ...held, loadsByItself: false });
    } finally {
      if (own === run.current) {
        isRunning.current = false;
        setLoading(false);
      }
    }
  }, []);

  /** What is still on its way may be from before the latest trade. */
  const loadFirst = useCallback(() => {
    run.current += 1;
    isRunning.current = false;
    return load(() => getOrders(accountId, 0), true);
  }, [load, accountId]);
  useEffect(() => {
    // The first page begins with the loading state.
    // oxlint-disable-next-line react/set-state-in-effect
    void loadFirst();
    return () => {
      run.current += 1;
      isRunning.current = false;
    };
  }, [loadFirst]);

  const next = loaded?.next;
  const loadMore = useCallback(async () => {
    if (next) await load(() => getMoreOrders(next), false);
  }, [load, next]);

  return { ...loaded, isLoading, hasFailed, loadFirst, loadMore };
}
