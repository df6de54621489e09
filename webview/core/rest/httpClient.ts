import type { AxiosResponse } from 'axios';
import { velto } from '@/core/global';
import { apiRoot } from './constants';
import { addPartnerModeParam, handlePartnerFailure, handlePartnerResponse, isPartnerMode } from './partnerMode';
import { queryStringCodec } from './queryString';
import { addRequestHeaders, setSessionHeader } from './requestHeaders';
import { createRestClient } from './restClient';
import { handleResponseFailure, readNullsAsAbsent, refreshCsrfToken, refuseForeignPage, stopSpinnerOnResponse } from './responses';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** False keeps the request off the progress bar. */
    spinner?: boolean;
    /** True leaves 401 and 503 answers to the caller, as sign-in requests need it. */
    isAuthRequest?: boolean;
  }
}

/** Every request of the application and of its extensions goes through this client. */
export const httpClient = createRestClient({
  baseURL: apiRoot,
  withCredentials: true,
  paramsSerializer: { serialize: (params) => queryStringCodec.stringify(params) },
});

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
