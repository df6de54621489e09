import { clearSessionStorage, getLocalStorageItem, setLocalStorageItem } from '@/core/browser/storage';
import { isMobileApp, nativeLogout } from '@/core/bridge';
import { getState, velto } from '@/core/global';
import { getCompanyAttribute } from '@/core/settings';
import { buildUrl } from './buildUrl';
import { formatApiUrl } from './formatApiUrl';
import { httpClient } from './httpClient';

const REASON_PLACEHOLDER = ':veltoLogoutReason';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** A configured address may hold the placeholder of the reason itself, at any place. */
export function buildLogoutUrl(reason?: unknown, message?: unknown): string {
  const address = getCompanyAttribute('consumerAuthentication.logout.url') || formatApiUrl('/v3/auth/logout', false);
  const url = buildUrl(address, {
    reason: textOf(reason) && REASON_PLACEHOLDER,
    errorMessage: textOf(message),
  });
  return [encodeURIComponent(REASON_PLACEHOLDER), REASON_PLACEHOLDER].reduce(
    (text, placeholder) => text.replaceAll(placeholder, () => textOf(reason)),
    url,
  );
}

/** Set while the bank may not have ended the session yet, for the browser's next start. */
const SIGNED_OUT_MARK = 'veltoSignedOut';

/** The pages of a browser share one session. One that stayed would show the next customer's money under this name. */
const otherPages = new BroadcastChannel('velto-logout');
otherPages.addEventListener('message', ({ data: reason }: MessageEvent<string>) => {
  const session = getState().session as { authenticated?: boolean } | undefined;
  if (session?.authenticated) leave(reason);
});

/** Runs `act` when this page has really gone, not when its customer was asked about unsaved work and stayed. */
function whenGone(act: () => void): void {
  const stays = () => {
    window.removeEventListener('pagehide', act);
    velto.loggingOut = undefined;
  };
  window.addEventListener('pagehide', act, { once: true });
  window.addEventListener(
    'beforeunload',
    ({ defaultPrevented }) => {
      if (!defaultPrevented) return;
      for (const sign of ['pointerdown', 'keydown']) window.addEventListener(sign, stays, { once: true, capture: true });
    },
    { once: true },
  );
}

function leave(reason?: unknown, message?: unknown): void {
  clearSessionStorage();
  setLocalStorageItem('veltoWebToken', null);
  velto.loggingOut = textOf(reason);
  window.location.assign(buildLogoutUrl(reason, message));
}

export function handleLogout(reason?: unknown, message?: unknown): void {
  if (isMobileApp()) {
    nativeLogout(textOf(reason), textOf(message));
    return;
  }
  whenGone(() => {
    setLocalStorageItem(SIGNED_OUT_MARK, true);
    otherPages.postMessage(textOf(reason));
  });
  leave(reason, message);
}

export const forgetSignOut = (): void => setLocalStorageItem(SIGNED_OUT_MARK, null);

/** Ends the session of someone who signed out while the bank refused or was out of reach. */
export async function finishSignOut(): Promise<void> {
  if (!getLocalStorageItem(SIGNED_OUT_MARK)) return;
  await httpClient.get('/v3/auth/logout', { isAuthRequest: true });
  forgetSignOut();
}
