/*
 * Renders what is known of a transfer as labels with values. factsOf lists the rows in the order
 * of display and leaves the value empty where the transfer has none; FactList then drops those
 * rows. A split payment shows its total and both parts in place of the single amount and account.
 */
import type { ReactNode } from 'react';
import type { ScheduledTransfer } from '@/api/money-movement';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { formatCurrency, formatDisplayDate, getEndpointAccountNumber, recipientAccountLabel } from '@/ui-kit/format';
import { getPrimarySplitAmount, getTransferAttributeValue } from '../../model/transferDisplay';
import { splitSummaryL10n, transferDetailL10n as texts } from '../../texts/transferDetailTexts';

export interface Fact {
  /**
   * Also the React key in FactList, so it must be unique within one list.
   */
  name: string;
  /**
   * A falsy value, be it undefined, an empty text or 0, keeps the row off the list.
   */
  value: ReactNode;
}

/** "$318.40 principal only" */
function amountOf({ amount, principalOnly, escrowOnly, interestOnly }: ScheduledTransfer): string {
  // The first flag that is set wins, in the order principal, escrow, interest.
  const part =
    (principalOnly && texts.principalOnlyText) || (escrowOnly && texts.escrowOnlyText) || (interestOnly && texts.interestOnlyText);
  // Without a flag the amount stands alone, with no space after it.
  return [formatCurrency(amount), part].filter(Boolean).join(' ');
}

/** What the bank says of the series, else what the series itself says. */
function describeSeries({ attributes, recurringModel }: ScheduledTransfer): string | undefined {
  // No series, no text: FactList then leaves the schedule row out.
  if (!recurringModel) return undefined;
  // The raw value of an attribute, or undefined, which lets the fallbacks below step in.
  const valueOf = (name: string) => attributes?.find((attribute) => attribute.name === name)?.value;
  // The fallback is taken where the attribute is missing; an attribute with an empty text still
  // counts as an answer.
  const frequency = valueOf('frequency') ?? recurringModel.frequency ?? '';
  // 0 stands for a series without a given number of payments.
  const total = Number(valueOf('maxOccurrences') ?? recurringModel.maxOccurrences ?? 0);
  const timesRun = Number(valueOf('timesRun') ?? recurringModel.timesRun ?? 0);
  // The occurrences are those still to come: 12 in total with 3 run leaves 9. With a total of 0
  // the subtraction is skipped, so 3 runs give 0 and not -3.
  return texts.frequencyText({
    amount: getTransferAttributeValue(attributes, 'recurringAmount') ?? formatCurrency(recurringModel.amount),
    frequencyDisplay: frequency && texts.displayFrequency(frequency),
    endOption: valueOf('endOption') ?? recurringModel.endOption,
    endDate: formatDisplayDate(valueOf('endDate') ?? recurringModel.endDate),
    occurrences: total && total - timesRun,
  });
}

/**
 * The transfer carries the whole and the secondary amount; the primary one is worked out from
 * these two.
 */
const splitFacts = ({ amount, secondarySplitAmount, destination = { id: '' } }: ScheduledTransfer): Fact[] => [
  { name: splitSummaryL10n.totalAmount, value: formatCurrency(amount) },
  { name: splitSummaryL10n.primaryAccount, value: getEndpointAccountNumber(destination) },
  { name: splitSummaryL10n.primaryAmount, value: getPrimarySplitAmount(amount, secondarySplitAmount) },
  { name: splitSummaryL10n.secondaryAccount, value: destination.secondaryAccountNumber },
  { name: splitSummaryL10n.secondaryAmount, value: formatCurrency(secondarySplitAmount) },
];

function factsOf(transfer: ScheduledTransfer): Fact[] {
  const { source, destination = { id: '' }, attributes, recurringModel, secondarySplitAmount } = transfer;
  // A secondary amount of 0 counts as no split, just like a missing one.
  const isSplit = Boolean(secondarySplitAmount);
  // A threshold of 0 passes through as 0 and so gets no row.
  const threshold = recurringModel?.thresholdAmount;
  const attribute = (name: string) => getTransferAttributeValue(attributes, name);
  // The order here is the order on the screen. The split rows take the place of the account
  // number, after the payment date, while the plain amount stands before it.
  return [
    { name: texts.sourceLabel, value: source && recipientAccountLabel(source) },
    ...(isSplit ? [] : [{ name: texts.amountLabel, value: amountOf(transfer) }]),
    { name: texts.paymentDateLabel, value: formatDisplayDate(transfer.scheduledDate) },
    ...(isSplit
      ? splitFacts(transfer)
      : [{ name: texts.accountNumLabel, value: getEndpointAccountNumber(destination) }]),
    { name: texts.trackingNumberLabel, value: attribute('trackingNumber') },
    { name: texts.confirmationNumLabel, value: attribute('confirmationNumber') },
    { name: texts.paymentFeeLabel, value: attribute('paymentFee') },
    { name: texts.statusText, value: transfer.statusText },
    { name: texts.scheduleSummaryLabel, value: describeSeries(transfer) },
    { name: texts.descriptionLabel, value: transfer.description },
    {
      name: texts.balanceThresholdLabel,
      value: threshold && texts.balanceThresholdDescription(formatCurrency(threshold)),
    },
  ];
}

/** Labels with their values, as far as they have one. */
export const FactList = ({ facts, className }: { facts: readonly Fact[]; className?: string }) => (
  <div className={className}>
    {facts
      .filter(({ value }) => Boolean(value))
      .map(({ name, value }) => (
        <AttributeValue key={name} name={name} value={value} />
      ))}
  </div>
);

export const TransferAttributes = ({ transfer }: { transfer: ScheduledTransfer }) => (
  <FactList className="transfer-attributes" facts={factsOf(transfer)} />
);
