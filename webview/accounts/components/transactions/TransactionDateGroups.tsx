import type { Ref } from 'react';
import { useSelector } from 'react-redux';
import { List } from '@/ui-kit/layout/List';
import { accountsSelectors } from '../../state/selectors';
import type { TransactionRecord } from '../../state/transactionRecords';
import type { TransactionId } from '../../state/transactionRequests';
import { TransactionGroupHeader } from './TransactionGroupHeader';
import { TransactionListItem } from './TransactionListItem';

export interface TransactionDateGroupsProps {
  title: string;
  transactions: TransactionRecord[];
  /** Posted transactions stand by their year, pending ones together. */
  posted?: boolean;
  showBalance: boolean;
  /** Position, over all groups of the block, of the row that takes the reference. */
  indexToFocus?: number;
  focusedTransactionRef?: Ref<HTMLLIElement>;
  /** The label of a group, by its year. */
  ariaTitle(year?: string): string;
  isFiltered?: boolean;
  updateInMemoryTransactionList(saved: TransactionRecord): void;
  removeFromTransactionList?(transactionId: TransactionId): void;
}

/** Rows out of sight are skipped by the block: one by one, the browser would have too many to watch. */
const ROWS_PER_BLOCK = 40;
/** What a row takes up until it has been seen, in pixels. */
const ROW_HEIGHT = 58;

const cutIntoBlocks = (rows: TransactionRecord[]) =>
  Array.from({ length: Math.ceil(rows.length / ROWS_PER_BLOCK) }, (_, index) =>
    rows.slice(index * ROWS_PER_BLOCK, (index + 1) * ROWS_PER_BLOCK),
  );

interface Group {
  transactions: TransactionRecord[];
  /** The year. */
  description?: string;
}

/** The newest year first; within a year the order stays. */
function groupByYear(transactions: TransactionRecord[]): Group[] {
  const years = new Map<string, TransactionRecord[]>();
  for (const transaction of transactions) {
    const year = transaction.date?.slice(0, 4) ?? '';
    const group = years.get(year);
    if (group) group.push(transaction);
    else years.set(year, [transaction]);
  }
  return [...years]
    .sort(([a], [b]) => Number(b) - Number(a))
    .map(([description, group]) => ({ description, transactions: group }));
}

/** Transactions under headers that stay in sight while the page scrolls. */
export function TransactionDateGroups(props: TransactionDateGroupsProps) {
  const {
    title,
    transactions,
    posted = false,
    isFiltered = false,
    ariaTitle,
    indexToFocus,
    focusedTransactionRef,
  } = props;
  const account = useSelector(accountsSelectors.getAccountDetails);
  if (!account) return null;

  const groups = posted && !isFiltered ? groupByYear(transactions) : [{ transactions } as Group];
  const focused = indexToFocus === undefined ? undefined : groups.flatMap((group) => group.transactions)[indexToFocus];
  return groups.map(({ description, transactions: rows }, index) => (
    <section key={description ?? (posted ? 'filtered-transactions' : 'pending')} className="transactions-date-group">
      <TransactionGroupHeader title={index === 0 ? title : ''} tag={description} ariaTitle={ariaTitle(description)} />
      {/* Each row is a button, which a list in the strict sense may not hold. */}
      <div role="group" aria-label={ariaTitle(description)}>
        {cutIntoBlocks(rows).map((block, blockIndex) => (
          <List
            key={blockIndex}
            role="presentation"
            className="transactions-block"
            style={{ containIntrinsicSize: `auto ${block.length * ROW_HEIGHT}px` }}
          >
            {block.map((transaction) => (
              <TransactionListItem
                key={transaction.id}
                transaction={transaction}
                account={account}
                showBalance={props.showBalance}
                showYear={isFiltered}
                transactionRef={transaction === focused ? focusedTransactionRef : undefined}
                updateInMemoryTransactionList={props.updateInMemoryTransactionList}
                removeFromTransactionList={props.removeFromTransactionList}
              />
            ))}
          </List>
        ))}
      </div>
    </section>
  ));
}
