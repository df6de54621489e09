/*
 * Checks the way from raw menu items to what the menus show. The merge functions are tested
 * directly with small lists, while menus and badges run through a real store with the navigation
 * reducer and `navigationWorker`, read by the selectors. There a test changes the user first and
 * then dispatches an action that the worker listens to, since the menus are only worked out anew
 * at such an action. The extension registry is shared by the tests, so whoever fills it empties it
 * again.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { describe, expect, it, test, vi } from 'vitest';
import { ActionType } from '@/core/actions';
import { extensionRegistry } from '@/core/extensions';
import type { NavItem } from '@/core/featureModule';
import type { RootState } from '@/core/global';
import { SessionActionType } from '@/core/session/actions';
import { mergeByHref, mergeExtensionItems } from './mergeItems';
import { getMainNavItems, getMobileNavItems, getNavBadgeCount, getNavBadgeTotal } from './selectors';
import { navigationReducer, setNavigation, updateNavBadge } from './slice';
import { navigationWorker } from './worker';

/**
 * The title doubles as the address, so a test can name a parent by its title. `extra` comes last
 * and wins over the defaults, even where it sets `role` to undefined.
 */
const item = (title: string, extra: Partial<NavItem> = {}): NavItem => ({
  title,
  href: title,
  role: 'authenticated',
  ...extra,
});

/**
 * An entry with subitems becomes a pair, such as ['accounts', ['overview']], and one without, or
 * with an empty list, stays a plain title.
 */
const titles = (items: NavItem[] = []): unknown[] =>
  items.map(({ title, subitems }) => (subitems?.length ? [title, titles(subitems)] : title));

const profileWith = (...areas: string[]) => ({
  activeProfile: { calculatedPermissions: Object.fromEntries(areas.map((area) => [area, { access: ['READ'] }])) },
});

function startNavigation(user: object) {
  const sagas = createSagaMiddleware();
  // 'USER' swaps the whole user, but the worker doesn't listen to it: the menus stay as they were
  // until one of the worker's own actions follows.
  const userReducer = (state = user, action: any) => (action.type === 'USER' ? action.user : state);
  const store = createStore(
    combineReducers({ navigation: navigationReducer, user: userReducer } as any),
    applyMiddleware(sagas),
  );
  // A saga can run only after `createStore` has mounted its middleware, and it has to listen
  // before the first `setNavigation`, or that one goes unheard.
  sagas.run(navigationWorker);
  return { store, state: () => store.getState() as unknown as RootState };
}

test('modules that name the same address share one entry', () => {
  const merged = mergeByHref([
    item('accounts', { position: 1, subitems: [item('overview')] }),
    item('cards'),
    item('More', { href: 'accounts', position: 9, subitems: [item('documents')] }),
  ]);
  // 'More' has the address of the first item, so it gives its subitem 'documents' and loses its
  // own title and its position 9.
  expect(titles(merged)).toEqual([['accounts', ['overview', 'documents']], 'cards']);
  expect(merged[0]?.position).toBe(1);
});

describe('extension items', () => {
  // Shared by all tests of this group, which works only because the merge leaves its input
  // unchanged.
  const own = [item('accounts', { subitems: [item('overview')] }), item('transfers')];

  test.each<[string, Partial<NavItem>, unknown[]]>([
    ['go to the top level', { root: true }, [['accounts', ['overview']], 'transfers', 'new']],
    ['go below their parent', { parentHref: 'accounts' }, [['accounts', ['overview', 'new']], 'transfers']],
    ['open a sub-menu where there was none', { parentHref: 'transfers' }, [['accounts', ['overview']], ['transfers', ['new']]]],
    ['stay away from another profile type', { root: true, profileType: 'BUSINESS' }, [['accounts', ['overview']], 'transfers']],
    [
      'lose the sub-items of another profile type',
      { root: true, subitems: [item('a', { profileType: 'BUSINESS' }), item('b')] },
      [['accounts', ['overview']], 'transfers', ['new', ['b']]],
    ],
  ])('%s', (_name, extra, expected) => {
    expect(titles(mergeExtensionItems(own, [item('new', extra)], 'CONSUMER'))).toEqual(expected);
  });

  it('replace an item with their title in place, whatever their profile type', () => {
    const replacement = item('accounts', { href: 'elsewhere', root: true, profileType: 'BUSINESS' });
    // As a new entry this BUSINESS item would be left out for a CONSUMER. Here it has the title of
    // an existing one, so it takes over index 0 with its own address.
    expect(mergeExtensionItems(own, [replacement], 'CONSUMER').map(({ href }) => href)).toEqual(['elsewhere', 'transfers']);
  });

  it('without a place are reported and the rest stays', () => {
    const report = vi.spyOn(console, 'error').mockReturnValue();
    const lost = [item('x', { parentHref: 'nowhere' }), item('y')];
    expect(mergeExtensionItems(own, lost, 'CONSUMER')).toEqual(own);
    // One message for each lost item, in the order of `lost`: the first failure doesn't end the
    // merge.
    expect(report.mock.calls.flat()).toEqual([
      "Item with parentHref: (nowhere) didn't define a valid parent href.",
      "Item with href: (y) isn't root and doesn't have a parent href defined.",
    ]);
  });
});

test('menus are sorted, hold what the profile may use, and follow a change of profile or of its rights', () => {
  const { store, state } = startNavigation(profileWith('accounts'));
  store.dispatch(
    setNavigation([
      item('last'),
      item('transfers', { role: 'transfers.read', position: 2 }),
      item('accounts', {
        role: 'accounts.read',
        position: 1,
        subitems: [item('documents', { role: 'documents.read' }), item('overview', { role: 'accounts.read' })],
      }),
      item('shop', { href: 'http://shop.example/', position: 3, location: 'MOBILE' }),
      item('legal', { position: 4, location: 'FOOTER' }),
      item('nobody', { role: undefined }),
    ]),
  );
  // 'transfers' and 'documents' need rights that this profile lacks, 'nobody' has no role, and
  // 'shop' and 'legal' belong to other menus. 'last' has no position and so comes after 'accounts'
  // with its 1.
  expect(titles(getMainNavItems(state()))).toEqual([['accounts', ['overview']], 'last']);
  // The stored items have addresses made for links: 'accounts' got its slash, and the full address
  // of the shop kept its host and went from http to https.
  expect(getMobileNavItems(state()).map(({ href }) => href)).toEqual(['/accounts', 'https://shop.example/', '/last']);
  // `toBe` asks for the very same array: a new one at each call would redraw the menu at every
  // change of state.
  expect(getMainNavItems(state())).toBe(getMainNavItems(state()));

  store.dispatch({ type: 'USER', user: profileWith('transfers') });
  // The worker reads the user when this action arrives, so the new user has to be in the store
  // before it.
  store.dispatch({ type: ActionType.PROFILE_SELECTED });
  expect(titles(getMainNavItems(state()))).toEqual(['transfers', 'last']);

  store.dispatch({ type: 'USER', user: profileWith('accounts') });
  // No profile is selected here: a change of rights within the same profile has to be enough.
  store.dispatch({ type: SessionActionType.SetProfiles });
  expect(titles(getMainNavItems(state()))).toEqual([['accounts', ['overview']], 'last']);
});

test('items that an extension has for one kind of profile follow a switch', () => {
  const forBusiness = item('payroll', { root: true, profileType: 'BUSINESS' });
  // Has to come before `setNavigation`, which reads the registry when the action is made.
  extensionRegistry.registerExtensionNavConfig([forBusiness]);
  const consumer = { ...profileWith(), activeProfileType: 'CONSUMER' };
  const { store, state } = startNavigation(consumer);
  store.dispatch(setNavigation([item('accounts')], 'CONSUMER'));
  const shown = (user: object) => {
    store.dispatch({ type: 'USER', user });
    store.dispatch({ type: ActionType.PROFILE_SELECTED });
    return titles(getMainNavItems(state()));
  };
  // 'payroll' was left out for the CONSUMER at first. It can appear now because the worker merges
  // the stored feature items with the registry again, and for the same reason it is gone after the
  // switch back.
  expect(shown({ ...consumer, activeProfileType: 'BUSINESS' })).toEqual(['accounts', 'payroll']);
  expect(shown(consumer)).toEqual(['accounts']);
  // The registry outlives this test, and 'payroll' would otherwise be merged into the items of
  // later ones.
  extensionRegistry.extensionNavConfigs = [];
});

test('badges count an entry, or everything below it, until the profile changes', () => {
  const { store, state } = startNavigation({});
  store.dispatch(updateNavBadge('messages', 2));
  store.dispatch(updateNavBadge('messages/secure', 3));
  store.dispatch(updateNavBadge('alerts', 4));
  expect(getNavBadgeCount(state(), { href: '/messages' })).toBe(2);
  // 2 for 'messages' itself and 3 for 'messages/secure' make 5; the 4 of 'alerts' has another
  // beginning.
  expect(getNavBadgeTotal(state(), { href: '/messages' })).toBe(5);
  // The worker hears this action too, but stops early as no feature items were set; only the
  // reducer acts, and it empties the counts.
  store.dispatch({ type: ActionType.SELECTING_PROFILE });
  expect(getNavBadgeTotal(state(), { href: '/messages' })).toBe(0);
});
