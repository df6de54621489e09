import { redirectTexts } from '@/core/l10n';
import { notifyError } from '.';

/** Takes whether a window has opened, and hands it on: a browser that blocks one says so nowhere the customer looks. */
export function tellIfBlocked(hasOpened: boolean): boolean {
  if (!hasOpened) notifyError({ title: redirectTexts.errorTitle(), message: redirectTexts.errorText() });
  return hasOpened;
}
