/*
 * Draws the price history as an area chart and puts it into words too. The same points give the
 * curve, the summary with its first and last date and its lowest and highest price, and the label
 * of each point. The lookback decides how precise the dates are.
 */
import { CryptoLookback, type CryptoPricePoint } from '@/api/crypto';
import { AreaChart } from '@/ui-kit/charts/AreaChart';
import { formatCurrency } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useComponentTheme } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { CryptoDateFormat, formatMoment } from '../cryptoDates';
import { cryptoText } from '../cryptoText';

/**
 * Short spans need the time of day; a lookback without an entry here falls back to the plain date
 * in dateOf.
 */
const dateFormats: Record<string, CryptoDateFormat | undefined> = {
  [CryptoLookback.Day]: CryptoDateFormat.TimeZone,
  [CryptoLookback.Week]: CryptoDateFormat.DateTimeZoneComma,
};

interface CryptoPriceHistoryChartProps {
  history?: readonly CryptoPricePoint[];
  lookback: CryptoLookback;
}

export function CryptoPriceHistoryChart({ history = [], lookback }: CryptoPriceHistoryChartProps) {
  const isMobile = useIsMobile();
  const { historyChart } = useComponentTheme('crypto');
  // The summary takes these as start and end, so the history must come in order of time. With a
  // single point both are the same.
  const [first, last] = [history[0], history.at(-1)];
  // An empty history must stop here: Math.min and Math.max would give Infinity and -Infinity for
  // no prices.
  if (!first || !last) return <Text as="p">{cryptoText('priceChartEmpty')}</Text>;
  const dateOf = ({ timestamp }: CryptoPricePoint) =>
    formatMoment(timestamp, dateFormats[lookback] ?? CryptoDateFormat.DateComma);
  const prices = history.map(({ marketExchangeRate }) => marketExchangeRate);
  return (
    <AreaChart
      className="crypto-price-chart"
      height={isMobile ? 150 : 200}
      color={historyChart}
      points={history.map(({ timestamp, marketExchangeRate }) => ({ x: Date.parse(timestamp), y: marketExchangeRate }))}
      description={cryptoText('priceChartLabel', {
        from: dateOf(first),
        to: dateOf(last),
        min: formatCurrency(Math.min(...prices)),
        max: formatCurrency(Math.max(...prices)),
      })}
      describePoint={(index) => `${dateOf(history[index]!)}: ${formatCurrency(history[index]!.marketExchangeRate)}`}
    />
  );
}
