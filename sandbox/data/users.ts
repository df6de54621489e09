/*
 * Keeps the users of the company in use and the changes to them that wait for approval, together
 * with the people a company starts with. `seed` puts those together from small builders for
 * accounts, services and contacts, and `usersOf` gives the store that the rest works on.
 * `submitChange` adds to the waiting changes without touching a user; `applyChange` alters the
 * users without touching the waiting changes, so taking an approved one off that list is up to the
 * caller. Both change the store in place.
 */
import type { ServerAccountAccess, ServerSubUser, UserChange } from '../../webview/api/user-management';
import type { World } from '../area';
import { currentCompany, nameOfUser, profilePart } from '../session';
import { ownAccounts } from './recipients';

/** A change that waits for an approval, with the user as it would be then. */
export interface PendingChange extends UserChange {
  user: ServerSubUser;
}

interface Users {
  users: ServerSubUser[];
  changes: PendingChange[];
  /**
   * Changes and new users take their numbers from this one counter. It starts at 100, above the 1,
   * 2, 41 and 50 that `seed` gives out by hand.
   */
  nextId: number;
}

const DAY = 86_400_000;
const GROUP = 'Company accounts';

/**
 * The single amount comes first and the sum for the period second: `limit(2500)` sets both to
 * 2500, `limit(2500, 10_000)` sets 2500 at once and 10,000 in the period.
 */
const limit = (amount: number, periodAmount = amount) => ({ period: 'DAILY', periodAmount, amount, count: 10 });

/** Every account of the company, and what may be granted of it. */
const accountGroups = (world: World, access: Record<string, Partial<ServerAccountAccess> & Record<string, unknown>> = {}) => [
  {
    name: GROUP,
    profileType: 'BUSINESS',
    accounts: ownAccounts(world).map(({ id, name, nickname, type, accountNumber }) => ({
      id,
      name,
      nickname,
      type,
      accountNumber,
      entitlements: ['CHECK_ORDERS', 'STOP_PAYMENTS'],
      customEntitlements: ['REMOTE_DEPOSIT'],
      access: [] as string[],
      fullyEntitled: false,
      hasAchAccess: type === 'ASSET',
      achLimit: limit(0),
      hasBillPayAccess: type === 'ASSET',
      billPayLimit: limit(0),
      hasAllMMAccess: type === 'ASSET',
      allMMLimit: limit(0),
      branch: 'Commercial Wharf',
      ...access[id],
    })),
  },
];

type Access = Partial<Record<'management' | 'company' | 'payments' | 'templates' | 'cards', string[]>>;

/**
 * `id` is also the place in the display order, so the numbers run on from group to group. A
 * service that is not granted gets an empty `access` list, not a missing one.
 */
const service = (id: number, key: string, access: string[] | undefined, availablePermissions: string[], name = key) => ({
  id,
  name,
  displayOrder: id,
  l10nKey: `user-mgmt.service.${key}`,
  access: access ?? [],
  availablePermissions,
});

const serviceGroups = (held: Access = {}) => [
  {
    l10nKey: 'user-mgmt.services.admin',
    displayOrder: 1,
    services: [
      service(1, 'management', held.management, ['FULL_ACCESS'], 'settings.usermanagement'),
      service(2, 'company', held.company, ['READ', 'UPDATE'], 'settings.business.profile'),
    ],
  },
  {
    l10nKey: 'user-mgmt.services.payments',
    displayOrder: 2,
    services: [
      service(3, 'payments', held.payments, ['READ', 'FULL_ACCESS']),
      service(4, 'templates', held.templates, ['READ', 'UPDATE', 'FULL_ACCESS']),
    ],
  },
  { l10nKey: 'user-mgmt.services.cards', displayOrder: 3, services: [service(5, 'cards', held.cards, ['READ', 'FULL_ACCESS'])] },
];

const contact = (type: 'EMAIL' | 'PHONE', label: string, value: string, primary = false) => ({
  type,
  label,
  value,
  primary,
  outOfBand: false,
  defaultDest: false,
});

/**
 * The change runs out five days of 24 hours after it was submitted, by the world's clock: from
 * 09:00 on the 1st to 09:00 on the 6th.
 */
const change = (world: World, id: number, changeType: string, submittedBy: string): UserChange => ({
  id,
  changeType,
  version: 3,
  submittedBy,
  submittedDateTime: world.now().toISOString(),
  expirationDateTime: new Date(world.now().getTime() + 5 * DAY).toISOString(),
});

/**
 * Several accounts hold this same array as their `access`, so give an account a new list rather
 * than pushing to this one.
 */
const looks = ['READ', 'STATEMENTS', 'TRANSACTIONS'];
const pays = [...looks, 'ACH', 'BILL_PAY', 'ALL_MM'];

/** A clerk pays from the first two accounts. At the bakery, that takes wires, wages of the week and stopped checks. */
const clerkAccess = (firstAccount: number, isJoinery: boolean) => ({
  [firstAccount]: isJoinery
    ? { access: pays, achLimit: limit(2500), billPayLimit: limit(1000), allMMLimit: limit(3000) }
    : { access: [...pays, 'STOP_PAYMENTS'], achLimit: limit(5000), billPayLimit: limit(1000), allMMLimit: limit(5000) },
  [firstAccount + 1]: { access: pays, achLimit: limit(2500, 10_000), billPayLimit: limit(1000), allMMLimit: limit(10_000) },
  [firstAccount + 2]: { access: looks },
  [firstAccount + 3]: { access: looks },
});

function seed(world: World): Users {
  const { firstAccount = 0, address, phone = '' } = currentCompany(world) ?? {};
  // The first account tells the companies apart. Grants are looked up by account id, so those of
  // `clerkAccess` count for 2001 to 2004 here, and have no effect for an id that `ownAccounts`
  // does not list.
  const isJoinery = firstAccount === 2001;
  const clerk: ServerSubUser = {
    id: 1,
    firstName: isJoinery ? 'Priya' : 'Noor',
    lastName: isJoinery ? 'Raman' : 'Haddad',
    loginId: isJoinery ? 'code' : 'noor.haddad',
    physicalAddress: { ...address, countryCode: 'US' },
    emailAddresses: [contact('EMAIL', 'PRIMARY', isJoinery ? 'priya.raman@example.com' : 'noor@example.com', true)],
    phoneNumbers: [contact('PHONE', 'WORK', phone), contact('PHONE', 'MOBILE', isJoinery ? '4015550133' : '2075550193')],
    fullyEntitled: false,
    locked: false,
    mfaEnrolled: true,
    approvalPermissions: [],
    accountGroups: accountGroups(world, clerkAccess(firstAccount, isJoinery)),
    serviceGroups: serviceGroups({ payments: ['FULL_ACCESS'], ...(!isJoinery && { templates: ['FULL_ACCESS'] }) }),
  };
  if (!isJoinery) return { users: [clerk], changes: [], nextId: 100 };

  // Holds what is easily lost when somebody only corrects the name.
  const bookkeeper: ServerSubUser = {
    ...clerk,
    id: 2,
    firstName: 'Marta',
    middleName: 'Irena',
    lastName: 'Kowalczyk',
    loginId: 'marta.k',
    emailAddresses: [contact('EMAIL', 'PRIMARY', 'marta@example.com', true), contact('EMAIL', 'OTHER', 'books@example.com')],
    phoneNumbers: [
      contact('PHONE', 'WORK', '2075550171'),
      contact('PHONE', 'MOBILE', '2075550121'),
      contact('PHONE', 'MOBILE', '2075550122'),
    ],
    // The last one without looking after users, who alone are given it.
    approvalPermissions: ['ACH', 'BILL_PAY', 'USER_MANAGEMENT'],
    accountGroups: accountGroups(world, {
      2001: { access: ['READ', 'STATEMENTS'], achLimit: limit(500) },
      2002: { access: ['READ', 'WIRE_TEMPLATES'], fullyEntitled: true },
    }),
    serviceGroups: serviceGroups({ management: [], company: ['READ'], payments: ['READ'], templates: ['READ', 'UPDATE'] }),
    lastChanged: {
      ...change(world, 41, 'UPDATE', 'Rosalind Achterberg'),
      processedBy: 'Rosalind Achterberg',
      processedDateTime: world.firstDay().toISOString(),
      status: 'APPROVED',
    },
  };
  // Without the `id: undefined`, the spread would leave him the clerk's 1. He gets a number when
  // `applyChange` creates him.
  const apprentice: ServerSubUser = {
    ...clerk,
    id: undefined,
    firstName: 'Jonah',
    lastName: 'Whitfield',
    loginId: 'jonah.w',
    mfaEnrolled: false,
    emailAddresses: [contact('EMAIL', 'PRIMARY', 'jonah@example.com', true)],
    phoneNumbers: [contact('PHONE', 'WORK', '2075550172')],
    accountGroups: accountGroups(world, { 2001: { access: ['READ'] } }),
    serviceGroups: serviceGroups({ payments: ['READ'] }),
  };
  const creation = { ...change(world, 50, 'CREATE', 'Marta Kowalczyk'), user: apprentice };
  return { users: [clerk, bookkeeper], changes: [creation], nextId: 100 };
}

/** The users of the company in use. */
export const usersOf = (world: World): Users => profilePart(world, 'company-users', seed);

/**
 * Passes on rights alone, no name, login or contacts. Without `from` it lists the company's
 * accounts with no access and limits of 0; with it, the lists are the very ones of that user, not
 * copies.
 */
export const userTemplate = (world: World, from?: ServerSubUser): ServerSubUser => ({
  fullyEntitled: from?.fullyEntitled ?? false,
  approvalPermissions: from?.approvalPermissions ?? [],
  accountGroups: from?.accountGroups ?? accountGroups(world),
  serviceGroups: from?.serviceGroups ?? serviceGroups(),
});

/** Lets a change wait until somebody approves it. */
export function submitChange(world: World, changeType: string, user: ServerSubUser): PendingChange {
  const store = usersOf(world);
  const pending = { ...change(world, store.nextId++, changeType, nameOfUser(world)), user };
  store.changes.push(pending);
  return pending;
}

/** Makes a change true. */
export function applyChange(world: World, changeType: string, user: ServerSubUser): ServerSubUser {
  const store = usersOf(world);
  // In a creation the defaults stand before the spread, so that values of the request win, and
  // `id` after it, so that the new number wins. Assigning to `user` lets the caller get that
  // number back. Deleting an unknown id changes nothing.
  if (changeType === 'DELETE') store.users = store.users.filter(({ id }) => id !== user.id);
  else if (changeType === 'CREATE') store.users.push((user = { locked: false, mfaEnrolled: false, ...user, id: store.nextId++ }));
  else {
    // These hold at once, and may have changed while the rest waited.
    const { locked, mfaEnrolled, loginId } = store.users.find(({ id }) => id === user.id) ?? user;
    // Somebody locked while a new phone number waited for approval stays locked once that is
    // applied. An id that is not stored falls back to the values handed in, and the `map` then
    // replaces nobody.
    user = { ...user, locked, mfaEnrolled, loginId };
    store.users = store.users.map((one) => (one.id === user.id ? user : one));
  }
  return user;
}
