import type { AxiosRequestConfig, InternalAxiosRequestConfig } from 'axios';
import { isMobileApp, isMobileShell } from '@/core/bridge';
import { getState, velto } from '@/core/global';
import { apiRoot } from './constants';
import { requestSpinner } from './requestSpinner';
import { addressOf } from './restClient';

declare global {
  interface Window {
    /** Set by mobile shells other than the native app. */
    veltoDeviceUUID?: string;
  }
}

type SessionHeader = 'X-Velto-Csrf' | 'x-velto-sid';

const sessionHeaders = new Map<SessionHeader, string>();

export function setSessionHeader(name: SessionHeader, value: string | null | undefined): void {
  if (value) sessionHeaders.set(name, value);
  else sessionHeaders.delete(name);
}

export const getSessionHeader = (name: SessionHeader): string | undefined => sessionHeaders.get(name);

/** Whether a request goes to the application's own REST interface and not to some other host or page. */
export function isOwnRestRequest(config: AxiosRequestConfig | undefined): boolean {
  if (!config) return false;
  try {
    const root = new URL(`${velto.ApiConfig?.baseUrl ?? ''}${apiRoot}/`, window.location.href);
    const target = new URL(addressOf({ baseURL: config.baseURL, url: config.url }), window.location.href);
    return target.origin === root.origin && target.pathname.startsWith(root.pathname);
  } catch {
    return false;
  }
}

/** Judges the address as the caller wrote it. A page without a host is the native app's own. */
export function isSameOriginUrl(url = '', { protocol, host }: Pick<Location, 'protocol' | 'host'> = window.location) {
  if (!host || host.startsWith('localhost') || host.startsWith('127.0.0.1')) return true;
  const isBelow = (origin: string) => url === origin || url.startsWith(`${origin}/`);
  return isBelow(`${protocol}//${host}`) || isBelow(`//${host}`) || !/^(\/\/|https?:)/.test(url);
}

function deviceHeaders(): Record<string, string | undefined> {
  const device = (getState().device ?? {}) as { uuid?: string; fingerprint?: string };
  if (isMobileApp()) return { 'velto-device-uuid': device.uuid };
  return {
    'velto-device-uuid': isMobileShell() ? window.veltoDeviceUUID : undefined,
    'velto-device-fingerprint': device.fingerprint,
  };
}

/**
 * Browsers send a request again by themselves when its connection breaks, with the same headers. By this one the bank
 * knows it again, and does once what was pressed once.
 */
const newReference = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('');

export function addRequestHeaders(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  if (config.spinner !== false) requestSpinner.startSpinner();
  if (isOwnRestRequest(config)) {
    // A header that the caller set stays.
    for (const [name, value] of sessionHeaders) config.headers.set(name, value, false);
  }
  // Another origin could refuse a request for a header that it doesn't know.
  const isWrite = config.method !== 'get';
  if (isWrite && new URL(addressOf(config), window.location.href).origin === window.location.origin) {
    config.headers.set('Idempotency-Key', newReference(), false);
  }
  if (isSameOriginUrl(config.url)) {
    config.headers.set('X-Velto-Hash', window.location.hash || '#');
    for (const [name, value] of Object.entries(deviceHeaders())) {
      if (value) config.headers.set(name, value);
    }
  }
  return config;
}
