import { ServiceSpeed, TransferMethod } from '@/api/money-movement-values';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { isDateLocked } from '../../../model/cutoff';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import { createDefaultTransfer, type TransferFormValues } from '../../../model/transferValues';
import { derive, paysOpenedEbill, type TransferKnowledge } from './derive';
import { hasSplit, settleSplitAllocation } from './splitAllocation';
import { wireTemplateToFormValues } from './wireTemplateValues';

type Values = TransferFormValues;

/** The customer has changed a field. */
interface FieldChange {
  field: string;
  value: unknown;
}

/** Something has come from the bank; lists stand in `known` by then. */
type Arrival =
  | { arrived: 'lists' }
  | { arrived: 'defaultSource'; destination: string; source: string }
  | { arrived: 'ebill'; destination: string; ebillId: number | string | null; isClosed?: boolean }
  | { arrived: 'ebillAmount'; destination: string; amount: string; scheduleDate: string };

export type TransferChange = FieldChange | Arrival;

const noLoanTarget = { applyToOnly: undefined, escrowOnly: false, principalOnly: false, interestOnly: false };

const withoutTemplate = { wireTemplateId: undefined, wireTemplateMaxAmount: undefined };

/** What the customer wants whoever gets the money. All else belongs to the one chosen before. */
const staying = [
  'amount',
  'scheduleDate',
  'expedited',
  'recurring',
  'frequency',
  'end',
  'numOfOccurrences',
  'endDate',
  'description',
] as const;

function changeDestination(values: Values, destination: string, { type }: TransferKnowledge): Values {
  return {
    ...createDefaultTransfer(Object.fromEntries(staying.map((name) => [name, values[name]]))),
    // Each payee is paid from other accounts.
    source: type === TransferType.Payment ? '' : values.source,
    destination,
  };
}

function changeSource(values: Values, source: string, known: TransferKnowledge): Values {
  const next = { ...values, ...withoutTemplate, source };
  const keepsDestination =
    known.type === TransferType.Payment || values.id || !known.allowDestinationChange || known.isPayLoan;
  return keepsDestination || !values.destination ? next : changeDestination(next, '', known);
}

function changeMinimumPaymentDue(values: Values, isTicked: boolean, known: TransferKnowledge): Values {
  const { minimumPaymentDue, paymentDueDate } = derive(values, known).destination ?? {};
  const due = isTicked ? { amount: minimumPaymentDue, scheduleDate: paymentDueDate ?? '' } : { amount: undefined, scheduleDate: '' };
  return { ...values, ...noLoanTarget, ...due, minimumPaymentDue: isTicked };
}

const followers: Record<string, (values: Values, value: any, known: TransferKnowledge) => Values> = {
  source: changeSource,
  destination: changeDestination,
  minimumPaymentDue: changeMinimumPaymentDue,
  amount: (values, amount) => ({ ...values, amount, minimumPaymentDue: false }),
  applyToOnly: (values, target) => ({ ...values, applyToOnly: target || undefined, minimumPaymentDue: false }),
  scheduleDate: (values, scheduleDate) => ({ ...values, scheduleDate, endDate: undefined }),
  frequency: (values, frequency) => ({ ...values, frequency, endDate: undefined }),
  // The date is that of the chosen speed; `settle` knows it.
  expedited: (values, expedited) => ({ ...values, expedited, scheduleDate: '', recurring: values.recurring && !expedited }),
  wireTemplateId(values, id, known) {
    const template = findById(known.wireTemplates ?? [], id);
    return template
      ? { ...changeDestination(values, '', known), ...wireTemplateToFormValues(template, values) }
      : { ...values, ...withoutTemplate };
  },
};

function carryOut(values: Values, change: TransferChange, known: TransferKnowledge): Values {
  if ('field' in change) {
    const { field, value } = change;
    const current = values[field as keyof Values];
    // Fields also tell when they are left as they were.
    if (current === value || (isEmptyValue(current) && isEmptyValue(value))) return values;
    return followers[field]?.(values, value, known) ?? { ...values, [field]: value };
  }
  if (change.arrived === 'lists') {
    const isGone = values.source && known.sourceAccounts && !findById(known.sourceAccounts, values.source);
    return isGone ? { ...values, source: '' } : values;
  }
  // It was asked for before the customer chose somebody else.
  if (change.destination !== values.destination) return values;
  if (change.arrived === 'ebill') {
    const { ebillId, isClosed } = change;
    // What is left of a bill that was settled elsewhere would pay it twice.
    return { ...values, ebillId, ...(isClosed && { amount: undefined, dueDate: '' }) };
  }
  if (change.arrived === 'ebillAmount') {
    return { ...values, amount: change.amount, scheduleDate: change.scheduleDate, minimumPaymentDue: false };
  }
  return values.source ? values : { ...values, source: change.source };
}

/** Whether a faster way is offered shows with the account that pays. */
function settleExpedited(values: Values, known: TransferKnowledge): Values {
  if (!values.expedited || !values.source || !known.sourceAccounts) return values;
  return derive(values, known).source?.expeditedOption ? values : { ...values, expedited: false, scheduleDate: '' };
}

function settleDate(values: Values, known: TransferKnowledge): Values {
  const { id, scheduleDate, expedited, amount } = values;
  const { source, method, providerOption, transferNowMetadata, earliestDate } = derive(values, known);
  if (method === TransferMethod.TransferNow && !(amount && transferNowMetadata)) {
    // How fast it can go depends on the amount.
    return id || amount ? values : { ...values, scheduleDate: '' };
  }
  if (!source || !providerOption || !method) return values;
  if (isDateLocked(values, method)) return values;
  // A date that the customer has emptied holds null, and stays so.
  const isToFill = scheduleDate === '' && !paysOpenedEbill(values, known);
  const isTooEarly = Boolean(scheduleDate) && scheduleDate < earliestDate;
  const isFixedByBank = expedited && !id;
  return isToFill || isTooEarly || isFixedByBank ? { ...values, scheduleDate: earliestDate } : values;
}

function settleRecurrence(values: Values, known: TransferKnowledge): Values {
  if (!values.recurring || values.id) return values;
  const { service } = derive(values, known);
  return service && service.speed !== ServiceSpeed.Standard ? { ...values, recurring: false } : values;
}

/** The recipient's own split is where a new payment begins, once there is an amount to be split. */
function settleSplit(values: Values, known: TransferKnowledge): Values {
  const provider = derive(values, known).destination?.provider;
  if (!hasSplit(provider)) return values;
  const { splitType, splitAmount, splitPercent, id } = values;
  const amount = Number(values.amount);
  const isUnsplit = !id && splitAmount === undefined && splitPercent === undefined;
  if (!isUnsplit) return { ...values, ...settleSplitAllocation({ splitType, splitAmount, splitPercent }, amount) };
  if (!(amount > 0)) return values;
  const split = settleSplitAllocation(provider!, amount);
  return { ...values, ...split, splitType: splitType ?? split.splitType };
}

/** The values after a change, with everything that follows from it. */
export function applyChange(values: Values, change: TransferChange, known: TransferKnowledge): Values {
  const changed = carryOut(values, change, known);
  if (changed === values && 'field' in change) return values;
  return [settleExpedited, settleDate, settleRecurrence, settleSplit].reduce((next, settle) => settle(next, known), changed);
}
