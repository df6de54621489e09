/*
 * Splits an account's transactions into pending and posted ones and hands each part to
 * TransactionDateGroups under its own title. Display settings, the focus reference and the
 * callbacks are shared by both parts. A single focus position covers the two, so it is translated
 * into an index within the part that holds the row. A part without transactions is left out,
 * header included.
 */
import { useDeferredValue, type Ref } from 'react';
import { TransactionStatus } from '@/api/transactions';
import { cx } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import type { TransactionRecord } from '../../state/transactionRecords';
import type { TransactionId } from '../../state/transactionRequests';
import { transactionListTexts } from '../../transactionTexts';
import { RunningBalanceToggle } from './RunningBalanceToggle';
import { TransactionDateGroups } from './TransactionDateGroups';
import { useTransactionStyles } from './useTransactionStyles';

export interface TransactionListsProps {
  transactions: TransactionRecord[];
  /**
   * The toggle takes this value directly, while the rows take a deferred copy and may lag behind
   * it for a moment.
   */
  showBalance: boolean;
  /**
   * Not enough by itself: the toggle is also hidden while the list is filtered or sorted by
   * something other than the date.
   */
  displayRunningBalanceToggle?: boolean;
  onToggleBalance(): void;
  /** Position of the row that takes the reference: pending ones count first. */
  elementIndexToFocus?: number;
  /**
   * Goes to both parts, but at most one of them also gets an index, so no two rows compete for it.
   */
  focusedTransactionRef?: Ref<HTMLLIElement>;
  isFiltered?: boolean;
  isFilteredOrSortedByOtherThanDate?: boolean;
  /** Gets a transaction that was changed in its details. */
  updateInMemoryTransactionList(saved: TransactionRecord): void;
  removeFromTransactionList?(transactionId: TransactionId): void;
}

/** The pending transactions of an account, and below them the posted ones. */
export function TransactionLists(props: TransactionListsProps) {
  const { transactions, showBalance, isFiltered = false, elementIndexToFocus: position } = props;
  const { focusedTransactionRef, updateInMemoryTransactionList, removeFromTransactionList } = props;
  const classes = useTransactionStyles();
  // Filtering keeps the order in which the transactions came.
  const pending = transactions.filter(({ status }) => status === TransactionStatus.Pending);
  // Tests for "not pending" instead of "posted", so a transaction with another status, such as a
  // returned one, still has a place in the list.
  const posted = transactions.filter(({ status }) => status !== TransactionStatus.Pending);
  // Position 0 is a valid row, hence the comparison with undefined. With 3 pending rows, position
  // 2 stays index 2 among them, while position 5 becomes index 5 - 3 = 2 among the posted ones.
  const isFocusPending = position !== undefined && position < pending.length;
  // The switch moves at once, also above thousands of rows.
  const shared = { showBalance: useDeferredValue(showBalance), focusedTransactionRef, updateInMemoryTransactionList, removeFromTransactionList };

  // The heading for search results depends on isFiltered, and the toggle on the separate flag for
  // order, because a list can be sorted differently without being filtered.
  return (
    <div className={cx('transactions-lists', classes.lists)}>
      {!props.isFilteredOrSortedByOtherThanDate && props.displayRunningBalanceToggle && (
        <RunningBalanceToggle toggleChecked={showBalance} onToggleChange={props.onToggleBalance} />
      )}
      {isFiltered && (
        <Text as="h2" size="h3" weight="bold" my={2}>
          {transactionListTexts.searchResultsAdvancedHeader}
        </Text>
      )}
      {pending.length > 0 && (
        <div className="pending-transactions-list">
          <TransactionDateGroups
            {...shared}
            title={transactionListTexts.status.pending}
            transactions={pending}
            ariaTitle={() => transactionListTexts.pendingDescription}
            indexToFocus={isFocusPending ? position : undefined}
          />
        </div>
      )}
      {posted.length > 0 && (
        <div className="posted-transactions-list">
          <TransactionDateGroups
            {...shared}
            posted
            title={transactionListTexts.status.posted}
            transactions={posted}
            isFiltered={isFiltered}
            ariaTitle={(year) =>
              isFiltered
                ? transactionListTexts.filteredPostedDescription
                : transactionListTexts.postedDescription({ year })
            }
            indexToFocus={position === undefined || isFocusPending ? undefined : position - pending.length}
          />
        </div>
      )}
    </div>
  );
}
