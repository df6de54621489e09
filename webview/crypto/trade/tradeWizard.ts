import type { CryptoFundingAccount, CryptoOrderRequest, CryptoQuote, CryptoReceipt } from '@/api/crypto';

export const CryptoTradeStep = { Trade: 'trade', Review: 'review', Receipt: 'receipt' } as const;
export type CryptoTradeStep = (typeof CryptoTradeStep)[keyof typeof CryptoTradeStep];

/** What the steps have found out so far. */
export interface TradeData {
  /** As sent for the quote. */
  cryptoTradeFormValues?: CryptoOrderRequest;
  orderQuoteData?: CryptoQuote & { account: CryptoFundingAccount };
  orderReceiptData?: CryptoReceipt;
}
