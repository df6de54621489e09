import { getState } from '@/core/global';
import { getActiveProfileId } from './selectors';

/** Reads the same thing once for each profile, or again when `force` is set. A failure is not kept. */
export function readOncePerProfile<Value>(read: () => Promise<Value>): (force?: boolean) => Promise<Value> {
  let kept: { profileId?: number; value: Value } | undefined;
  return async (force = false) => {
    const profileId = getActiveProfileId(getState());
    if (kept && kept.profileId === profileId && !force) return kept.value;
    const value = await read();
    // By now the answer may be of no use any more.
    if (profileId === getActiveProfileId(getState())) kept = { profileId, value };
    return value;
  };
}
