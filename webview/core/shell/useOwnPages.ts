import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { removeGuards } from '@/core/navigation';
import { useHistory } from '@/core/router';
import { getActiveProfile } from '@/core/session';
import { HOME } from './home';

/** A page that was opened for one profile shows what belongs to it; after a switch the new one's overview opens. */
export function useOwnPages(): void {
  const dispatch = useDispatch();
  const history = useHistory();
  const profileId = useSelector(getActiveProfile)?.id;
  const lastProfileId = useRef(profileId);
  useEffect(() => {
    if (lastProfileId.current === profileId) return;
    lastProfileId.current = profileId;
    if (history.location.pathname === HOME) return;
    dispatch(removeGuards());
    history.replace(HOME);
  }, [profileId, dispatch, history]);
}
