import {
  getLocalStorageItem,
  getSessionStorageItem,
  setLocalStorageItem,
  setSessionStorageItem,
  veltoLastActivityMoment,
} from '@/core/browser/storage';
import { isMobileApp, nativeLogout } from '@/core/bridge';
import { getState } from '@/core/global';
import { history } from '@/core/router/history';
import { getCompanyAttribute } from '@/core/settings';
import { buildUrl } from './buildUrl';
import { formatApiUrl } from './formatApiUrl';
import { httpClient } from './httpClient';
import { beginAnew, leavePage, startAnew } from './leavePage';
import { getSessionHeader } from './requestHeaders';

const REASON_PLACEHOLDER = ':veltoLogoutReason';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** A configured address may hold the placeholder of the reason itself, at any place. */
export function buildLogoutUrl(reason?: unknown, message?: unknown): string {
  const address = getCompanyAttribute('consumerAuthentication.logout.url') || formatApiUrl('/v3/auth/logout', false);
  const url = buildUrl(address, {
    reason: textOf(reason) && REASON_PLACEHOLDER,
    errorMessage: textOf(message),
  });
  return [encodeURIComponent(REASON_PLACEHOLDER), REASON_PLACEHOLDER].reduce(
    (text, placeholder) => text.replaceAll(placeholder, () => textOf(reason)),
    url,
  );
}

/** Local storage key of the token of a session that the bank may not have ended yet, for the browser's next start. */
const ENDED_SESSION = 'veltoEndedSession';

/** The pages of a browser share one session. One that stayed would show the next customer's money under this name. */
const otherPages = new BroadcastChannel('velto-logout');
otherPages.addEventListener('message', ({ data: reason }: MessageEvent<string>) => {
  const session = getState().session as { authenticated?: boolean; loading?: boolean } | undefined;
  // A page that is still opening may have asked in time, and would show this customer beside the next one.
  if (!session?.authenticated && !session?.loading) return;
  beginAnew(reason);
  noteTimeout(reason);
});

/** Local storage key that says, to the browser's next start, that somebody has signed in and not yet out. */
const OPEN_SESSION = 'veltoOpenSession';
const MINUTE = 60_000;
/** No bank keeps an idle session for longer. */
const HOUR = 60 * MINUTE;

const idleTime = () => Date.now() - Date.parse(getLocalStorageItem(veltoLastActivityMoment) ?? '');

export const rememberSession = (isOpen: boolean): void => setLocalStorageItem(OPEN_SESSION, isOpen || null);

/** Whether somebody is probably signed in, before the bank has said so. */
export const isSessionLikely = (): boolean =>
  getLocalStorageItem(OPEN_SESSION) !== null &&
  idleTime() < HOUR;

/** Session storage key that stands in a window whose idle session has ended, until its customer has read so. */
const TIMED_OUT = 'veltoTimedOut';

/** Of several idle windows the bank tells one alone why it was signed out. Gives true once. */
export function takeTimedOut(): boolean {
  const isTimedOut = getSessionStorageItem(TIMED_OUT) !== null;
  setSessionStorageItem(TIMED_OUT, null);
  return isTimedOut;
}

export function noteTimeout(reason: string): void {
  if (reason === 'session-expired' && idleTime() > MINUTE) setSessionStorageItem(TIMED_OUT, true);
}

function signOut(reason: string, message: string): void {
  noteTimeout(reason);
  rememberSession(false);
  setLocalStorageItem('veltoWebToken', null);
  setLocalStorageItem(ENDED_SESSION, getSessionHeader('X-Velto-Csrf'));
  otherPages.postMessage(reason);
  // The browser's error page keeps its address, and would end a later session once it is loaded again.
  if (navigator.onLine) window.location.assign(buildLogoutUrl(reason, message));
  else startAnew();
}

export function handleLogout(reason?: unknown, message?: unknown): void {
  const [why, words] = [textOf(reason), textOf(message)];
  const leave = () => leavePage(why, () => (isMobileApp() ? nativeLogout : signOut)(why, words));
  // What was typed can't be saved any more once the session has ended.
  if (isMobileApp() || why === 'session-expired') leave();
  else history.askToLeave(leave);
}

export const forgetSignOut = (): void => setLocalStorageItem(ENDED_SESSION, null);

/** Whether the customer has signed out of this very session, while the bank refused or was out of reach. */
export const isEndedSession = (token: string | undefined): boolean =>
  Boolean(token) && getLocalStorageItem(ENDED_SESSION) === token;

/** Whether a sign-out may still be open at the bank. */
export const isSignOutOpen = (): boolean => Boolean(getLocalStorageItem(ENDED_SESSION));

export async function finishSignOut(): Promise<void> {
  // The bank leads on to its start page. Read as text, that would count as somebody else's page, and as a failure.
  // Sent to the very same address, it would wait in the browser until the window that signs out has its answer.
  const params = { at: Date.now() };
  await httpClient.get('/v3/auth/logout', { isAuthRequest: true, responseType: 'blob', params });
  forgetSignOut();
}
