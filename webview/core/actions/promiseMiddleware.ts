import type { Middleware } from 'redux';

function isPromise(value: unknown): value is PromiseLike<unknown> {
  return typeof (value as PromiseLike<unknown> | null)?.then === 'function';
}

/**
 * Runs actions that carry a request. Neither reducers nor workers see such an action itself, so a worker may
 * answer a type by dispatching the same type with a request as payload.
 */
export const promiseMiddleware: Middleware = ({ dispatch }) => (next) => (action) => {
  const { type, payload } = action as { type: string; payload?: unknown };
  if (typeof payload !== 'function' && !isPromise(payload)) return next(action);

  dispatch({ type: `${type}_PENDING` });
  const request = typeof payload === 'function' ? new Promise((resolve) => resolve(payload())) : payload;
  return request.then(
    (value) => dispatch({ type: `${type}_FULFILLED`, payload: value }),
    (reason: unknown) => dispatch({ type: `${type}_REJECTED`, error: true, payload: reason }),
  );
};
