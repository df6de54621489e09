import { extensionRegistry, type ExtensionContext } from '@/core/extensions';
import { registerValidators } from '@/ui-kit/validation/registerValidators';
import './laterFiles';
import './loadScreenKit';

const render: ExtensionContext['render'] = async (element, container, callback) => {
  // Some put it on the page right after this call.
  await Promise.resolve();
  const wasShown = container.isConnected;
  try {
    const { renderExtension } = await import('./renderExtension');
    renderExtension(element, container, callback, wasShown);
  } catch (error) {
    console.error(error);
  }
};

extensionRegistry.tools = { render, registerValidators };

export { extensionRegistry };
export type { PageKit, ScreenKit } from './loadScreenKit';
