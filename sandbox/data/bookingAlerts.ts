/*
 * Turns money movements and failed payments into inbox messages, following the alerts a customer
 * has set. A movement is compared with each enabled alert that has the inbox selected and belongs
 * to the same account; the test for that alert type returns a subject and body, or false. A failed
 * payment takes a shorter path that looks at no account. Both end in the same function, which puts
 * the message at the top of the customer's alert list.
 */
import type { World } from '../area';
import { bankDateTime } from '../dates';
import type { BankAccount } from './accounts';
import { alertSettingsOf, type StoredAlert } from './alertSettings';
import { alertDefinitions, alertsOf, dollars } from './alerts';

/** What a booking does to one account. */
export interface AccountMovement {
  account: BankAccount;
  /** Dollars; less than nothing when money leaves. */
  change: number;
  /** The account's balance afterwards. */
  balance: number;
  /** Who was paid, or who paid. */
  name: string;
}

/**
 * An alert without destinations counts as not wanted, and so does an inbox entry that is present
 * but not selected.
 */
const isToldInTheInbox = ({ enabled, destinations = [] }: StoredAlert) =>
  enabled && destinations.some(({ type, selected }) => type === 'INBOX' && selected);

/**
 * Newest messages stand first. The new id is one above the highest in the list and at least 4001,
 * so an empty list starts there. The type must have an entry in alertDefinitions, because the
 * display group comes from it.
 */
function tell(world: World, alertType: string, subject: string, body: string): void {
  const alerts = alertsOf(world);
  alerts.unshift({
    id: Math.max(4000, ...alerts.map(({ id }) => Number(id))) + 1,
    msgType: alertType,
    displayGroup: alertDefinitions[alertType]!,
    source: 'ALERT',
    sourceTimestamp: bankDateTime(world.now()),
    subject,
    body,
    status: 'NEW',
  });
}

type Test = (movement: AccountMovement, valueOf: (property: string) => unknown) => [subject: string, body: string] | false;

/**
 * Any type other than ABOVE is treated as below. Both comparisons are strict, so an amount equal
 * to the threshold is beyond it in neither direction.
 */
const isBeyond = (amount: number, type: unknown, threshold: unknown) =>
  type === 'ABOVE' ? amount > Number(threshold) : amount < Number(threshold);

/** What sets each kind of alert off, and what the customer then reads. */
const tests: Record<string, Test> = {
  ACCOUNT_CREDIT: ({ account, change, name }) =>
    change > 0 && [`Deposit to ${nameOf(account)}`, `${dollars(change)} has arrived in ${nameOf(account)}: ${name}.`],
  BALANCE_THRESHOLD({ account, change, balance }, valueOf) {
    const [type, threshold] = [valueOf('thresholdType'), valueOf('threshold')];
    // Only the movement that crosses the threshold counts. With "below 100", a change of -50 that
    // leaves 80 started at 130 and sets the alert off; a further -10 starts at 80, already below,
    // and stays silent.
    const hasPassed = isBeyond(balance, type, threshold) && !isBeyond(balance - change, type, threshold);
    const place = `${type === 'ABOVE' ? 'above' : 'below'} ${dollars(Number(threshold))}`;
    return hasPassed && [`${nameOf(account)} is ${place}`, `The balance of ${nameOf(account)} is now ${dollars(balance)}.`];
  },
  TRANSACTION_AMOUNT({ account, change, name }, valueOf) {
    const [type, threshold] = [valueOf('thresholdType'), valueOf('threshold')];
    const place = `${type === 'ABOVE' ? 'above' : 'below'} ${dollars(Number(threshold))}`;
    // The size counts, not the direction: a withdrawal of 250 is above 200 just as a deposit of
    // 250 is.
    return isBeyond(Math.abs(change), type, threshold) && [`A transaction ${place}`, `${name}: ${dollars(change)}, ${nameOf(account)}.`];
  },
};

/**
 * An empty nickname falls back to the name as well, which ?? would not do.
 */
const nameOf = ({ nickname, name }: BankAccount) => nickname || name;

/** Tells what the customer wants to hear of this account. */
export function alertAboutMovement(world: World, movement: AccountMovement): void {
  for (const alert of alertSettingsOf(world).alerts.filter(isToldInTheInbox)) {
    const valueOf = (property: string) => alert.properties?.find(({ name }) => name === property)?.value;
    // Ids are compared as text because a stored property may hold a number or a string. An alert
    // type without a test gives undefined and is skipped like a false result.
    const message = String(valueOf('accountId')) === String(movement.account.id) && tests[alert.alertType]?.(movement, valueOf);
    if (message) tell(world, alert.alertType, ...message);
  }
}

export function alertAboutFailure(world: World, { amount, name }: { amount: number; name: string }): void {
  // One matching alert is enough, so several PAYMENT_FAILED settings still lead to a single
  // message.
  const isWanted = alertSettingsOf(world).alerts.some((alert) => alert.alertType === 'PAYMENT_FAILED' && isToldInTheInbox(alert));
  if (isWanted) tell(world, 'PAYMENT_FAILED', 'A payment couldn’t be sent', `${name}, ${dollars(amount)}: there wasn’t enough money.`);
}
