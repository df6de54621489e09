import type { RailLimit, ServerAccountAccess } from '../../webview/api/user-management';
import { refuse, type Reply, type World } from '../area';
import { currentCustomer, currentProfile } from '../session';
import { toCents } from './transactions';
import { usersOf } from './users';

const limits: Record<string, string> = { ACH: 'achLimit', BILL_PAY: 'billPayLimit' };

/** How much a company's clerk may send from an account this way, or that it is not for this user; nothing for everybody else. */
export function clerkLimit(world: World, account: string | undefined, method: string): RailLimit | 'forbidden' | undefined {
  if (currentProfile(world).type !== 'SECONDARY') return undefined;
  const user = usersOf(world).users.find(({ loginId }) => loginId === currentCustomer(world).userName);
  const held = user?.accountGroups?.flatMap(({ accounts = [] }) => accounts).find(({ id }) => `INTERNAL:${id}` === account);
  if (user?.fullyEntitled || held?.fullyEntitled) return undefined;
  const field = limits[method];
  // The other ways have no limit of their own.
  if (!held?.access?.includes(field ? method : 'READ')) return 'forbidden';
  if (!field) return undefined;
  const { [field]: own, allMMLimit: total } = held as ServerAccountAccess & Record<string, RailLimit>;
  if (!own || !total || !held.access.includes('ALL_MM')) return own;
  const upToTotal = (amount: number) => Math.min(amount, total.periodAmount);
  return { ...own, amount: upToTotal(own.amount), periodAmount: upToTotal(own.periodAmount) };
}

const dollars = (amount: number) => amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/** Why these payments from one account are more than this user may send, if they are. */
export function rightsObjection(world: World, account: string | undefined, method: string, amounts: number[]): Reply | undefined {
  const limit = clerkLimit(world, account, method);
  if (limit === 'forbidden') return refuse(403, 'You can’t pay from this account this way. Ask whoever manages your company’s users.', 'account.forbidden');
  if (!limit) return undefined;
  if (amounts.some((amount) => toCents(amount) > toCents(limit.amount))) {
    return refuse(400, `You can send up to ${dollars(limit.amount)} per payment from this account.`, 'amount.user-limit');
  }
  const total = amounts.reduce((cents, amount) => cents + toCents(amount), 0);
  return total > toCents(limit.periodAmount) ? refuse(400, `You can send up to ${dollars(limit.periodAmount)} from this account.`, 'amount.user-limit') : undefined;
}
