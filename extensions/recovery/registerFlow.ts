import type { ComponentType } from 'react';
import { registerExtension } from '../host-contract';

/** Adds a page for those who are not signed in. */
export function registerFlow(path: string, component: ComponentType): void {
  registerExtension({
    uiVersion: '4.16',
    getRouteConfig: () => [{ path, permission: 'anonymous:prevent', component }],
  });
}
