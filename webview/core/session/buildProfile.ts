/*
 * Turns a profile as the server sends it into the one screens use, adding permissions, a display
 * name and a symbol. The name is the business's, or else the person's first and last name.
 */
import { calculatePermissions, type SettingsMap } from '@/core/settings';
import type { Profile, ServerProfile } from './types';

export const hasOutOfBandDestinations = ({ emailAddresses, phoneNumbers }: Partial<ServerProfile>): boolean =>
  [...(emailAddresses ?? []), ...(phoneNumbers ?? [])].some(({ outOfBand }) => outOfBand === true);

/** The profile as the application uses it; `id` is its position in the server's list. */
export function buildProfile(
  { attributes, ...members }: ServerProfile & { userAttributes?: Record<string, string> },
  id: number,
  isShadowAssist: boolean,
  settings: SettingsMap | undefined,
): Profile {
  // Attributes move to userAttributes; without them, userAttributes already there stay, so a
  // profile in the application's form passes through too.
  const profile = attributes ? { ...members, userAttributes: attributes } : members;
  const { businessName, firstName, lastName } = profile;
  return {
    ...profile,
    calculatedPermissions: calculatePermissions(settings, profile, isShadowAssist),
    hasOutOfBandDestinations: hasOutOfBandDestinations(profile),
    name: businessName || [firstName, lastName].filter(Boolean).join(' '),
    glyphicon: businessName ? 'briefcase' : 'user',
    id,
  };
}
