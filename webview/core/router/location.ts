export interface Location<S = any> {
  /** Begins with "/", whatever the address shows. */
  pathname: string;
  /** Empty, or begins with "?". */
  search: string;
  /** Empty, or begins with "#". */
  hash: string;
  state: S;
  key: string;
}

/** Where to go: "/accounts/overview?tab=2", or its parts with navigation state. */
export type To = string | { pathname?: string; search?: string; hash?: string; state?: unknown };

export interface Path {
  pathname: string;
  search: string;
  hash: string;
}

const withPrefix = (prefix: string, text: string | undefined) =>
  !text || text === prefix ? '' : text.startsWith(prefix) ? text : prefix + text;

function parsePath(text: string): Path {
  const [beforeHash = '', ...hash] = text.split('#');
  const [pathname = '', ...search] = beforeHash.split('?');
  return { pathname, search: withPrefix('?', search.join('?')), hash: withPrefix('#', hash.join('#')) };
}

/** The path that the address shows after its "#". */
export function pathOfAddress(href: string): Path {
  const start = href.indexOf('#');
  const path = parsePath(start < 0 ? '' : href.slice(start + 1));
  return { ...path, pathname: withPrefix('/', path.pathname) || '/' };
}

/** A target without a path stays on the current one. */
export function resolvePath(to: To, currentPathname: string): Path {
  const target = typeof to === 'string' ? parsePath(to) : to;
  return {
    pathname: target.pathname ? withPrefix('/', target.pathname) || '/' : currentPathname,
    search: withPrefix('?', target.search),
    hash: withPrefix('#', target.hash),
  };
}

/** Addresses carry no slash after the "#": "#accounts/overview". */
export const hrefOf = ({ pathname, search, hash }: Path) => `#${pathname.replace(/^\/+/, '')}${search}${hash}`;
