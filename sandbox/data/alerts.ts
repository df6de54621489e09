/*
 * Makes up the messages that a customer finds from the bank. Some are told from the history of the
 * first checking account, the others have fixed texts and ages; both start as short tuples.
 * seedAlerts merges them by day, keeps no more than 25 and only then gives out ids, times and the
 * unread state, since all three depend on the final place.
 */
import type { ServerAlert } from '../../webview/api/messages';
import type { World } from '../area';
import { addDays, bankDateTime } from '../dates';
import { currentCustomer, profilePart } from '../session';
import { dateOf, historyOf } from './accountHistory';
import { accountsOf } from './accounts';
import type { Seed as HistoryEntry } from './transactionSeeds';

export interface BankAlert extends ServerAlert {
  displayGroup: string;
  source: 'CAMPAIGN' | 'ALERT';
}

/** The kinds of alerts, each with the category under which customers look for it. */
export const alertDefinitions: Record<string, string> = {
  ACCOUNT_CREDIT: 'ACCOUNT',
  BALANCE_THRESHOLD: 'ACCOUNT',
  PERIODIC_BALANCE: 'ACCOUNT',
  CHECK_CLEARED: 'TRANSACTIONS',
  TRANSACTION_AMOUNT: 'TRANSACTIONS',
  TRANSACTION_MERCHANT: 'TRANSACTIONS',
  PAYMENT_COMING_DUE: 'MONEY_MOVEMENT',
  PAYMENT_SENT: 'MONEY_MOVEMENT',
  PAYMENT_FAILED: 'MONEY_MOVEMENT',
  REMINDER: 'PLANNING',
  NEW_DEVICE: 'SECURITY',
  PASSWORD_CHANGED: 'SECURITY',
  CONTACT_CHANGED: 'SECURITY',
};

const UNREAD = 6;
/**
 * Counts the fixed messages too: with ten of them, 15 from the history fit.
 */
const KEPT = 25;

/**
 * The sign is dropped, as the words around the sum tell which way the money went: -1234.5 becomes
 * '$1,234.50'.
 */
export const dollars = (amount: number): string => `$${Math.abs(amount).toLocaleString('en-US', { minimumFractionDigits: 2 })}`;

type Seed = [date: string, type: string, subject: string, body: string, campaign?: string];

/** The purchase that brought the account below the limit of its alert. */
const LAST_STRAW = 'Fairweather Department Store';

/** What the bank told of an entry in the account's history. */
function toldOf(world: World, account: string, entry: HistoryEntry): Seed[] {
  // The first test that fits decides, so a numbered check is told as a check whatever its code. An
  // entry that fits none tells nothing.
  const { name, amount, checkNum, code } = entry;
  const date = dateOf(world, entry);
  const sum = dollars(amount);
  if (checkNum) return [[date, 'CHECK_CLEARED', `Check ${checkNum} has cleared`, `Check ${checkNum} for ${sum} was paid from ${account}.`]];
  if (code === 'Deposit' && amount > 0) return [[date, 'ACCOUNT_CREDIT', `Deposit to ${account}`, `${sum} has arrived in ${account}: ${name}.`]];
  // One entry tells two things here: a payment on the 10th was announced on the 7th.
  if (name === 'Northern Grid') {
    return [
      [date, 'PAYMENT_SENT', 'Your payment is on its way', `We have sent your payment of ${sum} to ${name}.`],
      [addDays(date, -3), 'PAYMENT_COMING_DUE', 'A payment is due in three days', `Your payment of ${sum} to ${name} is scheduled. Please make sure that the account holds enough money.`],
    ];
  }
  // Money spent is negative, so -99.99 is too small to mention and -142.50 isn't.
  if (code !== 'Purchase' || amount > -100) return [];
  const purchase: Seed = [date, 'TRANSACTION_AMOUNT', 'A purchase above $100.00', `A card purchase of ${sum} at ${name} was made from ${account}. If this wasn’t you, please call us right away.`];
  const low: Seed = [date, 'BALANCE_THRESHOLD', `${account} is below $500.00`, `The balance of ${account} fell below the limit that you set.`];
  // Both have the same day, and the sort keeps the order of equals, so the low balance stands
  // above the purchase that caused it.
  return name === LAST_STRAW ? [low, purchase] : [purchase];
}

/** What has nothing to do with a single transaction. */
function otherSeeds(world: World, account: string, savings: string): Seed[] {
  const before = (daysAgo: number) => dateOf(world, { daysAgo });
  const weekly = (daysAgo: number): Seed => [before(daysAgo), 'PERIODIC_BALANCE', 'Your weekly balance', `This is the weekly balance alert for ${account}. Sign in to see the current balance.`];
  return [
    [before(2), 'CAMPAIGN', 'Earn 4.05% on a 9-month certificate', '<p>Put your savings to work.</p><p><b>Open a certificate</b> with $500.00 or more by the end of the month and lock in <b>4.05% APY</b>.</p><ul><li>No monthly fee</li><li>Insured up to $250,000.00</li></ul>', 'C-2041'],
    [before(3), 'NEW_DEVICE', 'Sign-in from a new device', 'Someone signed in to online banking from a device that we haven’t seen before. If this was you, there is nothing to do.'],
    ...[7, 14, 21].map(weekly),
    [before(25), 'REMINDER', 'Reminder: move money to savings', `You asked for a reminder to add to ${savings}.`],
    [before(33), 'CAMPAIGN', 'Still thinking about a certificate?', '<p>Our 9-month certificate pays <b>4.05% APY</b>. It takes five minutes to open one.</p>', 'C-2041'],
    [before(36), 'CONTACT_CHANGED', 'Your phone number was changed', 'The phone number in your profile was changed. If you didn’t change it, please call us right away.'],
    [before(66), 'PASSWORD_CHANGED', 'Your password was changed', 'The password for online banking was changed. If you didn’t change it, please call us right away.'],
    [before(400), 'REMINDER', 'Reminder: yearly review of your accounts', 'You asked us to remind you once a year to look through your accounts and the people who can use them.'],
  ];
}

/**
 * With the year first, then month and day, dates sort correctly as text. Equal days give 0 and
 * stay in the order they came.
 */
const newestFirst = (a: Seed, b: Seed) => b[0].localeCompare(a[0]);

function seedAlerts(world: World): BankAlert[] {
  if (currentCustomer(world).userName === 'enrol') return [];
  const accounts = accountsOf(world);
  const checking = accounts.find(({ defaultGroup }) => defaultGroup === 'Checking');
  const savings = accounts.find(({ defaultGroup }) => defaultGroup === 'Savings') ?? checking;
  // Called without an account, or with undefined, it names the checking account. The nickname goes
  // first, so the household reads 'Everyday'.
  const nameOf = (account = checking) => account?.nickname || account?.name || 'your account';
  const others = otherSeeds(world, nameOf(), nameOf(savings));
  const history = checking ? historyOf(world, checking).flatMap((entry) => toldOf(world, nameOf(), entry)) : [];
  // Only the history is cut, so the yearly reminder of 400 days ago stays. The history is sorted
  // before the cut to lose its oldest entries, and the whole again to merge both; on the same day
  // a fixed message stands first.
  const told = [...others, ...history.sort(newestFirst).slice(0, KEPT - others.length)].sort(newestFirst);
  // The top message gets 4025 and the next 4024, so a higher id means a higher place. Each place
  // also takes a minute off 15:00 UTC, which gives 14:57 for the fourth and keeps messages of one
  // day apart.
  return told.map(([date, msgType, subject, body, campaign], place) => ({
    id: 4000 + KEPT - place,
    msgType,
    displayGroup: alertDefinitions[msgType] ?? 'CAMPAIGN',
    source: campaign ? 'CAMPAIGN' : 'ALERT',
    // In the morning, the later the nearer to the top.
    sourceTimestamp: bankDateTime(new Date(Date.parse(`${date}T15:00:00Z`) - place * 60_000)),
    subject,
    body,
    status: place < UNREAD ? 'NEW' : 'SEEN',
    ...(campaign && { messageSourceId: campaign }),
  }));
}

/** What the bank has told the customer, newest first. */
export const alertsOf = (world: World): BankAlert[] => profilePart(world, 'alerts', seedAlerts);
