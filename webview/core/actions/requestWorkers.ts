import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { call, put } from 'redux-saga/effects';
import { httpClient } from '@/core/rest';

export type RequestResult<Body = any> =
  | { success: true; response: AxiosResponse<Body> }
  | { success: false; error: unknown };

export type RequestWorker<Body> = () => Generator<any, RequestResult<Body>, any>;

function createRequestWorker<Body>(type: string, send: () => Promise<AxiosResponse<Body>>): RequestWorker<Body> {
  return function* requestWorker() {
    yield put({ type: `${type}_PENDING` });
    try {
      const response: AxiosResponse<Body> = yield call(send);
      yield put({ type: `${type}_FULFILLED`, response });
      return { success: true, response };
    } catch (error) {
      yield put({ type: `${type}_REJECTED`, error });
      return { success: false, error };
    }
  };
}

/** A worker that sends a GET when it is run. It reports a failure in its result and never throws. */
export function createGetRequestWorker<Body = any>(type: string, url: string, config: AxiosRequestConfig = {}) {
  return createRequestWorker<Body>(type, () => httpClient.get<Body>(url, config));
}

export function createPostRequestWorker<Body = any>(
  type: string,
  url: string,
  data?: unknown,
  config: AxiosRequestConfig = {},
) {
  return createRequestWorker<Body>(type, () => httpClient.post<Body>(url, data, config));
}
