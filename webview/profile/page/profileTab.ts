/** The values are the tabs' path segments; none may be part of "/profile/". */
export const ProfileTab = { Personal: 'personal', Business: 'business', Security: 'security' } as const;
export type ProfileTab = (typeof ProfileTab)[keyof typeof ProfileTab];

export function chooseProfileTab(path: string, hasBusinessProfile: boolean): ProfileTab {
  if (path.includes(ProfileTab.Personal)) return ProfileTab.Personal;
  if (path.includes(ProfileTab.Business) && hasBusinessProfile) return ProfileTab.Business;
  return path.includes(ProfileTab.Security) ? ProfileTab.Security : ProfileTab.Personal;
}
