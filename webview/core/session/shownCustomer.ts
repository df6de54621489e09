import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser/storage';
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
  const shown = isSessionData(session) ? JSON.stringify([identityOf(session), profileId]) : null;
  const last = getSessionStorageItem(SHOWN);
  if (last !== null && last !== shown) history.forgetStates();
  setSessionStorageItem(SHOWN, shown);
}
