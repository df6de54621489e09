/**
 * Matches a path against one or more route patterns and extracts their parameters. Each pattern is
 * compiled once into a regular expression and kept in a shared map, then candidates are tried in
 * the given order and the first hit wins. Without a hit, or without any pattern, the result is
 * null.
 */
export interface MatchOptions {
  path?: string | string[];
  /** The whole path must match, not only its beginning. */
  exact?: boolean;
  /** A trailing slash counts. */
  strict?: boolean;
}

export interface Match<P = Record<string, string>> {
  path: string;
  /** The matched part of the path. */
  url: string;
  isExact: boolean;
  params: P;
}

interface Pattern {
  expression: RegExp;
  names: string[];
}

const patterns = new Map<string, Pattern>();

const escapeText = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** ":name" stands for one segment, ":name?" for one or none. */
function compile(path: string, exact: boolean, strict: boolean): Pattern {
  // The flags belong to the key, since the same path compiles to a different expression under each
  // combination.
  const id = `${exact}|${strict}|${path}`;
  const known = patterns.get(id);
  if (known) return known;
  const names: string[] = [];
  const text = strict ? path : path.replace(/\/$/, '');
  // The capturing group keeps the parameters in the result: "/recipients/:id" splits into
  // "/recipients", "/:id" and "".
  const source = text
    .split(/(\/:\w+\??)/)
    .map((part) => {
      const parameter = /^\/:(\w+)(\??)$/.exec(part);
      if (!parameter) return escapeText(part);
      names.push(parameter[1]!);
      return parameter[2] ? '(?:/([^/]+))?' : '/([^/]+)';
    })
    .join('');
  // A prefix must end at a segment border, so "/accounts" matches "/accounts/12" but not
  // "/accountsX".
  const end = exact ? (strict ? '$' : '/?$') : text.endsWith('/') ? '' : '(?=/|$)';
  const pattern = { expression: new RegExp(`^${source}${end}`, 'i'), names };
  patterns.set(id, pattern);
  return pattern;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export function matchPath<P = Record<string, string>>(
  pathname: string,
  options: MatchOptions | string | string[],
): Match<P> | null {
  const { path = [], exact = false, strict = false } =
    typeof options === 'string' || Array.isArray(options) ? { path: options } : options;
  for (const candidate of [path].flat()) {
    const { expression, names } = compile(candidate, exact, strict);
    const found = expression.exec(pathname);
    if (!found) continue;
    const params: Record<string, string> = {};
    // Literal text is escaped and optional parts are wrapped without capturing, so group 1 belongs
    // to the first name, and so on.
    names.forEach((name, position) => {
      const value = found[position + 1];
      if (value !== undefined) params[name] = decode(value);
    });
    const matched = found[0];
    // The pattern "/" compiles to an empty prefix unless strict, hence the empty match that is
    // reported as "/".
    const url = matched === '' ? '/' : candidate !== '/' && !strict ? matched.replace(/\/$/, '') : matched;
    return { path: candidate, url, isExact: matched === pathname || `${matched}/` === pathname, params: params as P };
  }
  return null;
}
