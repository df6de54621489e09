import { dispatch } from '@/core/global';
import { HOME } from '@/core/navigation/home';
import { history } from '@/core/router';
import { selectProfile } from '@/core/session';

/**
 * Goes on as another profile, from the overview, since the page on show belongs to the old one.
 * While unsaved work holds that page, the profile stays as well.
 */
export function switchProfile(profileId: number): void {
  const ownState = { profileId };
  const stopListening = history.listen(({ state }) => {
    stopListening();
    // Any other way means that the user has stayed, and left later.
    if (state === ownState) dispatch(selectProfile(profileId));
  });
  if (history.location.pathname === HOME) history.replace(HOME, ownState);
  else history.push(HOME, ownState);
}
