import { isMobileApp, requestNative } from '@/core/bridge';
import { openExternalUrl } from '@/core/browser';
import { createPostingPage, postRedirectForm, REDIRECT_WINDOW, type RedirectRecord } from './redirectForm';

/** False when the browser blocked it. The outside page gets no handle on this one. */
function openFormWindow(): boolean {
  const opened = window.open('', REDIRECT_WINDOW);
  if (!opened) return false;
  try {
    opened.opener = null;
  } catch {
    // The window is still there from an earlier time and shows another site.
  }
  opened.focus?.();
  return true;
}

/** Sends the customer to an outside site. False when the browser blocked its window. */
export function openRedirect(target: string | RedirectRecord, title: string): boolean {
  if (typeof target === 'string') return openExternalUrl(target);
  if (isMobileApp()) {
    void requestNative('openHtmlDocument', { html: createPostingPage(target, title) });
    return true;
  }
  if (!openFormWindow()) return false;
  postRedirectForm(target, REDIRECT_WINDOW);
  return true;
}
