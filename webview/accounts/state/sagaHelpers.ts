import type { AxiosRequestConfig } from 'axios';
import { select, takeLatest } from 'redux-saga/effects';
import { createRequestWorker, type RequestActions } from '@/core/actions/requestWorkers';
import { httpClient } from '@/core/rest';
import { notifyError } from '@/ui-kit/notifications';

/** What the background workers have in common. */
export const createSagaHelpers = () => ({
  /** For requests that a worker has sent. */
  handleRequestErrorAction: ({ error }: { type: string; error: unknown }) => notifyError({ message: error }),
  /** For requests that came with their action. */
  handlePromiseMiddlewareErrorAction: ({ payload }: { type: string; payload: unknown }) =>
    notifyError({ message: payload }),
  takeLatestAction: takeLatest,
  selectFromState: select,
});

export const createGetRequestSaga = <Body = any>(actions: RequestActions, url: string, options?: AxiosRequestConfig) =>
  createRequestWorker(actions, () => httpClient.get<Body>(url, options));
