import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import { accountsActions } from './state/accountsActions';
import { accountsSelectors } from './state/selectors';
import { pollAccountSync } from './state/syncRequests';

/** Profiles that are being asked about. One round serves every visit of the page that falls into it. */
const asking = new Set<number | undefined>();

/** Takes up the balances that other banks are still looking up, also when the user has gone on to another page. */
export function useAccountSync(): void {
  const dispatch = useDispatch();
  const link = useSelector(accountsSelectors.getAccountsLinks).refreshPendingSync;
  useEffect(() => {
    const profileId = getActiveProfileId(getState());
    if (!link || asking.has(profileId)) return;
    asking.add(profileId);
    void pollAccountSync(link).then((accounts) => {
      asking.delete(profileId);
      // Those of the profile that the user has left would mix with the new one's.
      if (profileId === getActiveProfileId(getState())) dispatch(accountsActions.syncAccounts(accounts));
    });
  }, [link, dispatch]);
}
