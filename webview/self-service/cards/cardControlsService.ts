/*
 * Wraps the card accounts API so that callers get the `data` of a response, while a failure
 * reaches them as a rejected promise. Most calls pass their arguments straight on. The exception
 * is `setCardAccountSettings`, which sends its settings through `toStoredSettings` to filter the
 * regions and turn miles into meters. Reading does not convert: what `getCardAccountSettings`
 * returns has to go through `toCardBlocks` before it is saved again, or meters would be taken for
 * miles.
 */
import {
  CardAccountsApi,
  CardControlSettings,
  TripLocation,
  type CardAccountsQuery,
  type CardAlertSettings,
  type CardControlsMeta,
  type CardDeliveryMethod,
  type PaymentCard,
  type TripNotification,
} from '@/api/card-accounts';
import { createApiClient, type RequestOptions } from '@/core/rest';

type CardId = PaymentCard['id'];
/**
 * A trip may lack its `tripRefId`; updating and deleting insist on one.
 */
type TripId = NonNullable<TripNotification['tripRefId']>;

const api = createApiClient(CardAccountsApi);

/**
 * Both directions use this one factor, so they undo each other apart from floating-point noise: 5
 * miles become about 8046.7 meters.
 */
const MILES_PER_METER = 0.00062137;

export const milesToMeters = (miles: number) => miles / MILES_PER_METER;
export const metersToMiles = (meters: number) => meters * MILES_PER_METER;

/** As the server takes them: in meters, and without new regions that were removed before they were ever saved. */
function toStoredSettings({ regionControls, ...settings }: CardControlSettings): CardControlSettings {
  // A region switched off is dropped if it has no `referenceId`; with one it is still sent, so
  // that the bank learns of it. `Number` is there because a form field may hold text: '12' becomes
  // 12, then about 19,312 meters.
  const regions = (regionControls?.regions ?? [])
    .filter(({ enabled, referenceId }) => enabled || referenceId)
    .map((region) => new TripLocation({ ...region, radius: milesToMeters(Number(region.radius ?? 0)) }));
  return new CardControlSettings({ ...settings, regionControls: { ...regionControls, regions } });
}

/** The requests of everything that shows or changes cards; a failure is the caller's to tell. */
export const cardControlsService = {
  getCardControlsMetaData: async (): Promise<CardControlsMeta> => (await api.getCardControlsMetaData()).data,

  /** Everything is included unless a flag says false. */
  getCardAccounts: async (flags: CardAccountsQuery = {}): Promise<{ cards?: PaymentCard[] }> => {
    // The defaults fill in only what is undefined: `{ includeTravelNotices: false }` turns off the
    // trips and leaves the other two on.
    const { includeCardControlSettings = true, includeCardAlertSettings = true, includeTravelNotices = true } = flags;
    return (await api.getCardAccounts({ includeCardControlSettings, includeCardAlertSettings, includeTravelNotices })).data;
  },

  // The size of each region comes back in meters.
  getCardAccountSettings: async (cardId: CardId) => (await api.getCardAccountSettings(cardId)).data,
  /** Takes the size of each region in miles. */
  setCardAccountSettings: async (cardId: CardId, settings: CardControlSettings) =>
    (await api.setCardAccountSettings(cardId, toStoredSettings(settings))).data,
  getCardAlertSettings: async (cardId: CardId) => (await api.getCardAlertSettings(cardId)).data,
  setCardAlertSettings: async (cardId: CardId, settings: CardAlertSettings) =>
    (await api.setCardAlertSettings(cardId, settings)).data,

  getTripNotifications: async (cardId: CardId) => (await api.getTripNotifications(cardId)).data,
  createTripNotification: async (cardId: CardId, trip: TripNotification) =>
    (await api.createTripNotification(cardId, trip)).data,
  updateTripNotification: async (cardId: CardId, tripRefId: TripId, trip: TripNotification) =>
    (await api.updateTripNotification(cardId, tripRefId, trip)).data,
  deleteTripNotification: async (cardId: CardId, tripRefId: TripId) =>
    (await api.deleteTripNotification(cardId, tripRefId)).data,

  lockCard: async (cardId: CardId) => (await api.lockCard(cardId)).data,
  unlockCard: async (cardId: CardId) => (await api.unlockCard(cardId)).data,
  cancelCard: async (cardId: CardId) => (await api.cancelCard(cardId)).data,
  replaceCard: async (cardId: CardId, replacement: { delivery: CardDeliveryMethod }, options?: RequestOptions) =>
    (await api.replaceCard(cardId, replacement, options)).data,
};
