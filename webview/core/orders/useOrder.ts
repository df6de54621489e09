import { useState } from 'react';
import type { Order } from './order';

const makeOrder = <Draft>(draft: Draft) => ({ draft }) as Order<Draft>;

/**
 * In a review: holds what the customer reads there, whatever arrives or changes later. Draw from `order.draft`.
 * Another `reading`, such as a new price or a record that was read again, makes another order.
 */
export function useOrder<Draft>(draft: Draft, reading?: unknown): Order<Draft> {
  const [held, setHeld] = useState(() => ({ reading, order: makeOrder(draft) }));
  if (Object.is(held.reading, reading)) return held.order;
  const next = { reading, order: makeOrder(draft) };
  setHeld(next);
  return next.order;
}
