/*
 * Tests the children's props against the pathname in order and renders only the one chosen.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { useLocation } from './hooks';
import { matchPath, type MatchOptions } from './matchPath';

/** Shows the first child whose `path` (a redirect's `from`) matches the location. */
export function Switch({ children }: { children?: ReactNode }) {
  const { pathname } = useLocation();
  let chosen: ReactNode = null;
  Children.forEach(children, (child) => {
    if (chosen || !isValidElement<MatchOptions & { from?: string }>(child)) return;
    const { path = child.props.from, exact, strict } = child.props;
    // A child with neither `path` nor `from` fits every location, so those after it are never
    // reached.
    if (path === undefined || matchPath(pathname, { path, exact, strict })) chosen = child;
  });
  return chosen;
}
