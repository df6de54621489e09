import type { AxiosError, AxiosResponse } from 'axios';
import { isWebAddress } from '@/core/browser/addresses';
import { isMobileApp, requestNative } from '@/core/bridge';
import { getState, velto } from '@/core/global';
import { buildUrl } from './buildUrl';
import { announceChange, leavePage } from './leavePage';
import { isOwnRestRequest, setSessionHeader } from './requestHeaders';
import { requestSpinner } from './requestSpinner';

/** The error body of the server. */
export interface ApiError {
  code?: string;
  message?: string;
  /** On 401 answers: where the user should go on. */
  redirect?: string;
}

// In partner mode an answer can arrive without a value.
export function stopSpinnerOnResponse(response: AxiosResponse | undefined) {
  if (response?.config?.spinner !== false) requestSpinner.stopSpinner();
  return response as AxiosResponse;
}

export function refreshCsrfToken(response: AxiosResponse | undefined) {
  const token: unknown = response?.data?.csrfToken;
  if (token && typeof token === 'string' && isOwnRestRequest(response?.config)) {
    setSessionHeader('X-Velto-Csrf', token);
  }
  return response as AxiosResponse;
}

/**
 * A firewall or a proxy may answer with a page of its own, as if all were well. That is no answer of the bank's: a list
 * isn't empty because of it, and of what was sent nobody knows what became of it. The bank's own pages open in frames.
 */
export function refuseForeignPage(response: AxiosResponse | undefined) {
  const { config, data } = response ?? {};
  if (typeof data === 'string' && /^\s*<(!doctype|html)\b/i.test(data) && isOwnRestRequest(config)) {
    throw Object.assign(new Error('The answer is a web page.'), { isAxiosError: true, config });
  }
  return response as AxiosResponse;
}

function readNulls(record: unknown): void {
  if (typeof record !== 'object' || record === null) return;
  for (const [name, value] of Object.entries(record)) {
    // Undefined rather than deleted: where this record is laid over an older one, the old value has to go.
    if (value === null && !Array.isArray(record)) (record as Record<string, unknown>)[name] = undefined;
    // What stands under this name is the server's own and goes back to it as it came.
    else if (name !== 'data') readNulls(value);
  }
}

/** What a record lacks, the server leaves out or writes as null. Here it is undefined, as the types of the answers say. */
export function readNullsAsAbsent(response: AxiosResponse | undefined) {
  readNulls(response?.data);
  return response as AxiosResponse;
}

/** Whether an address only leads to another place within this page, which then isn't loaded anew. */
function isWithinPage(address: string): boolean {
  const [page] = window.location.href.split('#');
  return new URL(address, page).href.split('#')[0] === page;
}

function handleUnauthorized({ redirect, message }: ApiError): void {
  const session = getState().session as { authenticated?: boolean } | undefined;
  const isUsable = redirect && redirect !== '/' && redirect !== window.location.href && isWebAddress(redirect);
  const isOutside = isUsable && !isWithinPage(redirect);
  // A page that takes its customer for signed in leads straight back from its sign-in, and asks again.
  if (isOutside || (isUsable && !session?.authenticated)) {
    const address = isMobileApp()
      ? `/velto:returnToNativeLogin${message ? `?errorMessage=${message}` : ''}`
      : buildUrl(redirect, { errorMessage: message });
    const go = () => window.location.assign(address);
    if (!isOutside) return go();
    leavePage('session-expired', () => {
      announceChange();
      go();
    });
  } else if (session?.authenticated) velto.handleLogout?.('session-expired', message);
}

/** Acts on a lost session and on maintenance; the caller gets the failure in every case. */
export function handleResponseFailure(failure: AxiosError<ApiError> | undefined): Promise<never> {
  const config = failure?.config;
  if (config?.spinner !== false) requestSpinner.stopSpinner();

  const response = failure?.response;
  // Another host's refusal says nothing about the session here.
  if (response && !config?.isAuthRequest && isOwnRestRequest(config)) {
    const body = response.data || {};
    if (response.status === 401) handleUnauthorized(body);
    if (response.status === 503 && isMobileApp() && body.code === 'banking.system.maintenance') {
      void requestNative('maintenance', { message: body.message });
    }
  }
  return Promise.reject(failure);
}
