/*
 * Ties a slice's reducer and its property selectors to one state type; at run time the reducer
 * comes back unchanged and a selector reads one member.
 */
import type { Action, Reducer, UnknownAction } from 'redux';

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
