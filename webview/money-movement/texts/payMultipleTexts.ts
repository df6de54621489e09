/*
 * Supplies the wording for paying many payees at once, from the worksheet and its summary to the
 * review and the outcome. Fixed texts come from tables, and functions fill in counts, totals and
 * names. Small helpers above the object choose between singular and plural and word the bill that
 * is due. Apart from that bill, whose amount and date are formatted here, money and dates arrive
 * as finished strings.
 */
import type { EBill } from '@/api/money-movement';
import { translate, translateTextTable } from '@/core/l10n';
import { formatCurrency, formatDisplayDate } from '@/ui-kit/format';

/**
 * Takes the whole bill and formats both values itself, so callers pass raw data here, not strings
 * made for display.
 */
const ebillDue = ({ amountDue, dueDate }: EBill): string =>
  translate('pay-multiple.worksheet.recipient.ebill.due', {
    amount: formatCurrency(amountDue),
    date: formatDisplayDate(dueDate),
  });

/**
 * Appends ".one" for exactly 1 and ".other" for the rest, 0 included. A key used with it therefore
 * needs both texts, and the key without an ending is not read.
 */
const counted = (key: string, count: number) => translate(`${key}.${count === 1 ? 'one' : 'other'}`, { count });

/** The page on which many payees are paid at once. */
export const payMultipleL10n = {
  ...translateTextTable({
    heading: 'pay-multiple.heading',
    loadError: 'pay-multiple.loadError',
    loading: 'pay-multiple.loading',
    nextBtn: 'pay-multiple.mobile.nextBtn',
    notFound: { title: 'pay-multiple.notFound.title', text: 'pay-multiple.notFound.text' },
    noRecipients: { title: 'pay-multiple.noRecipients.title', text: 'pay-multiple.noRecipients.text' },
    prompt: { title: 'pay-multiple.prompt.title', text: 'pay-multiple.prompt.text' },
  }),
  group: {
    // The count is filled in without a choice of singular or plural, so this text and the next
    // have to read well with 1 as with 5.
    paid: (count: number) => translate('pay-multiple.group.paid', { count }),
    unpaid: (count: number) => translate('pay-multiple.group.unpaid', { count }),
  },
  global: translateTextTable({
    toggleBtn: 'pay-multiple.global.toggleBtn',
    applyToAll: 'pay-multiple.global.applyToAll',
    hint: 'pay-multiple.global.buttonHintText',
    dateLabel: 'pay-multiple.global.dateLabel',
    confirmTitle: 'pay-multiple.confirmation.global.title',
    both: 'pay-multiple.confirmation.global.both',
    account: 'pay-multiple.confirmation.global.account',
    date: 'pay-multiple.confirmation.global.date',
    confirmBtn: 'pay-multiple.confirmation.global.confirmBtn',
    cancelBtn: 'pay-multiple.confirmation.global.cancelBtn',
  }),
  recipient: {
    ...translateTextTable({
      sourceLabel: 'pay-multiple.worksheet.recipient.sourceLabel',
      sourcePlaceholder: 'pay-multiple.worksheet.common.source.placeholder',
      dateLabel: 'pay-multiple.worksheet.recipient.dateLabel',
      amountLabel: 'pay-multiple.worksheet.recipient.amountLabel',
      memoLabel: 'pay-multiple.worksheet.recipient.memo.label',
      addMemoBtn: 'pay-multiple.worksheet.recipient.memo.addBtn',
      sendByDateLabel: 'pay-multiple.worksheet.recipient.sendByDateLabel',
    }),
    ebillDue,
  },
  summary: {
    ...translateTextTable({
      payBtn: 'pay-multiple.worksheet.actions.payBtn',
      /** Of payments that wait already. */
      reviewBtn: 'pay-multiple.worksheet.actions.reviewBtn',
      clearAllBtn: 'pay-multiple.worksheet.actions.clearAllBtn',
      clearAllTitle: 'pay-multiple.confirmation.title',
      clearAllText: 'pay-multiple.confirmation.clearAll',
      clearAllConfirmBtn: 'pay-multiple.confirmation.confirmBtn',
      clearAllCancelBtn: 'pay-multiple.confirmation.cancelBtn',
    }),
    // The same pair of texts is used inside both review totals below, so its wording has to work
    // alone and as part of a sentence.
    numOfRecipients: (count: number) => counted('pay-multiple.summary.numOfRecipients', count),
    total: (total: string) => translate('pay-multiple.summary.total', { total }),
  },
  pay: {
    ...translateTextTable({
      reviewTitle: 'pay-multiple.worksheet.pay.review.title',
      confirmBtn: 'pay-multiple.worksheet.pay.review.confirmBtn',
      changeBtn: 'pay-multiple.worksheet.pay.review.changeBtn',
      cancelBtn: 'pay-multiple.worksheet.pay.review.cancelBtn',
      paginationLabel: 'pay-multiple.worksheet.pay.review.paginationLabel',
      successTitle: 'pay-multiple.worksheet.pay.success.title',
      viewDetailsBtn: 'pay-multiple.worksheet.pay.success.viewDetailsBtn',
      goToPaymentsBtn: 'pay-multiple.worksheet.pay.success.goToPaymentsBtn',
      closeBtn: 'pay-multiple.worksheet.pay.success.closeBtn',
      errorTitle: 'pay-multiple.worksheet.pay.error.title',
      editBtn: 'pay-multiple.worksheet.pay.error.editBtn',
      linesRefused: 'pay-multiple.worksheet.pay.error.text',
      refusedBefore: {
        lookFirst: 'pay-multiple.worksheet.pay.error.lookFirst',
        upcoming: 'pay-multiple.worksheet.pay.error.upcoming',
        past: 'pay-multiple.worksheet.pay.error.past',
      },
      refusedTitle: 'pay-multiple.worksheet.pay.refused.title',
      unchangedTitle: 'pay-multiple.worksheet.pay.unchanged.title',
      unknownTitle: 'pay-multiple.worksheet.pay.unknown.title',
      accepted: 'pay-multiple.worksheet.pay.unknown.accepted',
      changeAccepted: 'pay-multiple.worksheet.pay.unknown.changeAccepted',
      place: 'pay-multiple.worksheet.pay.unknown.place',
      outdated: 'pay-multiple.worksheet.pay.outdated',
      closed: 'pay-multiple.worksheet.pay.closed',
      corrected: 'pay-multiple.worksheet.pay.corrected',
      paid: 'pay-multiple.summary.paid',
    }),
    // Made in two steps: the count first becomes a phrase, which then goes into the sentence as
    // payments. With 3 and "$60.00", the phrase is read from
    // "pay-multiple.summary.numOfRecipients.other" and set beside the total.
    reviewTotal: (count: number, total: string) =>
      translate('pay-multiple.worksheet.pay.review.total', { total, payments: counted('pay-multiple.summary.numOfRecipients', count) }),
    // For a review in which one date and one account are named for all the payments. Total, date
    // and account are all strings, so their order has to be watched: the compiler accepts them
    // swapped.
    reviewTotalGlobal: (count: number, total: string, date: string, account: string) =>
      translate('pay-multiple.worksheet.pay.review.totalGlobal', {
        total,
        date,
        account,
        payments: counted('pay-multiple.summary.numOfRecipients', count),
      }),
    // The payees come as one string, already joined by the caller. The sentence is the same for
    // one name or several, as no count is passed.
    duplicates: (payees: string) => translate('pay-multiple.worksheet.pay.review.duplicates', { payees }),
    settled: (payees: string) => translate('pay-multiple.worksheet.pay.review.settled', { payees }),
    // The key lies under "pay-multiple.summary" though the text is offered with the payment, so
    // look there for its wording.
    fee: (fee: string) => translate('pay-multiple.summary.fee', { fee }),
    // Sent and changed are separate sentences over the same total: the caller has to know whether
    // payments were made or existing ones altered.
    sent: (total: string) => translate('pay-multiple.worksheet.pay.success.confirmation', { total }),
    changed: (total: string) => translate('pay-multiple.worksheet.pay.success.changed', { total }),
    // The status is put into the sentence as it comes and is not translated here, so the caller
    // has to pass words fit to be read, not a bare code.
    unsettled: (status: string) => translate('pay-multiple.worksheet.pay.unknown.status', { status }),
  },
};
