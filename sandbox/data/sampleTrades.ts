import type { CryptoOrderType } from '../../webview/api/crypto';

type SampleTrade = [daysAgo: number, type: CryptoOrderType, dollars: number, status?: 'PENDING' | 'POSTED' | 'VOIDED'];

const FEE = 0.02;

/** Rainy Day. */
export const PAYS_FOR_TRADES = 1003;

/** What was bought and sold; the account that paid for it shows the same. */
export const sampleTrades: SampleTrade[] = [
  [1, 'BUY', 50, 'PENDING'],
  [3, 'BUY', 120],
  [9, 'BUY', 2500, 'VOIDED'],
  [12, 'SELL', 75],
  ...Array.from({ length: 20 }, (_, month): SampleTrade => [20 + month * 30, month % 7 === 5 ? 'SELL' : 'BUY', 40 + (month % 4) * 15]),
];

/** Of a trade over so many dollars. */
export function figures(type: CryptoOrderType, cents: number) {
  const fee = Math.round(cents * FEE);
  const total = type === 'BUY' ? cents + fee : cents - fee;
  return { subtotal: cents / 100, fee: fee / 100, feePercentage: FEE, total: total / 100 };
}
