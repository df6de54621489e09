import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useAction } from '@/core/actions';
import { useParams } from '@/core/router';
import { Container } from '@/ui-kit/layout/Container';
import { sameId } from '@/ui-kit/forms/sameId';
import { TransactionsContainer } from './components/transactions/TransactionsContainer';
import { accountsActions } from './state/accountsActions';
import { accountsSelectors } from './state/selectors';

/** One account with its transactions. */
export default function AccountPage() {
  const { id } = useParams<{ id: string }>();
  const account = useSelector(accountsSelectors.getAccountDetails);
  const getAccountDetails = useAction(accountsActions.getAccountDetails);
  useEffect(() => void getAccountDetails(id), [getAccountDetails, id]);
  if (!account || !sameId(account.id, id)) return null;
  return (
    <Container className="account-details">
      <TransactionsContainer key={account.id} account={account} />
    </Container>
  );
}
