/*
 * Declares the requests that stop payment on one check or a range, read and cancel earlier orders,
 * and decide on orders held for approval. Single and range orders have bodies of their own but
 * share one answer type.
 */
import type { LinkRecord } from '@/core/rest';
import { answer, body, del, get, model, post, put, serviceClass, type ServerValue } from './frame';

/**
 * Approve, cancel and reject share the approval's path and differ in its last segment; of the
 * three, only reject declares a body.
 */
export class StopPaymentsApi extends serviceClass({
  getApprovalRequest: get('/v4/accounts/stop-payments/approvals/{approvalId}'),
  approveApprovalRequest: put('/v4/accounts/stop-payments/approvals/{approvalId}/approve'),
  cancelApprovalRequest: put('/v4/accounts/stop-payments/approvals/{approvalId}/cancel'),
  rejectApprovalRequest: put('/v4/accounts/stop-payments/approvals/{approvalId}/reject', body()),
  deleteStopPayment: del('/v4/accounts/{accountId}/stop-payments'),
  cancelStopPayment: post('/v4/accounts/{accountId}/stop-payments/cancel', body()),
  getStopPaymentHistory: get('/v4/accounts/{accountId}/stop-payments/history', answer<StopPaymentRecord[]>()),
  stopPayments: post(
    '/v4/accounts/{accountId}/stop-payments/range',
    body<StopPaymentRangeRequest>(),
    answer<StopPaymentAnswer>(),
  ),
  stopPayment: post(
    '/v4/accounts/{accountId}/stop-payments/single',
    body<StopPaymentRequest>(),
    answer<StopPaymentAnswer>(),
  ),
}) {}

export const StopPaymentKind = { Single: 'SINGLE', Multiple: 'MULTIPLE' } as const;
export type StopPaymentKind = ServerValue<typeof StopPaymentKind>;

/** One check. */
export const StopPaymentRequest = model(class {
  amount?: number;
  checkNumber?: string;
  memo?: string;
  payee?: string;
  pending?: unknown;
  reason?: string;
});
/**
 * A class expression in a constant names no type, so the type is taken from the constructor.
 */
export type StopPaymentRequest = InstanceType<typeof StopPaymentRequest>;

/** All checks from one number to another. */
export const StopPaymentRangeRequest = model(class {
  /**
   * Both ends are text, so comparing them with `<` goes by characters: "1000" sorts before "999".
   */
  checkNumberFrom?: string;
  checkNumberTo?: string;
  payee?: string;
  pending?: unknown;
  reason?: string;
});
export type StopPaymentRangeRequest = InstanceType<typeof StopPaymentRangeRequest>;

export interface StopPaymentAnswer {
  confirmationNumber?: string;
  statusText?: string;
  /**
   * May be absent, which a test for `=== false` would miss.
   */
  approvalRequired?: boolean;
}

/** An earlier order. */
export interface StopPaymentRecord {
  confirmationNumber?: string;
  originationDate?: string;
  expirationDate?: string;
  checkNumber?: string;
  amount?: number;
  /**
   * Single and range fields stand side by side, all optional, so a reader has to test which are
   * there.
   */
  amountFrom?: number;
  amountTo?: number;
  checkNumberFrom?: string;
  checkNumberTo?: string;
  payee?: string;
  reason?: string;
  status?: string;
  /**
   * Optional at both levels: read it as `links?.deleteStopPayment`.
   */
  links?: { deleteStopPayment?: LinkRecord };
}
