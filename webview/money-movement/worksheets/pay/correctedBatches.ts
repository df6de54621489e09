import { getLocalStorageItem, setLocalStorageItem } from '@/core/browser';
import { getState } from '@/core/global';
import { getActiveProfileId } from '@/core/session';
import type { WorksheetView } from '../model/worksheetView';
import { isUpdatedInPlace } from './submitWorksheet';

/** In local storage, since the old batch may stand open in another window, too. */
const KEY = 'worksheets.corrected';
const MOST = 100;

const readAll = (): string[] => getLocalStorageItem(KEY)?.split(' ') ?? [];

const keyOf = (id: number | string): string => `${getActiveProfileId(getState())}/${id}`;

/**
 * Whether what the bank has refused of a batch has gone out again. That is a batch of its own, and the old one goes on
 * saying “Not paid”: nobody should pay from there once more.
 */
export const isCorrected = (id: number | string | undefined): boolean => id !== undefined && readAll().includes(keyOf(id));

export function noteCorrected(worksheet: WorksheetView): void {
  const { id, template } = worksheet;
  if (id === undefined || template || isUpdatedInPlace(worksheet)) return;
  setLocalStorageItem(KEY, [...readAll(), keyOf(id)].slice(-MOST).join(' '));
}
