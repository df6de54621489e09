import { createContext, useContext, useMemo, useSyncExternalStore, type Context } from 'react';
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

export const useHistory = (): History => history;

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
