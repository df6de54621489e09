import type { LinkRecord } from '@/core/rest';
import type { ContactDestination } from '@/core/session';
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';
import type { Links, ModelAttribute } from './money-movement-records';

/** The network for payments between people. */
export class ZelleApi extends serviceClass({
  getUserActivity$GET$v3_mm_activity_zelle: get('/v3/mm/activity/zelle', query()),
  getPendingZelleActivity: get('/v3/mm/activity/zelle/pending', answer<PendingTokenActivity[]>()),
  updateUserActivity: put('/v3/mm/activity/zelle/{activityId}', body()),
  enrollP2PUser: post('/v3/mm/enrollment/zelle', body<ZelleEnrollmentRequest>(), answer<ZelleEnrollmentAnswer>()),
  verifyTokenOwnership: get('/v3/mm/enrollment/zelle/verify/{token}', answer<ZelleTokenOwnership>()),
  getZelleUserProfile: get('/v3/users/current/zelle', answer<ZelleProfile>()),
  updateZelleUserProfile: put('/v3/users/current/zelle', body<ZelleProfile>(), answer<ZelleProfile>()),
  getZelleActiveUserProfiles: post(
    '/v3/users/current/zelle/profiles/active',
    body<{ tokens: string[] }>(),
    answer<string[]>(),
  ),
  getZelleAvailableProfiles: post(
    '/v3/users/current/zelle/profiles/available',
    body<ZelleTagRequest>(),
    answer<ZelleTagAvailability>(),
  ),
  getUserActivity$GET$v4_mm_activity_zelle: get(
    '/v4/mm/activity/zelle',
    query<{ tab: ZelleActivityTab; status: 'pending' | 'complete' }>(),
    answer<ZelleActivityList>(),
  ),
  getUserActivitySplitDetail: get('/v4/mm/activity/zelle/detail/SPLIT/{splitId}', answer<ZelleActivityList>()),
  getUserActivityDetail: get('/v4/mm/activity/zelle/detail/{type}/{activityId}', answer<ZelleActivityRecord>()),
  updateUserActivityDetail: post('/v4/mm/activity/zelle/detail/{type}/{activityId}/{action}'),
  getZelleRecipientByToken: get('/v4/mm/endpoint/zelle/{token}'),
  addContact: post('/v4/profiles/contacts/additional/{contact}', answer<ZelleContactAnswer>()),
}) {}

/** What payments to people need of payments in general, with the fields that only they have. */
export class ZelleMoneyMovementApi extends serviceClass({
  getEligibleAccounts: get('/v3/mm/endpoints/eligible', query(), answer<ZelleAccount[]>()),
  getRecipients: get('/v3/mm/endpoints', query<{ transferMethod: 'P2P' }>(), answer<ZelleRecipient[]>()),
  createRecipient: post('/v3/mm/endpoints', body<NewZelleRecipient>(), answer<ZelleRecipient>()),
  updateRecipient: put('/v3/mm/endpoints/{recipientId}', body<ZelleRecipient>(), answer<ZelleRecipient>()),
  deleteRecipient: del('/v3/mm/endpoints/{recipientId}'),
  validateRecipient: get('/v3/mm/endpoints/{recipientId}/providers/{providerId}/validate', answer<boolean>()),
  searchP2PRecipients: get(
    '/v3/mm/endpoints/p2precipients',
    query<{ email?: string; phone?: string; recipientExternalId?: string }>(),
    answer<{ firstName?: string }[]>(),
  ),
  getSourceOptions: get(
    '/v3/mm/transfers/source-options/{recipientSource}:{recipientId}',
    query<{ method: 'P2P' }>(),
    answer<ZelleSourceOption[]>(),
  ),
  sendPayment: post('/v3/mm/transfers', body<ZelleTransferRequest>(), answer<ZelleTransferAnswer>()),
  submitWorksheet: post(
    '/v3/mm/worksheets',
    body<ZelleWorksheetRequest>(),
    query<{ submit: true }>(),
    answer<ZelleWorksheetAnswer>(),
  ),
}) {}

/** The contact as the bank keeps it; the customer has yet to prove to own it. */
export interface ZelleContactAnswer extends ContactDestination {
  verified?: boolean;
}

export const ZelleTokenType = { Email: 'EMAIL', Phone: 'PHONE', ZelleTag: 'ZELLETAG' } as const;
export type ZelleTokenType = (typeof ZelleTokenType)[keyof typeof ZelleTokenType];

/** Payments or requests that wait for a contact to join the network. */
export interface PendingTokenActivity {
  userDestinationId: string | number;
  paymentsPending: number;
  requestsPending: number;
}

export interface ZelleEnrollmentRequest {
  endpointId?: string;
  existingEnrollment: boolean;
  email?: string;
  phoneNumber?: string;
  /** The tag that was chosen. */
  recipientExternalId?: string;
}

export interface ZelleEnrollmentAnswer {
  pendingActivity?: ZelleEnrollmentActivity[];
}

/** Activity as the answer to an enrolment lists it. */
export interface ZelleEnrollmentActivity {
  id: string | number;
  type: ZelleActivityType;
  status: ZelleActivityStatus;
  amount?: number;
  timestamp: string;
  participant?: { fullName?: string };
  items?: { participant?: { fullName?: string }; amount: number; status?: ZelleActivityStatus }[];
}

/** Whether a contact is in the network already, and through which institution. */
export interface ZelleTokenOwnership {
  enrolled: boolean;
  fiName?: string;
}

export interface ZelleTagRequest {
  firstName?: string;
  lastName?: string;
  requestedName: string;
}

export interface ZelleTagAvailability {
  requestedNameAvailable?: boolean;
  profiles?: { token: string }[];
}

/** The customer's profile in the network; fields that are not named here go back as they came. */
export interface ZelleProfile {
  zelleReadyContactsEnabled?: boolean;
  zelleQrCodeEnabled?: boolean;
  zelleTagEnrollmentEnabled?: boolean;
  /** The account that receives payments. */
  endpointId?: string;
  tokens?: ZelleProfileToken[];
  [field: string]: unknown;
}

export interface ZelleProfileToken {
  tokenType: ZelleTokenType;
  token: string;
  /** The e-mail address or phone number to which a tag is tied. */
  tagContact?: string;
  /** It was enrolled elsewhere and moves here. */
  existingEnrollment?: boolean;
  /** The name that payers see. */
  paymentProfileName?: string;
}

/** One of the customer's accounts that may pay and receive. */
export interface ZelleAccount {
  /** "INTERNAL:1001". */
  id: string;
  name?: string;
  nickname?: string;
  accountNumber?: string;
  balance?: number;
  accountBalance?: number;
}

export interface ZelleRecipient {
  /** "EXTERNAL:70". */
  id: string;
  name: string;
  /** A later name, given by the customer. */
  nickname?: string;
  type: 'PERSON';
  providers: ZelleRecipientProvider[];
}

export interface ZelleRecipientProvider {
  id?: number;
  transferMethod: 'P2P';
  email?: string;
  phoneNumber?: string;
  /** A tag. */
  recipientExternalId?: string;
  lastUsed?: string;
  attributes?: ModelAttribute[];
}

export interface NewZelleRecipient extends Omit<ZelleRecipient, 'id'> {
  save: true;
}

export interface ZelleLimit {
  /** "DAILY", "WEEKLY" … */
  period: string;
  /** How many payments; 0 is no limit. */
  count: number;
  /** How many dollars; 0 is no limit. */
  amount: number;
}

/** An account from which a recipient can be paid. */
export interface ZelleSourceOption {
  source: { id: string; balance?: number };
  providerOptions: { id: string | number; earliestScheduleDate?: string }[];
  allSourceLimits?: { P2P?: ZelleLimit[] };
}

interface Party {
  id?: string;
  name?: string;
}

interface ZellePaymentFields {
  amount: number;
  /** "YYYY-MM-DD". */
  scheduledDate: string;
  method: 'P2P';
  recurring: false;
  recurringModel: null;
  memo?: string;
}

export interface ZelleTransferRequest extends ZellePaymentFields {
  source: Party;
  destination: Party;
  providerOption: { id: string | number };
  attributes: ModelAttribute[];
}

export interface ZelleTransferAnswer {
  id?: string | number;
  status?: string;
  statusText?: string;
  attributes?: ModelAttribute[];
}

/** Money asked of one person, who is the source. */
export interface ZelleWorksheetItemRequest extends ZellePaymentFields {
  source: Party;
  destination: Party;
  providerOption: null;
}

/** Money asked of one or several people. */
export interface ZelleWorksheetRequest {
  type: 'REQUEST' | 'SPLIT';
  attributes: ModelAttribute[];
  eligibleAccounts: [];
  internalEndpointId?: string;
  items: ZelleWorksheetItemRequest[];
  transferAmount: number;
  destinationType?: unknown;
  name?: unknown;
  provider?: unknown;
  status?: unknown;
}

export interface ZelleWorksheetItem {
  source?: Party;
  amount: number;
  status?: string;
  statusText?: string;
}

export interface ZelleWorksheetAnswer {
  id?: string | number;
  status?: string;
  statusText?: string;
  items?: ZelleWorksheetItem[];
}

export const ZelleActivityTab = { All: 'ALL', Payments: 'PAYMENTS', Requests: 'REQUESTS' } as const;
export type ZelleActivityTab = (typeof ZelleActivityTab)[keyof typeof ZelleActivityTab];

export const ZelleActivityType = {
  PaymentSent: 'PAYMENT_SENT',
  PaymentReceived: 'PAYMENT_RECEIVED',
  PaymentRequestSent: 'PAYMENT_REQUEST_SENT',
  PaymentRequestReceived: 'PAYMENT_REQUEST_RECEIVED',
  Split: 'SPLIT',
} as const;
export type ZelleActivityType = ServerValue<typeof ZelleActivityType>;

export const ZelleActivityStatus = {
  Pending: 'PENDING',
  Complete: 'COMPLETE',
  Expired: 'EXPIRED',
  Cancelled: 'CANCELLED',
  Failed: 'FAILED',
  Declined: 'DECLINED',
} as const;
export type ZelleActivityStatus = ServerValue<typeof ZelleActivityStatus>;

export const ZelleActivityNote = {
  Date: 'DATE',
  UserSplitAmount: 'USER_SPLIT_AMOUNT',
  WaitingForRecipientToEnroll: 'WAITING_FOR_RECIPIENT_TO_ENROLL',
  YouCancelledThisPayment: 'YOU_CANCELLED_THIS_PAYMENT',
  RecipientDidNotEnroll: 'RECIPIENT_DID_NOT_ENROLL',
  RecipientDidNotRespond: 'RECIPIENT_DID_NOT_RESPOND',
  YouCancelledThisRequest: 'YOU_CANCELLED_THIS_REQUEST',
  YourRequestWasDeclined: 'YOUR_REQUEST_WAS_DECLINED',
  YouPartiallyPaidThisRequest: 'YOU_PARTIALLY_PAID_THIS_REQUEST',
  SenderCanceledThisRequest: 'SENDER_CANCELED_THIS_REQUEST',
  YouDeclinedThisRequest: 'YOU_DECLINED_THIS_REQUEST',
  PaymentWillExpire1Reminder: 'PAYMENT_WILL_EXPIRE_1_REMINDER',
  PaymentWillExpire2Reminder: 'PAYMENT_WILL_EXPIRE_2_REMINDER',
  PaymentUnderReview: 'PAYMENT_UNDER_REVIEW',
} as const;
export type ZelleActivityNote = ServerValue<typeof ZelleActivityNote>;

export interface ZelleActivityState {
  /** The transaction. */
  id?: string;
  amount?: number;
  memo?: string;
  fromAccountName?: string;
  token?: string;
  expireTimestamp?: string;
  timestamp?: string;
  note?: ZelleActivityNote;
}

export interface ZelleActivityRecord {
  id: string | number;
  type: ZelleActivityType;
  status: ZelleActivityStatus;
  note?: ZelleActivityNote;
  timestamp: string;
  amount: number;
  /** The other party; of a split, its title. */
  fullName?: string;
  /** How many people a split asks. */
  numItems?: number;
  token?: string;
  tokenType?: string;
  profileType?: string;
  sharedDirectoryName?: string;
  /** What can still be done: `decline`, `cancel`, `retry`. */
  links?: Links;
  initialState?: ZelleActivityState;
  updatedState?: ZelleActivityState;
  retryId?: string | number;
  retryTimestamp?: string;
}

export interface ZelleActivityList {
  activities?: ZelleActivityRecord[];
  links?: { nextPage?: LinkRecord };
}
