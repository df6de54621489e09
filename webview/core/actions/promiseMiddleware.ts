import type { Middleware } from 'redux';
import { watchForSwitch } from './profileInUse';

function isPromise(value: unknown): value is PromiseLike<unknown> {
  return typeof (value as PromiseLike<unknown> | null)?.then === 'function';
}

/**
 * Runs actions that carry a request. Neither reducers nor workers see such an action itself, so a worker may
 * answer a type by dispatching the same type with a request as payload. Whoever waits for the dispatch learns
 * of a failure as from the request itself. What arrives after a switch of profile never reaches the store.
 */
export const promiseMiddleware: Middleware = ({ dispatch, getState }) => (next) => (action) => {
  const { type, payload } = action as { type: string; payload?: unknown };
  if (typeof payload !== 'function' && !isPromise(payload)) return next(action);

  dispatch({ type: `${type}_PENDING` });
  const isTooLate = watchForSwitch(getState);
  const request = new Promise((resolve) => resolve(typeof payload === 'function' ? payload() : payload));
  const answered = request.then(
    (value) => (isTooLate() ? undefined : dispatch({ type: `${type}_FULFILLED`, payload: value })),
    (reason: unknown) => {
      if (!isTooLate()) dispatch({ type: `${type}_REJECTED`, error: true, payload: reason });
      throw reason;
    },
  );
  // Most callers do not wait: for them the action has told it all.
  request.catch(() => answered.catch(() => {}));
  return answered;
};
