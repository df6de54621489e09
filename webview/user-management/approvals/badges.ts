import type { UnknownAction } from 'redux';
import { call, put, takeLatest } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import { isSingleChannelShell } from '@/core/bridge';
import { hasPermission } from '@/core/settings';

// Everybody fetches this file, and few have anything to approve.
const load = () => import('./updateApprovalBadges').catch(() => undefined);

function* refresh({ type }: UnknownAction): Generator<any, void, any> {
  if (type === ActionType.SELECTING_PROFILE || !(hasPermission('approvals.read') || isSingleChannelShell())) return;
  yield* (yield call(load))?.updateApprovalBadges() ?? [];
}

/**
 * Keeps the numbers of waiting approvals. Only the refresh started last counts: a late answer would show what
 * waited before somebody approved, or at another company. Activity asks too, which keeps the session alive.
 */
export function* approvalsBadgeWorker() {
  yield takeLatest(
    [ActionType.SELECTING_PROFILE, ActionType.PROFILE_SELECTED, ActionType.USER_ACTIVE, ActionType.UPDATE_APPROVALS_COUNT],
    refresh,
  );
  yield put({ type: ActionType.UPDATE_APPROVALS_COUNT });
}
