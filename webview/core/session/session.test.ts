/*
 * Runs the session's reducers, sagas and selectors together on a real Redux store, with the HTTP
 * client stubbed wherever a test reaches it. Each test gets a new store and new workers, and the
 * types of the dispatched actions are recorded so that their order can be checked. `answer` builds
 * what the server says, `bootstrap` puts it into the store without a request, and `settled` waits
 * for the sagas to react. The browser history and the cached preferences live in modules and
 * outlast a single test.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { velto, type AppStore } from '@/core/global';
import { httpClient } from '@/core/rest';
import { history } from '@/core/router';
import type { ServerProfile, SessionData } from '.';
import * as session from '.';

/**
 * Owes no step after sign-in: `enrolled` keeps the terms away, and the out-of-band number the
 * question for a contact. Tests of those steps take one of the two away.
 */
const consumer: ServerProfile = {
  profileType: 'CONSUMER',
  loginId: 'ada',
  firstName: 'Ada',
  lastName: 'Bell',
  attributes: { mxEnrollmentStatus: 'ACTIVE', limits: '{"day":5}' },
  phoneNumbers: [{ value: '5551234', outOfBand: true }],
  enrolled: true,
};
/**
 * Shares its login id with the consumer, while the garage has its own. The tests of a changed
 * login id rest on this difference.
 */
const bakery: ServerProfile = { profileType: 'BUSINESS', loginId: 'ada', businessName: 'Bell Bakery' };
const garage: ServerProfile = { profileType: 'BUSINESS', loginId: 'other', businessName: 'Bell Garage' };

const answer = (changes: Partial<SessionData> = {}): SessionData => ({
  profiles: [consumer, bakery, garage],
  selectedProfileIndex: 0,
  activeProfileType: 'CONSUMER',
  validProfileTypes: ['CONSUMER', 'BUSINESS'],
  serverTime: '2024-03-05T10:00:00.000-0530',
  ...changes,
});

let dispatched: string[];
let workers: Task[];
const state = () => velto.store!.getState() as any;
const dispatch = (action: any) => velto.store!.dispatch(action);
/**
 * The timer fires only after the promise callbacks already waiting have run, so a chain of stubs
 * that answer at once has come to its end. With fake timers it would never resolve by itself.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const bootstrap = (changes?: Partial<SessionData>) =>
  dispatch(session.sessionBootstrapped({ data: answer(changes) } as any, {}, false));

beforeEach(() => {
  dispatched = [];
  const sagas = createSagaMiddleware();
  velto.store = createStore(
    combineReducers({
      user: session.userReducer,
      session: session.sessionReducer,
      postAuth: session.postAuthReducer,
      personalization: session.personalizationReducer,
      // A fixed part of the state: the reducer ignores the action and gives the same settings
      // back.
      systemSettings: (settings = { 'settings.security.outOfBandVerification.enabled': true, 'sync.retry.secs': 0 }) =>
        settings,
    }),
    applyMiddleware(sagas, () => (next) => (action: any) => {
      // Standing behind the saga middleware, this notes an action before any saga reacts to it.
      // The list therefore has the order in which actions reach the reducers.
      dispatched.push(action.type);
      return next(action);
    }),
  ) as unknown as AppStore;
  // Sagas can run only once the middleware belongs to a store, so this comes after createStore.
  workers = [...session.sessionWorkers, session.postAuthWorker].map((worker) => sagas.run(worker));
});

afterEach(() => {
  // A worker that isn't cancelled would go on waiting for actions and timers after its test.
  for (const worker of workers) worker.cancel();
  delete velto.store;
  // Set by the test that plays the app; the others run as in a browser.
  delete velto.mobile;
});

describe('profiles', () => {
  it('come with names, symbols and permissions', () => {
    bootstrap();
    expect(state().user.profiles).toMatchObject([
      {
        id: 0,
        name: 'Ada Bell',
        glyphicon: 'user',
        hasOutOfBandDestinations: true,
        userAttributes: consumer.attributes,
      },
      { id: 1, name: 'Bell Bakery', glyphicon: 'briefcase', hasOutOfBandDestinations: false },
      { id: 2 },
    ]);
    // buildProfile has moved them to userAttributes.
    expect(state().user.activeProfile).not.toHaveProperty('attributes');
    expect(state().user.activeProfile.calculatedPermissions.accounts.access).toContain('READ');
    // "ACTIVE" isn't JSON and comes back as the text it is, whereas the limits are parsed into an
    // object.
    expect([session.getParsedUserAttribute('mxEnrollmentStatus'), session.getParsedUserAttribute('limits')]).toEqual([
      'ACTIVE',
      { day: 5 },
    ]);
  });

  it('offered as business only keep the consumer profile as the primary one', () => {
    bootstrap({ validProfileTypes: ['BUSINESS'] });
    const { profiles, primaryProfile, activeProfile, activeProfileId, activeProfileType } = state().user;
    // Ids are given before the list is narrowed, so they begin at 1 here and still match the
    // server's positions.
    expect(profiles.map(({ id }: { id: number }) => id)).toEqual([1, 2]);
    // The server has selected position 0, the consumer, who isn't on offer: id and type are kept,
    // but there is no active profile.
    expect([primaryProfile.loginId, activeProfile, activeProfileId, activeProfileType]).toEqual([
      'ada',
      undefined,
      0,
      'CONSUMER',
    ]);
  });

  it('a new login id reaches every profile that shared the old one', () => {
    bootstrap();
    dispatch(session.updateLoginId('bell'));
    const { profiles, activeProfile, primaryProfile } = state().user;
    // The garage keeps "other", as its login id was not the one that changed. The active and the
    // primary profile are checked too, since the state holds them beside the list.
    expect([...profiles, activeProfile, primaryProfile].map(({ loginId }) => loginId)).toEqual([
      'bell',
      'bell',
      'other',
      'bell',
      'bell',
    ]);
  });

  it('an update from outside replaces the profile wherever it stands', async () => {
    bootstrap({ validProfileTypes: ['BUSINESS'], selectedProfileIndex: 1 });
    // The consumer is not in the list here, only the primary profile. The update must reach it
    // there without adding it to the list, whose length stays 2.
    dispatch({ type: 'UPDATE_PROFILE', profile: { ...consumer, firstName: 'Eve', id: 0 }, silent: true });
    dispatch({ type: 'UPDATE_PROFILE', profile: { ...bakery, businessName: 'Bell Cakes', id: 1 }, silent: true });
    const { profiles, activeProfile, primaryProfile } = state().user;
    expect([profiles.length, activeProfile.name, primaryProfile.name]).toEqual([2, 'Bell Cakes', 'Eve Bell']);
  });
});

describe('the session', () => {
  it('is read without the handling of lost sessions, and stored', async () => {
    const get = vi.spyOn(httpClient, 'get').mockResolvedValue({ data: answer() });
    dispatch(session.readSession());
    await settled();
    expect(get).toHaveBeenCalledWith('/v3/auth/session', { isAuthRequest: true });
    expect(dispatched.filter((type) => type.startsWith('SESSION'))).toEqual([
      'SESSION_PENDING',
      'SESSION_BOOTSTRAPPED',
      'SESSION_INITIALIZED',
    ]);
    expect(state().session).toMatchObject({
      authenticated: true,
      loading: false,
      timezoneOffset: -330,
      syncOpsComplete: true,
    });
    // The stored difference is the device's time less the bank's, so subtracting it gives the
    // bank's time. 10:00 at -0530 is 15:30 UTC, and five seconds allow for the time the test
    // itself takes.
    const serverNow = Date.now() - state().session.timeDifferenceDuration.asMilliseconds();
    expect(Math.abs(serverNow - Date.parse('2024-03-05T15:30:00Z'))).toBeLessThan(5000);
  });

  it('knows the bank’s day, though the device is years ahead and in another zone', () => {
    // In UTC this is already 04:30 on 6 March. Only with the bank's offset of -300 minutes added
    // does the day come out as the 5th.
    bootstrap({ serverTime: '2024-03-05T23:30:00.000-0500' });
    expect(session.getBankToday()).toBe('2024-03-05');
  });

  it('refused leaves nobody signed in', async () => {
    // The rejection is a bare string, and it is found unchanged as the error of both the user and
    // the session.
    vi.spyOn(httpClient, 'get').mockRejectedValue('401');
    dispatch(session.readSession());
    await settled();
    expect([state().user, state().session]).toMatchObject([
      { loading: false, error: '401' },
      { loading: false, error: '401' },
    ]);
    expect(state().session.authenticated).toBeUndefined();
  });

  it.each([
    ['COMPLETE_SUCCESS', true],
    ['RUNNING', false],
  ])('with a synchronisation in %s: complete %s', (status, complete) => {
    // The failed operation counts as finished, so the second status alone decides.
    bootstrap({ syncOps: [{ profileId: 0, syncOps: [{ status: 'COMPLETE_ERROR' }, { status }] }] });
    expect(state().session.syncOpsComplete).toBe(complete);
  });
});

// Undefined changes stand for a session that the server refuses. The company's case has the same
// customer and login id, yet what was handed over must go, because it belongs to another profile.
it.each<[string, Partial<SessionData> | undefined, boolean]>([
  ['the same one', {}, true],
  ['another customer', { startupKey: 7 }, false],
  ['the same one’s company', { selectedProfileIndex: 1 }, false],
  ['who signs in after the session has ended', undefined, false],
])('what screens have handed over is there after a wait elsewhere for %s: %s', async (_who, changes, isKept) => {
  const get = vi.spyOn(httpClient, 'get');
  const readSession = async (next?: Partial<SessionData>) => {
    get.mockImplementation(async () => (next ? { data: answer(next) } : Promise.reject('401')));
    dispatch(session.readSession());
    await settled();
  };
  await readSession({});
  history.push('/recipient', 'Ann Lee');
  // A second page, so that goBack has the recipient's page to return to.
  history.push('/profile');
  await readSession(changes);
  // After a refusal this signs in the same customer again, and the name must still be gone. In the
  // other cases it repeats the read, which must change nothing more.
  await readSession(changes ?? {});
  history.goBack();
  // The page itself stays in the history; only the state handed to it is dropped.
  expect(history.location).toMatchObject({ pathname: '/recipient', state: isKept ? 'Ann Lee' : undefined });
});

it('profiles are read again once the bank has brought in all accounts', async () => {
  const ended = answer({ profiles: [{ ...consumer, firstName: 'Eve' }], syncOps: [] });
  // One read fails, the next finds the work still running, the third finds it ended. A failure in
  // between must not stop the asking.
  const get = vi
    .spyOn(httpClient, 'get')
    .mockRejectedValueOnce('down')
    .mockResolvedValueOnce({ data: answer({ syncOps: [{ profileId: 0, syncOps: [{ status: 'RUNNING' }] }] }) })
    .mockResolvedValue({ data: ended });
  bootstrap({ syncOps: [{ profileId: 0, syncOps: [{ status: 'RUNNING' }] }] });
  await vi.waitFor(() => expect(state().session.syncOpsComplete).toBe(true));
  expect(session.getActiveProfile(state())?.name).toBe('Eve Bell');
  await settled();
  // Bootstrapping sends nothing, so these are the three reads above. The wait before gives a
  // needless fourth one the time to show up.
  expect(get).toHaveBeenCalledTimes(3);
});

describe('switching the profile', () => {
  it("tells the server first, and forgets the old profile's preferences", async () => {
    // The lone brace can't be parsed, so that preference is left out and the other one survives.
    const get = vi.spyOn(httpClient, 'get').mockResolvedValue({ data: { sort: '"name"', broken: '{' } });
    const put = vi.spyOn(httpClient, 'put').mockResolvedValue({});
    bootstrap();
    expect(await session.getPreferenceGroup('accounts')).toEqual({ sort: 'name' });
    await session.getPreferenceGroup('accounts');
    expect(get).toHaveBeenCalledOnce();
    history.push('/recipient', 'Ann Lee');

    dispatch(session.selectProfile(1));
    // Nothing switches before the server has agreed: until then the screens stay with profile 0.
    expect(session.getActiveProfileId(state())).toBe(0);
    await settled();
    expect(put.mock.calls.map(([path, body]) => [path, body])).toEqual([['/v3/auth/session/profile', { selectedProfileIndex: 1 }]]);
    expect(session.getActiveProfile(state())?.name).toBe('Bell Bakery');
    expect(history.location.state).toBeUndefined();
    expect(dispatched.slice(-2)).toEqual(['SELECTING_PROFILE', 'PROFILE_SELECTED']);
    // The switch has emptied the cache, so the same group costs a second request.
    await session.getPreferenceGroup('accounts');
    expect(get).toHaveBeenCalledTimes(2);
  });

  it('stays with the old profile when the server refuses the new one', async () => {
    vi.spyOn(httpClient, 'put').mockRejectedValue('refused');
    // After a failed switch the session is read to learn which profile the bank has in use. Here
    // it is still 0.
    vi.spyOn(httpClient, 'get').mockResolvedValue({ data: answer({ selectedProfileIndex: 0 }) });
    bootstrap();
    dispatch(session.selectProfile(1));
    await settled();
    expect(session.getActiveProfileId(state())).toBe(0);
    expect(dispatched).not.toContain('PROFILE_SELECTED');
  });

  it('follows the server when it has switched and only its answer got lost', async () => {
    vi.spyOn(httpClient, 'put').mockRejectedValue('down');
    // The request fails as in the test before, but the session now names profile 1: what the bank
    // says decides, not the failure.
    vi.spyOn(httpClient, 'get').mockResolvedValue({ data: answer({ selectedProfileIndex: 1 }) });
    bootstrap();
    dispatch(session.selectProfile(1));
    await settled();
    expect(session.getActiveProfile(state())?.name).toBe('Bell Bakery');
  });

  it('ends with the profile that was chosen last, on the server as on the screens', async () => {
    const answers: (() => void)[] = [];
    // Each request stays open until its entry in `answers` is called, which lets the test choose
    // when the bank replies.
    const put = vi.spyOn(httpClient, 'put').mockImplementation(() => new Promise<any>((resolve) => answers.push(() => resolve({}))));
    bootstrap();
    dispatch(session.selectProfile(1));
    dispatch(session.selectProfile(2));
    await vi.waitFor(() => expect(put).toHaveBeenCalledOnce());
    await settled();
    // The second switch waits for the first answer. Two open requests could reach the bank in
    // either order and leave it with profile 1.
    expect(put).toHaveBeenCalledOnce();
    answers[0]!();
    await vi.waitFor(() => expect(put).toHaveBeenCalledTimes(2));
    answers[1]!();
    await settled();
    expect(put.mock.lastCall?.[1]).toEqual({ selectedProfileIndex: 2 });
    expect(session.getActiveProfileId(state())).toBe(2);
  });

  it('shows the profile that the bank has in use when another window has switched just before', async () => {
    let answerBank!: () => void;
    vi.spyOn(httpClient, 'put').mockImplementation(() => new Promise<any>((resolve) => (answerBank = () => resolve({}))));
    vi.spyOn(httpClient, 'get').mockResolvedValue({ data: answer({ selectedProfileIndex: 2 }) });
    bootstrap();
    dispatch(session.selectProfile(2));
    await vi.waitFor(() => expect(httpClient.put).toHaveBeenCalledOnce());
    // The other window's news.
    dispatch(session.selectProfile(1, true));
    // This window's own request for profile 2 is answered after the news of profile 1. The session
    // names 2, and that outweighs the news.
    answerBank();
    await settled();
    expect(session.getActiveProfileId(state())).toBe(2);
  });

  it('leaves the pages as they are when the app or another window names the profile that is shown', async () => {
    bootstrap();
    const before = dispatched.length;
    // Only actions from here on are looked at, as `before` leaves out those of the bootstrap.
    dispatch(session.selectProfile(session.getActiveProfileId(state())!, true));
    await settled();
    expect(dispatched.slice(before)).not.toContain('SELECTING_PROFILE');
  });

  it('gives up on a bank that keeps silent, and follows it when it switches after all', async () => {
    vi.useFakeTimers();
    // The profile in use at the pretended bank. It changes when a request is answered, not when it
    // is sent, so a late answer can undo a newer one.
    let inUse = 0;
    const answers: (() => void)[] = [];
    const put = vi.spyOn(httpClient, 'put').mockImplementation(
      (_, { selectedProfileIndex }: any) =>
        new Promise<any>((resolve) => {
          answers.push(() => {
            inUse = selectedProfileIndex;
            resolve({});
          });
        }),
    );
    vi.spyOn(httpClient, 'get').mockImplementation(async () => ({ data: answer({ selectedProfileIndex: inUse }) }));
    bootstrap();
    const shown = () => session.getActiveProfileId(state());

    dispatch(session.selectProfile(1));
    // Long enough for the first switch to be given up: the next one is sent although the first
    // request is still open.
    await vi.advanceTimersByTimeAsync(30_000);
    dispatch(session.selectProfile(2));
    await vi.advanceTimersByTimeAsync(0);
    expect(put).toHaveBeenCalledTimes(2);
    answers[1]!();
    await vi.advanceTimersByTimeAsync(0);
    expect(shown()).toBe(2);

    // The late answer puts the bank back to profile 1 while the screens show 2. A third request
    // follows, and it names 1 as well, since `inUse` is still 1 once it has been answered.
    answers[0]!();
    await vi.advanceTimersByTimeAsync(0);
    answers[2]!();
    await vi.advanceTimersByTimeAsync(0);
    expect([inUse, shown()]).toEqual([1, 1]);
    vi.useRealTimers();
  });

  it.each([
    [false, 1],
    [true, 0],
  ])('in the app, silent %s: tells the server and the app %i times', async (silent, calls) => {
    // A silent selection is news from outside, so neither the server nor the app is told of it.
    // Otherwise each hears of it once.
    const put = vi.spyOn(httpClient, 'put').mockResolvedValue({});
    const android = { selectProfile: vi.fn() };
    vi.stubGlobal('Android', android);
    velto.mobile = 'android';
    bootstrap();
    dispatch(session.selectProfile(2, silent));
    await settled();
    expect(session.getActiveProfileId(state())).toBe(2);
    expect([put, android.selectProfile].map(({ mock }) => mock.calls.length)).toEqual([calls, calls]);
  });
});

it('preferences are sent as JSON, only when they changed, and never fail', async () => {
  // Other tests may have left preferences in the module's cache, and an update that matches them
  // would send nothing.
  session.forgetPreferenceGroups();
  const put = vi.spyOn(httpClient, 'put').mockResolvedValue({ data: { seen: 'true', list: '[1]' } });
  // JSON has no text for undefined, so `gone` is neither sent nor returned.
  expect(await session.updatePreferenceGroup('messages', { seen: true, list: [1], gone: undefined })).toEqual({
    seen: true,
    list: [1],
  });
  expect(put.mock.lastCall).toEqual(['/v4/users/profiles/preferences/groups/messages', { seen: 'true', list: '[1]' }]);
  // `seen` is known to be stored as true. The comparison uses ===, so an equal but newly made list
  // would be sent again.
  await session.updatePreferenceGroup('messages', { seen: true });
  expect(put).toHaveBeenCalledOnce();
  put.mockRejectedValue('down');
  expect(await session.updatePreferenceGroup('messages', { seen: false })).toEqual({});
  // The failed change has left the cache alone: it still holds what the server last confirmed.
  expect(await session.getPreferenceGroup('messages')).toEqual({ seen: true, list: [1] });
});

it('preferences are asked for once, however many want them, and a change made meanwhile holds', async () => {
  session.forgetPreferenceGroups();
  let answer: (response: object) => void = () => {};
  // The read stays open until `answer` is called, so that the change below can overtake it.
  const get = vi.spyOn(httpClient, 'get').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  vi.spyOn(httpClient, 'put').mockResolvedValue({ data: { sort: '"date"' } });
  const all = Promise.all([1, 2, 3].map(() => session.getPreferenceGroup('accounts')));
  await session.updatePreferenceGroup('accounts', { sort: 'date' });
  // The older value arrives last. The update has already removed the open question, so this answer
  // no longer gets into the cache.
  answer({ data: { sort: '"name"' } });
  expect(await all).toHaveLength(3);
  expect(await session.getPreferenceGroup('accounts')).toEqual({ sort: 'date' });
  expect(get).toHaveBeenCalledOnce();
});

describe('steps after sign-in', () => {
  // Listed against the order of asking, to show that the server's order doesn't matter.
  const setup = ['setup.security-questions.required', 'setup.primary-email-verification.required'];
  const noContacts = { ...consumer, phoneNumbers: [] };

  it.each<[string, Partial<SessionData>, boolean, string[]]>([
    ['nothing owed', {}, true, []],
    [
      'required set-up, in the order it is asked',
      { setupSteps: setup },
      false,
      ['PRIMARY_EMAIL_VERIFICATION', 'SECURITY_QUESTIONS'],
    ],
    ['a consumer who has not enrolled', { profiles: [{ ...consumer, enrolled: false }] }, false, ['TOS']],
    ['new terms', { tos: [{}], profiles: [bakery] }, false, ['TOS']],
    ['no contact for codes', { profiles: [noContacts] }, true, ['OUT_OF_BAND']],
    ['no contact, but no codes either', { profiles: [noContacts] }, false, []],
    ['no consumer profile', { profiles: [bakery] }, true, []],
    [
      'tax documents on paper',
      { promptForElectronicTaxDocuments: true, paperlessPromptAccounts: [] },
      false,
      ['GO_PAPERLESS'],
    ],
    ['statements on paper', { estatementPromptAccounts: [{}] }, false, ['GO_PAPERLESS']],
  ])('%s', (_, changes, outOfBand, steps) => {
    expect(session.derivePostAuthSteps(answer(changes), outOfBand)).toEqual(steps);
  });

  it('shrink as they are done, and start afresh with the next session answer', () => {
    bootstrap({ setupSteps: setup });
    dispatch(session.completePostAuthStep('SECURITY_QUESTIONS'));
    dispatch(session.completePostAuthStep('SECURITY_QUESTIONS'));
    expect(state().postAuth).toEqual(['PRIMARY_EMAIL_VERIFICATION']);
    // A new answer replaces the list instead of adding to it: the e-mail verification, no longer
    // named, is gone.
    bootstrap({ tos: [{}] });
    expect(state().postAuth).toEqual(['TOS']);
    dispatch(session.sessionRejected('401'));
    expect(state().postAuth).toEqual([]);
  });
});
