/*
 * Runs the drawer reducer in a real store, once through the throttled opener and the global store,
 * once by dispatching directly.
 */
import { createStore } from 'redux';
import { expect, test, vi } from 'vitest';
import { velto } from '@/core/global';
import { openDrawerThrottled } from './openDrawerThrottled';
import { closeDrawer, drawerReducer, openDrawer } from './slice';

const Content = () => null;

test('a second press within a second opens no second drawer', () => {
  vi.useFakeTimers();
  const store = createStore(drawerReducer);
  velto.store = store as any;
  const openAfter = (pause: number) => {
    vi.advanceTimersByTime(pause);
    openDrawerThrottled(Content);
    return store.getState().drawerItems.length;
  };
  // The presses fall at 0, 200, 999 and 1000 ms. A refused press does not restart the pause, so
  // the last one opens the second drawer.
  expect([openAfter(0), openAfter(200), openAfter(799), openAfter(1)]).toEqual([1, 1, 1, 2]);
  velto.store = undefined;
  vi.useRealTimers();
});

test('closing a drawer leaves the one opened above it alone', () => {
  const store = createStore(drawerReducer);
  const ids = () => store.getState().drawerItems.map(({ id }) => id);
  for (let count = 0; count < 2; count++) store.dispatch(openDrawer(Content));
  store.dispatch(closeDrawer(1));
  expect(ids()).toEqual([2]);
  store.dispatch(openDrawer(Content));
  // The new id follows the last drawer's id, 2, and not the number of open drawers.
  expect(ids()).toEqual([2, 3]);
  store.dispatch(closeDrawer());
  expect(ids()).toEqual([2]);
});
