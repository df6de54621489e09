import { useEffect } from 'react';
import { useHistory } from './hooks';
import type { To } from './location';

export interface RedirectProps {
  to: To;
  /** Keep the address left behind in the history. */
  push?: boolean;
  /** To the page above, which may stand behind already. */
  up?: boolean;
  /** Read by `Switch`. */
  from?: string;
  exact?: boolean;
  strict?: boolean;
}

export function Redirect({ to, push = false, up = false }: RedirectProps) {
  const history = useHistory();
  const target = JSON.stringify(to);
  useEffect(() => {
    const place = JSON.parse(target) as To;
    if (up && typeof place === 'string') history.goUpTo(place);
    else history[push ? 'push' : 'replace'](place);
  }, [history, target, push, up]);
  return null;
}
