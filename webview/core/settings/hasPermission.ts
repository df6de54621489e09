/*
 * Decides whether a profile in the state holds a permission, by looking up operations computed
 * beforehand. A list holds when each member does, so an empty list holds even when signed out.
 */
import { getState, type RootState } from '@/core/global';
import { ProfileType } from './enumerations';
import type { Operation, Permission, PermissionMap } from './types';

interface CheckedProfile {
  profileType?: ProfileType;
  calculatedPermissions?: PermissionMap;
}

function holds(permission: unknown, profile: CheckedProfile | undefined): boolean {
  if (permission === 'anonymous') return true;
  if (permission === 'anonymous:prevent') return !profile;
  if (!profile || typeof permission !== 'string') return false;
  if (permission === 'authenticated') return true;
  // Reading the business profile takes a business profile even where the operation was granted;
  // updating has no such condition.
  if (permission === 'settings.business.profile.read' && profile.profileType !== ProfileType.Business) return false;

  // "accounts.ReaD" splits into the area "accounts" and READ; the area keeps its case. Without a
  // dot `end` is -1, which Math.max stops from cutting off the last letter.
  const end = permission.lastIndexOf('.');
  const access = profile.calculatedPermissions?.[permission.slice(0, Math.max(end, 0))]?.access;
  return Array.isArray(access) && access.includes(permission.slice(end + 1).toUpperCase() as Operation);
}

/** Tests the active profile of the given state, or of the current one. A check that cannot be decided fails. */
export function hasPermission(permission: Permission | undefined, state: RootState = getState()): boolean {
  const user = state.user as { activeProfile?: CheckedProfile } | undefined;
  return Array.isArray(permission)
    ? permission.every((member) => holds(member, user?.activeProfile))
    : holds(permission, user?.activeProfile);
}
