import type { ModelAttribute, ScheduledTransfer, Transfer } from '@/api/money-movement';
import { AttributeDataType } from '@/api/money-movement-values';
import { formatDisplayDateTime } from '@/core/rest';
import { hasPermission, isEnabled } from '@/core/settings';
import { formatCurrency, formatDisplayDate, formatNumber, readAmount, subtractAmounts } from '@/ui-kit/format';
import { isEmptyValue } from '@/ui-kit/forms/isEmptyValue';
import { transferDetailL10n } from '../texts/transferDetailTexts';
import { TransferType } from './enumerations';
import type { AmountValue } from './transferValues';

export const TransferPermission = {
  CreateTransfer: 'money-movement.transfers.create',
  CreatePayment: 'money-movement.payments.create',
  CreateZelle: 'money-movement.zelle.create',
  CreateP2P: 'money-movement.sso-p2p.read',
  CreateExternalA2A: 'money-movement.external-a2a.read',
  CreateWireTemplate: 'money-movement.wire-templates.create',
} as const;

export const canCreateTransferOfType = (type: TransferType): boolean =>
  hasPermission(type === TransferType.Transfer ? TransferPermission.CreateTransfer : TransferPermission.CreatePayment);

/** The address tells whether a list is about payments or about transfers. */
export function getTransferTypeFromUrl({ url }: { url: string }): TransferType | undefined {
  if (url.startsWith('/money-movement')) return TransferType.Payment;
  return url.startsWith('/transfers') ? TransferType.Transfer : undefined;
}

/** What is left for the recipient's first account. */
export function getPrimarySplitAmount(amount?: AmountValue, splitAmount?: AmountValue): string {
  if (!amount || splitAmount === undefined || splitAmount === '') return formatCurrency(0);
  return formatCurrency(Math.max(subtractAmounts(Number(amount), Number(splitAmount)), 0));
}

// One transfer of a series can be changed only where the bank offers that for the one: a link of the series alone
// would change or cancel them all.
type Linked = Pick<Transfer, 'links' | 'recurring' | 'recurringModel'> | undefined;
const isSeries = (transfer: Linked) => Boolean(transfer?.recurring || transfer?.recurringModel);
export const canEditTransfer = (transfer: Linked): boolean =>
  Boolean(transfer?.links?.edit ?? transfer?.links?.editRequiresApproval);
export const canDeleteTransfer = (transfer: Linked): boolean => Boolean(transfer?.links?.delete);
export const canEditTransferSeries = (transfer: Linked): boolean =>
  isSeries(transfer) && Boolean(transfer?.links?.editSeries);
export const canDeleteTransferSeries = (transfer: Linked): boolean =>
  isSeries(transfer) && Boolean(transfer?.links?.deleteSeries);

const yesOrNo = (value: unknown) => (String(value).toLowerCase() === 'true' ? 'Yes' : 'No');

/** The text itself where it is no number. */
const asNumber = (text: string, format: (value: number) => string): string => {
  const value = readAmount(text);
  return value === undefined ? text : format(value);
};

const asInteger = (text: string) => asNumber(text, (value) => formatNumber(Math.trunc(value), { decimalPlaces: 0 }));
const asDecimal = (text: string) => asNumber(text, (value) => formatNumber(value));
const { Date, DateOnly, DateTime, Short, Integer, BigInteger, Double, Long, Float, BigDecimal, Decimal } = AttributeDataType;

const formatters: Partial<Record<string, (text: string) => string>> = {
  ...Object.fromEntries([Date, DateOnly].map((type) => [type, formatDisplayDate])),
  [DateTime]: formatDisplayDateTime,
  [AttributeDataType.Boolean]: yesOrNo,
  ...Object.fromEntries([Short, Integer, BigInteger].map((type) => [type, asInteger])),
  ...Object.fromEntries([Double, Long, Float, BigDecimal, Decimal].map((type) => [type, asDecimal])),
  [AttributeDataType.Money]: (text) => asNumber(text, (value) => formatCurrency(value)),
  [AttributeDataType.Percent]: (text) => `${text}%`,
  [AttributeDataType.String]: (text) => (/^(true|false)$/i.test(text) ? yesOrNo(text) : text),
};

/** A fact from the bank as the customer reads it. */
export const formatAttributeValue = (value: unknown, type = ''): string => {
  const text = String(value);
  return formatters[type]?.(text) ?? text;
};

const isHidden = (name: string) => name === 'debitDate' && !isEnabled('moneyMovement.billPay.debitDate.enabled');

export function getTransferAttributeValue(attributes: readonly ModelAttribute[] | undefined, name: string) {
  const found = isHidden(name) ? undefined : attributes?.find((attribute) => attribute.name === name && !isEmptyValue(attribute.value));
  return found && formatAttributeValue(found.value, found.type);
}

/** They have places of their own, or are none of the customer's business. */
const NOT_LISTED = ['confirmationNumber', 'automaticPayment', 'detailAvailable', 'trackingNumber', 'isReadOnly', 'disclosureText'];

/** Dates, whatever type the bank gives them. */
const DATES = ['deliveryDate', 'debitDate'];

function detailText({ name, value, type }: ModelAttribute): string {
  if (name === 'accountType') return transferDetailL10n.accountType(value);
  return DATES.includes(name) ? formatDisplayDate(value) : formatAttributeValue(value, type);
}

export interface DetailEntry {
  key: string;
  name: string;
  value: string;
}

export function getTransferDetailAttributes({ detailAvailable, details = [] }: ScheduledTransfer): DetailEntry[] {
  return (detailAvailable ? details : [])
    .filter(({ name, value }) => value && !NOT_LISTED.includes(name) && !isHidden(name))
    .map((attribute) => ({
      key: attribute.name,
      name: transferDetailL10n.detailAttribute(attribute.name),
      value: detailText(attribute),
    }));
}
