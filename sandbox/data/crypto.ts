/*
 * Simulates trading in Bitcoin: a price that depends only on the time, quotes that hold briefly,
 * and trades that move money and coins. A quote is made first and stored under an id; executing
 * that id books the payment, changes the holding, revalues the account and puts a receipt on top
 * of the trade list. Trades, open quotes and accepted terms are kept per profile. Past trades are
 * made up on first use so that they add up to the coins the account holds. Functions that can
 * refuse return a message instead of an object.
 */
import type {
  CryptoEligibility,
  CryptoLookback,
  CryptoOrderRequest,
  CryptoPriceHistory,
  CryptoQuote,
  CryptoReceipt,
  CryptoTransaction,
} from '../../webview/api/crypto';
import type { World } from '../area';
import { bankDate, bankDateTime } from '../dates';
import { currentCustomer, currentProfile, nameOfUser, profilePart } from '../session';
import { accountsOf, findAccount, type BankAccount } from './accounts';
import { figures, PAYS_FOR_TRADES, sampleTrades } from './sampleTrades';
import { availableCents, bookPayment, toCents } from './transactions';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

/** At this price the holding is worth what the accounts show on the first day. */
const FIRST_PRICE = 84_434.58;
/**
 * Milliseconds, measured on the world's clock like the time a quote was made.
 */
const QUOTE_HOLDS = 30_000;
export const PAGE_SIZE = 10;

/**
 * Eight decimals are the smallest unit of a Bitcoin; rounding to them also removes floating-point
 * remainders after adding or dividing.
 */
const roundCoins = (amount: number) => Math.round(amount * 1e8) / 1e8;

/** Moves a little each minute, and more over the years; the same moment always has the same price. */
function priceAt(world: World, moment: Date | number): number {
  // Whole minutes since the first day, negative for earlier moments. Rounding down gives all
  // moments within a minute the same price.
  const minutes = Math.floor((Number(moment) - world.firstDay().getTime()) / MINUTE);
  const days = minutes / 1440;
  const sway =
    0.003 * Math.sin(minutes / 11) + 0.012 * Math.sin(minutes / 97) + 0.05 * Math.sin(days / 9) + 0.2 * Math.sin(days / 210);
  // The waves together add or take at most 0.265, and the trend adds a quarter per 1,000 days.
  // Going back 1,825 days still leaves a factor above 0.27, so the price stays positive. At minute
  // 0 both are 0 and the result is the first price itself.
  return Math.round(FIRST_PRICE * (1 + sway + days / 4000) * 100) / 100;
}

const lookbackDays: Record<string, number> = { DAY: 1, WEEK: 7, MONTH: 30, YEAR: 365, FIVE_YEAR: 1825 };

export function priceHistory(world: World, lookback: CryptoLookback): CryptoPriceHistory | undefined {
  const days = lookbackDays[lookback];
  // A period that isn't in the table gives undefined rather than an empty history.
  if (!days) return undefined;
  const now = world.now().getTime();
  const steps = 60;
  const history = Array.from({ length: steps + 1 }, (_, step) => {
    // Gives 61 points, oldest first, with the last one exactly now. For DAY they are 24 minutes
    // apart.
    const moment = now - ((steps - step) * days * DAY) / steps;
    return { timestamp: bankDateTime(new Date(moment)), marketExchangeRate: priceAt(world, moment) };
  });
  const marketExchangeRate = priceAt(world, now);
  const before = history[0]!.marketExchangeRate;
  // The change is measured from the oldest point: from 80,000 to 84,000 is 5. It isn't rounded
  // here.
  return { marketExchangeRate, percentageChange: ((marketExchangeRate - before) / before) * 100, history };
}

interface Trade {
  status: 'PENDING' | 'POSTED' | 'VOIDED';
  receipt: CryptoReceipt;
}

interface OpenQuote {
  quote: CryptoQuote;
  fundingAccountId: number;
  /**
   * Milliseconds; set to minus infinity once the quote has been used.
   */
  madeAt: number;
}

interface CryptoAccount {
  /** Newest first. */
  trades: Trade[];
  /**
   * Keyed by the id that ends the quote's execute link.
   */
  quotes: Map<string, OpenQuote>;
  accepted: Set<string>;
}

/**
 * Name, phone and address are taken from the profile at the time of the call and stored in the
 * receipt. The number only makes the receipt id: 12 gives QC-700012.
 */
function describeTrade(
  world: World,
  order: Pick<CryptoReceipt, 'type' | 'exchangeRate' | 'cryptoCurrency'> & CryptoQuote['receipt'],
  number: number,
  moment: Date,
  accountName: string,
): CryptoReceipt {
  const { physicalAddress, phoneNumbers } = currentProfile(world);
  const { line1, line2, city, state, postalCode } = physicalAddress;
  return {
    ...order,
    transactionReceiptId: `QC-${String(700_000 + number)}`,
    transactionDate: bankDateTime(moment),
    accountName,
    name: nameOfUser(world),
    phoneNumber: phoneNumbers[0]?.value,
    address: { line1, line2, city, stateProvinceCode: state, postalCode },
  };
}

function seedTrades(world: World): Trade[] {
  const account = bitcoinAccount(world);
  // Without an account, or with an empty one, there is no holding to explain and so no history.
  if (!account?.cryptoAmount) return [];
  const payingAccount = findAccount(world, PAYS_FOR_TRADES)?.nickname ?? '';
  const trades = sampleTrades.map(([daysAgo, type, dollars, status = 'POSTED'], index): Trade => {
    // In the afternoon, whatever the hour of the first request.
    const moment = new Date(Date.parse(`${bankDate(world.firstDay())}T19:05:00Z`) - daysAgo * DAY);
    const exchangeRate = priceAt(world, moment);
    const cryptoCurrency = { amount: roundCoins(dollars / exchangeRate), currencyCode: 'BTC' };
    // The price is that of the trade's own moment, and the table's dollars are passed on as cents.
    const order = { type, exchangeRate, cryptoCurrency, ...figures(type, dollars * 100) };
    // Numbers count down to 1 because the list runs from newest to oldest; 0 is left for the
    // opening purchase added below.
    return { status, receipt: describeTrade(world, order, sampleTrades.length - index, moment, payingAccount) };
  });
  // The first purchase is what the rest leaves of the holding.
  const held = trades.reduce(
    (sum, { status, receipt: { type, cryptoCurrency } }) =>
      status === 'POSTED' ? sum + (type === 'BUY' ? cryptoCurrency.amount : -cryptoCurrency.amount) : sum,
    0,
  );
  const moment = new Date(Date.parse(`${bankDate(world.firstDay())}T15:40:00Z`) - 700 * DAY);
  const exchangeRate = priceAt(world, moment);
  // Only posted trades count. If the account holds 0.5 and the samples bought 0.2 and sold 0.05,
  // they explain 0.15 and the opening purchase has to be 0.35.
  const amount = roundCoins(account.cryptoAmount - held);
  const order = {
    type: 'BUY',
    exchangeRate,
    cryptoCurrency: { amount, currencyCode: 'BTC' },
    ...figures('BUY', toCents(amount * exchangeRate)),
  };
  // Placed last because it is the oldest, 700 days before the first day.
  return [...trades, { status: 'POSTED', receipt: describeTrade(world, order, 0, moment, payingAccount) }];
}

/**
 * A customer who already has a Bitcoin account starts with the terms accepted; anyone else starts
 * with none.
 */
const cryptoOf = (world: World): CryptoAccount =>
  profilePart(world, 'crypto', () => ({
    trades: seedTrades(world),
    quotes: new Map(),
    accepted: new Set(bitcoinAccount(world) ? acceptable : []),
  }));

const bitcoinAccount = (world: World): BankAccount | undefined =>
  accountsOf(world).find(({ source }) => source === 'CRYPTO');

/** Values the holding at the price of the moment, for every screen alike. */
export function revalue(world: World, account: BankAccount): void {
  // Part cents are dropped, so 1234.567 is shown as 1234.56. Rounding to eight decimals first
  // keeps a float such as 99.99999999999 from losing a whole cent. The balance is overwritten, so
  // the coins are the real record and the dollars follow from them.
  account.balance = Math.floor(roundCoins((account.cryptoAmount ?? 0) * priceAt(world, world.now())) * 100) / 100;
}

export function eligibilityOf(world: World): CryptoEligibility {
  const account = bitcoinAccount(world);
  const { userName } = currentCustomer(world);
  // The sign-in name picks the case to try out: "questions" is asked for both verifications, and
  // "captcha" is not eligible.
  const isAsked = userName === 'questions';
  return {
    eligibilityStatus: userName === 'captcha' ? 'INELIGIBLE' : 'ELIGIBLE',
    enrollmentStatus: account ? 'ENROLLED' : 'NOT_ENROLLED',
    ...(account && { userAccountId: account.id }),
    ageVerification: isAsked,
    additionalVerification: isAsked,
  };
}

/** Own accounts with money in them, as far as the customer sees them. */
export const fundingAccounts = (world: World) =>
  accountsOf(world)
    .filter(({ source, type, hidden, removedFromAccounts }) => source === 'INTERNAL' && type === 'ASSET' && !hidden && !removedFromAccounts)
    .map(({ id, nickname, name, accountNumber, balance = 0 }) => ({
      userAccountId: id,
      nickname,
      name,
      maskedAccountNumber: accountNumber,
      balance: { preferredBalance: balance },
    }));

/** The quote, or why there is none. */
export function makeQuote(world: World, account: BankAccount, order: CryptoOrderRequest): CryptoQuote | string {
  // Searching the funding accounts, not all accounts, rules out hidden, removed and external ones
  // and those that are not assets.
  const funding = fundingAccounts(world).find(({ userAccountId }) => userAccountId === Number(order.userAccountId));
  if (!funding) return 'Please choose one of your own accounts.';
  const exchangeRate = priceAt(world, world.now());
  const held = account.cryptoAmount ?? 0;
  const isAll = order.type === 'SELL_ALL';
  // Selling everything ignores the amount in the order and rounds down just as revalue does, so
  // the quote matches the balance shown at the same price.
  const cents = isAll ? Math.floor(roundCoins(held * exchangeRate) * 100) : toCents(order.amount);
  // Selling all takes the exact holding, so nothing is left over. Otherwise dollars are turned
  // into coins: 100 dollars at 84,434.58 are 0.00118435.
  const amount = isAll ? held : roundCoins(cents / 100 / exchangeRate);
  // Written as a negation so that NaN is refused along with zero and negative amounts.
  if (!(cents > 0)) return isAll ? 'There is nothing to sell.' : 'Please enter an amount.';
  if (order.type !== 'BUY' && amount > held) return 'You don’t hold that much Bitcoin.';
  const { quotes, trades } = cryptoOf(world);
  // A new price for the same trade keeps its number; another window may be about to make another one.
  const id = [account.id, trades.length + 1, order.type, funding.userAccountId, toCents(order.amount)].join('-');
  const quote: CryptoQuote = {
    type: order.type,
    exchangeRate,
    cryptoCurrency: { amount, currencyCode: 'BTC' },
    receipt: figures(order.type, cents),
    links: { execute: { href: `/v4/crypto/currency/account/${account.id}/orders/execute/${id}`, type: 'POST' } },
  };
  // Asking again for the same trade replaces the stored quote under its id, with a new price and a
  // new start of its time. Money isn't checked yet; that happens on execution.
  quotes.set(id, { quote, fundingAccountId: funding.userAccountId, madeAt: world.now().getTime() });
  return quote;
}

/** Carries the trade out: what it returns is the receipt, or why it was refused. */
export function executeQuote(world: World, account: BankAccount, quoteId: string): CryptoReceipt | string {
  const { quotes, trades } = cryptoOf(world);
  const open = quotes.get(quoteId);
  const now = world.now();
  // A quote is still good at exactly 30 seconds and refused after that. An unknown id gets the
  // same answer.
  if (!open || now.getTime() - open.madeAt > QUOTE_HOLDS) return 'This price is no longer valid. Please ask for a new one.';
  // The quoted price applies, even if the market price has moved since.
  const { type, exchangeRate, cryptoCurrency, receipt: money } = open.quote;
  const funding = findAccount(world, open.fundingAccountId)!;
  const isPurchase = type === 'BUY';
  if (isPurchase && toCents(money.total) > availableCents(funding)) return 'There isn’t enough money in the account.';
  const coins = roundCoins((account.cryptoAmount ?? 0) + (isPurchase ? cryptoCurrency.amount : -cryptoCurrency.amount));
  // The holding is checked again because another trade may have reduced it after this quote was
  // made.
  if (coins < 0) return 'You don’t hold that much Bitcoin.';
  const booking = bookPayment(world, {
    [isPurchase ? 'from' : 'to']: funding.id,
    amount: money.total,
    date: bankDate(now),
    name: isPurchase ? 'Bitcoin purchase' : 'Bitcoin sale',
  });
  // The booking can refuse even after the check above, and then coins, quote and trade list must
  // stay as they were. That is why they are changed only below this line.
  if (booking.status !== 'BOOKED') return 'There isn’t enough money in the account.';
  // Makes the quote's age infinite, so sending the same id twice can't trade twice.
  quotes.set(quoteId, { ...open, madeAt: -Infinity });
  account.cryptoAmount = coins;
  revalue(world, account);
  const order = { type, exchangeRate, cryptoCurrency, ...money };
  // The list is counted before the new trade is added. The seeded trades use the numbers from 0 up
  // to one less than its length, so this number is free.
  const receipt = describeTrade(world, order, trades.length, now, funding.nickname || funding.name);
  // The longer list also changes the number inside the next quote's id, so repeating an identical
  // order gets an id of its own.
  trades.unshift({ status: 'POSTED', receipt });
  return receipt;
}

/**
 * Looks only through the trades of the profile in use; a receipt of another profile gives
 * undefined.
 */
export const findReceipt = (world: World, id: unknown): CryptoReceipt | undefined =>
  cryptoOf(world).trades.find(({ receipt }) => receipt.transactionReceiptId === id)?.receipt;

export function tradesPage(world: World, account: BankAccount, page: number) {
  const { trades } = cryptoOf(world);
  const path = `/v4/crypto/currency/account/${account.id}`;
  // Pages count from 0. With 25 trades, pages 0 and 1 link to a next one; page 2 ends at 30 and
  // doesn't. A page past the end is an empty list.
  const end = (page + 1) * PAGE_SIZE;
  return {
    transactions: trades.slice(page * PAGE_SIZE, end).map(({ status, receipt }): CryptoTransaction => {
      const { transactionReceiptId: transferId, type, transactionDate, cryptoCurrency, total } = receipt;
      const links = { receipt: { href: `${path}/receipts/${transferId}`, type: 'GET' } };
      return { transferId, status, type, transactionDate, cryptoCurrency, physicalCurrency: { amount: total }, links };
    }),
    links: end < trades.length ? { next: { href: `${path}/transactions?page=${page + 1}`, type: 'GET' } } : {},
  };
}

/** The terms that wait for an acceptance until the customer has joined. */
const acceptable = ['termsAndConditions', 'drawerEnrollTosInfo'];

/**
 * A name outside the two listed terms is never due, whether or not it was accepted.
 */
export const isAcceptanceDue = (world: World, name: string): boolean =>
  acceptable.includes(name) && !cryptoOf(world).accepted.has(name);

/**
 * Accepting twice changes nothing, since the names are kept in a set.
 */
export const acceptDisclosure = (world: World, name: string): unknown => cryptoOf(world).accepted.add(name);
