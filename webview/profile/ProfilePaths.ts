/**
 * Holds the profile route, with a type of the same name derived from its values.
 */
export const ProfilePaths = { Profile: '/profile' } as const;
export type ProfilePaths = (typeof ProfilePaths)[keyof typeof ProfilePaths];
