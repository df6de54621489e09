/*
 * Tests how disclosures are fetched and kept, through the HTTP client with its adapter replaced.
 * The adapter notes each request in `sent` and replies with what `answer` returns, so a test sets
 * `answer` before it fetches.
 */
import { beforeEach, expect, it } from 'vitest';
import { httpClient } from '@/core/rest';
import { fetchControlledDisclosure, fetchDisclosure, forgetDisclosures } from './fetchDisclosure';

let sent: string[];
let answer: () => unknown;

beforeEach(() => {
  // The records are kept at module level; without this a case could be served from an earlier one
  // and send too few requests.
  forgetDisclosures();
  sent = [];
  httpClient.defaults.adapter = async (config) => {
    sent.push(`${config.method} ${config.url}`);
    return { data: await answer(), status: 200, statusText: '', headers: {}, config };
  };
});

const links = { disclosureAcceptance: { href: '/accept' } };

// The last two columns tell whether the second fetch still offers `accept`, and how many requests
// two fetches make. Required terms of MM_TRANSFER are kept after one; those of MM_BILLPAY are due
// and asked for again, which makes two.
it.each([
  ['a visible text', 'V', 'MM_TRANSFER', fetchDisclosure, false, 1],
  ['terms to accept', 'R', 'MM_TRANSFER', fetchDisclosure, true, 1],
  ['terms whose acceptance the server decides anew', 'R', 'MM_BILLPAY', fetchDisclosure, true, 2],
  ['a dismissible text', 'B', 'MM_BILLPAY', fetchDisclosure, false, 1],
  ['a dismissible text in a controlled block', 'B', 'MM_TRANSFER', fetchControlledDisclosure, true, 2],
])('%s: accepted and fetched as often as due', async (_name, usageType, service, fetch, isDue, requests) => {
  answer = () => ({ content: 'Terms', format: 'TEXT', usageType, links });
  await fetch(service);
  expect(Boolean((await fetch(service)).accept)).toBe(isDue);
  expect(sent).toEqual(Array(requests).fill(`get /v4/content/legal/disclosures/${service}`));
});

it('follows the acceptance link, and keeps nothing of a failed request', async () => {
  answer = () => Promise.reject(new Error('offline'));
  await expect(fetchDisclosure('MM_TRANSFER')).rejects.toThrow('offline');
  answer = () => ({ content: 'Terms', usageType: 'R', links });
  await (await fetchDisclosure('MM_TRANSFER')).accept?.();
  expect(sent.at(-1)).toBe('get /accept');
});

it('shows another profile nothing that was asked for the one before', async () => {
  let arrive = (_answer: unknown) => {};
  answer = () => new Promise((resolve) => (arrive = resolve));
  const late = fetchDisclosure('MM_TRANSFER');
  await Promise.resolve();
  // By now `arrive` holds the resolver of the pending answer. Called earlier it would do nothing,
  // and `late` would never settle.
  await expect.poll(() => sent.length).toBe(1);
  forgetDisclosures();
  arrive({ content: 'Old profile' });
  await late;
  answer = () => ({ content: 'New profile' });
  // The late answer went into the map that its fetch took at the start, not the new one, so this
  // call finds nothing and asks again.
  expect((await fetchDisclosure('MM_TRANSFER')).content).toBe('New profile');
});
