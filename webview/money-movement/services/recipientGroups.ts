import type { RecipientGroup } from '@/api/money-movement';
import { dispatch, getState } from '@/core/global';
import { unlessMissing } from '@/core/rest/unlessMissing';
import { findById, isRecipientGroupsEnabled, NEW_GROUP_ID, normalizeGroups } from '../model/recipient';
import { RecipientsActions, RecipientsSelectors } from '../state/recipientsSlice';
import { moneyMovementApi as api } from './moneyMovementApi';

// While groups are turned off, nothing is sent and nothing comes back.

export const fetchRecipientGroups = async (): Promise<RecipientGroup[]> =>
  normalizeGroups((await api.getEndpointGroups()).data.groups);

export const addRecipientGroup = async (name: string): Promise<RecipientGroup | undefined> =>
  isRecipientGroupsEnabled() ? (await api.createEndpointGroup({ name: name.trim() })).data : undefined;

export async function saveRecipientGroup(group: RecipientGroup): Promise<RecipientGroup | undefined> {
  if (!isRecipientGroupsEnabled()) return undefined;
  const body = { ...group, name: group.name.trim() };
  return (await api.updateEndpoint$PUT$v3_mm_endpoints_groups_groupId(group.id, body)).data;
}

export async function removeRecipientGroup(id: number | string): Promise<void> {
  if (isRecipientGroupsEnabled()) await api.deleteEndpoint$DELETE$v3_mm_endpoints_groups_groupId(id).catch(unlessMissing);
}

const findByName = (groups: readonly RecipientGroup[], name: string) =>
  groups.find((group) => group.name.trim().toLowerCase() === name.trim().toLowerCase());

/** The bank may have made the group although its answer got lost; it refuses a second one of the name. */
async function addMissingGroup(name: string): Promise<RecipientGroup | undefined> {
  try {
    return await addRecipientGroup(name);
  } catch (failure) {
    const made = findByName(await fetchRecipientGroups().catch(() => []), name);
    if (made) return made;
    throw failure;
  }
}

export interface GroupChoice {
  groupId?: number | string;
  newGroupName?: string;
  groups?: readonly RecipientGroup[];
}

/**
 * The customer's group that a form has chosen; none for a group that the application forms.
 * A new group is made, and the store told of it, before the recipient is saved: when that
 * save fails, the next attempt finds the group.
 */
export async function resolveRecipientGroup({ groupId, newGroupName = '', groups = [] }: GroupChoice) {
  const known = [...groups, ...(RecipientsSelectors.getRecipientGroups(getState()) ?? [])];
  if (groupId !== NEW_GROUP_ID || !newGroupName.trim()) {
    const group = findById(known, groupId);
    return { group: group?.isDefault ? undefined : group };
  }
  const existing = findByName(known, newGroupName);
  if (existing) return { group: existing };
  const group = await addMissingGroup(newGroupName);
  if (group) dispatch(RecipientsActions.createRecipientGroup(group));
  return { group, isNewGroup: true };
}
