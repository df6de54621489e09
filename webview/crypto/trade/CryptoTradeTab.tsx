/*
 * Shows the market price, its change and a chart over a chosen period, with buttons that open the
 * trade drawer. Choosing a period loads its prices anew, while the earlier ones stay in view,
 * marked with the period they belong to. Without prices, or after a failed load, a notice with a
 * retry replaces the chart. The drawer stays rendered beside the card when closed, and a counter
 * in its key gives each opening a fresh one.
 */
import { ArrowDown, ArrowUp, RotateCw } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { CryptoLookback, CryptoOrderType } from '@/api/crypto';
import { mediaQueries } from '@/core/theme';
import { Button } from '@/ui-kit/buttons/Button';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Select } from '@/ui-kit/forms/Select';
import { formatCurrency, formatDecimal } from '@/ui-kit/format';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Card } from '@/ui-kit/layout/Card';
import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { notifyError } from '@/ui-kit/notifications';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { InfoTooltip } from '@/ui-kit/overlays/InfoTooltip';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { getPriceHistory } from '../cryptoRequests';
import { cryptoText } from '../cryptoText';
import { CryptoPriceHistoryChart } from './CryptoPriceHistoryChart';
import { CryptoTradeDrawer } from './CryptoTradeDrawer';

interface CryptoTradeTabProps {
  isLoadingRestrictions: boolean;
  /**
   * Decides whether the buy button is there at all, as canSellCrypto does for selling.
   */
  canBuyCrypto: boolean;
  canSellCrypto: boolean;
  /**
   * Called at each closing of the drawer, whether or not a trade was made.
   */
  refetchBalance: () => void;
  onShowTransactions: () => void;
}

const useStyles = makeStyles({
  card: {
    'display': 'grid',
    'gridTemplateColumns': 'minmax(0, 1fr)',
    'gap': '0.75rem',
    'padding': '1rem',
    [mediaQueries.md.min]: { justifyItems: 'center', '& > .crypto-price-chart': { justifySelf: 'stretch' } },
  },
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '0.5rem 1rem' },
  change: { display: 'inline-flex', alignItems: 'center', gap: '0.25rem' },
  // Of another period than the one that is chosen beside it, which keeps its place.
  outdated: { visibility: 'hidden' },
  buttons: { 'display': 'flex', 'gap': '1rem', 'width': '100%', 'maxWidth': 400, '& > *': { flex: 1 } },
  period: { minWidth: 'min(9rem, 60vw)' },
});

/**
 * Width and height of the placeholder bars, from top to bottom. Each pair also serves as the key
 * of its bar, so no two may be equal.
 */
const skeleton = [
  [200, 25],
  [300, 40],
  ['100%', 160],
  [200, 35],
  [250, 35],
] as const;

function CryptoTradeTabLoader() {
  return (
    <Card ref={standsAlone} noGutters className={useStyles().card} aria-busy>
      {skeleton.map(([width, height]) => (
        <ContentLoader key={`${width} ${height}`} width={width} height={height} align="center" />
      ))}
    </Card>
  );
}

/** The price now and before, and the way to buy and sell. */
export function CryptoTradeTab(props: CryptoTradeTabProps) {
  const { isLoadingRestrictions, canBuyCrypto, canSellCrypto, refetchBalance, onShowTransactions } = props;
  const classes = useStyles();
  const periods = [
    { value: CryptoLookback.Day, label: cryptoText('tradeTimeframeDay') },
    { value: CryptoLookback.Week, label: cryptoText('tradeTimeframeWeek') },
    { value: CryptoLookback.Month, label: cryptoText('tradeTimeframeMonth') },
    { value: CryptoLookback.Year, label: cryptoText('tradeTimeframeYear') },
    { value: CryptoLookback.FiveYear, label: cryptoText('tradeTimeframeFiveYears') },
  ];
  // Changes at once when another period is chosen, while prices.lookback follows when the prices
  // arrive. In between, the percentage is hidden but keeps its space, and the chart goes on using
  // the period of its own data.
  const [lookback, setLookback] = useState<CryptoLookback>(CryptoLookback.Day);
  // The prices name the period they belong to, for the next one may still be loading.
  const [prices, { isLoading, error }, reload] = useAsync(
    async () => ({ ...(await getPriceHistory(lookback)), lookback }),
    { watchers: [lookback], onError: (failure) => notifyError({ message: failure }) },
  );
  // What was chosen last stays while the drawer slides out.
  const [order, setOrder] = useState({ type: CryptoOrderType.Buy as CryptoOrderType, isOpen: false, opening: 0 });

  // Kept in a ref, as it must outlast a render but needn't cause one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting reload when the tab goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Waits 300 ms after the last press, so quick presses cause one request: pressed at 0, 100 and
  // 200 ms, it reloads at 500 ms.
  const refresh = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void reload(), 300);
  };

  const close = () => {
    // Leaves type and opening alone. A changed type would swap the texts of the drawer while it
    // slides out, and a changed opening would replace it before it has done so.
    setOrder((last) => ({ ...last, isOpen: false }));
    refetchBalance();
  };
  // Raising opening changes the drawer's key, so React mounts a new one at the first step with no
  // data. After a first trade with key 1, the next starts with key 2, even if it is of the same
  // type.
  const start = (type: CryptoOrderType) => setOrder(({ opening }) => ({ type, isOpen: true, opening: opening + 1 }));

  // Stands below the hooks, which must run on every render. Later loads don't come here, since the
  // earlier prices are still there: the card and an open drawer stay in place while a new period
  // loads.
  if (isLoadingRestrictions || (!prices && isLoading)) return <CryptoTradeTabLoader />;
  // Without prices it is 0, but the percentage isn't drawn then.
  const change = prices?.percentageChange ?? 0;
  // No change at all counts as a rise: 0 gets the upward arrow and the colour of a gain, -1.5 the
  // downward arrow and the error colour.
  const Arrow = change < 0 ? ArrowDown : ArrowUp;
  return (
    <>
      <Card noGutters className={classes.card}>
        <Text>
          {cryptoText('tradeTabHeader')}{' '}
          <InfoTooltip title={cryptoText('tradeMarketPriceTooltipTitle')} text={cryptoText('tradeMarketPriceTooltipText')} />
        </Text>
        {prices && (
          <div className={classes.row}>
            <Text size="h1" weight="bold">
              {formatCurrency(prices.marketExchangeRate)}
            </Text>
            <IconButton
              text
              color="callToAction"
              aria-label={cryptoText('tradeRefreshButtonLabel')}
              title={cryptoText('tradeRefreshButtonLabel')}
              onClick={refresh}
            >
              <RotateCw size="1.25rem" aria-hidden />
            </IconButton>
          </div>
        )}
        {prices && error === undefined ? (
          <CryptoPriceHistoryChart history={prices.history} lookback={prices.lookback} />
        ) : (
          <LoadFailure text={cryptoText('priceChartFailed')} error={error} onRetry={reload} />
        )}
        <div className={classes.row}>
          {prices && (
            <Text
              color={change < 0 ? 'error.main' : 'callToAction.main'}
              weight="bold"
              className={cx(classes.change, prices.lookback !== lookback && classes.outdated)}
            >
              <Arrow size="1.25rem" aria-hidden />
              {formatDecimal(change)}%
            </Text>
          )}
          <Select
            label={cryptoText('tradeTimeframeLabel')}
            hideLabel
            className={classes.period}
            options={periods}
            optionLabel="label"
            value={periods.find(({ value }) => value === lookback)}
            onChange={(period) => period && setLookback(period.value)}
          />
        </div>
        <div className={classes.buttons}>
          {canBuyCrypto && (
            <Button color="callToAction" onClick={() => start(CryptoOrderType.Buy)}>
              {cryptoText('tradeBuyButton')}
            </Button>
          )}
          {canSellCrypto && (
            <Button color="callToAction" onClick={() => start(CryptoOrderType.Sell)}>
              {cryptoText('tradeSellButton')}
            </Button>
          )}
        </div>
      </Card>
      <CryptoTradeDrawer
        key={order.opening}
        isOpen={order.isOpen}
        type={order.type}
        onClose={close}
        onShowTransactions={() => {
          // Goes through close, so that the balance is fetched again here too, before the view
          // changes to the transactions.
          close();
          onShowTransactions();
        }}
      />
    </>
  );
}
