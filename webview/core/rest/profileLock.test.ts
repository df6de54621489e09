/*
 * Checks how writes and profile switches wait for each other, with fake timers and a bank that
 * answers on demand. The write helper sends through writeForProfile and leaves its promise open
 * until the test calls the matching entry of answers. The switchTo helper plays the whole switch:
 * it announces it in the store, takes the profile alone, changes it and releases the lock. The
 * order in reached is what the tests compare.
 */
import { createStore } from 'redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { dispatch, velto, type AppStore } from '@/core/global';
import { takeProfileAlone, writeForProfile } from './profileLock';

/** The bank, which answers when the test says so, and what reached it for which profile. */
let reached: string[];
let answers: (() => void)[];
const write = (name: string) =>
  writeForProfile(() => {
    // Noted at the moment of sending, so a write that is held back or refused leaves no trace.
    reached.push(name);
    return new Promise<string>((resolve) => answers.push(() => resolve(name)));
  });

async function switchTo(activeProfileId: number) {
  dispatch({ type: 'user', isSwitching: true });
  try {
    const release = await takeProfileAlone();
    reached.push(`switch to ${activeProfileId}`);
    dispatch({ type: 'user', activeProfileId, isSwitching: false });
    release();
  } catch (failure) {
    // A failed switch must be called off in the store too, or later writes would wait for its end.
    dispatch({ type: 'user', isSwitching: false });
    throw failure;
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  reached = [];
  answers = [];
  // The reducer lays each field of an action except its type over the user, so a dispatch can set
  // isSwitching and activeProfileId together.
  velto.store = createStore((state: any = { user: { activeProfileId: 0 } }, { type: _type, ...change }: any) => ({
    user: { ...state.user, ...change },
  })) as unknown as AppStore;
});

afterEach(async () => {
  answers.forEach((answer) => answer());
  // The lock and the count of writes live in the module and outlast a test. Thirty seconds are
  // more than the limit of twenty for a write, so both are settled before the next one.
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  delete velto.store;
});

it('a switch waits for the write under way, and for the next one of the same work', async () => {
  const work = write('delete').then(() => write('create'));
  // Lets the first write get as far as sending, so that it is counted before the switch begins.
  await vi.advanceTimersByTimeAsync(0);
  const switched = switchTo(1);
  await vi.advanceTimersByTimeAsync(1000);
  answers[0]!();
  await vi.advanceTimersByTimeAsync(1000);
  expect(reached).toEqual(['delete', 'create']);
  answers[1]!();
  await vi.advanceTimersByTimeAsync(1000);
  await Promise.all([work, switched]);
  expect(reached).toEqual(['delete', 'create', 'switch to 1']);
});

it.each([
  [1, ['rejected', []]],
  // The bank refused the switch.
  [0, ['fulfilled', ['letter']]],
])('a write that begins during a switch which ends with profile %i: %j', async (activeProfileId, expected) => {
  dispatch({ type: 'user', isSwitching: true });
  const letter = Promise.allSettled([write('letter')]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(reached).toEqual([]);
  dispatch({ type: 'user', activeProfileId, isSwitching: false });
  await vi.advanceTimersByTimeAsync(0);
  // The rejected write was never sent and so has left no answer to give.
  answers[0]?.();
  const [{ status }] = await letter;
  expect([status, reached]).toEqual(expected);
});

it('a silent bank holds up the switch for five seconds, and after twenty no more; what follows its answer is not sent', async () => {
  const work = write('letter').then(() => write('next letter'));
  const failed = expect(work).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(0);
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const refused = expect(switchTo(1)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(5100);
  await refused;
  // That makes 20.1 seconds since the letter was sent, just past the limit for a write, so the
  // second switch goes through.
  await vi.advanceTimersByTimeAsync(15_000);
  await switchTo(1);
  answers[0]!();
  await failed;
  expect(reached).toEqual(['letter', 'switch to 1']);
});
