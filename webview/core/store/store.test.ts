/*
 * Tests a registry of its own first, then the page's single store together with what is added to
 * it. From the second test on, all dispatch to that same imported store, so reducers, workers and
 * state that one test leaves behind are still there for the next. Assertions therefore rest on
 * what a test itself dispatches.
 */
import { takeEvery } from 'redux-saga/effects';
import { describe, expect, it, vi } from 'vitest';
import { velto } from '@/core/global';
import { ReducerRegistry, registerReducers, runWorkers, store } from '.';

const slice = (name: string) => store.getState()[name];
/**
 * `data` is spread last, so a test can replace the empty lists.
 */
const sessionAnswer = (data: object) => ({
  type: 'SESSION_BOOTSTRAPPED',
  response: { data: { profiles: [], validProfileTypes: [], ...data } },
  systemSettings: {},
});

describe('the reducer registry', () => {
  it('tells its one listener about every change', () => {
    const registry = new ReducerRegistry();
    const listener = vi.fn();
    const [a, b] = [() => 'a', () => 'b'];
    // Registered before there is a listener, so this change is not among the counted calls.
    registry.register('a', a);
    registry.setChangeListener(listener);
    // One call replaces `a` and adds `b`, and the listener hears of it once, with the merged map.
    registry.registerAll({ a: b, b });
    expect(listener).toHaveBeenCalledExactlyOnceWith({ a: b, b });
    expect(() => registry.setChangeListener(vi.fn())).toThrow(
      '[ReducerRegistry]: "setChangeListener" can only be called once.',
    );
    // The refused second listener has not displaced the first, which hears this change too.
    registry.register('a', a);
    expect(listener).toHaveBeenCalledTimes(2);
  });

  it('keeps the state of a slice whose reducer is replaced', () => {
    const calendarDates = [{ date: '2024-12-25', type: 'CLOSURE' }];
    store.dispatch({ type: 'NATIVE_STARTUP_DATA', startupData: { calendarDates } });
    // The replacement's own default is an empty list, so finding the dates afterwards proves that
    // the old state was handed over. `added` gets its 1 from the action that Redux dispatches when
    // reducers are replaced. The replacement stays, so `calendarDates` ignores startup data from
    // here on.
    registerReducers({ calendarDates: (state = []) => state, added: (state = 1) => state });
    expect(slice('calendarDates')).toEqual(calendarDates);
    expect(slice('added')).toBe(1);
    expect(velto.store).toBe(store);
  });
});

describe('what others add to the store', () => {
  it('keeps a slice at its last state when its reducer fails, and tells once', () => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    registerReducers({
      broken: (state = 'first', { type }) => {
        if (type === 'CRASH') throw new Error('broken');
        return type === 'NOTHING' ? undefined : type === 'NEXT' ? 'next' : state;
      },
      // This one fails from its registration on. Its slice becomes null, because `combineReducers`
      // does not accept undefined as a state.
      neverBegins: () => {
        throw new Error('broken');
      },
    });
    // `broken` fails in both ways, by throwing and by returning undefined, and keeps 'first'
    // through all three actions.
    for (const type of ['CRASH', 'NOTHING', 'CRASH']) store.dispatch({ type });
    expect([slice('broken'), slice('neverBegins')]).toEqual(['first', null]);
    // A failure does not switch the reducer off: the next action it can handle changes the slice
    // again.
    store.dispatch({ type: 'NEXT' });
    expect(slice('broken')).toBe('next');
    // One report for each of the two reducers, however often they failed.
    expect(report).toHaveBeenCalledTimes(2);
  });

  it('starts a worker again that an action has brought down', () => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    const served = vi.fn();
    runWorkers([
      function* watchOrders(): Generator<any, void, any> {
        // An order without a size throws in the forked handler, and that error also ends the
        // worker that forked it.
        yield takeEvery('ORDER', ({ size }: any) => served(size.width));
      },
    ]);
    // The second order brings the worker down; the third is served only because `keepRunning` has
    // called it anew by then.
    for (const size of [{ width: 1 }, undefined, { width: 2 }]) store.dispatch({ type: 'ORDER', size });
    expect(served.mock.calls).toEqual([[1], [2]]);
    // The report takes its name from the generator function, so the worker here must be a named
    // one.
    expect(report.mock.calls[0]?.[0]).toContain('watchOrders');
  });
});

describe('core slices', () => {
  // The native action carries the data in `startupData`, the two web actions in `response.data`.
  it.each([
    ['NATIVE_STARTUP_DATA', (data: object) => ({ startupData: data })],
    ['STARTUP_DATA_FULFILLED', (data: object) => ({ response: { data } })],
    ['AUTHENTICATED_STARTUP_DATA_FULFILLED', (data: object) => ({ response: { data } })],
  ])('%s replaces settings and states, and empties what it lacks', (type, carry) => {
    const states = [{ name: 'Ohio', abbreviation: 'OH' }];
    store.dispatch({ type, ...carry({ settings: { a: '1' }, states }) });
    expect([slice('systemSettings'), slice('states')]).toEqual([{ a: '1' }, states]);
    // The empty answer must clear what the first one set, not leave it standing.
    store.dispatch({ type, ...carry({}) });
    expect([slice('systemSettings'), slice('states')]).toEqual([{}, []]);
  });

  it('sync operations are joined by profile and follow the chosen profile', () => {
    const [first, second, third] = ['RUNNING', 'COMPLETE_SUCCESS', 'COMPLETE_ERROR'].map((status) => ({ status }));
    // Profile 0 comes twice with another profile between, so joining only neighbouring groups
    // would not pass.
    const syncOps = [
      { profileId: 0, syncOps: [first] },
      { profileId: 1, syncOps: [third] },
      { profileId: 0, syncOps: [second] },
    ];
    store.dispatch(sessionAnswer({ syncOps, selectedProfileIndex: 0 }));
    const operations = [
      { profileId: 0, syncOps: [first, second] },
      { profileId: 1, syncOps: [third] },
    ];
    expect(slice('syncOps')).toEqual({ count: 0, operations, activeProfile: [first, second] });

    // Choosing profile 1 swaps the derived list; count and operations stay as they were.
    store.dispatch({ type: 'SELECTING_PROFILE', id: 1 });
    expect(slice('syncOps')).toEqual({ count: 0, operations, activeProfile: [third] });

    // The update raises the count from 0 to 1, and with no group left for profile 1 its list is
    // empty.
    store.dispatch({ type: 'UPDATE_SYNC_OPS', syncOps: [], activeProfileId: 1 });
    expect(slice('syncOps')).toEqual({ count: 1, operations: [], activeProfile: [] });
  });

  it('a system notice stays until another comes', () => {
    store.dispatch(sessionAnswer({ systemNotification: { id: 7, content: 'Closed on Monday' } }));
    // This answer has no notice, so the one with id 7 must remain.
    store.dispatch(sessionAnswer({}));
    expect(slice('systemNotification')).toEqual({ id: 7, message: 'Closed on Monday' });
  });
});
