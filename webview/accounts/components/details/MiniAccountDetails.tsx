import { AccountSource, type Account } from '@/api/accounts';
import { mediaQueries } from '@/core/theme';
import { formatCurrency } from '@/ui-kit/format';
import { cx, styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { ManageAccountButton } from './ManageAccountButton';

const barClass = styleClass({
  alignItems: 'center',
  flexWrap: 'nowrap',
  // Extensions add a second button beside the first.
  [mediaQueries.md.min]: {
    '& > .account-summary': { flex: 1, minWidth: 0, maxWidth: 'none' },
    '& > .account-summary + *': { flex: 'none', width: 'auto', minWidth: '25%', maxWidth: 'none' },
  },
  // Phones keep it to one line, which a name of any length gives way to.
  [mediaQueries.md.max]: {
    '& > .account-summary': { flex: 1, minWidth: 'min-content' },
    // With large text the balance needs the place of the button's words: they wrap out of sight and leave the icon.
    '& > .account-summary + *': { flex: '0 1 auto', width: 'auto', minWidth: 0, maxWidth: 'none', paddingLeft: 0 },
    '& .manage-account-button': {
      'flexWrap': 'wrap',
      'alignContent': 'flex-start',
      'height': '2.75rem',
      'minHeight': 0,
      'paddingTop': 0,
      'paddingBottom': 0,
      'overflow': 'hidden',
      'lineHeight': '2.75rem',
      'whiteSpace': 'nowrap',
      '& > *': { height: '2.75rem' },
    },
  },
});
const summaryClass = styleClass({
  display: 'flex',
  alignItems: 'center',
  columnGap: '1rem',
  [mediaQueries.md.max]: { flexWrap: 'wrap', columnGap: '0.5rem', '& > :first-child': { width: 0, minWidth: '100%' } },
});

/** One line that stays in sight while the transactions scroll. */
export function MiniAccountDetails({ account }: { account: Account }) {
  const { id, nickname, name, balance, accountNumber, source } = account;
  return (
    <div className={cx('row', barClass)}>
      <div className={cx('account-summary col-12 col-md-9', summaryClass)}>
        <Text className="text-truncate">{nickname || name}</Text>
        <Text weight="bold">{formatCurrency(balance)}</Text>
        {accountNumber && (
          <Text size="sm" className="d-md-none">
            {accountNumber}
          </Text>
        )}
      </div>
      {source !== AccountSource.Offline && (
        <div className="col-12 col-md-3">
          <ManageAccountButton accountId={id} allowTabFocus={false} outlined />
        </div>
      )}
    </div>
  );
}
