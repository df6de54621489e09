import { httpClient } from '@/core/rest';
import type { AccountId } from './accountRequests';

export interface Card {
  id: number | string;
  activated?: boolean;
  [field: string]: unknown;
}

export interface CardAccount {
  accountName?: string;
  userAccountId: number;
  cards: Card[];
}

export const loadCardAccounts = async (): Promise<CardAccount[]> => (await httpClient.get('/v3/card-accounts')).data;

export const loadCardAccount = async (accountId: AccountId): Promise<CardAccount> =>
  (await httpClient.get(`/v3/card-accounts/${encodeURIComponent(accountId)}`)).data;

export async function changeCardState(
  accountId: AccountId,
  cardId: Card['id'],
  action: 'activate' | 'deactivate',
): Promise<Card> {
  const path = `/v3/card-accounts/${encodeURIComponent(accountId)}/cards/${encodeURIComponent(cardId)}/${action}`;
  return (await httpClient.post(path)).data;
}
