import type { ComponentPropsWithRef, MouseEvent } from 'react';
import { isAbsoluteUrl } from '@/core/browser';
import { history, type To } from '@/core/router';
import { cx, styleClass } from '@/ui-kit/style';
import { ExternalLink } from './ExternalLink';

export interface LinkProps extends Omit<ComponentPropsWithRef<'a'>, 'href'> {
  /** A place in the application, or an outside address. */
  to: To;
  replace?: boolean;
  /** A row of a list or menu: a block that looks like its surroundings. */
  listItem?: boolean;
}

const rowLook = { display: 'block', color: 'inherit', textDecoration: 'none', fontWeight: 'inherit' };
const listItemClass = styleClass({ ...rowLook, '&:hover': rowLook });

/** Presses that the browser answers itself, with a new tab or a download. */
const isForBrowser = (event: MouseEvent) =>
  event.button !== 0 || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;

export function Link({
  to,
  replace = false,
  listItem = false,
  target,
  className = '',
  onClick,
  children,
  ...props
}: LinkProps) {
  if (!listItem && typeof to === 'string' && isAbsoluteUrl(to)) {
    return (
      <ExternalLink to={to} target={target ?? '_blank'} className={className}>
        {children}
      </ExternalLink>
    );
  }

  const follow = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event);
    if (event.defaultPrevented || isForBrowser(event) || (target && target !== '_self')) return;
    event.preventDefault();
    if (replace) history.replace(to);
    else history.push(to);
  };
  const linkClass = listItem ? cx('internal-list-item-link', listItemClass) : 'internal-link';
  return (
    <a {...props} href={history.createHref(to)} target={target} onClick={follow} className={cx(linkClass, className)}>
      {children}
    </a>
  );
}
