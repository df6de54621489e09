import type { LinkRecord } from '@/core/rest';
import { answer, body, get, put, query, serviceClass, type ServerValue } from './frame';

/* What a company's payments and orders wait for before they take effect. */

export class ApprovalsApi extends serviceClass({
  getStatsByType: get('/v4/approvals/stats-by-type', query<{ type: readonly ApprovalType[] }>(), answer<ApprovalStats>()),
  getApprovals: get('/v4/approvals', query<ApprovalQuery>(), answer<Partial<ApprovalPage>>()),
  approve: put('/v4/approvals/{id}/approve'),
  reject: put('/v4/approvals/{id}/reject', body<{ reason: string }>()),
  approveAll: put('/v4/approvals/approve', body<{ approvalIds: readonly number[] }>(), answer<BulkApprovalAnswer>()),
  rejectAll: put(
    '/v4/approvals/reject',
    body<{ approvalIds: readonly number[]; reason: string }>(),
    answer<BulkApprovalAnswer>(),
  ),
}) {}

export const ApprovalStatus = {
  Pending: 'PENDING',
  Approved: 'APPROVED',
  Rejected: 'REJECTED',
  Cancelled: 'CANCELLED',
  Expired: 'EXPIRED',
} as const;
export type ApprovalStatus = ServerValue<typeof ApprovalStatus>;

/** What kind of record stands behind an approval. */
export const ApprovalRequestType = {
  Transfer: 'TRANSFER',
  Worksheet: 'WORKSHEET',
  StopPayment: 'STOP_PAYMENT',
} as const;
export type ApprovalRequestType = ServerValue<typeof ApprovalRequestType>;

export const ApprovalType = {
  BillPay: 'BILL_PAY',
  Ach: 'ACH',
  Fedwire: 'FEDWIRE',
  Internal: 'INTERNAL',
  OnUs: 'ON_US',
  StopPayment: 'STOP_PAYMENT',
  AchTemplate: 'ACH_TEMPLATE',
} as const;
export type ApprovalType = ServerValue<typeof ApprovalType>;

export interface Approval {
  id: number;
  name: string;
  approvalType: ApprovalType;
  linkType: ApprovalRequestType;
  /** The record behind it. */
  linkId: number;
  status: ApprovalStatus;
  /** What is to happen to an ACH template. */
  changeType?: string;
  amount?: number;
  /** "YYYY-MM-DD"; absent when the items of a batch have several dates. */
  effectiveDate?: string;
  submittedBy?: string;
  submissionTime?: string;
  approverName?: string;
  statusTime?: string;
  /** Why it was rejected. */
  statusText?: string;
  expirationTime?: string;
  /** Each is there when this user may do it. */
  links?: Partial<Record<'details' | 'approve' | 'reject' | 'cancel', LinkRecord>>;
}

export interface ApprovalQuery {
  status: ApprovalStatus;
  page: number;
  pageSize: number;
  sort: string;
  type: readonly ApprovalType[];
}

export interface ApprovalPage {
  content: Approval[];
  /** Counted from 0. */
  page: { number: number; totalPages: number };
}

export interface ApprovalStats {
  approvalCounts?: Partial<Record<ApprovalType, Partial<Record<ApprovalStatus, number>>>>;
}

/** An item of a bulk decision; without a message it was carried out. */
export interface ApprovalFailure {
  id: number;
  errorMessage: string;
}

interface BulkApprovalAnswer {
  results?: Partial<ApprovalFailure>[];
}
