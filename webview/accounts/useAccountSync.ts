import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import { accountsActions } from './state/accountsActions';
import { accountsSelectors } from './state/selectors';
import { pollAccountSync } from './state/syncRequests';

/** Takes up the balances that other banks are still looking up, also when the user has gone on to another page. */
export function useAccountSync(): void {
  const dispatch = useDispatch();
  const link = useSelector(accountsSelectors.getAccountsLinks).refreshPendingSync;
  useEffect(() => {
    if (!link) return;
    const profileId = getActiveProfileId(getState());
    void pollAccountSync(link).then((accounts) => {
      // Those of the profile that the user has left would mix with the new one's.
      if (profileId === getActiveProfileId(getState())) dispatch(accountsActions.syncAccounts(accounts));
    });
  }, [link, dispatch]);
}
