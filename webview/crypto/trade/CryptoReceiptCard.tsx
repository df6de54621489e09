/*
 * Shows the receipt of a crypto trade as a card of labelled rows. The card turns the receipt's
 * fields into label and text pairs, and the row component draws each pair, leaving out empty lines
 * and putting a divider above unless told otherwise. Whether the trade is complete decides the
 * wording of the amount, total and account labels. The texts come from cryptoText, so a changed
 * key has to exist there as well.
 */
import { CryptoOrderType, type CryptoReceipt } from '@/api/crypto';
import { formatCurrency, formatDecimal, formatPhoneNumber } from '@/ui-kit/format';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDateFormat, formatMoment } from '../cryptoDates';
import { useSupportLinks } from '../cryptoLinks';
import { CryptoHtml, cryptoText } from '../cryptoText';
import { formatCoins } from '../formatCoins';

interface CryptoReceiptDetailProps {
  /**
   * A row with a label stays even when it has no lines: a fee of 0 shows its label and rate with
   * nothing beside them.
   */
  label?: string;
  /** Its lines; empty ones are left out. */
  text?: (string | undefined)[];
  /**
   * Off for the first row of the card, which has nothing above it to be divided from.
   */
  showDivider?: boolean;
}

// In large text the values stand below their label, in whole words.
const row = styleClass({ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: '0 1rem' });
/**
 * Takes the rest of the row, and drops below the label once less than 7rem is left beside it. A
 * single string too long for the line, such as an id, may break anywhere instead of widening the
 * card.
 */
const values = styleClass({ flex: '1 1 7rem', minWidth: 0, textAlign: 'right', overflowWrap: 'anywhere' });

export function CryptoReceiptDetail({ label, text = [], showDivider = true }: CryptoReceiptDetailProps) {
  // Callers can pass optional fields as they are, since undefined and empty strings go here and
  // leave no blank line.
  const lines = text.filter(Boolean);
  if (!label && lines.length === 0) return null;
  return (
    <>
      {showDivider && <Divider my={2} />}
      <div className={row}>
        <Text color="grey.dark">{label}</Text>
        <div className={values}>
          {lines.map((line) => (
            <Text key={line} as="div">
              {line}
            </Text>
          ))}
        </div>
      </div>
    </>
  );
}

/** "2.00"; "0" of none, and nothing where the bank names none. */
const feePercent = (fraction: number | undefined) =>
  fraction === undefined ? '' : fraction === 0 ? '0' : formatDecimal(fraction * 100);

interface CryptoReceiptCardProps {
  receipt: CryptoReceipt;
  /** False of a trade that is pending or voided: nobody has paid or got anything. */
  isComplete?: boolean;
}

export function CryptoReceiptCard({ receipt, isComplete = true }: CryptoReceiptCardProps) {
  const support = useSupportLinks();
  const { type, transactionDate, address, phoneNumber, fee, feePercentage } = receipt;
  // Both Sell and SellAll count as a sale here.
  const isPurchase = type === CryptoOrderType.Buy;
  // Becomes part of the text keys: a completed purchase reads tradeReceiptAmountTypeBuyLabel, a
  // pending or voided one the neutral tradeReceiptAmountLabel.
  const kind = isComplete ? (isPurchase ? 'TypeBuy' : 'TypeSell') : '';
  // City, then state and postal code as one part: "Austin", "TX" and "78701" become "Austin, TX
  // 78701". Without an address both parts are empty, the joined text is too, and the row drops the
  // line.
  const place = [address?.city, [address?.stateProvinceCode, address?.postalCode].filter(Boolean).join(' ')];
  return (
    <Card className="crypto-receipt">
      <CryptoReceiptDetail label={cryptoText('tradeReceiptIdLabel')} text={[receipt.transactionReceiptId]} showDivider={false} />
      <CryptoReceiptDetail
        label={cryptoText('tradeReceiptAccountHolderLabel')}
        text={[
          receipt.name,
          address?.line1,
          address?.line2,
          place.filter(Boolean).join(', '),
          phoneNumber && formatPhoneNumber(phoneNumber),
        ]}
      />
      <Divider my={2} />
      <CryptoHtml html={cryptoText('tradeReceiptQuestions', support)} />
      <CryptoReceiptDetail
        label={cryptoText('tradeReceiptTypeLabel')}
        text={[cryptoText(isPurchase ? 'tradeReceiptTypeBuy' : 'tradeReceiptTypeSell')]}
      />
      <CryptoReceiptDetail
        label={cryptoText('tradeReceiptDateLabel')}
        text={[formatMoment(transactionDate, CryptoDateFormat.DateComma)]}
      />
      <CryptoReceiptDetail
        label={cryptoText('tradeReceiptTimeLabel')}
        text={[formatMoment(transactionDate, CryptoDateFormat.TimeZone)]}
      />
      <CryptoReceiptDetail label={cryptoText('tradeReceiptPriceLabel')} text={[formatCurrency(receipt.exchangeRate)]} />
      <CryptoReceiptDetail label={cryptoText('tradeReceiptOrderLabel')} text={[formatCoins(receipt.cryptoCurrency)]} />
      <div className="mt-4" />
      <CryptoReceiptDetail
        label={cryptoText(`tradeReceiptAmount${kind}Label`)}
        text={[formatCurrency(receipt.subtotal)]}
      />
      <CryptoReceiptDetail
        label={`${cryptoText('tradeReceiptFeeLabel')} (${feePercent(feePercentage)}%)`}
        text={[fee ? formatCurrency(fee) : undefined]}
      />
      <CryptoReceiptDetail
        label={cryptoText(`tradeReceiptTotal${kind}Label`)}
        text={[formatCurrency(receipt.total)]}
      />
      <CryptoReceiptDetail
        label={cryptoText(`tradeReceiptAccount${kind}Label`)}
        text={[receipt.accountName]}
      />
    </Card>
  );
}
