import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser';
import { getState } from '@/core/global';
import { getActiveLoginId } from '@/core/session';
import { toCents } from '@/ui-kit/format';
import type { ZelleWorksheet } from '../state/records';

const KEY = 'zelle.unanswered';

/** The same customer, people and amount. */
function describe({ type, recipients, amount }: ZelleWorksheet): string {
  const people = recipients.map(({ id }) => id).sort();
  return [getActiveLoginId(getState()), type, ...people, toCents(Number(amount))].join(' ');
}

const readAll = (): string[] => JSON.parse(getSessionStorageItem(KEY) ?? '[]') as string[];

/** Whether the same went out before in this visit, and no answer told what became of it. */
export const isUnanswered = (worksheet: ZelleWorksheet): boolean => readAll().includes(describe(worksheet));

export function noteUnanswered(worksheet: ZelleWorksheet, isOpen: boolean): void {
  const name = describe(worksheet);
  const others = readAll().filter((one) => one !== name);
  setSessionStorageItem(KEY, isOpen ? [...others, name] : others, JSON.stringify);
}
