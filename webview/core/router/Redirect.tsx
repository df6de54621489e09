import { useEffect } from 'react';
import { useHistory } from './hooks';
import type { To } from './location';

export interface RedirectProps {
  to: To;
  /** Keep the address left behind in the history. */
  push?: boolean;
  /** Read by `Switch`. */
  from?: string;
  exact?: boolean;
  strict?: boolean;
}

export function Redirect({ to, push = false }: RedirectProps) {
  const history = useHistory();
  const target = JSON.stringify(to);
  useEffect(() => {
    history[push ? 'push' : 'replace'](JSON.parse(target) as To);
  }, [history, target, push]);
  return null;
}
