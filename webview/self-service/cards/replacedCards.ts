import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser';

const KEY = 'cards.replaced';

const readAll = (): string[] => JSON.parse(getSessionStorageItem(KEY) ?? '[]') as string[];

/** The bank keeps the old card in the list and says no more than that it can't be changed. */
export const isBeingReplaced = (cardId: string): boolean => readAll().includes(String(cardId));

export const noteReplaced = (cardId: string): void => setSessionStorageItem(KEY, [...readAll(), String(cardId)], JSON.stringify);
