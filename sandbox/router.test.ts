// @vitest-environment node
import { expect, test } from 'vitest';
import { defineArea } from './area';
import { Router } from './router';

/**
 * Shared by all the tests below, so the last one meets the paths that are added here.
 */
const router = new Router();
const answer = () => undefined;
// Covers two colons in one segment and a `*` that must be taken literally: `/v4/external` finds
// nothing.
router.add(defineArea({ routes: { 'GET /v4/users/:id': answer, 'GET /v3/mm/options/:source::id': answer, 'GET /v*/external': answer } }), 'users.ts');
// An area of its own, because between areas the route with fewer parameters wins, even when added
// later.
router.add(defineArea({ routes: { 'GET /v4/users/current': answer } }), 'current.ts');

test.each([
  ['/v4/users/INTERNAL%3A7', { id: 'INTERNAL:7' }],
  ['/v4/users/current', {}],
  ['/v3/mm/options/EXTERNAL:12', { source: 'EXTERNAL', id: '12' }],
  ['/v*/external', {}],
  ['/v4/external', undefined],
  ['/v4/users/1/more', undefined],
])('%s', (path, params) => {
  expect(router.find('GET', path)?.params).toEqual(params);
});

test('a path that another area answers is refused, whatever its parameters are called', () => {
  // Differs from the taken path in method and parameter name, and is refused all the same.
  const area = defineArea({ routes: { 'PUT /v4/users/:userId': answer } });
  expect(() => router.add(area, 'profile.ts')).toThrow('/v4/users/:userId: users.ts and profile.ts');
});
