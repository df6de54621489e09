import type { NavItem, NavLocationValue } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import type { NavigationState } from './slice';

export const NavLocation = { All: 'ALL', Main: 'MAIN', Mobile: 'MOBILE', Footer: 'FOOTER' } as const;
export type NavLocation = NavLocationValue;

/** The queues whose counts make up the badge of the approvals entry. */
export const ApprovalsBadgeKey = {
  PaymentsTransfers: 'approvals/payments-transfers',
  AchTemplates: 'approvals/ach-templates',
  StopPayments: 'approvals/stop-payments',
} as const;

const getNavigation = (state: RootState) => state.navigation as NavigationState;

const withoutSlash = (href: string) => href.replace(/^\//, '');

const itemsFor = (items: NavItem[], menu: NavLocation): NavItem[] =>
  items
    .filter(({ location }) => [location ?? 'ALL'].flat().some((place) => place === menu || place === 'ALL'))
    .map((item) => (item.subitems?.length ? { ...item, subitems: itemsFor(item.subitems, menu) } : item));

/** Gives the same list for the same items, so that a menu is drawn anew only when they change. */
function menuSelector(menu: NavLocation) {
  let items: NavItem[] | undefined;
  let menuItems: NavItem[] = [];
  return (state: RootState) => {
    const { authorizedNavItems } = getNavigation(state);
    if (authorizedNavItems !== items) {
      items = authorizedNavItems;
      menuItems = itemsFor(authorizedNavItems, menu);
    }
    return menuItems;
  };
}

export const getFeatureItems = (state: RootState) => getNavigation(state).featureItems;
export const getNavItems = (state: RootState) => getNavigation(state).navItems;
export const getMainNavItems = menuSelector(NavLocation.Main);
export const getMobileNavItems = menuSelector(NavLocation.Mobile);

const countOf = (state: RootState, key: string): number | undefined => getNavigation(state).badgeCount[key];

export const getNavBadgeCount = (state: RootState, item: Pick<NavItem, 'href'>) => countOf(state, withoutSlash(item.href)) ?? 0;

/** The counts of the item and of everything below it. */
export function getNavBadgeTotal(state: RootState, item: Pick<NavItem, 'href'>): number {
  const prefix = withoutSlash(item.href);
  return Object.entries(getNavigation(state).badgeCount).reduce(
    (total, [key, count]) => (key.startsWith(prefix) ? total + count : total),
    0,
  );
}

// Absent as long as the bank hasn't told: that is not none.
export const getAlertsBadgeCount = (state: RootState) => countOf(state, 'alerts');
export const getMessagesBadgeCount = (state: RootState) => countOf(state, 'messages');
export const getApprovalsBadgeCount = (state: RootState) =>
  Object.values(ApprovalsBadgeKey)
    .map((key) => countOf(state, key))
    .reduce((total, count) => (count === undefined ? total : (total ?? 0) + count), undefined);
