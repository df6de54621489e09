/*
 * Runs the watcher against the real store and history, and reads its effects from outside: events,
 * body class, dispatched actions, drawers and document title.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { ActionType } from '@/core/actions';
import { getDrawerItems, openDrawer } from '@/core/drawer';
import { eventService } from '@/core/events';
import { setAuthorizedNavigation } from '@/core/navigation';
import { history } from '@/core/router';
import { store } from '@/core/store';
import { RouteWatcher } from './RouteWatcher';

const openDrawers = () => getDrawerItems(store.getState()).length;

test('a change of page is told to everyone who listens', () => {
  const heard = vi.fn();
  eventService.addEventListener('navigation', heard);
  // Set up before rendering, because `useDispatch` hands the component the store's `dispatch` as
  // it is at that time.
  const dispatch = vi.spyOn(store, 'dispatch');
  history.replace('/');
  render(
    <Provider store={store}>
      <RouteWatcher />
    </Provider>,
  );
  // The sign-in page shows while the extensions are still on their way.
  expect(heard).not.toHaveBeenCalled();
  act(() => void store.dispatch({ type: ActionType.APP_INITIALIZED }));
  const classes: string[] = [];
  for (const path of ['/accounts/overview', '/accounts/12345', '/accounts/a:b', '/accounts/a:b?tab=2']) {
    // A drawer is opened before each step, so each change of path has one to close.
    act(() => void store.dispatch(openDrawer(() => null)));
    act(() => history.push(path));
    classes.push(document.body.className);
  }
  // `12345` is a number and `a:b` holds a colon, so both become `id`. The query is no part of the
  // path.
  expect(classes).toEqual([
    'route__accounts-overview',
    'route__accounts-id',
    'route__accounts-id',
    'route__accounts-id',
  ]);
  // The empty path is the start page, told once the application has started. The last path comes
  // twice, because a new query is a new location too.
  expect(heard.mock.calls.flat()).toEqual([
    '',
    'accounts/overview',
    'accounts/12345',
    'accounts/a:b',
    'accounts/a:b',
  ]);
  expect(dispatch).toHaveBeenCalledWith({ type: ActionType.SET_ROUTE, name: 'accounts/12345' });
  // The last step changed only the query.
  expect(openDrawers()).toBe(1);
});

test('the title is that of the most exact menu entry, never that of the page before', () => {
  const subitems = [{ title: 'Overview', href: 'accounts/overview' }];
  const items = [
    { title: 'Accounts', href: 'accounts', subitems },
    { title: 'Transfers', href: 'transfers' },
  ];
  store.dispatch(setAuthorizedNavigation(items, []));
  render(
    <Provider store={store}>
      <RouteWatcher />
    </Provider>,
  );
  // `/accounts/12` has no entry of its own and takes its parent's title. `/unlisted` has none at
  // all and gets the general title, seen here as its text key. Only the part after the last bar is
  // compared.
  const titles = ['/accounts/overview', '/accounts/12', '/unlisted', '/transfers'].map((path) => {
    act(() => history.push(path));
    return document.title.split(' | ').at(-1);
  });
  expect(titles).toEqual(['Overview', 'Accounts', 'launchPage.index.title', 'Transfers']);
});
