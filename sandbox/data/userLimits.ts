/*
 * Decides whether a company's clerk may make the payments wanted from one account, and puts the
 * reason into words if not. It first asks for the limit of the method, then gathers what the same
 * user already has under way, singly and in batches, and adds the wanted payments to it. The sums
 * are held against the method's limit and then against the one for all ways together. An undefined
 * result means no objection.
 */
import type { RailLimit } from '../../webview/api/user-management';
import { refuse, type Reply, type World } from '../area';
import { bankDate } from '../dates';
import { nameOfUser } from '../session';
import { approvalsOf } from './approvals';
import { toCents } from './transactions';
import { addDays } from './transferOptions';
import { methodOf, transfersOf, type BankTransfer } from './transfers';
import { ALL_WAYS, clerkLimit } from './userRights';
import { isLive, worksheetsOf, type BankWorksheet } from './worksheets';

/**
 * Without a day, a payment counts as leaving today.
 */
interface Payment {
  amount?: number | string;
  /** The day on which the money leaves the account; each has a limit of its own. */
  scheduledDate?: string;
}

/** What this user has paid from the account or wants to pay, but for the one that is being changed. */
function paymentsFrom(world: World, account: string | undefined, former?: BankTransfer | BankWorksheet): (Payment & { method: string })[] {
  // What nobody has approved in time is over.
  approvalsOf(world);
  // The one being changed is recognised by identity, so callers must hand over the stored object
  // and not a copy.
  const isTheirs = (one: BankTransfer | BankWorksheet) => one !== former && one.submitted?.by === nameOfUser(world);
  // Payments awaiting approval count like those made. When a batch is changed, the transfers it
  // had produced are left out, or its old amounts would count beside the new ones.
  const single = transfersOf(world)
    .filter((one) => isTheirs(one) && one.source?.id === account && !['CANCELLED', 'FAILED'].includes(one.status))
    .filter(({ batch }) => batch === undefined || batch !== former?.id);
  const inBatches = worksheetsOf(world)
    .filter((one) => isTheirs(one) && !one.template)
    .flatMap(({ items, transferMethod }) => items.map((item) => ({ ...item, method: transferMethod })))
    .filter((item) => item.source === account && !item.payment && isLive(item));
  // Each keeps its method, so that the caller can pick one way or add up all.
  return [...single.map((one) => ({ ...one, method: methodOf(one) })), ...inBatches];
}

/**
 * Days with the same key share a period. Weeks begin on Sunday: Friday 2024-03-08 goes back five
 * days to 2024-03-03. Reading the day as UTC keeps the weekday independent of the machine's time
 * zone.
 */
const periods: Record<string, [name: string, startOf: (date: string) => string]> = {
  DAILY: ['day', (date) => date],
  WEEKLY: ['week', (date) => addDays(date, -new Date(`${date}T00:00:00Z`).getUTCDay())],
  MONTHLY: ['month', (date) => date.slice(0, 7)],
};

const dollars = (amount: number) => amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

function excessOf(limit: RailLimit, known: Payment[], wanted: Payment[], today: string): string | undefined {
  // The limit for all ways has both amounts equal, so it skips this check and is explained by its
  // period.
  const isPerPayment = limit.amount < limit.periodAmount;
  if (isPerPayment && wanted.some(({ amount }) => toCents(amount) > toCents(limit.amount))) return `You can send up to ${dollars(limit.amount)} per payment from this account.`;
  // An unknown period is treated as a day.
  const [name, startOf] = periods[limit.period] ?? periods.DAILY!;
  const startFor = ({ scheduledDate = today }: Payment) => startOf(scheduledDate);
  const sum = (payments: Payment[]) => payments.reduce((cents, { amount }) => cents + toCents(amount), 0);
  // Wanted payments may fall into several periods, and each of these has to hold by itself.
  for (const start of new Set(wanted.map(startFor))) {
    const before = known.filter((one) => startFor(one) === start);
    const all = [...before, ...wanted.filter((one) => startFor(one) === start)];
    // A count of zero or none sets no bound.
    if (limit.count && all.length > limit.count) return `You can send money ${limit.count} times a ${name} from this account.`;
    if (sum(all) <= toCents(limit.periodAmount)) continue;
    // With a limit of 1000 and 900 known, $100.00 is left, whatever is wanted now. A period
    // already beyond its limit shows zero, not a negative sum.
    const left = Math.max(toCents(limit.periodAmount) - sum(before), 0) / 100;
    return `You can send up to ${dollars(limit.periodAmount)} a ${name} from this account.${before.length ? ` ${dollars(left)} of that is left.` : ''}`;
  }
  return undefined;
}

/** Why these payments from one account are more than this user may send, if they are. */
export function rightsObjection(
  world: World,
  account: string | undefined,
  method: string,
  wanted: Payment[],
  former?: BankTransfer | BankWorksheet,
): Reply | undefined {
  const limit = clerkLimit(world, account, method);
  if (limit === 'forbidden') return refuse(403, 'You can’t pay from this account this way. Ask whoever manages your company’s users.', 'account.forbidden');
  if (!limit) return undefined;
  const known = paymentsFrom(world, account, former);
  // Without a limit for all ways this is the word "forbidden", which the check for an object below
  // passes over.
  const total = clerkLimit(world, account, ALL_WAYS);
  const today = bankDate(world.now());
  // The method's own limit sees only payments of that method, the total sees all of them. The
  // first excess found is the one reported.
  const excess =
    excessOf(limit, known.filter((one) => one.method === method), wanted, today) ??
    (typeof total === 'object' ? excessOf(total, known, wanted, today) : undefined);
  return excess ? refuse(400, excess, 'amount.user-limit') : undefined;
}
