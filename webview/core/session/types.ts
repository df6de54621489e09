import type { PermissionMap, ProfileType } from '@/core/settings';
import type { SyncOp } from './syncOps';

export interface ContactDestination {
  id?: string | number;
  /** "EMAIL" or "PHONE". */
  type?: string;
  /** "PRIMARY", "WORK", "HOME" or "MOBILE". */
  label?: string;
  value?: string;
  primary?: boolean;
  /** Whether one-time codes may be sent to it. */
  outOfBand?: boolean;
  defaultDest?: boolean;
}

export interface ProfileAddress {
  line1?: string;
  line2?: string;
  line3?: string;
  line4?: string;
  city?: string;
  /** Abbreviation. */
  state?: string;
  postalCode?: string;
  countryCode?: string;
}

export interface ServerProfile {
  profileType: ProfileType;
  loginId?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** Business profiles only. */
  businessName?: string;
  emailAddresses?: ContactDestination[];
  phoneNumbers?: ContactDestination[];
  physicalAddress?: ProfileAddress | null;
  /** "YYYY-MM-DD". */
  dateOfBirth?: string;
  taxIdExists?: boolean;
  servicePermissions?: PermissionMap;
  /** Values are texts, often JSON. */
  attributes?: Record<string, string>;
  enrolled?: boolean;
}

/** A profile as the application uses it. */
export interface Profile extends Omit<ServerProfile, 'attributes'> {
  /** The position in the server's list. */
  id: number;
  name: string;
  glyphicon: 'briefcase' | 'user';
  userAttributes?: Record<string, string>;
  calculatedPermissions: PermissionMap;
  hasOutOfBandDestinations: boolean;
}

/** The server's description of the signed-in user. */
export interface SessionData {
  profiles: ServerProfile[];
  selectedProfileIndex: number;
  validProfileTypes: ProfileType[];
  activeProfileType?: ProfileType;
  /** Set while a representative of the bank acts as the user. */
  shadowAssistUser?: unknown;
  startupKey?: string | number;
  syncOps?: SyncOp[];
  serverTime?: string;
  systemNotification?: { id: string | number; content: string };
  setupSteps?: string[];
  tos?: unknown[];
  paperlessPromptAccounts?: unknown[];
  estatementPromptAccounts?: unknown[];
  accountNoticePromptAccounts?: unknown[];
  promptForElectronicTaxDocuments?: boolean;
  csrfToken?: string;
}
