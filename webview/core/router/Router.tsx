/*
 * Hands the confirmation to the history in an effect and renders its children unchanged.
 */
import { useEffect, type ReactNode } from 'react';
import type { Confirmation } from './history';
import { useHistory } from './hooks';

export interface RouterProps {
  /** Asks before a navigation that `history.block` holds up. */
  confirmation?: Confirmation;
  children?: ReactNode;
}

export function Router({ confirmation, children }: RouterProps) {
  const history = useHistory();
  // What `confirmWith` returns serves as the effect's cleanup.
  useEffect(() => (confirmation ? history.confirmWith(confirmation) : undefined), [history, confirmation]);
  return children;
}
