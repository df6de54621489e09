import { expect, test } from 'vitest';
import { httpClient } from '../../webview/core/rest';
import { useBank } from '../useBank';

useBank('code', { profile: 1 });

const statusOf = (request: Promise<{ status: number }>) =>
  request.then(({ status }) => status, (error: { response: { status: number } }) => error.response.status);

test.each([
  ['2002', 1000, 200],
  ['2002', 1000.01, 400],
  ['2003', 10, 403],
])('the clerk pays a bill from %s: $%d is answered with %d', async (account, amount, status) => {
  const bill = { source: { id: `INTERNAL:${account}` }, destination: { id: 'EXTERNAL:7' }, providerOption: { id: 1 }, amount };
  expect(await statusOf(httpClient.post('/v3/mm/transfers', bill))).toBe(status);
});

test('what the clerk pays at once may not exceed the total limit either', async () => {
  const items = [31, 32, 33, 34, 31].map((payee) => ({ amount: 2001, source: { id: 'INTERNAL:2002' }, destination: { id: `EXTERNAL:${payee}` } }));
  const send = (lines: typeof items) => statusOf(httpClient.post('/v3/mm/worksheets?submit=true', { provider: { transferMethod: 'ACH' }, items: lines }));
  expect([await send(items), await send(items.slice(1))]).toEqual([400, 202]);
});
