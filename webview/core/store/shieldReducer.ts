import type { Reducer } from 'redux';

type AnyReducer = Reducer<any, any>;

const shielded = new WeakMap<AnyReducer, AnyReducer>();

/**
 * The reducer of a feature or an extension, made harmless: when it throws or gives no state, its slice keeps the
 * last one. Otherwise one broken slice would leave every customer a blank page.
 */
export function shieldReducer(name: string, reducer: AnyReducer): AnyReducer {
  const known = shielded.get(reducer);
  if (known) return known;

  let isReported = false;
  let neverHadState = false;
  const keep = (state: unknown, reason: unknown) => {
    if (!isReported) console.error(`The reducer of "${name}" failed; its slice keeps the last state.`, reason);
    isReported = true;
    neverHadState ||= state === undefined;
    return state ?? null;
  };
  const shield: AnyReducer = (state, action) => {
    try {
      const next = reducer(neverHadState ? undefined : state, action);
      if (next === undefined) return keep(state, 'It gave no state.');
      neverHadState = false;
      return next;
    } catch (error) {
      return keep(state, error);
    }
  };
  shielded.set(reducer, shield);
  return shield;
}
