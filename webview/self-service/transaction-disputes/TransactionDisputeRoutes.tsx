import { goBackOr, Route, Switch } from '@/core/router';
import { PageNotFound } from '@/ui-kit/pages/PageNotFound';
import { TransactionDisputeWizard } from './TransactionDisputeWizard';

/** Disputes a transaction of the list or, without one in the address, any other of the account. */
export default function TransactionDisputeRoutes() {
  return (
    <Switch>
      <Route
        exact
        path={['/transaction-disputes/:accountId/:transactionId', '/transaction-disputes/:accountId']}
        render={({ match }) => {
          const { accountId, transactionId } = match.params as { accountId: string; transactionId?: string };
          return (
            <TransactionDisputeWizard
              // Nothing of one dispute may show with the next.
              key={match.url}
              {...{ accountId, transactionId }}
              onBack={() => goBackOr(`/accounts/${accountId}`)}
            />
          );
        }}
      />
      <Route>
        <PageNotFound />
      </Route>
    </Switch>
  );
}
