import type { Task } from 'redux-saga';
import { all, call, fork, join, put } from 'redux-saga/effects';
import type { AxiosResponse } from 'axios';
import { ActionType, createRequestWorker, requestActionsOf, type RequestResult } from '@/core/actions';
import { isMobileApp, requestAuthToken, requestDevice, requestNative } from '@/core/bridge';
import type { ExtensionAsset } from '@/core/extension-host/assets';
import { configureRestClient, getWebTheme, httpClient } from '@/core/rest';
import type { StartupData } from '@/core/store/startupSlices';
import { type PlatformTheme, setTheme } from '@/core/theme';
import { describeBrowser } from './describeBrowser';

const STARTUP_DATA_URL = '/v3/startup/ui';
const EXTENSIONS_URL = '/v3/extensions/assets?enabled=true';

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

function* fetchBody<Body>(type: string, url: string, sent: Promise<AxiosResponse<Body>>): Generator<any, Body, any> {
  const result: RequestResult<Body> = yield call(createRequestWorker(requestActionsOf(type), () => sent));
  if (!result.success) throw [url, result.error];
  return result.response.data;
}

function* takeStartupData(sent: Promise<AxiosResponse<StartupData>>): Generator<any, StartupData, any> {
  const data: StartupData | undefined = yield* fetchBody(ActionType.STARTUP_DATA, STARTUP_DATA_URL, sent);
  // A hotel's network answers every address with a page of its own.
  if (!data?.settings) throw new Error('The start-up data are not the bank’s.');
  return data;
}

function* takeTheme(asked: Promise<PlatformTheme>): Generator<any, PlatformTheme, any> {
  const theme: PlatformTheme = yield asked;
  yield put(setTheme(theme));
  return theme;
}

/** What is the same for every device is asked for at once, before a new browser has its fingerprint. */
function* askBank(): Generator<any, StartupAnswers, any> {
  configureRestClient('', {});
  const startupData = httpClient.get<StartupData>(STARTUP_DATA_URL);
  const assets = httpClient.get<ExtensionAssets>(EXTENSIONS_URL);
  const theme = getWebTheme<PlatformTheme>();
  // A failure is reported where the answer is taken, which may be later.
  for (const sent of [startupData, assets, theme]) sent.catch(() => {});

  yield put({ type: ActionType.INIT_DEVICE, device: describeBrowser() });
  return yield all({
    startupData: call(takeStartupData, startupData),
    assets: call(fetchBody, ActionType.EXTENSIONS, EXTENSIONS_URL, assets),
    theme: call(takeTheme, theme),
  });
}

async function configureNativeRest(): Promise<void> {
  const csrfToken = await requestNative('csrf');
  const authToken = await requestAuthToken();
  configureRestClient(await requestNative('url'), { csrfToken, authToken });
}

function* takeNativeStartupData(): Generator<any, StartupData, any> {
  const startupData: StartupData = yield requestNative('startup');
  yield put({ type: ActionType.NATIVE_STARTUP_DATA, startupData });
  return startupData;
}

function* askNativeApp(): Generator<any, StartupAnswers, any> {
  yield put({ type: ActionType.INIT_DEVICE, device: yield call(requestDevice) });
  yield call(configureNativeRest);
  return yield all({
    startupData: call(takeNativeStartupData),
    assets: call(() => requestNative('extensions')),
    theme: call(() => takeTheme(requestNative('theme') as Promise<PlatformTheme>)),
  });
}

type Outcome = { answers: StartupAnswers } | { failure: unknown };

function* tryRequests(): Generator<any, Outcome, any> {
  try {
    return { answers: yield call(isMobileApp() ? askNativeApp : askBank) };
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
  const outcome: Outcome = yield early ? join(early) : call(tryRequests);
  early = undefined;
  if ('failure' in outcome) throw outcome.failure;
  return outcome.answers;
}
