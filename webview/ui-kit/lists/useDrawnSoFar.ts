import { startTransition, useEffect, useState } from 'react';

interface Options<Item> {
  /** How many items come at a time: more than are in view, and fewer the more each of them holds. */
  step?: number;
  /** Is never left out, nor are those before it. */
  sought?: Item;
}

/**
 * What is drawn of a list by now. Of a long one the first items come at once, and the others follow little by little,
 * so that nobody who presses something meanwhile has to wait. In the end all are in the page: its search, the keyboard
 * and screen readers reach every one.
 */
export function useDrawnSoFar<Item>(items: readonly Item[], { step = 30, sought }: Options<Item> = {}): readonly Item[] {
  const { length } = items;
  const [count, setCount] = useState(step);
  const least = length <= 2 * step ? length : sought === undefined ? 0 : items.indexOf(sought) + 1;
  // What a search has taken away follows in the same way after it.
  const drawn = Math.max(Math.min(count, length), least, step);
  if (drawn !== count) setCount(drawn);

  useEffect(() => {
    if (drawn >= length) return undefined;
    const timer = setTimeout(() => startTransition(() => setCount(drawn + step)));
    return () => clearTimeout(timer);
  }, [drawn, length, step]);

  return items.slice(0, drawn);
}
