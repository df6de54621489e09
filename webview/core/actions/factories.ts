import type { Action, Reducer, UnknownAction } from 'redux';

/** Marks a function as an action creator and checks that it makes actions. */
function actionCreator<Creator extends (...args: any[]) => Action>(creator: Creator): Creator {
  return creator;
}

/** `createAction<Payload>()('TYPE')`: the empty call lets the payload be named while the type is inferred. */
function createAction<Payload = void>() {
  return <Type extends string>(type: Type) =>
    (payload: Payload) => ({ type, payload });
}

/** Creators of the actions that the promise middleware makes. */
function middlewareActionCreator<Value = unknown, Reason = unknown>() {
  return <P extends string, F extends string, R extends string>(pending: P, fulfilled: F, rejected: R) => ({
    pending: () => ({ type: pending }),
    fulfilled: (payload: Value) => ({ type: fulfilled, payload }),
    rejected: (payload: Reason) => ({ type: rejected, error: true as const, payload }),
  });
}

/** Creators of the actions that a request worker dispatches. */
function requestActionCreator<Response = unknown, Failure = unknown>() {
  return <P extends string, F extends string, R extends string>(pending: P, fulfilled: F, rejected: R) => ({
    pending: () => ({ type: pending }),
    fulfilled: (response: Response) => ({ type: fulfilled, response }),
    rejected: (error: Failure) => ({ type: rejected, error }),
  });
}

export function actionCreatorFactory() {
  return { actionCreator, createAction, middlewareActionCreator, requestActionCreator };
}

/** Reducer and selectors of one slice: `storeHelperFactory<DeviceState>()`. */
export function storeHelperFactory<State, Actions extends Action = UnknownAction>() {
  return {
    createReducer: (reducer: Reducer<State, Actions>) => reducer,
    createPropSelector:
      <Name extends keyof State>(name: Name) =>
      (slice: State): State[Name] =>
        slice[name],
  };
}
