/*
 * Serves the cards of a world in two shapes: full payment cards for the card controls, and short
 * entries with an `activated` switch, grouped by account. Handlers get their card through
 * `withCard`, or through `withOwnCard` where the customer must have full access, and change the
 * stored object in place. Both shapes read the same `isLocked`, so a lock set through one shows in
 * the other. Trips, blocks and alerts live on the card itself and go with it when it is cancelled.
 */
import { randomUUID } from 'node:crypto';
import { defineArea, refuse, type Handler, type SandboxRequest } from '../area';
import { controlOf } from '../controlState';
import { bankDate } from '../dates';
import { findAccount, type BankAccount } from '../data/accounts';
import { toTrip } from '../data/cardSettings';
import { pictureOf } from '../data/cardPicture';
import { cardsOf, type BankCard } from '../data/cards';
import { maySeeAccount, seenAccounts } from '../data/userRights';
import { themes } from './themes';

const withCard =
  (answer: (card: BankCard, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    const card = cardsOf(request.world).find(({ id }) => id === request.params.cardId);
    return card ? answer(card, request) : refuse(404, 'We couldn’t find this card.');
  };

/**
 * Full access is what makes a card one's own here. `replace` takes it away, which closes
 * everything behind `withOwnCard` for that card.
 */
const isOwn = ({ cardAccessLevel }: BankCard) => cardAccessLevel === 'FULL_ACCESS';

const withOwnCard = (answer: (card: BankCard, request: SandboxRequest) => unknown): Handler =>
  withCard((card, request) =>
    isOwn(card) ? answer(card, request) : refuse(403, 'This card belongs to someone else.'),
  );

const lockAs = (isLocked: boolean) =>
  withOwnCard((card) => {
    card.isLocked = isLocked;
    return {};
  });

/**
 * The lock has its own field but is sent among the blocks. Since `blocks` is spread last, it must
 * not hold a `cardControlsEnabled` of its own, or that would hide the real lock; `setBlocks` takes
 * it out for this reason.
 */
const settingsOf = ({ isLocked, blocks }: BankCard) => ({ cardControlsEnabled: isLocked, ...blocks });

/** The lock is part of the record, and regions keep their size in whole meters. */
const setBlocks = withOwnCard((card, { body }) => {
  // The sent settings replace the old ones as a whole: a block that is missing from the body is
  // gone, and a missing `cardControlsEnabled` unlocks the card.
  const { cardControlsEnabled, regionControls, ...blocks } = body;
  card.isLocked = Boolean(cardControlsEnabled);
  const regions: { enabled?: boolean; referenceId?: string; radius: number }[] = regionControls?.regions ?? [];
  // Regions that aren't enabled are dropped, not stored as off. A known region keeps its
  // `referenceId` and a new one gets one, so that clients can recognize it later. A radius of
  // 1609.34 is kept as 1609.
  const kept = regions
    .filter(({ enabled }) => enabled)
    .map((region) => ({ ...region, referenceId: region.referenceId ?? randomUUID(), radius: Math.round(region.radius) }));
  card.blocks = { ...blocks, regionControls: { ...regionControls, regions: kept } };
  return settingsOf(card);
});

const setAlerts = withOwnCard((card, { body }) => {
  // The whole set is replaced, with no merging into the earlier one.
  card.alerts = body;
  return body;
});

const tripsOf = ({ trips }: BankCard, { world }: SandboxRequest) => ({
  tripNotifications: trips.map((trip) => toTrip(trip, world)),
});

/** `change` gets the place of the trip in the address; a new one has none. */
const changeTrips = (change: (trips: BankCard['trips'], index: number, request: SandboxRequest) => void) =>
  withCard((card, request) => {
    const { method, body, params } = request;
    // A new trip has no `tripId`, so the index is -1 and isn't meant to be used. With a `tripId`,
    // -1 is refused below, which matters because `splice(-1, 1)` would remove the last trip.
    const index = card.trips.findIndex(({ tripRefId }) => tripRefId === params.tripId);
    if (params.tripId && index < 0) return refuse(404, 'We couldn’t find this trip.');
    // Deleting sends no trip, so the check is for new and changed ones. An empty list of stops
    // counts as missing.
    if (method !== 'DELETE' && !(body?.name && body.departureDate && body.returnDate && body.stops?.length)) {
      return refuse(400, 'Tell us where you’re going, and when.');
    }
    change(card.trips, index, request);
    return tripsOf(card, request);
  });

/** A cancelled card is gone for good. */
const cancel = withOwnCard((card, { world }) => {
  // `cardsOf` is asked again for the list, and the card is found in it by identity.
  const cards = cardsOf(world);
  cards.splice(cards.indexOf(card), 1);
  return {};
});

/** The old card stays in the list until the new one is there, but nothing about it can be changed. */
const replace = withCard((card, { body }) => {
  // Ownership is checked here and not by `withOwnCard`, because a second order meets a card that
  // the first one made read-only, and the message has to cover that case too.
  if (!isOwn(card)) return refuse(403, 'A new card is already ordered, or this card belongs to someone else.');
  if (!['HOME', 'BRANCH'].includes(body?.delivery)) return refuse(400, 'Choose how you’d like to get the new card.');
  card.cardAccessLevel = 'READ_ONLY';
  return {};
});

/** How the older pages see a card. */
const toSwitch = ({ id, maskedCardNumber, signerName, isLocked }: BankCard) => ({
  id,
  maskedCardNumber,
  signerName,
  activated: !isLocked,
});

/**
 * The routes speak of active and the card of locked, so the two are opposites: `activate` passes
 * `false` and `deactivate` passes `true`.
 */
const switchAs = (isLocked: boolean) =>
  withCard((card) => {
    card.isLocked = isLocked;
    return toSwitch(card);
  });

/**
 * Cards hold the account's id as text, so it is converted before comparing; without this a numeric
 * id would match no card.
 */
const toCardAccount = (account: BankAccount, { world }: SandboxRequest) => ({
  accountName: account.nickname ?? account.name,
  userAccountId: account.id,
  cards: cardsOf(world)
    .filter(({ accountId }) => accountId === String(account.id))
    .map(toSwitch),
});

/** Of a credit card the balance is what is owed. */
const availableOn = (account?: BankAccount) =>
  account?.balance2Type === 'AVAILABLE' ? account.balance2 : account?.balance;

/**
 * The lock and blocks are left out under their own names and come back as `cardControlSettings`,
 * and the trips as `tripNotifications`. Alerts aren't included; they have a route of their own.
 * Trips are sent unless the query says exactly `false`, so leaving the parameter out includes
 * them.
 */
function toPaymentCard(card: BankCard, request: SandboxRequest) {
  const { world, query } = request;
  const { isLocked: _isLocked, color: _color, blocks: _blocks, alerts: _alerts, trips: _trips, ...known } = card;
  return {
    ...known,
    available: availableOn(findAccount(world, card.accountId)),
    availableDate: bankDate(world.now()),
    contactPhoneNum: '1-800-555-0100',
    imageUrl: pictureOf(card, themes[controlOf(world).theme]!),
    imageOrientation: 'HORIZONTAL',
    cardControlSettings: settingsOf(card),
    ...(query.get('includeTravelNotices') !== 'false' && tripsOf(card, request)),
    links: { accountTransactions: { href: `/v4/accounts/${card.accountId}/transactions`, type: 'GET' } },
  };
}

/** All that customers may do with their cards. */
const SWITCHES = [
  'lockCard',
  'cardArt',
  'cardReplacement',
  'cardBlockManagement',
  'cardAlertsManagement',
  'travelNotices',
  'addTripNotification',
  'editTripNotification',
  'deleteTripNotification',
];

/**
 * `meta` turns each name into a flag, such as `lockCard` into `lockCardEnabled: true`. The lists
 * keep to accounts that the user may see.
 */
export default defineArea({
  routes: {
    'GET /v4/card-controls/meta': () => Object.fromEntries(SWITCHES.map((name) => [`${name}Enabled`, true])),
    'GET /v4/card-controls/card-accounts': (request) => ({
      cards: cardsOf(request.world)
        .filter(({ accountId }) => maySeeAccount(request.world, accountId))
        .map((card) => toPaymentCard(card, request)),
    }),
    'PUT /v4/card-controls/card/:cardId/lock': lockAs(true),
    'PUT /v4/card-controls/card/:cardId/unlock': lockAs(false),
    'PUT /v4/card-controls/card/:cardId/cancel': cancel,
    'PUT /v4/card-controls/card/:cardId/replace': replace,
    'GET /v4/card-controls/card/:cardId/settings': withCard(settingsOf),
    'PUT /v4/card-controls/card/:cardId/settings': setBlocks,
    'GET /v4/card-controls/card/:cardId/alerts': withCard(({ alerts }) => alerts),
    'PUT /v4/card-controls/card/:cardId/alerts': setAlerts,
    'GET /v4/card-controls/card/:cardId/trip-notifications': withCard(tripsOf),
    'POST /v4/card-controls/card/:cardId/trip-notifications': changeTrips((trips, _index, { body }) => {
      // The new id comes after the sent fields, so one in the body doesn't count.
      trips.push({ ...body, tripRefId: randomUUID() });
    }),
    'PUT /v4/card-controls/card/:cardId/trip-notifications/:tripId': changeTrips((trips, index, { body, params }) => {
      // The trip is replaced, not merged, but keeps its place in the list and the id from the
      // address.
      trips[index] = { ...body, tripRefId: params.tripId };
    }),
    'DELETE /v4/card-controls/card/:cardId/trip-notifications/:tripId': changeTrips((trips, index) => {
      trips.splice(index, 1);
    }),
    'GET /v3/card-accounts': (request) =>
      seenAccounts(request.world)
        .map((account) => toCardAccount(account, request))
        .filter(({ cards }) => cards.length > 0),
    'GET /v3/card-accounts/:id': (request) => {
      // An account without cards is answered with an empty `cards` here, while the list above
      // leaves such accounts out.
      const account = findAccount(request.world, request.params.id);
      return account ? toCardAccount(account, request) : refuse(404, 'We couldn’t find this account.');
    },
    'POST /v3/card-accounts/:id/cards/:cardId/activate': switchAs(false),
    'POST /v3/card-accounts/:id/cards/:cardId/deactivate': switchAs(true),
  },
});
