/*
 * Tests the greeting, both menus, the bank's notice and the change of profile against the
 * application's real store and history. These are shared by all the tests here and are not reset
 * in between, so each test first sets up the settings, navigation or address it depends on.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { getTimeOfDayGreeting } from '@/accounts/components/header/getTimeOfDayGreeting';
import { ActionType } from '@/core/actions';
import type { NavItem } from '@/core/featureModule';
import { setNavigation, updateNavBadge } from '@/core/navigation';
import { history } from '@/core/router';
import { store } from '@/core/store';
import { SystemNotificationBanner } from '@/ui-kit/header/SystemNotificationBanner';
import { GuardedRouter } from '../GuardedRouter';
import { MainNavigation } from '../menu/MainNavigation';
import { MobileNavigation } from '../menu/MobileNavigation';
import { signIn } from '../signIn.testSupport';
import { MobileHeader } from './MobileHeader';

const show = (content: ReactNode) => render(<Provider store={store}>{content}</Provider>);

// The greeting test fakes the clock; user-event in the later tests waits on timers and would hang
// if they stayed faked.
afterEach(() => vi.useRealTimers());

// An interval includes its start and excludes its end: 4:59 is just before the first one, and
// 12:00, which both name, belongs to the second. With greetings switched off, 9:05 gets the
// default too.
test.each([
  ['4:59', true, 'Default'],
  ['9:05', true, 'One'],
  ['12:00', true, 'Two'],
  ['9:05', false, 'Default'],
])('the greeting at %s (greetings on: %s) is %s', (time, enabled, name) => {
  const settings = {
    'settings.personalization.greetings.enabled': enabled,
    'settings.personalization.greetings.interval.one': '5:00,12:00',
    'settings.personalization.greetings.interval.two': '12:00,17:00',
  };
  store.dispatch({ type: ActionType.NATIVE_STARTUP_DATA, startupData: { settings } });
  const [hours, minutes] = time.split(':').map(Number);
  vi.useFakeTimers({ now: new Date(2024, 2, 5, hours, minutes) });
  // The greeting is compared by its text key, such as accounts.greeting.greetingOne for 9:05 with
  // greetings on.
  expect(getTimeOfDayGreeting()).toBe(`accounts.greeting.greeting${name}`);
});

/**
 * Subitems take their parent's name: item('transfers', ['new']) gives a page titled transfers-new
 * at transfers/new.
 */
const item = (title: string, subitems: string[] = []): NavItem => ({
  title,
  href: title,
  role: 'authenticated',
  subitems: subitems.map((name) => ({ title: `${title}-${name}`, href: `${title}/${name}`, role: 'authenticated' })),
});

/**
 * Two areas have two pages each and transfers has just one, which is the special case in both
 * menus. The visit starts inside accounts.
 */
function openMenus() {
  signIn();
  store.dispatch(setNavigation([item('accounts', ['overview', 'documents']), item('transfers', ['new']), item('cards', ['a', 'b'])]));
  history.push('/accounts/overview');
}

test('the main menu shows the pages of the current area, when there are several', () => {
  openMenus();
  // The number is set on the page alone, yet is expected on its area as well.
  store.dispatch(updateNavBadge('accounts/documents', 2));
  show(<MainNavigation />);
  const links = () => screen.getAllByRole('link').map((link) => link.textContent);
  expect(links()).toEqual(['accounts 2', 'transfers', 'cards', 'accounts-overview', 'accounts-documents 2']);
  expect(screen.getByText('accounts-overview').getAttribute('aria-current')).toBe('page');
  // An area with a single page gets no second row, so only the three areas remain.
  act(() => history.push('/transfers/new'));
  expect(links()).toEqual(['accounts 2', 'transfers', 'cards']);
});

test('the phone menu opens one area at a time and closes once it has led somewhere', async () => {
  openMenus();
  const closeMenu = vi.fn();
  show(<MobileNavigation closeMenu={closeMenu} />);
  const expanded = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-expanded'));
  // Only accounts and cards are buttons, since transfers has nothing to unfold and is a link.
  // Accounts starts open because the current page lies in it.
  expect(expanded()).toEqual(['true', 'false']);
  await userEvent.click(screen.getByRole('button', { name: 'cards' }));
  expect(expanded()).toEqual(['false', 'true']);
  await userEvent.click(screen.getByRole('button', { name: 'cards' }));
  expect(expanded()).toEqual(['false', 'false']);
  // Unfolding and folding areas leads nowhere, so the menu must not have closed.
  expect(closeMenu).not.toHaveBeenCalled();
  // Its only page has no entry of its own to show the number.
  act(() => void store.dispatch(updateNavBadge('transfers/new', 3)));
  expect(screen.getByRole('link', { name: /transfers/ }).textContent).toBe('transfers 3');
  await userEvent.click(screen.getByText('transfers'));
  // Closing may follow the click with a delay, hence the wait.
  await vi.waitFor(() => expect(closeMenu).toHaveBeenCalledOnce());
  expect(history.location.pathname).toBe('/transfers');
});

test('a closed notice of the bank stays closed, the next one shows', async () => {
  const notify = (id: number, content: string) =>
    act(() => {
      const response = { data: { profiles: [], systemNotification: { id, content } } };
      store.dispatch({ type: ActionType.SESSION_BOOTSTRAPPED, response, systemSettings: {} });
    });
  notify(7, 'Closed on Monday');
  const { unmount } = show(<SystemNotificationBanner />);
  await userEvent.click(screen.getByRole('button'));
  expect(screen.queryByRole('alert')).toBeNull();
  // Mounting the banner anew shows that the closing of notice 7 is remembered outside the
  // component's own state.
  unmount();
  show(<SystemNotificationBanner />);
  expect(screen.queryByRole('alert')).toBeNull();
  // A different id counts as a new notice.
  notify(8, 'Open again');
  expect(screen.getByRole('alert').textContent).toBe('Open again');
});

test('the phone menu leads to another profile, which starts on its accounts and without unsaved work of the first', async () => {
  signIn();
  history.push('/transfers');
  show(
    <GuardedRouter>
      <MobileHeader />
    </GuardedRouter>,
  );
  // From here on actions are recorded but do not reach the store, so Ada stays the current profile
  // and the switch can be tried twice.
  const dispatch = vi.spyOn(store, 'dispatch').mockImplementation((action) => action);
  const switchProfile = async () => {
    // After the cancelled first try the menu may still be open, and another click on its button
    // would close it.
    if (!screen.queryByRole('button', { name: /Ada/ })) await userEvent.click(screen.getByRole('button', { name: 'header.menu' }));
    await userEvent.click(await screen.findByRole('button', { name: /Ada/ }));
    await userEvent.click(await screen.findByRole('menuitem', { name: 'Engines Ltd' }));
    await userEvent.click(await screen.findByText('toggle.profile.change.confirmation.btn.confirm'));
  };
  // Collects the ids of chosen profiles; other actions yield an empty array, which flatMap drops.
  const chosen = () => dispatch.mock.calls.flatMap(([action]) => (action.type === ActionType.SELECT_PROFILE ? action.id : []));

  // Stands for a form with unsaved work: the blocker's message is JSON with the title and text of
  // the question to ask.
  history.block(() => '{"title":"Unsaved","text":"Leave?"}');
  await switchProfile();
  await userEvent.click(await screen.findByText('common.nav-prompt.btn.cancel'));
  // Cancelling must stop both the choice of profile and the move to another page.
  expect([chosen(), history.location.pathname]).toEqual([[], '/transfers']);

  await switchProfile();
  await userEvent.click(await screen.findByText('common.nav-prompt.btn.continue'));
  expect([chosen(), history.location.pathname]).toEqual([[1], '/accounts/overview']);
});
