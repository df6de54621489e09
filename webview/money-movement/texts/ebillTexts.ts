/*
 * Supplies the wording for e-bills wherever they are shown: panel, filing, payee tabs, tools,
 * history, search and detail. Fixed texts come from tables, and functions fill in dates, names and
 * amounts that the caller has already turned into strings. Codes from the API become part of a key
 * and are also passed on raw to translateCode. Some keys serve two objects, so a changed text can
 * show in more than one place.
 */
import type { EBillFileReason, EBillStatus } from '@/api/money-movement-values';
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { dashed } from './recipientNames';

/**
 * The filing texts have keys under "transfers.ebills.file", while the button that belongs to them
 * reads "ebills.actions.file".
 */
export const ebillPanelL10n = {
  ...translateTextTable({
    dueDateLabel: 'ebills.due.date',
    pastDueDateLabel: 'ebills.due.past-date',
    lastPaymentDateLabel: 'ebills.last-payment.date',
  }),
  actions: {
    ...translateTextTable({ file: 'ebills.actions.file', pay: 'ebills.actions.pay', viewEbill: 'ebills.actions.view-ebill', cancelEbills: 'ebills.actions.cancel-ebills' }),
    /** For those who only hear the buttons of several payees. */
    fileLabel: (destinationName: string, date: string) =>
      translate('ebills.actions.file.descriptive', { destinationName, date }),
    // Takes the same two values as fileLabel. Both are strings, so a swap of name and date
    // compiles.
    cancelEbillsLabel: (destinationName: string, date: string) =>
      translate('ebills.actions.cancel-ebills.descriptive', { destinationName, date }),
  },
  cancel: translateTextTable({
    title: 'ebills.active.confirm.title',
    text: 'ebills.active.confirm.text',
    confirmBtn: 'ebills.active.confirm.ok',
    cancelBtn: 'ebills.active.confirm.cancel',
    success: 'ebills.active.confirm.success.title',
    successText: 'ebills.active.confirm.success.text',
    error: 'ebills.active.confirm.error.title',
  }),
  unpaidEbillsWidget: {
    // The number comes as a string and one key serves them all, so the wording has to fit one bill
    // as well as several.
    title: (numOfEbills: string) => translate('ebills.unpaid.widget.title', { numOfEbills }),
    // The amount goes in as given: currency sign and decimals have to be there already.
    ebillsTotal: (amount: string) => translate('ebills.unpaid.widget.ebillsTotal', { amount }),
  },
  file: {
    ...translateTextTable({
      title: 'transfers.ebills.file.title',
      reasonLabel: 'transfers.ebills.file.reason',
      reasonPlaceholder: 'transfers.ebills.file.reason.placeholder',
      noteLabel: 'transfers.ebills.file.note',
      reasonRequired: 'transfers.ebills.file.reason.required',
      success: 'transfers.ebills.file.success',
      submitBtn: 'transfers.ebills.file.btn.save',
      cancelBtn: 'transfers.ebills.file.btn.cancel',
      /** Where to look whether a bill was filed: "your e-bills". */
      place: 'transfers.ebills.file.place',
    }),
    // The reason is used twice, dashed to build the key and unchanged as the code itself.
    reason: (reason: EBillFileReason) => translateCode(`transfers.ebills.file.reasons.${dashed(reason)}`, reason),
  },
};

/**
 * delivery.speed and delivery.method label the rows, while the functions speed and method give
 * their values. The keys of the values start with those of the labels.
 */
export const recipientTabsL10n = {
  ...translateTextTable({
    upcomingPayments: 'recipients.tabs.upcoming',
    pastPayments: 'recipients.tabs.past',
    details: 'recipients.tabs.details',
    ebill: 'recipients.tabs.ebill',
    noPayments: 'recipients.tabs.no-payments',
    failed: 'recipients.tabs.failed',
    billFailed: 'recipients.tabs.bill-failed',
    payAmount: 'recipients.tabs.pay-amount',
    delivery: { speed: 'recipients.delivery.speed', method: 'recipients.delivery.method' },
  }),
  // Only exactly 1 takes the singular: 1 reads "recipients.delivery.speed.one", while 0 and 2 read
  // "recipients.delivery.speed.other".
  speed: (days: number) => translate(`recipients.delivery.speed.${days === 1 ? 'one' : 'other'}`, { days }),
  method: (method: string) => translateCode(`recipients.delivery.method.${dashed(method)}`, method),
};

/** What a payee's page offers and tells about its e-bills. */
export const ebillToolsL10n = {
  ...translateTextTable({
    activate: 'ebills.activation.tile',
    stopPaper: 'ebills.paper.tile',
    sampleBill: 'ebills.paper.trial.sample-bill',
    paperTerms: 'ebills.paper.trial.terms',
  }),
  // The key "ebills.paper.trial" is a sentence with a date and also the beginning of the keys for
  // the sample bill and the terms above.
  trial: (date: string) => translate('ebills.paper.trial', { date }),
};

export const ebillHistoryL10n = translateTextTable({
  title: 'ebills.title',
  noResultsTitle: 'ebills.history.no-results.title',
  empty: 'ebills.history.empty',
});

/**
 * The field in searchTypeDisplayText goes into the key unchanged, so each field that can be
 * searched needs a text under exactly its own name.
 */
export const ebillSearchL10n = {
  ...translateTextTable({
    searchPlaceholder: 'ebills.search.placeholder',
    filterBtn: 'ebills.search.btn-filter',
    datesTitle: 'ebills.search.dates',
    startDate: 'ebills.search.start-date',
    endDate: 'ebills.search.end-date',
    invalidDate: 'ebills.search.date.invalid',
  }),
  /** The name of a field, as in "in the payee". */
  searchTypeDisplayText: (field: string) => translate(`ebills.search.type.${field}`),
};

/**
 * dueDate reads the same key as dueDateLabel of the panel, so both change together.
 */
export const ebillDetailL10n = {
  ...translateTextTable({
    title: 'ebills.detail.title',
    back: 'ebills.detail.back',
    notFound: 'ebills.detail.not-found',
    biller: 'ebills.detail.biller',
    status: 'ebills.detail.status',
    dueDate: 'ebills.due.date',
    amountDue: 'ebills.due.amount',
    paidAmount: 'ebills.paid.amount',
    minimumDue: 'ebills.received.details.min-due',
    balance: 'ebills.received.details.balance',
    filedReason: 'ebills.received.details.filed-reason',
    filedNote: 'ebills.received.details.filed-note',
    billerPage: 'ebills.received.details.link.info',
  }),
  // Without a status the result is an empty string, and no text is looked up. Otherwise only the
  // case is changed, not the separators: a status written A_B would be looked up as "a_b", unlike
  // the reasons and methods above, which go through dashed.
  statusName: (status?: EBillStatus) => (status ? translateCode(`ebills.status.${status.toLowerCase()}`, status) : ''),
  fromAccount: (accountName: string) => translate('ebills.paid.from.account', { accountName }),
};
