import type { ServerAlert } from '../../webview/api/messages';
import type { World } from '../area';
import { bankDateTime } from '../dates';
import { currentCustomer, profilePart } from '../session';
import { accountsOf } from './accounts';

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

const DAY = 86_400_000;
const UNREAD = 6;

type Seed = [daysAgo: number, type: string, subject: string, body: string, campaign?: string];

/** Newest first. */
const seedsFor = (account: string, savings: string): Seed[] => [
  [0.2, 'TRANSACTION_AMOUNT', 'A purchase above $100.00', `A card purchase of $128.60 was made from ${account}. If this wasn’t you, please call us right away.`],
  [0.9, 'ACCOUNT_CREDIT', `Deposit to ${account}`, `A direct deposit has arrived in ${account}.`],
  [2, 'CAMPAIGN', 'Earn 4.05% on a 9-month certificate', '<p>Put your savings to work.</p><p><b>Open a certificate</b> with $500.00 or more by the end of the month and lock in <b>4.05% APY</b>.</p><ul><li>No monthly fee</li><li>Insured up to $250,000.00</li></ul>', 'C-2041'],
  [3, 'NEW_DEVICE', 'Sign-in from a new device', 'Someone signed in to online banking from a device that we haven’t seen before. If this was you, there is nothing to do.'],
  [5, 'PAYMENT_COMING_DUE', 'A payment is due in three days', 'Your payment to Northern Grid is scheduled. Please make sure that the account holds enough money.'],
  [7, 'PERIODIC_BALANCE', 'Your weekly balance', `This is the weekly balance alert for ${account}. Sign in to see the current balance.`],
  [9, 'CHECK_CLEARED', 'Check 1042 has cleared', `Check 1042 was paid from ${account}.`],
  [12, 'BALANCE_THRESHOLD', `${account} is below $500.00`, `The balance of ${account} fell below the limit that you set.`],
  [14, 'PERIODIC_BALANCE', 'Your weekly balance', `This is the weekly balance alert for ${account}. Sign in to see the current balance.`],
  [17, 'TRANSACTION_MERCHANT', 'A purchase at Larkspur Furniture', 'You asked us to tell you about purchases at this merchant.'],
  [20, 'PAYMENT_SENT', 'Your payment is on its way', 'We have sent your payment to Northern Grid.'],
  [21, 'PERIODIC_BALANCE', 'Your weekly balance', `This is the weekly balance alert for ${account}. Sign in to see the current balance.`],
  [25, 'REMINDER', 'Reminder: move money to savings', `You asked for a reminder to add to ${savings}.`],
  [28, 'ACCOUNT_CREDIT', `Deposit to ${account}`, `A direct deposit has arrived in ${account}.`],
  [33, 'CAMPAIGN', 'Still thinking about a certificate?', '<p>Our 9-month certificate pays <b>4.05% APY</b>. It takes five minutes to open one.</p>', 'C-2041'],
  [36, 'CONTACT_CHANGED', 'Your phone number was changed', 'The phone number in your profile was changed. If you didn’t change it, please call us right away.'],
  [41, 'TRANSACTION_AMOUNT', 'A purchase above $100.00', `A card purchase of $214.95 was made from ${account}.`],
  [47, 'CHECK_CLEARED', 'Check 1041 has cleared', `Check 1041 was paid from ${account}.`],
  [52, 'PAYMENT_SENT', 'Your payment is on its way', 'We have sent your payment to Northern Grid.'],
  [58, 'ACCOUNT_CREDIT', `Deposit to ${account}`, `A direct deposit has arrived in ${account}.`],
  [66, 'PASSWORD_CHANGED', 'Your password was changed', 'The password for online banking was changed. If you didn’t change it, please call us right away.'],
  [75, 'BALANCE_THRESHOLD', `${savings} is above $5,000.00`, `The balance of ${savings} rose above the limit that you set.`],
  [83, 'PAYMENT_SENT', 'Your payment is on its way', 'We have sent your payment to Northern Grid.'],
  [96, 'CHECK_CLEARED', 'Check 1040 has cleared', `Check 1040 was paid from ${account}.`],
  [400, 'REMINDER', 'Reminder: yearly review of your accounts', 'You asked us to remind you once a year to look through your accounts and the people who can use them.'],
];

function seedAlerts(world: World): BankAlert[] {
  if (currentCustomer(world).userName === 'enrol') return [];
  const [account = 'your account', savings = account] = accountsOf(world)
    .filter(({ defaultGroup }) => /Checking|Savings/.test(defaultGroup))
    .filter((one, place, all) => all.findIndex(({ defaultGroup }) => defaultGroup === one.defaultGroup) === place)
    .map(({ nickname, name }) => nickname ?? name);
  return seedsFor(account, savings).map(([daysAgo, msgType, subject, body, campaign], place) => ({
    id: 4025 - place,
    msgType,
    displayGroup: alertDefinitions[msgType] ?? 'CAMPAIGN',
    source: campaign ? 'CAMPAIGN' : 'ALERT',
    sourceTimestamp: bankDateTime(new Date(world.firstDay().getTime() - daysAgo * DAY)),
    subject,
    body,
    status: place < UNREAD ? 'NEW' : 'SEEN',
    ...(campaign && { messageSourceId: campaign }),
  }));
}

/** What the bank has told the customer, newest first. */
export const alertsOf = (world: World): BankAlert[] => profilePart(world, 'alerts', seedAlerts);
