/*
 * Holds an object in state and merges partial changes into its latest value, so successive calls
 * add up.
 */
import { useCallback, useState } from 'react';

export function useMergeState<State extends object>(initialState: State) {
  const [state, setState] = useState(initialState);
  const mergeState = useCallback((changes: Partial<State>) => setState((current) => ({ ...current, ...changes })), []);
  return [state, mergeState] as const;
}
