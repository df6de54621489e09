/*
 * Decides by the current location whether its content appears, and hands the match down through
 * `MatchContext` to what it renders.
 */
import type { ComponentType, ReactNode } from 'react';
import type { History } from './history';
import { MatchContext, useHistory, useLocation, useRouteMatch } from './hooks';
import type { Location } from './location';
import type { Match, MatchOptions } from './matchPath';

export interface RouteComponentProps<P = Record<string, string>, S = any> {
  match: Match<P>;
  location: Location<S>;
  history: History;
}

export interface RouteProps extends MatchOptions {
  component?: ComponentType<any>;
  render?: (props: RouteComponentProps) => ReactNode;
  children?: ReactNode;
}

/** Shows its content while the path matches; without a path, always. */
export function Route({ path, exact, strict, component: Component, render, children }: RouteProps) {
  const history = useHistory();
  const location = useLocation();
  const surrounding = useRouteMatch();
  // Called even without a path, since hooks must run in the same order on every render.
  const own = useRouteMatch({ path, exact, strict });
  const match = path === undefined ? surrounding : own;
  if (!match) return null;
  const props = { match, location, history };
  // `component` goes before `render`, and `render` before `children`; plain children get no props
  // from here.
  return (
    <MatchContext value={match}>{Component ? <Component {...props} /> : render ? render(props) : children}</MatchContext>
  );
}
