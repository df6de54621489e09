import type { ReactNode } from 'react';
import type { EventService } from '@/core/events';
import type { NavItem, RouteConfig } from '@/core/featureModule';
import type { AppStore } from '@/core/global';

/** What an extension receives to set itself up. */
export interface ExtensionContext {
  eventService: EventService;
  store: AppStore;
  /** Draws an element into a place on the page, with the application's texts, theme and store around it. */
  render: (element: ReactNode, container: Element, callback?: () => void) => void;
  /** Adds the application's rules to the extension's own validation library. */
  registerValidators: (library: typeof import('yup')) => void;
}

/** A route as extensions give it. */
export type ExtensionRoute = Omit<RouteConfig, 'path' | 'childRoutes'> & {
  path?: string;
  /** Deprecated, in place of `path`. */
  href?: string;
  childRoutes?: ExtensionRoute[];
};

/** A function for one hook: what it is given and returns is fixed by the feature that reads the hook. */
export type HookFunction = (...args: any[]) => any;

export interface ExtensionRegistration {
  /** The core's version that the extension was built for. */
  uiVersion?: string;
  /** Must call `done`, at once or later: only then is the rest of the registration read. */
  init?: (context: ExtensionContext, done: () => void) => void;
  getRouteConfig?: () => ExtensionRoute[];
  getNavConfig?: () => NavItem[];
  hooks?: Record<string, Record<string, HookFunction>>;
}
