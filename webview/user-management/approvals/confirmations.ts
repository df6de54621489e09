/*
 * Prepares the dialogs that ask before approving or rejecting: finished texts, and a callback that
 * sends the decision. Whether one approval or a list was passed picks the wording, so a list of
 * one reads like a list. Nothing is sent until the callback runs. It then follows the own link of
 * a single stop payment, or sends the ids together and turns the refusals into readable lines.
 */
import dayjs from 'dayjs';
import type { Approval, ApprovalFailure } from '@/api/approvals';
import { getState } from '@/core/global';
import { followLink } from '@/core/rest';
import { getBankToday } from '@/core/session';
import type { CalendarDate } from '@/core/store/startupSlices';
import { formatDisplayDate, formatCurrency, parseMoneyMovementDate, sumAmounts } from '@/ui-kit/format';
import { approveApprovals, isStopPayment, isStopPaymentOrAchTemplate, rejectApprovals } from './approvalRequests';
import { approvalsL10n, templateChange } from './approvalTexts';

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
  /**
   * Resolves to nothing when a stop payment's own link was followed, and rejects when the request
   * itself fails.
   */
  onConfirm(): Decision;
}

export interface RejectConfirmation extends ConfirmationTexts {
  reasonLabelText: string;
  reasonRequiredText: string;
  onRejectConfirm(reason: string): Decision;
}

/**
 * Array.isArray by itself does not rule out a readonly array in its false branch, so this guard
 * states the type for both branches.
 */
const isList = (chosen: Approval | readonly Approval[]): chosen is readonly Approval[] => Array.isArray(chosen);

/**
 * Failures carry an id and a message, so the name is looked up among the approvals that were sent.
 * Without failures the result is undefined.
 */
const nameFailures = (approvals: readonly Approval[], failures: ApprovalFailure[] | void) =>
  failures?.map(({ id, errorMessage }) => {
    const name = approvals.find((approval) => approval.id === id)?.name;
    return name ? `${name}: ${errorMessage}` : errorMessage;
  });

/** Today or, while the bank is closed, the next day on which it sends payments. */
function nextBusinessDay(): dayjs.Dayjs {
  // Other calendar entries do not close the bank. While no calendar is loaded, weekends alone
  // count as closed.
  const closed = ((getState().calendarDates ?? []) as CalendarDate[]).filter(({ type }) => type === 'CLOSURE' || type === 'BOTH');
  // Sunday is 0 and Saturday is 6, and both leave 0 when divided by 6; Monday to Friday leave 1 to
  // 5.
  const isClosed = (day: dayjs.Dayjs) => day.day() % 6 === 0 || closed.some(({ date }) => day.isSame(parseMoneyMovementDate(date), 'day'));
  let day = dayjs(getBankToday());
  // An open today is returned as it is. From a Saturday before a closed Monday, this steps over
  // Sunday and Monday to Tuesday.
  while (isClosed(day)) day = day.add(1, 'day');
  return day;
}

/** A payment whose day is over goes out as soon as it is approved. */
const dayOfSending = ({ effectiveDate }: Approval) =>
  effectiveDate && effectiveDate < getBankToday() ? nextBusinessDay() : effectiveDate;

function askAboutOne(approval: Approval): string {
  const { linkType, amount, name } = approval;
  if (isStopPayment(approval)) return approvalsL10n.confirm.approveStopPayment;
  // A missing or zero amount ends up here. A template reads as its change and name, joined by a
  // colon; where there is no change, the name stands alone.
  if (!amount) return approvalsL10n.confirm.approveWithoutAmount([templateChange(approval), name].filter(Boolean).join(': '));
  // A day before the bank's today is replaced by the next business day, while today and later days
  // stay. Without a day to show, the text speaks of multiple dates.
  const date = formatDisplayDate(dayOfSending(approval)) || approvalsL10n.summary.multipleDates;
  return approvalsL10n.confirm.approveText(linkType, formatCurrency(amount), name, date);
}

function askAboutAll(approvals: readonly Approval[]): string {
  // A sum that leaves one out would be believed.
  if (approvals.some((approval) => !approval.amount || isStopPaymentOrAchTemplate(approval))) return approvalsL10n.confirmAll.approveDefaultText;
  // Each item has an amount by now, so the sum covers the whole list.
  return approvalsL10n.confirmAll.approveText(formatCurrency(sumAmounts(approvals.map(({ amount }) => amount))));
}

/** What is asked before approving, and what is then sent. A list of one is still a list. */
export function buildApproveConfirmation(chosen: Approval | readonly Approval[]): ApproveConfirmation {
  const approvals = isList(chosen) ? chosen : [chosen];
  const texts = isList(chosen) ? approvalsL10n.confirmAll : approvalsL10n.confirm;
  // Within a list, a stop payment is sent by its id like the others; so is a single one that has
  // no link.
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

/**
 * Mirrors buildApproveConfirmation, but the text is the label of a field for the reason, which the
 * callback receives.
 */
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
      // The reason travels on both ways, with the link and with the ids.
      if (ownLink) await followLink(ownLink, { reason });
      else return nameFailures(approvals, await rejectApprovals(approvals.map(({ id }) => id), reason));
    },
  };
}
