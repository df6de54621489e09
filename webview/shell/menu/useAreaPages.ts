import { useSelector } from 'react-redux';
import { getMainNavItems } from '@/core/navigation';
import { useLocation } from '@/core/router';

/** The pages of the area in view, which the menu shows in a row of their own; undefined until the menu is known. */
export function useAreaPages() {
  const items = useSelector(getMainNavItems);
  const { pathname } = useLocation();
  if (items.length === 0) return undefined;
  const subitems = items.find(({ href }) => href === `/${pathname.split('/')[1] ?? ''}`)?.subitems ?? [];
  return subitems.length > 1 ? subitems : [];
}
