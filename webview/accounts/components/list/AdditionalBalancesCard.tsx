/*
 * Lists an account's second and third balances under the main row of its card, each with its label
 * and amount. A hidden colon separates the two for screen readers.
 */
import type { Account } from '@/api/accounts';
import { formatCurrency } from '@/ui-kit/format';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx } from '@/ui-kit/style';
import type { AccountBalance } from './accountBalances';
import { balanceLabel } from './balanceLabel';
import { useAccountCardStyles } from './useAccountCardStyles';

/** The balances after the first, the last one foremost. */
export function AdditionalBalancesCard({ account, balances }: { account: Account; balances: AccountBalance[] }) {
  // toReversed makes a copy, so the caller's array keeps its order. The balance type is the React
  // key and must differ between the entries.
  const classes = useAccountCardStyles();
  return (
    <div className={cx('account-additional-balances-card', classes.additional)}>
      {balances.toReversed().map(({ type, balance }) => (
        <span key={type}>
          <span className={cx('amount-type', classes.detail, 'd-inline')}>{balanceLabel(account, type)}</span>
          <VisuallyHiddenText>: </VisuallyHiddenText>
          <span className={cx('amount-text', classes.additionalAmount)}>{formatCurrency(balance)}</span>
        </span>
      ))}
    </div>
  );
}
