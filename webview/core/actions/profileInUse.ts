import type { RootState } from '@/core/global';

/** The part of the session's state that tells whose requests go out now. */
interface ProfileInUse {
  activeProfileId?: number;
  /** How often the profile was switched: who comes back to the first one has left it all the same. */
  switches?: number;
  isSwitching?: boolean;
}

const inUse = (state: RootState) => (state.user ?? {}) as ProfileInUse;

export const hasProfile = (state: RootState): boolean => inUse(state).activeProfileId !== undefined;

/** The bank has been asked for another profile, here or in another window, and hasn't answered yet. */
export const isSwitchingProfile = (state: RootState): boolean => Boolean(inUse(state).isSwitching);

/**
 * Tells of a question that is asked now whether its answer has come too late: the customer has gone on as another
 * profile, whose screens must not show it. What was asked before the sign-in counts for everybody.
 */
export function watchForSwitch(getState: () => RootState): () => boolean {
  const asked = inUse(getState());
  return () => {
    const { activeProfileId, switches } = inUse(getState());
    return asked.activeProfileId !== undefined && (asked.activeProfileId !== activeProfileId || asked.switches !== switches);
  };
}
