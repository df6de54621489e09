import { isMobileApp, requestNative } from '@/core/bridge';
import { openExternalUrl } from '@/core/browser';
import { createPostingPage, postRedirectForm, REDIRECT_WINDOW, type RedirectRecord } from './redirectForm';

/** Sends the customer to an outside site. False when the browser blocked its window. */
export function openRedirect(target: string | RedirectRecord, title: string): boolean {
  if (typeof target === 'string') return openExternalUrl(target);
  if (isMobileApp()) {
    void requestNative('openHtmlDocument', { html: createPostingPage(target, title) });
    return true;
  }
  if (!window.open('', REDIRECT_WINDOW)) return false;
  postRedirectForm(target, REDIRECT_WINDOW);
  return true;
}
