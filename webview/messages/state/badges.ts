import { call, fork, put, takeLatest } from 'redux-saga/effects';
import type { UnknownAction } from 'redux';
import { MessagesApi, SecureMessagesApi } from '@/api/messages';
import { ActionType, createRequestWorker, requestActionsOf, type RequestResult } from '@/core/actions';
import { BadgeFeature, isMobileApp, requestNative } from '@/core/bridge';
import { updateNavBadge } from '@/core/navigation';
import { createApiClient, type ApiResponse } from '@/core/rest';
import { hasPermission, type Permission } from '@/core/settings';

const UPDATE_ALERTS_COUNT = 'UPDATE_ALERTS_COUNT';
const UPDATE_SECURE_MESSAGES_COUNT = 'UPDATE_SECURE_MESSAGES_COUNT';

/** Sent by whoever changes what is read. */
export const updateAlertsCount = () => ({ type: UPDATE_ALERTS_COUNT });
export const updateSecureMessagesCount = () => ({ type: UPDATE_SECURE_MESSAGES_COUNT });

type Stats = Partial<Record<string, number>>;

interface Badge {
  /** The address of the navigation entry, and the native app's name for the count. */
  feature: BadgeFeature;
  updateType: string;
  permission: Permission;
  requestType: string;
  /** The status that is counted. */
  status: string;
  request: () => Promise<ApiResponse<Stats>>;
}

const alertsApi = createApiClient(MessagesApi);
const secureMessagesApi = createApiClient(SecureMessagesApi);

const badges: Badge[] = [
  {
    feature: BadgeFeature.Alerts,
    updateType: UPDATE_ALERTS_COUNT,
    permission: 'messages.notices.read',
    requestType: 'ALERTS_STATS',
    status: 'NEW',
    request: () => alertsApi.getStats({ spinner: false }),
  },
  {
    feature: BadgeFeature.Messages,
    updateType: UPDATE_SECURE_MESSAGES_COUNT,
    permission: 'messages.secure.read',
    requestType: 'SECURE_MESSAGES_STATS',
    status: 'REPLIED',
    request: () => secureMessagesApi.getStats({ spinner: false }),
  },
];

function* refreshBadge({ feature, permission, requestType, status, request }: Badge): Generator<any, void, any> {
  if (isMobileApp()) {
    // The native app keeps badges of its own.
    void requestNative('updateBadge', { type: feature });
    return;
  }
  if (!hasPermission(permission)) return;
  const result: RequestResult<Stats> = yield call(createRequestWorker(requestActionsOf(requestType), request));
  // A count that can't be had now comes with the next refresh.
  if (result.success) yield put(updateNavBadge(feature, result.response.data[status] || 0));
}

function* watchBadge(badge: Badge) {
  // Only the refresh started last counts: a late answer would show another profile's messages.
  yield takeLatest(
    [ActionType.SELECTING_PROFILE, ActionType.PROFILE_SELECTED, ActionType.USER_ACTIVE, badge.updateType],
    function* refresh({ type }: UnknownAction) {
      if (type !== ActionType.SELECTING_PROFILE) yield* refreshBadge(badge);
    },
  );
  yield put({ type: badge.updateType });
}

/**
 * Keeps the numbers beside "Messages" and "Alerts". They are read again while somebody is active, and never
 * on a timer: these requests are also what keeps the session alive during a long form, and lets an abandoned one end.
 */
export function* badgeWorker() {
  for (const badge of badges) yield fork(watchBadge, badge);
}
