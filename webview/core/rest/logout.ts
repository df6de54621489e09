import { clearSessionStorage, setLocalStorageItem } from '@/core/browser/storage';
import { isMobileApp, nativeLogout } from '@/core/bridge';
import { getState, velto } from '@/core/global';
import { getCompanyAttribute } from '@/core/settings';
import { buildUrl } from './buildUrl';
import { formatApiUrl } from './formatApiUrl';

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

/** The pages of a browser share one session. One that stayed would show the next customer's money under this name. */
const otherPages = new BroadcastChannel('velto-logout');
otherPages.addEventListener('message', ({ data: reason }: MessageEvent<string>) => {
  const session = getState().session as { authenticated?: boolean } | undefined;
  if (session?.authenticated) leave(reason);
});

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
  otherPages.postMessage(textOf(reason));
  leave(reason, message);
}
