/*
 * Checks how useMessagePages copes with changes made while a read is under way, and with a list
 * that has been emptied. Each read waits in a queue until the test calls answer, so a test can
 * place a change between question and answer.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
import { applyMessagesRead, removeDeletedMessages, type ListedMessage, type MessagePage } from '../state/messagePages';
import { useMessagePages } from './useMessagePages';

/** A bank with 25 messages in pages of 10, whose answers come when the test says so. */
function openList() {
  let stored: ListedMessage[] = Array.from({ length: 25 }, (_, id) => ({ id, isRead: false, isNew: false }));
  const waiting: (() => void)[] = [];
  // The page is cut when it is asked for, not when it is answered: a later forget doesn't alter an
  // answer already on its way.
  const readPage = (number: number) => {
    const page: MessagePage<ListedMessage> = {
      page: { number, size: 10 },
      total: { hits: stored.length, pages: Math.ceil(stored.length / 10) },
      results: stored.slice(number * 10, number * 10 + 10),
    };
    return new Promise<typeof page>((resolve) => waiting.push(() => resolve(page)));
  };
  const { result } = renderHook(() => useMessagePages(readPage));
  return {
    pages: result,
    ids: () => result.current.page?.results.map(({ id }) => id),
    // The queue is emptied before anything is sent, so reads that these answers set off wait for
    // the next call.
    answer: () => act(async () => waiting.splice(0).forEach((send) => send())),
    forget: (ids: number[]) => (stored = stored.filter(({ id }) => !ids.includes(id))),
  };
}

/**
 * Ids from 0 up to but not including count: upTo(12, [1, 2]) is 0 and 3 to 11, ten in all.
 */
const upTo = (count: number, without: number[] = []) => [...Array(count).keys()].filter((id) => !without.includes(id));
const only = (id: number) => ({ selectAll: false, messages: [{ id, isRead: false, isNew: false }] });

test('a message read while more are on their way stays read', async () => {
  const { pages, ids, answer } = openList();
  await answer();
  act(() => void pages.current.showMore());
  // Nothing is taken away, so the running read goes on and has the fix applied to its pages.
  act(() => pages.current.change((page) => applyMessagesRead(page, only(3))));
  await answer();
  expect(ids()).toEqual(upTo(20));
  expect(pages.current.page?.results.filter(({ isRead }) => isRead).map(({ id }) => id)).toEqual([3]);
});

test('a message deleted while more are on their way does not come back', async () => {
  const { pages, ids, answer, forget } = openList();
  await answer();
  act(() => pages.current.change((page) => removeDeletedMessages(page, only(1)), true));
  forget([1]);
  act(() => void pages.current.showMore());
  // The bank has to forget first, as the change below asks for the first page again at once.
  forget([2]);
  act(() => pages.current.change((page) => removeDeletedMessages(page, only(2)), true));
  await answer();
  // The answer to showMore is dropped for that of the reload, which holds the first ten of the 23
  // left.
  expect(ids()).toEqual(upTo(12, [1, 2]));
  act(() => void pages.current.showMore());
  await answer();
  expect(ids()).toEqual(upTo(22, [1, 2]));
});

test('with everything shown deleted, the next messages come by themselves', async () => {
  const { pages, ids, answer, forget } = openList();
  await answer();
  const shown = { selectAll: false, messages: pages.current.page!.results };
  forget(upTo(10));
  // No read is running here, so it is the emptied page that sets off the reload: 15 messages are
  // left, and the first ten are 10 to 19.
  act(() => pages.current.change((page) => removeDeletedMessages(page, shown), true));
  await answer();
  expect(ids()).toEqual(upTo(20).slice(10));
});
