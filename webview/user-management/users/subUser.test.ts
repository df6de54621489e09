/*
 * Checks that a server user turned into the screens' record and back differs only where an edit
 * touched it, and that a copied user gets only the rights that the screens show. The save helper
 * runs the round trip, and each row of the table names one edit and the one path that it may
 * alter. Expectations are built from the shared server fixture, so its unusual entries, such as
 * two mobile numbers or rights that no screen offers, are themselves part of the check. All tests
 * read that fixture, so none may change it.
 */
import { expect, test } from 'vitest';
import type { ServerSubUser } from '@/api/user-management';
import { toCreateSubUserBody, toNewSubUserRecord, toSubUserRecord, toUpdateSubUserBody, type SubUserRecord } from './subUser';

/**
 * Serves as the ACH and the overall limit. The wire flag in the fixture stands without a limit,
 * and the row about a missing limit depends on that.
 */
const limit = { period: 'DAILY', periodAmount: 500, amount: 500, count: 2 };

/** Holds all that a careless save would take away, and fields that no screen knows. */
const server = {
  id: 7,
  firstName: 'Marta',
  lastName: 'Kowalczyk',
  loginId: 'marta',
  fullyEntitled: false,
  costCentre: 'A-7',
  emailAddresses: [
    { type: 'EMAIL', label: 'OTHER', value: 'books@example.com', primary: false },
    { type: 'EMAIL', label: 'PRIMARY', value: 'marta@example.com', primary: true, verified: true },
  ],
  phoneNumbers: [
    { type: 'PHONE', label: 'MOBILE', value: '2075550121' },
    { type: 'PHONE', label: 'MOBILE', value: '2075550122' },
    { type: 'PHONE', label: 'FAX', value: '2075550123' },
  ],
  accountGroups: [
    {
      name: 'Company',
      profileType: 'BUSINESS',
      accounts: [
        {
          id: 1,
          access: ['READ', 'STATEMENTS', 'WIRE_TEMPLATES'],
          entitlements: ['CHECK_ORDERS'],
          hasAchAccess: true,
          achLimit: limit,
          hasWireAccess: true,
          hasAllMMAccess: true,
          allMMLimit: limit,
          branch: 'Wharf',
        },
        { id: 2, access: ['READ', 'TRANSACTIONS'], fullyEntitled: true },
      ],
    },
  ],
  serviceGroups: [
    {
      l10nKey: 'user-mgmt.services.admin',
      displayOrder: 1,
      services: [
        { id: 1, name: 'settings.usermanagement', access: ['READ'] },
        { id: 2, name: 'settings.company', access: ['READ'] },
      ],
    },
    { l10nKey: 'payments', displayOrder: 2, services: [{ id: 3, access: ['READ', 'UPDATE'], availablePermissions: ['READ'] }] },
  ],
} as unknown as ServerSubUser;

/**
 * The record shares arrays with the fixture, so it is cloned before the edit; the untouched
 * original then serves as the base for the way back.
 */
const save = (edit: (user: SubUserRecord) => void, from = server) => {
  const user = structuredClone(toSubUserRecord(from));
  edit(user);
  // The trip through JSON drops undefined fields such as links, which leaves what a request would
  // carry.
  return JSON.parse(JSON.stringify(toUpdateSubUserBody(user, from)));
};

/**
 * Looked up by id, because the record's accounts are sorted and need not stand in the server's
 * order.
 */
const account = (user: SubUserRecord, id: number) => user.accountGroups[0]!.accounts.find((one) => one.id === id)!;

test('what nobody touched goes back as it came', () => {
  // For toEqual an undefined field equals a missing one, so the body must not carry the screens'
  // flat email.
  expect(save(() => {})).toEqual({ ...server, email: undefined, middleName: undefined });
});

/** The place that a change may alter, and what stands there afterwards; all else has to stay. */
test.each<[string, (user: SubUserRecord) => void, path: string, value: unknown]>([
  ['a first name', (user) => (user.firstName = 'Maria'), 'firstName', 'Maria'],
  ['the shown e-mail', (user) => (user.email = 'm@example.com'), 'emailAddresses.1.value', 'm@example.com'],
  ['the shown one of two mobile numbers', (user) => (user.mobilePhone = '1'), 'phoneNumbers.0.value', '1'],
  ['a mobile number taken out', (user) => (user.mobilePhone = ''), 'phoneNumbers', server.phoneNumbers!.slice(1)],
  [
    'a limit switched on',
    (user) => {
      // Limits follow the order of the rails and include only those whose flag is set: here ACH,
      // WIRE and ALL_MM, which is why the next row finds WIRE at index 1. Switching ACH on sends
      // its limit too, but with the same value, so only access differs.
      const [ach] = account(user, 1).limits;
      ach!.enabled = true;
    },
    'accountGroups.0.accounts.0.access',
    ['READ', 'STATEMENTS', 'WIRE_TEMPLATES', 'ACH'],
  ],
  [
    'a way of paying for which the bank has no limit yet',
    (user) => (account(user, 1).limits[1]!.enabled = true),
    'accountGroups.0.accounts.0',
    {
      ...server.accountGroups![0]!.accounts![0],
      access: ['READ', 'STATEMENTS', 'WIRE_TEMPLATES', 'WIRE'],
      wireLimit: { period: 'DAILY', periodAmount: 0, amount: 0, count: 0 },
    },
  ],
  [
    'an entitlement',
    (user) => (account(user, 1).selectedEntitlements = ['CHECK_ORDERS']),
    'accountGroups.0.accounts.0.access',
    ['READ', 'STATEMENTS', 'WIRE_TEMPLATES', 'CHECK_ORDERS'],
  ],
  [
    'an account taken away, with all its rights',
    (user) => (account(user, 1).accessState = ''),
    'accountGroups.0.accounts.0',
    { ...server.accountGroups![0]!.accounts![0], access: [], fullyEntitled: false },
  ],
  [
    'full access turned into custom access',
    (user) => (account(user, 2).accessState = 'CUSTOM_ACCESS'),
    'accountGroups.0.accounts.1.fullyEntitled',
    false,
  ],
  ['an administrator', (user) => (user.isAdmin = true), 'serviceGroups.0.services.0.access', ['FULL_ACCESS']],
  ['a service', (user) => (user.serviceGroups[1]!.services[0]!.access = 'READ'), 'serviceGroups.1.services.0.access', ['READ']],
  ['no service', (user) => (user.serviceGroups[1]!.services[0]!.access = ''), 'serviceGroups.1.services.0.access', []],
  // Held, though no page offers them.
  ['a right that only the bank gives', (user) => account(user, 1).selectedCustomEntitlements.pop(), 'accountGroups.0.accounts.0.access', ['READ', 'STATEMENTS']],
  ['a part of managing users', (user) => (user.serviceGroups[0]!.services[0]!.access = ''), 'serviceGroups.0.services.0.access', []],
  ['a service of the administration', (user) => (user.serviceGroups[0]!.services[1]!.access = ''), 'serviceGroups.0.services.1.access', []],
])('%s changes nothing else', (_name, edit, path, value) => {
  // A deep copy, since the next steps write into it.
  const expected = JSON.parse(JSON.stringify(server));
  const names = path.split('.');
  const last = names.pop()!;
  // Walks to the parent of the last name and sets the value there. For "emailAddresses.1.value"
  // the walk ends at the second address, whose value is then replaced.
  names.reduce((record, name) => record[name], expected)[last] = value;
  expect(save(edit)).toEqual(expected);
});

test('of several e-mails without a primary one, the first is shown and changed', () => {
  const emailAddresses = [{ value: 'a@example.com' }, { value: 'b@example.com' }];
  const body = save((user) => (user.email = 'c@example.com'), { ...server, emailAddresses });
  expect(body.emailAddresses).toEqual([{ value: 'c@example.com' }, { value: 'b@example.com' }]);
});

test('a copied user gets the rights that the screens show, and nothing of the person', () => {
  const copied = { ...server, approvalPermissions: ['ACH', 'USER_MANAGEMENT'] } as ServerSubUser;
  const copy = (from: ServerSubUser) => {
    const user = toNewSubUserRecord(from);
    // The cloned rights come with an empty person, so nothing that identifies the copied user
    // reaches the form.
    expect([user.firstName, user.loginId, user.email, user.mobilePhone]).toEqual(['', '', '', '']);
    return JSON.parse(JSON.stringify(toCreateSubUserBody({ ...user, email: 'new@example.com', workPhone: '2', password: 'x' }, from)));
  };
  const { accountGroups, serviceGroups, emailAddresses, phoneNumbers, ...fields } = copy(copied);
  const [{ accounts }] = accountGroups;
  // The screens offer statements and transactions only as a pair. Each account holds just one of
  // the two, so it is dropped, as is WIRE_TEMPLATES, which no list of the account names; READ
  // remains.
  expect(accounts).toEqual([
    { ...server.accountGroups![0]!.accounts![0], access: ['READ'] },
    { ...server.accountGroups![0]!.accounts![1], access: ['READ'] },
  ]);
  const services = (groups: ServerSubUser['serviceGroups']) => groups!.flatMap((group) => group.services!.map(({ access }) => access));
  // The copied user held only READ on both administration services, so both come out empty, while
  // the payments service keeps its two rights.
  expect(services(serviceGroups)).toEqual([[], [], ['READ', 'UPDATE']]);
  // One address and one phone number, both from the values typed in; the lists of the copied user
  // are not carried over.
  expect([emailAddresses.length, phoneNumbers.length, fields.password]).toEqual([1, 1, 'x']);
  expect(fields).not.toHaveProperty('confirmPassword');
  // The approval for managing users goes, because the copied user does not have full access to
  // that service.
  expect(fields.approvalPermissions).toEqual(['ACH']);

  // The spread above is shallow, so without a clone the next line would write into the shared
  // fixture.
  const manager = structuredClone(copied);
  manager.serviceGroups![0]!.services![0]!.access = ['FULL_ACCESS'];
  const copyOfManager = copy(manager);
  // With full access to managing users, both that right and its approval are handed on.
  expect(copyOfManager.approvalPermissions).toEqual(['ACH', 'USER_MANAGEMENT']);
  expect(services(copyOfManager.serviceGroups)[0]).toEqual(['FULL_ACCESS']);
});
