import { lazy } from 'react';

export { cardControlsService } from './cards/cardControlsService';
export { CardPicture } from './cards/CardPicture';
export { CardRow } from './cards/CardRow';
export { LockRow } from './cards/LockRow';
export { useCardLock } from './cards/useCardLock';
export { useCardSwitch } from './cards/useCardSwitch';
export { FeatureRedirectRoute, type FeatureRedirectRouteProps } from './FeatureRedirectRoute';

/** Everything that can be done with cards; with `accountId` those of one account. */
export const CardControlsManagement = lazy(() => import('./cards/CardControlsManagement'));
