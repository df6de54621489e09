/*
 * Renders three cells of facts above a row of action buttons. accountBalances splits into a main
 * balance and the extra ones, and that split decides which labels show and where the status goes.
 * Both editors get the same props and pass a changed account up through updateAccount. The editing
 * flag opens the nickname for change and turns the manage button into the way back.
 */
import { AccountSource, BalanceType, type Account } from '@/api/accounts';
import { mediaQueries } from '@/core/theme';
import { formatCurrency } from '@/ui-kit/format';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { accountBalances } from '../list/accountBalances';
import { balanceLabel } from '../list/balanceLabel';
import { AccountBalanceEditor } from './AccountBalanceEditor';
import { AccountNicknameEditor } from './AccountNicknameEditor';
import { AccountStatusLine } from './AccountStatusLine';
import { DeleteAccountButton } from './DeleteAccountButton';
import { EdocsButton } from './EdocsButton';
import { GoPaperlessButton } from './GoPaperlessButton';
import { ManageAccountButton } from './ManageAccountButton';
import { MaskedAccountNumber } from './MaskedAccountNumber';

interface AccountDetailsHeaderProps {
  /**
   * Read afresh on each render; the header keeps no copy, so a change shows once the parent passes
   * the new account down.
   */
  account: Account;
  updateAccount(account: Account): void;
  /** Lets the customer change the nickname of any account. */
  editing?: boolean;
}

const useStyles = makeStyles((theme) => ({
  header: {
    'containerType': 'inline-size',
    'padding': theme.spacing(4, 0, 3),
    'fontVariantNumeric': 'tabular-nums',
    '& .edit-account-name, & .edit-account-balance': { display: 'flex', alignItems: 'center', gap: theme.spacing(2) },
    '& .edit-account-name h1': { overflowWrap: 'anywhere' },
    '& .edit-account-name form, & .edit-account-balance form': { flex: 1 },
    '& .additional-balance': { display: 'flex', flexWrap: 'wrap', columnGap: theme.spacing(2), alignItems: 'baseline' },
    '& .additional-balance-amount': { fontWeight: theme.typography.fontWeightBold },
    // The customer has come for the transactions below.
    [mediaQueries.md.max]: { padding: theme.spacing(2, 0, 1) },
  },
  cell: {
    marginBottom: theme.spacing(3),
    [mediaQueries.md.max]: { marginBottom: theme.spacing(1), '&:empty': { display: 'none' } },
    // Large text puts them one below the other.
    [mediaQueries.md.min]: { '&&': { minWidth: `min(100%, ${theme.pxToRem(200)})` } },
  },
  // Phones set side by side what has room there.
  facts: {
    [mediaQueries.md.max]: {
      display: 'flex',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: theme.spacing(3),
      '& .edit-account-balance, & form': { flex: '1 0 100%' },
    },
  },
  // Extensions add to them later: all stay in one row, so that the transactions below don't move.
  services: {
    [mediaQueries.md.min]: {
      '&& > *': { flex: '1 1 8rem', minWidth: 'min(100%, 8rem)', maxWidth: 'none' },
      '&& > :only-child': { maxWidth: `max(33.3%, ${theme.pxToRem(240)})` },
      // Large text has them one below the other.
      '@container (max-width: 30rem)': {
        '&&': { gap: theme.spacing(2), margin: theme.spacing(0, 0, 3) },
        '&& > *': { flexBasis: '100%', margin: 0, padding: 0 },
      },
      // Two lines of words are no higher than one.
      '& a, & button': { minHeight: theme.pxToRem(44), paddingTop: 0, paddingBottom: 0, lineHeight: 1.2 },
    },
    [mediaQueries.md.max]: {
      'display': 'flex',
      'flexWrap': 'nowrap',
      'gap': theme.spacing(2),
      'overflowX': 'auto',
      // Room for the shadows, and for the ring around the one in focus.
      'margin': '0.25rem -0.25rem',
      'padding': '0.25rem',
      'scrollbarWidth': 'none',
      // Icon above words.
      '& > *': { flex: `1 0 ${theme.pxToRem(88)}`, width: 'auto', maxWidth: '100%', margin: 0, padding: 0 },
      '& a, & button': {
        flexDirection: 'column',
        gap: theme.spacing(1),
        height: '100%',
        minHeight: 64,
        padding: '0.25rem 0.125rem',
        fontSize: theme.pxToRem(13),
        lineHeight: 1.2,
      },
      // In large text three have no room side by side.
      '@container (max-width: 17rem)': {
        'flexWrap': 'wrap',
        '& a, & button': { flexDirection: 'row', gap: theme.spacing(2), minHeight: theme.pxToRem(44) },
      },
    },
  },
  label: { color: theme.palette.grey.dark },
}));

/** The top of an account's own page: what it is, what it holds, and what can be done with it. */
export function AccountDetailsHeader({ account, updateAccount, editing = false }: AccountDetailsHeaderProps) {
  const classes = useStyles();
  const { source, accountNumber, balanceType, capabilities, links } = account;
  // Decides the buttons below: an account entered by hand can be deleted, any other can be managed
  // and may have documents.
  const isOffline = source === AccountSource.Offline;
  // The first balance is the main one, so the order from accountBalances matters. The list must
  // not be empty, because main.type is read below even when there are no extra balances.
  const [main, ...extra] = accountBalances(account);
  // A single balance needs no label unless it is of the additional type. As soon as there are two,
  // each gets one, so that they can be told apart.
  const showBalanceType = balanceType === BalanceType.Additional || extra.length > 0;
  // Shared by both editors, though canEdit doesn't mean the same to them: with editing on, an
  // account that is not offline gets a nickname to change, while AccountBalanceEditor still
  // refuses the balance.
  const editor = { account, updateAccount, canEdit: isOffline || editing };
  // Shown in one of two places. With a single balance it fills the third cell; with two or more,
  // the extra balances take that cell and the status moves under the main balance.
  const statusLine = <AccountStatusLine {...account} />;
  // Used for the facts and for the buttons alike; the services class then overrides its widths and
  // margins in the lower row.
  const cell = cx('col-12 col-md-4', classes.cell);

  return (
    <header className={cx('account-details account-details-header', editing && 'editing', classes.header)}>
      <div className="row">
        <div className={cx(cell, classes.facts)}>
          <AccountNicknameEditor {...editor} />
          {accountNumber && <MaskedAccountNumber maskedAccountNumber={accountNumber} link={links?.viewUnmaskedNumber} />}
        </div>
        <div className={cx(cell, classes.facts)}>
          <AccountBalanceEditor {...editor} />
          {showBalanceType && (
            <Text tag="p" size="sm" className={classes.label}>
              {balanceLabel(account, main.type, true)}
            </Text>
          )}
          {extra.length > 0 && statusLine}
        </div>
        <div className={cell}>
          {extra.length === 0
            ? statusLine
            : extra.map(({ type, balance }) => (
                <div key={type} className="additional-balance">
                  <Text className="additional-balance-amount">{formatCurrency(balance)}</Text>
                  <Text size="sm" className={cx('additional-balance-type', classes.label)}>
                    {balanceLabel(account, type, true)}
                  </Text>
                </div>
              ))}
        </div>
      </div>
      <div className={cx('account-action-btn-container row', classes.services)}>
        {isOffline ? (
          <div className={cell}>
            <DeleteAccountButton account={account} />
          </div>
        ) : (
          <>
            <div className={cell}>
              <ManageAccountButton accountId={account.id} allowReturn={editing} />
            </div>
            <div className={cell}>
              <EdocsButton account={account} />
            </div>
          </>
        )}
        {capabilities?.goPaperless && (
          <div className={cell}>
            <GoPaperlessButton account={account} />
          </div>
        )}
      </div>
    </header>
  );
}
