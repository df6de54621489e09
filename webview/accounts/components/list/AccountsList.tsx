/*
 * Lays out all accounts in three blocks, with an optional banner before the last. It calls
 * groupAccounts once per block and hands each resulting group to AccountGroup. An empty list gets
 * a message, and the banner is still shown.
 */
import type { ReactNode } from 'react';
import type { Account } from '@/api/accounts';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { accountsListTexts } from '../../accountTexts';
import { AccountGroup } from './AccountGroup';
import { AccountGroupKind, groupAccounts } from './accountGroups';

interface AccountsListProps {
  accounts: Account[];
  /** Stands before the accounts that are kept elsewhere. */
  banner?: ReactNode;
}

/** Favourites first, then the bank's own accounts, then those kept elsewhere. */
export function AccountsList({ accounts, banner }: AccountsListProps) {
  // Without a kind there is exactly one group, possibly empty, hence the length check below.
  const [favorites] = groupAccounts(accounts);
  // Both calls with a kind leave out the favourites, so no account is listed twice. An account
  // without a source counts as kept elsewhere.
  const internalGroups = groupAccounts(accounts, AccountGroupKind.Internal);
  const otherGroups = groupAccounts(accounts, AccountGroupKind.Other);
  return (
    <>
      {accounts.length === 0 && <MessagePanel text={accountsListTexts.empty()} />}
      {favorites && favorites.accounts.length > 0 && (
        <div className="favorite-accounts-group">
          <AccountGroup {...favorites} isCollapsable={false} />
        </div>
      )}
      <div className="internal-account-groups">
        {internalGroups.map((group) => (
          <AccountGroup key={group.groupKey} {...group} />
        ))}
      </div>
      {banner}
      <div className="other-account-groups">
        {otherGroups.map((group) => (
          <AccountGroup key={group.groupKey} {...group} />
        ))}
      </div>
    </>
  );
}
