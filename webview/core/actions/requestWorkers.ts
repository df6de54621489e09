import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import type { Action } from 'redux';
import { call, put } from 'redux-saga/effects';
import { getState } from '@/core/global';
import { httpClient } from '@/core/rest';
import { requestActionCreator } from './actionCreators';
import { watchForSwitch } from './profileInUse';

export type RequestResult<Body = any> =
  | { success: true; response: AxiosResponse<Body> }
  | { success: false; error: unknown };

export type RequestWorker<Body> = () => Generator<any, RequestResult<Body>, any>;

/** Creators as `requestActionCreator` makes them. */
export interface RequestActions<Body = any> {
  pending: () => Action;
  fulfilled: (response: AxiosResponse<Body>) => Action;
  rejected: (error: any) => Action;
}

/**
 * A worker that sends its request when it is run. It reports a failure in its result and never throws. What arrives
 * after a switch of profile never reaches the store.
 */
export function createRequestWorker<Body>(
  actions: RequestActions<NoInfer<Body>>,
  send: () => Promise<AxiosResponse<Body>>,
): RequestWorker<Body> {
  return function* requestWorker() {
    yield put(actions.pending());
    const isTooLate = watchForSwitch(getState);
    try {
      const response: AxiosResponse<Body> = yield call(send);
      if (!isTooLate()) yield put(actions.fulfilled(response));
      return { success: true, response };
    } catch (error) {
      if (!isTooLate()) yield put(actions.rejected(error));
      return { success: false, error };
    }
  };
}

/** The three actions of a request that is known by its type alone. */
export const requestActionsOf = (type: string) =>
  requestActionCreator()(`${type}_PENDING`, `${type}_FULFILLED`, `${type}_REJECTED`);

export function createGetRequestWorker<Body = any>(type: string, url: string, config: AxiosRequestConfig = {}) {
  return createRequestWorker(requestActionsOf(type), () => httpClient.get<Body>(url, config));
}

export function createPostRequestWorker<Body = any>(
  type: string,
  url: string,
  data?: unknown,
  config: AxiosRequestConfig = {},
) {
  return createRequestWorker(requestActionsOf(type), () => httpClient.post<Body>(url, data, config));
}
