/*
 * Translates between the values of the transfer form and the record the bank takes. On the way
 * out, toTransferRequest turns text into numbers and, for a series, nests a recurring model made
 * from the same request; validating, scheduling and changing a transfer all send its result. On
 * the way back, transferToFormValues turns a saved transfer or its series into partial form
 * values. Nothing is kept between calls, so a field added in one direction usually needs its
 * counterpart in the other.
 */
import type {
  ProviderOption,
  RecurringModel,
  ScheduledTransfer,
  Transfer,
  TransferRequest,
} from '@/api/money-movement';
import { RecurringEndType } from '@/api/money-movement-values';
import { isEnabled } from '@/core/settings';
import { formatApiDate, readAmount } from '@/ui-kit/format';
import { getAttributeValue } from '../model/recipient';
import { ApplyToOnlyOption, type AmountValue, type TransferFormValues } from '../model/transferValues';

/** The customer may pay the same once more, after a warning. */
export const isDuplicatePaymentOverrideEnabled = (): boolean =>
  isEnabled('moneyMovement.billPay.checkFreeAdapter.duplicatePaymentOverride.enabled');

/** Undefined for what is empty, 0 or no number. */
const toNumber = (value: AmountValue | undefined): number | undefined => Number(value) || undefined;

/**
 * The model repeats the whole request. The id must stay behind the spread, because the request
 * brings the id of the single transfer and the series has its own.
 */
function toRecurringModel(values: TransferFormValues, request: TransferRequest): RecurringModel {
  // Only the limit that fits the chosen end is sent: with Occurrences and “12”, maxOccurrences is
  // 12 and endDate undefined, even if the form still holds a date. A series without an end has no
  // last payment, hence no last amount.
  const { end } = values;
  return {
    endOption: end,
    frequency: values.frequency,
    maxOccurrences: end === RecurringEndType.Occurrences ? Number(values.numOfOccurrences) : undefined,
    endDate: end === RecurringEndType.EndDate ? values.endDate : undefined,
    finalAlert: values.finalAlert,
    scheduledAlert: values.scheduledAlert,
    sentAlert: values.sentAlert,
    firstAmount: toNumber(values.firstAmount),
    lastAmount: end === RecurringEndType.Indefinite ? undefined : toNumber(values.lastAmount),
    thresholdAmount: toNumber(values.thresholdAmount),
    startDate: request.scheduledDate,
    ...request,
    id: values.recurringId,
  };
}

/** `allowDuplicatePayments` only once the customer has read that it is the same payment again. */
export function toTransferRequest(
  values: TransferFormValues,
  providerOption?: ProviderOption,
  allowDuplicatePayments = false,
): TransferRequest {
  // Paying the minimum due rules out a target, so all three flags below become false. Otherwise at
  // most one is true: EscrowOnly gives true, false, false.
  const applyToOnly = values.minimumPaymentDue ? undefined : values.applyToOnly;
  const request: TransferRequest = {
    allowDuplicatePayments,
    id: values.id,
    status: values.status,
    destination: { id: values.destination },
    source: { id: values.source },
    providerOption: providerOption && { id: providerOption.id },
    description: values.description,
    scheduledDate: formatApiDate(values.scheduleDate),
    amount: Number(values.amount),
    secondarySplitAmount: toNumber(values.splitAmount),
    recurring: values.recurring,
    recurringModel: null,
    note: values.note || undefined,
    memo: values.memo || undefined,
    minimumPaymentDue: values.minimumPaymentDue,
    expedited: false,
    wireTemplateId: values.wireTemplateId,
    links: values.links,
    escrowOnly: applyToOnly === ApplyToOnlyOption.EscrowOnly,
    principalOnly: applyToOnly === ApplyToOnlyOption.PrincipalOnly,
    interestOnly: applyToOnly === ApplyToOnlyOption.InterestOnly,
  };
  // The recurringModel of the request is still null when the model copies it, so the model doesn't
  // contain another one. A bill and the faster way belong to a single payment only; a series keeps
  // expedited false.
  return values.recurring
    ? { ...request, recurringModel: toRecurringModel(values, request) }
    : { ...request, eBillId: values.ebillId, expedited: values.expedited };
}

/**
 * The counterpart of toNumber: 0 becomes undefined, too, and so leaves the form's default in
 * place.
 */
const toText = (value: number | undefined): string | undefined => (value ? String(value) : undefined);

/**
 * The values double as field names of the saved record, where transferToFormValues looks them up.
 * Should several flags be set, the first in this order wins.
 */
const targets = [ApplyToOnlyOption.EscrowOnly, ApplyToOnlyOption.PrincipalOnly, ApplyToOnlyOption.InterestOnly] as const;

/**
 * Laid over the values of the transfer, so what stands here wins. The description therefore falls
 * back to the transfer's own when the series has none.
 */
function seriesValues(transfer: Transfer, series: RecurringModel): Partial<TransferFormValues> {
  return {
    recurringId: series.id,
    frequency: series.frequency,
    end: series.endOption,
    endDate: series.endDate,
    description: series.description ?? transfer.description,
    numOfOccurrences: toText(series.maxOccurrences),
    firstAmount: toText(series.firstAmount),
    lastAmount: toText(series.lastAmount),
    thresholdAmount: toText(series.thresholdAmount),
    scheduledAlert: series.scheduledAlert,
    sentAlert: series.sentAlert,
    finalAlert: series.finalAlert,
  };
}

/** The saved transfer, or its series, as the form shows it. What it lacks is absent: lay it over the defaults. */
export function transferToFormValues(transfer: ScheduledTransfer, editSeries = false): Partial<TransferFormValues> {
  // Accounts, amounts and notes come from the series when it is edited, and from the transfer when
  // there is no series to read. The id, status, links and date are the transfer's in both cases.
  const series = editSeries ? transfer.recurringModel : undefined;
  const model: RecurringModel | Transfer = series ?? transfer;
  const maxAmount = getAttributeValue(transfer, 'wireTemplateMaxAmount');
  const values: Partial<TransferFormValues> = {
    id: transfer.id,
    status: transfer.status,
    description: transfer.description,
    links: transfer.links,
    scheduleDate: transfer.scheduledDate ?? '',
    wireTemplateMaxAmount: readAmount(String(maxAmount)),
    source: model.source?.id ?? '',
    destination: model.destination?.id ?? '',
    amount: model.amount,
    splitAmount: toText(model.secondarySplitAmount),
    minimumPaymentDue: Boolean(model.minimumPaymentDue),
    note: model.note,
    memo: model.memo,
    expedited: model.expedited,
    // Another bill of the same payee must not count as paid.
    ebillId: transfer.eBillId,
    recurring: editSeries,
    escrowOnly: model.escrowOnly,
    principalOnly: model.principalOnly,
    interestOnly: model.interestOnly,
    applyToOnly: targets.find((target) => model[target]),
    ...(series && seriesValues(transfer, series)),
  };
  // An undefined value would still overwrite a default when spread over it, so such keys are
  // removed. False, 0 and empty text stay: a split amount of 0 disappears only because toText has
  // made it undefined.
  const known = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return Object.fromEntries(known);
}
