/*
 * Wraps the requests of the area so that callers get the payload and not the response around it.
 * Fixed endpoints go through cryptoApi, while followLink serves the addresses that come as a
 * CryptoLink. Nothing is caught here, so a failed request rejects and the caller has to deal with
 * it.
 */
import {
  CryptoCurrencyApi,
  type CryptoBalance,
  type CryptoEligibility,
  type CryptoEnrollRequest,
  type CryptoFundingAccount,
  type CryptoLink,
  type CryptoLookback,
  type CryptoOrderRequest,
  type CryptoPriceHistory,
  type CryptoQuote,
  type CryptoReceipt,
  type CryptoRestrictions,
  type CryptoTaxInformation,
  type CryptoTransactionPage,
} from '@/api/crypto';
import { createApiClient, followLink, type RequestOptions } from '@/core/rest';

export const cryptoApi = createApiClient(CryptoCurrencyApi);

/** As it stands in the address. */
type AccountId = string | number;

export const getEligibility = async (): Promise<CryptoEligibility> => (await cryptoApi.getEligibility()).data;

export const enrollUser = async (request: CryptoEnrollRequest) => (await cryptoApi.enrollUser(request)).data;

/**
 * Drops the answer: the caller learns only that the update went through, or gets the rejection.
 */
export async function updateTaxInformation(information: CryptoTaxInformation): Promise<void> {
  await cryptoApi.updateTaxInformation(information);
}

/**
 * The id may come as text from the address, while the client is given a number: "42" is sent as
 * 42. The text must therefore be numeric, here and in the other calls that take an id.
 */
export const getCurrentBalance = async (id: AccountId): Promise<CryptoBalance> =>
  (await cryptoApi.getCurrentBalance(Number(id))).data;

export const getRestrictions = async (id: AccountId): Promise<CryptoRestrictions> =>
  (await cryptoApi.getRestrictions(Number(id))).data;

/**
 * No data becomes an empty list, so callers can go through the result without a check.
 */
export const getFundingAccounts = async (): Promise<CryptoFundingAccount[]> =>
  (await cryptoApi.getFundingAccounts()).data ?? [];

export const getOrderQuote = async (id: AccountId, order: CryptoOrderRequest): Promise<CryptoQuote> =>
  (await cryptoApi.getOrderQuote(Number(id), order)).data;

/** Buys or sells. The link names the address alone: this is always a POST without a body. */
export const executeCryptoQuote = ({ href }: CryptoLink, options?: RequestOptions): Promise<CryptoReceipt> =>
  followLink({ href, type: 'POST' }, undefined, options);

/** A point without its price has no place in the line. */
export async function getPriceHistory(lookback: CryptoLookback): Promise<CryptoPriceHistory> {
  const { data } = await cryptoApi.getPriceHistory({ lookback });
  // Drops a point if either value is missing or zero, and keeps the other fields of the answer.
  // Without a history the field stays undefined instead of becoming an empty list.
  return { ...data, history: data.history?.filter(({ timestamp, marketExchangeRate }) => timestamp && marketExchangeRate) };
}

export const getOrders = async (id: AccountId, page: number): Promise<CryptoTransactionPage> =>
  (await cryptoApi.getOrders(Number(id), { page })).data;

/**
 * Hands on the address alone, so a type in the link has no effect here, unlike in
 * fetchCryptoReceipt, which follows the link as given.
 */
export const getMoreOrders = ({ href }: CryptoLink): Promise<CryptoTransactionPage> => followLink({ href });

export const fetchCryptoReceipt = (link: CryptoLink): Promise<CryptoReceipt> => followLink(link);
