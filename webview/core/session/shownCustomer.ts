import { isMobileApp } from '@/core/bridge';
import { clearSessionStorage, getSessionStorageItem, setSessionStorageItem } from '@/core/browser/storage';
import { history } from '@/core/router';
import { identityOf, isSessionData } from './identity';
import type { SessionData } from './types';

/** Session storage key of the customer and profile whose pages this window has shown last. */
const SHOWN = 'veltoShown';

/**
 * What "Back" leads to may be of somebody else: a window that comes back from an outside page has heard of no sign-out,
 * and of no switch. Without a session, nobody is shown.
 */
export function showCustomer(session?: Partial<SessionData>, profileId?: number): void {
  const shown = isSessionData(session) ? [identityOf(session), profileId] : null;
  const last = getSessionStorageItem(SHOWN, JSON.parse) as typeof shown;
  // Sessions end without this page, too, or while their customer still presses something there.
  if (shown && last?.[0] !== shown[0]) clearSessionStorage();
  // In a browser, the sign-in page hands over where its customer wanted to go.
  if ((last || isMobileApp()) && String(last) !== String(shown)) history.forgetStates();
  setSessionStorageItem(SHOWN, shown, JSON.stringify);
}
