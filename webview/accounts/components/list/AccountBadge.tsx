/*
 * Draws the round mark before an account's name: a Bitcoin icon in the colour of the crypto theme,
 * or the account's initials. It is hidden from screen readers, which get the name from the
 * description beside it.
 */
import { Bitcoin } from 'lucide-react';
import type { Account } from '@/api/accounts';
import { cx, styleClass, useComponentTheme } from '@/ui-kit/style';
import { accountInitials } from './accountInitials';
import { useAccountCardStyles } from './useAccountCardStyles';

export function AccountBadge({ account, isBitcoin }: { account: Account; isBitcoin: boolean }) {
  const classes = useAccountCardStyles();
  const { bitcoin } = useComponentTheme('crypto');
  return (
    <span className={cx('account-badge', classes.badge, isBitcoin && styleClass({ color: bitcoin }))} aria-hidden>
      {isBitcoin ? <Bitcoin size="1.5rem" /> : accountInitials(account)}
    </span>
  );
}
