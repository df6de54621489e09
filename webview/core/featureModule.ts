import type { ComponentType } from 'react';
import type { Reducer } from 'redux';
import type { Permission } from '@/core/settings';

/** Values of `profileType` on routes and navigation items. */
export type ProfileTypeValue = 'ALL' | 'BUSINESS' | 'CONSUMER';

export interface RouteConfig {
  /** Relative to the parent, beginning with "/"; parameters as ":name". */
  path: string;
  permission?: Permission;
  profileType?: ProfileTypeValue;
  /** A route without a component leads to its first permitted child. */
  component?: ComponentType<any>;
  childRoutes?: RouteConfig[];
}

export type NavLocationValue = 'ALL' | 'MAIN' | 'MOBILE' | 'FOOTER';

export interface NavItem {
  /** Text key of the label. */
  title: string;
  /** Without a leading "/", or a whole web address. */
  href: string;
  /** An item without a role is never shown. */
  role?: Permission;
  position?: number;
  location?: NavLocationValue | NavLocationValue[];
  subitems?: NavItem[];
  ariaLabel?: string;
  external?: boolean;
  key?: string;
  footerGroup?: string;
  /** The next three are read on extension items only. */
  root?: boolean;
  parentHref?: string;
  profileType?: ProfileTypeValue;
  badgeCount?: number;
}

/** A long-lived worker: a generator function for the saga middleware. */
export type Worker = () => Generator<any, any, any>;

/** The default export of every feature module's `module.ts`. */
export interface FeatureModule {
  getRouteConfig(): RouteConfig[];
  getNavConfig?(): NavItem[];
  getSagas?(): Worker[];
  getReducers?(): Record<string, Reducer<any, any>>;
}
