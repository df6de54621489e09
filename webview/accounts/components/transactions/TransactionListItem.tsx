/*
 * Draws one transaction as a row that acts as a button and opens a drawer with the details. The
 * texts come from describeTransaction: one label for screen readers, and the separate pieces for
 * the visible summary, which is hidden from them. Each row keeps its own drawer state, and the
 * drawer gets only the transaction's id, the account and the callbacks that report a change or a
 * removal to the list.
 */
import { memo, useState } from 'react';
import type { Ref } from 'react';
import { flushSync } from 'react-dom';
import { Image } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { TransactionStatus } from '@/api/transactions';
import { ListItem } from '@/ui-kit/layout/ListItem';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import type { TransactionRecord } from '../../state/transactionRecords';
import type { TransactionId } from '../../state/transactionRequests';
import { transactionDetailTexts } from '../../transactionTexts';
import { TransactionDetailsDrawer } from '../transaction/TransactionDetailsDrawer';
import { describeTransaction } from './describeTransaction';
import { TransactionSign } from './TransactionSign';

/**
 * The memo compares these props shallowly, so a callback or transaction object that is new on each
 * render of the parent makes the row draw again even if nothing visible changed.
 */
export interface TransactionListItemProps {
  transaction: TransactionRecord;
  account: Account;
  /**
   * Even when true, the balance appears only for a transaction that has a numeric one.
   */
  showBalance: boolean;
  /** Where no header tells it. */
  showYear?: boolean;
  /**
   * Reaches the list item itself, so whoever passes it can focus the row.
   */
  transactionRef?: Ref<HTMLLIElement>;
  updateInMemoryTransactionList(saved: TransactionRecord): void;
  removeFromTransactionList?(transactionId: TransactionId): void;
}

/** Rows are many: the list around them holds their styles, and each is drawn only when it changes. */
export const TransactionListItem = memo(function TransactionListItem(props: TransactionListItemProps) {
  const { transaction, account, showBalance, showYear = false, transactionRef, updateInMemoryTransactionList, removeFromTransactionList } = props;
  const { id, date, name, type = '', merchantLogo, imagesExist, checkNum } = transaction;
  // Starts false so that a long list doesn't mount a drawer per row. Once true it stays true:
  // closing only clears isOpen, and the drawer remains mounted to be opened again.
  const [hasDrawer, setHasDrawer] = useState(false);
  const [isOpen, setOpen] = useState(false);

  // A pending row is disabled and also gets no click handler, so its drawer is never mounted.
  const isPending = transaction.status === TransactionStatus.Pending;
  const { amount, category, balance, label } = describeTransaction(transaction, showBalance, showYear);
  const open = () => {
    // The drawer is there before it opens, or it would not slide in.
    flushSync(() => setHasDrawer(true));
    // Must follow the flushed update: the drawer is then first committed with isOpen false, and
    // this change is what it animates. On a second opening it is already mounted and only this
    // state changes.
    setOpen(true);
  };

  // The drawer is a sibling of the ListItem, not its child, so clicks inside it don't bubble
  // through the row's click handler.
  return (
    <>
      <ListItem
        ref={transactionRef}
        className="transaction-item"
        ariaRole="button"
        disabled={isPending}
        onClick={isPending ? undefined : open}
      >
        <VisuallyHiddenText>{label}</VisuallyHiddenText>
        <div className="transaction-summary" aria-hidden="true">
          <DateDisplay date={date} showYear={showYear} />
          <TransactionSign logo={merchantLogo} />
          <div className="description">
            <span className="name-row">
              <span className="name">{name}</span>
              {imagesExist && <Image className="check-image" size="1em" />}
            </span>
            {(checkNum || category) && (
              <span className="details">
                {checkNum && (
                  <span className="check-number">
                    {transactionDetailTexts.checkNum}
                    {checkNum}
                  </span>
                )}
                {category && <span className="category">{category}</span>}
              </span>
            )}
          </div>
          <div className="figures">
            <span className={`amount ${type.toLowerCase()}`}>{amount}</span>
            {balance && <span className="balance">{balance}</span>}
          </div>
        </div>
      </ListItem>
      {hasDrawer && (
        <TransactionDetailsDrawer
          transactionId={id!}
          account={account}
          isOpen={isOpen}
          onClose={() => setOpen(false)}
          updateInMemoryTransactionList={updateInMemoryTransactionList}
          removeFromTransactionList={removeFromTransactionList}
        />
      )}
    </>
  );
});
