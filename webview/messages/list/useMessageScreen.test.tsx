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

test('whoever writes a message while all others are selected keeps the form, and the one that was left out', async () => {
  // The newest comes first, in pages of two.
  let stored = [4, 3, 2, 1].map(messageOf);
  const remove = vi.fn(async (_choice: MessageChoice) => {});
  const texts = { delete: {}, deleteAll: {}, read: {} } as MessageListTexts;
  const readPage = async (number: number): Promise<MessagePage<ListedMessage>> => ({
    page: { number, size: 2 },
    total: { hits: stored.length, pages: Math.ceil(stored.length / 2) },
    results: stored.slice(number * 2, number * 2 + 2),
  });
  const kind = { isAlerts: false, baseRoute: '/messages', texts, readPage, markRead: remove, remove, updateCount: () => ({ type: 'COUNT' }) };
  history.push('/messages/new');
  const { result } = renderHook(() => useMessageScreen(kind), {
    wrapper: ({ children }) => <Provider store={velto.store!}>{children}</Provider>,
  });
  await vi.waitFor(() => expect(result.current.messages).toHaveLength(2));
  act(() => result.current.setChoice({ selectAll: true, messages: [messageOf(3)] }));

  stored = [5, 4, 3, 2, 1].map(messageOf);
  await act(() => result.current.takeOver(messageOf(5)));
  expect(result.current.messages.map(({ id }) => id)).toEqual([5, 4]);

  await act(() => result.current.act({ action: 'delete', choice: result.current.choice }));
  expect(remove.mock.calls[0]![0]).toEqual({ selectAll: true, messages: [messageOf(3)] });
  expect(history.location.pathname).toBe('/messages/new');
});
