/*
 * Reads the customer, the profiles, the session and the steps after sign-in out of the store. The
 * casts give a shape to parts of the state that may not be there yet, and selectors that go
 * through getUser or getSession then answer undefined instead of throwing.
 */
import type { RootState } from '@/core/global';
import { isBillPayProfile, isTransferNowProfile, ProfileType } from '@/core/settings';
import type { PostAuthStep } from './postAuth';
import type { SessionState } from './sessionSlice';
import type { ContactDestination, Profile } from './types';
import type { UserState } from './userSlice';

const getUser = (state: RootState) => state.user as UserState | undefined;

export const getActiveProfile = (state: RootState): Profile | undefined => getUser(state)?.activeProfile;

/**
 * A position in the server's whole list, so not an index into getProfiles: with the consumer left
 * out, the ids there may be 1 and 2. Find a profile by comparing ids.
 */
export const getActiveProfileId = (state: RootState): number | undefined => getUser(state)?.activeProfileId;

/**
 * The profile's own type comes first. When the selected profile isn't on offer there is no active
 * profile, and the type kept beside it answers.
 */
export const getActiveProfileType = (state: RootState): ProfileType | undefined =>
  getActiveProfile(state)?.profileType ?? getUser(state)?.activeProfileType;

export const isActiveProfileBusiness = (state: RootState): boolean =>
  getActiveProfileType(state) === ProfileType.Business;

/**
 * May be missing from getProfiles: a consumer profile stays the primary one even where only
 * businesses are offered.
 */
export const getPrimaryProfile = (state: RootState): Profile | undefined => getUser(state)?.primaryProfile;

export { isSwitchingProfile } from '@/core/actions/profileInUse';

export const getProfiles = (state: RootState): Profile[] | undefined => getUser(state)?.profiles;

/** For whoever has several profiles, and may read in another one what became of this one's money. */
export const getNameAmongSeveral = (state: RootState): string | undefined =>
  (getProfiles(state)?.length ?? 0) > 1 ? getActiveProfile(state)?.name : undefined;

export const getActiveLoginId = (state: RootState): string | undefined => getActiveProfile(state)?.loginId;

export const getPrimaryLoginId = (state: RootState): string | undefined => getPrimaryProfile(state)?.loginId;

export const getStartupKey = (state: RootState): string | number | undefined => getUser(state)?.startupKey;

/**
 * An address without the mark doesn't count, even when it is the only one.
 */
export const getPrimaryEmail = (state: RootState): ContactDestination | undefined =>
  getActiveProfile(state)?.emailAddresses?.find(({ primary }) => primary === true);

export const getPostAuthSteps = (state: RootState) => state.postAuth as PostAuthStep[];

export const isBillPayAvailable = (state: RootState): boolean => isBillPayProfile(getActiveProfile(state));

export const isTransferNowAvailable = (state: RootState): boolean => isTransferNowProfile(getActiveProfile(state));

export const getSession = (state: RootState) => state.session as SessionState | undefined;

export const getCsrfToken = (state: RootState): string | undefined => getSession(state)?.csrfToken;

export const getIpAddress = (state: RootState): string | undefined => getSession(state)?.ipAddress;
