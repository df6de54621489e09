export { endPage, goBackOr } from './goBackOr';
export { history, type Action, type Blocker, type Confirmation, type History, type LocationListener, type WayBack } from './history';
export { useHistory, useLocation, useParams, useRouteMatch } from './hooks';
export type { Location, To } from './location';
export { matchPath, type Match, type MatchOptions } from './matchPath';
export { Redirect, type RedirectProps } from './Redirect';
export { Route, type RouteComponentProps, type RouteProps } from './Route';
export { Router, type RouterProps } from './Router';
export { Switch } from './Switch';
