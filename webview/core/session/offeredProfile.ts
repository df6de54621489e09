import { ProfileType } from '@/core/settings';
import type { SessionData } from './types';

/** Whether the customer may use all profiles, or those of businesses only. */
export const offersAllProfiles = (validProfileTypes: ProfileType[] = []): boolean =>
  validProfileTypes.some((type) => type === ProfileType.Consumer || type === ProfileType.All);

/** The profile to begin with: the chosen one, or the first on offer when that one isn't. */
export function firstProfileIndex({ profiles, selectedProfileIndex, validProfileTypes }: SessionData): number {
  const offered = profiles.map(
    ({ profileType }) => offersAllProfiles(validProfileTypes) || profileType === ProfileType.Business,
  );
  return offered[selectedProfileIndex] ? selectedProfileIndex : offered.indexOf(true);
}
