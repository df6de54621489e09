import { put, putResolve } from 'redux-saga/effects';
import { ApprovalType, type ApprovalStats } from '@/api/approvals';
import { BadgeFeature, isSingleChannelShell, requestNative } from '@/core/bridge';
import { ApprovalsBadgeKey, updateNavBadge } from '@/core/navigation';
import { ApprovalsTab, fetchApprovalsCount, getApprovalTypesForTab } from './approvalRequests';

const countedTypes: [badge: string, types: readonly ApprovalType[]][] = [
  [ApprovalsBadgeKey.PaymentsTransfers, getApprovalTypesForTab(ApprovalsTab.PaymentsTransfers)],
  [ApprovalsBadgeKey.AchTemplates, [ApprovalType.AchTemplate]],
  [ApprovalsBadgeKey.StopPayments, [ApprovalType.StopPayment]],
];

/** Reads how many approvals wait, and shows it beside the navigation's entries. */
export function* updateApprovalBadges(): Generator<any, void, any> {
  if (isSingleChannelShell()) {
    // This app keeps a badge of its own.
    void requestNative('updateBadge', { type: BadgeFeature.Approvals });
    return;
  }
  let stats: ApprovalStats;
  try {
    stats = (yield putResolve(fetchApprovalsCount())).payload;
  } catch {
    // The numbers stay; the next refresh brings new ones.
    return;
  }
  for (const [badge, types] of countedTypes) {
    const count = types.reduce((sum, type) => sum + (stats.approvalCounts?.[type]?.PENDING ?? 0), 0);
    yield put(updateNavBadge(badge, count));
  }
}
