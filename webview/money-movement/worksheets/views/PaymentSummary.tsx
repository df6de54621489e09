/*
 * Turns one worksheet item into readable lines for the views that list payments. Two summaries say
 * who gets how much, one worded for general payments and one for employees with their account
 * details, and both end with the same block of memo and duplicate warning. The facts that come
 * back with a payment, such as a failure text or confirmation number, are a separate component, so
 * a view chooses whether to place them under a summary. Nothing here loads data or keeps state.
 */
import { WorksheetStatus } from '@/api/money-movement-values';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { endpointOptionLabel, formatCurrency, formatDisplayDate } from '@/ui-kit/format';
import { HtmlL10n } from '@/ui-kit/text/HtmlL10n';
import { L10n } from '@/ui-kit/text/L10n';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { getPrimarySplitAmount, getTransferAttributeValue } from '../../model/transferDisplay';
import { worksheetL10n } from '../../texts/worksheetTexts';
import { DuplicatePaymentWarning } from '../../transfers/wizard/summary/TransferReviewSummary';
import type { WorksheetItemView } from '../model/worksheetView';

interface ItemSummaryProps {
  item: WorksheetItemView;
  className?: string;
  /** The bank knows the same payment already. */
  duplicated?: boolean;
}

const texts = worksheetL10n.summary;

/**
 * Shared ending of both summaries. An empty memo and an unset duplicate flag each leave out their
 * line, so an item with neither adds nothing.
 */
function ItemNotes({ item, duplicated }: ItemSummaryProps) {
  return (
    <>
      {item.memo && <AttributeValue noGutters name={texts.memo} value={item.memo} nameTextWeight="bold" />}
      {duplicated && <DuplicatePaymentWarning text={texts.duplicatedPayment} />}
    </>
  );
}

/** Who is paid how much, from where and when. */
export function PaymentSummary({ item, className, duplicated }: ItemSummaryProps) {
  // The source may be absent, and the sentence then gets an empty string for it. The two split
  // lines below appear for a secondary amount other than zero.
  const { amount, secondarySplitAmount, destination, source, date } = item;
  return (
    <div className={className}>
      <HtmlL10n
        l10n={texts.recipient({
          amount: formatCurrency(amount),
          recipient: getRecipientDisplayName(destination),
          source: source ? getRecipientDisplayName(source) : '',
          date: formatDisplayDate(date),
        })}
      />
      {Boolean(secondarySplitAmount) && (
        <>
          <Text as="p">{texts.recipientSplitPrimary(amount ? getPrimarySplitAmount(amount, secondarySplitAmount) : '')}</Text>
          <Text as="p">{texts.recipientSplitSecondary(formatCurrency(secondarySplitAmount))}</Text>
        </>
      )}
      <ItemNotes item={item} duplicated={duplicated} />
    </div>
  );
}

/** An employee's pay, with each account that it goes to. */
export function DirectDepositRecipientSummary({ item, className, duplicated }: ItemSummaryProps) {
  const { amount, secondarySplitAmount, destination } = item;
  // Missing ids and routing numbers become empty strings for the text parameters. The secondary
  // account number gets no default, since it goes into a copied destination and not straight into
  // a text.
  const { employeeId = '', routingNumber = '', secondaryAccountNumber, secondaryRoutingNumber = '' } = destination;
  // Both account lines use this one text, so the employee id shows in both or in neither.
  const name = employeeId ? texts.ddRecipientEmployeeIdSummary : texts.ddRecipientSummary;
  // With a split, the first line shows the primary account's part; without one it shows the whole
  // amount. When the amount itself is empty or zero, the line gets an empty string instead of this
  // value.
  const firstPart = secondarySplitAmount ? getPrimarySplitAmount(amount, secondarySplitAmount) : formatCurrency(amount);
  // A copy of the destination with the second account's number, so that the same label function
  // can describe it; the item itself stays unchanged.
  const second = { ...destination, accountNumber: secondaryAccountNumber };
  return (
    <div className={className}>
      <L10n
        as="p"
        name={name}
        params={{ amount: amount ? firstPart : '', recipient: endpointOptionLabel(destination), routingNumber, employeeId }}
      />
      {Boolean(secondarySplitAmount) && (
        <L10n
          as="p"
          name={name}
          params={{
            amount: formatCurrency(secondarySplitAmount),
            recipient: endpointOptionLabel(second),
            routingNumber: secondaryRoutingNumber,
            employeeId,
          }}
        />
      )}
      <ItemNotes item={item} duplicated={duplicated} />
    </div>
  );
}

/** What the bank has added to a payment: why it wasn’t paid, its fee, its days, its number. */
export function ItemFacts({ item, withDebitDate = false }: { item: WorksheetItemView; withDebitDate?: boolean }) {
  const details = worksheetL10n.worksheet.details;
  // Read for expedited items alone. It stays undefined otherwise, and the test against undefined
  // below lets a fee of 0 still be shown.
  const fee = item.expedited ? item.source?.expeditedOption?.feeAmount : undefined;
  const debitDate = withDebitDate ? getTransferAttributeValue(item.attributes, 'debitDate') : undefined;
  // Conditions that fail leave false, undefined or an empty string here, and the filter drops
  // them. An item with a confirmation number and nothing else therefore yields one line. The text
  // of each fact also serves as its React key.
  const facts = [
    fee !== undefined && details.expeditedFee(formatCurrency(fee)),
    debitDate && details.debitDate(formatDisplayDate(debitDate)),
    item.confirmationNumber && details.number(item.confirmationNumber),
  ].filter(Boolean);
  return (
    <>
      {item.status === WorksheetStatus.Error && (
        <Text as="p" weight="bold" color="error.main">
          {texts.notPaid(item.statusText)}
        </Text>
      )}
      {facts.map((fact) => (
        <Text key={String(fact)} as="p" weight="light">
          {fact}
        </Text>
      ))}
    </>
  );
}
