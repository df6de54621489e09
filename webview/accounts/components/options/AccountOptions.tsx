/*
 * Loads the accounts that have transactions and hands them to the phone or the desktop form of the
 * options.
 */
import { usePromise } from '@/core/browser';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { loadTransactionAccounts } from '../../state/accountRequests';
import { AccountOptionsMenu } from './AccountOptionsMenu';
import { MobileAccountOptionsButton } from './MobileAccountOptionsButton';
import type { AccountOptionsProps } from './useAccountOptions';

/** The options of the overview, as a menu or, on phones, as a sheet. */
export function AccountOptions({ onAccountsChange }: Pick<AccountOptionsProps, 'onAccountsChange'>) {
  const isMobile = useIsMobile();
  // Until the accounts have arrived the list is empty, so the export entry is missing at first and
  // appears later.
  const [withTransactions] = usePromise(loadTransactionAccounts);
  const Options = isMobile ? MobileAccountOptionsButton : AccountOptionsMenu;
  return <Options accounts={withTransactions?.accounts ?? []} onAccountsChange={onAccountsChange} />;
}
