/*
 * Builds routes from a small configuration, puts them in a `Switch` over the real history, and
 * checks which page shows at which address. `signIn` sets what the user may see; the profile type
 * is passed to `buildRoutes` directly.
 */
import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RouteConfig } from '@/core/featureModule';
import { history, Route, Switch, useParams } from '@/core/router';
import { store } from '@/core/store';
import { buildRoutes } from './buildRoutes';
import { signIn } from './signIn.testSupport';

const page = (name: string) => () => <p>{name}</p>;
const Account = () => <p>account {useParams<{ id: string }>().id}</p>;

/**
 * The order matters, as a `Switch` takes the first match: `/overview` must precede `/:id`, or it
 * would be read as an account's id. `/wires` comes first although the default user may not see it,
 * so the redirect has something to skip. The permission on `/accounts` is one that nobody has,
 * which shows that an area without a component doesn't check its own.
 */
const routes: RouteConfig[] = [
  {
    path: '/accounts',
    permission: 'nobody.read',
    childRoutes: [
      { path: '/wires', permission: 'wires.read', component: page('wires') },
      { path: '/overview', permission: 'accounts.read', component: page('overview') },
      { path: '/:id', permission: 'accounts.read', component: Account },
    ],
  },
  {
    path: '/company',
    profileType: 'BUSINESS',
    permission: 'authenticated',
    component: page('company'),
    childRoutes: [{ path: '/cards', permission: 'authenticated', component: page('cards') }],
  },
  { path: '/locked', childRoutes: [{ path: '/in', permission: 'wires.read', component: page('in') }] },
  { path: '/open', component: page('open') },
];

// Refused routes warn, and React reports errors that a boundary catches; both are expected here.
beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});

const notFound = /page-not-found/;

// Each row holds a name, the address, the profile type, the text shown and, where a redirect is
// expected, the final address. Without the fifth value the address must stay as it was.
test.each([
  ['an area leads to the first page that the user may see', '/accounts', 'CONSUMER', 'overview', '/accounts/overview'],
  ['a page also covers the addresses below it', '/accounts/overview/x', 'CONSUMER', 'overview'],
  ['a parameter reaches the page', '/accounts/12', 'CONSUMER', 'account 12'],
  ['a page needs its permission', '/accounts/wires', 'CONSUMER', notFound],
  ['a page without a permission never shows', '/open', 'BUSINESS', notFound],
  ['an area without a permitted page is not found', '/locked', 'CONSUMER', notFound],
  ['a route of another profile type does not exist', '/company', 'CONSUMER', 'nothing'],
  ['but its children do', '/company/cards', 'CONSUMER', 'cards'],
  ['a parent page comes before its children', '/company/cards', 'BUSINESS', 'company'],
  ['segments match whole', '/companyX', 'BUSINESS', 'nothing'],
])('%s', async (_name, address, profileType, shown, redirected = address) => {
  signIn();
  // The address is set before rendering, as if the user had opened it directly.
  history.push(address);
  render(
    <Provider store={store}>
      <Switch>
        {routes.flatMap((route) => buildRoutes(route, '/', profileType))}
        <Route component={page('nothing')} />
      </Switch>
    </Provider>,
  );
  expect(await screen.findAllByText(shown)).not.toHaveLength(0);
  expect(history.location.pathname).toBe(redirected);
});

test('a page that has failed gets another try when the user asks for it again', async () => {
  signIn();
  // Read at each drawing of the page, so the test can mend it without mounting another component.
  let isBroken = true;
  const Messages = () => {
    if (isBroken) throw new Error('broken on purpose');
    return <p>messages</p>;
  };
  // The route also covers addresses below it, so this and `/messages` lead to the same route, and
  // only the boundary's reset can bring the page back.
  history.push('/messages/1');
  render(
    <Provider store={store}>
      <Switch>{buildRoutes({ path: '/messages', permission: 'authenticated', component: Messages }, '/')}</Switch>
    </Provider>,
  );
  // The boundary's message has taken the page's place.
  expect(screen.getByRole('alert')).toBeTruthy();
  isBroken = false;
  act(() => history.push('/messages'));
  expect(await screen.findByText('messages')).toBeTruthy();
});

test('a page goes when the next profile may not see it', () => {
  // Grants the area that the default sign-in lacks.
  signIn({ areas: ['wires'] });
  history.push('/accounts/wires');
  render(
    <Provider store={store}>
      <Switch>{routes.flatMap((route) => buildRoutes(route, '/', 'CONSUMER'))}</Switch>
    </Provider>,
  );
  expect(screen.getByText('wires')).toBeTruthy();
  // Signs in anew while the page is open. The address stays, so the page can only go because the
  // route reads its permission again.
  act(() => signIn());
  expect(screen.queryByText('wires')).toBeNull();
});
