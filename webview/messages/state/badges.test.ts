/*
 * Runs the messages module against the sandbox bank and reads both badge counts from the store.
 * The tests cover a refresh on activity, a late answer after a change of profile, and the native
 * app, which is only told to refresh.
 */
import { expect, test, vi } from 'vitest';
import { ActionType } from '@/core/actions';
import { dispatch, getState, velto } from '@/core/global';
import { getAlertsBadgeCount, getMessagesBadgeCount } from '@/core/navigation';
import { useBank } from '../../../sandbox/useBank';
import messagesModule from '../module';
import { updateAlertsCount } from './badges';

const ALERTS = 'GET /v3/messages/stats';
const MESSAGES = 'GET /v3/messages/secure/stats';

const bank = useBank('business', { modules: [messagesModule] });
/**
 * Alerts come first, secure messages second.
 */
const counts = () => [getAlertsBadgeCount(getState()), getMessagesBadgeCount(getState())];
const active = () => dispatch({ type: ActionType.USER_ACTIVE });

test('activity reads both counts, and one that fails keeps its number and the other one current', async () => {
  active();
  await vi.waitFor(() => expect(counts()).toEqual([6, 1]));
  bank.answerNext(ALERTS, { status: 500 });
  // An answer without the counted status means 0. The change from 1 to 0 proves that the second
  // refresh took place, while the failed one left the 6 alone.
  bank.answerNext(MESSAGES, { body: {} });
  active();
  await vi.waitFor(() => expect(counts()).toEqual([6, 0]));
});

test('a late count of the profile that was left is dropped', async () => {
  bank.answerNext(ALERTS, { body: { NEW: 99 }, delay: 60 });
  dispatch(updateAlertsCount());
  // This action makes takeLatest cancel the refresh that is still waiting for its answer.
  dispatch({ type: ActionType.SELECTING_PROFILE, id: 1 });
  dispatch({ type: ActionType.PROFILE_SELECTED });
  await vi.waitFor(() => expect(counts()).toEqual([6, 1]));
  // Outlasts the delay of 60 ms, so a 99 that was not dropped would show by now.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(counts()).toEqual([6, 1]);
});

test('the native app keeps its own badges, and is told to read them', async () => {
  const told: string[] = [];
  velto.mobile = 'ios';
  window.veltoShell = { postMessage: (text) => void told.push(JSON.parse(text).data.type) };
  try {
    active();
    await new Promise((resolve) => setTimeout(resolve, 50));
  } finally {
    delete velto.mobile;
    delete window.veltoShell;
  }
  expect(told).toEqual(['alerts', 'messages']);
  expect(bank.requests(ALERTS)).toEqual([]);
});
