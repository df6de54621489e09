import type { CryptoAmount } from '@/api/crypto';
import { formatDecimal } from '@/ui-kit/format';

/** "0.02140000 BTC" */
export const formatCoins = (coins: CryptoAmount | undefined): string =>
  coins ? `${formatDecimal(coins.amount, { decimalPlaces: 8 })} ${coins.currencyCode ?? ''}`.trim() : '';
