import type { AxiosResponse } from 'axios';
import { eventChannel } from 'redux-saga';
import { call, delay, put, race, select, take, takeEvery } from 'redux-saga/effects';
import { ActionType } from '@/core/actions/ActionType';
import { getLocalStorageItem, setLocalStorageItem } from '@/core/browser/storage';
import { type RootState, velto } from '@/core/global';
import { translate } from '@/core/l10n';
import { getNavGuards } from '@/core/navigation/guards';
import { beginAnew, coverPage, isPageLeft, noteTimeout, signedIn } from '@/core/rest';
import { history } from '@/core/router';
import { selectProfile, SessionActionType, switchingProfile, updateLoginId, type sessionBootstrapped } from './actions';
import { identityOf, isSessionData } from './identity';
import { isRefused, requestSession } from './requestSession';
import { getActiveProfileId, getProfiles, getSession } from './selectors';
import type { Profile } from './types';

/** The windows of a browser share one session at the server, with its customer and its profile. */
const profileSwitches = new BroadcastChannel('velto-profile');
const newLoginIds = new BroadcastChannel('velto-login-id');

export const ProfileSwitch = { Begun: 'begun', Refused: 'refused' } as const;
/** The id of the new profile, once the bank has switched. */
type ProfileSwitch = (typeof ProfileSwitch)[keyof typeof ProfileSwitch] | number;

/** For windows that are still opening and hear no news. */
const LAST_SWITCH = 'velto.profile.switched';

export function announceProfileSwitch(news: ProfileSwitch): void {
  setLocalStorageItem(LAST_SWITCH, Date.now());
  profileSwitches.postMessage(news);
}

const messagesOf = <Message>(channel: BroadcastChannel) =>
  eventChannel<NonNullable<Message>>((emit) => {
    const report = ({ data }: MessageEvent<NonNullable<Message>>) => emit(data);
    channel.addEventListener('message', report);
    return () => channel.removeEventListener('message', report);
  });

/** What the browser brings back from its memory may be of another day and another customer. */
const pageRestores = () =>
  eventChannel<PageTransitionEvent>((emit) => {
    const report = (event: PageTransitionEvent) => {
      if (event.persisted) emit(event);
    };
    window.addEventListener('pageshow', report);
    return () => window.removeEventListener('pageshow', report);
  });

/** On a page that is being left there is nobody: it stays covered, and goes where it was sent. */
function* identityShown(): Generator<any, string | undefined, any> {
  if (isPageLeft()) return undefined;
  const session: ReturnType<typeof getSession> = yield select(getSession);
  return session?.authenticated && isSessionData(session) ? identityOf(session) : undefined;
}

function announceCustomer({ response }: ReturnType<typeof sessionBootstrapped>): void {
  signedIn.postMessage(identityOf(response.data));
}

interface NewLoginId {
  startupKey: unknown;
  loginId: string;
}

function* announceLoginId({ loginId, silent }: ReturnType<typeof updateLoginId>) {
  const session: ReturnType<typeof getSession> = yield select(getSession);
  if (!silent) newLoginIds.postMessage({ startupKey: session?.startupKey, loginId } satisfies NewLoginId);
}

/** Otherwise this window would take the same customer for another one, and lose what was typed. */
function* followLoginId({ startupKey, loginId }: NewLoginId) {
  const session: ReturnType<typeof getSession> = yield select(getSession);
  if (session?.authenticated && session.startupKey === startupKey) yield put(updateLoginId(loginId, true));
}

/** Otherwise this window would show the next customer's accounts under the last one's name. */
function* makeWayForOthers(newcomer: string) {
  const shown: string | undefined = yield* identityShown();
  if (!newcomer) yield* checkCustomer();
  else if (shown && shown !== newcomer) beginAnew('');
}

/** Many forms let go of what was typed without a question: one that is open counts as begun. */
const isFormOpen = (): boolean => document.querySelector('[role="dialog"], main form [type="submit"]') !== null;

function hasUnsavedWork(state: RootState): boolean {
  return isFormOpen() || getNavGuards(state).some((guard) => guard.preventNavigation(undefined, history.location));
}

/** Without it this page would show the new profile's money under the old one's name. */
function* followProfile(id: number) {
  const profiles: Profile[] | undefined = yield select(getProfiles);
  if (!profiles?.some((profile) => profile.id === id)) {
    yield put(switchingProfile(false));
    return;
  }
  const isWorkLost: boolean = yield select(hasUnsavedWork);
  yield put(selectProfile(id, true));
  if (isWorkLost) velto.NotificationService?.info(translate('toggle.profile.change.elsewhere.text'));
}

/** The page is blank as long as the bank keeps silent. */
const PATIENCE = 10_000;

/** An answer that got lost is asked for again: it would cost what was typed here. */
function* askBank(tries = 4): Generator<any, AxiosResponse, any> {
  try {
    // Sent to the very same address, the next try would wait in the browser until this one has its answer.
    return yield call(requestSession, { timeout: PATIENCE, params: { at: Date.now() } });
  } catch (failure) {
    if (tries === 1 || isRefused(failure)) throw failure;
  }
  yield delay(1000);
  return yield* askBank(tries - 1);
}

/** Nothing shows until the bank has said whose session it is now. */
function* checkCustomer(): Generator<any, void, any> {
  const shown: string | undefined = yield* identityShown();
  if (!shown) return;
  coverPage();
  try {
    const { data } = yield* askBank();
    if (!isSessionData(data) || identityOf(data) !== (yield* identityShown())) throw new Error('Somebody else is signed in.');
    if (data.selectedProfileIndex !== (yield select(getActiveProfileId))) yield* followProfile(data.selectedProfileIndex);
    document.documentElement.style.visibility = '';
  } catch (failure) {
    beginAnew('');
    if (isRefused(failure)) noteTimeout('session-expired');
  }
}

/** The session was read before the news could reach this window: it may begin with the former profile. */
function* catchUpWithSwitch() {
  if (Number(getLocalStorageItem(LAST_SWITCH)) > performance.timeOrigin) yield* checkCustomer();
}

/** The window that switches may be closed before it tells the end. */
const SWITCH_LIMIT = 25_000;

function* followSwitch(news: ProfileSwitch): Generator<any, void, any> {
  if (typeof news === 'number') {
    yield* followProfile(news);
    return;
  }
  yield put(switchingProfile(news === ProfileSwitch.Begun));
  if (news !== ProfileSwitch.Begun) return;
  const [hasEnded] = yield race([take([SessionActionType.SwitchingProfile, ActionType.SELECTING_PROFILE]), delay(SWITCH_LIMIT)]);
  if (hasEnded) return;
  yield* checkCustomer();
  yield put(switchingProfile(false));
}

export function* otherWindowsWorker(): Generator<any, void, any> {
  yield takeEvery(ActionType.SESSION_BOOTSTRAPPED, announceCustomer);
  yield takeEvery(ActionType.SESSION_BOOTSTRAPPED, catchUpWithSwitch);
  yield takeEvery(messagesOf<string>(signedIn), makeWayForOthers);
  yield takeEvery(messagesOf<ProfileSwitch>(profileSwitches), followSwitch);
  yield takeEvery(SessionActionType.UpdateLoginId, announceLoginId);
  yield takeEvery(messagesOf<NewLoginId>(newLoginIds), followLoginId);
  yield takeEvery(pageRestores(), checkCustomer);
}
