import { queryStringCodec } from '@/core/rest/queryString';
import { readOwnPath } from './addresses';

/** The page address in its pieces; a query may stand in the search part or, without one, in the fragment. */
function splitLocation() {
  const { search, hash } = window.location;
  const start = hash.indexOf('?');
  const fragment = start < 0 ? hash : hash.slice(0, start);
  return { search, hash, fragment, fragmentQuery: hash.slice(fragment.length) };
}

/** The page's query parameters. One that is repeated or has no value gives the empty text. */
export function parseLocationQuery(): Record<string, string> {
  if (typeof window === 'undefined') return {};
  const { search, fragmentQuery } = splitLocation();
  const params = new URLSearchParams(search || fragmentQuery);
  // Behind the "#" nobody can tell the bank's words from those of a link, or of a page that has opened the bank.
  if (!search) params.delete('errorMessage');
  return Object.fromEntries(
    Array.from(params.keys(), (name) => [name, params.getAll(name).length === 1 ? params.get(name)! : '']),
  );
}

export function getQueryParam(name: string): string | undefined;
export function getQueryParam<Default>(name: string, defaultValue: Default): string | Default;
export function getQueryParam(name: string, defaultValue?: unknown): unknown {
  return parseLocationQuery()[name] || defaultValue;
}

/** Takes a parameter off the address, without a reload and without a new history entry. */
export function removeQueryParam(name: string): void {
  const { [name]: removed, ...rest } = parseLocationQuery();
  if (removed === undefined) return;
  const { search, hash, fragment } = splitLocation();
  const query = queryStringCodec.stringify(rest);
  // The router keeps its place in the history in the entry's state.
  window.history.replaceState(
    window.history.state,
    '',
    `${readOwnPath()}${query && `?${query}`}${search ? hash : fragment}`,
  );
}
