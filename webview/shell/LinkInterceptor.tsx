import { useEffect, useState } from 'react';
import { isIOS, isMobileApp } from '@/core/bridge';
import { openLink } from '@/core/browser';
import { redirectTexts } from '@/core/l10n';
import { RedirectModal } from '@/ui-kit/overlays/RedirectModal';
import { scrollInputIntoViewOnIOSBrowser } from './iosScrolling';

/** Browsers open a window only within a few seconds of the click that asked for it. */
const SECONDS_TO_REDIRECT = 3;

const getRedirectOptions = (redirectUrl: string) => ({
  redirectUrl,
  title: redirectTexts.title(),
  text: redirectTexts.text(),
  errorTitle: redirectTexts.errorTitle(),
  errorText: redirectTexts.errorText({ externalLink: redirectUrl }),
  cancelText: redirectTexts.close(),
  confirmText: redirectTexts.confirm(),
});

/** Warns before links that leave the bank, and hands outside pages to the native app. */
export function LinkInterceptor() {
  const [redirect, setRedirect] = useState<{ id: number; options: ReturnType<typeof getRedirectOptions> }>();

  useEffect(() => {
    const bodyClick = (event: MouseEvent) => {
      const pressed = event.target as Element;
      // The press may have met a picture or bold words inside the link.
      const link = pressed.closest('a');
      if (!link) return;
      const isRedirect = link.classList.contains('external-redirect');
      const isOutside = isRedirect || link.classList.contains('external') || link.getAttribute('target') === '_blank';
      const href = link.getAttribute('href') ?? '';
      if (isRedirect && link === pressed) {
        event.preventDefault();
        setRedirect((previous) => ({ id: (previous?.id ?? 0) + 1, options: getRedirectOptions(href) }));
      } else if (isMobileApp() && isOutside) {
        event.preventDefault();
        openLink(href);
      }
    };
    document.body.addEventListener('click', bodyClick);
    return () => document.body.removeEventListener('click', bodyClick);
  }, []);

  useEffect(() => {
    if (isMobileApp() || !isIOS()) return;
    document.body.addEventListener('focusin', scrollInputIntoViewOnIOSBrowser);
    return () => document.body.removeEventListener('focusin', scrollInputIntoViewOnIOSBrowser);
  }, []);

  if (!redirect) return null;
  return (
    <RedirectModal
      key={redirect.id}
      {...redirect.options}
      timerInSeconds={SECONDS_TO_REDIRECT}
      onClose={() => setRedirect(undefined)}
    />
  );
}
