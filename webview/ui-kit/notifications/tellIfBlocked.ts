import { redirectTexts } from '@/core/l10n';
import { notifyError } from '.';

const BLOCKED_WINDOW = 'blocked-window';

/** Takes whether a window has opened, and hands it on: a browser that blocks one says so nowhere the customer looks. */
export function tellIfBlocked(hasOpened: boolean): boolean {
  if (hasOpened) document.getElementById(BLOCKED_WINDOW)?.remove();
  else notifyError({ id: BLOCKED_WINDOW, title: redirectTexts.errorTitle(), message: redirectTexts.errorText() });
  return hasOpened;
}
