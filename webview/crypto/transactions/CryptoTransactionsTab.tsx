/*
 * Lists the account's trades and fetches further pages. The hook holds the rows, the link to the
 * next page and the flag `loadsByItself`, which decides between two ways of going on: a button at
 * first, and loading near the end of the page once more was asked for. A failure sets the flag
 * back, so the button returns. Sorting happens here at each render, as the hook only appends.
 */
import { useEffect } from 'react';
import { useMoneyMoved } from '@/core/orders';
import { useParams } from '@/core/router';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { Card } from '@/ui-kit/layout/Card';
import { List } from '@/ui-kit/layout/List';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { cryptoText } from '../cryptoText';
import type { CryptoTab } from '../trade/CryptoTab';
import { CryptoTransactionItem } from './CryptoTransactionItem';
import { useCryptoTransactions } from './useCryptoTransactions';

const row = styleClass({ display: 'flex', justifyContent: 'space-between', padding: '0.5rem 1rem' });

function CryptoTransactionsTabLoader() {
  return (
    <Card noGutters aria-busy>
      {[1, 2, 3, 4].map((item) => (
        <div key={item}>
          <div className={row}>
            <ContentLoader width={75} />
            <ContentLoader width={90} align="right" />
          </div>
          <div className={row}>
            <ContentLoader width={150} />
            <ContentLoader width={115} align="right" />
          </div>
        </div>
      ))}
    </Card>
  );
}

/**
 * In pixels. With a window of 800 and a page of 2000, the next page is asked for from a scroll
 * position of 900 on, as 800 + 900 reaches 2000 - 300.
 */
const NEAR_THE_END = 300;

/** Everything that was bought and sold, the latest first. */
export function CryptoTransactionsTab({ onTabChange }: { onTabChange: (tab: CryptoTab) => void }) {
  const { id = '' } = useParams();
  const { transactions, next, loadsByItself, isLoading, hasFailed, loadFirst, loadMore } = useCryptoTransactions(id);
  // `loadFirst` can be called at any time: it drops an answer still on its way and keeps the rows
  // shown until the new one is there.
  useMoneyMoved(loadFirst);

  useEffect(() => {
    // While a page loads nothing listens. When it is there, `isLoading` turns false and the effect
    // runs anew, so `look` checks again and pages follow until the window is filled or `next` is
    // missing.
    if (!next || !loadsByItself || isLoading) return undefined;
    const look = () => {
      const { scrollHeight } = document.documentElement;
      if (window.innerHeight + window.scrollY >= scrollHeight - NEAR_THE_END) void loadMore();
    };
    // In a window that shows all of it nobody can scroll.
    look();
    window.addEventListener('resize', look);
    window.addEventListener('scroll', look);
    window.addEventListener('touchmove', look);
    return () => {
      window.removeEventListener('resize', look);
      window.removeEventListener('scroll', look);
      window.removeEventListener('touchmove', look);
    };
  }, [next, loadsByItself, isLoading, loadMore]);

  if (!transactions) {
    // `hasFailed` stays true during a retry until an answer succeeds, so `isLoading` has to be
    // asked too, or the loader wouldn't show. With rows on hand a failed reload doesn't get here.
    return hasFailed && !isLoading ? (
      <LoadFailure text={cryptoText('transactionsFailed')} onRetry={loadFirst} />
    ) : (
      <CryptoTransactionsTabLoader />
    );
  }
  // Needed after a reload: the hook appends trades it didn't know, so a new one arrives behind all
  // the older ones. `toSorted` makes a copy and leaves the hook's state as it is; equal dates keep
  // their order.
  const latestFirst = transactions.toSorted(({ transactionDate: a }, { transactionDate: b }) => (a < b ? 1 : a > b ? -1 : 0));
  return (
    <>
      <Card noGutters>
        {transactions.length === 0 && (
          <Text as="p" size="lg" className="text-center p-4">
            {cryptoText('transactionEmptyState')}
          </Text>
        )}
        <List>
          {latestFirst.map((transaction, index) => (
            <CryptoTransactionItem
              key={transaction.transferId ?? `${index} ${transaction.transactionDate}`}
              transaction={transaction}
              onTabChange={onTabChange}
            />
          ))}
        </List>
      </Card>
      {next && !loadsByItself && (
        <AsyncButton raised block className="mt-3" isLoading={isLoading} onClick={loadMore}>
          {cryptoText('transactionShowMoreButton')}
        </AsyncButton>
      )}
      {next && loadsByItself && isLoading && <CryptoTransactionsTabLoader />}
    </>
  );
}
