import type { AxiosError } from 'axios';
import { ApprovalGroupType, UserManagementApi, type ApprovalSetting, type ApprovalTypeName, type ServerSubUser } from '@/api/user-management';
import { getState } from '@/core/global';
import { createApiClient } from '@/core/rest';
import { getActiveProfile } from '@/core/session';

const api = createApiClient(UserManagementApi);

/** Each company lets other things wait: what one answered is never offered to the next. */
let knownSettings = new WeakMap<object, ApprovalSetting[]>();

export const fetchApprovalSettings = async (): Promise<ApprovalSetting[]> => (await api.getApprovalSettings()).data || [];

async function getApprovalSettings(): Promise<ApprovalSetting[]> {
  const known = knownSettings;
  const profile = getActiveProfile(getState()) ?? {};
  const settings = known.get(profile);
  if (settings) return settings;
  try {
    const fetched = await fetchApprovalSettings();
    known.set(profile, fetched);
    return fetched;
  } catch (error) {
    // Whom the bank doesn't let see them has none to choose from.
    if ((error as AxiosError | undefined)?.response?.status === 403) return [];
    throw error;
  }
}

/** What needs an approval, and what this user may approve as soon as it needs one again. */
export const getActiveApprovalSettings = async (user?: Pick<ServerSubUser, 'approvalPermissions'>): Promise<ApprovalSetting[]> =>
  (await getApprovalSettings()).filter(
    ({ required, approvalTypeName }) => required || user?.approvalPermissions?.includes(approvalTypeName),
  );

/** The bank takes the whole list: it is read again first, so that what a colleague has changed stays. */
export async function requireApproval(type: ApprovalTypeName, required: boolean): Promise<ApprovalSetting[]> {
  const settings = await fetchApprovalSettings();
  // Something has come to wait since the switch was drawn: it stays, and now says why.
  if (settings.some(({ approvalTypeName, hasPendingApprovals }) => approvalTypeName === type && hasPendingApprovals)) return settings;
  const { data } = await api.saveApprovalSettings(
    settings.map((setting) => (setting.approvalTypeName === type ? { ...setting, required } : setting)),
  );
  knownSettings = new WeakMap();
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
