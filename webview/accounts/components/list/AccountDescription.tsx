/*
 * Draws the middle part of an account card: the name above, and below it the account number or,
 * for Bitcoin, a fixed label. On phones the line below also carries the date of the balance, which
 * AccountAmount shows on wider screens.
 */
import type { Account } from '@/api/accounts';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { cx } from '@/ui-kit/style';
import { accountsListTexts } from '../../accountTexts';
import { asOfDateText, hasSyncErrorStyle } from './balanceLabel';
import { useAccountCardStyles } from './useAccountCardStyles';

export function AccountDescription({ account, isBitcoin }: { account: Account; isBitcoin: boolean }) {
  // An empty nickname counts as none, so the name is shown in its place.
  const { nickname, name, accountNumber, balanceAsOfDate } = account;
  const isMobile = useIsMobile();
  const classes = useAccountCardStyles();
  // Bitcoin accounts get no date here, and neither do accounts without one. The bar before the
  // date is drawn only if an account number precedes it.
  const asOf = isMobile && !isBitcoin && balanceAsOfDate && asOfDateText(balanceAsOfDate);
  return (
    <div className={classes.description}>
      <span className={classes.name}>
        <span className="account-name">{nickname || name}</span>
        {isBitcoin && !isMobile && (
          <>
            {' '}
            <InfoTooltip
              id="bitcoin-balance-tooltip"
              title={accountsListTexts.bitcoinTooltipTitle()}
              text={accountsListTexts.bitcoinTooltipText()}
              enableClick={false}
            />
          </>
        )}
      </span>
      <span className={classes.detail}>
        {isBitcoin ? (
          <span className="bitcoin-balance-label">{accountsListTexts.bitcoinLabel()}</span>
        ) : (
          accountNumber && <span className="account-number">{accountNumber}</span>
        )}
        {asOf && (
          <span className={cx('as-of-date', hasSyncErrorStyle(account) && 'sync-error')}>
            {accountNumber && ' | '}
            {asOf}
          </span>
        )}
      </span>
    </div>
  );
}
