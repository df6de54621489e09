/*
 * Reads card accounts, one or all, and switches a single card on or off; failed requests reject.
 */
import { CardAccountsApi, type Card, type CardAccount } from '@/api/card-accounts';
import { createApiClient } from '@/core/rest';
import type { AccountId } from './accountRequests';

const cardAccountsApi = createApiClient(CardAccountsApi);

export const loadCardAccounts = async (): Promise<CardAccount[]> => (await cardAccountsApi.getAllCardAccounts()).data;

export const loadCardAccount = async (accountId: AccountId): Promise<CardAccount> =>
  (await cardAccountsApi.getCardAccount(accountId)).data;

/**
 * The action forms the client's method name, 'activate' calling activateCard, so its two values
 * must keep matching those methods.
 */
export const changeCardState = async (
  accountId: AccountId,
  cardId: Card['id'],
  action: 'activate' | 'deactivate',
): Promise<Card> => (await cardAccountsApi[`${action}Card`](accountId, cardId)).data;
