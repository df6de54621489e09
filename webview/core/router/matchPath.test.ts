/*
 * Checks which paths a pattern matches, what part of the path it reports as `url`, and how
 * parameters come out.
 */
import { expect, test } from 'vitest';
import { matchPath } from './matchPath';

// Each row holds the path, the options and the expected `url`, with null for no match.
test.each([
  ['/accounts', { path: '/accounts' }, '/accounts'],
  ['/accounts/12', { path: '/accounts' }, '/accounts'],
  ['/accountsX', { path: '/accounts' }, null],
  ['/accounts/12', { path: '/accounts', exact: true }, null],
  ['/accounts/', { path: '/accounts', exact: true }, '/accounts'],
  ['/accounts/', { path: '/accounts', exact: true, strict: true }, null],
  ['/accounts', { path: '/accounts/', strict: true }, null],
  ['/anything', { path: '/' }, '/'],
  ['/anything', { path: '/', exact: true }, null],
  ['/transfers/history', { path: ['/payments', '/transfers'] }, '/transfers'],
])('%s against %o', (pathname, options, url) => {
  expect(matchPath(pathname, options)?.url ?? null).toBe(url);
});

test('parameters are decoded, optional ones may be missing', () => {
  expect(matchPath('/recipients/a%2Fb/edit', '/recipients/:id/:mode?')?.params).toEqual({ id: 'a/b', mode: 'edit' });
  // A lone "%" is no valid escape, so the raw text is kept. The missing `mode` gets no key at all.
  expect(matchPath('/recipients/100%', '/recipients/:id/:mode?')?.params).toEqual({ id: '100%' });
});
