import { velto } from '@/core/global';
import type { DeviceInfo } from './nativeCalls';
import { nativeLogout } from './nativeLogout';
import { requestNative, resolvePromise } from './requestNative';
import { isSingleChannelShell } from './shells';

declare module '@/core/global' {
  interface VeltoGlobal {
    handleLogout?: (reason?: string, message?: string) => void;
  }
}

/** The first call of all: it opens the way for the native app's answers, and for a logout during start-up. */
export function requestDevice(): Promise<DeviceInfo> {
  velto.resolvePromise = resolvePromise;
  velto.handleLogout = nativeLogout;
  return requestNative('device');
}

/** The session token, which only the single-channel shell hands out. */
export async function requestAuthToken(): Promise<string | undefined> {
  return isSingleChannelShell() ? requestNative('getAuthToken') : undefined;
}
