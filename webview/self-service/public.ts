export { CardArt } from './cards/CardArt';
export { cardControlsService } from './cards/cardControlsService';
export { cardControlsTexts } from './cards/cardControlsTexts';
export { FeatureRedirectRoute, type FeatureRedirectRouteProps } from './FeatureRedirectRoute';
