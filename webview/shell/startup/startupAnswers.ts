import type { Task } from 'redux-saga';
import { all, call, fork, join, put } from 'redux-saga/effects';
import { ActionType, createGetRequestWorker, type RequestResult } from '@/core/actions';
import { isMobileApp, requestAuthToken, requestDevice, requestNative } from '@/core/bridge';
import type { ExtensionAsset } from '@/core/extensions/assets';
import { configureRestClient, getWebTheme } from '@/core/rest';
import type { StartupData } from '@/core/store/startupSlices';
import { type PlatformTheme, setTheme } from '@/core/theme';
import { describeBrowser } from './describeBrowser';

export interface ExtensionAssets {
  extensions?: ExtensionAsset[];
  /** Addresses of font stylesheets. */
  fonts?: string[];
}

export interface StartupAnswers {
  startupData: StartupData;
  assets: ExtensionAssets;
  theme: PlatformTheme;
}

function* fetchBody<Body>(type: string, url: string): Generator<any, Body, any> {
  const result: RequestResult<Body> = yield call(createGetRequestWorker<Body>(type, url));
  if (!result.success) throw [url, result.error];
  return result.response.data;
}

function* fetchStartupData(): Generator<any, StartupData, any> {
  if (isMobileApp()) {
    const startupData: StartupData = yield requestNative('startup');
    yield put({ type: ActionType.NATIVE_STARTUP_DATA, startupData });
    return startupData;
  }
  const data: StartupData | undefined = yield* fetchBody(ActionType.STARTUP_DATA, '/v3/startup/ui');
  // A hotel's network answers every address with a page of its own.
  if (!data?.settings) throw new Error('The start-up data are not the bank’s.');
  return data;
}

function* fetchExtensionAssets(): Generator<any, ExtensionAssets, any> {
  if (isMobileApp()) return yield requestNative('extensions');
  return yield* fetchBody(ActionType.EXTENSIONS, '/v3/extensions/assets?enabled=true');
}

function* fetchTheme(): Generator<any, PlatformTheme, any> {
  const theme: PlatformTheme = yield isMobileApp() ? requestNative('theme') : getWebTheme();
  yield put(setTheme(theme));
  return theme;
}

/** A new browser's fingerprint takes its time: nothing that is the same for every device waits for it. */
function* identifyDevice(): Generator<any, void, any> {
  yield put({ type: ActionType.INIT_DEVICE, device: isMobileApp() ? yield call(requestDevice) : describeBrowser() });
}

function* resolveRestConfig(): Generator<any, void, any> {
  if (!isMobileApp()) return configureRestClient('', {});
  const csrfToken: string = yield requestNative('csrf');
  const authToken: string | undefined = yield requestAuthToken();
  return configureRestClient(yield requestNative('url'), { csrfToken, authToken });
}

function* requestAnswers(): Generator<any, StartupAnswers, any> {
  yield* identifyDevice();
  yield* resolveRestConfig();
  return yield all({
    startupData: call(fetchStartupData),
    assets: call(fetchExtensionAssets),
    theme: call(fetchTheme),
  });
}

type Outcome = { answers: StartupAnswers } | { failure: unknown };

function* tryRequests(): Generator<any, Outcome, any> {
  try {
    return { answers: yield call(requestAnswers) };
  } catch (failure) {
    return { failure };
  }
}

let early: Task<Outcome> | undefined;

/** Asks for everything that does not need the screens, while the screens' code is still on its way. */
export function* askEarly(): Generator<any, void, any> {
  early = yield fork(tryRequests);
}

/** The answers asked for early, or, when nobody has asked, those of requests made now. */
export function* takeStartupAnswers(): Generator<any, StartupAnswers, any> {
  let outcome: Outcome = yield early ? join(early) : call(tryRequests);
  early = undefined;
  // Without them there is nothing to show, so one that gets lost is asked for again.
  if ('failure' in outcome && !isMobileApp()) outcome = yield call(tryRequests);
  if ('failure' in outcome) throw outcome.failure;
  return outcome.answers;
}
