/**
 * Defines the ids of the two tabs, as constants and as a type.
 */
export const CryptoTab = { Trade: 'TRADE', Transactions: 'TRANSACTIONS' } as const;
export type CryptoTab = (typeof CryptoTab)[keyof typeof CryptoTab];
