import { useState } from 'react';
import { CryptoOrderType } from '@/api/crypto';
import { useParams } from '@/core/router';
import { Button } from '@/ui-kit/buttons/Button';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { formatCurrencyIntl, formatDecimal } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { Alert } from '@/ui-kit/layout/Alert';
import { Card } from '@/ui-kit/layout/Card';
import { notifySuccess, notifyWarning } from '@/ui-kit/notifications';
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
  /** While the bank works on the trade nothing else may happen. */
  onBusyChange: (isBusy: boolean) => void;
  /** Nobody knows whether the trade was made. */
  onUncertain: () => void;
  onShowTransactions: () => void;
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
export function CryptoQuoteReview({ type, onBusyChange, onUncertain, onShowTransactions }: CryptoQuoteReviewProps) {
  const { id = '' } = useParams();
  const { data, done } = useWizard<TradeData>();
  const [quote, setQuote] = useState(data?.orderQuoteData);
  const [isUncertain, setUncertain] = useState(false);
  const isShown = useIsShown();
  const order = data?.cryptoTradeFormValues;
  if (!quote || !order) return null;

  if (isUncertain) {
    return (
      <div className={cryptoColumn}>
        <Alert status="warning" mb={3}>
          <Text as="p" weight="bold">
            {cryptoText('drawerReviewUncertainTitle')}
          </Text>
          {cryptoText('drawerReviewUncertainText')}
        </Alert>
        <Button block color="callToAction" onClick={onShowTransactions}>
          {cryptoText('drawerReviewUncertainButton')}
        </Button>
      </div>
    );
  }

  const { receipt, exchangeRate, cryptoCurrency, account, links } = quote;
  const isSale = type === CryptoOrderType.Sell;
  const isPurchase = quote.type === CryptoOrderType.Buy;
  const feePercentage = receipt.feePercentage ? formatDecimal(receipt.feePercentage * 100) : '';

  const execute = async () => {
    if (!links?.execute) return;
    onBusyChange(true);
    try {
      const orderReceiptData = await executeCryptoQuote(links.execute);
      if (isShown()) done({ ...data, orderReceiptData, orderQuoteData: quote });
      else notifySuccess({ message: cryptoText(isSale ? 'drawerReceiptSellSubtitle' : 'drawerReceiptBuySubtitle') });
    } finally {
      onBusyChange(false);
    }
  };
  const requestNewQuote = async () => {
    // Of its own type: who sells everything still does, whatever it is worth by now.
    const renewed = await getOrderQuote(id, order);
    setQuote({ ...renewed, account });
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
        onUncertain={() => {
          // Whoever has gone elsewhere hears of it there.
          if (!isShown()) {
            const [title, message] = [cryptoText('drawerReviewUncertainTitle'), cryptoText('drawerReviewUncertainText')];
            notifyWarning({ title, message });
            return;
          }
          setUncertain(true);
          onUncertain();
        }}
      />
      <CryptoDisclosure
        type={isPurchase ? CryptoDisclosureType.TradeReviewBuyInfo : CryptoDisclosureType.TradeReviewSellInfo}
        color="grey.dark"
      />
    </div>
  );
}
