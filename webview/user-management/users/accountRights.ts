import type { RailLimit, ServerAccountAccess, ServerAccountGroup } from '@/api/user-management';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { compareBy } from './compareBy';

export const DEFAULT_LIMIT: Readonly<RailLimit> = { period: 'DAILY', periodAmount: 0, amount: 0, count: 0 };

export const FULL_ACCESS = 'FULL_ACCESS';

export const AccountAccessState = { FullAccess: FULL_ACCESS, CustomAccess: 'CUSTOM_ACCESS', NoAccess: '' } as const;
export type AccountAccessState = (typeof AccountAccessState)[keyof typeof AccountAccessState];

export const MoneyMovementEntitlement = {
  Ach: 'ACH',
  BillPay: 'BILL_PAY',
  OnUs: 'ON_US',
  TransferNow: 'TRANSFER_NOW',
  Wire: 'WIRE',
  TransferTo: 'TRANSFER_TO',
  Transfer: 'TRANSFER',
  /** What all ways may take from the account together. */
  AllMM: 'ALL_MM',
} as const;
export type MoneyMovementEntitlement = (typeof MoneyMovementEntitlement)[keyof typeof MoneyMovementEntitlement];

/** The flag that offers a way of paying, and its limit, in the server's account. */
const rails: [type: MoneyMovementEntitlement, flag: string, limit: string][] = [
  ['ACH', 'hasAchAccess', 'achLimit'],
  ['BILL_PAY', 'hasBillPayAccess', 'billPayLimit'],
  ['ON_US', 'hasOnUsAccess', 'onUsLimit'],
  ['TRANSFER_NOW', 'hasTransferNowAccess', 'transferNowLimit'],
  ['WIRE', 'hasWireAccess', 'wireLimit'],
  ['TRANSFER_TO', 'hasTransferToAccess', 'transferToLimit'],
  ['TRANSFER', 'hasTransferAccess', 'transferLimit'],
  // The last one, since it stands below the others.
  ['ALL_MM', 'hasAllMMAccess', 'allMMLimit'],
];

export interface AccountAccessLimit {
  /** The same as `type`: by their ids, lists are compared with what was changed elsewhere. */
  id: MoneyMovementEntitlement;
  type: MoneyMovementEntitlement;
  enabled: boolean;
  limit: RailLimit;
  displayOrder: number;
}

export interface SubUserAccountAccess
  extends Pick<ServerAccountAccess, 'id' | 'name' | 'type' | 'nickname' | 'accountNumber'> {
  accessState: AccountAccessState;
  statementsAndTransactions: boolean;
  entitlements: string[];
  selectedEntitlements: string[];
  customEntitlements: string[];
  selectedCustomEntitlements: string[];
  limits: AccountAccessLimit[];
}

export interface SubUserAccountGroup extends Omit<ServerAccountGroup, 'accounts'> {
  id: string;
  accounts: SubUserAccountAccess[];
}

/** Accounts as they are listed everywhere. */
const sortAccounts = <Account extends Pick<ServerAccountAccess, 'type' | 'name' | 'nickname'>>(accounts: readonly Account[]) =>
  [...accounts].sort(compareBy<Account>(({ type }) => type, ({ name }) => name, ({ nickname }) => nickname));

const sortAccountGroups = <Group extends Pick<ServerAccountGroup, 'name' | 'profileType'>>(groups: readonly Group[]) =>
  [...groups].sort(
    (a, b) => compareBy<Group>(({ profileType }) => profileType)(b, a) || compareBy<Group>(({ name }) => name)(a, b),
  );

/** What the bank has left out or unset of a limit. */
const toLimit = (limit: Partial<RailLimit> = {}): RailLimit => ({
  ...DEFAULT_LIMIT,
  ...Object.fromEntries(Object.entries(limit).filter(([, value]) => value !== undefined)),
});

export function toSubUserAccountAccess(account: ServerAccountAccess): SubUserAccountAccess {
  const { id, name, type, nickname, accountNumber, access = [], entitlements = [], customEntitlements = [] } = account;
  const fields = account as unknown as Record<string, unknown>;
  const holds = (right: string) => access.includes(right);
  const statementsAndTransactions = holds('STATEMENTS') && holds('TRANSACTIONS');
  const pair = statementsAndTransactions ? ['STATEMENTS', 'TRANSACTIONS'] : [];
  const named: readonly string[] = ['READ', ...pair, ...rails.map(([rail]) => rail), ...entitlements, ...customEntitlements];
  // What is held shows, also where nobody is offered it.
  const custom = [...customEntitlements, ...access.filter((right) => !named.includes(right))];
  return {
    id,
    name,
    type,
    nickname,
    accountNumber,
    accessState: account.fullyEntitled ? FULL_ACCESS : access.length > 0 ? 'CUSTOM_ACCESS' : '',
    statementsAndTransactions,
    entitlements,
    selectedEntitlements: entitlements.filter(holds),
    customEntitlements: custom,
    selectedCustomEntitlements: custom.filter(holds),
    limits: rails
      .filter(([, flag]) => fields[flag] === true)
      .map(([rail, , limit]) => ({
        id: rail,
        type: rail,
        enabled: holds(rail),
        limit: toLimit(fields[limit] as Partial<RailLimit> | undefined),
        displayOrder: rail === 'ALL_MM' ? 2 : 1,
      })),
  };
}

export const toSubUserAccountGroups = (groups: readonly ServerAccountGroup[] = []): SubUserAccountGroup[] =>
  sortAccountGroups(
    groups.map((group) => ({
      ...group,
      id: `${group.name} ${group.profileType}`,
      accounts: sortAccounts((group.accounts ?? []).map(toSubUserAccountAccess)),
    })),
  );

/** The server's account with the rights that the screens offer, and no other. */
export function withShownRights(account: ServerAccountAccess): ServerAccountAccess {
  const { entitlements = [], customEntitlements = [] } = account;
  const { statementsAndTransactions, limits } = toSubUserAccountAccess(account);
  const offered: readonly string[] = [
    'READ',
    ...(statementsAndTransactions ? ['STATEMENTS', 'TRANSACTIONS'] : []),
    ...entitlements,
    ...customEntitlements,
    ...limits.map(({ type }) => type),
  ];
  return { ...account, access: account.access?.filter((right) => offered.includes(right)) };
}

/** The server's account with what was changed on the screen, and nothing else. */
export function toWireAccountAccess(edited: SubUserAccountAccess, account: ServerAccountAccess): ServerAccountAccess {
  const shown = toSubUserAccountAccess(account);
  const { accessState } = edited;
  const hasNewState = accessState !== shown.accessState;
  // Whoever loses an account loses all that the list of its rights may name.
  if (hasNewState && accessState === '') return { ...account, fullyEntitled: false, access: [] };

  const access = new Set(account.access);
  const changes: Record<string, unknown> = {};
  const hold = (right: string, isHeld: boolean) => (isHeld ? access.add(right) : access.delete(right));
  if (hasNewState) {
    hold('READ', accessState === 'CUSTOM_ACCESS');
    changes.fullyEntitled = accessState === FULL_ACCESS;
  }
  for (const [offered, before, now] of [
    [shown.entitlements, shown.selectedEntitlements, edited.selectedEntitlements],
    [shown.customEntitlements, shown.selectedCustomEntitlements, edited.selectedCustomEntitlements],
  ] as const) {
    for (const right of offered) if (before.includes(right) !== now.includes(right)) hold(right, now.includes(right));
  }
  if (edited.statementsAndTransactions !== shown.statementsAndTransactions) {
    hold('STATEMENTS', edited.statementsAndTransactions);
    hold('TRANSACTIONS', edited.statementsAndTransactions);
  }
  for (const { type, enabled, limit } of edited.limits) {
    const before = shown.limits.find((one) => one.type === type);
    if (before?.enabled !== enabled) hold(type, enabled);
    const field = rails.find(([rail]) => rail === type)![2];
    // A way of paying never opens without the limit that was shown for it, also where that is nothing at all.
    if (enabled && (!before?.enabled || !sameValue(before.limit, limit))) changes[field] = limit;
  }
  if (sameValue([...access], account.access ?? [])) return { ...account, ...changes };
  // Who is given or left some of an account's rights can see it, too.
  if (accessState === 'CUSTOM_ACCESS') access.add('READ');
  return { ...account, ...changes, access: [...access] };
}

export const toWireAccountGroups = (edited: readonly SubUserAccountGroup[], groups: readonly ServerAccountGroup[] = []) =>
  groups.map(({ name, profileType, accounts = [] }) => {
    const group = edited.find((one) => one.name === name && one.profileType === profileType);
    return {
      name,
      profileType,
      accounts: accounts.map((account) => {
        const change = group?.accounts.find(({ id }) => sameId(id, account.id));
        return change ? toWireAccountAccess(change, account) : account;
      }),
    };
  });
