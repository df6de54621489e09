import type { ServerValue } from './frame';

export const ApprovalStatus = {
  Pending: 'PENDING',
  Approved: 'APPROVED',
  Rejected: 'REJECTED',
  Cancelled: 'CANCELLED',
  Expired: 'EXPIRED',
} as const;
export type ApprovalStatus = ServerValue<typeof ApprovalStatus>;
