import { deliver } from './deliver';
import { requestNative } from './requestNative';
import { isSingleChannelShell } from './shells';

/** Ends the session in the native app. Only the single-channel shell takes this call with a promise id. */
export function nativeLogout(reason?: string, errorMessage?: string): void {
  if (isSingleChannelShell()) void requestNative('logout', { reason, errorMessage });
  else deliver('logout', { reason, errorMessage });
}
