// @vitest-environment node
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Bank } from './bank';
import { startSandbox, visitBank } from './testClient';

let bank: Bank;
beforeAll(async () => {
  bank = await startSandbox();
});
afterAll(() => bank.close());

test('a guarded path wants a code until a token comes, which is good for one request', async () => {
  const maya = await visitBank(bank.url, 'customer');
  const guard = () => maya.control('guard', { method: 'GET', path: '/v3/auth/session' });
  // Sets the guard on this one method and path; until a token is shown, the request gets 412.
  await guard();
  expect((await maya.get('/v3/auth/session')).status).toBe(412);

  const otp = '/v4/auth/otp/feature';
  const context = { 'velto-otp-feature-context': 'TRANSFER' };
  const start = (await maya.get(otp, context)).body;
  const [email] = start.challenge.items;
  // The first answer goes back with its items replaced by the chosen email address, which asks for
  // the code to be sent.
  const chosen = { ...start, challenge: { items: [{ id: email.id, type: 'EMAIL', response: email.value }] } };
  const sent = (await maya.post(otp, chosen, context)).body;
  // The same choice can't be made twice: its repetition is refused.
  expect((await maya.post(otp, chosen, context)).status).toBe(400);
  const answer = { ...sent, challenge: { items: [{ type: 'TOKEN', response: '123456' }] } };
  const token = (await maya.post(otp, answer, context)).body.challenge.items[0].value;

  const withToken = { 'velto-otp-feature-token': token };
  expect((await maya.get('/v3/auth/session', withToken)).status).toBe(200);
  // The token has lifted the guard, so the path answers without it too.
  expect((await maya.get('/v3/auth/session')).status).toBe(200);
  // Only a fresh guard shows that the token is spent: the same header that gave 200 now gives 412.
  await guard();
  expect((await maya.get('/v3/auth/session', withToken)).status).toBe(412);
});
