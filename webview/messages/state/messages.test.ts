/*
 * Checks the arithmetic of pages, the summaries and the alert names directly, and the requests
 * against the sandbox bank. The page tests build their lists with pageOf, which takes the number
 * of hits apart from the ids, so that a list can be shorter than its total.
 */
import { expect, test, vi } from 'vitest';
import { forgetPreferenceGroups } from '@/core/session';
import { useBank } from '../../../sandbox/useBank';
import { fetchAlerts, markAlertsRead } from './alertRequests';
import { alertTypeText } from './alertTypeText';
import { applyMessagesRead, mergeMessagePage, nextPages, removeDeletedMessages, type MessagePage } from './messagePages';
import { messageSummary } from './messageSummary';
import { fetchSecureMessages } from './secureMessageRequests';

const bank = useBank('customer');

/**
 * Even ids are read and odd ones are not, so a test picks the state by the id.
 */
const message = (id: number) => ({ id, isRead: id % 2 === 0, isNew: true });
const pageOf = (ids: number[], hits: number): MessagePage<ReturnType<typeof message>> => ({
  page: { number: 0, size: 10 },
  total: { hits, pages: Math.ceil(hits / 10) },
  results: ids.map(message),
});
const ids = (count: number) => [...Array(count).keys()];

// Pages count from 0 and hold 10. Eight shown of 23 end inside page 0, so its rest is fetched
// along with page 1. With 18 of 20, page 1 holds all that is left.
test.each([
  ['ends with a page', 10, 25, [1]],
  ['was made shorter by a delete', 8, 23, [0, 1]],
  ['lacks only what the page in which it ends has left', 18, 20, [1]],
  ['is empty and there are more', 0, 15, [0]],
])('"show more" after a list that %s', (_name, shown, hits, pages) => {
  expect(nextPages(pageOf(ids(shown), hits))).toEqual(pages);
});

test('what is fetched twice is shown once', () => {
  // Message 3 is in both pages, and the total comes from the page fetched last.
  const joined = mergeMessagePage(pageOf([1, 2, 3], 9), pageOf([3, 4], 8));
  expect([joined.results.map(({ id }) => id), joined.total.hits]).toEqual([[1, 2, 3, 4], 8]);
});

// Without select-all, messages 2 and 3 go and 25 - 2 = 23 hits remain. With it they are the
// exceptions, so 23 go and 2 remain.
test.each([
  [false, [1, 4], 23],
  [true, [2, 3], 2],
])('a delete with select-all %s leaves what was not chosen', (selectAll, left, hits) => {
  const page = removeDeletedMessages(pageOf([1, 2, 3, 4], 25), { selectAll, messages: [message(2), message(3)] });
  expect([page.results.map(({ id }) => id), page.total.hits]).toEqual([left, hits]);
});

test('what was left out keeps its marks when all others are read', () => {
  const { results } = applyMessagesRead(pageOf([1, 2, 3], 3), { selectAll: true, messages: [message(1), message(2)] });
  expect(results).toEqual([message(1), message(2), { id: 3, isRead: true, isNew: false }]);
});

// Fifty characters still fit. The second text has 51, and its cut ends in a space that is trimmed
// before the dots. The third is not cut, so it keeps the space that was added after its last
// paragraph.
test.each([
  ['x'.repeat(50), 'x'.repeat(50)],
  [`${'x'.repeat(49)} y`, `${'x'.repeat(49)}...`],
  ['<p>One</p><p>Two &amp; <b>three</b></p>', 'One Two & three '],
])('the summary of %s', (html, summary) => {
  expect(messageSummary(html)).toBe(summary);
});

test('an unread alert is new once; neither a search nor an older page changes what has been seen', async () => {
  forgetPreferenceGroups();
  const countNew = async (page?: number, criteria?: Record<string, string>) =>
    (await fetchAlerts(page, criteria)).results.filter(({ isNew }) => isNew).length;
  expect(await countNew(0, { term: 'above $100' })).toBe(1);
  expect(await countNew(1)).toBe(0);
  // The order of these reads matters: the 6 shows that the search and the older page before it did
  // not move the marker. This plain read of the first page does.
  expect(await countNew()).toBe(6);
  // The marker is stored behind the customer's back.
  await vi.waitFor(async () => expect(await countNew(0, { term: 'above $100' })).toBe(0));
  expect(await countNew()).toBe(0);
});

test('a conversation shows who began it, whether the bank wrote last, and files that did not pass the scan', async () => {
  const { results } = await fetchSecureMessages();
  expect(results.slice(0, 2).map(({ isRead, isNew, hasAttachmentError }) => [isRead, isNew, hasAttachmentError])).toEqual([
    [false, true, false],
    [true, false, true],
  ]);
  expect(results.some(({ from }) => from === 'Member Services')).toBe(true);
});

test('what is read already is not sent', async () => {
  await markAlertsRead({ selectAll: false, messages: [message(2)] });
  await markAlertsRead({ selectAll: false, messages: [message(2), message(3)] });
  // The first call finds nothing unread and sends no request; the second leaves out message 2.
  expect(bank.requests('PUT /v3/messages/status/SEEN').map(({ body }) => body)).toEqual([[3]]);
});

test('a kind of alert without a text shows its code in words', () => {
  expect(alertTypeText('SOLAR_FLARE')).toBe('Solar flare');
});
