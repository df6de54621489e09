import { ProfileApi, type ProfileDetails } from '@/api/profile';
import { createApiClient } from '@/core/rest';
import { ProfileType } from '@/core/settings';

type IncompleteProfile = Omit<ProfileDetails, 'type'> & Partial<Pick<ProfileDetails, 'type'>>;

export const profileApi = createApiClient(ProfileApi);

export const fetchProfileDetailsList = async (): Promise<ProfileDetails[]> =>
  (await profileApi.getProfiles()).data.map(({ type = 'PRIMARY', ...profile }: IncompleteProfile) => ({ ...profile, type }));

/** The customer's own, beside those of companies. */
export const findOwnProfile = (profiles?: ProfileDetails[]): ProfileDetails | undefined =>
  profiles?.find(({ profileType }) => profileType === ProfileType.Consumer);

/** As it is now: another device may have changed it since the page was opened. */
export const fetchOwnProfile = async (): Promise<ProfileDetails | undefined> => findOwnProfile(await fetchProfileDetailsList());
