import type {
  ApprovalTypeName,
  RailLimit,
  ServerAccountAccess,
  ServerAccountGroup,
  ServerServiceGroup,
  ServerSubUser,
  ServerUserService,
} from '@/api/user-management';
import type { ContactDestination } from '@/core/session/types';
import { sameId } from '@/ui-kit/forms/sameId';
import { sameValue } from '@/ui-kit/forms/sameProps';

/*
 * A company's user, as the screens edit it, and the way back to the server. The way back begins with the server's own
 * record and changes in it what was changed on the screen: a save must neither give nor take a right that nobody touched.
 */

const ADMIN_SERVICE_GROUP_KEY = 'user-mgmt.services.admin';
const USER_MANAGEMENT_SERVICE = 'settings.usermanagement';
export const DEFAULT_COUNTRY_CODE = 'US';
export const DEFAULT_LIMIT: Readonly<RailLimit> = { period: 'DAILY', periodAmount: 0, amount: 0, count: 0 };

const FULL_ACCESS = 'FULL_ACCESS';

export const AccountAccessState = { FullAccess: FULL_ACCESS, CustomAccess: 'CUSTOM_ACCESS', NoAccess: '' } as const;
export type AccountAccessState = (typeof AccountAccessState)[keyof typeof AccountAccessState];

const MoneyMovementEntitlement = {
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
type MoneyMovementEntitlement = (typeof MoneyMovementEntitlement)[keyof typeof MoneyMovementEntitlement];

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
  accounts: SubUserAccountAccess[];
}

export interface SubUserService extends Pick<ServerUserService, 'id' | 'name' | 'displayOrder'> {
  displayName: string;
  availablePermissions: string[];
  /** All that is held, in one text. */
  access: string;
}

export interface SubUserServiceGroup extends Omit<ServerServiceGroup, 'services'> {
  id: string;
  displayName: string;
  services: SubUserService[];
}

/** The record without what the screens see in another form. */
type ServerFields = Omit<ServerSubUser, 'emailAddresses' | 'phoneNumbers' | 'accountGroups' | 'serviceGroups' | 'links'>;

export interface SubUserRecord extends ServerFields {
  email: string;
  workPhone: string;
  homePhone: string;
  mobilePhone: string;
  accountGroups: SubUserAccountGroup[];
  serviceGroups: SubUserServiceGroup[];
  /** The business can make users administrators of users. */
  userEntitlementServiceAvailable: boolean;
  isAdmin: boolean;
  /** A new user's alone. */
  password?: string;
  confirmPassword?: string;
  approvalPermissions?: ApprovalTypeName[];
}

type Contact = Partial<ContactDestination>;

const phoneFields = [
  ['WORK', 'workPhone'],
  ['HOME', 'homePhone'],
  ['MOBILE', 'mobilePhone'],
] as const;

type Key<Item> = (item: Item) => string | number | undefined;

function compareBy<Item>(...keys: Key<Item>[]) {
  return (a: Item, b: Item): number => {
    for (const key of keys) {
      const [left, right] = [key(a) ?? '', key(b) ?? ''];
      if (left !== right) return left < right ? -1 : 1;
    }
    return 0;
  };
}

/** Accounts as they are listed everywhere. */
export const sortAccounts = <Account extends Pick<ServerAccountAccess, 'type' | 'name' | 'nickname'>>(accounts: readonly Account[]) =>
  [...accounts].sort(compareBy<Account>(({ type }) => type, ({ name }) => name, ({ nickname }) => nickname));

const sortAccountGroups = <Group extends Pick<ServerAccountGroup, 'name' | 'profileType'>>(groups: readonly Group[]) =>
  [...groups].sort(
    (a, b) => compareBy<Group>(({ profileType }) => profileType)(b, a) || compareBy<Group>(({ name }) => name)(a, b),
  );

const sortGroups = (groups: readonly SubUserServiceGroup[], isShown: (service: SubUserService) => boolean) =>
  groups
    .map((group) => ({
      ...group,
      services: group.services.filter(isShown).sort(compareBy(({ displayOrder }) => displayOrder)),
    }))
    .filter(({ services }) => services.length > 0)
    .sort(compareBy(({ displayOrder }) => displayOrder));

const sortServiceGroups = (groups: readonly SubUserServiceGroup[] = []) => sortGroups(groups, () => true);

/** Only what the user may use. */
export const sortServiceGroupsForDisplay = (groups: readonly SubUserServiceGroup[] = []) =>
  sortGroups(
    groups.filter(({ id }) => id !== ADMIN_SERVICE_GROUP_KEY),
    ({ access }) => Boolean(access),
  );

const shownEmail = (addresses: readonly Contact[] = []) =>
  addresses.find(({ primary, value }) => primary && value) ?? addresses[0];

const shownPhone = (numbers: readonly Contact[] = [], label: string) => numbers.find((number) => number.label === label);

export function toSubUserAccountAccess(account: ServerAccountAccess): SubUserAccountAccess {
  const { id, name, type, nickname, accountNumber, access = [], entitlements = [], customEntitlements = [] } = account;
  const fields = account as unknown as Record<string, unknown>;
  const holds = (right: string) => access.includes(right);
  return {
    id,
    name,
    type,
    nickname,
    accountNumber,
    accessState: account.fullyEntitled ? FULL_ACCESS : holds('READ') ? 'CUSTOM_ACCESS' : '',
    statementsAndTransactions: holds('STATEMENTS') && holds('TRANSACTIONS'),
    entitlements,
    selectedEntitlements: entitlements.filter(holds),
    customEntitlements,
    selectedCustomEntitlements: customEntitlements.filter(holds),
    limits: rails
      .filter(([, flag]) => fields[flag] === true)
      .map(([rail, , limit]) => ({
        type: rail,
        enabled: holds(rail),
        limit: { ...DEFAULT_LIMIT, ...(fields[limit] as Partial<RailLimit> | undefined) },
        displayOrder: rail === 'ALL_MM' ? 2 : 1,
      })),
  };
}

const heldAccess = ({ access = [] }: ServerUserService) => access.join(',');

const toSubUserServiceGroups = (groups: readonly ServerServiceGroup[] = []): SubUserServiceGroup[] =>
  sortServiceGroups(
    groups
      .filter(({ l10nKey }) => l10nKey !== ADMIN_SERVICE_GROUP_KEY)
      .map((group) => ({
        ...group,
        id: group.l10nKey,
        displayName: group.l10nKey,
        services: (group.services ?? []).map((service) => ({
          id: service.id,
          name: service.name,
          displayOrder: service.displayOrder,
          displayName: service.l10nKey ?? '',
          availablePermissions: service.availablePermissions ?? [],
          access: heldAccess(service),
        })),
      })),
  );

const isAdminService = (group: ServerServiceGroup, service: ServerUserService) =>
  group.l10nKey === ADMIN_SERVICE_GROUP_KEY && service.name === USER_MANAGEMENT_SERVICE;

const findAdminService = (groups: readonly ServerServiceGroup[] = []) =>
  groups.flatMap((group) => (group.services ?? []).filter((service) => isAdminService(group, service)))[0];

function rightsOf({ accountGroups = [], serviceGroups }: ServerSubUser) {
  const adminService = findAdminService(serviceGroups);
  return {
    accountGroups: sortAccountGroups(
      accountGroups.map((group) => ({ ...group, accounts: sortAccounts((group.accounts ?? []).map(toSubUserAccountAccess)) })),
    ),
    serviceGroups: toSubUserServiceGroups(serviceGroups),
    userEntitlementServiceAvailable: adminService !== undefined,
    isAdmin: Boolean(adminService?.access?.includes(FULL_ACCESS)),
  };
}

/** The record for the screens, but for the operations that it carries. */
export function toSubUserRecord(server: ServerSubUser): SubUserRecord {
  const { emailAddresses, phoneNumbers, accountGroups: _a, serviceGroups: _s, links: _l, ...fields } = server;
  const phones = phoneFields.map(([label, field]) => [field, shownPhone(phoneNumbers, label)?.value ?? '']);
  return {
    ...fields,
    ...(Object.fromEntries(phones) as Pick<SubUserRecord, 'workPhone' | 'homePhone' | 'mobilePhone'>),
    email: shownEmail(emailAddresses)?.value ?? '',
    ...rightsOf(server),
  };
}

const emptyPerson = {
  firstName: '',
  middleName: '',
  lastName: '',
  loginId: '',
  password: '',
  confirmPassword: '',
  email: '',
  workPhone: '',
  homePhone: '',
  mobilePhone: '',
};

/** Of a user to copy, the rights alone. */
export function toNewSubUserRecord(template: ServerSubUser): SubUserRecord {
  const { emailAddresses: _e, phoneNumbers: _p, links: _l, ...fields } = template;
  return { ...fields, ...rightsOf(template), ...emptyPerson };
}

/** The server's account with what was changed on the screen, and nothing else. */
function toWireAccountAccess(edited: SubUserAccountAccess, account: ServerAccountAccess): ServerAccountAccess {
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
    if (enabled && !sameValue(before?.limit, limit)) changes[field] = limit;
  }
  return sameValue([...access], account.access ?? []) ? { ...account, ...changes } : { ...account, ...changes, access: [...access] };
}

const toWireAccountGroups = (edited: readonly SubUserAccountGroup[], groups: readonly ServerAccountGroup[] = []) =>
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

function toWireServiceGroups(user: SubUserRecord, groups: readonly ServerServiceGroup[] = []): ServerServiceGroup[] {
  const wasAdmin = Boolean(findAdminService(groups)?.access?.includes(FULL_ACCESS));
  return groups.map((group) => {
    const edited = user.serviceGroups.find(({ id }) => id === group.l10nKey);
    const toWire = (service: ServerUserService): ServerUserService => {
      if (isAdminService(group, service)) {
        return user.isAdmin === wasAdmin ? service : { ...service, access: user.isAdmin ? [FULL_ACCESS] : [] };
      }
      const access = edited?.services.find(({ id }) => sameId(id, service.id))?.access;
      return access === undefined || access === heldAccess(service) ? service : { ...service, access: access ? [access] : [] };
    };
    return { l10nKey: group.l10nKey, displayOrder: group.displayOrder, services: (group.services ?? []).map(toWire) };
  });
}

const newEmail = (value: string): Contact => ({
  type: 'EMAIL',
  label: 'PRIMARY',
  primary: true,
  outOfBand: false,
  defaultDest: false,
  value,
});

const newPhone = (label: string, value: string): Contact => ({
  type: 'PHONE',
  label,
  value,
  primary: false,
  outOfBand: false,
  defaultDest: false,
});

/** Changes the entry that was shown; the others are not the screen's to touch. */
function withContact(list: readonly Contact[], shown: Contact | undefined, value: string, create: () => Contact): Contact[] {
  if (!shown) return value ? [...list, create()] : [...list];
  if (!value) return list.filter((one) => one !== shown);
  return list.map((one) => (one === shown && one.value !== value ? { ...one, value } : one));
}

function withoutScreenFields(user: SubUserRecord) {
  const { email: _e, workPhone: _w, homePhone: _h, mobilePhone: _m, accountGroups: _a, serviceGroups: _s, ...others } = user;
  const { userEntitlementServiceAvailable: _u, isAdmin: _i, confirmPassword: _c, ...fields } = others;
  return { ...fields, links: undefined };
}

const rightsToWire = (user: SubUserRecord, base: ServerSubUser) => ({
  accountGroups: toWireAccountGroups(user.accountGroups, base.accountGroups),
  serviceGroups: toWireServiceGroups(user, base.serviceGroups),
});

export function toCreateSubUserBody(user: SubUserRecord, template: ServerSubUser): ServerSubUser {
  return {
    ...withoutScreenFields(user),
    emailAddresses: [newEmail(user.email)],
    phoneNumbers: phoneFields.flatMap(([label, field]) => (user[field] ? [newPhone(label, user[field])] : [])),
    ...rightsToWire(user, template),
  };
}

export function toUpdateSubUserBody(user: SubUserRecord, server: ServerSubUser): ServerSubUser {
  const { lastChanged: _l, pending: _p, ...fields } = withoutScreenFields(user);
  const { emailAddresses = [], phoneNumbers = [] } = server;
  return {
    ...fields,
    emailAddresses: withContact(emailAddresses, shownEmail(emailAddresses), user.email, () => newEmail(user.email)),
    phoneNumbers: phoneFields.reduce<Contact[]>(
      (numbers, [label, field]) =>
        withContact(numbers, shownPhone(numbers, label), user[field], () => newPhone(label, user[field])),
      phoneNumbers,
    ),
    ...rightsToWire(user, server),
  };
}

export const isExistingSubUser = (user?: Pick<ServerSubUser, 'id' | 'pending'>): boolean =>
  Boolean(user?.id ?? user?.pending?.id);

export const getUserManagementPath = (id: number | string, pending = false): string =>
  `/user-management/${pending ? 'approvals/' : ''}${encodeURIComponent(id)}`;
