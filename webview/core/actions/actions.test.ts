/*
 * Runs the promise middleware and the request workers in a Redux store with sagas, and checks
 * `getSystemSetting` by itself. The reducer keeps no state of its own but notes the actions that
 * reach it, so the tests read their order and shape from `seen`. The workers run as sagas while
 * spies stand in for the client's methods.
 */
import { applyMiddleware, createStore, type UnknownAction } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { describe, expect, it, vi } from 'vitest';
import { httpClient } from '@/core/rest';
import { createGetRequestWorker, createPostRequestWorker, getSystemSetting, promiseMiddleware } from '.';

function recordingStore() {
  const seen: UnknownAction[] = [];
  const sagas = createSagaMiddleware();
  // The promise middleware comes before the sagas, so an action that it replaces reaches neither
  // `takeEvery` nor the reducer under its own type.
  const store = createStore(
    (state = {}, action: UnknownAction) => {
      // Redux dispatches an action of its own when the store is created, with a type that begins
      // with "@@". Noted, it would shift every index used below.
      if (!action.type.startsWith('@@')) seen.push(action);
      return state;
    },
    applyMiddleware(promiseMiddleware, sagas),
  );
  return { store, sagas, seen };
}

describe('actions that carry a request', () => {
  it('become a pending action and then the answer', async () => {
    const { store, seen } = recordingStore();
    const request = vi.fn(() => {
      // Checked inside the request, which proves that the pending action goes out before the
      // request starts.
      expect(seen).toEqual([{ type: 'LOAD_PENDING' }]);
      return Promise.resolve(['a']);
    });
    store.dispatch({ type: 'LOAD', payload: request });
    await vi.waitFor(() => expect(seen).toHaveLength(2));
    expect(request).toHaveBeenCalledExactlyOnceWith();
    expect(seen[1]).toEqual({ type: 'LOAD_FULFILLED', payload: ['a'] });
  });

  const failure = new Error('no');
  // Each payload is made by a function that the test calls, so no rejected promise lies about
  // unhandled while the table is built. The second case yields a request function, which throws
  // only when the middleware calls it.
  it.each([
    ['a rejected promise', () => Promise.reject(failure)],
    [
      'a request function that throws at once',
      () => () => {
        throw failure;
      },
    ],
  ])('report %s', async (_name, payload) => {
    const { store, seen } = recordingStore();
    store.dispatch({ type: 'LOAD', payload: payload() });
    await vi.waitFor(() => expect(seen[1]).toEqual({ type: 'LOAD_REJECTED', error: true, payload: failure }));
  });

  it('fail for whoever waits for them, as the request did', async () => {
    const { store, seen } = recordingStore();
    // `toBe` asks for the very same error object, not a wrapped one.
    await expect(store.dispatch({ type: 'LOAD', payload: () => Promise.reject(failure) })).rejects.toBe(failure);
    expect(seen.at(-1)?.type).toBe('LOAD_REJECTED');
  });

  it('do not wake the worker that sent them', async () => {
    const { store, sagas, seen } = recordingStore();
    sagas.run(function* () {
      // The worker answers LOAD with another LOAD that carries a request. If that one were passed
      // on as it is, it would wake the worker again, without end.
      yield takeEvery('LOAD', () => void store.dispatch({ type: 'LOAD', payload: () => Promise.resolve(1) }));
    });
    store.dispatch({ type: 'LOAD' });
    await vi.waitFor(() => expect(seen.at(-1)?.type).toBe('LOAD_FULFILLED'));
    // LOAD appears once, from the plain dispatch; the worker's own shows up only as its pending
    // and fulfilled actions.
    expect(seen.map(({ type }) => type)).toEqual(['LOAD', 'LOAD_PENDING', 'LOAD_FULFILLED']);
  });
});

describe('request workers', () => {
  it('dispatch the response and return it', async () => {
    const { sagas, seen } = recordingStore();
    const response = { data: { settings: {} } };
    const get = vi.spyOn(httpClient, 'get').mockResolvedValue(response);
    const worker = createGetRequestWorker('STARTUP_DATA', '/v3/startup/ui', { spinner: false } as object);
    // Creating a worker sends nothing; the request starts when the saga runs.
    expect(get).not.toHaveBeenCalled();

    expect(await sagas.run(worker).toPromise()).toEqual({ success: true, response });
    expect(get).toHaveBeenCalledWith('/v3/startup/ui', { spinner: false });
    // Workers put the answer under `response`, where the promise middleware uses `payload`;
    // reducers have to read the matching field.
    expect(seen).toEqual([{ type: 'STARTUP_DATA_PENDING' }, { type: 'STARTUP_DATA_FULFILLED', response }]);
  });

  // The saga's promise resolves even when the request fails, so a caller must look at `success`
  // instead of catching.
  it('report a failure without throwing', async () => {
    const { sagas, seen } = recordingStore();
    const error = new Error('offline');
    const post = vi.spyOn(httpClient, 'post').mockRejectedValue(error);
    // The absent body keeps its place, so the configuration still arrives as the third argument.
    const worker = createPostRequestWorker('SEND', '/v4/things', undefined, { headers: { a: 'b' } });

    expect(await sagas.run(worker).toPromise()).toEqual({ success: false, error });
    expect(post).toHaveBeenCalledWith('/v4/things', undefined, { headers: { a: 'b' } });
    expect(seen.at(-1)).toEqual({ type: 'SEND_REJECTED', error });
  });
});

// Any falsy value gives way to the default: a stored 0 or false can't be told from a setting that
// is absent.
it.each([
  ['5', '5'],
  [undefined, 'default'],
  [0, 'default'],
  [false, 'default'],
  ['', 'default'],
])('a system setting of %j reads as %j', (value, expected) => {
  expect(getSystemSetting({ systemSettings: { key: value } }, 'key', 'default')).toBe(expected);
});
