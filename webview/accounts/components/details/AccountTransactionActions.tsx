/*
 * Renders the row of actions above an account's transactions. Export is offered for each account;
 * adding a transaction only for offline ones, and disputing one only for the others, where the
 * capability allows it. Opening the export is left to the parent, which passes its state back in.
 */
import { Download, MessageCircleWarning, Plus } from 'lucide-react';
import { AccountSource, type Account } from '@/api/accounts';
import { translate } from '@/core/l10n';
import { getCompanyAttribute } from '@/core/settings';
import { buttonOutset, mediaQueries } from '@/core/theme';
import { Link } from '@/ui-kit/buttons/Link';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { cx, makeStyles } from '@/ui-kit/style';
import { addTransactionTexts, transactionListTexts } from '../../transactionTexts';

export interface AccountTransactionActionsProps {
  account: Account;
  /**
   * Called on each click, whether the export is open or not, so the parent decides what a second
   * click does.
   */
  onExport(): void;
  /**
   * Only tells assistive technology, through aria-expanded, whether the export is open; nothing
   * else here depends on it.
   */
  isExportOpen: boolean;
}

/**
 * The row is aligned to its right end. On phones the add button takes a full line, and the rest
 * wraps below it. On wide screens its automatic right margin takes up the free space, which pushes
 * it to the left end and leaves export at the right. The separator goes on phones, where wrapping
 * could leave it at the end of a line.
 */
const useStyles = makeStyles((theme) => ({
  row: {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: theme.spacing(1, 2),
    // Its text, not its invisible edge, ends where the search below it ends.
    '& .export-transactions': { margin: `0 ${buttonOutset} 0 -0.5rem` },
    '& .add-offline-transaction-button': {
      flex: '1 1 100%',
      [mediaQueries.md.min]: { flex: 'none', width: 'auto', marginRight: 'auto' },
    },
  },
  // Like the button beside it.
  link: {
    'display': 'inline-flex',
    'alignItems': 'center',
    'gap': theme.pxToRem(8),
    'minHeight': theme.pxToRem(44),
    'fontWeight': theme.typography.fontWeightBold,
    '&:not(:hover)': { textDecoration: 'none' },
  },
  separator: { marginLeft: theme.spacing(2), color: theme.palette.grey.main, [mediaQueries.md.max]: { display: 'none' } },
}));

/** What can be done with the transactions of an account as a whole. */
export function AccountTransactionActions({ account, onExport, isExportOpen }: AccountTransactionActionsProps) {
  const classes = useStyles();
  const isOffline = account.source === AccountSource.Offline;
  // Only whether the company's setting is truthy counts, hence the type unknown. The chosen text
  // serves as both title and label, so the two can't differ.
  const exportText = getCompanyAttribute<unknown>('transactions.export.daily.balance')
    ? transactionListTexts.accountDataExport
    : transactionListTexts.export;
  return (
    <div className={cx('account-action-btns', classes.row)}>
      {isOffline && (
        <LinkButton
          block
          color="callToAction"
          className="add-offline-transaction-button"
          to={`/accounts/${account.id}/transactions/add-transaction`}
        >
          <Icon icon={Plus} />
          {addTransactionTexts.btn}
        </LinkButton>
      )}
      {!isOffline && account.capabilities?.allowTransactionDisputeFreeForm && (
        <>
          <Link to={`/transaction-disputes/${account.id}`} className={cx('dispute-transaction-button', classes.link)}>
            <Icon icon={MessageCircleWarning} />
            {translate('accounts.details.dispute-transaction')}
          </Link>
          <span aria-hidden="true" className={classes.separator}>
            |
          </span>
        </>
      )}
      <TextButton
        color="callToAction"
        className="export-transactions"
        title={exportText}
        aria-expanded={isExportOpen}
        onClick={onExport}
      >
        <Icon icon={Download} />
        {exportText}
      </TextButton>
    </div>
  );
}
