import { ApprovalRequestType, ApprovalStatus, ApprovalType, type Approval } from '@/api/approvals';
import type { Transfer } from '@/api/money-movement';

/** Between two accounts of the customer's own, at two banks. */
export const isAchA2ATransfer = (linkType: string, record: unknown): boolean =>
  linkType === ApprovalRequestType.Transfer &&
  Boolean((record as Transfer | undefined)?.attributes?.some(({ name, value }) => name === 'achType' && value === 'A2A'));

const transferTypes: readonly string[] = [ApprovalType.Fedwire, ApprovalType.Internal, ApprovalType.OnUs];

/** The page of the record behind the approval. A batch that waits opens to be changed, but on phones, where that form shows no approval. */
export function getApprovalViewMoreRoute(
  approval: Approval,
  isAchA2A: boolean,
  isBusiness: boolean,
  isMobile = false,
): string | undefined {
  const { linkType, linkId, approvalType, status, changeType } = approval;
  if (linkType === ApprovalRequestType.Worksheet) {
    if (approvalType === ApprovalType.AchTemplate) {
      const isDeleted = changeType === 'DELETE' && status === ApprovalStatus.Approved;
      return isDeleted ? undefined : `/approvals/ach-templates/${linkId}`;
    }
    return `/money-movement/multiple/${linkId}${status === ApprovalStatus.Pending && !isMobile ? '' : '/details'}`;
  }
  if (linkType !== ApprovalRequestType.Transfer) return undefined;
  if (transferTypes.includes(approvalType) || (approvalType === ApprovalType.Ach && isAchA2A)) {
    return `/transfers/history/${linkId}`;
  }
  return `/money-movement/history/${isBusiness ? 'my-payments/' : ''}${linkId}`;
}
