import { httpClient } from '@/core/rest';

export interface StockAvatar {
  id: string | number;
  url?: string;
  selected?: boolean;
}

export interface StockAvatarList {
  defaultAvatars?: StockAvatar[];
}

let cached: StockAvatarList | undefined;

export function forgetStockAvatars(): void {
  cached = undefined;
}

/** The pictures to choose from, held for the page's life unless `force` asks the server again. */
export async function getStockAvatars(force = false): Promise<StockAvatarList> {
  if (cached && Object.keys(cached).length > 0 && !force) return cached;
  const { data } = await httpClient.get<StockAvatarList>('/v4/personalization/avatars/stock');
  cached = data;
  return data;
}
