import { isMobileApp } from '@/core/bridge';
import { readOwnPath } from '@/core/browser/addresses';
import { clearSessionStorage } from '@/core/browser/storage';
import { velto } from '@/core/global';
import { history } from '@/core/router/history';

/** People who sign out walk away. Where the next page is slow in coming, this one is covered after that time. */
const PATIENCE = 500;
/** No next page may come at all: the bank answers without one, or somebody presses "Stop". The blank page starts anew then. */
const GIVE_UP = 20_000;

export const isPageLeft = (): boolean => velto.loggingOut !== undefined;

let isAppAsked = false;

/**
 * The native app closes the page once it was asked to sign out. No question about unsaved work may hold that up: whoever
 * stayed would see accounts without having a session.
 */
export const mayAppClose = (): boolean => isAppAsked;

/** Tells the browser's other windows who is signed in. */
export const signedIn = new BroadcastChannel('velto-signed-in');

/** Somebody has signed in, or a session is over: the other windows ask the bank about theirs, and show nothing until it has answered. */
export const announceChange = (): void => signedIn.postMessage('');

export const coverPage = (): void => void (document.documentElement.style.visibility = 'hidden');

/** The next customer would begin at the page that this one had open. */
const forgetAddress = () => window.history.replaceState(null, '', readOwnPath() + window.location.search);

export function startAnew(): void {
  forgetAddress();
  window.location.reload();
}

/**
 * The one way out of a page that shows a customer: nothing of them stays behind in this window. Only the first call
 * counts: when a session ends, each request that is refused makes one, and browsers crash over two changes of page at once.
 */
export function leavePage(reason: string, go: () => void): void {
  // The app may fail to sign out, and is then asked again. Nor is the page marked as left: the next customer may get it.
  if (isMobileApp()) isAppAsked = true;
  else {
    if (isPageLeft()) return;
    velto.loggingOut = reason;
    setTimeout(coverPage, PATIENCE);
    let restart = setTimeout(startAnew, GIVE_UP);
    // "Back" calls off the way to the next page. Sent there again, the sign-out could end the next customer's session.
    window.addEventListener('popstate', () => {
      clearTimeout(restart);
      restart = setTimeout(startAnew, 100);
    });
    // People reload a page that stays blank, and would be where they were. A late press or answer may still open others.
    forgetAddress();
    history.listen(forgetAddress);
  }
  clearSessionStorage();
  go();
}

export const beginAnew = (reason: string): void => leavePage(reason, startAnew);

// Some browsers keep a page in memory, and "Back" brings it back as it was left.
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted || !isPageLeft()) return;
  coverPage();
  window.location.reload();
});
