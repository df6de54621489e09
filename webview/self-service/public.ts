export { CardControlsManagement } from './lentScreens';
export { cardControlsService } from './cards/cardControlsService';
export { CardPicture } from './cards/CardPicture';
export { CardRow } from './cards/CardRow';
export { LockRow } from './cards/LockRow';
export { useCardLock } from './cards/useCardLock';
export { useCardSwitch } from './cards/useCardSwitch';
export { FeatureRedirectRoute } from './FeatureRedirectRoute';
