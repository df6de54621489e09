import { finishSignOut, isEndedSession, isSignOutOpen } from '@/core/rest';
import { requestSession } from './requestSession';

/**
 * Ends the session that the customer has signed out of while the bank refused. Otherwise the sign-in page, told that
 * somebody is signed in, would lead straight back to the accounts. A newer session, of another window, is left alone.
 */
export async function endFormerSession(): Promise<boolean> {
  if (!isSignOutOpen()) return false;
  const { data } = await requestSession();
  if (!isEndedSession(data.csrfToken)) return false;
  await finishSignOut();
  return true;
}
