/*
 * Tests `useAsync` with promises that are settled by hand, and `useUniqueId` for distinct ids.
 * `loadByHand` collects the resolvers of each load in the order the loads start, so a test can
 * answer them late, out of order or with a failure. It also records what reaches `onLoad` and
 * `onError`.
 */
import { act, renderHook } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { useAsync } from './useAsync';
import { useUniqueId } from './useUniqueId';

interface Answer {
  resolve(value: string): void;
  reject(error: unknown): void;
}

/** Starts a hook whose loads are answered by hand, in any order. */
function loadByHand(onError = vi.fn()) {
  // The index is the number of the run: `answers[0]` belongs to the load at mounting.
  const answers: Answer[] = [];
  const loader = () => new Promise<string>((resolve, reject) => answers.push({ resolve, reject }));
  const loaded: string[] = [];
  const note = (value: string) => void loaded.push(value);
  // The id is the only watcher, so a rerender with another id starts a new load.
  const hook = renderHook(({ id }) => useAsync(loader, { watchers: [id], onError }, note), { initialProps: { id: 'A' } });
  return { ...hook, answers, onError, loaded };
}

describe('useAsync', () => {
  it('shows the answer of the run started last, and the previous value until then', async () => {
    const { result, rerender, answers, loaded } = loadByHand();
    await act(async () => answers[0]?.resolve('first'));
    rerender({ id: 'B' });
    rerender({ id: 'C' });
    expect(result.current[0]).toBe('first');
    expect(result.current[1]).toMatchObject({ isLoading: true, loading: true });
    // Run C is answered before B, the older one. B's late answer must neither replace the value
    // nor reach `onLoad`.
    await act(async () => answers[2]?.resolve('C'));
    await act(async () => answers[1]?.resolve('B'));
    expect(result.current[0]).toBe('C');
    expect(result.current[1].isLoading).toBe(false);
    expect(loaded).toEqual(['first', 'C']);
  });

  it('keeps the value after a failed reload and reports the error', async () => {
    const { result, answers, onError } = loadByHand();
    await act(async () => answers[0]?.resolve('first'));
    // `void` drops the promise of the reload, so `act` stays synchronous and the run is still open
    // when the next line rejects it.
    act(() => void result.current[2]());
    await act(async () => answers[1]?.reject('offline'));
    expect(result.current).toMatchObject(['first', { error: 'offline', isLoading: false }, expect.any(Function)]);
    expect(onError).toHaveBeenCalledExactlyOnceWith('offline');
  });

  it('says nothing more once the screen is gone', async () => {
    const { result, unmount, answers, onError } = loadByHand();
    unmount();
    void result.current[2]();
    // Rejects every load recorded so far, including the one that mounting started.
    await act(async () => answers.forEach(({ reject }) => reject('late')));
    expect(onError).not.toHaveBeenCalled();
  });
});

// Both hooks get the same prefix, so only the counter can tell them apart. The pattern leaves the
// number open because the counter is shared by the whole module.
it('gives every component an id of its own unless it brings one', () => {
  const ids = ['link', 'link'].map((prefix) => renderHook(() => useUniqueId(prefix)).result.current);
  expect(new Set(ids).size).toBe(2);
  expect(ids[0]).toMatch(/^link\d+$/);
  expect(renderHook(() => useUniqueId('link', 'mine')).result.current).toBe('mine');
});
