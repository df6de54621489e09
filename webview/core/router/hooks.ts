import { createContext, useContext, useEffect, useMemo, useState, useSyncExternalStore, type Context } from 'react';
import { velto } from '@/core/global';
import { history, type History } from './history';
import type { Location } from './location';
import { matchPath, type Match, type MatchOptions } from './matchPath';

declare module '@/core/global' {
  interface VeltoGlobal {
    routeMatch?: Context<Match | null>;
  }
}

/** Shared like the history, so that a bundle's screen finds the parameters of the host's route. */
export const MatchContext = (velto.routeMatch ??= createContext<Match | null>(null));

/** The history, until its component is gone. */
function createOwnHistory() {
  let isGone = false;
  const lead: Partial<History> = {
    push: (to, state) => isGone || history.push(to, state),
    replace: (to, state) => isGone || history.replace(to, state),
    go: (delta) => isGone || history.go(delta),
    goBack: () => isGone || history.goBack(),
    goForward: () => isGone || history.goForward(),
    goUpTo: (path, ended) => isGone || history.goUpTo(path, ended),
  };
  const own: History = Object.assign(Object.create(history), lead);
  return { own, setGone: (value: boolean) => void (isGone = value) };
}

/** For a component, which leads on only while it is shown: a late answer takes nobody away from where they have gone. */
export function useHistory(): History {
  const [{ own, setGone }] = useState(createOwnHistory);
  useEffect(() => {
    setGone(false);
    return () => setGone(true);
  }, [setGone]);
  return own;
}

export function useLocation<S = any>(): Location<S> {
  return useSyncExternalStore(history.listen, () => history.location);
}

/** The match of the given path, or that of the route in which the component stands. */
export function useRouteMatch<P = Record<string, string>>(path: MatchOptions | string | string[]): Match<P> | null;
export function useRouteMatch<P = Record<string, string>>(): Match<P>;
export function useRouteMatch(path?: MatchOptions | string | string[]): Match<any> | null {
  const { pathname } = useLocation();
  const routeMatch = useContext(MatchContext);
  const pathId = JSON.stringify(path);
  const ownMatch = useMemo(
    () => (pathId === undefined ? null : matchPath(pathname, JSON.parse(pathId))),
    [pathname, pathId],
  );
  if (path !== undefined) return ownMatch;
  return routeMatch ?? { path: '/', url: '/', isExact: pathname === '/', params: {} };
}

export function useParams<P = Record<string, string>>(): P {
  return useRouteMatch<P>().params;
}
