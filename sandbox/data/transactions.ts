import type { World } from '../area';
import { addDays, bankDate } from '../dates';
import { dateOf, historyOf } from './accountHistory';
import { accountsOf, findAccount, type BankAccount } from './accounts';
import type { BankTransaction, CategoryShare } from './BankTransaction';
import { alertAboutFailure, alertAboutMovement } from './bookingAlerts';
import { currentProfile, profilePart } from '../session';
import { categoriesOf } from './categories';
import { logoOf } from './transactionSeeds';

export const codeGroups = ['ATM', 'Check', 'Deposit', 'Fee', 'Interest', 'Payment', 'Purchase', 'Transfer'];

export const toCents = (amount: unknown): number => Math.round(Number(amount) * 100);

const signed = ({ type, amount }: BankTransaction) => (type === 'DEBIT' ? -toCents(amount) : toCents(amount));

/** Newest first; what happened on one day stays in the bank's order. */
export const byDate = (a: BankTransaction, b: BankTransaction): number => b.date.localeCompare(a.date);

/** What the account holds, or owes, once everything pending is through. */
const ledgerBalance = ({ balance, balance2, balance2Type }: BankAccount) =>
  toCents((balance2Type === 'LEDGER' ? balance2 : balance) ?? 0);

/** By how many cents it changes the balance. What is paid with a card adds to its debt. */
export const balanceChange = ({ type }: BankAccount, transaction: BankTransaction): number =>
  type === 'LIABILITY' ? -signed(transaction) : signed(transaction);

function addBalances(transactions: BankTransaction[], account: BankAccount): void {
  let cents = ledgerBalance(account);
  for (const transaction of transactions) {
    if (transaction.status === 'PENDING') continue;
    transaction.balance = cents / 100;
    cents -= balanceChange(account, transaction);
  }
}

function inCategory(world: World, name: string, amount: number): CategoryShare {
  const categories = categoriesOf(world);
  const { profileType } = currentProfile(world);
  const named = categories.filter((category) => category.name === name);
  const found = named.find((category) => category.profileType === profileType) ?? named[0] ?? categories[0]!;
  return { id: found.id, name: found.name, group: found.group, amount };
}

function seedAccount(world: World, account: BankAccount): BankTransaction[] {
  const transactions = historyOf(world, account).map(
    ({ daysAgo, onWorkday, amount, category = 'Uncategorized', ...seed }, index): BankTransaction => {
      const date = dateOf(world, { daysAgo, onWorkday });
      const shares = typeof category === 'string' ? { [category]: Math.abs(amount) } : category;
      return {
        originalName: seed.name.toUpperCase(),
        code: 'Purchase',
        imagesExist: false,
        status: 'POSTED',
        merchantLogo: logoOf(seed),
        ...seed,
        id: account.id * 10_000 + index + 1,
        accountId: account.id,
        date,
        amount: Math.abs(amount),
        type: amount < 0 ? 'DEBIT' : 'CREDIT',
        categories: Object.entries(shares).map(([name, part]) => inCategory(world, name, part)),
        ...(seed.location && { originationDate: addDays(date, -1) }),
      };
    },
  );
  transactions.sort(byDate);
  addBalances(transactions, account);
  // The account began with its opening deposit, so this holds whatever the rest leaves.
  const first = transactions.at(-1);
  if (first?.name === 'Opening deposit') {
    first.amount = first.balance ?? 0;
    first.categories = [inCategory(world, 'Uncategorized', first.amount)];
  }
  return transactions;
}

/** The account's transactions as they stand, newest first; undefined for an account that is not the customer's. */
export function transactionsOf(world: World, accountId: unknown): BankTransaction[] | undefined {
  const account = findAccount(world, accountId);
  return account && profilePart(world, `transactions-${account.id}`, () => seedAccount(world, account));
}

export const allTransactions = (world: World): BankTransaction[] =>
  accountsOf(world).flatMap(({ id }) => transactionsOf(world, id) ?? []);

export const nextTransactionId = (accountId: number, transactions: BankTransaction[]): number =>
  Math.max(accountId * 10_000, ...transactions.map(({ id }) => id)) + 1;

export interface Payment {
  /** Accounts of the profile, as 1001 or "INTERNAL:1001"; whatever lies outside is left out. */
  from?: number | string;
  to?: number | string;
  amount: number;
  /** "YYYY-MM-DD". */
  date: string;
  /** Who was paid, or who pays. Between own accounts the other account's name stands there. */
  name?: string;
  memo?: string;
  /** The name of a category. */
  category?: string;
  code?: string;
  checkNum?: string;
  /** What the faster way costs: taken from the same account, once the payment is. */
  fee?: number;
}

/** The caller keeps this record: the bank changes its status when the day comes. Set it to CANCELLED before, and nothing is booked. */
export interface Booking extends Payment {
  status: 'SCHEDULED' | 'BOOKED' | 'FAILED' | 'CANCELLED';
  statusText?: string;
}

/** An amount that the bank accepts, and then cannot pay. */
const NEVER_COVERED = 66.66;
export const NO_FUNDS = 'There wasn’t enough money in the account, so nothing was sent.';

const ownAccount = (world: World, id: number | string | undefined) => findAccount(world, String(id ?? '').replace(/^\w+:/, ''));

/** What may leave the account today, with its overdraft. */
export function availableCents({ balance, balanceType, balance2, balance2Type, balance3, balance3Type }: BankAccount): number {
  const figures = [[balance, balanceType], [balance2, balance2Type], [balance3, balance3Type]] as const;
  return figures.reduce(
    (sum, [amount, type]) => sum + (type === 'AVAILABLE' || type === 'ADDITIONAL' ? toCents(amount ?? 0) : 0),
    0,
  );
}

function addToAccount(world: World, account: BankAccount, cents: number, booking: Booking, name: string): void {
  const transactions = transactionsOf(world, account.id)!;
  const amount = Math.abs(cents) / 100;
  const isTransfer = Boolean(ownAccount(world, booking.from) && ownAccount(world, booking.to));
  transactions.unshift({
    id: nextTransactionId(account.id, transactions),
    accountId: account.id,
    date: booking.date,
    name,
    originalName: name.toUpperCase(),
    memo: booking.memo,
    amount,
    type: cents < 0 ? 'DEBIT' : 'CREDIT',
    status: 'POSTED',
    categories: [inCategory(world, booking.category ?? (isTransfer ? 'Savings & Transfers' : 'Uncategorized'), amount)],
    checkNum: booking.checkNum,
    imagesExist: false,
    code: booking.code ?? (isTransfer ? 'Transfer' : 'Payment'),
  });
  transactions.sort(byDate);
  // Money that comes in makes a debt smaller, and what may be spent larger.
  const change = (amount: number | undefined, type: unknown) =>
    (toCents(amount ?? 0) + (account.type === 'LIABILITY' && type !== 'AVAILABLE' ? -cents : cents)) / 100;
  account.balance = change(account.balance, account.balanceType);
  if (account.balance2 !== undefined) account.balance2 = change(account.balance2, account.balance2Type);
  addBalances(transactions, account);
  alertAboutMovement(world, { account, change: cents / 100, balance: account.balance, name });
}

const nameOf = (account: BankAccount) => account.nickname || account.name;

/** The bank takes its fees whatever the account holds. */
export function chargeFee(world: World, from: number | string | undefined, amount: number, name: string, date = bankDate(world.now())): void {
  const account = ownAccount(world, from);
  if (account) addToAccount(world, account, -toCents(amount), { from, amount, date, code: 'Fee', status: 'BOOKED' }, name);
}

function book(world: World, booking: Booking): void {
  const from = ownAccount(world, booking.from);
  const to = ownAccount(world, booking.to);
  const cents = toCents(booking.amount);
  if (from && (cents === toCents(NEVER_COVERED) || cents + toCents(booking.fee ?? 0) > availableCents(from))) {
    Object.assign(booking, { status: 'FAILED', statusText: NO_FUNDS });
    alertAboutFailure(world, { amount: booking.amount, name: booking.name ?? (to ? `Transfer to ${nameOf(to)}` : 'Payment') });
    return;
  }
  if (from) addToAccount(world, from, -cents, booking, booking.name ?? (to ? `Transfer to ${nameOf(to)}` : 'Payment'));
  if (to) addToAccount(world, to, cents, booking, booking.name ?? (from ? `Transfer from ${nameOf(from)}` : 'Deposit'));
  booking.status = 'BOOKED';
  if (booking.fee) chargeFee(world, booking.from, booking.fee, `Fee for faster payment to ${booking.name}`, booking.date);
}

const scheduledBookings = (world: World) => profilePart(world, 'scheduled-bookings', (): Booking[] => []);

/**
 * The one way in which money moves: balances, transactions and alerts. Dated today it is
 * booked at once; later, with the first request after the bank's clock has reached the day.
 */
export function bookPayment(world: World, payment: Payment): Booking {
  const booking: Booking = { ...payment, status: 'SCHEDULED' };
  scheduledBookings(world).push(booking);
  bookDuePayments(world);
  return booking;
}

export function bookDuePayments(world: World): void {
  const scheduled = scheduledBookings(world);
  const today = bankDate(world.now());
  const due = scheduled.filter(({ date }) => date <= today).sort((a, b) => a.date.localeCompare(b.date));
  for (const booking of due) {
    scheduled.splice(scheduled.indexOf(booking), 1);
    if (booking.status === 'SCHEDULED') book(world, booking);
  }
}
