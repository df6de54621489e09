import { useState } from 'react';
import { CryptoOrderType } from '@/api/crypto';
import { sendOrder, useOrder } from '@/core/orders';
import { useParams } from '@/core/router';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { formatCurrencyIntl, formatDecimal } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { tellOutcome } from '@/ui-kit/notifications/tellOutcome';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDisclosure } from '../CryptoDisclosure';
import { CryptoDisclosureType } from '../cryptoLinks';
import { executeCryptoQuote, getOrderQuote } from '../cryptoRequests';
import { cryptoColumn } from '../cryptoStyles';
import { cryptoText } from '../cryptoText';
import { formatCoins } from '../formatCoins';
import { CryptoQuoteCountdown } from './CryptoQuoteCountdown';
import { formatFundingAccountLabel } from './formatFundingAccountLabel';
import type { TradeData } from './tradeWizard';

interface CryptoQuoteReviewProps {
  id: string;
  type: CryptoOrderType;
  /** Nobody knows whether the trade was made. */
  onUncertain: () => void;
}

const lines = styleClass({ display: 'grid', gap: '0.25rem', textAlign: 'center' });

const SUMMARY_ID = 'crypto-quote';

function Line({ label, value }: { label: string; value: string }) {
  return (
    <div>
      <Text>{label}</Text>{' '}
      <Text weight="bold">{value}</Text>
    </div>
  );
}

/** The trade at the price of the moment, which holds for seconds. */
export function CryptoQuoteReview({ type, onUncertain }: CryptoQuoteReviewProps) {
  const { id = '' } = useParams();
  const { data, done } = useWizard<TradeData>();
  const [latest, setLatest] = useState(data?.orderQuoteData);
  const order = useOrder(latest, latest);
  const isShown = useIsShown();
  const quote = order.draft;
  const request = data?.cryptoTradeFormValues;
  if (!quote || !request) return null;

  const { receipt, exchangeRate, cryptoCurrency, account, links } = quote;
  const isSale = type === CryptoOrderType.Sell;
  const isPurchase = quote.type === CryptoOrderType.Buy;
  const feePercentage = receipt.feePercentage ? formatDecimal(receipt.feePercentage * 100) : '';

  const execute = async () => {
    const link = links?.execute;
    if (!link) return;
    const place = cryptoText('drawerReviewPlace');
    const outcome = await sendOrder(order, (_quote, options) => executeCryptoQuote(link, options), { place });
    if (!isShown()) {
      const made = cryptoText(isSale ? 'drawerReceiptSellSubtitle' : 'drawerReceiptBuySubtitle');
      tellOutcome(outcome, { done: made, refused: cryptoText('drawerReviewRefusedTitle'), place });
      return;
    }
    if (outcome.end === 'done') done({ ...data, orderReceiptData: outcome.value, orderQuoteData: quote });
    if (outcome.end === 'unknown') onUncertain();
    if (outcome.end === 'refused') throw outcome.reason;
  };
  const requestNewQuote = async () => {
    // Of its own type: who sells everything still does, whatever it is worth by now.
    const renewed = await getOrderQuote(id, request);
    setLatest({ ...renewed, account });
  };

  return (
    <div className={cryptoColumn}>
      <Card id={SUMMARY_ID} contentClass={lines}>
        <Text weight="bold">{cryptoText(isSale ? 'drawerReviewSellingLabel' : 'drawerReviewBuyingLabel')}</Text>
        <Text size="h3" weight="bold">
          {formatCoins(cryptoCurrency)}
        </Text>
        <Text size="h3">{formatCurrencyIntl(receipt.subtotal)}</Text>
        <Line label={cryptoText('drawerReviewBitcoinPrice')} value={formatCurrencyIntl(exchangeRate)} />
        {isSale && <Line label={cryptoText('drawerReviewSellAmountLabel')} value={formatCurrencyIntl(receipt.subtotal)} />}
        <Line label={cryptoText('drawerReviewFeeLabel', { feePercentage })} value={formatCurrencyIntl(receipt.fee)} />
        <Line
          label={cryptoText(isSale ? 'drawerReviewPaymentMethodSelling' : 'drawerReviewPaymentMethodBuying')}
          value={formatFundingAccountLabel({ ...account, balance: undefined })}
        />
        <Line
          label={cryptoText(isSale ? 'drawerReviewSellProceedsLabel' : 'drawerReviewBuyTotalLabel')}
          value={formatCurrencyIntl(receipt.total)}
        />
      </Card>
      <CryptoQuoteCountdown
        submitLabel={cryptoText(isPurchase ? 'drawerReviewConfirmBuyButtonLabel' : 'drawerReviewConfirmSaleButtonLabel')}
        submit={execute}
        requestNewQuote={requestNewQuote}
        describedBy={SUMMARY_ID}
      />
      <CryptoDisclosure
        type={isPurchase ? CryptoDisclosureType.TradeReviewBuyInfo : CryptoDisclosureType.TradeReviewSellInfo}
        color="grey.dark"
      />
    </div>
  );
}
