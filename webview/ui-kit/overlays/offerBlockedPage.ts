import { redirectTexts } from '@/core/l10n';
import { notifyWarning } from '@/ui-kit/notifications';
import { BLOCKED_PAGE, openRedirect } from './openRedirect';
import type { RedirectRecord } from './redirectForm';

interface BlockedPageTexts {
  title: string;
  message: string;
  /** On the button; without it there is none. */
  confirmText?: string;
}

/** Says that the browser blocked a window. A press on the notice's button may open what nothing else could. */
export function offerBlockedPage(target: string | RedirectRecord, pageTitle: string, texts: BlockedPageTexts): void {
  const { confirmText, ...notice } = texts;
  notifyWarning({
    ...notice,
    id: BLOCKED_PAGE,
    drag: false,
    buttons: confirmText ? [{ text: confirmText, className: 'read-more-btn', onClick: () => void openRedirect(target, pageTitle) }] : [],
  });
}

/** For an outside page whose address took a wait: Apple's browsers open a window with the press only, never after it. */
export function openAfterWait(address: string): void {
  if (openRedirect(address, '')) return;
  offerBlockedPage(address, '', {
    title: redirectTexts.errorTitle(),
    message: redirectTexts.errorText({ externalLink: address }),
    confirmText: redirectTexts.confirm(),
  });
}
