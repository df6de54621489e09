/*
 * Words the form for new and recurring transfers, its limits, memo lines and address check. Fixed
 * texts sit in tables, and functions beside them fill in dates, amounts, counts or the kind of
 * transfer. Two helpers serve several of these functions: `limitText` words the period of a limit,
 * and `inDollars` formats both ends of an allowed range. Frequencies come from `displayFrequency`,
 * so the form and the page of a transfer name them alike.
 */
import { translate, translateCode, translateTextTable } from '@/core/l10n';
import { formatCurrency } from '@/ui-kit/format';
import { displayFrequency } from './transferDetailTexts';
import { dashed } from './recipientNames';
import { transferKind } from './transferNames';

/**
 * Plain numbers, unlike the amounts in `LimitText`; they become currency only in `inDollars`.
 */
interface AmountRange {
  minimumAmount: number;
  maximumAmount: number;
}

/**
 * Keeps the field names, because the range messages refer to the values by them. Both range checks
 * go through here, so they show money in the same format.
 */
const inDollars = ({ minimumAmount, maximumAmount }: AmountRange) => ({
  minimumAmount: formatCurrency(minimumAmount),
  maximumAmount: formatCurrency(maximumAmount),
});

/**
 * The amount must arrive already formatted, since it is passed on as it is.
 */
interface LimitText {
  amount?: string;
  count?: number;
  period: string;
}

/**
 * The period is translated first and then replaces the raw code among the values. With a count of
 * 3 and "CALENDAR_MONTH", the message gets 3 and the words for
 * 'transfers.create.limits.period.calendar-month'.
 */
const limitText = (key: string, { period, ...limit }: LimitText) =>
  translate(key, { ...limit, period: translateCode(`transfers.create.limits.period.${dashed(period)}`, period) });

export const transferCreateL10n = {
  ...translateTextTable({
    escrowOnlyPlaceholder: 'transfers.create.escrow-only',
    interestOnlyPlaceholder: 'transfers.create.interest-only',
    principalOnlyPlaceholder: 'transfers.create.principal-only',
    applyTo: 'transfers.create.apply-to',
    applyToPlaceholder: 'transfers.create.apply-to.placeholder',
    noWay: 'transfers.create.no-way',
    seeScheduled: 'transfers.create.see-scheduled',
    codeWanted: 'transfers.create.code-wanted',
    changed: 'transfers.create.changed',
    billClosed: 'transfers.create.bill-closed',
  }),
  missedDay: (date: string) => translate('transfers.create.missed-day', { date }),
  movedDate: (date: string) => translate('transfers.create.moved-date', { date }),
  // The order matters: `from` is the date before the change and `to` the one after it, and both
  // are strings, so the compiler does not notice a swap.
  movedByChange: (from: string, to: string) => translate('transfers.create.moved-by-change', { from, to }),
  /** For who has gone elsewhere meanwhile. */
  refused: (type: string) => translate('transfers.create.refused', { kind: transferKind(type) }),
  // `place` is inserted as given, so it has to be wording for the customer and not a code.
  saved: (type: string, place: string) => translate('transfers.create.saved', { kind: transferKind(type), place }),
  // Both values are strings to be shown unchanged; the amount comes first, and a swap with the
  // date would go unnoticed by the compiler.
  minimumPaymentDuePlaceholder: (minimumDueAmount: string, dueDate: string) =>
    translate('transfers.create.minimum-due', { minimumDueAmount, dueDate }),
  limits: {
    ...translateTextTable({
      daily: 'transfers.create.limits.daily',
      monthly: 'transfers.create.limits.monthly',
      nextDay: 'transfers.create.limits.next-day',
      perTransfer: 'transfers.create.limits.per-transfer',
      remainingToday: 'transfers.create.limits.remaining-today',
      remainingTodayNote: 'transfers.create.limits.remaining-today.note',
      sameDay: 'transfers.create.limits.same-day',
      standard: 'transfers.create.limits.standard',
      transferNow: 'transfers.create.limits.transfer-now',
      viewLimitsLink: 'transfers.create.limits.view',
    }),
    // This and the next two differ only in their message. Since `amount` and `count` are optional
    // in `LimitText`, the compiler does not check that the value a message mentions is there.
    amount: (limit: LimitText) => limitText('transfers.create.limits.amount', limit),
    combined: (limit: LimitText) => limitText('transfers.create.limits.combined', limit),
    count: (limit: LimitText) => limitText('transfers.create.limits.count', limit),
    title: (date: string) => translate('transfers.create.limits.title', { date }),
  },
  validation: {
    ...translateTextTable({
      amountRequired: 'transfers.create.validate.amount',
      sourceRequired: 'transfers.create.validate.source',
      destinationRequired: 'transfers.create.validate.destination',
      splitAmountMax: 'transfers.create.validate.split-amount',
      splitPercentRange: 'transfers.create.validate.split-percent',
    }),
    amountRange: (range: AmountRange) => translate('transfers.create.validate.amount-range', inDollars(range)),
  },
};

export const recurringTransferL10n = {
  ...translateTextTable({
    alertRecurringScheduled: 'transfers.recurring.alert.scheduled',
    alertRecurringSent: 'transfers.recurring.alert.sent',
    alertRecurringFinal: 'transfers.recurring.alert.final',
    frequencyLabel: 'transfers.recurring.frequency',
    endLabel: 'transfers.recurring.end',
    endDateLabel: 'transfers.recurring.end-date',
    occurrencesLabel: 'transfers.recurring.occurrences',
    firstPaymentLabel: 'transfers.recurring.first-amount',
    lastPaymentLabel: 'transfers.recurring.last-amount',
    thresholdLabel: 'transfers.recurring.threshold',
    thresholdText: 'transfers.recurring.threshold.text',
  }),
  frequencyOptions: displayFrequency,
  // "END_DATE" gives 'transfers.recurring.end.end-date', a different message from the field label
  // 'transfers.recurring.end-date' above.
  endOptions: (end: string) => translateCode(`transfers.recurring.end.${dashed(end)}`, end),
  disclosures: {
    ...translateTextTable({
      ach: 'transfers.disclosure.ach',
      achRecurring: 'transfers.disclosure.ach.recurring',
      billPay: 'transfers.disclosure.bill-pay',
      billPayRecurring: 'transfers.disclosure.bill-pay.recurring',
      internal: 'transfers.disclosure.internal',
      internalRecurring: 'transfers.disclosure.internal.recurring',
      fedwire: 'transfers.disclosure.fedwire',
      fedwireRecurring: 'transfers.disclosure.fedwire.recurring',
      transferNow: 'transfers.disclosure.transfer-now',
      transferNowRecurring: 'transfers.disclosure.transfer-now.recurring',
    }),
    // Takes the time as finished text, so the caller settles its format and time zone.
    cutoff: (time: string) => translate('transfers.disclosure.cutoff', { time }),
  },
  validation: {
    ...translateTextTable({
      scheduleDateRequired: 'transfers.recurring.validate.schedule-date',
      frequencyRequired: 'transfers.recurring.validate.frequency',
      endRequired: 'transfers.recurring.validate.end',
      endDateRequired: 'transfers.recurring.validate.end-date',
      endRangeError: 'transfers.recurring.validate.end-date-range',
      occurrencesRequired: 'transfers.recurring.validate.occurrences',
    }),
    // Counts go in as bare numbers under `min` and `max`; `inDollars` would turn them into money
    // and rename them.
    occurrencesRange: (range: { min: number; max: number }) =>
      translate('transfers.recurring.validate.occurrences-range', range),
    // Uses `minimumAmount` and `maximumAmount`, so its message needs other placeholders than that
    // of `occurrencesRange`.
    thresholdRange: (range: AmountRange) => translate('transfers.recurring.validate.threshold-range', inDollars(range)),
  },
};

export const memoNoteL10n = {
  ...translateTextTable({
    memoLabel: 'transfers.memo.label',
    memoPlaceholder: 'transfers.memo.placeholder',
    memoLinePlaceholder: 'transfers.memo.line.placeholder',
    memoRequired: 'transfers.memo.required',
    noteLabel: 'transfers.note.label',
    notePlaceholder: 'transfers.note.placeholder',
  }),
  memoLineLabel: (line: number) => translate('transfers.memo.line.label', { line }),
};

export const validateAddressL10n = {
  ...translateTextTable({ usePrimaryAddressLabel: 'transfers.validate-address.use-primary' }),
  heading: (name: string) => translate('transfers.validate-address.heading', { name }),
};
