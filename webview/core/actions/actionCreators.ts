/** Creators of the actions that the promise middleware makes. */
export function middlewareActionCreator<Value = unknown, Reason = unknown>() {
  return <P extends string, F extends string, R extends string>(pending: P, fulfilled: F, rejected: R) => ({
    pending: () => ({ type: pending }),
    fulfilled: (payload: Value) => ({ type: fulfilled, payload }),
    rejected: (payload: Reason) => ({ type: rejected, error: true as const, payload }),
  });
}

/** Creators of the actions that a request worker dispatches. */
export function requestActionCreator<Response = unknown, Failure = unknown>() {
  return <P extends string, F extends string, R extends string>(pending: P, fulfilled: F, rejected: R) => ({
    pending: () => ({ type: pending }),
    fulfilled: (response: Response) => ({ type: fulfilled, response }),
    rejected: (error: Failure) => ({ type: rejected, error }),
  });
}
