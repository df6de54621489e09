/*
 * Gives extensions their tools through the registry, and runs the modules that set up later
 * loading. `render` returns at once and draws when its code has arrived.
 */
import { extensionRegistry, type ExtensionContext } from '@/core/extensions';
import { registerValidators } from '@/ui-kit/validation/registerValidators';
import './laterFiles';
import './loadScreenKit';

const render: ExtensionContext['render'] = (element, container, callback) => {
  let wasShown = false;
  // Some put it on the page right after this call.
  queueMicrotask(() => (wasShown = container.isConnected));
  // If the code can't be loaded, the error is logged and `callback` isn't called.
  import('./renderExtension').then(
    ({ renderExtension }) => renderExtension(element, container, callback, wasShown),
    (error) => console.error(error),
  );
};

extensionRegistry.tools = { render, registerValidators };

export { extensionRegistry };
export type { PageKit, ScreenKit } from './loadScreenKit';
