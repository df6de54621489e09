/*
 * Shows a quote and carries out the trade once the customer confirms it in time.
 * CryptoQuoteCountdown owns the clock and the button, and calls back into execute or
 * requestNewQuote. Executing ends in one of three ways: done moves the wizard on to the receipt,
 * unknown goes to onUncertain, and refused is thrown back to the countdown. A new quote replaces
 * the one held here and passes through useOrder before it is shown.
 */
import { useState } from 'react';
import { CryptoOrderType } from '@/api/crypto';
import { sendOrder, useOrder } from '@/core/orders';
import { useParams } from '@/core/router';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { formatCurrency, formatDecimal, toCents } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Card } from '@/ui-kit/layout/Card';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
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

const total = styleClass({ display: 'grid', gap: '0.25rem', marginBottom: '1rem', textAlign: 'center' });

/**
 * Ties the button to the summary card, so that a screen reader can read out the trade along with
 * the button.
 */
const SUMMARY_ID = 'crypto-quote';

/** The trade at the price of the moment, which holds for seconds. */
export function CryptoQuoteReview({ type, onUncertain }: CryptoQuoteReviewProps) {
  const { id = '' } = useParams();
  const { data, done } = useWizard<TradeData>();
  // Starts with the quote from the wizard and is replaced by each renewed one. The wizard gets the
  // latest only when the trade is done.
  const [latest, setLatest] = useState(data?.orderQuoteData);
  const order = useOrder(latest, latest);
  const isShown = useIsShown();
  const quote = order.draft;
  const request = data?.cryptoTradeFormValues;
  // Stands below the hooks, because React needs the same hooks on every render.
  if (!quote || !request) return null;

  const { receipt, exchangeRate, cryptoCurrency, account, links } = quote;
  const isSale = type === CryptoOrderType.Sell;
  const isPurchase = quote.type === CryptoOrderType.Buy;
  // The percentage arrives as a fraction: 0.01 is shown as 1. A missing or zero one leaves the
  // text empty.
  const feePercentage = receipt.feePercentage ? formatDecimal(receipt.feePercentage * 100) : '';

  const execute = async () => {
    const link = links?.execute;
    if (!link) return;
    const place = cryptoText('drawerReviewPlace');
    // The price is another one each time.
    const subject = ['bitcoin', request.type, request.userAccountId, toCents(request.amount)].join(' ');
    // The link was taken from the quote on screen, so the callback doesn't need the quote it is
    // handed.
    const outcome = await sendOrder(order, (_quote, options) => executeCryptoQuote(link, options), { place, subject });
    // Asked only once the outcome is there. Whoever has left gets any outcome as a notification,
    // and nothing is thrown, since the countdown that would show it is gone.
    if (!isShown()) {
      const made = cryptoText(isSale ? 'drawerReceiptSellSubtitle' : 'drawerReceiptBuySubtitle');
      tellOutcome(outcome, { done: made, refused: cryptoText('drawerReviewRefusedTitle'), place });
      return;
    }
    if (outcome.end === 'done') done({ ...data, orderReceiptData: outcome.value, orderQuoteData: quote });
    // Not thrown: the countdown would take that for a refusal and offer a new price for a trade
    // that may already be made.
    if (outcome.end === 'unknown') onUncertain();
    // The countdown catches this, ends the current price and shows the reason.
    if (outcome.end === 'refused') throw outcome.reason;
  };
  const requestNewQuote = async () => {
    // Of its own type: who sells everything still does, whatever it is worth by now.
    const renewed = await getOrderQuote(id, request);
    // The account of the quote on screen is kept over whatever the renewed one carries. If the
    // request fails, this isn't reached and the old quote stays, while the countdown shows the
    // failure and doesn't restart.
    setLatest({ ...renewed, account });
  };

  return (
    <div className={cryptoColumn}>
      <Card id={SUMMARY_ID}>
        <div className={total}>
          <Text>{cryptoText(isSale ? 'drawerReviewSellingLabel' : 'drawerReviewBuyingLabel')}</Text>
          <Text size="h2" weight="bold">
            {formatCoins(cryptoCurrency)}
          </Text>
          <Text size="h3">{formatCurrency(receipt.subtotal)}</Text>
        </div>
        <Facts lines>
          <Fact label={cryptoText('drawerReviewBitcoinPrice')}>{formatCurrency(exchangeRate)}</Fact>
          {isSale && <Fact label={cryptoText('drawerReviewSellAmountLabel')}>{formatCurrency(receipt.subtotal)}</Fact>}
          <Fact label={cryptoText('drawerReviewFeeLabel', { feePercentage })}>{formatCurrency(receipt.fee)}</Fact>
          <Fact label={cryptoText(isSale ? 'drawerReviewPaymentMethodSelling' : 'drawerReviewPaymentMethodBuying')}>
            {formatFundingAccountLabel({ ...account, balance: undefined })}
          </Fact>
          <Fact label={cryptoText(isSale ? 'drawerReviewSellProceedsLabel' : 'drawerReviewBuyTotalLabel')}>
            {formatCurrency(receipt.total)}
          </Fact>
        </Facts>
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
