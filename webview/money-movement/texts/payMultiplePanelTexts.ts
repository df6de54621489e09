import { translateTextTable } from '@/core/l10n';

/** What stands beside the payments. */
export const payMultiplePanelL10n = translateTextTable({
  otherToolsTitle: 'pay-multiple.summary.otherToolsTitle',
  /** By what the bank says of the customer's bill pay. */
  billPay: {
    FROZEN: 'pay-multiple.billPay.frozen',
    CANCELLED: 'pay-multiple.billPay.cancelled',
    NOT_ENROLLED: 'pay-multiple.billPay.notEnrolled',
    INACTIVE: 'pay-multiple.billPay.inactive',
  },
  approval: { unsent: 'pay-multiple.approval.unsent', undoBtn: 'pay-multiple.approval.undoBtn' },
  activity: {
    title: 'pay-multiple.summary.paymentActivity.title',
    ebills: 'pay-multiple.summary.paymentActivity.ebillDueTabTitle',
    scheduled: 'pay-multiple.summary.paymentActivity.scheduledPaymentsTabTitle',
    paginationLabel: 'ebills.pagination.label',
    seeAll: 'ebills.pagination.see.all',
  },
});
