/*
 * Turns approval statistics into one pending count for each navigation badge, without sending
 * anything itself.
 */
import { ApprovalType, type ApprovalStats } from '@/api/approvals';
import { ApprovalsBadgeKey } from '@/core/navigation';
import { ApprovalsTab, getApprovalTypesForTab } from './approvalRequests';

/**
 * The order here is the order of the result.
 */
const countedTypes: [badge: string, types: readonly ApprovalType[]][] = [
  [ApprovalsBadgeKey.PaymentsTransfers, getApprovalTypesForTab(ApprovalsTab.PaymentsTransfers)],
  [ApprovalsBadgeKey.AchTemplates, [ApprovalType.AchTemplate]],
  [ApprovalsBadgeKey.StopPayments, [ApprovalType.StopPayment]],
];

/** How many wait, by the badge that tells it. */
export function countWaiting({ approvalCounts }: ApprovalStats): [badge: string, count: number][] {
  // A type without an entry counts as 0: pending counts of 2, none and 3 add up to 5. Without
  // approvalCounts each badge gets 0.
  return countedTypes.map(([badge, types]) => [
    badge,
    types.reduce((sum, type) => sum + (approvalCounts?.[type]?.PENDING ?? 0), 0),
  ]);
}

export { fetchApprovalsCount } from './approvalRequests';
