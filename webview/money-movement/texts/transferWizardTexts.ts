/*
 * Supplies the texts of the wizard that creates a payment, transfer or wire, from the step titles
 * through the form and its buttons to the summary. Payments have keys of their own under
 * "payments."; wires have none for most texts and share those of transfers. Parallel objects for
 * the two wordings keep one shape, so a screen can pick one by type and read the same members from
 * it. Tables hold the fixed texts, while functions fill in amounts, dates and numbers or choose a
 * key when called.
 */
import { translate, translateTextTable } from '@/core/l10n';
import { TransferType } from '../model/enumerations';
import { dashed } from './recipientNames';

/**
 * Decides between the two wordings. A wire gives false, so wherever this is asked it falls to the
 * transfer side.
 */
const isPayment = (type: TransferType) => type === TransferType.Payment;

/**
 * The table holds both titles side by side, so here the caller chooses between title and
 * paymentTitle; only the stepper below chooses by type itself.
 */
export const transferWizardL10n = {
  ...translateTextTable({
    title: 'transfers.create.title',
    otherTools: 'transfers.create.other-tools.title',
    paymentTitle: 'payments.create.title',
  }),
  // The step's name becomes the last part of the key by way of dashed, so a new or renamed step
  // needs a message under both prefixes. The same step can thus be titled differently for a
  // payment and for a transfer.
  stepper: (type: TransferType, step: string) =>
    translate(
      isPayment(type) ? `payments.create.stepper.${dashed(step)}` : `transfers.create.stepper.${dashed(step)}`,
    ),
  // The parameters go to the message unchanged. Nothing is added to stepIndex here, so the caller
  // passes the number that is to be shown.
  stepperLabel: (params: { title: string; stepIndex: number; totalSteps: number }) =>
    translate('common.wizard.step.label', params),
};

/**
 * Works in two stages: the key is fixed when the object is built, and the returned function
 * translates with the fee and date of each call. This lets both wordings share one signature. Both
 * values are strings and are formatted beforehand.
 */
const feeDateInfo = (key: string) => (params: { fee: string; date: string }) => translate(key, params);

/** The same in the words of payments and of transfers; wires speak of transfers. */
const shared = translateTextTable({
  sendByDateLabel: 'transfers.create.sendByDate.label',
  escrowOnlyInformation: 'transfers.create.escrow.only.information',
  principalOnlyInformation: 'transfers.create.principal.only.information',
  interestOnlyInformation: 'transfers.create.interest.only.information',
});

/**
 * The shared texts are spread first, so a member of the same name in the table after them would
 * replace the shared one for payments only. At present no name occurs in both.
 */
export const paymentStepL10n = {
  ...shared,
  ...translateTextTable({
    dateLabel: 'payments.create.date.label',
    splitAmountPrimary: 'payments.create.split-amount.primary',
    splitAmountSecondary: 'payments.create.split-amount.secondary',
    payItFasterLabel: 'payments.create.payItFaster.label',
    expeditedDescription: 'payments.create.expedited.description',
    amountLabel: 'payments.create.amount.label',
    recurringToggleLabel: 'payments.create.recurring-toggle.label',
    recurringToggleDescription: 'payments.create.recurring-toggle.description',
    sourceLabel: 'payments.create.source.label',
    sourcePlaceholder: 'payments.create.source.placeholder',
    destinationLabel: 'payments.create.destination.label',
    destinationPlaceholder: 'payments.create.destination.placeholder',
    submitBtn: 'payments.create.btn.submit',
    restartBtn: 'payments.create.btn.restart',
    doneBtn: 'payments.create.btn.done',
    viewDisclosures: 'payments.create.review.view-disclosures',
    heading: 'payments.create.confirmation.heading',
  }),
  payItFasterFeeDateInfo: feeDateInfo('payments.create.payItFaster.feeDateInfo'),
  // Tells the state of the toggle, while recurringToggleLabel names it; on and off are separate
  // messages, so neither is put together from parts.
  recurringToggle: (isOn: boolean) => translate(isOn ? 'payments.create.recurring-toggle.on' : 'payments.create.recurring-toggle.off'),
};

/**
 * Typed by the payment texts, so that both objects can stand in for each other. A member added to
 * the payment side has to be added here too, with its own key, before the code compiles.
 */
export const transferStepL10n: typeof paymentStepL10n = {
  ...shared,
  ...translateTextTable({
    dateLabel: 'transfers.create.date.label',
    splitAmountPrimary: 'transfers.create.split-amount.primary',
    splitAmountSecondary: 'transfers.create.split-amount.secondary',
    payItFasterLabel: 'transfers.create.payItFaster.label',
    expeditedDescription: 'transfers.create.expedited.description',
    amountLabel: 'transfers.create.amount.label',
    recurringToggleLabel: 'transfers.create.recurring-toggle.label',
    recurringToggleDescription: 'transfers.create.recurring-toggle.description',
    sourceLabel: 'transfers.create.source.label',
    sourcePlaceholder: 'transfers.create.source.placeholder',
    destinationLabel: 'transfers.create.destination.label',
    destinationPlaceholder: 'transfers.create.destination.placeholder',
    submitBtn: 'transfers.create.btn.submit',
    restartBtn: 'transfers.create.btn.restart',
    doneBtn: 'transfers.create.btn.done',
    viewDisclosures: 'transfers.create.review.view-disclosures',
    heading: 'transfers.create.confirmation.heading',
  }),
  payItFasterFeeDateInfo: feeDateInfo('transfers.create.payItFaster.feeDateInfo'),
  // Has the transfer keys written out in full, as its counterpart for payments does, so the keys
  // can be found by a plain search.
  recurringToggle: (isOn: boolean) => translate(isOn ? 'transfers.create.recurring-toggle.on' : 'transfers.create.recurring-toggle.off'),
};

/**
 * Kept apart from the record below because two of its entries use this same object; a change here
 * shows for transfers and wires alike.
 */
const transferButtons = translateTextTable({
  clearBtn: 'transfers.create.btn.clear',
  cancelBtn: 'transfers.create.btn.cancel',
  nextBtn: 'transfers.create.btn.next',
  backBtn: 'transfers.create.btn.back',
});

/**
 * Indexed by the transfer type itself, so no condition is needed at the place of use. The Record
 * type demands an entry for each type, which makes a newly added type fail to compile until its
 * buttons are decided.
 */
export const transferButtonL10n: Record<TransferType, typeof transferButtons> = {
  payment: translateTextTable({
    clearBtn: 'payments.create.btn.clear',
    cancelBtn: 'payments.create.btn.cancel',
    nextBtn: 'payments.create.btn.next',
    backBtn: 'payments.create.btn.back',
  }),
  transfer: transferButtons,
  wire: transferButtons,
};

/** The lines of the summary, before and after the transfer was sent. */
type SummaryStep = 'review' | 'confirmation';

/**
 * The step becomes part of the key: with "review", amount reads
 * payments.create.review.amount.label. Plain members are translated at once when this is called,
 * whereas the members that need a fee or amount stay functions. Each key built here must therefore
 * have a message for both steps.
 */
const paymentSummary = (step: SummaryStep) => ({
  amount: translate(`payments.create.${step}.amount.label`),
  source: translate(`payments.create.${step}.source.label`),
  destination: translate(`payments.create.${step}.destination.label`),
  date: translate(`payments.create.${step}.date.label`),
  debitDate: translate(`payments.create.${step}.debit-date.label`),
  primarySplit: translate(`payments.create.${step}.split.primary.label`),
  secondarySplit: translate(`payments.create.${step}.split.secondary.label`),
  // The step is kept from the outer call, so the caller gives only the fee, as a formatted string.
  expeditedFee: (fee: string) => translate(`payments.create.${step}.expedited.fee`, { fee }),
  balanceThresholdLabel: translate(`payments.create.${step}.balanceThresholdLabel`),
  // The amount is the threshold as display text; it is not formatted here.
  balanceThresholdDescription: (amount: string) =>
    translate(`payments.create.${step}.balanceThresholdDescription`, { amount }),
});

/**
 * The return type is tied to the payment summary, so the caller of either can read the same
 * members. The keys are not the payment keys with another prefix: the debit date lies under
 * "split" and the threshold texts under "threshold.label" and "threshold.description". Merging the
 * two functions by swapping the prefix would ask for keys that differ from these.
 */
const transferSummary = (step: SummaryStep): ReturnType<typeof paymentSummary> => ({
  amount: translate(`transfers.create.${step}.amount.label`),
  source: translate(`transfers.create.${step}.source.label`),
  destination: translate(`transfers.create.${step}.destination.label`),
  date: translate(`transfers.create.${step}.date.label`),
  debitDate: translate(`transfers.create.${step}.split.debit-date.label`),
  primarySplit: translate(`transfers.create.${step}.split.primary.label`),
  secondarySplit: translate(`transfers.create.${step}.split.secondary.label`),
  expeditedFee: (fee: string) => translate(`transfers.create.${step}.expedited.fee`, { fee }),
  balanceThresholdLabel: translate(`transfers.create.${step}.threshold.label`),
  balanceThresholdDescription: (amount: string) => translate(`transfers.create.${step}.threshold.description`, { amount }),
});

/**
 * Joins the lines worded by type with those that are alike for all types. For a wire on the
 * confirmation step, amount comes from transfers.create.confirmation.amount.label, while
 * interestOnly, firstAmount and lastAmount still read their review keys. The plain members are
 * finished strings, so a result that is held on to does not follow a later change of step, type or
 * language; call it again for that.
 */
export const getSummaryTexts = (type: TransferType, step: SummaryStep) => ({
  ...(isPayment(type) ? paymentSummary(step) : transferSummary(step)),
  // A part of a loan is named alike in both, and interest on both steps.
  escrowOnly: translate(`transfers.create.${step}.escrow.only`),
  principalOnly: translate(`transfers.create.${step}.principal.only`),
  interestOnly: translate('transfers.create.review.interest.only'),
  firstAmount: translate('transfers.create.review.first-amount'),
  lastAmount: translate('transfers.create.review.last-amount'),
  // The parameter's name is also the placeholder's name in the message, through the shorthand
  // object. Renaming it here alone would leave the placeholder unfilled; the same holds for the
  // confirmation number.
  trackingNumber: (trackingNumber: string) => translate('transfers.create.tracking-number', { trackingNumber }),
  confirmationNumber: (confirmationNumber: string) =>
    translate('transfers.create.confirmation-number', { confirmationNumber }),
  // The line number selects a key and is not a value inside a message: 2 reads
  // transfers.create.confirmation.memo.line2.label. Each line that can be shown needs a message of
  // its own. The confirmation key is used on the review step as well.
  memoLineLabel: (line: number) => translate(`transfers.create.confirmation.memo.line${line}.label`),
  duplicate: translate('transfers.create.duplicate-payment'),
  /** A series that ends after so many times. */
  occurrences: (params: { frequencyDisplay: string; amount: string; occurrences: number }) =>
    translate('transfers.create.occurrences', params),
});

export const destinationL10n = translateTextTable({
  helperText: 'transfers.create.destination.sourceFirst.helperText',
  tooltipTitle: 'transfers.create.destination.sourceFirst.tooltipTitle',
  tooltipText: 'transfers.create.destination.sourceFirst.tooltipText',
  tooltipSubtext: 'transfers.create.destination.sourceFirst.tooltipSubtext',
  addWireRecipient: 'transfers.create.recipient.add.wire',
  addOnUsRecipient: 'transfers.create.recipient.add.onus',
  internalDestinationGroup: 'transfers.create.destination.group.internal',
  externalDestinationGroup: 'transfers.create.destination.group.external',
  onUsDestinationGroup: 'transfers.create.destination.group.onus',
  wireDestinationGroup: 'transfers.create.destination.group.wire',
  accountsDestinationGroup: 'transfers.create.destination.group.accounts',
});

/**
 * Wires take their buttons and summary from the transfer wording; what is added here concerns only
 * the choice of a template.
 */
export const wireL10n = {
  ...translateTextTable({
    templateLabel: 'transfers.create.wireTemplateSelect.label',
    templatePlaceholder: 'transfers.create.wireTemplateSelect.placeholder',
    templateDescription: 'transfers.create.wireTemplateSelect.description',
    createInfo: 'transfers.create.wireTemplateInfoText',
    createBtn: 'transfers.create.wireTemplateCreateBtn',
  }),
  // Expects the limit as formatted text, and its long parameter name has to stay equal to the
  // placeholder in the message.
  maxAmount: (wireTemplateMaxAmount: string) =>
    translate('transfers.create.wireTemplateMaxAmount.helperText', { wireTemplateMaxAmount }),
};

export const verificationL10n = translateTextTable({
  title: 'transfers.verification.title',
  back: 'transfers.verification.btn.back',
  continue: 'transfers.verification.btn.continue',
});

/**
 * A function because the wording depends on whether the payment repeats; the choice is made at
 * each call.
 */
export const withdrawalDateText = (isRecurring: boolean) =>
  translate(isRecurring ? 'transfers.create.withdrawalDate.recurring' : 'transfers.create.withdrawalDate.single');

/**
 * The message belongs to the e-bill texts, so a change to that key also concerns this notice.
 */
export const pastDueNoticeText = (dueDate: string) => translate('ebills.due.past-date.notice', { dueDate });

export const reminderDeleteText = () => translate('payments.create.recurringReminderDeleteText');

/**
 * The buttons take the type and choose at the call, a wire again getting the transfer wording. The
 * secondary account texts come from payment keys and do not vary by type.
 */
export const quickTransferL10n = {
  advancedOptionsBtn: (type: TransferType) =>
    translate(isPayment(type) ? 'payments.quick.widget.btn.advanced-options' : 'transfers.quick.widget.btn.advanced-options'),
  restartBtn: (type: TransferType) =>
    translate(isPayment(type) ? 'payments.quick.widget.btn.restart' : 'transfers.quick.widget.btn.restart'),
  secondaryAccount: translateTextTable({
    helperText: 'payments.create.destination.secondaryAccount.helperText',
    tooltipTitle: 'payments.create.destination.secondaryAccount.tooltipTitle',
    tooltipText: 'payments.create.destination.secondaryAccount.tooltipText',
  }),
};

/**
 * The two buttons name the ways to enter a split, by amount or by percent.
 */
export const allocationL10n = {
  ...translateTextTable({ amountBtn: 'transfers.allocation.btn.amount', percentBtn: 'transfers.allocation.btn.percent' }),
  // Receives the computed amount as display text; neither the calculation nor the rounding happens
  // here.
  calculated: (amount: string) => translate('transfers.allocation.calculated', { amount }),
};
