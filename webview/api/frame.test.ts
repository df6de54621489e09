/*
 * Checks how `serviceClass` turns a method call into one request for the adapter, and how `model`
 * copies fields. A mocked function stands in for the adapter's `request` and records what it is
 * handed. The request tests share that mock and one `api` instance, so each resets the mock before
 * its call.
 */
import { expect, expectTypeOf, it, vi } from 'vitest';
import type { ApiResponse } from '@/core/rest';
import { Account } from './accounts';
import { answer, body, del, get, post, put, query, serviceClass } from './frame';
import { Transaction } from './transactions';

/**
 * `range` has a literal colon between two placeholders, and `save` takes its arguments as path
 * value, body, query, options.
 */
class TestApi extends serviceClass({
  list: get('/v4/things', query(), answer<string[]>()),
  all: get('/v4/things'),
  read: get('/v4/things/{thingId}'),
  range: get('/v3/things/{from}:{to}/details', query()),
  anyVersion: get('/v*/things'),
  save: put('/v4/things/{thingId}', body(), query()),
  start: post('/v4/things/{thingId}/start'),
  remove: del('/v4/things/{thingId}', query()),
}) {}

const request = vi.fn();
const api = new TestApi({ request });

it.each<[string, () => unknown, object]>([
  ['nothing given', () => api.list(), { method: 'GET', url: '/v4/things' }],
  ['a query', () => api.list({ page: 2 }), { method: 'GET', url: '/v4/things', queryParams: { page: 2 } }],
  [
    'options after a left-out query',
    () => api.list(undefined, { spinner: false }),
    { method: 'GET', url: '/v4/things', options: { spinner: false } },
  ],
  [
    'options alone',
    () => api.all({ params: { page: 2 } }),
    { method: 'GET', url: '/v4/things', options: { params: { page: 2 } } },
  ],
  ['a colon in a value', () => api.read('INTERNAL:7'), { method: 'GET', url: '/v4/things/INTERNAL%3A7' }],
  ['space, slash and accent', () => api.read('a b/é'), { method: 'GET', url: '/v4/things/a%20b%2F%C3%A9' }],
  ['the colon of the path', () => api.range('EXTERNAL', 12), { method: 'GET', url: '/v3/things/EXTERNAL:12/details' }],
  ['an asterisk in the path', () => api.anyVersion(), { method: 'GET', url: '/v*/things' }],
  [
    'path value, body, query and options',
    () => api.save(77, { name: 'x' }, { dry: true }, { spinner: false }),
    {
      method: 'PUT',
      url: '/v4/things/77',
      data: { name: 'x' },
      queryParams: { dry: true },
      options: { spinner: false },
    },
  ],
  ['a POST without a body', () => api.start(5), { method: 'POST', url: '/v4/things/5/start' }],
  [
    'a DELETE with a query',
    () => api.remove(5, { force: true }),
    { method: 'DELETE', url: '/v4/things/5', queryParams: { force: true } },
  ],
])('hands over a request with %s', (_, call, expected) => {
  // Compared by identity below: the method must return the adapter's own promise, not a new one,
  // as an `async` method would.
  const pending = Promise.resolve();
  request.mockReset().mockReturnValue(pending);
  expect(call()).toBe(pending);
  // `toStrictEqual` tells an absent key from one set to undefined, so a left-out query must not
  // appear as `queryParams: undefined`. The outer list also proves a single call.
  expect(request.mock.calls).toStrictEqual([[expected]]);
});

it('answers with the type of its row, and with nothing known where the row names none', () => {
  // `expectTypeOf` does nothing at run time; only the type checker can make these fail.
  type Answer<Name extends keyof TestApi> = TestApi[Name] extends (...values: any[]) => infer Result ? Result : never;
  expectTypeOf<Answer<'list'>>().toEqualTypeOf<Promise<ApiResponse<string[]>>>();
  expectTypeOf<Answer<'all'>>().toEqualTypeOf<Promise<ApiResponse<unknown>>>();
  expectTypeOf<Answer<'save'>>().toEqualTypeOf<Promise<ApiResponse<unknown>>>();
});

// The last value splits at its backslashes into `a`, `..` and `b`, and the middle step is refused.
// The error arrives as a rejection, not a synchronous throw.
it.each(['.', '..', '../transfers', 'a\\..\\b'])('sends nothing for the path value "%s"', async (value) => {
  request.mockReset();
  await expect(api.read(value)).rejects.toThrow('names nothing');
  expect(request).not.toHaveBeenCalled();
});

it('copies the declared fields of a model and no others', () => {
  // The `amount` of 0 is kept since only undefined counts as missing; `memo` is dropped for being
  // undefined, `categoryId` for not being declared.
  const form = { name: 'Rent', amount: 0, memo: undefined, status: 'ON_HOLD', categoryId: 4 };
  expect({ ...new Transaction(form) }).toStrictEqual({ amount: 0, name: 'Rent', status: 'ON_HOLD' });

  const record = { id: 7, overdraft: false, favourite: true };
  expect({ ...new Account(record) }).toStrictEqual({ id: 7, overdraft: false });
});
