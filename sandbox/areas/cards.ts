import { defineArea, refuse, type Handler, type SandboxRequest } from '../area';
import { accountsOf, findAccount, type BankAccount } from '../data/accounts';
import { cardsOf, pictureOf, type BankCard } from '../data/cards';

const withCard =
  (answer: (card: BankCard, request: SandboxRequest) => unknown): Handler =>
  (request) => {
    const card = cardsOf(request.world).find(({ id }) => id === request.params.cardId);
    return card ? answer(card, request) : refuse(404, 'We could not find this card.');
  };

const isOwn = ({ cardAccessLevel }: BankCard) => cardAccessLevel === 'FULL_ACCESS';

const lockAs = (isLocked: boolean) =>
  withCard((card) => {
    if (!isOwn(card)) return refuse(403, 'This card belongs to somebody else.');
    card.isLocked = isLocked;
    return {};
  });

/** A cancelled card is gone for good. */
const cancel = withCard((card, { world }) => {
  if (!isOwn(card)) return refuse(403, 'This card belongs to somebody else.');
  const cards = cardsOf(world);
  cards.splice(cards.indexOf(card), 1);
  return {};
});

/** The old card stays in the list until the new one is there, but nothing about it can be changed. */
const replace = withCard((card, { body }) => {
  if (!isOwn(card)) return refuse(403, 'A new card is already on its way, or this card belongs to somebody else.');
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

const switchAs = (isLocked: boolean) =>
  withCard((card) => {
    card.isLocked = isLocked;
    return toSwitch(card);
  });

const toCardAccount = (account: BankAccount, { world }: SandboxRequest) => ({
  accountName: account.nickname ?? account.name,
  userAccountId: account.id,
  cards: cardsOf(world)
    .filter(({ accountId }) => accountId === String(account.id))
    .map(toSwitch),
});

function toPaymentCard(card: BankCard, { world }: SandboxRequest) {
  const { isLocked, color: _color, ...known } = card;
  return {
    ...known,
    available: findAccount(world, card.accountId)?.balance,
    availableDate: world.now().toISOString(),
    contactPhoneNum: '(555) 010-0142',
    imageUrl: pictureOf(card),
    imageOrientation: 'HORIZONTAL',
    cardControlSettings: { cardControlsEnabled: isLocked },
    links: { accountTransactions: { href: `/v4/accounts/${card.accountId}/transactions`, type: 'GET' } },
  };
}

export default defineArea({
  routes: {
    'GET /v4/card-controls/meta': () => ({ lockCardEnabled: true, cardArtEnabled: true, cardReplacementEnabled: true }),
    'GET /v4/card-controls/card-accounts': (request) => ({
      cards: cardsOf(request.world).map((card) => toPaymentCard(card, request)),
    }),
    'PUT /v4/card-controls/card/:cardId/lock': lockAs(true),
    'PUT /v4/card-controls/card/:cardId/unlock': lockAs(false),
    'PUT /v4/card-controls/card/:cardId/cancel': cancel,
    'PUT /v4/card-controls/card/:cardId/replace': replace,
    'GET /v3/card-accounts': (request) =>
      accountsOf(request.world)
        .map((account) => toCardAccount(account, request))
        .filter(({ cards }) => cards.length > 0),
    'GET /v3/card-accounts/:id': (request) => {
      const account = findAccount(request.world, request.params.id);
      return account ? toCardAccount(account, request) : refuse(404, 'We could not find this account.');
    },
    'POST /v3/card-accounts/:id/cards/:cardId/activate': switchAs(false),
    'POST /v3/card-accounts/:id/cards/:cardId/deactivate': switchAs(true),
  },
});
