/*
 * Draws one account as a list item, with badge, description and amount in a row and further
 * balances below. The content is built once and then wrapped in a link or in a plain card,
 * depending on whether the customer may open the account. The balances are split here:
 * AccountAmount shows the first, AdditionalBalancesCard the rest.
 */
import { AccountKind, AccountSource, CryptoAccountProduct, type Account } from '@/api/accounts';
import { useShowAvatars } from '@/core/browser';
import { useCryptoEnabled } from '@/crypto/public';
import { CardLink } from '@/ui-kit/buttons/CardLink';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { cx } from '@/ui-kit/style';
import { accountBalances } from './accountBalances';
import { AccountAmount } from './AccountAmount';
import { AccountBadge } from './AccountBadge';
import { AccountDescription } from './AccountDescription';
import { AdditionalBalancesCard } from './AdditionalBalancesCard';
import { useAccountCardStyles } from './useAccountCardStyles';

/**
 * Both conditions must hold: a Bitcoin product from another source is treated like an ordinary
 * account. CryptoDisclaimer uses the same test.
 */
export const isBitcoinAccount = ({ accountProduct, source }: Account): boolean =>
  accountProduct === CryptoAccountProduct.Bitcoin && source === AccountSource.Crypto;

interface AccountCardProps {
  account: Account;
  className?: string;
}

/** One account of the list. Extensions find it, its link and its data by these names. */
export function AccountCard({ account, className }: AccountCardProps) {
  const { id, type, source, sourceProductId, accountSyncStatus, quickPay, removedFromAccounts } = account;
  const isMobile = useIsMobile();
  const showAvatars = useShowAvatars();
  const isCryptoEnabled = useCryptoEnabled();
  const classes = useAccountCardStyles();
  // Stands below the hooks, whose order must stay the same if the flag changes between renders.
  if (removedFromAccounts) return null;

  const isBitcoin = isBitcoinAccount(account);
  // Skips the main balance, which AccountAmount reads for itself; with no second or third balance
  // this is empty and the extra card is left out.
  const [, ...furtherBalances] = accountBalances(account);
  const content = (
    <>
      <div className={classes.row}>
        {showAvatars && <AccountBadge account={account} isBitcoin={isBitcoin} />}
        <AccountDescription account={account} isBitcoin={isBitcoin} />
        <AccountAmount
          account={account}
          isBitcoin={isBitcoin}
          canQuickPay={type === AccountKind.Liability && quickPay === true}
        />
      </div>
      {furtherBalances.length > 0 && !isMobile && <AdditionalBalancesCard account={account} balances={furtherBalances} />}
    </>
  );
  // Ordinary accounts are linked regardless of the crypto right. With it, Bitcoin account 7 leads
  // to /accounts/crypto/7; without it, the same content stands in a plain card.
  const isLinked = !isBitcoin || isCryptoEnabled;
  return (
    <li
      className={cx('account-item', classes.item, className)}
      data-account-id={id}
      data-account-type={type}
      data-account-source={source}
      data-account-source-product-id={sourceProductId}
      data-account-sync-status={accountSyncStatus}
    >
      {isLinked ? (
        <CardLink
          to={isBitcoin ? `/accounts/crypto/${id}` : `/accounts/${id}`}
          noGutters
          hoverable={false}
          className="account-item-card"
          cardClassName={cx(classes.card, classes.link)}
        >
          {content}
        </CardLink>
      ) : (
        <Card noGutters className={cx('account-item-card', classes.card)}>
          {content}
        </Card>
      )}
    </li>
  );
}
