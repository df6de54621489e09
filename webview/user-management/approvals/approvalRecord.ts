import type { Approval } from '@/api/approvals';
import { followLink } from '@/core/rest';

/** An approval, and the record behind it for whoever may approve that. */
export type ApprovalWithRecord = readonly [approval: Approval | undefined, record: unknown];

export const withRecord = async (approval: Approval | undefined): Promise<ApprovalWithRecord> => {
  const { approve, details } = approval?.links ?? {};
  return [approval, approve && details && (await followLink(details))];
};

/** How much goes from where to whom, when and how often; links, balances and the like may change meanwhile. */
const facts = [
  'id', 'name', 'nickname', 'accountNumber', 'amount', 'secondarySplitAmount', 'effectiveDate', 'scheduledDate',
  'source', 'destination', 'sourceOptions', 'items', 'provider', 'providerOption', 'transferMethod', 'expedited',
  'recurring', 'recurringModel', 'frequency', 'endOption', 'endDate', 'maxOccurrences',
  'submittedBy', 'submissionTime', 'changeType', 'approvalAction', 'version',
];

/** Whether approving now means what it meant when the user read it. The bank takes a decision without a version. */
export const isSameToApprove = (shown: unknown, now: unknown): boolean => JSON.stringify(shown, facts) === JSON.stringify(now, facts);
