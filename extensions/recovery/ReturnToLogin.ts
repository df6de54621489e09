import { getSetting, host } from '../host-contract';

declare module '@/core/bridge/nativeCalls' {
  interface NativeCalls {
    /** Shows the app's own sign-in screen, with the user name filled in where there is one. */
    returnToLogin: { payload: { username?: string }; answer: unknown };
  }
}

export const isInApp = () => host.isMobileShell() || host.isMobileApp();

/** Gives the screen back to the native app's sign-in; false in a browser. */
export function handBackToApp(parameters: { username?: string } = {}): boolean {
  if (!isInApp()) return false;
  if (host.isSingleChannelShell()) void host.requestNative('returnToLogin', parameters);
  else window.location.assign(host.buildUrl('/velto:returnToNativeLogin', parameters));
  return true;
}

const signInAddress = (query = ''): string => `${window.location.pathname}${query}#pre-auth/login`;

/** Leaves a flow for the sign-in screen; in a browser the bank may want its customers elsewhere. */
export function ReturnToLogin(username?: string, useCancelAddress = true): void {
  const encodedName = username && encodeURIComponent(username);
  if (handBackToApp(encodedName ? { username: encodedName } : {})) return;
  const cancelAddress = getSetting('consumerAuthentication.cancel.url');
  if (encodedName) window.location.assign(signInAddress(`?username=${encodedName}`));
  else if (useCancelAddress && cancelAddress && host.isWebAddress(cancelAddress)) {
    window.location.assign(host.forceHttps(cancelAddress));
  } else window.location.assign(signInAddress());
}
