/*
 * Pins down the browser helpers: how usePromise treats late answers, failures and reruns, how
 * storage behaves when it works and when it throws, and which properties make an element
 * clickable. The promise tests control when or how a load settles and then read the hook's result
 * as value, status and rerun function. The storage test swaps the global stores for failing ones
 * halfway through and has to put them back at the end.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { getClickableProps } from './interaction';
import { getLocalStorageItem, getSessionStorageItem, setLocalStorageItem, setSessionStorageItem } from './storage';
import { usePromise } from './usePromise';

it('usePromise drops the answer of an earlier run', async () => {
  // Keeps the resolver of each load by id, so the test can settle the loads in an order of its
  // choice.
  const answers: Record<string, (value: string) => void> = {};
  const load = (id: string) => new Promise<string>((resolve) => (answers[id] = resolve));
  const { result, rerender } = renderHook(({ id }) => usePromise(() => load(id), [id]), { initialProps: { id: 'a' } });
  rerender({ id: 'b' });
  await act(async () => answers.b!('of b'));
  // The load for 'a' answers last, although 'b' has replaced it; its value must not overwrite 'of
  // b'.
  await act(async () => answers.a!('of a'));
  expect(result.current[0]).toBe('of b');
});

it('usePromise ends in the failure, and runs again on request', async () => {
  // Only the first call fails; each later one gives 'up', so the rerun shows that the old error is
  // cleared.
  const load = vi.fn<() => Promise<string>>().mockRejectedValueOnce('down').mockResolvedValue('up');
  const { result } = renderHook(() => usePromise(load));
  expect(result.current[1].isLoading).toBe(true);
  await waitFor(() => expect(result.current[1]).toMatchObject({ isLoading: false, error: 'down' }));
  await act(() => result.current[2]());
  expect(result.current.slice(0, 2)).toMatchObject(['up', { isLoading: false, error: undefined }]);
});

it('storage keeps texts, forgets null, and is silent when switched off', () => {
  setSessionStorageItem('n', 5);
  setLocalStorageItem('record', { a: 1 }, JSON.stringify);
  // The number 5 comes back as the text '5' because no reader was given, while JSON.parse restores
  // the record.
  expect([getSessionStorageItem('n'), getLocalStorageItem('record', JSON.parse)]).toEqual(['5', { a: 1 }]);
  setSessionStorageItem('n', null);
  expect(getSessionStorageItem('n')).toBeNull();

  // There is no getItem here, so calling it throws just as setItem does.
  const disabled = {
    setItem: () => {
      throw new Error('disabled');
    },
  };
  vi.stubGlobal('localStorage', disabled);
  vi.stubGlobal('sessionStorage', disabled);
  setLocalStorageItem('record', 'new');
  // The two getters differ on failure: undefined from local storage, null from session storage.
  expect([getLocalStorageItem('record'), getSessionStorageItem('n')]).toEqual([undefined, null]);
  vi.unstubAllGlobals();
});

it('an element without a handler is no tab stop', () => {
  expect(getClickableProps(undefined, 'row')).toEqual({ className: 'row' });
  // The pointer class comes first, so the caller's own class stands at the end after a blank.
  expect(getClickableProps(() => {}, 'row')).toMatchObject({ tabIndex: 0, className: expect.stringMatching(/ row$/) });
});
