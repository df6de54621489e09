/*
 * Holds the texts of the stop payment forms and of their history, as tables that map names to
 * translation keys. Plain strings are keys, while entries made with text are functions that take
 * their parameters when a message is shown. stopPaymentReasons builds the options of the reason
 * field from the table: the label for no reason comes first, then the comma-separated list,
 * trimmed and without empty parts. The form starts with the first of these, so their order decides
 * the default.
 */
import { translate, translateCode, translateTextTable } from '@/core/l10n';

/** The text of the key, with the parameters of the moment. */
const text = (key: string) => (parameters: Record<string, unknown>) => translate(key, parameters);

/**
 * A list text of 'Lost, Stolen,,Other' gives the reasons Lost, Stolen and Other. A comma therefore
 * cannot be part of a reason. The two button texts call translate themselves, the shared one
 * first, since its result is the second argument of the outer call. The success and error texts
 * receive what the forms' describe functions pick, joined with the outcome, so those property
 * names are the parameters a translation can use.
 */
export const stopPaymentL10n = translateTextTable({
  title: text('stop-payment.title'),
  /** Where the customer can see what was ordered. */
  place: 'stop-payment.place',
  tabs: { single: 'stop-payment.tabs.single', range: 'stop-payment.tabs.range', history: 'stop-payment.tabs.history' },
  amountLabel: 'stop-payment.amount',
  checkLabel: 'stop-payment.check',
  payeeLabel: 'stop-payment.payee',
  reasonLabel: 'stop-payment.reason',
  checkStartLabel: 'stop-payment.check.first',
  checkEndLabel: 'stop-payment.check.last',
  reasons: { noneLabel: 'stop-payment.reasons.none', list: 'stop-payment.reasons.list' },
  validation: {
    amountRequired: 'stop-payment.amount.required',
    amountMin: 'stop-payment.amount.min',
    amountMax: 'stop-payment.amount.max',
    checkNumberRequired: 'stop-payment.check.required',
    checkNumberRange: 'stop-payment.check.too-long',
    payeeRequired: 'stop-payment.payee.required',
    checkNumberFromRequired: 'stop-payment.check.first.required',
    checkNumberToRequired: 'stop-payment.check.last.required',
    invalidCheckRange: 'stop-payment.check.order',
  },
  // A bank may have written only the answers that several questions share.
  orderBtn: translate('stop-payment.order', translate('accounts.btn.confirm')),
  backBtn: translate('stop-payment.back', translate('accounts.btn.cancel')),
  confirmation: { title: 'stop-payment.confirm.title', text: 'stop-payment.confirm.text' },
  notifications: {
    title: 'stop-payment.done.title',
    refusedTitle: 'stop-payment.refused.title',
    singleSuccessText: text('stop-payment.single.success'),
    singleErrorText: text('stop-payment.single.error'),
    rangeSuccessText: text('stop-payment.range.success'),
    rangeErrorText: text('stop-payment.range.error'),
    /** For a refusal without words. */
    defaultErrorStatusText: 'alert.error.default',
    noAnswer: 'stop-payment.no-answer',
  },
});

/**
 * Texts for the list of earlier orders and for cancelling one. The low and high labels belong to
 * orders for a range, the plain check and amount labels to those for a single check.
 */
export const stopPaymentHistoryL10n = translateTextTable({
  originationDate: 'stop-payment.history.ordered',
  check: 'stop-payment.history.check',
  amount: 'stop-payment.history.amount',
  payee: 'stop-payment.history.payee',
  reason: 'stop-payment.history.reason',
  status: 'stop-payment.history.status',
  // The bank's status becomes the end of a key: 'In Process' looks up
  // stop-payment.history.status.in-process. The status as written goes along as second argument.
  statusName: (status = '') => translateCode(`stop-payment.history.status.${status.toLowerCase().replaceAll(' ', '-')}`, status),
  expirationDate: 'stop-payment.history.ends',
  amountLow: 'stop-payment.history.amount.from',
  amountHigh: 'stop-payment.history.amount.to',
  checkLow: 'stop-payment.history.check.from',
  checkHigh: 'stop-payment.history.check.to',
  errorText: 'stop-payment.history.failed',
  empty: 'stop-payment.history.empty',
  cancel: {
    button: 'stop-payment.cancel',
    title: 'stop-payment.cancel.title',
    text: 'stop-payment.cancel.text',
    confirmBtn: 'stop-payment.cancel.confirm',
    cancelBtn: 'stop-payment.cancel.keep',
    success: text('stop-payment.cancel.success'),
    failure: text('stop-payment.cancel.failure'),
    noAnswer: 'stop-payment.cancel.no-answer',
  },
});

/** The bank writes all reasons into one text. */
export const stopPaymentReasons = (): string[] =>
  [stopPaymentL10n.reasons.noneLabel, ...stopPaymentL10n.reasons.list.split(',')]
    .map((reason) => reason.trim())
    .filter(Boolean);
