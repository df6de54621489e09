/*
 * Joins menu items into one list, whether feature modules share an address or extensions add
 * entries. An extension item first loses its placement fields and the subitems of other profile
 * types, then goes to the top level or below its parent, where an entry with the same title is
 * replaced and otherwise the item is appended. Lists and entries are copied, not changed, so the
 * same feature items can be merged again for another profile type.
 */
import type { NavItem, ProfileTypeValue } from '@/core/featureModule';

/**
 * Without a known profile type, only items that are unmarked or marked 'ALL' fit.
 */
export const fitsProfileType = (of: { profileType?: ProfileTypeValue }, profileType: string | undefined) =>
  !of.profileType || of.profileType === 'ALL' || of.profileType === profileType;

/** Feature modules that name the same address share one entry, led by the first of them. */
export function mergeByHref(items: NavItem[]): NavItem[] {
  const merged = new Map<string, NavItem>();
  for (const item of items) {
    const kept = merged.get(item.href);
    // Setting a known key keeps its place in the Map, so of two items with positions 1 and 9 the
    // first keeps both its spot and its position.
    merged.set(item.href, kept ? { ...kept, subitems: [...(kept.subitems ?? []), ...(item.subitems ?? [])] } : item);
  }
  return [...merged.values()];
}

function toEntry(item: NavItem, profileType: string | undefined): NavItem {
  const { parentHref: _parentHref, root: _root, ...entry } = item;
  const subitems = item.subitems?.filter((subitem) => fitsProfileType(subitem, profileType));
  return { ...entry, badgeCount: 0, subitems: subitems?.length ? subitems : undefined };
}

/** An entry takes the place of one with its title, so a bundle can replace an item of the application. */
function place(list: NavItem[], entry: NavItem, profileType: string | undefined): NavItem[] {
  // The title is matched before the profile type is asked, so a BUSINESS entry replaces its
  // namesake for a CONSUMER too.
  if (list.some(({ title }) => title === entry.title)) {
    return list.map((existing) => (existing.title === entry.title ? entry : existing));
  }
  return fitsProfileType(entry, profileType) ? [...list, entry] : list;
}

export function mergeExtensionItems(items: NavItem[], extensionItems: NavItem[], profileType?: string): NavItem[] {
  return extensionItems.reduce((merged, item) => {
    const entry = toEntry(item, profileType);
    if (item.root) return place(merged, entry, profileType);
    if (!item.parentHref) {
      console.error(`Item with href: (${item.href}) isn't root and doesn't have a parent href defined.`);
      return merged;
    }
    // Searches what is merged so far, top level only: an earlier extension item can be a parent, a
    // later one can't.
    const parent = merged.find(({ href }) => href === item.parentHref);
    if (!parent) {
      console.error(`Item with parentHref: (${item.parentHref}) didn't define a valid parent href.`);
      return merged;
    }
    const subitems = place(parent.subitems ?? [], entry, profileType);
    return merged.map((existing) => (existing === parent ? { ...parent, subitems } : existing));
  }, items);
}
