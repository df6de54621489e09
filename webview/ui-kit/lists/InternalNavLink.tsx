/*
 * Turns a navigation target into one of two links: an absolute web address goes to the external
 * link, everything else to a route link. The route link compares its address with the current
 * pathname, and from that come the active mark, the focus and the expanded state. The choice is
 * made in the outer component, so the route hooks run unconditionally in the inner one.
 */
import { useEffect, useRef } from 'react';
import { isAbsoluteUrl } from '@/core/browser';
import { history, useLocation } from '@/core/router';
import { ExternalLink } from '@/ui-kit/buttons/ExternalLink';
import { Link } from '@/ui-kit/buttons/Link';
import type { LinkProps } from '@/ui-kit/buttons/Link';
import { cx } from '@/ui-kit/style';

export interface InternalNavLinkProps extends Omit<LinkProps, 'ref' | 'listItem'> {
  /** The link opens a list of further links. */
  containsSubitems?: boolean;
}

function RouteLink({ to, className, containsSubitems, ...props }: InternalNavLinkProps) {
  const { pathname } = useLocation();
  const link = useRef<HTMLAnchorElement>(null);
  const address = history.createHref(to).replace(/^[^#]*#/, '');
  const path = pathname.replace(/^\//, '');
  // On /accounts/overview a link to /accounts is active but not current; the slash in the prefix
  // test keeps it from matching /accounts-old.
  const isCurrent = address === path;
  const isActive = isCurrent || path.startsWith(`${address}/`);

  useEffect(() => {
    if (isCurrent) link.current?.focus();
  }, [isCurrent]);

  return (
    <Link
      {...props}
      ref={link}
      to={to}
      aria-current={isActive ? 'page' : undefined}
      aria-expanded={containsSubitems ? typeof to === 'string' && pathname.startsWith(to) : undefined}
      className={cx(className, isActive && 'active')}
    />
  );
}

/** A navigation link that knows the current route. */
export function InternalNavLink({ className = '', containsSubitems = false, ...props }: InternalNavLinkProps) {
  const { to, target, children } = props;
  if (typeof to === 'string' && isAbsoluteUrl(to)) return <ExternalLink {...{ to, target, className, children }} />;
  return <RouteLink {...props} className={className} containsSubitems={containsSubitems} />;
}
