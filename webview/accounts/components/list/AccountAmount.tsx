/*
 * Draws the right-hand part of an account card: the main balance, a line saying what it is, and
 * the Pay button if the card allows it. The balance comes from the first entry of accountBalances
 * and the line from balanceLabel.
 */
import type { Account } from '@/api/accounts';
import { formatCurrency } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { cx } from '@/ui-kit/style';
import { accountBalances } from './accountBalances';
import { asOfDateText, balanceLabel, hasSyncErrorStyle } from './balanceLabel';
import { QuickPayButton } from './QuickPayButton';
import { useAccountCardStyles } from './useAccountCardStyles';

interface AccountAmountProps {
  account: Account;
  isBitcoin: boolean;
  canQuickPay: boolean;
}

export function AccountAmount({ account, isBitcoin, canQuickPay }: AccountAmountProps) {
  const { balanceAsOfDate, cryptoAmount, cryptoCurrencyCode } = account;
  const isMobile = useIsMobile();
  const classes = useAccountCardStyles();
  const [{ type, balance }] = accountBalances(account);
  // Phones get this date from AccountDescription instead, so it shows once per card.
  const asOf = !isMobile && !isBitcoin && balanceAsOfDate && asOfDateText(balanceAsOfDate);
  // An amount of 0.5 with the code BTC reads "0.5 BTC"; a missing or zero amount falls back to the
  // balance label.
  const label = isBitcoin && cryptoAmount ? `${cryptoAmount} ${cryptoCurrencyCode ?? ''}` : balanceLabel(account, type);
  return (
    <div className={cx('account-amount', classes.amount)}>
      <span className={cx('amount-text', classes.amountText)}>{formatCurrency(balance)}</span>
      <span className={cx('amount-type', classes.amountType, hasSyncErrorStyle(account) && 'sync-error')}>
        {asOf && `${asOf}${label && ' - '}`}
        {label}
      </span>
      {canQuickPay && <QuickPayButton account={account} />}
    </div>
  );
}
