import { ProfileApi, type ProfileDetails } from '@/api/profile';
import { createApiClient } from '@/core/rest';

export const profileApi = createApiClient(ProfileApi);

export const fetchProfileDetailsList = async (): Promise<ProfileDetails[]> => (await profileApi.getProfiles()).data;
