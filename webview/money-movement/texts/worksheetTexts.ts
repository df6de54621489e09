/*
 * Supplies the texts of a batch of payments: its details page, its cancellation and the summary of
 * its lines. Most are fixed tables, and the functions beside them insert amounts and names. In the
 * summary, notPaid joins its text and the bank's reason with a colon, and drops an empty reason
 * first so that no colon is left hanging. The recipient line is markup, so its values pass through
 * htmlParameters before they are inserted. The two direct members of the summary that are bare
 * keys are translated by whoever renders them.
 */
import { translate, translateTextTable } from '@/core/l10n';
import { htmlParameters } from '@/core/l10n/escape';

/**
 * The field names double as placeholder names, since a line is spread whole into the message's
 * parameters. Renaming a field means changing the message too, and a field added here is passed
 * along as well.
 */
interface PaymentLine {
  /**
   * Display text, like the date: nothing formats it on its way into the message.
   */
  amount: string;
  recipient: string;
  /** The account that pays. */
  source: string;
  date: string;
}

/** Batches of payments. */
export const worksheetL10n = {
  worksheet: {
    details: {
      ...translateTextTable({
        title: 'pay-multiple.worksheet.details.title',
        editBtn: 'pay-multiple.worksheet.details.editBtn',
        paymentTools: 'pay-multiple.worksheet.details.paymentTools',
        downloadTransactions: 'pay-multiple.worksheet.details.downloadTransactions',
        viewDisclosure: 'pay-multiple.worksheet.details.viewDisclosure',
        ccdTitle: 'pay-multiple.worksheet.details.ccd.title',
        billPayTitle: 'pay-multiple.worksheet.details.billPay.title',
        dd: {
          title: 'pay-multiple.worksheet.details.dd.title',
          paymentDetails: 'pay-multiple.worksheet.details.dd.paymentDetails',
          paymentInfo: 'pay-multiple.worksheet.details.dd.paymentInfo',
          payeeInfo: 'pay-multiple.worksheet.details.dd.payeeInfo',
          amount: 'pay-multiple.worksheet.details.dd.amount',
          date: 'pay-multiple.worksheet.details.dd.date',
          account: 'pay-multiple.worksheet.details.dd.account',
          recipients: 'pay-multiple.worksheet.details.dd.recipients',
          description: 'pay-multiple.worksheet.details.dd.description',
          template: 'pay-multiple.worksheet.details.dd.template',
        },
      }),
      totalAmount: (totalAmount: string) => translate('pay-multiple.worksheet.details.totalAmount', { totalAmount }),
      // One key serves every count, so 1 and 5 get the same wording, unlike the total of the
      // transfer list, which has a separate form for one.
      numberOfPayments: (numberOfPayments: number) =>
        translate('pay-multiple.worksheet.details.numberOfPayments', { numberOfPayments }),
      ccdTemplate: (name: string) => translate('pay-multiple.worksheet.details.ccd.template', { name }),
      expeditedFee: (fee: string) => translate('pay-multiple.worksheet.details.expeditedFee', { fee }),
      debitDate: (date: string) => translate('pay-multiple.worksheet.details.debitDate', { date }),
      // A string, not a count: it is shown as it is and never calculated with.
      number: (number: string) => translate('pay-multiple.worksheet.details.number', { number }),
    },
    cancel: translateTextTable({
      btn: 'pay-multiple.worksheet.cancel.btn',
      title: 'pay-multiple.worksheet.cancel.title',
      text: 'pay-multiple.worksheet.cancel.text',
      confirmBtn: 'pay-multiple.worksheet.cancel.confirmBtn',
      cancelBtn: 'pay-multiple.worksheet.cancel.cancelBtn',
      success: 'pay-multiple.worksheet.cancel.success',
      error: 'pay-multiple.worksheet.cancel.error',
      lostAnswer: 'pay-multiple.worksheet.cancel.lostAnswer',
    }),
  },
  summary: {
    /** With the bank's reason, where it gives one. */
    notPaid: (reason = '') => [translate('pay-multiple.worksheet.recipient.notPaid'), reason].filter(Boolean).join(': '),
    ...translateTextTable({
      memo: 'pay-multiple.summary.memo',
      duplicatedPayment: 'pay-multiple.summary.duplicatedPayment',
    }),
    /** Markup. */
    recipient: (line: PaymentLine) => translate('pay-multiple.summary.recipient', htmlParameters({ ...line })),
    recipientSplitPrimary: (primaryAmount: string) =>
      translate('pay-multiple.summary.recipientSplitPrimary', { primaryAmount }),
    // The placeholder is called secondarySplitAmount, not secondaryAmount as the primary text
    // would suggest.
    recipientSplitSecondary: (secondarySplitAmount: string) =>
      translate('pay-multiple.summary.recipientSplitSecondary', { secondarySplitAmount }),
    /** Keys, since these are Markdown. */
    ddRecipientSummary: 'pay-multiple.summary.ddRecipientSummary',
    ddRecipientEmployeeIdSummary: 'pay-multiple.summary.ddRecipientEmployeeIdSummary',
  },
};
