import {
  CardAccountsApi,
  type CardAccountsQuery,
  type CardControlsMeta,
  type CardDeliveryMethod,
  type PaymentCard,
} from '@/api/card-accounts';
import { createApiClient } from '@/core/rest';

const api = createApiClient(CardAccountsApi);

/** The requests of everything that shows or changes cards; a failure is the caller's to tell. */
export const cardControlsService = {
  getCardControlsMetaData: async (): Promise<CardControlsMeta> => (await api.getCardControlsMetaData()).data,

  /** Everything is included unless a flag says false. */
  getCardAccounts: async (flags: CardAccountsQuery = {}): Promise<{ cards?: PaymentCard[] }> => {
    const { includeCardControlSettings = true, includeCardAlertSettings = true, includeTravelNotices = true } = flags;
    return (await api.getCardAccounts({ includeCardControlSettings, includeCardAlertSettings, includeTravelNotices })).data;
  },

  lockCard: async (cardId: PaymentCard['id']) => (await api.lockCard(cardId)).data,
  unlockCard: async (cardId: PaymentCard['id']) => (await api.unlockCard(cardId)).data,
  cancelCard: async (cardId: PaymentCard['id']) => (await api.cancelCard(cardId)).data,
  replaceCard: async (cardId: PaymentCard['id'], replacement: { delivery: CardDeliveryMethod }) =>
    (await api.replaceCard(cardId, replacement)).data,
};
