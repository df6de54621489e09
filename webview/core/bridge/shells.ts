import { velto } from '@/core/global';

declare global {
  interface Window {
    /** The message channel of shells that take every call as one text. */
    veltoShell?: { postMessage(text: string): void };
    webkit?: { messageHandlers?: Record<string, { postMessage(data: unknown): void } | undefined> };
    Android?: Record<string, (data: string) => void>;
    /** Set by mobile shells other than the native app. */
    isMobile?: boolean;
  }
}

/** True when the page runs inside the native app. */
export function isMobileApp(): boolean {
  return Boolean(velto.mobile);
}

export function isSingleChannelShell(): boolean {
  return Boolean(window.veltoShell);
}

export function isMobileShell(): boolean {
  return isSingleChannelShell() || window.isMobile === true;
}
