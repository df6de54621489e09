import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { mayHaveActed } from '@/core/rest';

/** Balances, payments, bills and payees that were read before the last of them may be old. */
let changes = 0;
const listeners = new Set<() => void>();

export function tellMoneyChange(): void {
  changes += 1;
  for (const listener of listeners) listener();
}

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const countMoneyChanges = (): number => changes;

/** Grows whenever an order has gone out, or may have: what shows money reads again then. */
export const useMoneyChanges = (): number => useSyncExternalStore(listen, countMoneyChanges);

/** Around a write that is no order, and changes what such pages show all the same: a payment is canceled, a payee corrected. */
export async function changingMoney<Answer>(write: Promise<Answer>): Promise<Answer> {
  try {
    const answer = await write;
    tellMoneyChange();
    return answer;
  } catch (failure) {
    if (mayHaveActed(failure)) tellMoneyChange();
    throw failure;
  }
}

/** The same for what reads with a function of its own. */
export function useMoneyMoved(reread: () => unknown): void {
  const run = useEffectEvent(reread);
  useEffect(() => listen(() => void run()), []);
}
