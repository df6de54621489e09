import { useEffect, useState, useSyncExternalStore } from 'react';
import { useDrawerContext } from './DrawerContext';

/** By then a page that is left is gone, with all that waits in it. */
const LEAVING_TIME = 300;

/** How many questions are open that come first. */
let asked = 0;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const count = (change: number) => {
  asked += change;
  listeners.forEach((listener) => listener());
};

/**
 * An answer of the bank may open something while the customer is asked whether to leave. It would take the place of
 * that question, so it waits; who leaves never sees it.
 */
export function useOpenAfterQuestion(isWanted: boolean, comesFirst = false): boolean {
  const { isOpen: isAround } = useDrawerContext();
  const [isOpen, setOpen] = useState(false);
  const isFree = useSyncExternalStore(subscribe, () => !isWanted || isOpen || comesFirst || asked === 0);
  const mayOpen = isWanted && (isOpen || (isFree && isAround));
  if (mayOpen !== isOpen) setOpen(mayOpen);

  const holdsOthers = comesFirst && mayOpen;
  useEffect(() => {
    if (!holdsOthers) return undefined;
    count(1);
    return () => void setTimeout(() => count(-1), LEAVING_TIME);
  }, [holdsOthers]);
  return mayOpen;
}
