import { isMobileApp } from '@/core/bridge';
import { clearSessionStorage } from '@/core/browser/storage';
import { velto } from '@/core/global';
import { history } from '@/core/router/history';

/** Whoever leaves walks away, however long the next page is in coming. */
const PATIENCE = 500;
/** An answer without a page, or a press on "Stop", would leave them a blank one. */
const GIVE_UP = 20_000;

export const isPageLeft = (): boolean => velto.loggingOut !== undefined;

let isAppAsked = false;

/** Once asked to sign out, the native app closes the page. Who stayed for unsaved work would have accounts in view, and no session. */
export const mayAppClose = (): boolean => isAppAsked;

/** Tells the browser's other windows who is signed in. */
export const signedIn = new BroadcastChannel('velto-signed-in');

/** Somebody has signed in, or a session is over: the other windows ask the bank about theirs, and show nothing until it has answered. */
export const announceChange = (): void => signedIn.postMessage('');

export const coverPage = (): void => void (document.documentElement.style.visibility = 'hidden');

/** Whoever comes next doesn't begin with a page of this customer. */
const forgetAddress = () => window.history.replaceState(null, '', window.location.pathname + window.location.search);

export function startAnew(): void {
  forgetAddress();
  window.location.reload();
}

/**
 * The one way out of a page that shows a customer: nothing of them stays behind in this window. The first reason
 * counts: each refused reading gives one, and browsers crash over two changes of page at once.
 */
export function leavePage(reason: string, go: () => void): void {
  // The app shows the next customer in this very web view. It may fail to sign out, and is then asked once more.
  if (isMobileApp()) isAppAsked = true;
  else {
    if (isPageLeft()) return;
    velto.loggingOut = reason;
    setTimeout(coverPage, PATIENCE);
    let restart = setTimeout(startAnew, GIVE_UP);
    // "Back" within the page calls the browser off its way, which by now may end the next customer's session.
    window.addEventListener('popstate', () => {
      clearTimeout(restart);
      restart = setTimeout(startAnew, 100);
    });
    // People reload a page that stays blank. What they still press before that, or a late answer, may lead on.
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
