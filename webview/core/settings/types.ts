import type { SystemSettings } from '@/core/actions/systemSetting';
import type { ProfileType } from './enumerations';

export type Operation = 'CREATE' | 'READ' | 'UPDATE' | 'DELETE';

export interface AccessRecord {
  access: Operation[];
  [member: string]: unknown;
}

/** Allowed operations by area, such as "money-movement.recipients". */
export type PermissionMap = Record<string, AccessRecord>;

/**
 * "anonymous", "anonymous:prevent", "authenticated", or an area, a dot and an
 * operation ("accounts.read"). Of a list, every member must hold.
 */
export type Permission = string | readonly string[];

export type SettingsMap = SystemSettings;

/** What permissions are computed from: a profile as the server sends it. */
export interface PermissionSource {
  profileType?: ProfileType;
  servicePermissions?: PermissionMap;
  userAttributes?: Record<string, string>;
}
