import { useSelector } from 'react-redux';
import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { headerTexts, translate } from '@/core/l10n';
import { getNavBadgeCount, getNavBadgeTotal } from '@/core/navigation';
import { useLocation } from '@/core/router';
import { Link } from '@/ui-kit/buttons/Link';
import { Badge } from '@/ui-kit/layout/Badge';
import { styleClass } from '@/ui-kit/style';

export const isAtOrBelow = (pathname: string, href: string) => pathname === href || pathname.startsWith(`${href}/`);

/** A count comes late: it stands between the items and takes no room of theirs, or large text would wrap anew. */
const roomless = styleClass({ marginRight: 0 });

interface NavItemLinkProps {
  item: NavItem;
  className: string;
  /** Count everything below the item, too. */
  withTotal?: boolean;
}

export function NavItemLink({ item, className, withTotal = false }: NavItemLinkProps) {
  const { pathname } = useLocation();
  const badgeCount = useSelector((state: RootState) =>
    withTotal ? getNavBadgeTotal(state, item) : getNavBadgeCount(state, item),
  );
  const isActive = isAtOrBelow(pathname, item.href);
  return (
    <Link
      to={item.href}
      target={item.external ? '_blank' : undefined}
      className={isActive ? `${className} active` : className}
      aria-current={isActive ? (pathname === item.href ? 'page' : 'true') : undefined}
      aria-label={item.ariaLabel && badgeCount ? headerTexts.navigationItem(item.ariaLabel, badgeCount) : undefined}
    >
      {/* Beside the last letter rather than on it. */}
      <Badge badgeCount={badgeCount} right={-7} className={roomless}>
        {translate(item.title)}
      </Badge>
    </Link>
  );
}
