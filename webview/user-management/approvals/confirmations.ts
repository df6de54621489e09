import type { Approval, ApprovalFailure } from '@/api/approvals';
import type { TransferMethod } from '@/api/money-movement-values';
import { followLink } from '@/core/rest';
import { getBankToday } from '@/core/session';
import { openDayFrom } from '@/money-movement/public';
import { formatDisplayDate, formatCurrency, sumAmounts } from '@/ui-kit/format';
import { approveApprovals, isStopPayment, isStopPaymentOrAchTemplate, rejectApprovals } from './approvalRequests';
import { approvalsL10n } from './approvalTexts';

/** Settles when the bank has answered, with a line for each item that it refused. */
export type Decision = Promise<readonly string[] | void>;

interface ConfirmationTexts {
  title: string;
  successText: string;
  confirmText: string;
  cancelText: string;
}

export interface ApproveConfirmation extends ConfirmationTexts {
  /** Markup. */
  text: string;
  onConfirm(): Decision;
}

export interface RejectConfirmation extends ConfirmationTexts {
  reasonLabelText: string;
  reasonRequiredText: string;
  onRejectConfirm(reason: string): Decision;
}

const isList = (chosen: Approval | readonly Approval[]): chosen is readonly Approval[] => Array.isArray(chosen);

const nameFailures = (approvals: readonly Approval[], failures: ApprovalFailure[] | void) =>
  failures?.map(({ id, errorMessage }) => {
    const name = approvals.find((approval) => approval.id === id)?.name;
    return name ? `${name}: ${errorMessage}` : errorMessage;
  });

/** A payment whose day is over goes out as soon as it is approved. */
function dayOfSending({ effectiveDate, approvalType }: Approval): string | undefined {
  const today = getBankToday();
  return effectiveDate && effectiveDate < today ? openDayFrom(today, approvalType as TransferMethod) : effectiveDate;
}

function askAboutOne(approval: Approval): string {
  const { linkType, amount, name } = approval;
  if (isStopPayment(approval)) return approvalsL10n.confirm.approveStopPayment;
  if (!amount) return approvalsL10n.confirm.approveWithoutAmount(name);
  const date = formatDisplayDate(dayOfSending(approval)) || approvalsL10n.summary.multipleDates;
  return approvalsL10n.confirm.approveText(linkType, formatCurrency(amount), name, date);
}

function askAboutAll(approvals: readonly Approval[]): string {
  if (approvals.some(isStopPaymentOrAchTemplate)) return approvalsL10n.confirmAll.approveDefaultText;
  return approvalsL10n.confirmAll.approveText(formatCurrency(sumAmounts(approvals.map(({ amount }) => amount))));
}

/** What is asked before approving, and what is then sent. A list of one is still a list. */
export function buildApproveConfirmation(chosen: Approval | readonly Approval[]): ApproveConfirmation {
  const approvals = isList(chosen) ? chosen : [chosen];
  const texts = isList(chosen) ? approvalsL10n.confirmAll : approvalsL10n.confirm;
  const ownLink = !isList(chosen) && isStopPayment(chosen) ? chosen.links?.approve : undefined;
  return {
    title: texts.approveTitle,
    text: isList(chosen) ? askAboutAll(chosen) : askAboutOne(chosen),
    successText: texts.approveSuccess,
    confirmText: texts.approve,
    cancelText: texts.cancel,
    onConfirm: async () => {
      if (ownLink) await followLink(ownLink);
      else return nameFailures(approvals, await approveApprovals(approvals.map(({ id }) => id)));
    },
  };
}

export function buildRejectConfirmation(chosen: Approval | readonly Approval[]): RejectConfirmation {
  const approvals = isList(chosen) ? chosen : [chosen];
  const texts = isList(chosen) ? approvalsL10n.confirmAll : approvalsL10n.confirm;
  const ownLink = !isList(chosen) && isStopPayment(chosen) ? chosen.links?.reject : undefined;
  return {
    title: texts.rejectTitle,
    reasonLabelText: texts.rejectText,
    reasonRequiredText: texts.reasonRequired,
    successText: texts.rejectSuccess,
    confirmText: texts.reject,
    cancelText: texts.cancel,
    onRejectConfirm: async (reason) => {
      if (ownLink) await followLink(ownLink, { reason });
      else return nameFailures(approvals, await rejectApprovals(approvals.map(({ id }) => id), reason));
    },
  };
}
