/*
 * Words the page of a single transfer, the questions around canceling it and the summary of its
 * series. Functions turn the facts of a transfer into a message key plus the values to fill in;
 * they expect amounts and dates as finished strings and format none themselves. A series is worded
 * in two steps: `displayFrequency` names the frequency, and its result goes into `frequencyText`
 * as `frequencyDisplay`. The form for transfers borrows `displayFrequency`, so a change to it
 * shows there too.
 */
import { l10nKeyExists, translate, translateCode, translateTextTable } from '@/core/l10n';
import { dashed } from './recipientNames';
import { transferKind } from './transferNames';

interface CancelText {
  /** As its type is named: a wire is no payment. */
  type: string;
  /**
   * Chooses between the texts for one transfer and those for the whole series.
   */
  isSeries: boolean;
  amount: string;
  recipient: string;
  date: string;
}

/** What is asked before a transfer or its series is canceled, and what is told afterwards. */
export function cancelTransferTexts({ type, isSeries, ...facts }: CancelText) {
  // `type` and `isSeries` are taken out beforehand, so messages receive the amount, recipient and
  // date, with `kind` in place of the raw type.
  const params = { ...facts, kind: transferKind(type) };
  // All the texts below get the same values, so a message may mention any of them.
  // `text('series-title')` reads 'transfers.detail.delete.series-title'.
  const text = (key: string) => translate(`transfers.detail.delete.${key}`, params);
  return {
    title: isSeries ? text('series-title') : text('title'),
    text: isSeries ? text('series-text') : text('text'),
    confirm: text('confirm'),
    keep: text('cancel'),
    success: isSeries ? text('series-success') : text('success'),
    error: text('error'),
    lostAnswer: text('lost-answer'),
  };
}

interface SeriesText {
  amount: string;
  /** As `displayFrequency` words it. */
  frequencyDisplay: string;
  /**
   * Left out, it counts as "INDEFINITE".
   */
  endOption?: string;
  endDate?: string;
  /** How many are still to come. */
  occurrences?: number;
}

/**
 * The raw frequency goes along with the key: "EVERY_TWO_WEEKS" is sent with
 * 'transfers.frequency.every-two-weeks'.
 */
export const displayFrequency = (frequency: string): string => translateCode(`transfers.frequency.${dashed(frequency)}`, frequency);

/**
 * The default replaces only undefined; null would reach `dashed` and throw there.
 */
function frequencyText({ endOption = 'INDEFINITE', ...params }: SeriesText): string {
  // A single remaining transfer has its own wording. "OCCURRENCES" with 1 gives 'last-one', with 5
  // it gives 'occurrences', and "END_DATE" gives 'end-date' whatever the count.
  const ending = endOption === 'OCCURRENCES' && params.occurrences === 1 ? 'last-one' : dashed(endOption);
  // The placeholders in the second argument must match the field names of `SeriesText`, since
  // those fields are passed under their own names.
  return translate(`transfers.detail.series.${ending}`, '{{frequencyDisplay}}: {{amount}}', { ...params });
}

/**
 * The name enters the key in its own case, so a message for "deliveryMethod" must end in
 * 'deliveryMethod', not in a dashed form.
 */
function detailAttribute(name: string): string {
  const key = `transfers.detail.attribute.${name}`;
  // The bank may send facts that have no text yet: "deliveryMethod" reads "Delivery method".
  const words = name.replace(/([a-z])([A-Z])/g, '$1 $2').toLowerCase();
  // The key is looked up first, and the words made from the name serve only where it is absent. A
  // space is put only between a small and a capital letter, so "checkURL" becomes "Check url".
  return l10nKeyExists(key) ? translate(key) : words.charAt(0).toUpperCase() + words.slice(1);
}

export const transferDetailL10n = {
  ...translateTextTable({
    backBtn: 'transfers.detail.back',
    downloadBtn: 'transfers.detail.download',
    sourceLabel: 'transfers.detail.source',
    amountLabel: 'transfers.detail.amount',
    paymentDateLabel: 'transfers.detail.date',
    accountNumLabel: 'transfers.detail.account-number',
    trackingNumberLabel: 'transfers.detail.tracking-number',
    confirmationNumLabel: 'transfers.detail.confirmation-number',
    paymentFeeLabel: 'transfers.detail.fee',
    statusText: 'transfers.detail.status-text',
    scheduleSummaryLabel: 'transfers.detail.series',
    balanceThresholdLabel: 'transfers.detail.threshold',
    descriptionLabel: 'transfers.detail.description',
    descriptionPlaceholder: 'transfers.detail.description.placeholder',
    descriptionRequired: 'transfers.detail.description.required',
    descriptionValidation: 'transfers.detail.description.validation',
    principalOnlyText: 'transfers.detail.principal-only',
    escrowOnlyText: 'transfers.detail.escrow-only',
    interestOnlyText: 'transfers.detail.interest-only',
    editBtn: 'transfers.detail.edit',
    editOneBtn: 'transfers.detail.edit-one',
    editAllBtn: 'transfers.detail.edit-all',
    deleteBtn: 'transfers.detail.delete',
    deleteOneBtn: 'transfers.detail.delete-one',
    deleteAllBtn: 'transfers.detail.delete-all',
    approvalConfirmation: {
      title: 'transfers.detail.approval.title',
      confirmButtonText: 'transfers.detail.approval.confirm',
      cancelButtonText: 'transfers.detail.approval.cancel',
    },
    imageAvailable: 'transfers.detail.check-image',
    checkNotFound: 'transfers.detail.check-image.not-found',
    invalidPaymentId: 'transfers.detail.check-image.invalid-id',
    invalidPaymentRequest: 'transfers.detail.check-image.invalid-request',
    showMoreBtn: 'transfers.detail.show-more',
    showLessBtn: 'transfers.detail.show-less',
    memo: 'transfers.detail.memo',
    memo1: 'transfers.detail.memo1',
    memo2: 'transfers.detail.memo2',
    memo3: 'transfers.detail.memo3',
    memo4: 'transfers.detail.memo4',
    note: 'transfers.detail.note',
  }),
  balanceThresholdDescription: (amount: string) => translate('transfers.detail.threshold.description', { amount }),
  // The type is used unchanged, without `dashed`, and undefined counts as 'payment'. The title
  // without a type is passed along as the second argument.
  title: (type = 'payment') => translate(`transfers.detail.title.${type}`, translate('transfers.detail.title')),
  approvalText: (type: string) => translate('transfers.detail.approval.text', { kind: transferKind(type) }),
  detailAttribute,
  accountType: (type: string) => translateCode(`transfers.detail.account-type.${dashed(type)}`, type),
  displayFrequency,
  frequencyText,
};

export const splitSummaryL10n = translateTextTable({
  totalAmount: 'transfers.split.total',
  primaryAccount: 'transfers.split.primary-account',
  primaryAmount: 'transfers.split.primary-amount',
  secondaryAccount: 'transfers.split.secondary-account',
  secondaryAmount: 'transfers.split.secondary-amount',
});
