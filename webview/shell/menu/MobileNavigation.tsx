/*
 * Lists the areas of the phone menu and remembers the title of the open one. The entries keep no
 * such state themselves: each gets a flag and a toggle from here, so opening one closes the other.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { headerTexts } from '@/core/l10n';
import { getMobileNavItems } from '@/core/navigation';
import { useLocation } from '@/core/router';
import { cx } from '@/ui-kit/style';
import { MobileNavigationItem } from './MobileNavigationItem';
import { useMobileMenuStyles } from './useMobileMenuStyles';

/** The menu of phone widths, with one area open at a time. */
export function MobileNavigation({ closeMenu }: { closeMenu: () => void }) {
  const classes = useMobileMenuStyles();
  const items = useSelector(getMobileNavItems);
  const { pathname } = useLocation();
  // The function runs at the first render only: the area in view starts open, and later changes of
  // the path or the items leave the choice alone.
  const [expanded, setExpanded] = useState(() => items.find(({ href }) => pathname.startsWith(href))?.title);
  return (
    <nav className="mobile-navigation" aria-label={headerTexts.openNavigation()}>
      <ul className={cx('mobile-nav', classes.list)}>
        {items.map((item) => (
          <MobileNavigationItem
            key={item.title}
            item={item}
            isExpanded={item.title === expanded}
            onToggle={() => setExpanded(item.title === expanded ? undefined : item.title)}
            closeMenu={closeMenu}
          />
        ))}
      </ul>
    </nav>
  );
}
