/*
 * Serves two routes of a linked account with one page, choosing the service by the path. The
 * chosen service gets the account and two ways out: going back, or completing, which also reloads
 * the account's details.
 */
import { Suspense, useCallback } from 'react';
import type { Account } from '@/api/accounts';
import { useAction } from '@/core/actions';
import { useHistory, useLocation } from '@/core/router';
import { ChangeCredentials, RefreshAccount } from '@/financial-wellness/public';
import { Card } from '@/ui-kit/layout/Card';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { accountsActions } from '../../state/accountsActions';
import { ServicePage } from '../ServicePage';

/** Asks the institution of a linked account for its news, or tells the bank how the customer now signs in there. */
export default function LinkedAccountPage({ account }: { account: Account }) {
  const history = useHistory();
  // A path without this part gets the change of credentials.
  const isRefresh = useLocation().pathname.includes('/refresh');
  const fetchAccountDetails = useAction(accountsActions.fetchAccountDetails);
  // Keeps its identity while the history and the account id stay the same, as it is handed on to
  // the service.
  const goBack = useCallback(() => history.goUpTo(`/accounts/${account.id}/manage`), [history, account.id]);
  // The reload is started but not awaited, so the customer returns to the manage page at once.
  const complete = () => {
    fetchAccountDetails(account.id);
    goBack();
  };
  const Service = isRefresh ? RefreshAccount : ChangeCredentials;
  return (
    <ServicePage
      className="linked-account"
      title={isRefresh ? 'accounts.refresh.page-header' : 'accounts.change-credentials.page-header'}
      onBack={goBack}
    >
      <Card>
        <Suspense fallback={<AggregationLoading />}>
          <Service account={account} onComplete={complete} goBack={goBack} />
        </Suspense>
      </Card>
    </ServicePage>
  );
}
