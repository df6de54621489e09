import type { ServerValue } from './frame';

export const CryptoOrderType = { Buy: 'BUY', Sell: 'SELL', SellAll: 'SELL_ALL' } as const;
export type CryptoOrderType = ServerValue<typeof CryptoOrderType>;

export const CryptoLookback = {
  Day: 'DAY',
  Week: 'WEEK',
  Month: 'MONTH',
  Year: 'YEAR',
  FiveYear: 'FIVE_YEAR',
} as const;
export type CryptoLookback = ServerValue<typeof CryptoLookback>;

export const CryptoEligibilityStatus = { Eligible: 'ELIGIBLE', Ineligible: 'INELIGIBLE' } as const;
export type CryptoEligibilityStatus = ServerValue<typeof CryptoEligibilityStatus>;

export const CryptoEnrollmentStatus = { Enrolled: 'ENROLLED', NotEnrolled: 'NOT_ENROLLED' } as const;
export type CryptoEnrollmentStatus = ServerValue<typeof CryptoEnrollmentStatus>;

export const CryptoAgreementAcknowledgement = { Accept: 'ACCEPT', Cancelled: 'CANCELLED', Pending: 'PENDING' } as const;
export type CryptoAgreementAcknowledgement = ServerValue<typeof CryptoAgreementAcknowledgement>;

export const CryptoCurrencyCode = { Usd: 'USD', Btc: 'BTC' } as const;
export type CryptoCurrencyCode = ServerValue<typeof CryptoCurrencyCode>;

export const CryptoTransactionStatus = { Pending: 'PENDING', Posted: 'POSTED', Voided: 'VOIDED' } as const;
export type CryptoTransactionStatus = ServerValue<typeof CryptoTransactionStatus>;

export const CryptoRestrictionStatus = {
  /** The customer may not trade. */
  Active: 'ACTIVE',
  Released: 'RELEASED',
} as const;
export type CryptoRestrictionStatus = ServerValue<typeof CryptoRestrictionStatus>;

export const CryptoTaxClassification = { Individual: 'INDIVIDUAL' } as const;
export type CryptoTaxClassification = ServerValue<typeof CryptoTaxClassification>;
