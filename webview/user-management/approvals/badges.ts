import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { call, cancel, fork, take } from 'redux-saga/effects';
import { ActionType } from '@/core/actions';
import { isSingleChannelShell } from '@/core/bridge';
import { hasPermission } from '@/core/settings';

// Everybody fetches this file, and few have anything to approve.
const load = () => import('./updateApprovalBadges');

function* refresh(): Generator<any, void, any> {
  if (!isSingleChannelShell() && !hasPermission('approvals.read')) return;
  try {
    yield* (yield call(load)).updateApprovalBadges();
  } catch {
    // The numbers stay; the next refresh brings new ones.
  }
}

/**
 * Keeps the numbers of waiting approvals. Only the refresh started last counts: a late answer would show what
 * waited before somebody approved, or at another company. Activity asks too, which keeps the session alive.
 */
export function* approvalsBadgeWorker(): Generator<any, void, any> {
  let running: Task = yield fork(refresh);
  for (;;) {
    const { type }: UnknownAction = yield take([
      ActionType.SELECTING_PROFILE,
      ActionType.PROFILE_SELECTED,
      ActionType.USER_ACTIVE,
      ActionType.UPDATE_APPROVALS_COUNT,
    ]);
    yield cancel(running);
    if (type !== ActionType.SELECTING_PROFILE) running = yield fork(refresh);
  }
}
