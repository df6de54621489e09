import { httpClient } from '@/core/rest';
import { readOncePerProfile } from './readOncePerProfile';

export interface StockAvatar {
  id: string | number;
  url?: string;
  selected?: boolean;
}

export interface StockAvatarList {
  defaultAvatars?: StockAvatar[];
}

/** The pictures to choose from; `force` asks the server again. */
export const getStockAvatars = readOncePerProfile(
  async () => (await httpClient.get<StockAvatarList>('/v4/personalization/avatars/stock')).data,
);
