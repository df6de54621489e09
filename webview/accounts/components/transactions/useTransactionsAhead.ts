/*
 * Starts loading an account's first transactions before the account itself is in the store, with
 * the saved search laid over the defaults as the query.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { getState } from '@/core/global';
import { useLocation } from '@/core/router';
import { sameId } from '@/ui-kit/forms/sameId';
import { accountsSelectors } from '../../state/selectors';
import { loadFirstTransactions, type TransactionFilter } from '../../state/transactionRequests';
import { buildTransactionSearchQuery } from '../search/buildTransactionSearchQuery';
import { SavedSearchContext } from '../search/SavedSearchContext';
import { defaultTransactionSearch } from '../search/transactionSearchValues';

/** Asks for the transactions that the page will show, while their account is still on its way. */
export function useTransactionsAhead(accountId: string, isAccountUnavailable = false): void {
  const { pathname } = useLocation();
  const { savedSearch } = useContext(SavedSearchContext);
  const ask = useEffectEvent(() => {
    const isAccountHere = sameId(accountsSelectors.getAccountId(getState()), accountId);
    // The path must match exactly: for account 12, `/accounts/12` asks and `/accounts/12/x` does
    // not.
    if (isAccountHere || isAccountUnavailable || pathname !== `/accounts/${accountId}`) return undefined;
    const query = buildTransactionSearchQuery({ ...defaultTransactionSearch, ...savedSearch });
    return loadFirstTransactions.ahead(accountId, query as TransactionFilter);
  });
  // What `ahead` returns becomes the effect's cleanup. A new path or saved search alone doesn't
  // ask again; their latest values are read when the effect runs.
  useEffect(() => ask(), [accountId, isAccountUnavailable]);
}
