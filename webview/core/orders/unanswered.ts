import { getSessionStorageItem, setSessionStorageItem } from '@/core/browser';
import { getState } from '@/core/global';
import { getActiveLoginId } from '@/core/session';

const KEY = 'orders.unanswered';

interface Unanswered {
  loginId?: string;
  place: string;
}

/** Notes that something is on its way, for whoever reloads the page before its answer; the result takes it back. */
export function noteSending(place: string): () => void {
  const note: Unanswered = { loginId: getActiveLoginId(getState()), place };
  setSessionStorageItem(KEY, note, JSON.stringify);
  return () => setSessionStorageItem(KEY, null);
}

/** Where to look for an order that was on its way when the page was left. Told once. */
export function takeUnanswered(): string | undefined {
  const note = getSessionStorageItem(KEY, (text) => JSON.parse(text) as Unanswered) as Unanswered | null;
  setSessionStorageItem(KEY, null);
  return note && note.loginId === getActiveLoginId(getState()) ? note.place : undefined;
}
