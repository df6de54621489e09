/*
 * Binds the cryptocurrency endpoints to typed methods and describes the data they exchange.
 * `CryptoCurrencyApi` gets its methods from `serviceClass`, so a call takes the path values in
 * path order, then the body or query, then the options, and goes out through the adapter given to
 * the constructor. A trade runs in two steps: `getOrderQuote` posts the order, then `executeOrder`
 * names a quote by id and answers with a receipt. The types are not checked at run time, so
 * optional fields need a guard.
 */
import { answer, body, get, post, put, query, serviceClass, type ServerValue } from './frame';

/**
 * `getOrders(7, { page: 2 })` becomes a GET of `/v4/crypto/currency/account/7/transactions` with
 * `queryParams` of `{ page: 2 }`; without the query no page is sent at all. `executeOrder` takes
 * no body, only the two ids in its path. `updateTaxInformation` names no answer, so its result is
 * typed `unknown`.
 */
export class CryptoCurrencyApi extends serviceClass({
  executeOrder: post('/v4/crypto/currency/account/{accountId}/orders/execute/{quoteId}', answer<CryptoReceipt>()),
  getOrderQuote: post(
    '/v4/crypto/currency/account/{accountId}/orders/quote',
    body<CryptoOrderRequest>(),
    answer<CryptoQuote>(),
  ),
  getReceipt: get('/v4/crypto/currency/account/{accountId}/receipts/{receiptId}', answer<CryptoReceipt>()),
  getOrders: get(
    '/v4/crypto/currency/account/{accountId}/transactions',
    query<{ page: number }>(),
    answer<CryptoTransactionPage>(),
  ),
  getCurrentBalance: get('/v4/crypto/currency/accounts/{accountId}/current', answer<CryptoBalance>()),
  getRestrictions: get('/v4/crypto/currency/accounts/{accountId}/restrictions', answer<CryptoRestrictions>()),
  enrollUser: post('/v4/crypto/currency/enroll', body<CryptoEnrollRequest>(), answer<{ userAccountId: number }>()),
  getEligibility: get('/v4/crypto/currency/enroll', answer<CryptoEligibility>()),
  getFundingAccounts: get('/v4/crypto/currency/fundingAccounts', answer<CryptoFundingAccount[]>()),
  getPriceHistory: get(
    '/v4/crypto/currency/history',
    query<{ lookback: CryptoLookback }>(),
    answer<CryptoPriceHistory>(),
  ),
  getLinks: get('/v4/crypto/currency/links', answer<Record<string, CryptoLink>>()),
  updateTaxInformation: put('/v4/crypto/currency/w9', body<CryptoTaxInformation>()),
}) {}

export const CryptoOrderType = { Buy: 'BUY', Sell: 'SELL', SellAll: 'SELL_ALL' } as const;
/**
 * Shares its name with the constant: the constant gives the values, this gives the type.
 * `ServerValue` also admits texts outside the list, so a `switch` over the three still needs a
 * default branch.
 */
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

export interface CryptoLink {
  href: string;
  /** Absent on links for the customer, such as a phone number. */
  type?: string;
}

export interface CryptoEligibility {
  eligibilityStatus: CryptoEligibilityStatus;
  enrollmentStatus: CryptoEnrollmentStatus;
  /** The account of a customer who has joined. */
  userAccountId?: number;
  /** Whether the question has to be asked. */
  ageVerification?: boolean;
  /**
   * Both verification flags may be absent here but are required in `CryptoEnrollRequest`, so
   * undefined has to become a definite true or false before enrolling.
   */
  additionalVerification?: boolean;
}

/** What the tax office wants to know (form W-9). */
export interface CryptoTaxInformation {
  firstName: string;
  middleName: string;
  lastName: string;
  taxClassification: CryptoTaxClassification;
  /** Nine digits. */
  taxIdNumber: string;
  /** 1 to 12. */
  exemptPayeeCode?: number;
  address: string;
  city: string;
  /** Abbreviation. */
  state: string;
  postalCode: string;
  userCertification: boolean;
}

export interface CryptoEnrollRequest {
  ageVerification: boolean;
  additionalVerification: boolean;
  agreementAcknowledgement: CryptoAgreementAcknowledgement;
  /**
   * The same shape that `updateTaxInformation` sends on its own, so a change to it alters both
   * requests.
   */
  w9: CryptoTaxInformation;
}

export interface CryptoAmount {
  amount: number;
  currencyCode: CryptoCurrencyCode;
}

export interface CryptoBalance {
  /** What the holding is worth in dollars. */
  physicalCurrency?: CryptoAmount;
  cryptoCurrency?: CryptoAmount;
  asOfTimestamp?: string;
}

/** An account that can pay for a trade, or take its proceeds. */
export interface CryptoFundingAccount {
  userAccountId: number;
  nickname?: string;
  name?: string;
  maskedAccountNumber?: string;
  /**
   * May be absent, which differs from a `preferredBalance` of 0: test for undefined, not for
   * truthiness.
   */
  balance?: { preferredBalance: number };
}

export interface CryptoOrderRequest {
  /** The funding account. */
  userAccountId: number;
  /** Dollars. */
  amount: number;
  type: CryptoOrderType;
  currency: CryptoCurrencyCode;
}

export interface CryptoQuote {
  type: CryptoOrderType;
  /** Dollars for one unit. */
  exchangeRate: number;
  /**
   * In units of its own `currencyCode`, not dollars: at an `exchangeRate` of 40000, an amount of
   * 0.005 is worth 200 dollars.
   */
  cryptoCurrency: CryptoAmount;
  /** The fee's rate is a fraction: 0.02 means 2 %. */
  receipt: { subtotal: number; fee: number; feePercentage?: number; total: number };
  links?: { execute?: CryptoLink };
}

export interface CryptoReceipt {
  transactionReceiptId: string;
  transactionDate: string;
  type: CryptoOrderType;
  exchangeRate: number;
  cryptoCurrency: CryptoAmount;
  subtotal: number;
  /**
   * Optional here although the quote's `fee` is required, so code that shows both must cope with a
   * receipt without one.
   */
  fee?: number;
  feePercentage?: number;
  total: number;
  /** The funding account. */
  accountName: string;
  /** The account holder. */
  name: string;
  phoneNumber?: string;
  address?: { line1?: string; line2?: string; city?: string; stateProvinceCode?: string; postalCode?: string };
}

export interface CryptoTransaction {
  transferId?: string;
  status?: CryptoTransactionStatus;
  type: CryptoOrderType;
  transactionDate: string;
  cryptoCurrency: CryptoAmount;
  /**
   * Holds the number alone: no `currencyCode` comes with it, unlike `cryptoCurrency` beside it.
   */
  physicalCurrency: Pick<CryptoAmount, 'amount'>;
  links?: { receipt?: CryptoLink };
}

export interface CryptoTransactionPage {
  transactions: CryptoTransaction[];
  /** Without `next` on the last page. */
  links?: { next?: CryptoLink };
}

export interface CryptoPricePoint {
  timestamp: string;
  marketExchangeRate: number;
}

export interface CryptoPriceHistory {
  marketExchangeRate: number;
  /** In percent, not a fraction. */
  percentageChange: number;
  history?: CryptoPricePoint[];
}

/** The first entry of each list decides. */
export interface CryptoRestrictions {
  /**
   * With a `RELEASED` entry followed by an `ACTIVE` one, `RELEASED` counts. The list may be absent
   * or empty, so reading the status of entry 0 needs a guard for both.
   */
  buy?: { status: CryptoRestrictionStatus }[];
  sell?: { status: CryptoRestrictionStatus }[];
}
