import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { call, cancel, fork, put, putResolve, take } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import { BadgeFeature, isSingleChannelShell, requestNative } from '@/core/bridge';
import { updateNavBadge } from '@/core/navigation';
import { hasPermission } from '@/core/settings';

// Everybody fetches this file, and few have anything to approve.
const loadCounts = () => import('./waitingCounts');

export function* updateApprovalBadges(): Generator<any, void, any> {
  if (isSingleChannelShell()) {
    // This app keeps a badge of its own.
    void requestNative('updateBadge', { type: BadgeFeature.Approvals });
    return;
  }
  if (!hasPermission('approvals.read')) return;
  try {
    const { countWaiting, fetchApprovalsCount }: Awaited<ReturnType<typeof loadCounts>> = yield call(loadCounts);
    const { payload } = yield putResolve(fetchApprovalsCount());
    for (const [badge, count] of countWaiting(payload)) yield put(updateNavBadge(badge, count));
  } catch {
    // The numbers stay; the next refresh brings new ones.
  }
}

/**
 * Keeps the numbers of waiting approvals. Only the refresh started last counts: a late answer would show what
 * waited before somebody approved, or at another company. Activity asks too, which keeps the session alive.
 */
export function* approvalsBadgeWorker(): Generator<any, void, any> {
  let refresh: Task = yield fork(updateApprovalBadges);
  for (;;) {
    const { type }: UnknownAction = yield take([
      ActionType.SELECTING_PROFILE,
      ActionType.PROFILE_SELECTED,
      ActionType.USER_ACTIVE,
      ActionType.UPDATE_APPROVALS_COUNT,
    ]);
    yield cancel(refresh);
    if (type !== ActionType.SELECTING_PROFILE) refresh = yield fork(updateApprovalBadges);
  }
}
