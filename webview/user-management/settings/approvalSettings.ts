import type { AxiosError } from 'axios';
import { ApprovalGroupType, UserManagementApi, type ApprovalSetting, type ApprovalTypeName } from '@/api/user-management';
import { getState } from '@/core/global';
import { createApiClient } from '@/core/rest';
import { getActiveProfile } from '@/core/session';

const api = createApiClient(UserManagementApi);

/** Each company lets other things wait: what one answered is never offered to the next. */
let activeSettings = new WeakMap<object, ApprovalSetting[]>();

export const fetchApprovalSettings = async (): Promise<ApprovalSetting[]> => (await api.getApprovalSettings()).data || [];

/** What needs an approval. */
export async function getActiveApprovalSettings(): Promise<ApprovalSetting[]> {
  const known = activeSettings;
  const profile = getActiveProfile(getState()) ?? {};
  const active = known.get(profile);
  if (active) return active;
  try {
    const required = (await fetchApprovalSettings()).filter((setting) => setting.required);
    known.set(profile, required);
    return required;
  } catch (error) {
    // Whom the bank doesn't let see them has none to choose from.
    if ((error as AxiosError | undefined)?.response?.status === 403) return [];
    throw error;
  }
}

/** The bank takes the whole list: it is read again first, so that what a colleague has changed stays. */
export async function requireApproval(type: ApprovalTypeName, required: boolean): Promise<ApprovalSetting[]> {
  const settings = await fetchApprovalSettings();
  const { data } = await api.saveApprovalSettings(
    settings.map((setting) => (setting.approvalTypeName === type ? { ...setting, required } : setting)),
  );
  activeSettings = new WeakMap();
  return data;
}

export const fetchPendingUserChangesCount = async (): Promise<number | undefined> => (await api.getChangeStats()).data.PENDING;

/** Groups in the order of their first setting. */
export function groupSettings(settings: readonly ApprovalSetting[]): [type: string, settings: ApprovalSetting[]][] {
  const groups = new Map<string, ApprovalSetting[]>();
  for (const setting of settings) {
    const type = setting.approvalGroupType ?? ApprovalGroupType.MM;
    groups.set(type, [...(groups.get(type) ?? []), setting]);
  }
  return [...groups];
}
