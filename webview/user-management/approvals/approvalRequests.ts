/*
 * Sends the approval requests and shapes their answers for the queues, the summary and the
 * navigation counts. Tabs and permissions are translated into lists of approval types, which
 * narrow what is asked for. Approving or rejecting here only sends the request; `tellDecision` has
 * to be called separately afterwards so that counts and money views catch up.
 */
import { ApprovalRequestType, ApprovalsApi, ApprovalType } from '@/api/approvals';
import type { Approval, ApprovalFailure, ApprovalPage, ApprovalStats, ApprovalStatus } from '@/api/approvals';
import { ActionType } from '@/core/actions';
import { dispatch } from '@/core/global';
import { tellMoneyChange } from '@/core/orders';
import { createApiClient } from '@/core/rest';
import { hasPermission } from '@/core/settings';

const api = createApiClient(ApprovalsApi);

/** The queues, each with an entry of its own in the navigation. */
export const ApprovalsTab = {
  PaymentsTransfers: 'paymentsTransfers',
  AchTemplates: 'achTemplates',
  StopPayments: 'stopPayments',
} as const;
export type ApprovalsTab = (typeof ApprovalsTab)[keyof typeof ApprovalsTab];

/**
 * Shared by the payments tab and the money movement permission, so a type added here shows up in
 * both the queue and the counts.
 */
const paymentTypes: readonly ApprovalType[] = [
  ApprovalType.BillPay,
  ApprovalType.Ach,
  ApprovalType.Fedwire,
  ApprovalType.Internal,
  ApprovalType.OnUs,
];

export function getApprovalTypesForTab(tab: ApprovalsTab): readonly ApprovalType[] {
  if (tab === ApprovalsTab.StopPayments) return [ApprovalType.StopPayment];
  return tab === ApprovalsTab.AchTemplates ? [ApprovalType.AchTemplate] : paymentTypes;
}

/** What the active profile may see. */
export function getPermittedApprovalTypes(): ApprovalType[] {
  // Without this general permission the three narrower ones count for nothing.
  if (!hasPermission('approvals.read')) return [];
  return [
    ...(hasPermission('approvals.money-movement.read') ? paymentTypes : []),
    ...(hasPermission('approvals.ach-template.read') ? [ApprovalType.AchTemplate] : []),
    ...(hasPermission('approvals.stop-payment.read') ? [ApprovalType.StopPayment] : []),
  ];
}

export const fetchApprovalStatsByType = async (): Promise<ApprovalStats> =>
  (await api.getStatsByType({ type: getPermittedApprovalTypes() }, { spinner: false })).data;

/** One that lacks something must not take the whole queue away. */
export function toApproval(approval: Partial<Approval> & Pick<Approval, 'id'>, asked: ApprovalStatus | '' = ''): Approval {
  // Defaults fill only what is undefined; a null stays null. A row of just `{ id: 7 }` takes the
  // status that was asked for, an empty name and `linkId` 0.
  const { name = '', status = asked, approvalType = '', linkType = '', linkId = 0 } = approval;
  return { ...approval, name, status, approvalType, linkType, linkId };
}

export async function fetchApprovals(
  status: ApprovalStatus,
  tab: ApprovalsTab,
  page = 0,
  sortDirection: 'ASC' | 'DESC' = 'DESC',
): Promise<ApprovalPage> {
  const sort = `effectiveDate,${sortDirection}`;
  const { data } = await api.getApprovals({ status, page, pageSize: 10, sort, type: getApprovalTypesForTab(tab) });
  // Pages count from 0. If the answer doesn't say where it stands, the page asked for is taken as
  // the last: page 2 gives `totalPages` 3.
  const { content = [], page: place = { number: page, totalPages: page + 1 } } = data;
  return { content: content.map((approval) => toApproval(approval, status)), page: place };
}

/**
 * An entry without an error message counts as done and is dropped, so an empty array means nothing
 * failed.
 */
const failuresOf = ({ results = [] }: { results?: Partial<ApprovalFailure>[] }): ApprovalFailure[] =>
  results.flatMap(({ id, errorMessage }) => (errorMessage ? { id: id!, errorMessage } : []));

/** One that fails is refused as a whole; of several, those that failed come back. */
export async function approveApprovals(ids: readonly number[]): Promise<ApprovalFailure[] | void> {
  // An empty list takes this path too. A single id goes on below and resolves to undefined, its
  // failure being a rejected promise instead of an entry.
  if (ids.length !== 1) return failuresOf((await api.approveAll({ approvalIds: ids })).data);
  await api.approve(ids[0]!);
}

export async function rejectApprovals(ids: readonly number[], reason: string): Promise<ApprovalFailure[] | void> {
  if (ids.length !== 1) return failuresOf((await api.rejectAll({ approvalIds: ids, reason })).data);
  await api.reject(ids[0]!, { reason });
}

/**
 * Both links are needed; an approval that can only be approved, or only rejected, is left out.
 */
export const isActionableApproval = ({ links }: Approval): boolean => Boolean(links?.approve && links.reject);

export const getActionableApprovals = (approvals: readonly Approval[]): Approval[] => approvals.filter(isActionableApproval);

const withoutPayment: readonly ApprovalType[] = [ApprovalType.StopPayment, ApprovalType.AchTemplate];

/** These move no money on a day of their own. */
export const isStopPaymentOrAchTemplate = ({ approvalType }: Approval): boolean => withoutPayment.includes(approvalType);

/**
 * Goes by `linkType`, whereas the check above goes by `approvalType`.
 */
export const isStopPayment = ({ linkType }: Approval): boolean => linkType === ApprovalRequestType.StopPayment;

/** Asks for fresh counts beside the navigation's entries. */
export const updateApprovalsCount = () => ({ type: ActionType.UPDATE_APPROVALS_COUNT });

/**
 * Lives as long as the module and only grows, so two readings that differ mean a decision was told
 * in between.
 */
let decisions = 0;

export const countDecisions = (): number => decisions;

/** After a decision, also another user's: what it was about may have gone out, or never will. */
export function tellDecision(): void {
  // Raised before the dispatch, so whatever reacts to it at once already reads the new number.
  decisions += 1;
  dispatch(updateApprovalsCount());
  tellMoneyChange();
}

/**
 * The payload is a promise: the request starts when this action is created, not when it is
 * dispatched.
 */
export const fetchApprovalsCount = () => ({ type: 'FETCH_APPROVALS_COUNT', payload: fetchApprovalStatsByType() });
