/*
 * Declares the requests that list, create, change and delete a company's users, along with the
 * approval settings and the changes that wait for a decision. `ServerSubUser` is the shape that
 * travels both ways: it is the body of a create or update and the answer to most calls about one
 * user. Deleting a user and reading the approval settings may also answer with an empty text, so
 * test for that before reading fields or looping.
 */
import type { LinkRecord } from '@/core/rest';
import type { ContactDestination, ProfileAddress } from '@/core/session/types';
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';

/* A company's users, their rights, and what has to be approved about them. */

export class UserManagementApi extends serviceClass({
  ping: get('/v4/usermgmt/ping'),
  getUsers: get('/v4/usermgmt/users', query<{ withApprovalPermissions: boolean }>(), answer<ListedUser[]>()),
  getUserToCopy: get('/v4/usermgmt/users/new', query<{ copyFromUser: string | number }>(), answer<ServerSubUser>()),
  getNewUser: get('/v3/usermgmt/users/new', answer<ServerSubUser>()),
  getUser: get('/v4/usermgmt/users/{id}', answer<ServerSubUser>()),
  getChange: get('/v4/usermgmt/approvals/{id}', answer<ServerSubUser>()),
  isLoginIdAvailable: get('/v3/usermgmt/users/login/available', query<{ loginId: string }>(), answer<boolean>()),
  createUser: post('/v4/usermgmt/users', body<ServerSubUser>(), answer<ServerSubUser>()),
  updateUser: put('/v4/usermgmt/users/{id}', body<ServerSubUser>(), answer<ServerSubUser>()),
  deleteUser: del('/v4/usermgmt/users/{id}', answer<ServerSubUser | ''>()),
  resetPassword: post('/v3/usermgmt/users/{id}/resetpw', answer<PasswordReset>()),
  changeLoginId: put('/v3/usermgmt/users/{id}/login-id', body<{ newLoginId: string; adminPassword: string }>()),
  act: post('/v3/usermgmt/users/{id}/{action}', answer<ServerSubUser>()),
  getChangeStats: get('/v4/usermgmt/approvals/stats', answer<{ PENDING?: number }>()),
  getApprovalSettings: get('/v3/approval/authorizations/consumer/config', answer<ApprovalSetting[] | ''>()),
  saveApprovalSettings: post(
    '/v3/approval/authorizations/consumer/config',
    body<readonly ApprovalSetting[]>(),
    answer<ApprovalSetting[]>(),
  ),
}) {}

/** What a business lets wait for an approval. */
export const ApprovalTypeName = {
  Ach: 'ACH',
  BillPay: 'BILL_PAY',
  Fedwire: 'FEDWIRE',
  Internal: 'INTERNAL',
  OnUs: 'ON_US',
  TransferNow: 'TRANSFER_NOW',
  /** Changes to users. */
  UM: 'USER_MANAGEMENT',
} as const;
export type ApprovalTypeName = ServerValue<typeof ApprovalTypeName>;

export const ApprovalGroupType = { MM: 'MONEY_MOVEMENT', OTHER: 'OTHER' } as const;
export type ApprovalGroupType = ServerValue<typeof ApprovalGroupType>;

export interface ApprovalSetting {
  approvalTypeName: ApprovalTypeName;
  displayText: string;
  required: boolean;
  /** It can't be changed while some wait. */
  hasPendingApprovals?: boolean;
  /**
   * Optional, so code that sorts settings into groups needs a place for one without a group.
   */
  approvalGroupType?: ApprovalGroupType;
}

export const UserChangeType = { Create: 'CREATE', Update: 'UPDATE', Delete: 'DELETE' } as const;
export type UserChangeType = ServerValue<typeof UserChangeType>;

/**
 * `Pending` still awaits a decision; the other four are outcomes.
 */
export const UserChangeStatus = {
  Approved: 'APPROVED',
  Pending: 'PENDING',
  Rejected: 'REJECTED',
  Cancelled: 'CANCELLED',
  Expired: 'EXPIRED',
} as const;
export type UserChangeStatus = ServerValue<typeof UserChangeStatus>;

/** A change of a user that waits for an approval, or was decided about. */
export interface UserChange {
  /**
   * Identifies the change, not the user. `getChange` and `getUser` both call their placeholder
   * `{id}`, so mixing the two up compiles.
   */
  id: number | string;
  changeType: UserChangeType;
  version?: number;
  submittedBy?: string;
  submittedDateTime?: string;
  expirationDateTime?: string;
  processedBy?: string;
  processedDateTime?: string;
  status?: UserChangeStatus;
  statusText?: string;
  /**
   * Each link may be missing on its own, so check for the one needed and not just for `links`.
   */
  links?: Partial<Record<'details' | 'approve' | 'reject' | 'save' | 'delete', LinkRecord>>;
}

export interface ListedUser {
  id?: number | string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  loginId?: string;
  emailAddress?: string;
  locked?: boolean;
  fullyEntitled?: boolean;
  /**
   * Holds a whole change, so its presence shows that there is one, and its `changeType` tells a
   * creation from an update or a deletion.
   */
  pending?: UserChange;
}

/** How much may leave an account on one way. */
export interface RailLimit {
  period: string;
  /**
   * A separate figure from `amount`; both are plain numbers, so the compiler won't notice a swap.
   */
  periodAmount: number;
  amount: number;
  count: number;
}

export interface ServerAccountAccess {
  id: number | string;
  name?: string;
  nickname?: string;
  type?: string;
  accountNumber?: string;
  /** The rights held, and the ways of paying that are switched on. */
  access?: string[];
  entitlements?: string[];
  customEntitlements?: string[];
  fullyEntitled?: boolean;
}

export interface ServerAccountGroup {
  name?: string;
  profileType?: string;
  accounts?: ServerAccountAccess[];
}

export interface ServerUserService {
  id: number | string;
  name?: string;
  /**
   * Sorting by this needs a fallback: `undefined - 1` is NaN, which gives a comparator no order.
   */
  displayOrder?: number;
  l10nKey?: string;
  access?: string[];
  /**
   * Nothing in the types makes `access` a subset of this list.
   */
  availablePermissions?: string[];
}

export interface ServerServiceGroup {
  /**
   * Required here because a group has neither id nor name, so the key is what identifies it. A
   * service has its own id, and its key is optional.
   */
  l10nKey: string;
  displayOrder?: number;
  services?: ServerUserService[];
}

/** One user of a company, as the server keeps it. */
export interface ServerSubUser {
  /**
   * Optional because the same shape is the body of `createUser`, where there may be no id yet.
   */
  id?: number | string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  loginId?: string;
  physicalAddress?: ProfileAddress;
  /**
   * `Partial` means that an entry may lack any of its fields, so check before showing or sending
   * one.
   */
  emailAddresses?: Partial<ContactDestination>[];
  phoneNumbers?: Partial<ContactDestination>[];
  fullyEntitled?: boolean;
  /**
   * Uses the same names as the approval settings, so the two can be matched by value, such as
   * "ACH".
   */
  approvalPermissions?: ApprovalTypeName[];
  accountGroups?: ServerAccountGroup[];
  serviceGroups?: ServerServiceGroup[];
  locked?: boolean;
  mfaEnrolled?: boolean;
  pending?: UserChange;
  /**
   * Has the same shape as `pending`, so code that shows one can show the other; `status` tells how
   * far the change has come.
   */
  lastChanged?: UserChange;
  /**
   * `unknown` has to be narrowed before use, unlike the typed links of a `UserChange`.
   */
  links?: unknown;
}

export const PasswordResetMode = {
  ByToken: 'RESET_BY_TOKEN',
  ByHost: 'RESET_BY_HOST',
  UserSupplied: 'USER_SUPPLIED',
} as const;
export type PasswordResetMode = ServerValue<typeof PasswordResetMode>;

/**
 * The types don't tie `token` or `password` to a mode, so check that the value is there as well as
 * the `resetType`.
 */
export interface PasswordReset {
  resetType?: PasswordResetMode;
  token?: string;
  password?: string;
}
