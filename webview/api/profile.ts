import type { LinkRecord } from '@/core/rest';
import type { ContactDestination, ProfileAddress as Address } from '@/core/session';
import { answer, body, del, get, post, serviceClass, type PathValue, type ServerValue } from './frame';

/** What customers see and change of themselves. The profile's own parts are changed through its links. */
export class ProfileApi extends serviceClass({
  getProfiles: get('/v3/users/current/profiles', answer<ProfileDetails[]>()),
  changeLoginId: post('/v3/users/current/login-id', body<LoginIdChange>()),
  changePassword: post('/v3/users/current/password', body<PasswordChange>()),
  getSecurityQuestions: get('/v3/users/current/security-questions', answer<SecurityQuestion[]>()),
  getSecurityQuestionChoices: get('/v3/users/current/security-questions/choices', answer<string[][]>()),
  saveSecurityQuestions: post('/v3/users/current/security-questions', body<SecurityQuestionsChange>()),
  sendContactCode: post('/v3/destination-verification', body<ContactDestination>()),
  verifyContact: post('/v3/destination-verification/{code}', body<ContactDestination>()),
  getMfaStatus: get('/v4/users/mfa/status', answer<{ mfaEnrolled: boolean }>()),
  resetMfa: post('/v4/users/mfa/reset'),
  getMfaDestinations: get('/v4/users/mfa/destinations', answer<MfaDestinations>()),
  deleteMfaDestination: del('/v4/users/mfa/destinations/{id}'),
  getIdpFactors: get('/v4/users/mfa/factors', answer<IdpFactors>()),
  deleteIdpFactor: del('/v4/users/mfa/factors/{id}', answer<IdpFactors>()),
}) {}

/** The exchanges that add a destination or a factor run on one path each, with "/cancel" below it. */
export const MFA_CHANGE_PATH = '/v4/users/mfa/change';
export const IDP_ENROLL_PATH = '/v4/users/mfa/factors/enroll';

export const ContactType = { Email: 'EMAIL', Phone: 'PHONE' } as const;
export type ContactType = (typeof ContactType)[keyof typeof ContactType];

export const EmailSubType = { Primary: 'PRIMARY', Alternate: 'ALTERNATE', Additional: 'ADDITIONAL' } as const;
export type EmailSubType = (typeof EmailSubType)[keyof typeof EmailSubType];

export const PhoneSubType = { Mobile: 'MOBILE', Work: 'WORK', Home: 'HOME', Additional: 'ADDITIONAL' } as const;
export type PhoneSubType = (typeof PhoneSubType)[keyof typeof PhoneSubType];

/** A way to reach the customer. */
export interface ProfileContact {
  /** Absent until it is saved. */
  id?: PathValue;
  type: ContactType;
  subType: ServerValue<typeof EmailSubType & typeof PhoneSubType>;
  value: string;
  primary?: boolean;
  /** Confirmations of guarded changes go there. */
  outOfBand?: boolean;
  defaultDest?: boolean;
  /** One-time codes go there. */
  verified?: boolean;
  /** Whether a phone gets text messages. */
  sms?: boolean;
  /** The customer may neither change nor delete it. */
  readOnly?: boolean;
}

export interface ContactLists {
  emailAddresses: ProfileContact[];
  phoneNumbers: ProfileContact[];
}

/** How many contacts of a kind the customer may have. */
export interface DestinationType {
  internalName: string;
  maxCount?: number;
}

export interface ValidDestinationTypes {
  emailTypes: DestinationType[];
  phoneTypes: DestinationType[];
}

export const AddressType = { Physical: 'PHYSICAL', Mailing: 'MAILING' } as const;
export type AddressType = (typeof AddressType)[keyof typeof AddressType];

export interface ProfileAddress extends Address {
  id?: PathValue;
  type: AddressType;
}

export interface ProfileDetails {
  profileType: 'CONSUMER' | 'BUSINESS';
  /** Whether the signed-in user is the profile's first one. */
  type: 'PRIMARY' | 'SECONDARY';
  firstName?: string;
  middleName?: string;
  lastName?: string;
  businessName?: string;
  displayName?: string;
  addresses?: ProfileAddress[];
  contacts?: ProfileContact[];
  /** Names, of a business profile. */
  contactPersons?: string[];
  /** Present for what the customer may change. */
  links?: {
    editName?: LinkRecord;
    editDisplayName?: LinkRecord;
    editAddresses?: LinkRecord;
    editContacts?: LinkRecord;
    validDestinationTypes?: LinkRecord;
  };
}

export interface LoginIdChange {
  /** The current one. */
  password: string;
  newLoginId: string;
  confirmNewLoginId: string;
}

export interface PasswordChange {
  /** The current one. */
  password: string;
  newPassword: string;
  confirmNewPassword: string;
}

export interface SecurityQuestion {
  question: string;
  answer?: string;
}

export interface SecurityQuestionsChange {
  password: string;
  questions: SecurityQuestion[];
}

export interface MfaDestination {
  id: PathValue;
  type: ContactType;
  value: string;
}

/** Where one-time codes go. */
export interface MfaDestinations {
  emails: MfaDestination[];
  phones: MfaDestination[];
  allowNewEmail?: boolean;
  allowNewPhone?: boolean;
  /** Starts an addition. */
  token?: string;
}

export const IdpFactorType = { Email: 'email', Sms: 'sms', Voice: 'voice' } as const;
export type IdpFactorType = (typeof IdpFactorType)[keyof typeof IdpFactorType];

/** A factor that an outside identity provider keeps; one that is not enrolled can be added. */
export interface IdpFactor {
  id?: PathValue;
  type: IdpFactorType;
  value?: string;
  enrolled: boolean;
}

export interface IdpFactors {
  destinations: IdpFactor[];
}
