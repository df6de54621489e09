import { isMobileApp, requestNative } from '@/core/bridge';
import { openExternalUrl } from '@/core/browser';
import { createPostingPage, postRedirectForm, REDIRECT_WINDOW, type RedirectRecord } from './redirectForm';

/** The id of the notice about a window that the browser blocked. */
export const BLOCKED_PAGE = 'redirect-warning';

/** Nothing when the browser blocked it. The outside page gets no handle on this one. */
function openFormWindow(): Window | null {
  const opened = window.open('', REDIRECT_WINDOW);
  if (!opened) return null;
  opened.opener = null;
  opened.focus?.();
  return opened;
}

function open(target: string | RedirectRecord, title: string): boolean {
  if (typeof target === 'string') return openExternalUrl(target);
  if (isMobileApp()) {
    void requestNative('openHtmlDocument', { html: createPostingPage(target, title) });
    return true;
  }
  const opened = openFormWindow();
  if (!opened) return false;
  postRedirectForm(target, REDIRECT_WINDOW);
  // Browsers refuse a window that shows another site by now: the next form must not find it by its name.
  opened.name = '';
  return true;
}

/** Sends the customer to an outside site. False when the browser blocked its window. */
export function openRedirect(target: string | RedirectRecord, title: string): boolean {
  const hasOpened = open(target, title);
  // What was said when it was blocked before is over.
  if (hasOpened) document.getElementById(BLOCKED_PAGE)?.remove();
  return hasOpened;
}
