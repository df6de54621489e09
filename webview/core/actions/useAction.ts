import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from 'redux';

/** A function that dispatches the creator's action. It stays the same as long as the creator does. */
export function useAction<Args extends unknown[]>(creator: (...args: Args) => Action) {
  const dispatch = useDispatch();
  return useCallback((...args: Args) => dispatch(creator(...args)), [dispatch, creator]);
}
