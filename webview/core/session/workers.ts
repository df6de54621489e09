import type { AxiosResponse } from 'axios';
import { buffers, channel, type Channel } from 'redux-saga';
import {
  actionChannel,
  call,
  delay,
  flush,
  put,
  race,
  retry,
  select,
  spawn,
  take,
  takeEvery,
  takeLatest,
} from 'redux-saga/effects';
import { ActionType } from '@/core/actions/ActionType';
import { isMobileApp, requestNative } from '@/core/bridge';
import { type RootState, velto } from '@/core/global';
import { translate } from '@/core/l10n';
import {
  announceChange,
  finishSignOut,
  forgetSignOut,
  httpClient,
  isEndedSession,
  isSessionLikely,
  rememberSession,
  takeProfileAlone,
} from '@/core/rest';
import { history } from '@/core/router';
import { getCompanyAttribute, isEnabled, type SettingsMap } from '@/core/settings';
import {
  profileUpdatingFromResource,
  selectingProfile,
  selectProfile,
  SessionActionType,
  sessionBootstrapped,
  sessionRejected,
  setProfiles,
  switchingProfile,
} from './actions';
import { isSessionData, NoSessionData } from './identity';
import { firstProfileIndex } from './offeredProfile';
import { announceProfileSwitch, ProfileSwitch, otherWindowsWorker } from './otherWindows';
import { forgetPreferenceGroups } from './preferenceGroups';
import { isRefused, requestSession } from './requestSession';
import { getActiveProfileId, getSession } from './selectors';
import { showCustomer } from './shownCustomer';
import { hasPendingSyncOps } from './syncOps';
import type { ServerProfile, SessionData } from './types';

const getSettings = (state: RootState) => (state.systemSettings ?? {}) as SettingsMap;

const requestProfile = (id: number) =>
  httpClient.put('/v3/auth/session/profile', { selectedProfileIndex: id }, { isForNoProfile: true });

/** A session whose chosen profile is not on offer begins with the first one that is. */
function* withOfferedProfile(response: AxiosResponse<SessionData>): Generator<any, AxiosResponse<SessionData>, any> {
  const { data } = response;
  const index = firstProfileIndex(data);
  if (index < 0 || index === data.selectedProfileIndex) return response;
  yield call(requestProfile, index);
  const activeProfileType = data.profiles[index]?.profileType;
  return { ...response, data: { ...data, selectedProfileIndex: index, activeProfileType } };
}

let isFirstRead = true;

/** Whoever signed out stays signed out, also when the bank could not end the session at once. */
function* refuseEndedSession({ csrfToken }: SessionData): Generator<any, void, any> {
  const isEnded = isFirstRead && isEndedSession(csrfToken);
  isFirstRead = false;
  if (!isEnded) return;
  try {
    yield call(finishSignOut);
  } catch {
    yield spawn(function* tellWhenReady() {
      yield take(ActionType.APP_INITIALIZED);
      velto.NotificationService?.error(translate('session.sign-out.error'));
    });
  }
  throw new Error('The customer has signed out of this session.');
}

function* loadSession() {
  yield put({ type: ActionType.SESSION_PENDING });
  try {
    const answer: AxiosResponse<SessionData> = yield call(requestSession);
    if (!isSessionData(answer.data)) throw new NoSessionData();
    yield* refuseEndedSession(answer.data);
    const response: AxiosResponse<SessionData> = yield* withOfferedProfile(answer);
    const settings: SettingsMap = yield select(getSettings);
    const outOfBandEnabled = isEnabled('settings.security.outOfBandVerification.enabled');
    forgetSignOut();
    rememberSession(true);
    showCustomer(response.data, response.data.selectedProfileIndex);
    yield put(sessionBootstrapped(response, settings, outOfBandEnabled));
    yield put({ type: ActionType.SESSION_INITIALIZED });
  } catch (error) {
    // It ended at the bank, or by the address of the sign-out: no window has heard of it.
    if (isSessionLikely() && isRefused(error)) announceChange();
    rememberSession(false);
    showCustomer();
    yield put(sessionRejected(error));
  }
}

/** The profile that the bank has in use, unless it keeps silent. */
function* readProfileInUse(): Generator<any, number | undefined, any> {
  const [answer] = yield race([retry(4, 1000, requestSession), delay(10_000)]);
  return answer?.data.selectedProfileIndex;
}

const lateAnswers = channel<true>(buffers.sliding(1));

function* announceProfile(id: number): Generator<any, void, any> {
  const request = requestProfile(id);
  try {
    const [answer] = yield race([call(() => request), delay(20_000)]);
    if (!answer) {
      const report = () => lateAnswers.put(true);
      request.then(report, report);
      throw new Error('');
    }
  } catch (failure) {
    // The server may have switched and only its answer got lost: what it sends from now on is the new profile's.
    if ((yield* readProfileInUse()) !== id) throw failure;
  }
  announceProfileSwitch(id);
  if (isMobileApp()) void requestNative('selectProfile', { index: id });
}

/** One switch after the other, so that the server never ends with another profile than the screens. */
let requests: Channel<ReturnType<typeof selectProfile>>;

/** What others have told while this window waited for its turn may be older than its own switch: the bank knows. */
function* checkNews(): Generator<any, void, any> {
  const waiting: ReturnType<typeof selectProfile>[] = yield flush(requests);
  for (const request of waiting) {
    if (request.silent) lateAnswers.put(true);
    else yield put(request);
  }
}

function* switchProfile({ id, silent }: ReturnType<typeof selectProfile>): Generator<any, void, any> {
  // The native app may name the profile that is shown once more: nobody's page is emptied for that.
  if (silent && id === (yield select(getActiveProfileId))) {
    yield put(switchingProfile(false));
    return;
  }
  // Told first: the server answers what the screens read next for the profile it knows as active.
  // If it refuses, the old profile stays, or its money would show under the other's name.
  let release = () => {};
  try {
    if (!silent) {
      // Refused for the former profile, or at the try before. What is refused from now on is still to be read.
      velto.NotificationService?.destroy('error');
      yield put(switchingProfile(true));
      announceProfileSwitch(ProfileSwitch.Begun);
      release = yield call(takeProfileAlone);
      // Another window may have switched, and ended its wait, while this one had to wait for its turn.
      announceProfileSwitch(ProfileSwitch.Begun);
      yield call(announceProfile, id);
    }
    history.forgetStates();
    showCustomer(yield select(getSession), id);
    yield put(selectingProfile(id));
  } catch (failure) {
    yield put(switchingProfile(false));
    announceProfileSwitch(ProfileSwitch.Refused);
    velto.NotificationService?.error({ message: failure, defaultText: translate('toggle.profile.change.error.text') });
    return;
  } finally {
    // Other windows hear the news first, and only then can they write again.
    setTimeout(release, 100);
  }
  forgetPreferenceGroups();
  yield put({ type: ActionType.PROFILE_SELECTED });
  if (!silent) yield* checkNews();
}

/** The bank may carry out a switch after all that was given up here: it has the last word. */
function* followBank(): Generator<any, void, any> {
  try {
    const id = yield* readProfileInUse();
    if (id === undefined || id === (yield select(getActiveProfileId))) return;
    yield* switchProfile(selectProfile(id));
    velto.NotificationService?.info(translate('toggle.profile.change.late.text'));
  } catch {
    // Without a session there is no profile to follow.
  }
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

/** The bank may still be bringing in accounts when the session begins; what they allow shows in the profiles. */
function* awaitSyncOps({ response }: ReturnType<typeof sessionBootstrapped>): Generator<any, void, any> {
  let { syncOps } = response.data;
  for (let left = getCompanyAttribute('sync.max.poll.attempts', 10); left > 0 && hasPendingSyncOps(syncOps); left--) {
    yield delay(getCompanyAttribute('sync.retry.secs', 4) * 1000);
    try {
      const { data }: AxiosResponse<SessionData> = yield call(requestSession, { spinner: false });
      ({ syncOps } = data);
      yield put({ type: ActionType.UPDATE_SYNC_OPS, syncOps, activeProfileId: yield select(getActiveProfileId) });
      if (hasPendingSyncOps(syncOps)) continue;
      yield put({ type: ActionType.SYNC_OPS_COMPLETED });
      yield put(setProfiles(data.profiles, yield select(getSettings)));
      yield put({ type: ActionType.PROFILES_FULFILLED });
    } catch {
      // The next attempt may be luckier.
    }
  }
}

function* sessionWorker() {
  yield takeLatest(ActionType.GET_SESSION, loadSession);
  yield takeLatest(ActionType.SESSION_BOOTSTRAPPED, awaitSyncOps);
}

function* profileSwitchWorker(): Generator<any, void, any> {
  requests = yield actionChannel(ActionType.SELECT_PROFILE, buffers.sliding(1));
  for (;;) {
    const [request] = yield race([take(requests), take(lateAnswers)]);
    yield* request ? switchProfile(request) : followBank();
  }
}

function* profileUpdateWorker() {
  yield takeEvery(ActionType.UPDATE_PROFILE, updateProfile);
  yield takeLatest(SessionActionType.FetchProfiles, reloadProfiles);
}

export const sessionWorkers = [sessionWorker, profileSwitchWorker, otherWindowsWorker, profileUpdateWorker];
