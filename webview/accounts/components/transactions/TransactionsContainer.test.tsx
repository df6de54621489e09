/*
 * Tests the loading of transactions through the whole container, above all when answers come late,
 * fail or arrive in the wrong order. The HTTP adapter is replaced by one that records each request
 * in questions and leaves it open until the test answers or refuses it. The index in questions is
 * therefore the order of sending, and the order of the calls to answer is the order of arrival.
 * Money movements are simulated with tellMoneyChange, which makes the container read its first
 * page again.
 */
import '../../transactionTexts.testSupport';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { givenState } from '@/core/givenState.testSupport';
import { velto } from '@/core/global';
import { tellMoneyChange } from '@/core/orders';
import { httpClient } from '@/core/rest';
import { SavedSearchContext } from '../search/SavedSearchContext';
import { TransactionsContainer } from './TransactionsContainer';

/**
 * One request as it was sent, with the two ways to end it. Leaving out next gives an answer
 * without a link to a further page, which ends the list.
 */
interface Question {
  url: string;
  params: Record<string, unknown>;
  answer(names: string[], next?: string): Promise<void>;
  refuse(): Promise<void>;
}

/** Every request waits for its answer, so that a test decides their order. */
let questions: Question[];
/**
 * Collects what the notification service was asked to show as errors.
 */
let errors: unknown[];

// Both arrays are replaced before each test, so indexes start again at 0 and no open request
// carries over.
beforeEach(() => {
  questions = [];
  errors = [];
  givenState(() => ({ systemSettings: {}, user: { activeProfileId: 0 } }));
  velto.NotificationService!.error = (config) => void errors.push(config);
  httpClient.defaults.adapter = (config) =>
    new Promise((resolve, reject) => {
      // Settling inside an awaited act lets React apply the resulting updates before the test goes
      // on to its expectations.
      const finish = async (end: () => void) => act(async () => end());
      questions.push({
        url: config.url!,
        params: { ...config.params },
        answer: (names, next) => {
          const results = names.map((name) => ({
            id: name,
            name,
            date: '2024-01-01',
            status: 'POSTED',
            type: 'DEBIT',
            amount: 1,
          }));
          const links = next ? [{ rel: 'next', href: next }] : [];
          const data = { results, links };
          return finish(() => resolve({ data, status: 200, statusText: '', headers: {}, config }));
        },
        refuse: () => finish(() => reject(new Error('Asleep'))),
      });
    });
});

const account = { id: 7, name: 'Checking' };
/**
 * Waits in act so that the first request has been recorded as questions[0] when the test
 * continues.
 */
const show = () =>
  act(async () => {
    render(
      <Provider store={createStore(() => ({ accounts: { details: account } }))}>
        <SavedSearchContext value={{ savedSearch: undefined, setSavedSearch: () => {} }}>
          <TransactionsContainer account={account} />
        </SavedSearchContext>
      </Provider>,
    );
  });
/**
 * Reads the rows from the document in the order shown, so a comparison checks order and duplicates
 * as well.
 */
const names = () => [...document.querySelectorAll('.transaction-item .name')].map((name) => name.textContent);
const searchFor = (term: string) => userEvent.type(screen.getByRole('combobox'), `${term}{Enter}`);

// The answer to "slow" comes after that to "fast" and must be ignored. The list of terms also
// proves that each search sent exactly one request, after the first one without a term.
test('the last search wins, whatever order the answers take, and each sends one request', async () => {
  await show();
  await questions[0]!.answer(['All']);
  await searchFor('slow');
  await searchFor('fast');
  expect(questions.map(({ params }) => params.term)).toEqual([undefined, 'slow', 'fast']);
  await questions[2]!.answer(['Fast']);
  await questions[1]!.answer(['Slow']);
  expect(names()).toEqual(['Fast']);
});

// Two rows are loaded when more is asked for, so the focus goes to the second. The failure is
// reported once and keeps the link, which is why /page-2 is asked for twice. The repeated "Two" in
// the answer must not give a second row.
test('a further page that fails leaves the rows, and can be asked for again', async () => {
  await show();
  await questions[0]!.answer(['One', 'Two'], '/page-2');
  const showMore = () => userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  await showMore();
  expect(document.activeElement?.textContent).toContain('Two');
  await questions[1]!.refuse();
  expect(names()).toEqual(['One', 'Two']);
  expect(errors).toHaveLength(1);
  await showMore();
  // A transaction that came in meanwhile has moved the second one to the next page.
  await questions[2]!.answer(['Two', 'Three']);
  expect(questions.map(({ url }) => url).slice(1)).toEqual(['/page-2', '/page-2']);
  expect(names()).toEqual(['One', 'Two', 'Three']);
  expect(screen.getByText('You’ve reached the end.')).toBeTruthy();
});

// Scrolling does nothing until the button has been used once. After that, two scroll events in a
// row send only one request for /page-3. A failure ends the loading by scroll and brings the
// button back, so a broken connection isn't asked again on each scroll.
test('pages load by themselves near the end, after the first one was asked for, and one at a time', async () => {
  await show();
  await questions[0]!.answer(['One'], '/page-2');
  const scroll = () => act(async () => void window.dispatchEvent(new Event('scroll')));
  await scroll();
  expect(questions).toHaveLength(1);
  await userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  await questions[1]!.answer(['Two'], '/page-3');
  await scroll();
  await scroll();
  expect(questions.map(({ url }) => url).slice(2)).toEqual(['/page-3']);
  await questions[2]!.refuse();
  await scroll();
  expect(questions).toHaveLength(3);
  expect(screen.getByRole('button', { name: 'Show more' })).toBeTruthy();
});

// Rows of the earlier search would be wrong under the new term, so they go. Trying again must
// repeat the term "tea", not the unfiltered list.
test('a search that fails shows no list, and a way to try again', async () => {
  await show();
  await questions[0]!.answer(['All']);
  await searchFor('tea');
  await questions[1]!.refuse();
  expect(names()).toEqual([]);
  await userEvent.click(screen.getByRole('button', { name: 'common.loading-failed.btn.retry' }));
  await questions[2]!.answer(['Tea']);
  expect(questions[2]!.params.term).toBe('tea');
  expect(names()).toEqual(['Tea']);
});

// Page 2 is questions[1], sent before the search, and is answered last. Its row must not be added
// below the results for "tea", which have no further page and thus no button.
test('a new search drops the page that an earlier one is still waiting for', async () => {
  await show();
  await questions[0]!.answer(['One'], '/page-2');
  await userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  await searchFor('tea');
  await questions[2]!.answer(['Tea']);
  await questions[1]!.answer(['Two']);
  expect(names()).toEqual(['Tea']);
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: 'Show more' })).toBeNull());
});

const moveMoney = () => act(async () => tellMoneyChange());

// Each payment starts its own reading. The later one already holds both payments, so the earlier
// answer that arrives after it must not take "Second" away.
test('of two payments in a row, the later one stays in the list, however slow the first reading is', async () => {
  await show();
  await questions[0]!.answer(['Old']);
  await moveMoney();
  await moveMoney();
  await questions[2]!.answer(['Second', 'First', 'Old']);
  await questions[1]!.answer(['First', 'Old']);
  expect(names()).toEqual(['Second', 'First', 'Old']);
});

// The new first page ends with "1", which was already loaded, so the old "2" can follow it. The
// page still under way then brings "2" again, which is dropped, and "3", which is added.
test('after a payment, what was loaded further down stays, and more follows it', async () => {
  await show();
  await questions[0]!.answer(['1', '2'], '/page-2');
  const showMore = () => userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  await showMore();
  await moveMoney();
  await questions[2]!.answer(['New', '1'], '/page-2');
  await questions[1]!.answer(['2', '3'], '/page-3');
  expect(names()).toEqual(['New', '1', '2', '3']);
  await act(async () => void window.dispatchEvent(new Event('scroll')));
  // The next page is the one after the furthest loaded, not the /page-2 that the new reading
  // named.
  expect(questions[3]!.url).toBe('/page-3');
});

// The new first page, D and C, shares no row with the old one, so others may lie between them.
// Keeping 1 to 4 would hide that gap; the list is cut back to D and C and goes on from /page-2. In
// the second case the old page 2 arrives after the new reading and must be dropped too.
test.each(['before', 'while'])('so many new transactions that a page of them is missing %s more is loaded: the list goes on without a gap', async (when) => {
  await show();
  await questions[0]!.answer(['1', '2'], '/page-2');
  await userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  if (when === 'before') await questions[1]!.answer(['3', '4'], '/page-3');
  await moveMoney();
  await questions[2]!.answer(['D', 'C'], '/page-2');
  if (when === 'while') await questions[1]!.answer(['3', '4'], '/page-3');
  expect(names()).toEqual(['D', 'C']);
  // Where page 2 had arrived, loading by scroll is already on; where its answer was dropped, the
  // button has to be pressed again.
  if (when === 'before') await act(async () => void window.dispatchEvent(new Event('scroll')));
  else await userEvent.click(screen.getByRole('button', { name: 'Show more' }));
  await questions[3]!.answer(['B', 'A'], '/page-3');
  expect([questions[3]!.url, names()]).toEqual(['/page-2', ['D', 'C', 'B', 'A']]);
});
