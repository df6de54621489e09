import { velto } from '@/core/global';
import { ExtensionRegistry } from './ExtensionRegistry';

/** The one registry of the page. Extension scripts reach it through the page global. */
export const extensionRegistry = new ExtensionRegistry();

velto.registerExtension = extensionRegistry.registerExtension;

export { extensionAssetUrls, stylesheetAddresses, type ExtensionAsset } from './assets';
export type * from './types';
