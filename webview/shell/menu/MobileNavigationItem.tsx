/*
 * Draws one entry of the phone menu, either as a link or as a button that folds out a list. The
 * list renders this same component for each subitem, and the caller decides through isExpanded and
 * onToggle whether it is open. A click on a link bubbles to its list item and closes the menu,
 * while the button leaves the menu as it is.
 */
import { ChevronDown } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { translate } from '@/core/l10n';
import { getNavBadgeTotal } from '@/core/navigation';
import { useLocation } from '@/core/router';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Icon } from '@/ui-kit/icons/Icon';
import { Badge } from '@/ui-kit/layout/Badge';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { cx } from '@/ui-kit/style';
import { isAtOrBelow, NavItemLink } from './NavItemLink';
import { useMobileMenuStyles } from './useMobileMenuStyles';

interface MobileNavigationItemProps {
  item: NavItem;
  /**
   * Besides the styling, this makes the link count the item alone, without what lies below it.
   */
  isSubitem?: boolean;
  isExpanded?: boolean;
  onToggle?: () => void;
  closeMenu: () => void;
}

export function MobileNavigationItem({ item, isSubitem, isExpanded = false, onToggle, closeMenu }: MobileNavigationItemProps) {
  const classes = useMobileMenuStyles();
  const { pathname } = useLocation();
  // This and the list id serve only the button, but hooks have to run in the same order at every
  // render, so they stand before the early return.
  const badgeTotal = useSelector((state: RootState) => getNavBadgeTotal(state, item));
  const listId = useUniqueId('subnav');
  const className = cx(isSubitem ? 'nav-subitem' : 'nav-item', isAtOrBelow(pathname, item.href) && 'active');
  const { subitems = [] } = item;

  // With no subitem or just one, the entry leads straight to its own href; from two on it becomes
  // a button and no longer links there.
  if (subitems.length < 2) {
    return (
      // The link inside takes the keyboard; its click comes by here, too.
      // oxlint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-noninteractive-element-interactions
      <li className={className} onClick={closeMenu}>
        <NavItemLink item={item} withTotal={!isSubitem} className={cx(classes.entry, isSubitem && classes.subEntry)} />
      </li>
    );
  }
  return (
    <li className={className}>
      <button
        type="button"
        className={cx('toggle-nav-item', isExpanded && 'expanded', classes.entry)}
        aria-expanded={isExpanded}
        aria-controls={listId}
        onClick={onToggle}
      >
        <Badge badgeCount={badgeTotal} right={-7}>
          {translate(item.title)}
        </Badge>
        <Icon icon={ChevronDown} className={classes.chevron} />
      </button>
      <Collapse id={listId} isOpen={isExpanded} duration={250} className="subnav-list">
        <ul className={classes.list}>
          {subitems.map((subitem) => (
            <MobileNavigationItem key={subitem.title} item={subitem} isSubitem closeMenu={closeMenu} />
          ))}
        </ul>
      </Collapse>
    </li>
  );
}
