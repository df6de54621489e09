/*
 * Draws the horizontal menu in one of two forms: a placeholder while the store has no items, and
 * afterwards the areas, with a second row for the subpages of the area in view. Both forms carry
 * the same id and label, but only the placeholder has a key, so React replaces it instead of
 * turning it into the menu.
 */
import { useSelector } from 'react-redux';
import { headerTexts } from '@/core/l10n';
import { getMainNavItems } from '@/core/navigation';
import { useLocation } from '@/core/router';
import { belowUnknown } from '@/ui-kit/layout/unsettled';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { cx, styleClass } from '@/ui-kit/style';
import { NavItemLink } from './NavItemLink';
import { useMainNavigationStyles } from './useMainNavigationStyles';

/** "nav.accounts" as "nav-accounts". */
const toClassName = (key: string) => key.replace(/[^\w-]+/g, '-');

const placeholders = [1, 2, 3, 4, 5];

/** The menu of wide screens, with the pages of the current area below it. */
export function MainNavigation() {
  const classes = useMainNavigationStyles();
  const items = useSelector(getMainNavItems);
  const { pathname } = useLocation();
  // Only the first segment of the path counts: "/accounts/12/details" gives "/accounts", which has
  // to equal the href of an item exactly. Without a match the list is empty.
  const pages = items.find(({ href }) => href === `/${pathname.split('/')[1] ?? ''}`)?.subitems ?? [];

  // An empty list is taken to mean that the menu is not known yet, so it shows the placeholder for
  // as long as it stays empty.
  if (items.length === 0) {
    return (
      <nav
        key="loading"
        id="navigation"
        aria-label={headerTexts.openNavigation()}
        className={cx(classes.navigation, styleClass(belowUnknown('#main')))}
      >
        <div className={cx('nav-content-loader', classes.row, classes.loader)}>
          {placeholders.map((placeholder) => (
            <ContentLoader key={placeholder} width={128} margin="0 1rem" />
          ))}
        </div>
        {/* Most areas have a second row: the page below shall not jump when it comes. */}
        <div className={classes.subNavigation}>
          <div className={classes.subLoader} />
        </div>
      </nav>
    );
  }
  // An area with a single subpage gets no second row, as there would be nothing to choose.
  return (
    <nav id="navigation" aria-label={headerTexts.openNavigation()} className={classes.navigation}>
      <ul className={cx('main-nav', classes.row, classes.titles)}>
        {items.map((item) => (
          <li key={item.title} className={`nav-item nav-item-${toClassName(item.title)}`}>
            <NavItemLink item={item} withTotal className={cx('nav-title p-3', classes.title)} />
          </li>
        ))}
      </ul>
      {pages.length > 1 && (
        <div className={classes.subNavigation}>
          <ul className={cx('sub-nav', classes.row)}>
            {pages.map((item) => (
              <li key={item.title} className="sub-nav-item">
                <NavItemLink item={item} className={cx('sub-nav-title px-3 py-2', classes.subTitle)} />
              </li>
            ))}
          </ul>
        </div>
      )}
    </nav>
  );
}
