import type { RootState } from '@/core/global';

const profileInUse = (state: RootState) => (state.user as { activeProfileId?: number } | undefined)?.activeProfileId;

/**
 * Tells of a question that is asked now whether its answer has come too late: the customer has gone on as another
 * profile, whose screens must not show it. What was asked before the sign-in counts for everybody.
 */
export function watchForSwitch(getState: () => RootState): () => boolean {
  const asked = profileInUse(getState());
  return () => asked !== undefined && asked !== profileInUse(getState());
}
