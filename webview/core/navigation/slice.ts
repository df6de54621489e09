/*
 * Holds the state of the menus and the actions that change it. New menus take two steps:
 * `setNavigation` stores the feature items and carries the merged list along, then
 * `navigationWorker` answers with `setAuthorizedNavigation`, which fills `navItems` and
 * `authorizedNavItems` together. Badge counts are kept apart from the items, so new menus leave
 * them as they are.
 */
import type { UnknownAction } from 'redux';
import { ActionType } from '@/core/actions';
import { extensionRegistry } from '@/core/extensions';
import type { NavItem } from '@/core/featureModule';
import { mergeExtensionItems } from './mergeItems';

export const NavigationActionType = {
  SetNavigation: 'navigation/set',
  SetAuthorizedNavigation: 'navigation/setAuthorized',
} as const;

export interface NavigationState {
  /** As the feature modules gave them, before those of the extensions came in. */
  featureItems: NavItem[];
  /**
   * Those of the features and the extensions together, before `authorizeItems` picks from them.
   */
  navItems: NavItem[];
  /** What the active profile may use, with addresses as links need them. */
  authorizedNavItems: NavItem[];
  /** Counts by href without a leading "/". */
  badgeCount: Record<string, number>;
}

/** Takes the feature modules' items and adds those of the extensions. */
export const setNavigation = (items: NavItem[], profileType?: string) => ({
  type: NavigationActionType.SetNavigation,
  featureItems: items,
  navItems: mergeExtensionItems(items, extensionRegistry.extensionNavConfigs, profileType),
});

export const setAuthorizedNavigation = (navItems: NavItem[], authorizedNavItems: NavItem[]) => ({
  type: NavigationActionType.SetAuthorizedNavigation,
  navItems,
  authorizedNavItems,
});

/**
 * `href` becomes the key as it is given, while the selectors look without a leading "/":
 * 'messages' is found, '/messages' isn't.
 */
export const updateNavBadge = (href: string, count: number) => ({ type: ActionType.BADGE_UPDATED, href, count });

type NavigationAction =
  | ReturnType<typeof setNavigation>
  | ReturnType<typeof setAuthorizedNavigation>
  | ReturnType<typeof updateNavBadge>
  | { type: typeof ActionType.SELECTING_PROFILE };

const initialState: NavigationState = { featureItems: [], navItems: [], authorizedNavItems: [], badgeCount: {} };

export function navigationReducer(state = initialState, received: UnknownAction): NavigationState {
  const action = received as NavigationAction;
  switch (action.type) {
    case NavigationActionType.SetNavigation:
      // The action's `navItems` are left to the worker. Until it answers, the former menus stay
      // beside the new feature items.
      return { ...state, featureItems: action.featureItems };
    case NavigationActionType.SetAuthorizedNavigation:
      return { ...state, navItems: action.navItems, authorizedNavItems: action.authorizedNavItems };
    case ActionType.BADGE_UPDATED:
      return { ...state, badgeCount: { ...state.badgeCount, [action.href]: action.count } };
    case ActionType.SELECTING_PROFILE:
      // Counts of the profile that is being left must not show up under the next one.
      return { ...state, badgeCount: {} };
    default:
      return state;
  }
}
