import type { Action, Reducer, UnknownAction } from 'redux';
import { middlewareActionCreator, requestActionCreator } from './actionCreators';

/** Marks a function as an action creator and checks that it makes actions. */
function actionCreator<Creator extends (...args: any[]) => Action>(creator: Creator): Creator {
  return creator;
}

/** `createAction<Payload>()('TYPE')`: the empty call lets the payload be named while the type is inferred. */
function createAction<Payload = void>() {
  return <Type extends string>(type: Type) =>
    (payload: Payload) => ({ type, payload });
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
