/*
 * Puts the user's pages behind a button that folds them out within the phone menu. Its open state
 * lives here, apart from that of the areas, so opening it closes none of them. Following a link
 * also calls closeMenu, which belongs to the caller.
 */
import { ChevronDown } from 'lucide-react';
import { useState } from 'react';
import { headerTexts } from '@/core/l10n';
import { Link } from '@/ui-kit/buttons/Link';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { Icon } from '@/ui-kit/icons/Icon';
import { Collapse } from '@/ui-kit/layout/Collapse';
import { cx } from '@/ui-kit/style';
import { useMobileMenuStyles } from './useMobileMenuStyles';
import { useUserMenuItems } from './useUserMenuItems';

/** The user's own pages as a part of the phone menu. */
export function MobileUserMenu({ closeMenu }: { closeMenu: () => void }) {
  const classes = useMobileMenuStyles();
  const items = useUserMenuItems();
  // Ties the button to the list through aria-controls, so both have to use this same id.
  const listId = useUniqueId('user-menu');
  const [isExpanded, setIsExpanded] = useState(false);
  // Without pages the button would unfold an empty list. The check has to follow the hooks, which
  // React needs in the same order at every render.
  if (items.length === 0) return null;
  return (
    <div className="mobile-user-menu">
      <button
        type="button"
        className={cx('toggle-user-menu', isExpanded && 'expanded', classes.entry)}
        aria-expanded={isExpanded}
        aria-controls={listId}
        onClick={() => setIsExpanded(!isExpanded)}
      >
        {headerTexts.userMenuLabel()}
        <Icon icon={ChevronDown} className={classes.chevron} />
      </button>
      <Collapse id={listId} isOpen={isExpanded} duration={250}>
        <ul className={classes.list}>
          {items.map(({ name, to }) => (
            <li key={name} className="user-menu-item">
              <Link to={to} className={cx('user-menu-nav-link', classes.entry, classes.subEntry)} onClick={closeMenu}>
                {headerTexts.userMenuItemLabel(name)}
              </Link>
            </li>
          ))}
        </ul>
      </Collapse>
    </div>
  );
}
