import { redirectTexts } from '@/core/l10n';
import { hideNotification, notifyError } from '.';

const BLOCKED_WINDOW = 'blocked-window';

/** Takes whether a window has opened, and hands it on: a browser that blocks one says so nowhere the customer looks. */
export function tellIfBlocked(hasOpened: boolean): boolean {
  if (hasOpened) hideNotification(BLOCKED_WINDOW);
  else notifyError({ id: BLOCKED_WINDOW, title: redirectTexts.errorTitle(), message: redirectTexts.errorText() });
  return hasOpened;
}
