import type { RailLimit, ServerAccountAccess } from '../../webview/api/user-management';
import type { World } from '../area';
import { currentCustomer, currentProfile } from '../session';
import { accountsOf, type BankAccount } from './accounts';
import { usersOf } from './users';

/** What a company's clerk was granted of an account; undefined for whoever may do everything with it. */
function grantOf(world: World, account: string | undefined): Partial<ServerAccountAccess> | undefined {
  if (currentProfile(world).type !== 'SECONDARY') return undefined;
  const user = usersOf(world).users.find(({ loginId }) => loginId === currentCustomer(world).userName);
  if (!user) return { access: [] };
  const held = user.accountGroups?.flatMap(({ accounts = [] }) => accounts).find(({ id }) => `INTERNAL:${id}` === account);
  return user.fullyEntitled || held?.fullyEntitled ? undefined : (held ?? {});
}

/** Whether the account is there for this user at all. Those of other banks are granted to nobody, and seen by all. */
export const maySeeAccount = (world: World, id: number | string): boolean => grantOf(world, `INTERNAL:${id}`)?.access?.length !== 0;

export const seenAccounts = (world: World): BankAccount[] => accountsOf(world).filter(({ id }) => maySeeAccount(world, id));

/** Whether this user may do more with the account than see it, such as "STOP_PAYMENTS". */
export const hasRight = (world: World, id: number | string, right: string): boolean =>
  grantOf(world, `INTERNAL:${id}`)?.access?.includes(right) ?? true;

/** What all ways together may take from the account. */
export const ALL_WAYS = 'ALL_MM';

const limits: Record<string, string> = { ACH: 'achLimit', BILL_PAY: 'billPayLimit' };

/** How much a company's clerk may send from an account this way, or that it is not for this user; nothing for everybody else. */
export function clerkLimit(world: World, account: string | undefined, method: string): RailLimit | 'forbidden' | undefined {
  const grant = grantOf(world, account);
  if (!grant) return undefined;
  const { access = [], allMMLimit, ...more } = grant as Partial<ServerAccountAccess> & Record<string, RailLimit>;
  const total = access.includes(ALL_WAYS) && allMMLimit ? { ...allMMLimit, amount: allMMLimit.periodAmount } : undefined;
  const field = limits[method];
  // The other ways have no limit of their own.
  if (!field) return total ?? 'forbidden';
  if (!access.includes(method)) return 'forbidden';
  const own = more[field];
  if (!own || !total) return own;
  const upToTotal = (amount: number) => Math.min(amount, total.amount);
  return { ...own, amount: upToTotal(own.amount), periodAmount: upToTotal(own.periodAmount) };
}
