/*
 * Drives the application’s own API client against the sandbox bank. A trade takes two steps: quote
 * gets a price with a link, and execute posts to that link. The helpers holding and paying then
 * read its two sides, the coins of account 1011 and the dollars of account 1002. The tests count
 * on the bank’s starting figures, such as 1860.05 in account 1002, whatever an earlier test has
 * spent.
 */
import { expect, test } from 'vitest';
import { CryptoCurrencyApi, type CryptoOrderRequest, type CryptoReceipt } from '../../webview/api/crypto';
import { createApiClient, httpClient } from '../../webview/core/rest';
import { useBank } from '../useBank';

const bank = useBank('customer');
const api = createApiClient(CryptoCurrencyApi);

const order = (values: Partial<CryptoOrderRequest>) => ({ userAccountId: 1002, amount: 7, type: 'BUY', currency: 'USD', ...values });
const quote = async (values: Partial<CryptoOrderRequest> = {}) => (await api.getOrderQuote(1011, order(values))).data;
const execute = async (href = '') => (await httpClient.post<CryptoReceipt>(href)).data;
/**
 * Turns a refusal into its message and a success into “done”, so a request that wrongly succeeds
 * fails the match.
 */
const reason = (request: Promise<unknown>) => request.then(() => 'done', ({ response }) => response.data.message as string);
const holding = async () => (await api.getCurrentBalance(1011)).data.cryptoCurrency?.amount;
const paying = async () =>
  (await api.getFundingAccounts()).data.find(({ userAccountId }) => userAccountId === 1002)?.balance?.preferredBalance;

test('a purchase moves the money with its fee, and the same price buys only once', async () => {
  const before = (await holding())!;
  const { links, cryptoCurrency } = await quote();
  const receipt = await execute(links?.execute?.href);
  expect(receipt).toMatchObject({ type: 'BUY', subtotal: 7, fee: 0.14, total: 7.14 });
  // The start is 1860.05, and 1860.05 - 7.14 = 1852.91.
  expect(await paying()).toBe(1852.91);
  expect(await holding()).toBeCloseTo(before + cryptoCurrency.amount, 8);
  expect((await api.getOrders(1011, { page: 0 })).data.transactions[0]?.transferId).toBe(receipt.transactionReceiptId);
  expect(await reason(execute(links?.execute?.href))).toMatch(/no longer valid/);
});

test('a price lasts half a minute, and pays for nothing that isn’t there', async () => {
  bank.setClock('2026-03-05T12:00:00-05:00');
  const old = await quote();
  bank.setClock('2026-03-05T12:00:31-05:00');
  expect(await reason(execute(old.links?.execute?.href))).toMatch(/no longer valid/);
  // The money covers the amount with 0.05 to spare, but not the fee on top. The quote is still
  // given; only executing it is refused.
  const dear = await quote({ amount: 1860 });
  expect(await reason(execute(dear.links?.execute?.href))).toMatch(/enough money/);
  // Selling too much is refused at the quote already, so there is no link to execute.
  expect(await reason(quote({ type: 'SELL', amount: 50_000 }))).toMatch(/hold that much/);
  expect(await paying()).toBe(1860.05);
});

test('selling all leaves nothing, whatever the price has become', async () => {
  bank.setClock('2026-03-05T12:00:00-05:00');
  await quote({ type: 'SELL_ALL' });
  bank.setClock('2026-03-05T13:00:00-05:00');
  await execute((await quote({ type: 'SELL_ALL' })).links?.execute?.href);
  expect(await holding()).toBe(0);
  const { data } = await httpClient.get('/v4/accounts');
  // The comma matters: without it an amount like 0.002 would match as well.
  expect(JSON.stringify(data)).toContain('"cryptoAmount":0,');
});

test('25 trades come in pages of ten', async () => {
  const pages = [0, 1, 2].map(async (page) => (await api.getOrders(1011, { page })).data);
  const loaded = await Promise.all(pages);
  expect(loaded.map(({ transactions }) => transactions.length)).toEqual([10, 10, 5]);
  expect(loaded.map(({ links }) => Boolean(links?.next))).toEqual([true, true, false]);
  // Both must be somewhere on the first page; their order and other statuses don’t matter.
  expect(loaded[0]!.transactions.map(({ status }) => status)).toEqual(expect.arrayContaining(['PENDING', 'VOIDED']));
  expect(loaded.flatMap(({ transactions }) => transactions).every(({ cryptoCurrency }) => cryptoCurrency.amount > 0)).toBe(true);
});
