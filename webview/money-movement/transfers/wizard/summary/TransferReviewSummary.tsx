/*
 * Lists the facts of a reviewed transfer, for the review before sending and for the confirmation
 * after it. The facts come from the reviewed transfer, while the wizard context tells the type and
 * the active step. That step switches the wording, the balances, the memo lines, the focus and the
 * duplicate warning, so a change to one use has to be checked against the other.
 */
import { TriangleAlert } from 'lucide-react';
import { RecurringEndType, TransferMethod } from '@/api/money-movement-values';
import { formatCurrency, formatDisplayDate, recipientAccountLabel } from '@/ui-kit/format';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { getPrimarySplitAmount, getTransferAttributeValue } from '../../../model/transferDisplay';
import { splitMemoLines } from '../../../model/wireMemo';
import { toTransferRequest } from '../../../services/transferRequest';
import { displayFrequency, transferDetailL10n } from '../../../texts/transferDetailTexts';
import { getSummaryTexts } from '../../../texts/transferWizardTexts';
import { useTransferWizard } from '../host/TransferWizardContext';
import type { ReviewedTransfer } from '../rules/reviewTransfer';
import { TransferWizardStep } from '../rules/steps';

const useStyles = makeStyles(({ palette }) => ({
  amount: { margin: '0 0 1rem', textAlign: 'center', fontSize: 'min(2rem, 10vw)', fontWeight: 700, lineHeight: 1.2 },
  icon: { flexShrink: 0 },
  warning: { display: 'flex', alignItems: 'center', gap: '0.75rem', color: palette.error.main, fontWeight: 700 },
}));

/** The bank knows the same payment already. */
export function DuplicatePaymentWarning({ text }: { text: string }) {
  const classes = useStyles();
  // The alert role has screen readers announce the warning when it appears; the icon is hidden
  // from them, since the text carries the message.
  return (
    <p role="alert" className={`duplicate-payment-warning ${classes.warning}`}>
      <TriangleAlert size="2rem" aria-hidden className={classes.icon} />
      <span>{text}</span>
    </p>
  );
}

/** What is about to be sent or, on the last step, what was. */
export function TransferReviewSummary({ reviewed }: { reviewed: ReviewedTransfer }) {
  const classes = useStyles();
  const { data, activeStep } = useTransferWizard();
  const { transfer, source, destination, method, providerOption, isDuplicate } = reviewed;
  const { attributes, splitAmount, applyToOnly, description } = transfer;
  // A series shows what is sent for it, and one transfer nothing of a series.
  const { firstAmount, lastAmount, thresholdAmount } = toTransferRequest(transfer, providerOption).recurringModel ?? {};
  // A step other than the confirmation counts as review, with the review texts and the balances.
  const isConfirmation = activeStep === TransferWizardStep.Confirmation;
  const texts = getSummaryTexts(data.type, isConfirmation ? 'confirmation' : 'review');
  const amount = formatCurrency(Number(transfer.amount));
  // Looks up a named attribute of the transfer. The debit date, the tracking number and the
  // confirmation number are shown when a value is found.
  const attribute = (name: string) => getTransferAttributeValue(attributes, name);
  const debitDate = attribute('debitDate');
  const trackingNumber = attribute('trackingNumber');
  const confirmationNumber = attribute('confirmationNumber');
  // Before sending, the memo stands in its own field of the review form, so it is listed here only
  // on the confirmation, and only for Fedwire. Blank lines are dropped: three lines with an empty
  // one in the middle give two facts.
  const memoLines =
    isConfirmation && method === TransferMethod.Fedwire ? splitMemoLines(transfer.memo, method).filter(Boolean) : [];
  const series = {
    amount,
    frequencyDisplay: displayFrequency(transfer.frequency),
    endDate: formatDisplayDate(transfer.endDate),
    endOption: transfer.end,
  };
  // A series that ends after a number of transfers has a text with that count; other endings use
  // the frequency text, which is given the end date and the end option. The result is shown for
  // recurring transfers alone.
  const seriesText =
    transfer.end === RecurringEndType.Occurrences
      ? texts.occurrences({ ...series, occurrences: Number(transfer.numOfOccurrences) })
      : transferDetailL10n.frequencyText(series);

  // Made once and placed in one of two ways. In the review it is wrapped to take the focus; on the
  // confirmation ConfirmationHeading focuses itself, and a second element asking for focus would
  // compete with it.
  const total = (
    <>
      <Text tag="p" textAlign="center" mb={0}>
        {texts.amount}
      </Text>
      <p className={classes.amount}>{amount}</p>
    </>
  );
  // A split transfer lists both parts, the primary one worked out from the whole amount and the
  // split amount. applyToOnly serves as the key of its sentence in the texts, so a new value needs
  // a text of the same name; minimumPaymentDue gets no sentence here. The fee is shown for
  // expedited transfers and comes from the provider option, not from the transfer.
  return (
    <div className="transfer-review-summary">
      {/* The last step begins with its heading: that it worked. */}
      {isConfirmation ? total : <AutoFocusElement>{total}</AutoFocusElement>}
      {/* The balances are those from before the transfer, so they show only until it is sent. */}
      <Facts lines>
        <Fact label={texts.source}>{recipientAccountLabel(source, true, !isConfirmation)}</Fact>
        <Fact label={texts.destination}>
          {recipientAccountLabel(destination, !splitAmount, !isConfirmation)}
        </Fact>
        {Boolean(splitAmount) && (
          <>
            <Fact label={texts.primarySplit}>{getPrimarySplitAmount(transfer.amount, splitAmount)}</Fact>
            <Fact label={texts.secondarySplit}>{formatCurrency(Number(splitAmount))}</Fact>
          </>
        )}
        <Fact label={texts.date}>{formatDisplayDate(transfer.scheduleDate)}</Fact>
        {debitDate && <Fact label={texts.debitDate}>{formatDisplayDate(debitDate)}</Fact>}
        {transfer.recurring && <Fact label={transferDetailL10n.scheduleSummaryLabel}>{seriesText}</Fact>}
        {firstAmount && <Fact label={texts.firstAmount}>{formatCurrency(firstAmount)}</Fact>}
        {lastAmount && <Fact label={texts.lastAmount}>{formatCurrency(lastAmount)}</Fact>}
        {description && <Fact label={transferDetailL10n.descriptionLabel}>{description}</Fact>}
        {thresholdAmount && (
          <Fact label={texts.balanceThresholdLabel}>
            {texts.balanceThresholdDescription(formatCurrency(thresholdAmount))}
          </Fact>
        )}
        {memoLines.map((line, index) => (
          <Fact key={index} label={texts.memoLineLabel(index + 1)}>
            {line}
          </Fact>
        ))}
      </Facts>
      <div className="mt-3">
        {applyToOnly && applyToOnly !== 'minimumPaymentDue' && <p>{texts[applyToOnly]}</p>}
        {transfer.expedited && <p>{texts.expeditedFee(formatCurrency(providerOption.feeAmount))}</p>}
        {trackingNumber && <p>{texts.trackingNumber(trackingNumber)}</p>}
        {confirmationNumber && <p>{texts.confirmationNumber(confirmationNumber)}</p>}
        {isDuplicate && !isConfirmation && <DuplicatePaymentWarning text={texts.duplicate} />}
      </div>
    </div>
  );
}
