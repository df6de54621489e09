// @vitest-environment node
import { expect, test } from 'vitest';
import { defineArea } from './area';
import { Router } from './router';

const router = new Router();
const answer = () => undefined;
router.add(defineArea({ routes: { 'GET /v4/users/:id': answer, 'GET /v3/mm/options/:source::id': answer, 'GET /v*/external': answer } }));
router.add(defineArea({ routes: { 'GET /v4/users/current': answer } }));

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
