import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { hasPermission } from '@/core/settings';

/** Items without a position come last. */
const byPosition = (a: NavItem, b: NavItem) => {
  const [first, second] = [a.position ?? Infinity, b.position ?? Infinity];
  return first === second ? 0 : first - second;
};

/** Sorted, with every location as a list. */
export function normalizeItems(items: NavItem[]): NavItem[] {
  return [...items].sort(byPosition).map((item) => ({
    ...item,
    location: [item.location ?? 'ALL'].flat(),
    ...(item.subitems?.length ? { subitems: normalizeItems(item.subitems) } : {}),
  }));
}

function normalizeHref(href: string): string {
  if (href.startsWith('http')) return href.replace('http:', 'https:');
  return href.startsWith('/') ? href : `/${href}`;
}

const withHrefs = (item: NavItem): NavItem => ({
  ...item,
  href: normalizeHref(item.href),
  subitems: item.subitems?.map(withHrefs),
});

/** The items, and among them the sub-items, that the active profile may use. */
export function authorizeItems(items: NavItem[], state: RootState): NavItem[] {
  const isAllowed = ({ role }: NavItem) => hasPermission(role, state);
  return items
    .filter(isAllowed)
    .map(withHrefs)
    .map((item) => ({ ...item, subitems: (item.subitems ?? []).filter(isAllowed) }));
}
