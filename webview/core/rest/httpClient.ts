import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { velto } from '@/core/global';
import { apiRoot } from './constants';
import { addPartnerModeParam, handlePartnerFailure, handlePartnerResponse, isPartnerMode } from './partnerMode';
import { queryStringCodec } from './queryString';
import { writeForProfile } from './profileLock';
import { addRequestHeaders, isOwnRestRequest, setSessionHeader } from './requestHeaders';
import { createRestClient, type RestClient } from './restClient';
import { handleResponseFailure, readNullsAsAbsent, refreshCsrfToken, refuseForeignPage, stopSpinnerOnResponse } from './responses';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False keeps the request off the progress bar. */
    spinner?: boolean;
    /** True leaves 401 and 503 answers to the caller, as sign-in requests need it. */
    isAuthRequest?: boolean;
    /** True for what changes nothing in a profile although it is no GET: a switch doesn't wait for it. */
    isForNoProfile?: boolean;
  }
}

const isForProfile = (options: AxiosRequestConfig) =>
  (options.method ?? 'get').toLowerCase() !== 'get' &&
  !options.isForNoProfile &&
  isOwnRestRequest({ baseURL: httpClient.defaults.baseURL, ...options });

/** Every request of the application and of its extensions goes through this client. */
export const httpClient: RestClient = createRestClient(
  {
    baseURL: apiRoot,
    withCredentials: true,
    paramsSerializer: { serialize: (params) => queryStringCodec.stringify(params) },
  },
  (options, send) => (isForProfile(options) ? writeForProfile(send) : send()),
);

export function configureRestClient(
  baseUrl: string,
  { csrfToken, authToken }: { csrfToken?: string; authToken?: string } = {},
): void {
  velto.ApiConfig = { baseUrl, apiRoot };
  httpClient.defaults.baseURL = `${baseUrl}${apiRoot}`;
  setSessionHeader('X-Velto-Csrf', csrfToken);
  setSessionHeader('x-velto-sid', authToken);

  const { request, response } = httpClient.interceptors;
  const partnerMode = isPartnerMode();
  // The client runs request steps in the reverse order of their registration.
  request.use(addRequestHeaders);
  if (partnerMode) {
    request.use(addPartnerModeParam);
    response.use(handlePartnerResponse, handlePartnerFailure);
  }
  response.use(stopSpinnerOnResponse, handleResponseFailure);
  response.use(refuseForeignPage);
  response.use(refreshCsrfToken);
  response.use(readNullsAsAbsent);
}

/** The server's theme record, as it stands. */
export async function getWebTheme<Theme = any>(): Promise<Theme> {
  const response: AxiosResponse<Theme> = await httpClient.get('/v4/themes/WEB');
  return response.data;
}
