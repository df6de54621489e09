/*
 * Completes an address with query parameters: the empty ones are dropped, the rest serialized,
 * joined by "?" or "&" and put before the fragment.
 */
import { forceHttps } from '@/core/browser/addresses';
import { queryStringCodec, type QueryParams } from './queryString';

/**
 * Null, 0 and false count as filled, so they reach the codec.
 */
const isFilled = (value: unknown) => value !== undefined && value !== '';

function withoutEmptyValues(params: QueryParams): QueryParams {
  return Object.fromEntries(
    Object.entries(params)
      .map(([name, value]) => [name, Array.isArray(value) ? value.filter(isFilled) : value] as const)
      .filter(([, value]) => isFilled(value)),
  );
}

/** The address with the parameters that have a value added to its query. */
export function buildUrl(address: string | null | undefined, params: QueryParams = {}): string {
  if (!address) return '';
  const query = queryStringCodec.stringify(withoutEmptyValues(params));
  const fragmentStart = address.indexOf('#');
  const base = fragmentStart < 0 ? address : address.slice(0, fragmentStart);
  // "/a?x=1#top" with b=2 becomes "/a?x=1&b=2#top"; without "#" this is empty.
  const fragment = address.slice(base.length);
  const url = query ? `${base}${base.includes('?') ? '&' : '?'}${query}${fragment}` : address;
  return url.startsWith('http') ? forceHttps(url) : url;
}
