/*
 * Joins the search, the list and its paging for one account. Requests and their results live in
 * useTransactionPages; the component keeps only what concerns the display, namely the filter
 * flags, the choice of balances and the row to focus. Searches go through runSearch, which
 * remembers the query for a retry, and further pages come from the button or from scrolling. When
 * money has moved, the list is read again.
 */
import { useCallback, useRef, useState } from 'react';
import type { Account } from '@/api/accounts';
import { useMoneyMoved } from '@/core/orders';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { triggerStickyUpdate } from '@/ui-kit/hooks/triggerStickyUpdate';
import { Divider } from '@/ui-kit/layout/Divider';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';
import { cx, makeStyles } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { SecondaryText } from '@/ui-kit/widgets/SecondaryText';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import type { TransactionFilter } from '../../state/transactionRequests';
import { transactionListTexts } from '../../transactionTexts';
import type { TransactionSearchQuery } from '../search/buildTransactionSearchQuery';
import { TransactionSearch } from '../search/TransactionSearch';
import { hasRunningBalance, keepBalanceChoice, readBalanceChoice } from './runningBalance';
import { TransactionLists } from './TransactionLists';
import { useLoadOnScroll } from './useLoadOnScroll';
import { useTransactionPages } from './useTransactionPages';

const useStyles = makeStyles((theme) => ({
  // Only a search that takes its time dims the list, or it would flicker.
  list: { transition: 'opacity 200ms 200ms', '&[aria-busy="true"]': { opacity: 0.5 } },
  end: { display: 'flex', justifyContent: 'center', padding: theme.spacing(3, 0), textAlign: 'center' },
}));

/**
 * Defined outside the component so that its identity is stable: React calls a new ref function
 * again after each render, which would keep pulling the focus back to the row. The row is null
 * when it detaches, and preventScroll keeps the page where the user left it.
 */
const focusRow = (row: HTMLLIElement | null) => row?.focus({ preventScroll: true });

/** An account's transactions: the search, the list, and more of it on demand. */
export function TransactionsContainer({ account }: { account: Account }) {
  const classes = useStyles();
  const { list, status, failure, hasMore, loadsByItself, search, reread, loadMore, update, remove } = useTransactionPages(account.id);
  const [isFiltered, setFiltered] = useState(false);
  const [isOutOfOrder, setOutOfOrder] = useState(false);
  // The stored choice is read by an initializer function, so the storage isn't asked on each
  // render.
  const [showBalance, setShowBalance] = useState(() => readBalanceChoice(account.id));
  // Undefined means that no row takes the focus.
  const [indexToFocus, setIndexToFocus] = useState<number>();
  // A ref, since no output depends on it. The empty query stands for the unfiltered list.
  const lastQuery = useRef<TransactionSearchQuery>({});
  // Without a list this is empty, but the search is then given undefined, so it can tell "not
  // loaded" from "nothing found".
  const transactions = list?.results ?? [];
  // One row with a balance is enough to offer the toggle.
  const hasBalances = hasRunningBalance(transactions);

  const runSearch = useCallback(
    (query: TransactionSearchQuery) => {
      // Kept before the request goes out, so that a retry after a failure repeats this very query.
      lastQuery.current = query;
      // A position from the previous list would point at an unrelated row of the new one.
      setIndexToFocus(undefined);
      return search(query as TransactionFilter);
    },
    [search],
  );

  useMoneyMoved(reread);
  // Loading by scroll leaves the focus alone, unlike the button, because the user hasn't left the
  // place where they were reading.
  useLoadOnScroll(loadsByItself, () => {
    void loadMore();
    triggerStickyUpdate();
  });

  // The button may go when the next rows come: reading goes on from the last row of now.
  const showMore = async () => {
    // Set before the loading starts, while the count is still the old one: with 2 rows the index
    // is 1, the last row shown.
    setIndexToFocus(transactions.length - 1);
    await loadMore();
    // Cleared so that the next press changes the state again, even if a failed page left the
    // count, and thus the index, the same.
    setIndexToFocus(undefined);
  };

  // The choice is written to the session storage as well as to the state, so it survives a new
  // mount of the component.
  const toggleBalance = () => {
    keepBalanceChoice(account.id, !showBalance);
    setShowBalance(!showBalance);
  };

  // Balances need the user's choice, at least one value and the order by date, since a running
  // balance makes no sense between rows in another order. At the end of the list stands a spinner
  // while scrolling loads, a closing note when nothing more follows, or the button.
  return (
    <div className="transactions-container">
      <TransactionSearch
        account={account}
        onSearch={runSearch}
        transactionLength={list && transactions.length}
        setFiltered={setFiltered}
        setFilteredOrSortedByOtherThanDate={setOutOfOrder}
      />
      <Divider />
      {!list && status === 'searching' && <ListPlaceholder />}
      {status === 'failed' && (
        <LoadFailure
          text="transaction.pagination.failed"
          error={failure}
          onRetry={() => search(lastQuery.current as TransactionFilter)}
        />
      )}
      {list && (
        <div className={cx('transaction-lists-container', classes.list)} aria-busy={status === 'searching'}>
          <TransactionLists
            transactions={transactions}
            showBalance={showBalance && hasBalances && !isOutOfOrder}
            displayRunningBalanceToggle={hasBalances}
            onToggleBalance={toggleBalance}
            elementIndexToFocus={indexToFocus}
            focusedTransactionRef={focusRow}
            isFiltered={isFiltered}
            isFilteredOrSortedByOtherThanDate={isOutOfOrder}
            updateInMemoryTransactionList={update}
            removeFromTransactionList={remove}
          />
          {transactions.length === 0 && <MessagePanel text={transactionListTexts.emptyResults} />}
          <div className={classes.end}>
            {loadsByItself && status === 'loadingMore' && <CircularProgress />}
            {transactions.length > 0 && !hasMore && (
              <SecondaryText as="p">{transactionListTexts.noMoreResults}</SecondaryText>
            )}
            {hasMore && !loadsByItself && (
              <AsyncButton raised className="show-more-btn" isLoading={status === 'loadingMore'} onClick={showMore}>
                {transactionListTexts.showMoreBtn}
              </AsyncButton>
            )}
          </div>
        </div>
      )}
    </div>
  );
}
