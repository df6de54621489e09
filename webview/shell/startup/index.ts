export * from './bootstrapApp';
export * from './featureTour';
export * from './globalListeners';
export { askEarly, type ExtensionAssets } from './startupAnswers';
