import { ApprovalTypeName, type ServerSubUser } from '@/api/user-management';
import { FULL_ACCESS, toSubUserAccountGroups, toWireAccountGroups, withShownRights, type SubUserAccountGroup } from './accountRights';
import { newEmail, newPhone, phoneFields, shownEmail, shownPhone, withContact, type Contact } from './contactEntries';
import { findAdminService, toSubUserServiceGroups, toWireServiceGroups, withShownServices, type SubUserServiceGroup } from './serviceRights';

/*
 * A company's user, as the screens edit it, and the way back to the server. The way back begins with the server's own
 * record and changes in it what was changed on the screen: a save must neither give nor take a right that nobody touched.
 */

export const DEFAULT_COUNTRY_CODE = 'US';

/** The record without what the screens see in another form. */
type ServerFields = Omit<ServerSubUser, 'emailAddresses' | 'phoneNumbers' | 'accountGroups' | 'serviceGroups' | 'links'>;

export interface SubUserRecord extends ServerFields {
  fullyEntitled: boolean;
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

function rightsOf({ accountGroups, serviceGroups }: ServerSubUser) {
  const adminService = findAdminService(serviceGroups);
  return {
    accountGroups: toSubUserAccountGroups(accountGroups),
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
    fullyEntitled: Boolean(fields.fullyEntitled),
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

/** What a copy hands on: who adds a user answers for it, and so has to be able to see each right. */
function withoutUnseenRights(template: ServerSubUser): ServerSubUser {
  const { accountGroups, serviceGroups, approvalPermissions } = template;
  const managesUsers = findAdminService(serviceGroups)?.access?.includes(FULL_ACCESS);
  return {
    ...template,
    accountGroups: accountGroups?.map((group) => ({ ...group, accounts: group.accounts?.map(withShownRights) })),
    serviceGroups: withShownServices(serviceGroups),
    approvalPermissions: approvalPermissions?.filter((type) => managesUsers || type !== ApprovalTypeName.UM),
  };
}

/** Of a user to copy, the rights alone. */
export function toNewSubUserRecord(copied: ServerSubUser): SubUserRecord {
  const template = withoutUnseenRights(copied);
  const { emailAddresses: _e, phoneNumbers: _p, links: _l, ...fields } = template;
  return { ...fields, fullyEntitled: Boolean(fields.fullyEntitled), ...rightsOf(template), ...emptyPerson };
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
    ...rightsToWire(user, withoutUnseenRights(template)),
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
