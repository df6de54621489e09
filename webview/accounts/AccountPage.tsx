/*
 * Shows the account that the address names, or one of the pages below it. A change of the id
 * starts a read into the store, and what the store then holds decides between a message, a
 * placeholder and the routes. The routes hand the account down as a prop, and pages that change it
 * give it back through updateAccount, which writes to the store. So the address says which account
 * is wanted, while the store may still hold another.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Account, AccountAttribute } from '@/api/accounts';
import { useAction } from '@/core/actions';
import { dispatch, getState } from '@/core/global';
import { HOME } from '@/core/navigation/home';
import { useMoneyMoved } from '@/core/orders';
import { Route, Switch, useHistory, useParams } from '@/core/router';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { sameId } from '@/ui-kit/forms/sameId';
import { Container } from '@/ui-kit/layout/Container';
import { lazyPage } from '@/ui-kit/pages/lazyPage';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import { accountsListTexts } from './accountTexts';
import { AccountContainer } from './components/details/AccountContainer';
import { AccountsUnavailable } from './components/list/AccountsUnavailable';
import { useTransactionsAhead } from './components/transactions/useTransactionsAhead';
import { accountsActions } from './state/accountsActions';
import { categoriesActions } from './state/categoriesSlice';
import { isCategorizationEnabled } from './state/isCategorizationEnabled';
import { accountsSelectors } from './state/selectors';

const AccountDocumentsPage = lazyPage(() => import('./documents/AccountDocumentsPage'));
const ManageAccountPage = lazyPage(() => import('./ManageAccountPage'));
const AddOfflineTransactionPage = lazyPage(() => import('./components/offline/AddOfflineTransactionPage'));
const SimilarTransactionsPage = lazyPage(() => import('./components/similar/SimilarTransactionsPage'));
const StopPaymentPage = lazyPage(() => import('./components/stop-payment/StopPaymentPage'));
const OverdraftProtectionPage = lazyPage(() => import('./components/overdraft/OverdraftProtectionPage'));
const CardActivationPage = lazyPage(() => import('./components/cards/CardActivationPage'));
const LinkedAccountPage = lazyPage(() => import('./components/manage/LinkedAccountPage'));

/** A save may end after the customer has gone on to another account, which then stays in view. */
function updateAccount(account: Account) {
  // Asks the store when the save ends, not when the page was drawn. If account 5 is saved and 7 is
  // in view by then, 5 goes out as a list of one through updateAccounts.
  const isInView = sameId(accountsSelectors.getAccountId(getState()), account.id);
  dispatch(isInView ? accountsActions.updateAccount(account) : accountsActions.updateAccounts([account]));
}

/**
 * One array for all renders: a new [] each time would look like a changed prop to the page that
 * gets it.
 */
const noAttributes: AccountAttribute[] = [];

/**
 * Gives /accounts/:id/documents, the same with /:type, and the same with /enrollment/:type. The
 * route matches exactly, so the second doesn't take an enrollment address, which has one part
 * more.
 */
const documentPaths = ['', '/:type', '/enrollment/:type'].map((end) => `/accounts/:id/documents${end}`);

/** One account and everything below its address. */
export default function AccountPage() {
  const { id } = useParams<{ id: string }>();
  const history = useHistory();
  const accounts = useSelector(accountsSelectors.getAccountsState);
  const { details, attributes, areAttributesOld, areDetailsUnavailable, isAccountMissing, failure } = accounts;
  const fetchAccountDetails = useAction(accountsActions.fetchAccountDetails);
  const getCategories = useAction(categoriesActions.getCategories);

  useTransactionsAhead(id, areDetailsUnavailable);
  useEffect(() => {
    // Also for the account that was in view last: its balance may have changed since.
    fetchAccountDetails(id);
    // Categories are asked for only where categorization is on, and again with each new id.
    if (isCategorizationEnabled()) getCategories();
  }, [id, fetchAccountDetails, getCategories]);

  // Rereads the account of the current address through an action of its own, apart from the fetch
  // that opens the page.
  useMoneyMoved(() => dispatch(accountsActions.rereadAccountDetails(id)));

  // The order matters: a missing account is told before a failed read, and a failed read before
  // the wait, so neither ends in an endless placeholder. All hooks stand above these returns,
  // since React needs them called in the same order at every render.
  if (isAccountMissing) {
    return (
      <Container className="py-5">
        <MessagePanel titleTag="h1" title={accountsListTexts.missingTitle()} text={accountsListTexts.missingText()}>
          <LinkButton color="callToAction" to="/accounts">
            {accountsListTexts.toAccounts()}
          </LinkButton>
        </MessagePanel>
      </Container>
    );
  }
  if (areDetailsUnavailable) {
    return (
      <Container className="py-5">
        <AccountsUnavailable titleTag="h1" error={failure} onRetry={() => fetchAccountDetails(id)} />
      </Container>
    );
  }
  // After a step from account 5 to 7 the store can still hold the details of 5. Comparing the ids
  // keeps the placeholder up until those of 7 are there, instead of showing 5 under the address of
  // 7. The attributes must have come as well.
  if (!details || !attributes || !sameId(details.id, id)) {
    return (
      <Container className="py-4">
        <ListPlaceholder />
      </Container>
    );
  }
  // The first route that matches wins, and the last has no path and takes whatever is left, so a
  // new page must go above it. Routes without `exact` also take the addresses below their own. Old
  // attributes reach the manage page as an empty list.
  return (
    // Nothing of one account, typed or loaded, may show with the next.
    <Switch key={details.id}>
      <Route exact path="/accounts/:id/transactions/add-transaction">
        <AddOfflineTransactionPage account={details} />
      </Route>
      <Route exact path="/accounts/:id/transactions/:transactionId/similar">
        <SimilarTransactionsPage account={details} />
      </Route>
      <Route exact path={documentPaths}>
        <AccountDocumentsPage account={details} updateAccount={updateAccount} />
      </Route>
      <Route exact path="/accounts/:id/overdraft-protection">
        <OverdraftProtectionPage account={details} updateAccount={updateAccount} />
      </Route>
      <Route exact path="/accounts/:id/cards">
        <CardActivationPage account={details} />
      </Route>
      <Route path="/accounts/:id/stop-payment">
        <StopPaymentPage account={details} />
      </Route>
      <Route path={['/accounts/:id/refresh', '/accounts/:id/change-credentials']}>
        <LinkedAccountPage account={details} />
      </Route>
      <Route path="/accounts/:id/manage">
        <ManageAccountPage account={details} attributes={areAttributesOld ? noAttributes : attributes} updateAccount={updateAccount} />
      </Route>
      <Route>
        <AccountContainer account={details} updateAccount={updateAccount} onBack={() => history.goUpTo(HOME)} />
      </Route>
    </Switch>
  );
}
