/*
 * Drives the timer through whole sessions on a fake clock, with the real store and a mocked
 * logout. Activity comes as DOM events or as a moment written to local storage, and the outcome is
 * read from the dialog, the logout mock and the requests sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActionType } from '@/core/actions';
import { lastActivityFormat, setLocalStorageItem, veltoLastActivityMoment } from '@/core/browser';
import { velto } from '@/core/global';
import { initTranslations } from '@/core/l10n';
import { httpClient } from '@/core/rest';
import { store } from '@/core/store';
import SessionInactivityTimer from './SessionInactivityTimer';

const logout = vi.fn();

beforeEach(() => {
  // Fakes the date along with the timers, since the countdown and the stored moments are reckoned
  // from the clock.
  vi.useFakeTimers({ now: new Date(2024, 2, 5, 9, 0, 0) });
  initTranslations({ 'session-validation.warning.body': '{{minutes}} min {{seconds}} s' });
  velto.handleLogout = logout.mockReset();
});

afterEach(() => {
  velto.mobile = undefined;
  vi.useRealTimers();
});

const start = () =>
  render(
    <Provider store={store}>
      <SessionInactivityTimer />
    </Provider>,
  );
/**
 * The async form also lets promises settle between the timers.
 */
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Undefined means that no warning is open.
 */
const warning = () => screen.queryByRole('timer')?.textContent;
const stay = () => act(async () => fireEvent.click(screen.getByText('session-validation.warning.cancel-button')));

test('an idle session is warned after 13 minutes and ended after 15', async () => {
  start();
  await pass(13 * 60 - 1);
  expect(warning()).toBeUndefined();
  await pass(1);
  expect(warning()).toBe('2 min 0 s');
  await pass(55);
  expect(warning()).toBe('1 min 5 s');

  // A key pressed while the warning is open doesn't prolong the session: 13 minutes, 55 seconds
  // and 65 seconds make the full 15 minutes.
  fireEvent.keyDown(document.body, { key: 'a' });
  await pass(65);
  expect(warning()).toBeUndefined();
  expect(screen.getByText('session-validation.expired.title')).toBeTruthy();
  expect(logout).not.toHaveBeenCalled();
  // The notice of the end stands for a moment before the logout is called.
  await pass(2);
  expect(logout).toHaveBeenCalledExactlyOnceWith('session-expired');
});

test('activity on any page of the application counts', async () => {
  start();
  await pass(10 * 60);
  fireEvent.mouseDown(document.body);
  await pass(10 * 60);
  // Stands for another window of the application, which shares the local storage. In all 32
  // minutes pass, but no idle stretch reaches 13.
  setLocalStorageItem(veltoLastActivityMoment, dayjs().format(lastActivityFormat));
  await pass(12 * 60);
  expect(warning()).toBeUndefined();
});

test('a warning closes once the customer has gone on in another window', async () => {
  start();
  await pass(13 * 60);
  expect(warning()).toBeDefined();
  setLocalStorageItem(veltoLastActivityMoment, dayjs().format(lastActivityFormat));
  await pass(1);
  expect(warning()).toBeUndefined();
});

test.each([
  ['the first touch', () => fireEvent.mouseDown(document.body)],
  ['“Stay signed in”', stay],
])('%s after a sleep revives nothing', async (title, touch) => {
  const ping = vi.spyOn(httpClient, 'post').mockResolvedValue({});
  start();
  // The button exists only in the warning, so that case must first wait for it.
  if (title !== 'the first touch') await pass(13 * 60);
  // Moves the clock without firing a timer, as when a computer sleeps for eight hours.
  vi.setSystemTime(Date.now() + 8 * 60 * 60 * 1000);
  await touch();
  await pass(2);
  expect(logout).toHaveBeenCalledExactlyOnceWith('session-expired');
  expect(ping).not.toHaveBeenCalled();
});

test('staying signed in asks the server; who gets no answer reads so, and can ask again', async () => {
  // Three answers in turn: a failure, a request that never ends, and a success.
  const ping = vi.spyOn(httpClient, 'post').mockRejectedValueOnce(new Error('offline')).mockReturnValueOnce(new Promise(() => {})).mockResolvedValue({});
  start();
  await pass(13 * 60);
  await stay();
  // No time has passed and the failed request changed nothing, so the countdown stands where it
  // was.
  expect(warning()).toBe('2 min 0 s');
  screen.getByText('offline');
  await stay();
  // After ten seconds the unanswered request is reported as a missing connection, and the button
  // works again.
  await pass(10);
  screen.getByText('common.no-connection.text');
  await stay();
  expect(ping.mock.lastCall?.[0]).toBe('/v3/login/ping');
  expect(warning()).toBeUndefined();
  // Without the successful ping, the idle time would by now be past 25 minutes.
  await pass(12 * 60);
  expect(warning()).toBeUndefined();
});

test('recent activity is announced', async () => {
  // Must come before `start`, which takes the store's `dispatch` when it renders.
  const dispatch = vi.spyOn(store, 'dispatch');
  start();
  await pass(50);
  fireEvent.mouseDown(document.body);
  // The touch at 50 seconds is announced by the full minute. The next minute has no activity and
  // adds no second action.
  await pass(10);
  expect(dispatch).toHaveBeenCalledExactlyOnceWith({ type: ActionType.USER_ACTIVE });
  await pass(60);
  expect(dispatch).toHaveBeenCalledOnce();
});

test('inside the native app no session is ended here', async () => {
  velto.mobile = 'android';
  start();
  await pass(3600);
  expect(warning()).toBeUndefined();
  expect(logout).not.toHaveBeenCalled();
});
