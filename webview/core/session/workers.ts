import type { AxiosResponse } from 'axios';
import { call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { ActionType } from '@/core/actions/ActionType';
import { isMobileApp, requestNative } from '@/core/bridge';
import { type RootState, velto } from '@/core/global';
import { translate } from '@/core/l10n';
import { httpClient } from '@/core/rest';
import { isEnabled, type SettingsMap } from '@/core/settings';
import {
  profileUpdatingFromResource,
  selectingProfile,
  type selectProfile,
  SessionActionType,
  sessionBootstrapped,
  sessionRejected,
  setProfiles,
} from './actions';
import { forgetStockAvatars } from './avatars';
import { forgetPreferenceGroups } from './preferenceGroups';
import type { ServerProfile, SessionData } from './types';

/** Without a session the answer is 401: that means signed out, and must neither redirect nor log out. */
const requestSession = () => httpClient.get<SessionData>('/v3/auth/session', { isAuthRequest: true });

const getSettings = (state: RootState) => (state.systemSettings ?? {}) as SettingsMap;

function* loadSession() {
  yield put({ type: ActionType.SESSION_PENDING });
  try {
    const response: AxiosResponse<SessionData> = yield call(requestSession);
    const settings: SettingsMap = yield select(getSettings);
    const outOfBandEnabled = isEnabled('settings.security.outOfBandVerification.enabled');
    yield put(sessionBootstrapped(response, settings, outOfBandEnabled));
    yield put({ type: ActionType.SESSION_INITIALIZED });
  } catch (error) {
    yield put(sessionRejected(error));
  }
}

async function announceProfile(id: number): Promise<void> {
  if (isMobileApp()) {
    void requestNative('selectProfile', { index: id });
    return;
  }
  await httpClient.put('/v3/auth/session/profile', { selectedProfileIndex: id });
}

function* switchProfile({ id, silent }: ReturnType<typeof selectProfile>) {
  // Told first: the server answers what the screens read next for the profile it knows as active.
  // If it refuses, the old profile stays, or its money would show under the other's name.
  try {
    if (!silent) yield call(announceProfile, id);
  } catch {
    velto.NotificationService?.error(translate('toggle.profile.change.error.text'));
    return;
  }
  yield put(selectingProfile(id));
  forgetPreferenceGroups();
  forgetStockAvatars();
  yield put({ type: ActionType.PROFILE_SELECTED });
}

function* updateProfile({ profile }: { type: string; profile: ServerProfile & { id: number } }) {
  const settings: SettingsMap = yield select(getSettings);
  yield put(profileUpdatingFromResource(profile, settings));
  yield put({ type: ActionType.PROFILE_UPDATED });
}

function* reloadProfiles() {
  try {
    const response: AxiosResponse<SessionData> = yield call(requestSession);
    const settings: SettingsMap = yield select(getSettings);
    yield put(setProfiles(response.data.profiles, settings));
  } catch {
    // The profiles at hand stay in use.
  }
}

function* sessionWorker() {
  yield takeLatest(ActionType.GET_SESSION, loadSession);
}

function* profileSwitchWorker() {
  yield takeLatest(ActionType.SELECT_PROFILE, switchProfile);
}

function* profileUpdateWorker() {
  yield takeEvery(ActionType.UPDATE_PROFILE, updateProfile);
  yield takeLatest(SessionActionType.FetchProfiles, reloadProfiles);
}

export const sessionWorkers = [sessionWorker, profileSwitchWorker, profileUpdateWorker];
