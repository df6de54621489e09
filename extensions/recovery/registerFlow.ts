import { registerExtension } from '../host-contract';
import { createLaterPage } from '../shared/later';

/** Adds a page for those who are not signed in. `name` is the bundle's, whose page file holds the screens. */
export function registerFlow(name: string): void {
  registerExtension({
    uiVersion: '4.16',
    getRouteConfig: () => [{ path: `/${name}`, permission: 'anonymous:prevent', component: createLaterPage(name) }],
  });
}
