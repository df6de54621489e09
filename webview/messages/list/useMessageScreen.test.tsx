/*
 * Checks what useMessageScreen does when everything is selected and the list changes before the
 * delete. The bank is a plain object whose stored messages a test replaces to stand for new mail
 * or a search result. The hook runs with the real router history and store, so the address can be
 * checked afterwards. Deleting all reads the list again first and goes on only if it matches the
 * page kept as seen.
 */
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { history } from '@/core/router';
import { useBank } from '../../../sandbox/useBank';
import type { ListedMessage, MessageChoice, MessagePage } from '../state/messagePages';
import type { MessageListTexts } from './messageTexts';
import { useMessageScreen } from './useMessageScreen';

useBank('customer');

const messageOf = (id: number): ListedMessage => ({ id, isRead: true, isNew: false });

/** A bank with messages in pages of two, the newest first, and the screen that shows them. */
async function openScreen(path: string, ...ids: number[]) {
  const bank = { stored: ids.map(messageOf) };
  // It serves as markRead as well, so a test that expects no call rules out both.
  const remove = vi.fn(async (_choice: MessageChoice) => {});
  const texts = { delete: {}, deleteAll: {}, read: {} } as MessageListTexts;
  // The criteria are ignored, and bank.stored is looked up at each call, so a new array shows with
  // the next read.
  const readPage = async (number: number): Promise<MessagePage<ListedMessage>> => ({
    page: { number, size: 2 },
    total: { hits: bank.stored.length, pages: Math.ceil(bank.stored.length / 2) },
    results: bank.stored.slice(number * 2, number * 2 + 2),
  });
  const kind = { isAlerts: false, baseRoute: '/messages', texts, readPage, markRead: remove, remove, updateCount: () => ({ type: 'COUNT' }) };
  // The open message is taken from the address, which therefore has to be set before the hook is
  // rendered.
  history.push(path);
  const { result } = renderHook(() => useMessageScreen(kind), {
    wrapper: ({ children }) => <Provider store={velto.store!}>{children}</Provider>,
  });
  // The first page must have arrived before a test goes on, so at least two ids have to be given.
  await vi.waitFor(() => expect(result.current.messages).toHaveLength(2));
  return { bank, remove, result };
}

test('whoever writes a message while all others are selected keeps the form, and the one that was left out', async () => {
  const { bank, remove, result } = await openScreen('/messages/new', 4, 3, 2, 1);
  // With selectAll, the messages listed are the ones left out: this chooses all but 3.
  act(() => result.current.setChoice({ selectAll: true, messages: [messageOf(3)] }));

  bank.stored = [5, 4, 3, 2, 1].map(messageOf);
  // Taking over the saved message reloads the list and stores the result as seen. Without that,
  // the customer's own message 5 would count as a change and stop the delete.
  await act(() => result.current.takeOver(messageOf(5)));
  expect(result.current.messages.map(({ id }) => id)).toEqual([5, 4]);

  // Message 3 is no longer on the first page, which is now 5 and 4, yet it has to stay left out.
  // The address ends in "new", which is no number, so the form isn't left.
  await act(() => result.current.act({ action: 'delete', choice: result.current.choice }));
  expect(remove.mock.calls[0]![0]).toMatchObject({ selectAll: true, messages: [messageOf(3)] });
  expect(history.location.pathname).toBe('/messages/new');
});

test('what comes after all were selected is not deleted with them, though it shows by then', async () => {
  const { bank, remove, result } = await openScreen('/messages', 2, 1);
  act(() => result.current.setChoice({ selectAll: true, messages: [], seen: result.current.pages.page }));
  bank.stored = [3, 2, 1].map(messageOf);
  // The page shown is now 3 and 2, while the choice still holds 2 and 1 as seen. The refresh
  // inside act finds the difference, and nothing is removed.
  await act(() => result.current.pages.refresh());
  await act(() => result.current.act({ action: 'delete', choice: result.current.choice }));
  expect(remove).not.toHaveBeenCalled();
});

// Pages hold two, so 4 and 3 show and 1 doesn't. Without a term, all includes 1 and its page is
// left. With a term, 1 may not have been found, so it stays open, while 4 is on the page and is
// left.
test.each([
  { term: undefined, open: 1, path: '/messages' },
  { term: 'fee', open: 1, path: '/messages/1' },
  { term: 'fee', open: 4, path: '/messages' },
])('with all that a search for $term finds deleted, message $open leads to $path', async ({ term, open, path }) => {
  const { bank, result } = await openScreen(`/messages/${open}`, 4, 3, 2, 1);
  if (term) bank.stored = [4, 3].map(messageOf);
  await act(async () => result.current.pages.search({ term }));
  // What was seen is taken after the search has answered, so it matches what act reads again.
  await act(() => result.current.act({ action: 'delete', choice: { selectAll: true, messages: [], seen: result.current.pages.page } }));
  expect(history.location.pathname).toBe(path);
});
