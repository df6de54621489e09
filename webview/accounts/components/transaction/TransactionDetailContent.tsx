/*
 * Loads one transaction into the store and shows it, with a head above the form that changes it.
 * The store has a single place for the transaction, so the component decides by its content
 * whether to show a failure, the loader or the form. Saves go the other way: the form hands the
 * saved record to takeSaved, which updates the store and the caller's list. The store is cleared
 * before each fetch, which keeps an older record from passing for the fresh one.
 */
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Account } from '@/api/accounts';
import { transactionFiles, TransactionType } from '@/api/transactions';
import { useAction } from '@/core/actions';
import { getState } from '@/core/global';
import { useHistory } from '@/core/router';
import { mediaQueries, roomToStick } from '@/core/theme';
import { DownloadButton } from '@/ui-kit/buttons/DownloadButton';
import { FieldLoadFailure } from '@/ui-kit/forms/FieldLoadFailure';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Divider } from '@/ui-kit/layout/Divider';
import { makeStyles, useComponentTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { categoriesActions } from '../../state/categoriesSlice';
import { accountsSelectors } from '../../state/selectors';
import { formatTransactionAmount, type TransactionRecord } from '../../state/transactionRecords';
import type { TransactionId } from '../../state/transactionRequests';
import { transactionsActions } from '../../state/transactionsSlice';
import { transactionDetailTexts } from '../../transactionTexts';
import { TransactionSign } from '../transactions/TransactionSign';
import { transactionSign } from '../transactions/useTransactionStyles';
import { useCategories } from '../useCategories';
import { TransactionDetailForm } from './TransactionDetailForm';
import { TransactionDetailLoader } from './TransactionDetailLoader';

export interface TransactionDetailContentProps {
  transactionId: TransactionId;
  account: Account;
  onClose(): void;
  /**
   * Called after a save even when the transaction is no longer in view.
   */
  updateInMemoryTransactionList(saved: TransactionRecord): void;
  /** Takes a deleted transaction out of the list. */
  removeFromTransactionList?(transactionId: TransactionId): void;
}

/**
 * The outer columns of the title are equally wide, which keeps the amount in the middle with the
 * download button at the end. The container query depends on the containerType set on the same
 * content class. On phones display: contents removes the box around the actions; otherwise Save
 * could stick only within that small box and not along the form.
 */
const useStyles = makeStyles((theme) => ({
  content: {
    'containerType': 'inline-size',
    // It begins like every receipt.
    '& .transaction-details-title': {
      'display': 'grid',
      'gridTemplateColumns': '1fr auto 1fr',
      'alignItems': 'center',
      'justifyItems': 'center',
      'rowGap': theme.spacing(1),
      'textAlign': 'center',
      '& > .merchant-logo, & > h2': { gridColumn: '1 / -1', maxWidth: '100%', overflowWrap: 'anywhere' },
      '& > .merchant-logo': { ...transactionSign(theme), width: theme.pxToRem(48), height: theme.pxToRem(48) },
      '& > .amount': { gridColumn: 2 },
      '& > .transaction-download-button': { justifySelf: 'end' },
      // Large text needs the whole line for the amount.
      '@container (max-width: 12.5rem)': {
        '& > .amount, & > .transaction-download-button': { gridColumn: '1 / -1', justifySelf: 'center' },
      },
    },
    '& .transaction-actions': {
      display: 'flex',
      justifyContent: 'flex-end',
      gap: theme.spacing(3),
    },
    // On phones Save stays in reach, whatever is being changed.
    [mediaQueries.md.max]: {
      '& .transaction-actions': { display: 'contents' },
      '& .transaction-actions > *': { width: '100%', marginBottom: theme.spacing(3) },
      '& .save-details-btn': {
        [roomToStick]: { position: 'sticky' },
        bottom: theme.spacing(3),
        zIndex: 1,
        marginBottom: 0,
        // What scrolls by ends a little above the button, at the corners of a round one, too.
        boxShadow: ['-2rem', '2rem'].map((aside) => `${aside} ${theme.spacing(1)} 0 ${theme.spacing(3)} ${theme.palette.default.main}`).join(),
      },
      '& .transaction-detail-form :is(input, textarea, button, a)': { scrollMarginBottom: theme.pxToRem(96) },
    },
  },
  amount: { fontSize: 'min(2rem, 10vw)', fontVariantNumeric: 'tabular-nums', lineHeight: 1.3, whiteSpace: 'nowrap' },
}));

/** Shows its loader until the fresh transaction is there, or the answer would wipe what is being typed. */
export default function TransactionDetailContent({
  transactionId,
  account,
  onClose,
  updateInMemoryTransactionList,
  removeFromTransactionList,
}: TransactionDetailContentProps) {
  const classes = useStyles();
  const history = useHistory();
  const isShown = useIsShown();
  // Has a colour for debit and one for credit. Each type other than Debit is shown in the credit
  // colour.
  const amountColors = useComponentTheme('postedTransactionAmount');
  // Holds a record, a failure without an id, or nothing, and the record may still be that of
  // another transaction. The checks before the main return sort this out.
  const transaction = useSelector(accountsSelectors.getTransaction);
  // A failure to load the categories doesn't hold back the transaction: it appears as a message
  // above the form, with a retry of its own.
  const { categories, failure, reload } = useCategories();
  const similarNameTransactions = useSelector(accountsSelectors.getSimilarNameTransactions);
  const similarCategoryTransactions = useSelector(accountsSelectors.getSimilarCategoryTransactions);
  const fetchTransactionDetail = useAction(transactionsActions.fetchTransactionDetail);
  const updateTransaction = useAction(transactionsActions.updateTransaction);
  const updateSimilarNames = useAction(transactionsActions.updateSimilarNames);
  const updateSimilarCategories = useAction(transactionsActions.updateSimilarCategories);
  const updateCategories = useAction(categoriesActions.updateCategories);

  // Serves the effect below and the retry after a failure. Other ids make a new function and so a
  // new fetch. The actions have to keep their identity between renders, or each render would clear
  // and fetch again.
  const load = useCallback(() => {
    // What an earlier look at this or another transaction has left.
    updateTransaction(undefined);
    // These matches belong to the transaction seen before, and the form would get them as props
    // along with the new one.
    updateSimilarNames(undefined);
    updateSimilarCategories(undefined);
    // Not awaited: the answer comes back through the store and the selector above.
    fetchTransactionDetail(account.id, transactionId);
  }, [account.id, transactionId, fetchTransactionDetail, updateTransaction, updateSimilarNames, updateSimilarCategories]);
  // load returns nothing, which suits useEffect, as a returned promise would be taken for a
  // cleanup.
  useEffect(load, [load]);

  // Reads the store at the moment of the call, because the transaction of the enclosing render may
  // be outdated by then. If the save of 7 ends while 8 is open, the store keeps 8 and the list
  // still gets the new 7.
  const takeSaved = (saved: TransactionRecord) => {
    // The save may end after the customer has opened another transaction, or this one anew: what is in view then stays.
    if (isShown() && sameId(accountsSelectors.getTransaction(getState())?.id, saved.id)) updateTransaction(saved);
    // Stands outside the condition, since the list has to show what was saved, whatever is in
    // view.
    updateInMemoryTransactionList(saved);
  };

  // A failed read leaves its failure, which has no id.
  if (transaction && transaction.id === undefined) {
    return <LoadFailure text="transaction.detail.failed" error={transaction} onRetry={load} />;
  }
  // The test for a failure has to come first: without an id to match, a failure would end up here
  // and show the loader for good. The comparison of ids covers the first render after a change of
  // transaction, when the effect hasn't cleared the store yet.
  if (!transaction || !sameId(transaction.id, transactionId)) return <TransactionDetailLoader />;
  // The customer's new name goes before the name, and that before the original one. An empty
  // string counts as missing, too.
  const { merchantLogo, renamed, originalName, name, type } = transaction;
  return (
    <div className={`transaction-details ${classes.content}`}>
      <div className="transaction-details-title">
        <TransactionSign logo={merchantLogo} />
        <Text tag="h2" size="lg" weight="bold">
          {renamed || name || originalName}
        </Text>
        <Text weight="bold" className={`amount ${classes.amount}`} color={amountColors[type === TransactionType.Debit ? 'debit' : 'credit']}>
          {formatTransactionAmount(transaction)}
        </Text>
        <DownloadButton
          color="callToAction"
          className="transaction-download-button"
          url={transactionFiles.transactionPdfExportPath(account.id, transactionId)}
          extension="pdf"
          aria-label={transactionDetailTexts.downloadBtn}
        />
      </div>
      <Divider className="my-3" />
      {Boolean(failure) && (
        <FieldLoadFailure text="preferences.categories.unavailable" error={failure} onRetry={reload} />
      )}
      <TransactionDetailForm
        transaction={transaction as TransactionRecord}
        account={account}
        categories={categories}
        updateCategories={updateCategories}
        onViewSimilar={() => history.push(`/accounts/${account.id}/transactions/${transactionId}/similar`)}
        similarNameTransactions={similarNameTransactions}
        similarCategoryTransactions={similarCategoryTransactions}
        updateSimilarNames={updateSimilarNames}
        updateSimilarCategories={updateSimilarCategories}
        updateTransaction={takeSaved}
        onDeleted={() => {
          // The list loses the transaction before the detail closes. Callers without such a list
          // leave the function out.
          removeFromTransactionList?.(transactionId);
          onClose();
        }}
        onClose={onClose}
      />
    </div>
  );
}
