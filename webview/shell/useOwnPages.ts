import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { closeAllDrawers } from '@/core/drawer';
import { removeGuards } from '@/core/navigation';
import { HOME } from '@/core/navigation/home';
import { useHistory } from '@/core/router';
import { getActiveProfileId } from '@/core/session';
import { BLOCKED_PAGE } from '@/ui-kit/overlays/openRedirect';

/**
 * False at the moment of a switch of profile: every page and drawer that is open then shows what belongs to the former
 * one, and may have more of it on the way. All of them go, and the new one's overview opens.
 */
export function useOwnPages(): boolean {
  const dispatch = useDispatch();
  const history = useHistory();
  const profileId = useSelector(getActiveProfileId);
  const [shownId, setShownId] = useState(profileId);
  useLayoutEffect(() => {
    if (shownId === profileId) return;
    dispatch(closeAllDrawers());
    dispatch(removeGuards());
    // Its button would sign the former one on to a partner.
    document.getElementById(BLOCKED_PAGE)?.remove();
    // Told like any other visit, also to who is there already: extensions add to it what this profile may see.
    history.replace(HOME);
    // What was shown has gone by now: the next pages begin anew.
    // oxlint-disable-next-line react/set-state-in-effect
    setShownId(profileId);
  }, [shownId, profileId, dispatch, history]);
  return shownId === profileId;
}
