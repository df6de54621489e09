import { renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { sendOrder, takeUnanswered, useOrder, type SendingConditions } from '.';

const place = 'your payments';
const lost = { isAxiosError: true, config: { method: 'post' } };
const refusal = { isAxiosError: true, config: { method: 'post' }, response: { status: 400 } };

beforeEach(() => givenState(() => ({ session: { profiles: [{ loginId: 'maya' }], selectedProfileIndex: 0 } })));

const read = <Draft,>(draft: Draft) => renderHook(({ now, reading }) => useOrder(now, reading), { initialProps: { now: draft, reading: 1 } });

test('a review holds what was read, and another reading is another order', () => {
  const { result, rerender } = read({ payee: 'Ann' });
  const first = result.current;
  rerender({ now: { payee: 'Dan' }, reading: 1 });
  expect(result.current).toBe(first);
  expect(first.draft).toEqual({ payee: 'Ann' });
  rerender({ now: { payee: 'Dan' }, reading: 2 });
  expect(result.current.draft).toEqual({ payee: 'Dan' });
});

test.each<[string, () => Promise<unknown>, Partial<SendingConditions>, string, string]>([
  ['taken', async () => 7, {}, 'done', 'stopped'],
  ['refused', () => Promise.reject(refusal), {}, 'refused', 'refused'],
  ['not answered', () => Promise.reject(lost), {}, 'unknown', 'stopped'],
  ['without agreement', async () => 7, { agree: async () => false }, 'stopped', 'stopped'],
  ['with an agreement that failed', async () => 7, { agree: () => Promise.reject(lost) }, 'refused', 'refused'],
  ['given up at its code', async () => 7, { guard: async () => undefined }, 'stopped', 'stopped'],
])('an order that is %s', async (_title, request, conditions, first, second) => {
  const order = read({ amount: 5 }).result.current;
  expect(await sendOrder(order, request, { place, ...conditions })).toMatchObject({ end: first });
  expect(await sendOrder(order, request, { place, ...conditions })).toMatchObject({ end: second });
  expect(takeUnanswered()).toBeUndefined();
});

test('an order that was agreed to in another profile stays here', async () => {
  let activeProfileId = 0;
  givenState(() => ({ user: { activeProfileId } }));
  const request = vi.fn(async () => 7);
  const agree = async () => Boolean((activeProfileId = 1));
  expect(await sendOrder(read({ amount: 5 }).result.current, request, { place, agree })).toEqual({ end: 'stopped' });
  expect(request).not.toHaveBeenCalled();
});

test('one at a time on the whole page, and a reload meanwhile is told', async () => {
  let arrive!: () => void;
  const request = vi.fn(() => new Promise<void>((resolve) => (arrive = resolve))).mockRejectedValueOnce(refusal);
  const order = read({ amount: 5 }).result.current;
  const guard: SendingConditions['guard'] = async (send) => send().catch(() => send({ headers: { 'velto-otp-token': 'x' } }));
  const sending = sendOrder(order, request, { place, guard });
  await vi.waitFor(() => expect(request).toHaveBeenCalledTimes(2));
  expect(await sendOrder(read({ amount: 6 }).result.current, request, { place })).toEqual({ end: 'stopped' });
  expect(takeUnanswered()).toBe(place);
  arrive();
  expect(await sending).toMatchObject({ end: 'done' });
  expect(request).toHaveBeenLastCalledWith({ amount: 5 }, { headers: { 'velto-otp-token': 'x' } });
});
