/*
 * Puts an account's page together: the page header, the sticky account header, and below them
 * either the transactions or a row of action buttons. The capability allowTransactions decides
 * between the two, and also whether the address has to be corrected first.
 */
import type { Account } from '@/api/accounts';
import { Redirect, useLocation } from '@/core/router';
import { Container } from '@/ui-kit/layout/Container';
import { PageHeader } from '@/ui-kit/layout/PageHeader';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { accountCommonTexts, accountDetailsTexts } from '../../accountTexts';
import { TransactionsContainer } from '../transactions/TransactionsContainer';
import { AccountActionButtons } from './AccountActionButtons';
import { StickyAccountHeader } from './StickyAccountHeader';

interface AccountContainerProps {
  account: Account;
  /**
   * Passed on to the sticky header, for the account as it stands after a change.
   */
  updateAccount(account: Account): void;
  onBack(): void;
}

/** The account itself: its header, and its transactions where it has some. */
export function AccountContainer({ account, updateAccount, onBack }: AccountContainerProps) {
  const { pathname } = useLocation();
  const path = `/accounts/${account.id}`;
  const title = account.nickname || account.name;
  // Has to stay above the redirect: hooks must run in the same order on each render, and the next
  // line may return early.
  usePageTitle(title);
  // For account 7, /accounts/7/manage leads to /accounts/7. There both paths are equal, so the
  // redirect doesn't repeat.
  if (account.capabilities?.allowTransactions && pathname !== path) return <Redirect to={path} />;
  return (
    <div className="account-details">
      <PageHeader
        desktop={false}
        className="page-header-non-desktop"
        title={accountDetailsTexts.pageHeader}
        backText={accountCommonTexts.backBtn()}
        onBack={onBack}
      />
      <Container>
        <StickyAccountHeader account={account} updateAccount={updateAccount} />
        {account.capabilities?.allowTransactions ? (
          <TransactionsContainer account={account} />
        ) : (
          <div className="account-actions-container">
            <AccountActionButtons account={account} />
          </div>
        )}
      </Container>
    </div>
  );
}
