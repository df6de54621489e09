import { extensionRegistry, type ExtensionContext } from '@/core/extensions';
import { registerValidators } from '@/ui-kit/validation/registerValidators';
import './laterFiles';
import './loadScreenKit';

const render: ExtensionContext['render'] = (element, container, callback) => {
  import('./renderExtension').then(
    ({ renderExtension }) => renderExtension(element, container, callback),
    (error) => console.error(error),
  );
};

extensionRegistry.tools = { render, registerValidators };

export { extensionRegistry };
export type { PageKit, ScreenKit } from './loadScreenKit';
