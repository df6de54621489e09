import type { UnknownAction } from 'redux';
import type { Task } from 'redux-saga';
import { cancel, fork, put, putResolve, take } from 'redux-saga/effects';
import { ApprovalType } from '@/api/approvals';
import type { ApprovalStats } from '@/api/approvals';
import { ActionType } from '@/core/actions';
import { BadgeFeature, isSingleChannelShell, requestNative } from '@/core/bridge';
import { ApprovalsBadgeKey, updateNavBadge } from '@/core/navigation';
import { hasPermission } from '@/core/settings';
import { ApprovalsTab, fetchApprovalsCount, getApprovalTypesForTab } from './approvalRequests';

const countedTypes: [badge: string, types: readonly ApprovalType[]][] = [
  [ApprovalsBadgeKey.PaymentsTransfers, getApprovalTypesForTab(ApprovalsTab.PaymentsTransfers)],
  [ApprovalsBadgeKey.AchTemplates, [ApprovalType.AchTemplate]],
  [ApprovalsBadgeKey.StopPayments, [ApprovalType.StopPayment]],
];

export function* updateApprovalBadges(): Generator<any, void, any> {
  if (isSingleChannelShell()) {
    // This app keeps a badge of its own.
    void requestNative('updateBadge', { type: BadgeFeature.Approvals });
    return;
  }
  if (!hasPermission('approvals.read')) return;
  let stats: ApprovalStats;
  try {
    ({ payload: stats } = yield putResolve(fetchApprovalsCount()));
  } catch {
    // The numbers stay; the next refresh brings new ones.
    return;
  }
  for (const [badge, types] of countedTypes) {
    const count = types.reduce((sum, type) => sum + (stats.approvalCounts?.[type]?.PENDING ?? 0), 0);
    yield put(updateNavBadge(badge, count));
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
