/*
 * Starts a profile off with its alert settings: four alerts of the customer's own, those of the
 * bank, a quiet time and the global destinations. The customer's come from `templates`, whose
 * properties withValues fills in; the bank's come from bankSeeds and have no properties. Alerts
 * keep just the ids of accounts and categories, and withNamedRecords looks the records up when
 * they are wanted.
 */
import {
  AlertClass,
  type AlertSetting,
  type AlertSettingDestination,
  type AlertSettingProperty,
  type QuietTime,
} from '../../webview/api/alerts';
import type { World } from '../area';
import { currentProfile, profilePart } from '../session';
import { accountsOf } from './accounts';
import { categoriesOf } from './categories';

/** `key` names the alert in the bank's addresses; those of the bank have no id of their own. */
export interface StoredAlert extends Omit<AlertSetting, 'links'> {
  /**
   * '501' for a customer's alert, 'NEW_DEVICE' for one of the bank. The type can serve as a key
   * there because no two bankSeeds share one.
   */
  key: string;
  /** The ways to switch it. */
  switches: 'enable and disable' | 'save' | 'none';
  /** The bank's own settings, to which a reset leads back. */
  original?: Pick<AlertSetting, 'enabled' | 'destinations'>;
}

interface AlertSettings {
  alerts: StoredAlert[];
  quietTime: Omit<QuietTime, 'links'>;
  global: AlertSettingDestination[];
  /**
   * Starts above the seeded 501 to 504. Whoever takes an id from here has to raise it.
   */
  nextId: number;
}

const frequencies = ['DAYS', 'WEEKLY', 'SEMI_MONTHLY', 'MONTHLY', 'QUARTERLY', 'SEMI_ANNUALLY', 'ANNUALLY'];

/**
 * All four numbers are listed even where they are 0, since withValues fills only properties that
 * exist: the seeded reminder needs `freq2` for its 15.
 */
const frequency = (value = 'WEEKLY', freq1 = 1): AlertSettingProperty[] => [
  { name: 'frequency', type: 'FREQUENCY', value, options: frequencies },
  { name: 'freq1', type: 'NUMBER', value: freq1 },
  ...['freq2', 'freq3', 'freq4'].map((name) => ({ name, type: 'NUMBER', value: 0 })),
];
const account = (value: string | number = ''): AlertSettingProperty => ({ name: 'accountId', type: 'ACCOUNT', value });
const limit = (value: string | number = ''): AlertSettingProperty[] => [
  { name: 'thresholdType', type: 'OPTIONS', value: 'BELOW', options: ['BELOW', 'ABOVE'] },
  { name: 'threshold', type: 'THRESHOLD', value },
];

interface Template extends Pick<AlertSetting, 'group' | 'description'> {
  /**
   * A function, so that every alert gets property objects of its own. With one shared list, a
   * value changed in one alert would change in the others of its type.
   */
  properties: () => AlertSettingProperty[];
}

/** What a customer can have the bank watch. */
export const templates: Record<string, Template> = {
  ACCOUNT_CREDIT: { group: 'ACCOUNTS', description: 'Tells you when money arrives in an account.', properties: () => [account()] },
  BALANCE_THRESHOLD: { group: 'ACCOUNTS', description: 'Tells you when a balance passes your limit.', properties: () => [account(), ...limit()] },
  PERIODIC_BALANCE: { group: 'ACCOUNTS', description: 'Tells you a balance regularly.', properties: () => [account(), ...frequency()] },
  TRANSACTION_AMOUNT: { group: 'TRANSACTIONS', description: 'Tells you about transactions above or below an amount.', properties: () => [account(), ...limit()] },
  TRANSACTION_MERCHANT: { group: 'TRANSACTIONS', description: 'Tells you about transactions at a merchant.', properties: () => [{ name: 'merchant', type: 'TEXT', value: '' }] },
  BUDGET_CATEGORY_THRESHOLD: {
    group: 'PLANNING',
    description: 'Tells you when you have spent much of a budget.',
    properties: () => [
      { name: 'categoryId', type: 'CATEGORY', value: '' },
      { name: 'thresholdAttr', type: 'OPTIONS', value: 'AMOUNT', options: ['AMOUNT', 'PERCENT'] },
      ...limit(),
    ],
  },
  REMINDER: {
    group: 'PLANNING',
    description: 'Reminds you of what you want to remember.',
    properties: () => [{ name: 'reminder', type: 'TEXT', value: '' }, ...frequency('ANNUALLY')],
  },
};

/**
 * Chooses by type and not by id: 'EMAIL' selects every address of that type in the profile. The
 * inbox and the push messages aren't taken from the profile, so they get the fixed ids 90 and 91,
 * which must stay unused there.
 */
export function destinationsOf(world: World, selected: string[] = ['INBOX']): AlertSettingDestination[] {
  const { emailAddresses, phoneNumbers } = currentProfile(world);
  return [
    ...[...emailAddresses, ...phoneNumbers].map(({ id, type, label, value }) => ({ id: Number(id), type, label, value })),
    { id: 90, type: 'INBOX', label: 'INBOX', value: '' },
    { id: 91, type: 'PUSH', label: 'PUSH', value: '' },
  ].map((destination) => ({ ...destination, selected: selected.includes(destination.type) }));
}

/** The account and the category that the properties name. */
export function withNamedRecords<Alert extends Partial<AlertSetting>>(world: World, alert: Alert): Alert {
  // Undefined where the alert has no such property; as text that equals no account's id, and
  // `account` stays undefined.
  const valueOf = (name: string) => alert.properties?.find((property) => property.name === name)?.value;
  // A copy, so the stored alert doesn't take in records that may change later. Ids are compared as
  // text, because a property's value may be a number or a string.
  return {
    ...alert,
    account: accountsOf(world).find(({ id }) => String(id) === String(valueOf('accountId'))),
    category: categoriesOf(world).find(({ id }) => String(id) === String(valueOf('categoryId'))),
  };
}

/**
 * A value whose name the template doesn't have is dropped. A property without a new value keeps
 * its default.
 */
const withValues = (properties: AlertSettingProperty[], values: Record<string, string | number>) =>
  properties.map((property) => (property.name in values ? { ...property, value: values[property.name] } : property));

type BankSeed = [alertClass: AlertClass, alertType: string, group: AlertSetting['group'], description: string];

const bankSeeds: BankSeed[] = [
  [AlertClass.Mandatory, 'PASSWORD_CHANGED', 'SECURITY', 'Tells you when your password was changed.'],
  [AlertClass.Recommended, 'NEW_DEVICE', 'SECURITY', 'Tells you when someone signs in from a new device.'],
  [AlertClass.Compliance, 'CONTACT_CHANGED', 'SECURITY', 'Tells you when your contact information was changed.'],
  [AlertClass.Optional, 'STATEMENT_READY', 'ACCOUNTS', 'Tells you when a new statement is there.'],
  [AlertClass.System, 'PAYMENT_FAILED', 'MONEY_MOVEMENT', 'Tells you when a payment couldn’t be sent.'],
];

function seedSettings(world: World): AlertSettings {
  // The household's first account is 1001, so alerts 501 and 502 watch Everyday.
  const [first] = accountsOf(world);
  // `properties` has to follow the template, which brings a function of that name; the list made
  // by it takes its place.
  const own = (id: number, alertType: string, values: Record<string, string | number>, switches: StoredAlert['switches']): StoredAlert => ({
    key: String(id),
    id,
    alertType,
    alertClass: AlertClass.User,
    enabled: true,
    switches,
    ...templates[alertType]!,
    properties: withValues(templates[alertType]!.properties(), values),
    destinations: destinationsOf(world, ['EMAIL', 'INBOX']),
  });
  const users = [
    own(501, 'PERIODIC_BALANCE', { accountId: first?.id ?? '', frequency: 'MONTHLY', freq1: 17 }, 'enable and disable'),
    own(502, 'BALANCE_THRESHOLD', { accountId: first?.id ?? '', threshold: 500 }, 'save'),
    own(503, 'TRANSACTION_MERCHANT', { merchant: '007' }, 'enable and disable'),
    own(504, 'REMINDER', { reminder: 'Look through my accounts', freq1: 1, freq2: 15 }, 'enable and disable'),
  ];
  const banks = bankSeeds.map(([alertClass, alertType, group, description]): StoredAlert => {
    // Cloned below, so that changes to the alert's destinations leave these as they were. Only an
    // optional alert keeps them, for its reset.
    const original = { enabled: true, destinations: destinationsOf(world, ['EMAIL', 'INBOX']) };
    return {
      key: alertType,
      alertType,
      alertClass,
      group,
      description,
      properties: [],
      ...structuredClone(original),
      switches: alertClass === AlertClass.Mandatory ? 'none' : 'enable and disable',
      ...(alertClass === AlertClass.Optional && { original }),
    };
  });
  return {
    alerts: [...users, ...banks],
    quietTime: { enabled: false, destinations: destinationsOf(world, ['EMAIL', 'PHONE', 'PUSH']) },
    global: destinationsOf(world, ['EMAIL', 'INBOX']),
    nextId: 601,
  };
}

export const alertSettingsOf = (world: World): AlertSettings => profilePart(world, 'alertSettings', seedSettings);
