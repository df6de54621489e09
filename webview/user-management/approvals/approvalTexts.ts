/*
 * Gathers the wording of the approvals screens in one table. A plain string in it is a translation
 * key, while a function fills values into a text or builds the key from a tab, status or type.
 * Keys made from data may have no text, so some functions look first and fall back to an empty
 * string or to a more general question. The questions that carry an amount or a name are shown as
 * markup, so their values pass through htmlParameters. dayOf and templateChange turn fields of an
 * approval into words and give an empty string where there is nothing to say, which lets callers
 * filter them out.
 */
import dayjs from 'dayjs';
import type { Approval, ApprovalStatus, ApprovalType } from '@/api/approvals';
import { l10nKeyExists, translate, translateCode, translateTextTable } from '@/core/l10n';
import { htmlParameters } from '@/core/l10n/escape';
import { uiDateFormat } from '@/core/rest';
import type { ApprovalsTab } from './approvalRequests';

/**
 * Names and moments may be absent from an approval, so the functions that take them accept
 * undefined.
 */
type Text = string | undefined;

/** "ACH_TEMPLATE" becomes "achTemplate". */
const camelCase = (name: string) => name.toLowerCase().replace(/_(\w)/g, (_match, letter: string) => letter.toUpperCase());

/** The day of a moment, where the user is. */
export const dayOf = (moment: Text, format = uiDateFormat): string => (moment ? dayjs(moment).format(format) : '');

/**
 * The parts of what a screen reader hears at an item's checkbox. Each part is required, so a
 * caller passes an empty string for one that does not apply, such as the amount of a stop payment
 * without one.
 */
export interface SelectLabel {
  name: string;
  subText: string;
  date: string;
  amount: string;
  /**
   * The fixed words that introduce the time left; approvalDueDate carries the time itself.
   */
  approvalDue: string;
  approvalDueDate: string;
}

/**
 * The functions look up their text at each call. The approve and reject labels below call
 * translate while this module is being evaluated, because their second argument is itself a
 * translated text.
 */
export const approvalsL10n = translateTextTable({
  // The tab's value becomes the end of the key unchanged, so a new tab needs a heading under
  // exactly that value.
  heading: (tab: ApprovalsTab) => translate(`approvals.heading.${tab}`),
  title: {
    pending: 'approvals.title.pending',
    pastApproval: 'approvals.title.pastApproval',
    approved: 'approvals.title.approved',
    rejected: 'approvals.title.rejected',
    other: 'approvals.title.other',
    expired: 'approvals.title.expired',
  },
  approvalsWidget: { text: (count: number) => translate('approvals.widget.text', { count }) },
  selectAll: 'approvals.select-all',
  approveAll: 'approvals.approve-all',
  rejectAll: 'approvals.reject-all',
  emptyResult: (status: ApprovalStatus) => translate('approvals.empty-result', { status: status.toLowerCase() }),
  lostAnswer: 'approvals.lost-answer',
  hasChanged: 'approvals.has-changed',
  summary: {
    multipleDates: 'approvals.item.multiple-dates',
    submitted: (name: Text, date: string) => translate('approvals.item.submitted', { name, date }),
    approvalDue: 'approvals.item.approval-due',
    // A status without a text of its own gives an empty string, so the key itself never shows up
    // in the line.
    statusText: (status: ApprovalStatus, name: Text, date: string) => {
      // APPROVED leads to approvals.item.status.approved.
      const key = `approvals.item.status.${status.toLowerCase()}`;
      return l10nKeyExists(key) ? translate(key, { name, date }) : '';
    },
    expandLabel: 'approvals.item.expand.btn.label',
    selectLabel: (parts: SelectLabel) => translate('approvals.item.select-label', { ...parts }),
    // The key is in camel case here: ACH_TEMPLATE leads to approvals.item.achTemplate.label.
    nameSuffixLabel: (type: ApprovalType) => translateCode(`approvals.item.${camelCase(type)}.label`, type),
  },
  actions: {
    viewMore: 'approvals.actions.view-more',
    approve: 'approvals.actions.approve',
    reject: 'approvals.actions.reject',
    cancel: 'approvals.actions.cancel',
  },
  confirmAll: {
    approveTitle: 'approvals.approve-all.title',
    approveText: (amount: string) => translate('approvals.approve-all.text', htmlParameters({ amount })),
    approveDefaultText: 'approvals.approve-all.default.text',
    approveSuccess: 'approvals.approve-all.success',
    rejectTitle: 'approvals.reject-all.title',
    rejectText: 'approvals.reject-all.text',
    reasonRequired: 'approvals.confirm.reject-all.reason.required',
    rejectSuccess: 'approvals.reject-all.success',
    someFailed: 'approvals.confirm-all.some-failed',
    // A bank may have written only one answer for both questions.
    approve: translate('approvals.confirm-all.action.approve', translate('approvals.confirm-all.action.confirm')),
    reject: translate('approvals.confirm-all.action.reject', translate('approvals.confirm-all.action.confirm')),
    cancel: 'approvals.confirm-all.action.cancel',
  },
  confirm: {
    approveTitle: 'approvals.confirm.approve.title',
    /** Drawn as HTML: the name was typed by another user. */
    approveText: (type: string, amount: string, name: string, date: string) => {
      // The type is the approval's linkType, lower-cased with its underscores kept: TRANSFER leads
      // to approvals.confirm.approve.transfer.text. Stop payments have approveStopPayment instead.
      const key = `approvals.confirm.approve.${type.toLowerCase()}.text`;
      // A type without its own question is asked about as a worksheet, so the user still reads a
      // full sentence.
      const known = l10nKeyExists(key) ? key : 'approvals.confirm.approve.worksheet.text';
      return translate(known, htmlParameters({ type, amount, name, date }));
    },
    // Goes into the same markup field as approveText, so the name needs the same treatment.
    approveWithoutAmount: (name: string) => translate('approvals.confirm.approve.without-amount', htmlParameters({ name })),
    approveStopPayment: 'approvals.confirm.approve.stopPayment.text',
    approveSuccess: 'approvals.confirm.approve.success',
    rejectTitle: 'approvals.confirm.reject.title',
    rejectText: 'approvals.confirm.reject.text',
    reasonRequired: 'approvals.confirm.reject.reason.required',
    rejectSuccess: 'approvals.confirm.reject.success',
    approve: translate('approvals.confirm.action.approve', translate('approvals.confirm.action.confirm')),
    reject: translate('approvals.confirm.action.reject', translate('approvals.confirm.action.confirm')),
    cancel: 'approvals.confirm.action.cancel',
  },
  cancelConfirmModal: {
    title: 'approvals.cancelConfirm.modal.title',
    text: 'approvals.cancelConfirm.modal.text',
    confirm: 'approvals.cancelConfirm.modal.yesBtn',
    cancel: 'approvals.cancelConfirm.modal.noBtn',
    success: 'approvals.cancelConfirm.success',
  },
  details: {
    from: (name: string) => translate('approvals.details.from', { name }),
    oneTime: 'approvals.details.one-time',
    recurring: 'approvals.details.recurring',
    stopPayment: {
      checkNumber: 'approvals.details.stopPayment.checkNumber',
      checkNumberFrom: 'approvals.details.stopPayment.checkNumberFrom',
      checkNumberTo: 'approvals.details.stopPayment.checkNumberTo',
      payee: 'approvals.details.stopPayment.payee',
      reason: 'approvals.details.stopPayment.reason',
    },
    noAccess: 'approvals.details.noAccess',
    noDetails: 'approvals.details.noDetails',
    achTemplatePending: 'approvals.details.achTemplate.pending.label',
    // DELETE leads to approvals.details.achTemplate.delete.pending. There is no fallback, so a new
    // kind of change needs a text here before it can be shown.
    achTemplatePendingState: (change: string) => translate(`approvals.details.achTemplate.${change.toLowerCase()}.pending`),
  },
});

/** What is to happen to a template, such as “Template to be deleted”; nothing for all else. */
export const templateChange = ({ approvalType, changeType }: Approval): string =>
  approvalType === 'ACH_TEMPLATE' && changeType ? approvalsL10n.details.achTemplatePendingState(changeType) : '';
