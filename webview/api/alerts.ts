/*
 * Describes the alert and quiet-time calls to the server and the shapes that travel over them. The
 * class hands a table of routes to `serviceClass`, and the type arguments of the entries tie
 * answers to the interfaces below. Settings carry their links along, so a record itself tells
 * which further steps it offers. Alert types arrive as plain strings, and `isKnownAlertType` holds
 * them against the known ones.
 */
import type { LinkRecord } from '@/core/rest';
import type { Account } from './accounts';
import type { Category } from './categories';
import { answer, body, del, get, post, put, query, serviceClass, type ServerValue } from './frame';

/**
 * The table is built while the module loads, before the constants below exist. `AlertClass` can
 * therefore stand in it only as a type; used as a value here, it would throw a ReferenceError.
 */
export class AlertsApi extends serviceClass({
  getAlertDefinitions: get('/v3/alerts/definitions', answer<{ displayGroup: string }[]>()),
  createAlert: post('/v4/alerts', body()),
  getAllAlerts: get('/v4/alerts', query<{ alertClass?: AlertClass[] }>(), answer<{ alerts: AlertSetting[] }>()),
  getCreatableUserTypes: get('/v4/alerts/creatable', answer<{ types: CreatableAlertType[] }>()),
  getGlobalDestinations: get('/v4/alerts/global', answer<{ destinations?: AlertSettingDestination[] }>()),
  updateGlobalDestinations: put('/v4/alerts/global', body()),
  getQuietTime: get('/v4/alerts/quiettime', answer<QuietTime>()),
  updateQuietTime: put('/v4/alerts/quiettime', body()),
  disableQuietTime: put('/v4/alerts/quiettime/disable'),
  enableQuietTime: put('/v4/alerts/quiettime/enable'),
  getQuietTimeMetadata: get('/v4/alerts/quiettime/meta'),
  getAlertTypeMeta: get('/v4/alerts/types/{alertType}'),
  deleteUserAlert: del('/v4/alerts/{alertId}'),
  getAlertDetails: get('/v4/alerts/{alertId}'),
  updateAlert: put('/v4/alerts/{alertId}', body()),
  disableAlert: put('/v4/alerts/{alertId}/disable'),
  enableAlert: put('/v4/alerts/{alertId}/enable'),
}) {}

/** Who owns an alert. */
export const AlertClass = {
  User: 'USER',
  Mandatory: 'MANDATORY',
  Recommended: 'RECOMMENDED',
  Optional: 'OPTIONAL',
  Compliance: 'COMPLIANCE',
  System: 'SYSTEM',
} as const;
export type AlertClass = ServerValue<typeof AlertClass>;

export const AlertGroup = {
  Accounts: 'ACCOUNTS',
  Planning: 'PLANNING',
  Transactions: 'TRANSACTIONS',
  Security: 'SECURITY',
  MoneyMovement: 'MONEY_MOVEMENT',
} as const;
export type AlertGroup = ServerValue<typeof AlertGroup>;

/** The kinds of alerts that this application can set up. */
export const AlertType = {
  AccountCredit: 'ACCOUNT_CREDIT',
  BalanceThreshold: 'BALANCE_THRESHOLD',
  BalanceThresholdRealTime: 'BALANCE_THRESHOLD_REAL_TIME',
  BudgetCategoryThreshold: 'BUDGET_CATEGORY_THRESHOLD',
  BudgetTotalThreshold: 'BUDGET_TOTAL_THRESHOLD',
  CheckCleared: 'CHECK_CLEARED',
  PaymentComingDue: 'PAYMENT_COMING_DUE',
  PeriodicBalance: 'PERIODIC_BALANCE',
  Reminder: 'REMINDER',
  TransactionAmount: 'TRANSACTION_AMOUNT',
  TransactionMerchant: 'TRANSACTION_MERCHANT',
} as const;
/**
 * The union of the strings above, such as 'REMINDER'. It follows the object by itself, but only
 * while `as const` is there: without it each value would widen to `string`, and so would this
 * type.
 */
export type AlertType = (typeof AlertType)[keyof typeof AlertType];

/**
 * Widened to `string[]`, because `includes` on an array of the narrow union would refuse an
 * arbitrary string as its argument.
 */
const knownTypes: readonly string[] = Object.values(AlertType);
/**
 * Compares exactly: 'CHECK_CLEARED' gives true, 'check_cleared' false. The result is a plain
 * boolean, so the argument stays a `string` for the compiler after the test.
 */
export const isKnownAlertType = (type: string): boolean => knownTypes.includes(type);

export const AlertFrequency = {
  Days: 'DAYS',
  Weekly: 'WEEKLY',
  SemiMonthly: 'SEMI_MONTHLY',
  Monthly: 'MONTHLY',
  Quarterly: 'QUARTERLY',
  SemiAnnually: 'SEMI_ANNUALLY',
  Annually: 'ANNUALLY',
} as const;

export const AlertPropertyType = {
  Account: 'ACCOUNT',
  Category: 'CATEGORY',
  Number: 'NUMBER',
  Threshold: 'THRESHOLD',
  Options: 'OPTIONS',
  Frequency: 'FREQUENCY',
  Text: 'TEXT',
} as const;
export type AlertPropertyType = (typeof AlertPropertyType)[keyof typeof AlertPropertyType];

export const AlertPropertyName = {
  AccountId: 'accountId',
  CategoryId: 'categoryId',
  Threshold: 'threshold',
  ThresholdAttr: 'thresholdAttr',
  ThresholdType: 'thresholdType',
  Frequency: 'frequency',
  Freq1: 'freq1',
  Freq2: 'freq2',
  Freq3: 'freq3',
  Freq4: 'freq4',
} as const;

export interface AlertSettingProperty {
  name: string;
  /**
   * `string & {}` admits types not listed here, while editors still suggest the listed ones; a
   * plain `string` would swallow the union. A switch over it needs a default branch.
   */
  type: AlertPropertyType | (string & {});
  /**
   * Zero and the empty string are values too, so test for null and undefined, not for truthiness.
   */
  value?: string | number | null;
  /** What may be chosen. */
  options?: string[];
  readOnly?: boolean;
}

/** Where alerts can go. */
export interface AlertSettingDestination {
  id: string | number;
  type: 'EMAIL' | 'PHONE' | 'INBOX' | 'PUSH' | (string & {});
  /** "PRIMARY", "MOBILE" … */
  label: string;
  value: string;
  selected: boolean;
  readOnly?: boolean;
}

/**
 * `Links<'save' | 'delete'>` becomes `{ save?: LinkRecord; delete?: LinkRecord }`: a misspelt name
 * fails to compile, and a link must be checked before use.
 */
type Links<Name extends string> = Partial<Record<Name, LinkRecord>>;

export interface AlertSetting {
  /** Those of the bank may have none. */
  id?: string | number;
  alertType: string;
  alertClass: AlertClass;
  group: AlertGroup;
  description: string;
  enabled: boolean;
  account?: Account;
  category?: Category;
  /** These two come with the details only. */
  properties?: AlertSettingProperty[];
  destinations?: AlertSettingDestination[];
  links: Links<'details' | 'save' | 'enable' | 'disable' | 'delete' | 'accounts'>;
}

export interface CreatableAlertType {
  alertType: string;
  /**
   * Unlike the links of a setting, this one is required and needs no check.
   */
  links: { meta: LinkRecord };
}

export interface QuietTime {
  /** "10:00 PM"; without one it was never set up. */
  startTime?: string;
  endTime?: string;
  timeZone?: string;
  enabled: boolean;
  destinations: AlertSettingDestination[];
  links: Links<'update' | 'enable' | 'disable' | 'meta'>;
}

export interface QuietTimeMeta {
  /** Minutes between two times on offer. */
  timeInterval: number;
  timeZones: string[];
}
