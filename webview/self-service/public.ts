export { FeatureRedirectRoute, type FeatureRedirectRouteProps } from './FeatureRedirectRoute';
