import type { NavItem } from '@/core/featureModule';

function isWellFormed(item: Partial<NavItem> | null | undefined): boolean {
  if (typeof item?.href === 'string' && typeof item.title === 'string') return true;
  console.error('A navigation item without "href" or "title" is left out:', item);
  return false;
}

/** One malformed item among an extension's own must not take the menus away from everybody. */
export const wellFormedItems = (items: NavItem[]): NavItem[] =>
  items
    .filter(isWellFormed)
    .map((item) => (item.subitems ? { ...item, subitems: wellFormedItems(item.subitems) } : item));
