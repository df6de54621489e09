/*
 * Adapts the sign-in's REST traffic for a page that runs in a partner's frame. Requests and
 * answers are recognised by a key of method and path below the REST root. One function marks the
 * request for a challenge with the mode, another rewrites or rejects certain answers, and a third
 * reports failures of the sign-in. Results go to the parent window by postMessage, to the
 * configured origin alone.
 */
import type { AxiosError, AxiosRequestConfig, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { getQueryParam } from '@/core/browser/queryParams';
import { getCompanyAttribute } from '@/core/settings';
import { apiRoot } from './constants';
import type { ApiError } from './responses';

const PARTNER_MODE = 'vozidadi';

export const partnerSettingsOverrides = {
  'consumerAuthentication.selfenrollment.enabled': false,
  'consumerAuthentication.loginid.lookup.enabled': false,
  'consumerAuthentication.passwordReset.enabled': false,
  'consumerAuthentication.cancel.url': '',
};

/** In partner mode the sign-in runs in a partner's frame and hands its results to that page. */
export const isPartnerMode = (): boolean =>
  getQueryParam('mode')?.toLowerCase() === PARTNER_MODE && window.parent !== window;

function partnerOrigin(): string | undefined {
  try {
    // Without a configured origin the URL constructor throws, and the catch turns that into
    // undefined, as it does for text that is no address.
    const { protocol, origin } = new URL(getCompanyAttribute('partner.frame.origin') ?? '');
    return protocol === 'https:' || protocol === 'http:' ? origin : undefined;
  } catch {
    return undefined;
  }
}

function postToPartner(message: { partyId?: string; code?: string; message?: string }): void {
  const origin = partnerOrigin();
  // Without an origin nothing is posted, and the caller goes on as if it had been.
  if (origin) window.parent.postMessage(message, origin);
}

/** Method and path below the REST root, such as "get /v3/auth/session". */
function requestKey(config: AxiosRequestConfig | undefined): string {
  // Query and fragment are cut off first, so "/v3/startup/ui?x=1" gives the same key as
  // "/v3/startup/ui". With no config at all, the key matches none of the cases below.
  const path = (config?.url ?? '').replace(/[?#].*$/, '');
  const rootStart = path.indexOf(apiRoot);
  return `${config?.method?.toLowerCase()} ${rootStart < 0 ? path : path.slice(rootStart + apiRoot.length)}`;
}

export function addPartnerModeParam(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  if (requestKey(config) === 'get /v3/auth/challenge') config.params = { ...config.params, mode: PARTNER_MODE };
  return config;
}

export function handlePartnerResponse(response: AxiosResponse): AxiosResponse | Promise<never> {
  const { data } = response;
  switch (requestKey(response.config)) {
    // The rejection carries no reason, so failure handlers further on must cope with undefined.
    case 'get /v3/auth/session':
      // A session that exists already is never taken over.
      return Promise.reject();
    case 'get /v3/startup/ui':
      // The overrides are spread last and so win over the server's settings of the same names.
      return { ...response, data: { ...data, settings: { ...data?.settings, ...partnerSettingsOverrides } } };
    case 'post /v3/auth/challenge': {
      if (!data?.isAuthenticated) return response;
      postToPartner({ partyId: data.hostId });
      const message = { type: 'INFO', text: 'common.vozidadi.success.text' };
      // The caller gets a further challenge instead of a finished sign-in, and therefore shows a
      // success message rather than opening a session.
      return {
        ...response,
        data: { isAuthenticated: false, hostId: data.hostId, challenge: { type: 'LOGIN_SUCCESS', message } },
      };
    }
    case 'post /v3/auth/challenge/cancel':
      postToPartner({ code: 'cancelled-by-user' });
      return response;
    default:
      return response;
  }
}

export function handlePartnerFailure(failure: AxiosError<ApiError> | undefined): Promise<undefined> {
  const isSignIn = /^\w+ \/v3\/auth\/challenge(\/cancel)?$/.test(requestKey(failure?.config));
  if (!isSignIn) return Promise.reject(failure);
  const body = failure?.response?.data;
  postToPartner({ code: body?.code, message: body?.message });
  // The partner takes over from here.
  const isTakenOver = failure?.response?.status === 401 && body !== undefined && 'redirect' in Object(body);
  // Resolving with undefined means that later response handlers run without a response and have to
  // allow for that.
  return isTakenOver ? Promise.resolve(undefined) : Promise.reject(failure);
}
