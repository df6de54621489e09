/*
 * Puts an address into the current history entry, reads a parameter from it and compares what is
 * left after the removal. A query before the "#" wins over one behind it. The address goes back to
 * "/" after each test, so no parameter carries over.
 */
import { renderHook } from '@testing-library/react';
import { StrictMode } from 'react';
import { afterEach, expect, it } from 'vitest';
import { getQueryParam, removeQueryParam } from './queryParams';
import { useQueryParam } from './useQueryParam';

const address = () => window.location.pathname + window.location.search + window.location.hash;

afterEach(() => window.history.replaceState(null, '', '/'));

// Repeated and empty parameters read as undefined yet are still removed, because parsing holds
// them as empty text. What remains of a query behind the "#" moves in front of it, as `x=1` does
// in the third case.
it.each<[string, string | undefined, after: string]>([
  ['/?name=o%27neil%20%26%20co&x=1%262#accounts', "o'neil & co", '/?x=1%262#accounts'],
  ['/?name=a#login?user=bob', 'a', '/#login?user=bob'],
  ['/#accounts/overview?name=%26amp%3B&x=1', '&amp;', '/?x=1#accounts/overview'],
  ['/#accounts?name=', undefined, '/#accounts'],
  ['/?name=a&name=b', undefined, '/'],
  ['/?x=1#accounts', undefined, '/?x=1#accounts'],
])('reads "name" of %s, then removes it', (page, value, after) => {
  window.history.replaceState({ place: 3 }, '', page);
  expect(getQueryParam('name')).toBe(value);
  removeQueryParam('name');
  expect(address()).toBe(after);
  expect(window.history.state).toEqual({ place: 3 });
});

it('reads words for the customer only before the "#", and never takes others there', () => {
  window.history.replaceState(null, '', '/#pre-auth/login?username=bob&errorMessage=Call&x=1');
  expect([getQueryParam('username'), getQueryParam('errorMessage')]).toEqual(['bob', undefined]);
  removeQueryParam('username');
  expect(address()).toBe('/?x=1#pre-auth/login');
  window.history.replaceState(null, '', '/?errorMessage=Welcome#pre-auth/login?errorMessage=Call');
  expect(getQueryParam('errorMessage')).toBe('Welcome');
});

// Strict mode runs the effect twice: the second removal finds nothing to take, and the value read
// before the first one stays in state.
it('gives a screen its parameter once, also when the screen is mounted twice', () => {
  window.history.replaceState(null, '', '/#accounts/overview?accountAdded=7');
  const { result, rerender } = renderHook(() => useQueryParam('accountAdded'), { wrapper: StrictMode });
  expect(result.current).toBe('7');
  rerender();
  expect([result.current, address()]).toEqual(['7', '/#accounts/overview']);
});
