/*
 * Covers cards in two families of calls: `/v3/card-accounts` deals in accounts with their cards,
 * `/v4/card-controls` in single cards with their locks, controls, alerts and trips. The types
 * follow that split, with `CardAccount` and `Card` on one side and `PaymentCard` on the other.
 * Control settings and alert settings are each read and written in one shape, and share the
 * threshold and switch types.
 */
import type { LinkRecord } from '@/core/rest';
import { answer, body, del, get, model, post, put, query, serviceClass, type ServerValue } from './frame';

/**
 * `getAllCardAccounts` and `getCardAccounts` are easily mixed up: the first answers a bare array
 * of accounts, the second an object whose `cards` are `PaymentCard` records.
 */
export class CardAccountsApi extends serviceClass({
  getAllCardAccounts: get('/v3/card-accounts', answer<CardAccount[]>()),
  getCardAccount: get('/v3/card-accounts/{cardAccountId}', answer<CardAccount>()),
  activateCard: post('/v3/card-accounts/{cardAccountId}/cards/{cardId}/activate', answer<Card>()),
  deactivateCard: post('/v3/card-accounts/{cardAccountId}/cards/{cardId}/deactivate', answer<Card>()),
  getCardAccounts: get(
    '/v4/card-controls/card-accounts',
    query<CardAccountsQuery>(),
    answer<{ cards: PaymentCard[] }>(),
  ),
  getCardAlertSettings: get('/v4/card-controls/card/{cardId}/alerts', answer<CardAlertSettings>()),
  setCardAlertSettings: put('/v4/card-controls/card/{cardId}/alerts', body<CardAlertSettings>()),
  cancelCard: put('/v4/card-controls/card/{cardId}/cancel'),
  lockCard: put('/v4/card-controls/card/{cardId}/lock'),
  replaceCard: put('/v4/card-controls/card/{cardId}/replace', body<{ delivery: CardDeliveryMethod }>()),
  getCardAccountSettings: get('/v4/card-controls/card/{cardId}/settings', answer<CardControlSettings>()),
  setCardAccountSettings: put('/v4/card-controls/card/{cardId}/settings', body<CardControlSettings>()),
  createTripNotification: post('/v4/card-controls/card/{cardId}/trip-notifications', body<TripNotification>()),
  getTripNotifications: get(
    '/v4/card-controls/card/{cardId}/trip-notifications',
    answer<{ tripNotifications: TripNotification[] }>(),
  ),
  deleteTripNotification: del('/v4/card-controls/card/{cardId}/trip-notifications/{tripId}'),
  updateTripNotification: put('/v4/card-controls/card/{cardId}/trip-notifications/{tripId}', body<TripNotification>()),
  unlockCard: put('/v4/card-controls/card/{cardId}/unlock'),
  getCardControlsMetaData: get('/v4/card-controls/meta', answer<CardControlsMeta>()),
}) {}

export interface Card {
  /**
   * May be a number here, while `PaymentCard` has a string. Convert before comparing the two: `7
   * === '7'` is false.
   */
  id: number | string;
  activated?: boolean;
  signerName?: string;
  maskedCardNumber?: string;
  /**
   * Lets further fields through as `unknown`, which have to be narrowed before use. The price is
   * that a misspelt field name compiles as well.
   */
  [field: string]: unknown;
}

/** An account and the cards that belong to it. */
export interface CardAccount {
  accountName?: string;
  userAccountId: number;
  cards: Card[];
}

export const CardAccessLevel = { FullAccess: 'FULL_ACCESS', ReadOnly: 'READ_ONLY' } as const;
export type CardAccessLevel = ServerValue<typeof CardAccessLevel>;

export const CardAlertSelection = {
  All: 'ALL',
  None: 'NONE',
  /** The sections of the alert settings decide. */
  Custom: 'CUSTOM',
  Unknown: 'UNKNOWN',
} as const;
export type CardAlertSelection = ServerValue<typeof CardAlertSelection>;

export const CardDeliveryMethod = { Home: 'HOME', Branch: 'BRANCH' } as const;
export type CardDeliveryMethod = ServerValue<typeof CardDeliveryMethod>;

export const CardImageOrientation = { Horizontal: 'HORIZONTAL', Vertical: 'VERTICAL' } as const;
export type CardImageOrientation = ServerValue<typeof CardImageOrientation>;

export const TripType = { Domestic: 'DOMESTIC', International: 'INTERNATIONAL' } as const;
/**
 * Belongs to a stop, not to the whole trip, so one notification can mix stops at home and abroad.
 */
export type TripType = ServerValue<typeof TripType>;

export const TripNotificationStatus = { Past: 'PAST', Present: 'PRESENT', Future: 'FUTURE' } as const;
export type TripNotificationStatus = ServerValue<typeof TripNotificationStatus>;

/** The fields in which a card's controls are written back; the server takes no others. */
export const CardControlSettings = model(class {
  /** True while the card is locked. */
  cardControlsEnabled?: boolean;
  /**
   * Merchants, regions and transaction types have switches on two levels: one `enabled` for the
   * group and one for each entry in its list. Setting one of them in this data leaves the other as
   * it was.
   */
  merchantAuthControls?: { enabled?: boolean; merchantTypes?: MerchantTypeSwitch[] };
  regionControls?: { enabled?: boolean; regions?: TripLocation[] };
  transactionThreshold?: SpendingThreshold;
  transactionTypeControls?: { enabled?: boolean; transactionTypes?: TransactionTypeSwitch[] };
});
/**
 * `model` yields a value, and a const alone gives no type name. This line adds the type of the
 * instances, so `CardControlSettings` works in both places.
 */
export type CardControlSettings = InstanceType<typeof CardControlSettings>;

export const TripLocation = model(class {
  enabled?: boolean;
  latitude?: number;
  longitude?: number;
  name?: string;
  /** In metres. */
  radius?: number;
  /** Only places that the server has stored carry one. */
  referenceId?: string;
});
export type TripLocation = InstanceType<typeof TripLocation>;

export interface CardAlertSettings {
  /**
   * A word, not a boolean, despite the name. 'NONE' is a non-empty string and so truthy; compare
   * with the members of `CardAlertSelection` instead of testing the value itself.
   */
  cardAlertsEnabled: CardAlertSelection;
  transactionThresholdAlert?: SpendingThreshold;
  transactionTypeAlerts?: { enabled?: boolean; transactionTypes?: TransactionTypeSwitch[] };
  merchantAlerts?: { enabled?: boolean; merchantTypes?: MerchantTypeSwitch[] };
}

export interface SpendingThreshold {
  enabled?: boolean;
  spendAmountThreshold?: number;
}

export interface TransactionTypeSwitch {
  transactionTypeLabel: string;
  enabled?: boolean;
}

export interface MerchantTypeSwitch {
  merchantTypeLabel: string;
  enabled?: boolean;
}

/**
 * Creating, updating and listing share this shape, so its fields are all optional, and a reader of
 * the list has to allow for gaps.
 */
export interface TripNotification {
  /** Given by the server. */
  tripRefId?: string;
  name?: string;
  departureDate?: string;
  returnDate?: string;
  status?: TripNotificationStatus;
  stops?: { destination: TripType; state?: string; country?: string }[];
}

export interface CardAccountsQuery {
  includeCardControlSettings?: boolean;
  includeCardAlertSettings?: boolean;
  includeTravelNotices?: boolean;
}

export interface PaymentCard {
  id: string;
  accountId?: string;
  signerName?: string;
  cardType?: string;
  maskedCardNumber?: string;
  available?: number;
  availableDate?: string;
  spendLimit?: number;
  cashLimit?: number;
  cardAccessLevel?: CardAccessLevel;
  imageUrl?: string;
  imageOrientation?: CardImageOrientation;
  cardControlSettings?: CardControlSettings;
  tripNotifications?: TripNotification[];
  contactPhoneNum?: string;
  /**
   * Any link name may be looked up here, and `undefined` in the type makes the compiler ask for a
   * check before use.
   */
  links?: Record<string, LinkRecord | undefined>;
}

/** What the bank lets customers do with their cards; an absent switch is off. */
export interface CardControlsMeta {
  /**
   * An answer of `{}` means that nothing is allowed. Test for truthiness: `lockCardEnabled !==
   * false` would take an absent switch for on.
   */
  lockCardEnabled?: boolean;
  cardArtEnabled?: boolean;
  cardBlockManagementEnabled?: boolean;
  cardAlertsManagementEnabled?: boolean;
  travelNoticesEnabled?: boolean;
  addTripNotificationEnabled?: boolean;
  editTripNotificationEnabled?: boolean;
  deleteTripNotificationEnabled?: boolean;
  cardReplacementEnabled?: boolean;
}
