/*
 * Provides the starting settings of a card, meaning its blocks, alerts and trips, and works out
 * how a trip stands today. New cards start with every block and alert off and no trips. Sample
 * trips are dated from the world's first day, so they keep their place relative to the start
 * whatever the date is. A trip's status is never stored; it is derived from the world's clock
 * whenever the trip is shown.
 */
import type { CardAlertSettings, CardControlSettings, TripNotification } from '../../webview/api/card-accounts';
import type { World } from '../area';
import { bankDate } from '../dates';

/** What a card's owner has set for it; whether it is locked stands in the card itself. */
export interface CardSettings {
  /**
   * The overall switch is left out of the stored blocks, so whoever builds the full settings has
   * to supply it.
   */
  blocks: Omit<CardControlSettings, 'cardControlsEnabled'>;
  alerts: CardAlertSettings;
  trips: Omit<TripNotification, 'status'>[];
}

/**
 * The position in the list gives the code, T1 to T5, so inserting or reordering labels gives
 * existing codes another meaning. The merchant list works the same way with M1 to M6.
 */
const TRANSACTION_TYPES = ['In-store purchases', 'Online purchases', 'Phone and mail orders', 'Subscriptions', 'ATM withdrawals'];
const MERCHANT_TYPES = ['Gas stations', 'Groceries', 'Restaurants and bars', 'Travel and hotels', 'Entertainment', 'Gambling'];

// The codes are the bank's own: they come back with every change.
const transactionTypes = () =>
  TRANSACTION_TYPES.map((transactionTypeLabel, index) => ({ transactionTypeLabel, enabled: false, code: `T${index + 1}` }));
/**
 * Returns new objects on each call. Blocks and alerts both hold such a list, and a shared one
 * would make a change in one show up in the other.
 */
const merchantTypes = () =>
  MERCHANT_TYPES.map((merchantTypeLabel, index) => ({ merchantTypeLabel, enabled: false, code: `M${index + 1}` }));

export const newCardSettings = (): CardSettings => ({
  blocks: {
    transactionThreshold: { enabled: false },
    transactionTypeControls: { enabled: false, transactionTypes: transactionTypes() },
    merchantAuthControls: { enabled: false, merchantTypes: merchantTypes() },
    regionControls: { enabled: false, regions: [] },
  },
  alerts: {
    cardAlertsEnabled: 'NONE',
    transactionThresholdAlert: { enabled: false },
    transactionTypeAlerts: { enabled: false, transactionTypes: transactionTypes() },
    merchantAlerts: { enabled: false, merchantTypes: merchantTypes() },
  },
  trips: [],
});

/**
 * Negative numbers lie before the first day. If that is 5 March, 12 gives 17 March.
 */
const dayIn = (world: World, days: number) => bankDate(new Date(world.firstDay().getTime() + days * 86_400_000));

/** A trip that is over, and one that is ahead. */
export const sampleTrips = (world: World): CardSettings['trips'] => [
  {
    tripRefId: 'trip-1',
    name: 'Lisbon with Sean',
    departureDate: dayIn(world, -40),
    returnDate: dayIn(world, -33),
    stops: [{ destination: 'INTERNATIONAL', state: '', country: 'PT' }],
  },
  {
    tripRefId: 'trip-2',
    name: 'Family in Oregon',
    departureDate: dayIn(world, 12),
    returnDate: dayIn(world, 16),
    stops: [
      { destination: 'DOMESTIC', state: 'OR', country: '' },
      { destination: 'DOMESTIC', state: 'WA', country: '' },
    ],
  },
];

/** A trip as it is shown today. */
export function toTrip(trip: CardSettings['trips'][number], world: World): TripNotification {
  const today = bankDate(world.now());
  const { departureDate = '', returnDate = '' } = trip;
  // Both ends belong to the trip: one from 17 to 21 March is PRESENT on either day and PAST from
  // the 22nd. The return date is tested first, and a missing one counts as an empty string, which
  // sorts before any day and gives PAST.
  return { ...trip, status: returnDate < today ? 'PAST' : departureDate > today ? 'FUTURE' : 'PRESENT' };
}
