import type { AxiosResponse } from 'axios';
import { eventChannel } from 'redux-saga';
import { call, put, select, takeEvery } from 'redux-saga/effects';
import { ActionType } from '@/core/actions/ActionType';
import { type RootState, velto } from '@/core/global';
import { translate } from '@/core/l10n';
import { getNavGuards, removeGuards } from '@/core/navigation/guards';
import { history } from '@/core/router';
import { selectProfile, type sessionBootstrapped } from './actions';
import { identityOf, isSessionData } from './identity';
import { requestSession } from './requestSession';
import { getProfiles, getSession } from './selectors';
import type { Profile } from './types';

/** The windows of a browser share one session at the server, with its customer and its profile. */
const signedIn = new BroadcastChannel('velto-signed-in');
const profileSwitches = new BroadcastChannel('velto-profile');

export const announceProfileSwitch = (id: number): void => profileSwitches.postMessage(id);

const messagesOf = <Message>(channel: BroadcastChannel) =>
  eventChannel<NonNullable<Message>>((emit) => {
    const report = ({ data }: MessageEvent<NonNullable<Message>>) => emit(data);
    channel.addEventListener('message', report);
    return () => channel.removeEventListener('message', report);
  });

const pageRestores = () =>
  eventChannel<PageTransitionEvent>((emit) => {
    const report = (event: PageTransitionEvent) => {
      if (event.persisted) emit(event);
    };
    window.addEventListener('pageshow', report);
    return () => window.removeEventListener('pageshow', report);
  });

function* identityShown(): Generator<any, string | undefined, any> {
  const session: ReturnType<typeof getSession> = yield select(getSession);
  return session?.authenticated && isSessionData(session) ? identityOf(session) : undefined;
}

function* reload() {
  yield put(removeGuards());
  window.location.reload();
}

function announceCustomer({ response }: ReturnType<typeof sessionBootstrapped>): void {
  signedIn.postMessage(identityOf(response.data));
}

/** Otherwise this window would show the next customer's accounts under the last one's name. */
function* makeWayForOthers(newcomer: string) {
  const shown: string | undefined = yield* identityShown();
  if (shown && shown !== newcomer) yield* reload();
}

function hasUnsavedWork(state: RootState): boolean {
  return getNavGuards(state).some((guard) => guard.preventNavigation(undefined, history.location));
}

/** Without it this page would show the new profile's money under the old one's name. */
function* followProfile(id: number) {
  const profiles: Profile[] | undefined = yield select(getProfiles);
  if (!profiles?.some((profile) => profile.id === id)) return;
  const isWorkLost: boolean = yield select(hasUnsavedWork);
  yield put(selectProfile(id, true));
  if (isWorkLost) velto.NotificationService?.info(translate('toggle.profile.change.elsewhere.text'));
}

/** What the browser kept in its memory may be of another day and another customer: nothing shows until it is known. */
function* checkRestoredPage() {
  const shown: string | undefined = yield* identityShown();
  if (!shown) return;
  const { style } = document.documentElement;
  style.visibility = 'hidden';
  try {
    const { data }: AxiosResponse = yield call(requestSession);
    const state: RootState = yield select();
    const isSame =
      isSessionData(data) &&
      identityOf(data) === shown &&
      data.selectedProfileIndex === (state.user as { activeProfileId?: number }).activeProfileId;
    if (!isSame) throw new Error('The session has changed.');
    style.visibility = '';
  } catch {
    yield* reload();
  }
}

export function* otherWindowsWorker(): Generator<any, void, any> {
  yield takeEvery(ActionType.SESSION_BOOTSTRAPPED, announceCustomer);
  yield takeEvery(messagesOf<string>(signedIn), makeWayForOthers);
  yield takeEvery(messagesOf<number>(profileSwitches), followProfile);
  yield takeEvery(pageRestores(), checkRestoredPage);
}
