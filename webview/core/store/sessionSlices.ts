/*
 * Keeps two slices that the session's answer fills: the last system notice and the synchronisation
 * operations. Operations are joined by profile before they are stored, and the chosen profile's
 * list is derived from them again on every action the slice handles, so the two stay in step.
 */
import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions';
import type { SessionData, SyncOp } from '@/core/session';

const sessionDataOf = (action: UnknownAction) => (action.response as { data?: SessionData } | undefined)?.data;

export interface SystemNotificationState {
  id?: string | number;
  message?: string;
}

export function systemNotificationReducer(
  state: SystemNotificationState = {},
  action: UnknownAction,
): SystemNotificationState {
  // An answer without a notice leaves the former one standing.
  const notification = action.type === ActionType.SESSION_BOOTSTRAPPED && sessionDataOf(action)?.systemNotification;
  return notification ? { id: notification.id, message: notification.content } : state;
}

export interface SyncOpsState {
  /** How often the operations were asked for since the session began. */
  count: number;
  operations: SyncOp[];
  /** The operations of the chosen profile. */
  activeProfile: SyncOp['syncOps'];
}

/** The server may name a profile more than once. */
export function groupSyncOpsByProfile(groups: SyncOp[]): SyncOp[] {
  const byProfile = new Map<SyncOp['profileId'], SyncOp>();
  for (const { profileId, syncOps } of groups) {
    // Groups for profiles 0 [a], 1 [c] and 0 [b] become 0 [a, b] and 1 [c]: lists are joined in
    // order of arrival, and a profile keeps its first place.
    const earlier = byProfile.get(profileId)?.syncOps ?? [];
    byProfile.set(profileId, { profileId, syncOps: [...earlier, ...syncOps] });
  }
  return [...byProfile.values()];
}

function syncOpsState(count: number, operations: SyncOp[], profileId: unknown): SyncOpsState {
  // The comparison is strict, so an id of '1' does not find profile 1. An id without a group gives
  // an empty list.
  const activeProfile = operations.find((group) => group.profileId === profileId)?.syncOps ?? [];
  return { count, operations, activeProfile };
}

export function syncOpsReducer(
  state: SyncOpsState = { count: 0, operations: [], activeProfile: [] },
  action: UnknownAction,
): SyncOpsState {
  switch (action.type) {
    case ActionType.SESSION_BOOTSTRAPPED: {
      const { syncOps = [], selectedProfileIndex } = sessionDataOf(action) ?? {};
      return syncOpsState(0, groupSyncOpsByProfile(syncOps), selectedProfileIndex);
    }
    case ActionType.UPDATE_SYNC_OPS: {
      const operations = groupSyncOpsByProfile((action.syncOps as SyncOp[] | undefined) ?? []);
      return syncOpsState(state.count + 1, operations, action.activeProfileId);
    }
    // Nothing is fetched here, so the count stays and only the derived list changes.
    case ActionType.SELECTING_PROFILE:
      return syncOpsState(state.count, state.operations, action.id);
    default:
      return state;
  }
}
