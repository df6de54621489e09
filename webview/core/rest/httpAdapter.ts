import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { HttpMethod } from './constants';
import { requestForProfile } from './requestForProfile';

export type RequestOptions = AxiosRequestConfig;
export type ApiResponse<Body = any> = AxiosResponse<Body>;

/** What a method of a service class hands over. */
export interface ApiRequest {
  method: string;
  /** Relative to the REST root, beginning with the API version. */
  url: string;
  queryParams?: object;
  data?: unknown;
  options?: RequestOptions;
}

export interface RequestAdapter {
  request<Body = any>(request: ApiRequest): Promise<ApiResponse<Body>>;
}

export const httpAdapter: RequestAdapter = {
  request({ method, url, queryParams, data, options }) {
    const settings = queryParams ? { params: queryParams, ...options } : options;
    const hasBody = method !== HttpMethod.Get && method !== HttpMethod.Delete;
    return requestForProfile({ method, url, ...(hasBody && { data }), ...settings });
  },
};

/** An instance of a generated service class that sends through the shared client. */
export const createApiClient = <Service>(ServiceClass: new (adapter: RequestAdapter) => Service): Service =>
  new ServiceClass(httpAdapter);
