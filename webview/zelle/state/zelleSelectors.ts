import type { RootState } from '@/core/global';
import { getActiveProfile, type ContactDestination } from '@/core/session';
import { isSettingEnabled, type SettingsMap } from '@/core/settings';
import { getStates, getSystemSettings } from '@/core/store';
import { defaultZelleRecipientNameRegex } from '@/ui-kit/validation';
import { compilePattern } from '@/ui-kit/validation/compilePattern';
import type { ZelleContact } from './records';

const ZelleEnrollmentStatus = { Active: 'ACTIVE' } as const;

/** The value when it is one of the listed ones. */
export const matchEnumValue = <Value>(value: unknown, values: Record<string, Value>): Value | undefined =>
  value ? Object.values(values).find((one) => one === value) : undefined;

/** What a payment can be at most where the bank has set no limit. */
const NO_LIMIT = 999_999.99;

const settingsOf = (state: RootState) => getSystemSettings(state) as SettingsMap | undefined;
const setting = (state: RootState, key: string) => settingsOf(state)?.[key];
const getActiveProfileUserAttributes = (state: RootState) => getActiveProfile(state)?.userAttributes;

/** Of two texts that are the same the selectors give one expression, so that nobody draws anew for it. */
let namePattern: { source: unknown; pattern: RegExp } | undefined;

function getZelleRecipientNameRegex(state: RootState): RegExp {
  const source = setting(state, 'moneyMovement.p2p.zelleAdapter.recipient.allowed.characters.regex');
  if (namePattern?.source !== source || !namePattern) {
    namePattern = { source, pattern: compilePattern(source) ?? defaultZelleRecipientNameRegex };
  }
  return namePattern.pattern;
}

const none: readonly ZelleContact[] = [];
const contacts = (list: ContactDestination[] | undefined) => (list ?? none) as readonly ZelleContact[];

const isOutOfBandEnabled = (state: RootState) =>
  isSettingEnabled(settingsOf(state), 'settings.security.outOfBandVerification.enabled');

const getZelleEnrollmentStatus = (state: RootState) =>
  matchEnumValue(getActiveProfileUserAttributes(state)?.zelleEnrollmentStatus, ZelleEnrollmentStatus);

/** What the area reads of the bank's settings and of the profile in use. */
export const ZelleSelectors = {
  getSystemSettings,
  getStates,
  getActiveProfile,
  getFirstDayOfWeek: (state: RootState) => (setting(state, 'moneyMovement.calendar.workWeek.startDay') === 'MONDAY' ? 1 : 0),
  // What the bank left blank counts as absent, here and below.
  getUserDestinationVerificationCodeLength: (state: RootState) =>
    Number(setting(state, 'settings.security.userDestinationVerification.codeLength') || 6),
  getZelleRecipientNameRegex,
  getP2PMaximumLimit: (state: RootState) => Number(setting(state, 'moneyMovement.p2p.maximum.amount') || NO_LIMIT),
  getP2PMinimumLimit: (state: RootState) => Number(setting(state, 'moneyMovement.p2p.minimum.amount') || 0),
  getActiveProfileEmailAddresses: (state: RootState) => contacts(getActiveProfile(state)?.emailAddresses),
  getActiveProfilePhoneNumbers: (state: RootState) => contacts(getActiveProfile(state)?.phoneNumbers),
  getActiveProfileUserAttributes,
  getZelleEnrollmentStatus,
  getZelleSelectedAccount: (state: RootState) => getActiveProfileUserAttributes(state)?.zellePaymentUserAccountId,
  isActiveProfileZelleEnrolled: (state: RootState) => getZelleEnrollmentStatus(state) === ZelleEnrollmentStatus.Active,
  isOutOfBandEnabled,
  isP2POutOfBandEnabled: (state: RootState) =>
    isOutOfBandEnabled(state) &&
    isSettingEnabled(settingsOf(state), 'settings.security.outOfBandVerification.moneyMovement.recipient.p2p.enabled'),
};
